import type { BookingRecord, Travel } from '../../../../api/records';
import { createSelector } from '../../../selectors';
import type { RootState } from '../../../state';
import { INITIAL_STATE } from '../reducer';
import { bookingSlice } from '../slices';

export const bookingSelector = (state: RootState) => bookingSlice(state).data;
export const bookingStatusSelector = (state: RootState) => bookingSlice(state).status;
export const bookingErrorSelector = (state: RootState) => bookingSlice(state).error;
export const bookingExpiryStatusSelector = (state: RootState) => bookingSlice(state).expiryStatus;
export const bookingIsResetSelector = (state: RootState) => bookingSlice(state) === INITIAL_STATE;

export const bookingField =
  <Name extends keyof BookingRecord>(name: Name) =>
  (state: RootState) =>
    bookingSelector(state)?.[name];

/** A selector that reads the same thing of both directions, booked or not. */
export const forBothDirections = <Value>(read: (travel?: Travel) => Value) =>
  createSelector(bookingSelector, booking => ({
    outbound: read(booking?.outbound),
    inbound: read(booking?.inbound ?? undefined),
  }));

export const bookingNumberSelector = bookingField('bookingNumber');
export const bookingPriceSelector = bookingField('price');
/** Set only while the booking is provisional. */
export const bookingExpiryTimestampSelector = bookingField('expiryTimestamp');
export const isTicketAvailableSelector = bookingField('isTicketAvailable');
export const ticketAvailableFromSelector = bookingField('ticketAvailableFrom');
export const messageTicketConditionsSelector = bookingField('messageTicketConditions');

export const bookingHasOutboundSelector = (state: RootState) => !!bookingSelector(state)?.outbound;
export const bookingHasInboundSelector = (state: RootState) => !!bookingSelector(state)?.inbound;

export const bookingPaymentRequiredSelector = (state: RootState) =>
  (bookingSelector(state)?.totalPriceToBePaid ?? 0) > 0;
