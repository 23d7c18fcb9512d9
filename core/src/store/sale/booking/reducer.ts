import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord } from '../../../api/records';
import type { BookingFailure } from '../../common/booking/types';
import { addStaleCases } from '../../common/changes/staleBooking';
import { loading, settled, type RequestState } from '../../request';
import { loggedOut } from '../../user/auth/state';
import { cancelledSale } from '../actions';
import { submitBothDirectionOptions, submitOptions } from '../options/state';
import { paymentReset } from '../payment/actions';
import { selectPackage, selectService } from '../userSelection';
import * as actions from './actions';

export interface BookingState extends RequestState<BookingRecord, BookingFailure> {
  expiryStatus?: actions.ExpiryStatus;
  /** From the start of a payment until it fails, is given up, or the booking is read again. */
  isBeingPaid?: boolean;
}

/** Every reset restores this same object: screens detect a reset by its identity. */
export const INITIAL_STATE: BookingState = {};

const isRequest = isAnyOf(
  selectPackage,
  submitOptions,
  submitBothDirectionOptions,
  actions.fetchBooking,
  actions.updateBookingContacts,
  actions.addBookingVoucher,
  actions.deleteBookingVoucher,
  actions.updateBookingSeats,
  actions.confirmBooking,
  actions.refreshBooking,
  actions.revertOptions,
  actions.revertTravels,
);

export const bookingReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(actions.createdBooking, settled);
  builder.addCase(actions.updatedBooking, settled);
  builder.addCase(actions.confirmedBooking, settled);
  builder.addCase(actions.updatedBookingSeats, settled);
  builder.addCase(actions.refreshedBooking, (state, result) => ({
    ...settled(state, result),
    expiryStatus: result.error ? state.expiryStatus : undefined,
  }));
  addStaleCases(builder, actions.staleActions);
  builder.addCase(actions.bypassedUpdateBookingSeats, state => ({ ...state, status: 'success' }));
  builder.addCase(actions.updateExpiryStatus, (state, { payload }) => {
    state.expiryStatus = payload;
  });
  builder.addCase(actions.setIsBeingPaid, (state, { payload }) => {
    if (state.data) state.isBeingPaid = payload;
  });
  builder.addCase(paymentReset, state => {
    if (state.isBeingPaid) state.isBeingPaid = false;
  });
  builder.addCase(selectService, (state, { payload }) =>
    payload.direction === 'outbound' ? INITIAL_STATE : state,
  );
  builder.addMatcher(isRequest, loading);
  builder.addMatcher(
    isAnyOf(actions.cancelledBooking, actions.resetBooking, cancelledSale, loggedOut),
    () => INITIAL_STATE,
  );
});
