// What screens may read of the booking. The single files hold a few more, for the core.
export { cartInfosSelector, cartRecapSelector, confirmationRecapSelector } from './cart';
export { bookingConfirmationInfos } from './confirmation';
export {
  bookingCustomerSelector,
  contactFormSelector,
  customerBirthYearSelector,
  customerBirthdateSelector,
} from './customer';
export {
  bookingParamsSelector,
  bookingStationsSelector,
  firstSegmentBoardingInfoSelector,
  hasDelayedSegmentLegalInfoSelector,
  statusSeparatedSelector,
} from './journeys';
export {
  bookingOptionsSelector,
  hasLuggageSelector,
  inboundHasLuggageSelector,
  outboundHasLuggageSelector,
  saleBookingInboundRequiredOptionsSelector,
  saleBookingOutboundRequiredOptionsSelector,
} from './options';
export {
  animalsCountSelector,
  bookingBabyCountSelector,
  bookingPassengersSelector,
  hasLargeFamilyDiscountCardSelector,
  hasMilitaryPassengerSelector,
  hasWheelchairPassenger,
  passengersCountSelector,
  travellersCountSelector,
} from './passengers';
export {
  bookingErrorSelector,
  bookingExpiryStatusSelector,
  bookingExpiryTimestampSelector,
  bookingHasInboundSelector,
  bookingHasOutboundSelector,
  bookingIsResetSelector,
  bookingNumberSelector,
  bookingPaymentRequiredSelector,
  bookingPriceSelector,
  bookingSelector,
  bookingStatusSelector,
  isTicketAvailableSelector,
  messageTicketConditionsSelector,
  ticketAvailableFromSelector,
} from './record';
export {
  sha256ContactEmailOfConfirmedBookingSelector,
  sha256EncryptedBookingNumberSelector,
  trackingCartIdSelector,
} from './tracking';
export {
  bookingHasBenchSelector,
  bookingHasHighSpeedTrainSelector,
  bookingHasMultiSegmentsSelector,
  bookingHasZentaPlusPackageSelector,
  bookingIsFullBasic,
  bookingIsFullClassicTrain,
  bookingIsFullPlus,
  bookingServiceHasZentaSlowSelector,
  bookingServiceProductFamilyIdSelector,
  bookingServiceSegmentIsZentaSlowSelector,
} from './trains';
export {
  bookingVouchersCodesSelector,
  bookingVouchersErrorSelector,
  bookingVouchersSelector,
  unusedUserVouchersSelector,
} from './vouchers';
