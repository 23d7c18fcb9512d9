import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '../../../api';
import type { CustomerBookings } from '../../../api/records';
import { RequestErrorCodeImportBooking } from '../../../api/types';
import { dataOf, FailedResponse } from '../../responses';
import { sagaWithCallback } from '../../saga';
import { settle } from '../../settle';
import { logout } from '../auth/actions';
import { askAsCustomer } from '../auth/askAsCustomer';
import {
  fetchBookings,
  fetchedBookings,
  importBooking,
  type BookingImport,
  type ImportResult,
} from './actions';
import { userBookingsStatusSelector } from './selectors';

export function* userBookingsSaga() {
  yield takeLeading(fetchBookings.type, sagaWithCallback(loadBookings));
  yield takeLatest(importBooking.type, sagaWithCallback(addBooking));
}

const storeBookings = (work: Generator<unknown, CustomerBookings>) =>
  settle(fetchedBookings, work, {
    isAwaited: userBookingsStatusSelector,
    detailOf: failure =>
      failure instanceof FailedResponse ? refusalOf(failure.response) : undefined,
  });

function* loadBookings() {
  yield* storeBookings(askForBookings());
}

function* askForBookings() {
  const response = yield* askAsCustomer(getApi().crmGetBookings);
  if (response.status === 401) yield put(logout());
  return dataOf(response);
}

function* addBooking({
  payload,
}: ReturnType<typeof importBooking>): Generator<unknown, ImportResult> {
  const { oldBookings } = yield* storeBookings(link(payload));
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
