import dayjs from 'dayjs';
import { delay, put } from 'redux-saga/effects';
import type { BookingRecord, PaymentResult } from '#core/api/records';
import { WARNING_HOLD_EXPIRY_SECONDS } from '#core/constants/general';
import type { CompletionResult, OnComplete } from '#core/store/actions';
import { RequestFailure } from '#core/store/failure';
import { call, reportIfBug, select } from '#core/store/saga';
import { backEndNow } from '#core/utils/time/clock';
import { paymentActions } from '../payment/actions';
import { askForSaleChange, changeSale, heldBooking } from './change';
import { renewalOf } from './gateway';
import { bookingSlice, refreshedBooking, resetBooking, updateExpiryStatus } from './state';

const CHECK_INTERVAL_MS = 10_000;

/** The booking is still held. */
class ExpirationError extends RequestFailure {
  constructor(readonly expirationDiff: number) {
    super('Token has not expired yet');
  }
}

/** Whether the last attempt to pay has gone through after all. Also true while nobody can tell. */
function* mayBeSettled() {
  let tell: OnComplete<PaymentResult> | undefined;
  const answer = new Promise<CompletionResult<PaymentResult>>(resolve => (tell = resolve));
  yield put(paymentActions.requests.lookUpPayment(tell));
  const { data, error } = yield* call(() => answer);
  return !!data || !!error?.content.fate.mayBeDone;
}

/** While it is being paid, or may have been, its seats are not the traveller's to release. */
function* canBeReleased(booking: BookingRecord, isNearlyOver: boolean) {
  const { mayBePaid, stage } = yield* select(state => state.sale.bill);
  if (stage || (isNearlyOver && mayBePaid && (yield* mayBeSettled()))) return false;
  // The traveller may have gone on during the look-up.
  return yield* select(({ sale }) => !sale.bill.stage && sale.booking.data === booking);
}

/** One check. It completes only by clearing a booking whose hold has run out. */
function* watchBookingExpiration() {
  const { data: booking } = yield* select(bookingSlice);
  if (!booking) throw new RequestFailure('No watchable booking');
  if (!booking.expiryTimestamp) throw new RequestFailure('No watchable timestamp');

  const secondsLeft = dayjs(booking.expiryTimestamp).diff(backEndNow(), 'second');
  const isNearlyOver = secondsLeft < WARNING_HOLD_EXPIRY_SECONDS;
  if (!(yield* canBeReleased(booking, isNearlyOver))) throw new ExpirationError(secondsLeft);

  if (secondsLeft <= 0) {
    yield put(updateExpiryStatus('expired'));
    yield put(resetBooking());
    return;
  }
  yield put(updateExpiryStatus(isNearlyOver ? 'nearlyExpired' : 'valid'));
  throw new ExpirationError(secondsLeft);
}

function* failureOfCheck() {
  try {
    yield* watchBookingExpiration();
    return undefined;
  } catch (failure) {
    yield* reportIfBug(failure);
    return failure;
  }
}

/**
 * Ends at once when no booking is held. Otherwise it runs until one expires, this one or a later
 * one.
 */
export function* watchBookingSaga() {
  if (!((yield* failureOfCheck()) instanceof ExpirationError)) return;
  while (yield* failureOfCheck()) yield delay(CHECK_INTERVAL_MS);
}

export function* renewHold() {
  yield* changeSale(refreshedBooking, withNewHold());
}

function* withNewHold() {
  const { bookingNumber } = yield* heldBooking('No refreshable booking');
  return yield* askForSaleChange(yield* renewalOf(bookingNumber));
}
