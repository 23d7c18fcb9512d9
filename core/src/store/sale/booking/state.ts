import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord, Direction } from '#core/api/records';
import type { ContactFormValues } from '#core/booking/contactForm';
import type { CommercialOptins } from '#core/booking/optins';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import type { BookingFailure } from '#core/store/bookingResponse';
import {
  addStaleCases,
  createStaleActions,
  type MaybeStale,
} from '#core/store/common/changes/staleBooking';
import { loading, settled, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';
import { emptiesPages } from '#core/store/user/auth/state';
import { cancelledSale } from '../actions';
import { submitBothDirectionOptions, submitOptions } from '../options/state';
import { selectPackage, selectService } from '../userSelection';

export type ExpiryStatus = 'valid' | 'nearlyExpired' | 'expired';

const createBookingResult = createResultAction<BookingRecord, BookingFailure>;
const ofDirection = (direction: Direction) => ({ payload: { direction } });

export const createdBooking = createBookingResult('sale/booking/created');
export const updatedBooking = createBookingResult('sale/booking/updated');

export const staleActions = createStaleActions('sale');

/** Reads the booking again once it is paid. */
export const fetchBooking = createActionWithCallback<BookingRecord>()('sale/booking/fetch');

export const updateBookingContacts = createActionWithCallback()(
  'sale/booking/updateContacts',
  asPayload<ContactFormValues>,
);
export const updateOptins = createActionWithCallback()(
  'sale/booking/updateOptins',
  asPayload<CommercialOptins>,
);

export const addBookingVoucher = createActionWithCallback()(
  'sale/booking/addVoucher',
  asPayload<string>,
);
export const deleteBookingVoucher = createActionWithCallback()(
  'sale/booking/deleteVoucher',
  asPayload<string>,
);

/** For a booking with nothing left to pay. */
export const confirmBooking = createActionWithCallback()(
  'sale/booking/confirmBooking',
  asPayload<string | undefined>,
);
export const confirmedBooking = createBookingResult('sale/booking/confirmed');

// The seat map sends the chosen seats itself, and reports the progress to the store.
export const updateBookingSeats = createAction('sale/booking/updateSeats');
export const updatedBookingSeats = createBookingResult('sale/booking/updatedSeats');
export const bypassedUpdateBookingSeats = createAction('sale/booking/bypassBookingSeats');

export const revertOptions = createActionWithCallback()('sale/booking/revertOptions', ofDirection);
/** Gives up the seats chosen on a journey, and keeps its other options. */
export const releaseSeats = createActionWithCallback()('sale/booking/releaseSeats', ofDirection);
export const startedSeatRelease = createAction<Direction>('sale/booking/startedSeatRelease');
export const revertTravels = createActionWithCallback()('sale/booking/revertTravels', ofDirection);

export const watchBooking = createAction('sale/booking/watch');
export const updateExpiryStatus = createAction<ExpiryStatus>('sale/booking/updateExpiryStatus');

/** Asks for a new hold. */
export const refreshBooking = createActionWithCallback()('sale/booking/refresh');
export const refreshedBooking = createBookingResult('sale/booking/refreshed');

export const cancelBooking = createAction('sale/booking/cancelBooking');
export const cancelledBooking = createAction('sale/booking/cancelledBooking');

/** Clears the booking without calling the back end. */
export const resetBooking = createAction('sale/booking/reset');

export interface BookingState extends RequestState<BookingRecord, BookingFailure>, MaybeStale {
  expiryStatus?: ExpiryStatus;
}

/** Every reset restores this same object: screens detect a reset by its identity. */
export const INITIAL_STATE: BookingState = {};

const isRequest = isAnyOf(
  selectPackage,
  submitOptions,
  submitBothDirectionOptions,
  fetchBooking,
  updateBookingContacts,
  addBookingVoucher,
  deleteBookingVoucher,
  updateBookingSeats,
  confirmBooking,
  refreshBooking,
  revertOptions,
  releaseSeats,
  revertTravels,
);

export const bookingReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(createdBooking, settled);
  builder.addCase(updatedBooking, settled);
  builder.addCase(confirmedBooking, settled);
  builder.addCase(updatedBookingSeats, (state, result) => {
    const next = settled(state, result);
    if (result.error || !state.inDoubt || !state.data) return next;
    // Seats leave the contacts alone. The payment finds out if an earlier change has replaced them.
    const { customer, passengers } = state.data;
    return { ...next, data: { ...result.payload, customer, passengers } };
  });
  builder.addCase(refreshedBooking, (state, result) => ({
    ...settled(state, result),
    expiryStatus: result.error ? state.expiryStatus : undefined,
  }));
  addStaleCases(builder, staleActions);
  builder.addCase(startedSeatRelease, ({ data }, { payload }) => {
    if (data) Object.assign(data, { isStale: true, seatRelease: payload });
  });
  builder.addCase(bypassedUpdateBookingSeats, state => ({ ...state, status: 'success' }));
  builder.addCase(updateExpiryStatus, (state, { payload }) => {
    state.expiryStatus = payload;
  });
  builder.addCase(selectService, (state, { payload }) =>
    payload.direction === 'outbound' ? INITIAL_STATE : state,
  );
  builder.addMatcher(isRequest, loading);
  builder.addMatcher(
    isAnyOf(cancelledBooking, resetBooking, cancelledSale, emptiesPages),
    () => INITIAL_STATE,
  );
});

export const bookingSlice = (state: RootState) => state.sale.booking;

export const bookingActions = {
  fetchBooking,
  updateBookingContacts,
  updateOptins,
  addBookingVoucher,
  deleteBookingVoucher,
  confirmBooking,
  updateBookingSeats,
  updatedBookingSeats,
  bypassedUpdateBookingSeats,
  revertOptions,
  releaseSeats,
  revertTravels,
  watchBooking,
  updateExpiryStatus,
  refreshBooking,
  cancelBooking,
  resetBooking,
};
