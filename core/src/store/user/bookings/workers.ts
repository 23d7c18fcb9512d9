import { put, takeLatest, takeLeading } from 'redux-saga/effects';
import { getApi, refusalOf } from '../../../api';
import { RequestErrorCodeImportBooking } from '../../../api/types';
import { putResult } from '../../putResult';
import { sagaWithCallback } from '../../saga';
import { logout } from '../auth/actions';
import { askAsCustomer, reportingTo } from '../auth/askAsCustomer';
import {
  fetchBookings,
  fetchedBookings,
  importBooking,
  setError,
  type ImportResult,
} from './actions';
import { userBookingsStatusSelector } from './selectors';

export function* userBookingsSaga() {
  yield takeLeading(fetchBookings.type, sagaWithCallback(loadBookings));
  yield takeLatest(importBooking.type, sagaWithCallback(addBooking));
}

const ask = reportingTo(userBookingsStatusSelector)(setError, askAsCustomer);

function* loadBookings() {
  const answer = yield* ask(getApi().crmGetBookings);
  try {
    yield* putResult(fetchedBookings, answer);
  } finally {
    if (answer.status === 401) yield put(logout());
  }
}

function* addBooking({
  payload,
}: ReturnType<typeof importBooking>): Generator<unknown, ImportResult> {
  const answer = yield* ask((token, language) => getApi().crmLinkBooking(token, payload, language));

  const refusal = refusalOf(answer);
  if (refusal) {
    yield put(setError(refusal));
    throw new Error(RequestErrorCodeImportBooking[Number(refusal.code)] ?? 'unknown');
  }

  const { oldBookings } = yield* putResult(fetchedBookings, answer);
  return oldBookings?.some(({ bookingReference }) => bookingReference === payload.booking)
    ? 'IMPORTED_PAST_BOOKING'
    : 'IMPORTED_UPCOMING_BOOKING';
}
