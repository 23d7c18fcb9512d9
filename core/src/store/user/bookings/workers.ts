import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '../../../api';
import type { CustomerBookings } from '../../../api/records';
import { RequestErrorCodeImportBooking } from '../../../api/types';
import { dataOf, FailedAnswer } from '../../answers';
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
    detailOf: failure => (failure instanceof FailedAnswer ? refusalOf(failure.answer) : undefined),
  });

function* loadBookings() {
  yield* storeBookings(askForBookings());
}

function* askForBookings() {
  const answer = yield* askAsCustomer(getApi().crmGetBookings);
  if (answer.status === 401) yield put(logout());
  return dataOf(answer);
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
  const answer = yield* askAsCustomer((token, language) =>
    getApi().crmLinkBooking(token, booking, language),
  );
  const refusal = refusalOf(answer);
  if (refusal)
    throw new FailedAnswer(
      answer,
      RequestErrorCodeImportBooking[Number(refusal.code)] ?? 'unknown',
    );
  return dataOf(answer);
}
