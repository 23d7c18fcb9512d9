import { bookingReaderOf } from '../../../common/booking/reader';
import { bookingSelectorsOf } from '../../../common/booking/selectors';
import type { RootState } from '../../../state';
import { INITIAL_STATE } from '../reducer';
import { bookingSlice } from '../slices';

export const reader = bookingReaderOf(bookingSlice);
export const common = bookingSelectorsOf(reader);
export const { bookingSelector, bookingNumberSelector } = common;

export const bookingExpiryStatusSelector = (state: RootState) => bookingSlice(state).expiryStatus;
export const bookingIsResetSelector = (state: RootState) => bookingSlice(state) === INITIAL_STATE;
export const bookingPriceSelector = reader.bookingField('price');
export const messageTicketConditionsSelector = reader.bookingField('messageTicketConditions');
