/*
 * Releases the seats on hold at the back end, then drops the booking from the store. The booking
 * number is read before and after the request, so a booking made meanwhile survives, and the sale
 * with it.
 */
import { put } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { call, select } from '../../saga';
import { cancelledSale } from '../actions';
import { ensureSaleToken } from '../ensureSaleToken';
import { cancelledBooking } from './actions';
import { bookingNumberSelector } from './selectors/record';

/** The response does not matter: a hold that is not released expires by itself. */
export function* cancelHeldBooking() {
  const cancelled = yield* select(bookingNumberSelector);
  if (cancelled) yield* call(getApi().saleCancelBooking, yield* ensureSaleToken(), cancelled);

  const held = yield* select(bookingNumberSelector);
  // If A was cancelled and B is held by now, B stays. A still held, or nothing held, gets cleared.
  const hasBookedAgain = !!held && held !== cancelled;
  if (!hasBookedAgain) yield put(cancelledBooking());
  return { hasBookedAgain };
}

export function* cancelWholeSale() {
  const { hasBookedAgain } = yield* cancelHeldBooking();
  if (!hasBookedAgain) yield put(cancelledSale());
}
