// Every modal of the app, by its route. Any screen may open any of them.
import { Error } from '../screens/shell/Error';
import { lazyScreen } from './lazyScreen';

/** These cover the screen below. */
export const fullScreenModals = {
  StationSelectModal: lazyScreen(
    'StationSelect',
    () => import('../screens/sale/StationSelect/StationSelect'),
  ),
  CalendarModal: lazyScreen('Calendar', () => import('../screens/sale/Calendar/Calendar')),
  TravelersSelectModal: lazyScreen(
    'TravelersSelect',
    () => import('../screens/sale/TravelersSelect/TravelersSelect'),
  ),
  CcaaSelectModal: lazyScreen('CcaaSelect', () => import('../screens/sale/CcaaSelect/CcaaSelect')),
  WebViewModal: lazyScreen('WebView', () => import('../screens/shell/WebView')),
  ComparePricesModal: lazyScreen(
    'ComparePricesModal',
    () => import('../screens/sale/ComparePricesModal/ComparePricesModal'),
  ),
};

/** These let it show through. `ErrorModal` is never fetched: it opens when nothing can be. */
export const transparentModals = {
  ErrorModal: Error,
  PassengerAndOptionInformationsModal: lazyScreen(
    'OptionInformations',
    () => import('../screens/shell/OptionInformations'),
  ),
  LegalMentionsModal: lazyScreen(
    'LegalMentionsModal',
    () => import('../screens/shell/LegalMentionsModal'),
  ),
  CancelSaleModal: lazyScreen('CancelSale', () => import('../screens/shell/CancelSale')),
  UpdateWithoutForcingModal: lazyScreen(
    'UpdateWithoutForcingModal',
    () => import('../screens/shell/UpdateWithoutForcingModal'),
  ),

  DiscountCardModal: lazyScreen(
    'DiscountCard',
    () => import('../screens/sale/DiscountCard/DiscountCard'),
  ),
  WheelchairUserModal: lazyScreen(
    'WheelchairUser',
    () => import('../screens/sale/WheelchairUser/WheelchairUser'),
  ),

  ChooseSeatModal: lazyScreen('ChooseSeat', () => import('../screens/sale/ChooseSeat/ChooseSeat')),
  ExchangeConditionsModal: lazyScreen(
    'ExchangeConditions',
    () => import('../screens/sale/ExchangeConditions/ExchangeConditions'),
  ),
  SeatMapNearlyFull: lazyScreen(
    'SeatMapNearlyFull',
    () => import('../screens/sale/SeatMapNearlyFull/SeatMapNearlyFull'),
  ),
  NeedAssistanceInStationModal: lazyScreen(
    'NeedAssistanceInStation',
    () => import('../screens/sale/NeedAssistanceInStation/NeedAssistanceInStation'),
  ),
  AskAssistanceModal: lazyScreen(
    'AskAssistance',
    () => import('../screens/sale/AskAssistance/AskAssistance'),
  ),
  ProhibitedLuggageModal: lazyScreen(
    'ProhibitedLuggageModal',
    () => import('../screens/sale/ProhibitedLuggageModal/ProhibitedLuggageModal'),
  ),
  ProhibitedBikeModal: lazyScreen(
    'ProhibitedBikeModal',
    () => import('../screens/sale/ProhibitedBikeModal/ProhibitedBikeModal'),
  ),
  RefreshBookingModal: lazyScreen(
    'RefreshBookingModal',
    () => import('../screens/sale/RefreshBookingModal/RefreshBookingModal'),
  ),
  SuggestAddLuggageModal: lazyScreen(
    'SuggestAddLuggageModal',
    () => import('../screens/sale/SuggestAddLuggageModal/SuggestAddLuggageModal'),
  ),
  ComparePackageModal: lazyScreen(
    'ComparePackageModal',
    () => import('../screens/sale/ComparePackageModal/ComparePackageModal'),
  ),
  CompareKelmZentaClassic: lazyScreen(
    'CompareKelmZentaClassic',
    () => import('../screens/sale/CompareKelmZentaClassic/CompareKelmZentaClassic'),
  ),
  AddAdditionalOptions: lazyScreen(
    'AddAdditionalOptions',
    () => import('../screens/sale/AddAdditionalOptions/AddAdditionalOptions'),
  ),
  PaymentFailed: lazyScreen(
    'PaymentFailed',
    () => import('../screens/sale/PaymentFailed/PaymentFailed'),
  ),
  PaymentNetworkErrorModal: lazyScreen(
    'PaymentNetworkErrorModal',
    () => import('../screens/sale/PaymentNetworkErrorModal/PaymentNetworkErrorModal'),
  ),
  PaymentInitFailedModal: lazyScreen(
    'PaymentInitFailedModal',
    () => import('../screens/sale/PaymentInitFailedModal/PaymentInitFailedModal'),
  ),
  PaymentFetchCardBrandsFailedModal: lazyScreen(
    'PaymentFetchCardBrandsFailedModal',
    () =>
      import('../screens/sale/PaymentFetchCardBrandsFailedModal/PaymentFetchCardBrandsFailedModal'),
  ),
  AisleSeatInfoModal: lazyScreen(
    'AisleSeatInfoModal',
    () => import('../screens/sale/AisleSeatInfoModal/AisleSeatInfoModal'),
  ),
  SalesOpeningRegistrationModal: lazyScreen(
    'SalesOpeningRegistrationModal',
    () => import('../screens/sale/SalesOpeningRegistrationModal/SalesOpeningRegistrationModal'),
  ),
  LuggageAndBikeInformationModal: lazyScreen(
    'LuggageAndBikeInformationModal',
    () => import('../screens/sale/LuggageAndBikeInformationModal/LuggageAndBikeInformationModal'),
  ),
  FlexInformationModal: lazyScreen(
    'FlexInformationModal',
    () => import('../screens/sale/FlexInformationModal/FlexInformationModal'),
  ),
  VireloModal: lazyScreen('VireloModal', () => import('../screens/sale/VireloModal/VireloModal')),

  CancelAfterSaleModal: lazyScreen(
    'CancelAfterSale',
    () => import('../screens/after-sale/CancelAfterSale/CancelAfterSale'),
  ),
  TicketExchangeModal: lazyScreen(
    'TicketExchange',
    () => import('../screens/after-sale/TicketExchange/TicketExchange'),
  ),
  RecreditModal: lazyScreen('Recredit', () => import('../screens/after-sale/Recredit/Recredit')),
  PendingPaymentModal: lazyScreen(
    'PendingPayment',
    () => import('../screens/after-sale/PendingPayment/PendingPayment'),
  ),
  FailedAddPassengerModal: lazyScreen(
    'FailedAddPassengerModal',
    () => import('../screens/after-sale/FailedAddPassengerModal/FailedAddPassengerModal'),
  ),
  TicketResent: lazyScreen(
    'TicketResent',
    () => import('../screens/after-sale/TicketResent/TicketResent'),
  ),
  AddPassengersModal: lazyScreen(
    'AddPassengersModal',
    () => import('../screens/after-sale/AddPassengersModal/AddPassengersModal'),
  ),
  ChangeStationsModal: lazyScreen(
    'ChangeStationsModal',
    () => import('../screens/after-sale/ChangeStationsModal/ChangeStationsModal'),
  ),
  ConfirmStayOverrideModal: lazyScreen(
    'ConfirmStayOverrideModal',
    () => import('../screens/after-sale/ConfirmStayOverrideModal/ConfirmStayOverrideModal'),
  ),
  RefundByVoucherModal: lazyScreen(
    'RefundByVoucherModal',
    () => import('../screens/after-sale/RefundByVoucherModal/RefundByVoucherModal'),
  ),
  FullServicesModal: lazyScreen(
    'FullServicesModal',
    () => import('../screens/after-sale/FullServicesModal/FullServicesModal'),
  ),

  VarnConnectMigration: lazyScreen(
    'VarnConnectMigration',
    () => import('../screens/user/VarnConnectMigration/VarnConnectMigration'),
  ),
  VarnConnectCguApprovals: lazyScreen(
    'VarnConnectCguApprovals',
    () => import('../screens/user/VarnConnectCguApprovals/VarnConnectCguApprovals'),
  ),
  UserDisconnectModal: lazyScreen(
    'ConfirmDisconnectModal',
    () => import('../screens/user/ConfirmDisconnectModal/ConfirmDisconnectModal'),
  ),
  ConfirmUpdateUserInfoModal: lazyScreen(
    'ConfirmUpdateUserInfoModal',
    () => import('../screens/user/ConfirmUpdateUserInfoModal/ConfirmUpdateUserInfoModal'),
  ),
  ConfirmUpdatePasswordModal: lazyScreen(
    'ConfirmUpdatePasswordModal',
    () => import('../screens/user/ConfirmUpdatePasswordModal/ConfirmUpdatePasswordModal'),
  ),
  CongratulationModal: lazyScreen(
    'CongratulationModal',
    () => import('../screens/user/CongratulationModal/CongratulationModal'),
  ),
  FailedModal: lazyScreen('FailedModal', () => import('../screens/user/FailedModal/FailedModal')),
  PasswordResetModal: lazyScreen(
    'PasswordResetModal',
    () => import('../screens/user/PasswordResetModal/PasswordResetModal'),
  ),
  DeleteStationModal: lazyScreen(
    'DeleteStationModal',
    () => import('../screens/user/DeleteStationModal/DeleteStationModal'),
  ),
  DeletePassengerModal: lazyScreen(
    'DeletePassengerModal',
    () => import('../screens/user/DeletePassengerModal/DeletePassengerModal'),
  ),
  DeleteTripModal: lazyScreen(
    'DeleteTripModal',
    () => import('../screens/user/DeleteTripModal/DeleteTripModal'),
  ),
  DeleteCreditCardModal: lazyScreen(
    'DeleteCreditCardModal',
    () => import('../screens/user/DeleteCreditCardModal/DeleteCreditCardModal'),
  ),
  SessionExpiryModal: lazyScreen(
    'SessionExpiryModal',
    () => import('../screens/user/SessionExpiryModal/SessionExpiryModal'),
  ),
  MaintainSessionModal: lazyScreen(
    'MaintainSessionModal',
    () => import('../screens/user/MaintainSessionModal/MaintainSessionModal'),
  ),
  PravoxCompatibleModal: lazyScreen(
    'PravoxCompatibleModal',
    () => import('../screens/user/PravoxCompatibleModal/PravoxCompatibleModal'),
  ),
  DeleteAccountModal: lazyScreen(
    'DeleteAccountModal',
    () => import('../screens/user/DeleteAccountModal/DeleteAccountModal'),
  ),

  VedereviroInfosModal: lazyScreen(
    'VedereviroInfosModal',
    () => import('../screens/resale/VedereviroInfosModal/VedereviroInfosModal'),
  ),
  RegistrationErrorModal: lazyScreen(
    'RegistrationErrorModal',
    () => import('../screens/resale/RegistrationErrorModal/RegistrationErrorModal'),
  ),
  ConfirmSellerRegistrationModal: lazyScreen(
    'ConfirmSellerRegistration',
    () => import('../screens/resale/ConfirmSellerRegistration/ConfirmSellerRegistration'),
  ),
  SellerRegistrationFormModal: lazyScreen(
    'SellerRegistrationForm',
    () => import('../screens/resale/SellerRegistrationForm/SellerRegistrationForm'),
  ),
  VedereviroBuyerRegistrationModal: lazyScreen(
    'VedereviroBuyerRegistrationModal',
    () =>
      import('../screens/resale/VedereviroBuyerRegistrationModal/VedereviroBuyerRegistrationModal'),
  ),
  BuyerWaitingListRegistrationModal: lazyScreen(
    'BuyerWaitingListRegistrationModal',
    () =>
      import('../screens/resale/BuyerWaitingListRegistrationModal/BuyerWaitingListRegistrationModal'),
  ),
  RefusalPurchaseModal: lazyScreen(
    'RefusalPurchase',
    () => import('../screens/resale/RefusalPurchase/RefusalPurchase'),
  ),
  BuyerPaymentErrorModal: lazyScreen(
    'BuyerPaymentErrorModal',
    () => import('../screens/resale/BuyerPaymentErrorModal/BuyerPaymentErrorModal'),
  ),
  ConfirmSellerExchangeModal: lazyScreen(
    'ConfirmSellerExchangeModal',
    () => import('../screens/resale/ConfirmSellerExchangeModal/ConfirmSellerExchangeModal'),
  ),
  SellerCancelRegistrationModal: lazyScreen(
    'SellerCancelRegistrationModal',
    () => import('../screens/resale/SellerCancelRegistrationModal/SellerCancelRegistrationModal'),
  ),
  SellerConfirmCancelRegistrationModal: lazyScreen(
    'SellerConfirmCancelRegistrationModal',
    () =>
      import('../screens/resale/SellerConfirmCancelRegistrationModal/SellerConfirmCancelRegistrationModal'),
  ),
  BuyerUnavailableResaleDirectModal: lazyScreen(
    'BuyerUnavailableResaleDirectModal',
    () =>
      import('../screens/resale/BuyerUnavailableResaleDirectModal/BuyerUnavailableResaleDirectModal'),
  ),
};
