import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '#core/api';
import type { BookingImport } from '#core/api/operations/account';
import type { BookingSummaryRecord, CustomerBookings } from '#core/api/records';
import type { Refusal } from '#core/api/response';
import { RequestErrorCodeImportBooking } from '#core/api/types';
import { asPayload, createActionWithCallback, createResultAction } from '#core/store/actions';
import { restarted, renewed, type RequestState } from '#core/store/request';
import { dataOf, FailedResponse } from '#core/store/responses';
import { guarded, sagaWithCallback, unless } from '#core/store/saga';
import { refreshBookings } from '#core/store/savedBookings/actions';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askAsCustomer, ensureCrmToken, ensureIdleCrmToken } from './auth/crmToken';
import { dropSession } from './auth/logout';
import { hasLeft } from './auth/state';

export type { BookingImport };
export type ImportResult = 'IMPORTED_PAST_BOOKING' | 'IMPORTED_UPCOMING_BOOKING';

/** A failure text, or the back end's record after a refused import. */
export type BookingsFailure = string | Refusal;

export const fetchBookings = createActionWithCallback()('user/bookings/fetchBookings');
export const fetchedBookings = createResultAction<CustomerBookings, BookingsFailure>(
  'user/bookings/fetchedBookings',
);
/** The same for the app itself, which must not keep a short session alive. */
export const updateBookings = createAction('user/bookings/update');
export const importBooking = createActionWithCallback<ImportResult>()(
  'user/bookings/importBooking',
  asPayload<BookingImport>,
);

const INITIAL_STATE: RequestState<CustomerBookings, BookingsFailure> = {};

export const bookingsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchedBookings, (state, result) => renewed(state, result));
  builder.addMatcher(hasLeft, () => INITIAL_STATE);
  builder.addMatcher(isAnyOf(fetchBookings, updateBookings, importBooking), restarted);
});

export function* userBookingsSaga() {
  yield takeLeading(
    fetchBookings.type,
    sagaWithCallback(() => loadBookings(ensureCrmToken)),
  );
  yield takeLeading(updateBookings.type, guarded(updateUnlessFetched));
  yield takeLatest(importBooking.type, sagaWithCallback(addBooking));
}

const storeBookings = (work: Generator<unknown, CustomerBookings>) =>
  settle(fetchedBookings, work, {
    isAwaited: userBookingsStatusSelector,
    detailOf: failure =>
      failure instanceof FailedResponse ? refusalOf(failure.response) : undefined,
  });

function* loadBookings(ensureToken: typeof ensureCrmToken) {
  yield* storeBookings(latestBookings(ensureToken));
}

/** The customer's own request brings the same list. */
function* updateUnlessFetched() {
  yield* unless([fetchBookings], loadBookings(ensureIdleCrmToken));
}

/** An import that ends meanwhile has a newer list, so the one on its way is asked for again. */
function* latestBookings(ensureToken: typeof ensureCrmToken) {
  while (true) {
    const ended = yield* unless([fetchedBookings], askForBookings(ensureToken));
    if (ended) return ended.value;
  }
}

function* askForBookings(ensureToken: typeof ensureCrmToken) {
  const response = yield* askAsCustomer(getApi().crmGetBookings, ensureToken);
  if (response.status === 401) yield* dropSession();
  return dataOf(response);
}

function* addBooking({
  payload,
}: ReturnType<typeof importBooking>): Generator<unknown, ImportResult> {
  const { oldBookings } = yield* storeBookings(link(payload));
  yield put(refreshBookings());
  return oldBookings?.some(({ bookingReference }) => bookingReference === payload.booking)
    ? 'IMPORTED_PAST_BOOKING'
    : 'IMPORTED_UPCOMING_BOOKING';
}

function* link(booking: BookingImport) {
  const response = yield* askAsCustomer((token, language) =>
    getApi().crmLinkBooking(token, booking, language),
  );
  const refusal = refusalOf(response);
  if (refusal)
    throw new FailedResponse(
      response,
      RequestErrorCodeImportBooking[Number(refusal.code)] ?? 'unknown',
    );
  return dataOf(response);
}

const NONE: BookingSummaryRecord[] = [];

const slice = (state: RootState) => state.user.bookings;

export const userBookingsStatusSelector = (state: RootState) => slice(state).status;
export const hasBookingsSelector = (state: RootState) => !!slice(state).data;
export const upcomingBookingsSelector = (state: RootState) => slice(state).data?.bookings ?? NONE;

export const bookings = {
  actions: { fetchBookings, importBooking },
  selectors: {
    userBookingsStatusSelector,
    userBookingsAreMissingSelector: (state: RootState) =>
      slice(state).status === 'error' && !slice(state).data,
    userBookingsErrorSelector: (state: RootState) => slice(state).error,
    upcomingBookingsSelector,
    oldBookingsSelector: (state: RootState) => slice(state).data?.oldBookings ?? NONE,
  },
};
