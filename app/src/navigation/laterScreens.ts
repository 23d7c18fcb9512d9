// Every screen that is not needed at startup. A browser fetches them as one chunk: with several
// chunks, the bundler would move all their shared code into the startup bundle.
export { AddPassengersModal } from '../screens/after-sale/passengers/AddPassengersModal';
export { ForgottenBookingNumber } from '../screens/after-sale/bookings/forgotten-number/ForgottenBookingNumber';
export { Vouchers as AfterSaleVouchers } from '../screens/after-sale/refunds/Vouchers';
export {
  AdditionalFeesRefundSuccess,
  RefundFailure,
  RefundSuccess,
} from '../screens/after-sale/refunds/by-link/results';
export { SearchResults as AfterSaleSearchResults } from '../screens/after-sale/exchange/SearchResults';
export { PackageSelection as AfterSalePackageSelection } from '../screens/after-sale/exchange/PackageSelection';
export { OptionsSelection as AfterSaleOptionsSelection } from '../screens/after-sale/options/OptionsSelection';
export { ContactForm as AfterSaleContactForm } from '../screens/after-sale/passengers/ContactForm';
export { AddPassengers } from '../screens/after-sale/passengers/AddPassengers';
export { CartSummary as AfterSaleCartSummary } from '../screens/after-sale/checkout/CartSummary';
export { Payment as AfterSalePayment } from '../screens/after-sale/checkout/Payment';
export { BookingConfirmation as AfterSaleBookingConfirmation } from '../screens/after-sale/checkout/BookingConfirmation';
export { SeatMap as AfterSaleSeatMap } from '../screens/after-sale/seats/SeatMap';
export { Booking } from '../screens/after-sale/booking/Booking';
export { CancelAfterSale } from '../screens/after-sale/booking/modals/CancelAfterSale';
export { ChangeStationsModal } from '../screens/after-sale/booking/modals/ChangeStationsModal';
export { ConfirmStayOverrideModal } from '../screens/after-sale/booking/modals/ConfirmStayOverrideModal';
export { FailedAddPassengerModal } from '../screens/after-sale/passengers/FailedAddPassengerModal';
export { FullServicesModal } from '../screens/after-sale/booking/modals/FullServicesModal';
export { PendingPayment } from '../screens/after-sale/booking/modals/PendingPayment';
export { PreRefundDetails } from '../screens/after-sale/refunds/by-link/PreRefundDetails';
export { Recredit } from '../screens/after-sale/refunds/Recredit';
export { RefundByVoucherModal } from '../screens/after-sale/refunds/by-voucher/RefundByVoucherModal';
export { TicketExchange } from '../screens/after-sale/booking/modals/TicketExchange';
export { TicketResent } from '../screens/after-sale/bookings/forgotten-number/TicketResent';

export { Language } from '../screens/more/settings/Language';
export { LegalInformation } from '../screens/more/settings/LegalInformation';
export { Settings } from '../screens/more/settings/Settings';
export { MoreView } from '../screens/more/settings/MoreView';
export { Notification } from '../screens/more/settings/Notification';
export { Notifications } from '../screens/more/inbox/Notifications';
export { TrafficInfo } from '../screens/more/traffic/TrafficInfo';
export { TrafficInfoResults } from '../screens/more/traffic/TrafficInfoResults';

export * from '../screens/resale/modals';
export { UnavailableTicket } from '../screens/resale/buyer/UnavailableTicket';
export { VedereviroProposal } from '../screens/resale/buyer/VedereviroProposal';
export { VedereviroRefusalConfirmation } from '../screens/resale/buyer/VedereviroRefusalConfirmation';

