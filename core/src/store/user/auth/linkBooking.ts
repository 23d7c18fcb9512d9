import { put } from 'redux-saga/effects';
import { getApi, refusalOf } from '#core/api';
import { RequestErrorCodeImportBooking } from '#core/api/types';
import type { RequestStatus } from '#core/store/request';
import { FailedResponse } from '#core/store/responses';
import { select } from '#core/store/saga';
import { bookingSlice } from '#core/store/sale/booking/state';
import { setStatus } from '../account/state';
import { askAsCustomer } from './crmToken';

/** Logging in during a sale links its booking to the account. */
export function* linkBooking(customerEmail: string) {
  const { data: booking } = yield* select(bookingSlice);
  if (!booking?.expiryTimestamp) return;
  const body = { booking: booking.bookingNumber, email: booking.customer?.email || customerEmail };

  // It stays unset when a newer login or a logout ends this one.
  let status: RequestStatus | undefined;
  yield put(setStatus('loading'));
  try {
    const response = yield* askAsCustomer((token, language) =>
      getApi().crmLinkBooking(token, body, language),
    );
    // A login that failed at a later step has linked it already.
    const isLinked =
      response.ok ||
      refusalOf(response)?.code === RequestErrorCodeImportBooking.BOOKING_ALREADY_LINKED;
    status = isLinked ? 'success' : 'error';
    if (!isLinked) throw new FailedResponse(response);
  } finally {
    yield put(setStatus(status));
  }
}
