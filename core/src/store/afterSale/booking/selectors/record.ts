import { isProvisional } from '#core/booking/afterSale/rules';
import { getContactInfoFromBooking } from '#core/booking/contactForm';
import { holdsPoliceCard } from '#core/booking/discountCards';
import { passengerTypesToCount } from '#core/booking/passengers';
import { isPassengerMobilityDisabled } from '#core/booking/travelers';
import { bookingReaderOf } from '#core/store/common/booking/reader';
import { bookingSelectorsOf, somePassenger } from '#core/store/common/booking/selectors';
import { cardsTypesByCodeSelector } from '#core/store/referenceData/selectors';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { md5Hex } from '#core/utils/digests';
import { bookingSlice, INITIAL_STATE } from '../state';

export const reader = bookingReaderOf(bookingSlice);
export const common = bookingSelectorsOf(reader);
export const { bookingSelector, bookingNumberSelector, bookingStatusSelector } = common;
export const bookingSegmentByDirectionAndIndexSelector = reader.segmentSelector;

/** Customer care has asked for a payment. */
export const bookingIsCRCPendingSelector = reader.bookingField('crcPending');
export const bookingIsPaymentPendingSelector = reader.bookingField('paymentPending');

const bookingDownloadSelector = createSelector(
  common.isTicketAvailableSelector,
  common.ticketAvailableFromSelector,
  (isAvailable, from) => ({ isTicketAvailable: !!isAvailable, ticketAvailableFrom: from ?? '' }),
);

const bookingConfirmationInfos = createSelector(
  bookingNumberSelector,
  reader.shareMessageSelector,
  (bookingNumber, shareMessage) => ({ bookingNumber, shareMessage }),
);

const bookingPassengersCountSelector = createSelector(
  common.bookingPassengersSelector,
  passengerTypesToCount,
);

const hasWheelchairPassenger = somePassenger(reader, isPassengerMobilityDisabled);
const hasPolicePassengerSelector = somePassenger(reader, holdsPoliceCard);

const contactFormSelector = createSelector(
  bookingSelector,
  cardsTypesByCodeSelector,
  (booking, cardTypes) => booking && getContactInfoFromBooking(booking, cardTypes),
);
const bookingContactFormSelector = contactFormSelector;

const encryptedContactEmailSelector = createSelector(reader.contactEmailSelector, email =>
  email ? md5Hex(email) : undefined,
);

export const recordSelectors = {
  ...common,
  bookingHasDataSelector: (state: RootState) => !!bookingSelector(state),
  bookingIsResetSelector: (state: RootState) => bookingSlice(state) === INITIAL_STATE,
  bookingIsCRCPendingSelector,
  bookingIsPaymentPendingSelector,
  bookingIsProvisionalSelector: (state: RootState) => isProvisional(bookingSelector(state)),
  bookingTicketsSelector: (state: RootState) => bookingSelector(state)?.ticketUrl ?? null,
  bookingDownloadSelector,
  bookingConfirmationInfos,
  bookingPassengersCountSelector,
  childrenCountSelector: (state: RootState) =>
    bookingSelector(state) && bookingPassengersCountSelector(state).children,
  hasWheelchairPassenger,
  hasPolicePassengerSelector,
  contactFormSelector,
  bookingContactFormSelector,
  encryptedContactEmailSelector,
};
