import { isProvisional } from '#core/booking/afterSale/rules';
import { bookingReaderOf } from '#core/store/common/booking/reader';
import { bookingSelectorsOf } from '#core/store/common/booking/selectors';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { bookingSlice, INITIAL_STATE } from '../state';

export const reader = bookingReaderOf(bookingSlice);
export const common = bookingSelectorsOf(reader);
export const { bookingSelector, bookingNumberSelector, bookingStatusSelector } = common;
export const bookingSegmentByDirectionAndIndexSelector = reader.segmentSelector;

export const bookingHasDataSelector = (state: RootState) => !!bookingSelector(state);
export const bookingIsResetSelector = (state: RootState) => bookingSlice(state) === INITIAL_STATE;

/** Customer care has asked for a payment. */
export const bookingIsCRCPendingSelector = reader.bookingField('crcPending');
export const bookingIsPaymentPendingSelector = reader.bookingField('paymentPending');
export const bookingIsProvisionalSelector = (state: RootState) =>
  isProvisional(bookingSelector(state));

export const bookingTicketsSelector = (state: RootState) =>
  bookingSelector(state)?.ticketUrl ?? null;

export const bookingDownloadSelector = createSelector(
  common.isTicketAvailableSelector,
  common.ticketAvailableFromSelector,
  (isAvailable, from) => ({ isTicketAvailable: !!isAvailable, ticketAvailableFrom: from ?? '' }),
);

export const bookingConfirmationInfos = createSelector(
  bookingNumberSelector,
  reader.shareMessageSelector,
  (bookingNumber, shareMessage) => ({ bookingNumber, shareMessage }),
);
