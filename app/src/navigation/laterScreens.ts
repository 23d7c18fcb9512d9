// Every screen that is not needed at startup. A browser fetches them as one chunk: with several
// chunks, the bundler would move all their shared code into the startup bundle.
export { AddPassengersModal } from '#app/screens/after-sale/passengers/AddPassengersModal';
export { ForgottenBookingNumber } from '#app/screens/after-sale/bookings/forgotten-number/ForgottenBookingNumber';
export { Vouchers as AfterSaleVouchers } from '#app/screens/after-sale/refunds/Vouchers';
export {
  AdditionalFeesRefundSuccess,
  RefundFailure,
  RefundSuccess,
} from '#app/screens/after-sale/refunds/by-link/results';
export { SearchResults as AfterSaleSearchResults } from '#app/screens/after-sale/exchange/SearchResults';
export { PackageSelection as AfterSalePackageSelection } from '#app/screens/after-sale/exchange/PackageSelection';
export { OptionsSelection as AfterSaleOptionsSelection } from '#app/screens/after-sale/options/OptionsSelection';
export { ContactForm as AfterSaleContactForm } from '#app/screens/after-sale/passengers/ContactForm';
export { AddPassengers } from '#app/screens/after-sale/passengers/AddPassengers';
export { CartSummary as AfterSaleCartSummary } from '#app/screens/after-sale/checkout/CartSummary';
export { Payment as AfterSalePayment } from '#app/screens/after-sale/checkout/Payment';
export { BookingConfirmation as AfterSaleBookingConfirmation } from '#app/screens/after-sale/checkout/BookingConfirmation';
export { SeatMap as AfterSaleSeatMap } from '#app/screens/after-sale/seats/SeatMap';
export { Booking } from '#app/screens/after-sale/booking/Booking';
export { CancelAfterSale } from '#app/screens/after-sale/booking/modals/CancelAfterSale';
export { ChangeStationsModal } from '#app/screens/after-sale/booking/modals/ChangeStationsModal';
export { ConfirmStayOverrideModal } from '#app/screens/after-sale/booking/modals/ConfirmStayOverrideModal';
export { FailedAddPassengerModal } from '#app/screens/after-sale/passengers/FailedAddPassengerModal';
export { FullServicesModal } from '#app/screens/after-sale/booking/modals/FullServicesModal';
export { ChangeExpiredModal } from '#app/screens/after-sale/checkout/ChangeExpiredModal';
export { PendingPayment } from '#app/screens/after-sale/booking/modals/PendingPayment';
export { PreRefundDetails } from '#app/screens/after-sale/refunds/by-link/PreRefundDetails';
export { Recredit } from '#app/screens/after-sale/refunds/Recredit';
export { RefundByVoucherModal } from '#app/screens/after-sale/cancellation/RefundByVoucherModal';
export { TicketExchange } from '#app/screens/after-sale/booking/modals/TicketExchange';
export { TicketResent } from '#app/screens/after-sale/bookings/forgotten-number/TicketResent';

export { Language } from '#app/screens/more/settings/Language';
export { LegalInformation } from '#app/screens/more/settings/LegalInformation';
export { Settings } from '#app/screens/more/settings/Settings';
export { MoreView } from '#app/screens/more/settings/MoreView';
export { Notification } from '#app/screens/more/settings/Notification';
export { Notifications } from '#app/screens/more/inbox/Notifications';
export { TrafficInfo } from '#app/screens/more/traffic/TrafficInfo';
export { TrafficInfoResults } from '#app/screens/more/traffic/TrafficInfoResults';

export * from '#app/screens/resale/modals';
export { UnavailableTicket } from '#app/screens/resale/buyer/UnavailableTicket';
export { VedereviroProposal } from '#app/screens/resale/buyer/VedereviroProposal';
export { VedereviroRefusalConfirmation } from '#app/screens/resale/buyer/VedereviroRefusalConfirmation';

