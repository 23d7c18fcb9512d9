import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { BookingRecord, Direction, Service, StationRecord } from '#core/api/records';
import type { BookedService } from '#core/booking/afterSale/bookedJourney';
import type { ExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
import type { ContactFormValues } from '#core/booking/contactForm';
import type { CommercialOptins } from '#core/booking/optins';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import type { BookingFailure } from '#core/store/bookingResponse';
import { addStaleCases, createStaleActions } from '#core/store/common/changes/staleBooking';
import { loading, settled, type RequestState } from '#core/store/request';
import type { RootState } from '#core/store/state';
import { emptiesPages } from '#core/store/user/auth/state';
import { submitOptions } from '../actions';
import type { Rebooking } from './rebookRequest';

export interface StationChange {
  direction: Direction;
  segmentIndex: number;
  stations: { origin: StationRecord; destination: StationRecord };
}

/** The total number that the booking should hold. */
export interface PassengerTotals {
  children: number;
  nbBabies: number;
  pets: number;
}

const createBookingResult = createResultAction<BookingRecord, BookingFailure>;
const ofBooking = (bookingNumber: string) => ({ payload: { bookingNumber } });

/** This request makes the back end discard a pending change. */
export const fetchBooking = createActionWithCallback<BookingRecord>()(
  'afterSale/booking/fetch',
  ofBooking,
);
/**
 * With whole bookings only: each success loads the options, and is stored on the device if firm.
 */
export const fetchedBooking = createBookingResult('afterSale/booking/fetched');

type FetchedBooking = ReturnType<typeof fetchedBooking> & { meta?: { isCopy: boolean } };

/** The copy on the device. It does not end the request for the booking that may be running. */
export const fetchedCopy = (copy: BookingRecord): FetchedBooking => ({
  ...fetchedBooking(copy),
  meta: { isCopy: true },
});

export const fetchBookingWithoutRevert = createActionWithCallback<BookingRecord>()(
  'afterSale/booking-without-revert/fetch',
  ofBooking,
);
export const fetchedBookingWithoutRevert = createBookingResult(
  'afterSale/booking-without-revert/fetched',
);

export const rebookBooking = createActionWithCallback()(
  'afterSale/booking/rebook',
  asPayload<Rebooking>,
);
export const rebookedBooking = createBookingResult('afterSale/booking/rebooked');

/** With the stations unchanged, it keeps the traveller on a train whose times have changed. */
export const updateBookingStations = createActionWithCallback()(
  'afterSale/booking/updateStations',
  asPayload<StationChange>,
);

export const checkIsFullBookingByDirection = createActionWithCallback<{ full: boolean }>()(
  'afterSale/booking/checkIsFullBookingByDirection',
  asPayload<{ direction: Direction; journeySearchExtraParams?: Partial<ExchangeSearchParams> }>,
);

/** Takes service identifiers. A cancellation is firm at once. */
export const cancelJourneysBooking = createActionWithCallback()(
  'afterSale/booking/cancelJourneys',
  ({ segments }: { segments: string[] }) => ({ payload: { segments } }),
);
export const cancelledJourneysBooking = createBookingResult('afterSale/booking/cancelledJourneys');

export const upgradeBookingPackage = createActionWithCallback()(
  'afterSale/package/upgrade',
  (direction: Direction, service: Service | BookedService) => ({ payload: { direction, service } }),
);
export const updateBookingContacts = createActionWithCallback()(
  'afterSale/booking/updatecontacts',
  asPayload<ContactFormValues>,
);
export const updateOptins = createActionWithCallback()(
  'afterSale/booking/updateOptins',
  asPayload<CommercialOptins>,
);
export const addBookingPassengers = createActionWithCallback()(
  'afterSale/booking/addPassengers',
  asPayload<PassengerTotals>,
);
/** A refused voucher is not a failure for the caller: `bookingVouchersErrorSelector` reports it. */
export const addBookingVoucher = createActionWithCallback()(
  'afterSale/booking/addVoucher',
  asPayload<string>,
);
export const deleteBookingVoucher = createActionWithCallback()(
  'afterSale/booking/deleteVoucher',
  asPayload<string>,
);
export const updatedBooking = createBookingResult('afterSale/booking/updated');

// The seat map sends the chosen seats itself, and reports the progress to the store.
export const updateBookingSeats = createAction('afterSale/booking/updateSeats');
export const updatedBookingSeats = createBookingResult('afterSale/booking/updatedSeats');
export const bypassedUpdateBookingSeats = createAction(
  'afterSale/booking/bypassedUpdateBookingSeats',
);

/** For a change with nothing left to pay. */
export const confirmBooking = createActionWithCallback()(
  'afterSale/booking/confirmBooking',
  asPayload<string | undefined>,
);
export const confirmedBooking = createBookingResult('afterSale/booking/confirmed');

/** Discards the changes that are not confirmed yet. */
export const revertAfterSale = createActionWithCallback()('afterSale/revert');
export const revertedAfterSale = createAction('afterSale/reverted');

/** This device is about to send a change of the booking with this number. */
export const sendingChange = createAction<string>('afterSale/booking/sendingChange');

export const resetAfterSaleBooking = createAction('afterSale/booking/reset');

export const staleActions = createStaleActions('afterSale');

type BookingState = RequestState<BookingRecord, BookingFailure>;

/** Every reset restores this same object: screens detect a reset by its identity. */
export const INITIAL_STATE: BookingState = {};

const isRequest = isAnyOf(
  fetchBooking,
  fetchBookingWithoutRevert,
  rebookBooking,
  cancelJourneysBooking,
  upgradeBookingPackage,
  updateBookingContacts,
  addBookingVoucher,
  deleteBookingVoucher,
  addBookingPassengers,
  updateBookingSeats,
  confirmBooking,
  submitOptions,
);

const RESULTS = [
  fetchedBookingWithoutRevert,
  rebookedBooking,
  cancelledJourneysBooking,
  updatedBooking,
  confirmedBooking,
];

export const bookingReducer = createReducer(INITIAL_STATE, builder => {
  for (const result of RESULTS) builder.addCase(result, settled);
  builder.addCase(fetchedBooking, (state, result: FetchedBooking) => {
    const next = settled(state, result);
    return result.meta?.isCopy && state.status === 'loading' ? loading(next) : next;
  });
  // A choice of seats that fails after its change was given up says nothing about the booking.
  builder.addCase(updatedBookingSeats, (state, result) =>
    result.error && state.status !== 'loading' ? state : settled(state, result),
  );
  addStaleCases(builder, staleActions);
  builder.addCase(bypassedUpdateBookingSeats, state => ({ ...state, status: 'success' }));
  builder.addMatcher(isRequest, loading);
  builder.addMatcher(isAnyOf(resetAfterSaleBooking, emptiesPages), () => INITIAL_STATE);
});

export const bookingSlice = (state: RootState) => state.afterSale.booking;

export const bookingActions = {
  fetchBooking,
  fetchBookingWithoutRevert,
  fetchedBookingWithoutRevert,
  rebookBooking,
  updateBookingStations,
  checkIsFullBookingByDirection,
  cancelJourneysBooking,
  upgradeBookingPackage,
  updateBookingContacts,
  updateOptins,
  addBookingPassengers,
  addBookingVoucher,
  deleteBookingVoucher,
  updateBookingSeats,
  updatedBookingSeats,
  bypassedUpdateBookingSeats,
  confirmBooking,
  revertAfterSale,
  revertedAfterSale,
  resetAfterSaleBooking,
};
