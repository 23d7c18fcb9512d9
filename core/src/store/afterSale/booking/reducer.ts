import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord } from '../../../api/records';
import type { BookingFailure } from '../../common/booking/types';
import { addStaleCases } from '../../common/changes/staleBooking';
import { loading, settled, type RequestState } from '../../request';
import { loggedOut } from '../../user/auth/state';
import { submitOptions } from '../actions';
import * as actions from './actions';

interface BookingState extends RequestState<BookingRecord, BookingFailure> {
  isConfirming?: boolean;
}

/** Every reset restores this same object: screens detect a reset by its identity. */
export const INITIAL_STATE: BookingState = {};

const isRequest = isAnyOf(
  actions.fetchBooking,
  actions.fetchBookingWithoutRevert,
  actions.rebookBooking,
  actions.cancelJourneysBooking,
  actions.upgradeBookingPackage,
  actions.updateBookingContacts,
  actions.addBookingVoucher,
  actions.deleteBookingVoucher,
  actions.addBookingPassengers,
  actions.updateBookingSeats,
  actions.confirmBooking,
  submitOptions,
);

const RESULTS = [
  actions.fetchedBooking,
  actions.fetchedBookingWithoutRevert,
  actions.rebookedBooking,
  actions.cancelledJourneysBooking,
  actions.updatedBooking,
  actions.updatedBookingSeats,
  actions.confirmedBooking,
];

export const bookingReducer = createReducer(INITIAL_STATE, builder => {
  for (const result of RESULTS) builder.addCase(result, settled);
  addStaleCases(builder, actions.staleActions);
  builder.addCase(actions.bypassedUpdateBookingSeats, state => ({ ...state, status: 'success' }));
  builder.addMatcher(isRequest, loading);
  builder.addMatcher(
    isAnyOf(actions.confirmBooking, actions.confirmedBooking),
    (state, action) => ({
      ...state,
      isConfirming: actions.confirmBooking.match(action),
    }),
  );
  builder.addMatcher(isAnyOf(actions.resetAfterSaleBooking, loggedOut), () => INITIAL_STATE);
});