export { AddAdditionalOptions } from '#app/screens/sale/options/AddAdditionalOptions';
export { AisleSeatInfoModal } from '#app/screens/sale/seats/AisleSeatInfoModal';
export { AskAssistance } from '#app/screens/sale/contact/AskAssistance';
export { BookingConfirmation } from '#app/screens/sale/checkout/BookingConfirmation/BookingConfirmation';
export { Calendar } from '#app/screens/sale/pickers/calendar/Calendar';
export { CartSummary } from '#app/screens/sale/checkout/CartSummary/CartSummary';
export { CcaaSelect } from '#app/screens/sale/contact/CcaaSelect';
export { ChooseSeat } from '#app/screens/sale/seats/ChooseSeat';
export { CompareKelmZentaClassic } from '#app/screens/sale/results/CompareKelmZentaClassic';
export { ComparePackageModal } from '#app/screens/sale/packages/ComparePackageModal';
export { ComparePricesModal } from '#app/screens/sale/explore/ComparePricesModal';
export { ContactForm } from '#app/screens/sale/contact/ContactForm';
export { DiscountCard } from '#app/screens/sale/pickers/travelers/DiscountCard';
export { ExchangeConditions } from '#app/screens/sale/packages/ExchangeConditions';
export { FlexInformationModal } from '#app/screens/sale/options/FlexInformationModal';
export { LuggageAndBikeInformationModal } from '#app/screens/sale/options/LuggageAndBikeInformationModal';
export { NeedAssistanceInStation } from '#app/screens/sale/contact/NeedAssistanceInStation';
export { NextDepartureCard } from '#app/screens/sale/home/next-departure/NextDepartureCard';
export { OptionsSelection } from '#app/screens/sale/options/OptionsSelection';
export { PackageSelection } from '#app/screens/sale/packages/PackageSelection';
export { Payment } from '#app/screens/sale/checkout/Payment';
export { PaymentFailed } from '#app/screens/sale/checkout/PaymentFailed';
export { PaymentFetchCardBrandsFailedModal } from '#app/screens/sale/checkout/PaymentFetchCardBrandsFailedModal';
export { PaymentInitFailedModal } from '#app/screens/sale/checkout/PaymentInitFailedModal';
export { CartChangedModal } from '#app/screens/sale/checkout/CartChangedModal';
export { SeatsGoneModal } from '#app/screens/sale/checkout/SeatsGoneModal';
export { PaymentNetworkErrorModal } from '#app/screens/sale/checkout/PaymentNetworkErrorModal';
export { ProhibitedBikeModal } from '#app/screens/sale/options/ProhibitedBikeModal';
export { ProhibitedLuggageModal } from '#app/screens/sale/options/ProhibitedLuggageModal';
export { RefreshBookingModal } from '#app/screens/sale/checkout/RefreshBookingModal';
export { SalesOpeningRegistrationModal } from '#app/screens/sale/results/SalesOpeningRegistrationModal';
export { SearchResults } from '#app/screens/sale/results/SearchResults';
export { SeatMap } from '#app/screens/sale/seats/SeatMap';
export { SeatMapNearlyFull } from '#app/screens/sale/seats/SeatMapNearlyFull';
export { StationSelect } from '#app/screens/sale/pickers/stations/StationSelect';
export { SuggestAddLuggageModal } from '#app/screens/sale/options/SuggestAddLuggageModal';
export { TravelersSelect } from '#app/screens/sale/pickers/travelers/TravelersSelect';
export { VireloModal } from '#app/screens/sale/results/VireloModal';
export { WheelchairUser } from '#app/screens/sale/pickers/travelers/WheelchairUser';
export { Zentaland } from '#app/screens/sale/explore/Zentaland';

export { CancelSale } from '#app/screens/shell/CancelSale';
export { InternalError } from '#app/screens/shell/InternalError';
export { LegalMentionsModal } from '#app/screens/shell/LegalMentionsModal';
export { OptionInformations } from '#app/screens/shell/OptionInformations';
export { UpdateScreen } from '#app/screens/shell/UpdateScreen';
export { UpdateWithoutForcingModal } from '#app/screens/shell/UpdateWithoutForcingModal';
export { WebView } from '#app/screens/shell/WebView';

export { Account } from '#app/screens/user/home/Account';
export { AccountVouchers } from '#app/screens/user/vouchers/AccountVouchers';
export { CheckVarnConnect } from '#app/screens/user/login/CheckVarnConnect';
export { ConfirmDisconnectModal } from '#app/screens/user/session/ConfirmDisconnectModal';
export {
  ConfirmUpdatePasswordModal,
  ConfirmUpdateUserInfoModal,
} from '#app/screens/user/profile/SavedModal';
export { CongratulationModal } from '#app/screens/user/login/CongratulationModal';
export { CreditCards } from '#app/screens/user/cards/CreditCards';
export { DeleteAccountModal } from '#app/screens/user/session/DeleteAccountModal';
export { DeleteCreditCardModal } from '#app/screens/user/cards/DeleteCreditCardModal';
export { DeletePassengerModal } from '#app/screens/user/favourites/DeletePassengerModal';
export { DeleteStationModal } from '#app/screens/user/favourites/DeleteStationModal';
export { DeleteTripModal } from '#app/screens/user/favourites/DeleteTripModal';
export { FailedModal } from '#app/screens/user/FailedModal';
export { Features } from '#app/screens/user/home/Features';
export { ForgottenPassword } from '#app/screens/user/recovery/ForgottenPassword';
export { Loader } from '#app/screens/user/login/Loader';
export { Login } from '#app/screens/user/login/Login';
export { MaintainSessionModal } from '#app/screens/user/session/MaintainSessionModal';
export { PasswordResetModal } from '#app/screens/user/recovery/PasswordResetModal';
export { PravoxCompatibleModal } from '#app/screens/user/login/PravoxCompatibleModal';
export { ResetPassword } from '#app/screens/user/recovery/ResetPassword';
export { SessionExpiryModal } from '#app/screens/user/session/SessionExpiryModal';
export { UpdateAccount } from '#app/screens/user/profile/UpdateAccount';
export { UpdatePassenger } from '#app/screens/user/favourites/UpdatePassenger';
export { UpdateStation } from '#app/screens/user/favourites/UpdateStation';
export { UpdateTrip } from '#app/screens/user/favourites/UpdateTrip';
export { UpdatePassword } from '#app/screens/user/profile/UpdatePassword';
export { VarnConnectCguApprovals } from '#app/screens/user/login/VarnConnectCguApprovals';
export { VarnConnectMigration } from '#app/screens/user/login/VarnConnectMigration';

export { BookingsTabs, SavedBookingsTabs } from './stacks/BookingsTabs';
export { FavouriteTabs } from './stacks/FavouriteTabs';
export { TicketsTabs } from './stacks/TicketsTabs';