export { AddAdditionalOptions } from '../screens/sale/options/AddAdditionalOptions';
export { AisleSeatInfoModal } from '../screens/sale/seats/AisleSeatInfoModal';
export { AskAssistance } from '../screens/sale/contact/AskAssistance';
export { BookingConfirmation } from '../screens/sale/checkout/BookingConfirmation/BookingConfirmation';
export { Calendar } from '../screens/sale/pickers/calendar/Calendar';
export { CartSummary } from '../screens/sale/checkout/CartSummary/CartSummary';
export { CcaaSelect } from '../screens/sale/contact/CcaaSelect';
export { ChooseSeat } from '../screens/sale/seats/ChooseSeat';
export { CompareKelmZentaClassic } from '../screens/sale/results/CompareKelmZentaClassic';
export { ComparePackageModal } from '../screens/sale/packages/ComparePackageModal';
export { ComparePricesModal } from '../screens/sale/explore/ComparePricesModal';
export { ContactForm } from '../screens/sale/contact/ContactForm';
export { DiscountCard } from '../screens/sale/pickers/travelers/DiscountCard';
export { ExchangeConditions } from '../screens/sale/packages/ExchangeConditions';
export { FlexInformationModal } from '../screens/sale/options/FlexInformationModal';
export { LuggageAndBikeInformationModal } from '../screens/sale/options/LuggageAndBikeInformationModal';
export { NeedAssistanceInStation } from '../screens/sale/contact/NeedAssistanceInStation';
export { NextDepartureCard } from '../screens/sale/home/next-departure/NextDepartureCard';
export { OptionsSelection } from '../screens/sale/options/OptionsSelection';
export { PackageSelection } from '../screens/sale/packages/PackageSelection';
export { Payment } from '../screens/sale/checkout/Payment';
export { PaymentFailed } from '../screens/sale/checkout/PaymentFailed';
export { PaymentFetchCardBrandsFailedModal } from '../screens/sale/checkout/PaymentFetchCardBrandsFailedModal';
export { PaymentInitFailedModal } from '../screens/sale/checkout/PaymentInitFailedModal';
export { PaymentNetworkErrorModal } from '../screens/sale/checkout/PaymentNetworkErrorModal';
export { ProhibitedBikeModal } from '../screens/sale/options/ProhibitedBikeModal';
export { ProhibitedLuggageModal } from '../screens/sale/options/ProhibitedLuggageModal';
export { RefreshBookingModal } from '../screens/sale/checkout/RefreshBookingModal';
export { SalesOpeningRegistrationModal } from '../screens/sale/results/SalesOpeningRegistrationModal';
export { SearchResults } from '../screens/sale/results/SearchResults';
export { SeatMap } from '../screens/sale/seats/SeatMap';
export { SeatMapNearlyFull } from '../screens/sale/seats/SeatMapNearlyFull';
export { StationSelect } from '../screens/sale/pickers/stations/StationSelect';
export { SuggestAddLuggageModal } from '../screens/sale/options/SuggestAddLuggageModal';
export { TravelersSelect } from '../screens/sale/pickers/travelers/TravelersSelect';
export { VireloModal } from '../screens/sale/results/VireloModal';
export { WheelchairUser } from '../screens/sale/pickers/travelers/WheelchairUser';
export { Zentaland } from '../screens/sale/explore/Zentaland';

export { CancelSale } from '../screens/shell/CancelSale';
export { InternalError } from '../screens/shell/InternalError';
export { LegalMentionsModal } from '../screens/shell/LegalMentionsModal';
export { OptionInformations } from '../screens/shell/OptionInformations';
export { UpdateScreen } from '../screens/shell/UpdateScreen';
export { UpdateWithoutForcingModal } from '../screens/shell/UpdateWithoutForcingModal';
export { WebView } from '../screens/shell/WebView';

export { Account } from '../screens/user/home/Account';
export { AccountVouchers } from '../screens/user/vouchers/AccountVouchers';
export { CheckVarnConnect } from '../screens/user/login/CheckVarnConnect';
export { ConfirmDisconnectModal } from '../screens/user/session/ConfirmDisconnectModal';
export {
  ConfirmUpdatePasswordModal,
  ConfirmUpdateUserInfoModal,
} from '../screens/user/profile/SavedModal';
export { CongratulationModal } from '../screens/user/login/CongratulationModal';
export { CreditCards } from '../screens/user/cards/CreditCards';
export { DeleteAccountModal } from '../screens/user/session/DeleteAccountModal';
export { DeleteCreditCardModal } from '../screens/user/cards/DeleteCreditCardModal';
export { DeletePassengerModal } from '../screens/user/favourites/DeletePassengerModal';
export { DeleteStationModal } from '../screens/user/favourites/DeleteStationModal';
export { DeleteTripModal } from '../screens/user/favourites/DeleteTripModal';
export { FailedModal } from '../screens/user/FailedModal';
export { Features } from '../screens/user/home/Features';
export { ForgottenPassword } from '../screens/user/recovery/ForgottenPassword';
export { Loader } from '../screens/user/login/Loader';
export { Login } from '../screens/user/login/Login';
export { MaintainSessionModal } from '../screens/user/session/MaintainSessionModal';
export { PasswordResetModal } from '../screens/user/recovery/PasswordResetModal';
export { PravoxCompatibleModal } from '../screens/user/login/PravoxCompatibleModal';
export { ResetPassword } from '../screens/user/recovery/ResetPassword';
export { SessionExpiryModal } from '../screens/user/session/SessionExpiryModal';
export { UpdateAccount } from '../screens/user/profile/UpdateAccount';
export { UpdatePassenger } from '../screens/user/favourites/UpdatePassenger';
export { UpdateStation } from '../screens/user/favourites/UpdateStation';
export { UpdateTrip } from '../screens/user/favourites/UpdateTrip';
export { UpdatePassword } from '../screens/user/profile/UpdatePassword';
export { VarnConnectCguApprovals } from '../screens/user/login/VarnConnectCguApprovals';
export { VarnConnectMigration } from '../screens/user/login/VarnConnectMigration';

export { BookingsTabs, SavedBookingsTabs } from './stacks/BookingsTabs';
export { FavouriteTabs } from './stacks/FavouriteTabs';
export { TicketsTabs } from './stacks/TicketsTabs';
