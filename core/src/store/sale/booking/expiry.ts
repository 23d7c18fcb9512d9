import dayjs from 'dayjs';
import { delay, put, take } from 'redux-saga/effects';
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

/** A traveller who has left the bank's page may have accepted the payment in the bank's own app. */
function* lateOutcome() {
  let tell: OnComplete<PaymentResult> | undefined;
  const answer = new Promise<CompletionResult<PaymentResult>>(resolve => (tell = resolve));
  yield put(paymentActions.requests.lookUpPayment(tell));
  return yield* call(() => answer);
}

function* untilReplaced(booking: BookingRecord) {
  while ((yield* select(bookingSlice)).data === booking) yield take('*');
}

/** One check. It completes only by clearing a booking whose hold has run out. */
function* watchBookingExpiration() {
  const { data: booking } = yield* select(bookingSlice);
  if (!booking) throw new RequestFailure('No watchable booking');
  if (!booking.expiryTimestamp) throw new RequestFailure('No watchable timestamp');

  const secondsLeft = dayjs(booking.expiryTimestamp).diff(backEndNow(), 'second');
  // It is being paid, or may be paid: its seats are not the traveller's to release.
  if (yield* select(state => state.sale.bill.stage)) throw new ExpirationError(secondsLeft);

  if (secondsLeft <= 0) {
    const { data: isPaid, error } = yield* lateOutcome();
    if (isPaid) yield* untilReplaced(booking);
    const mayBePaid = error?.content.fate.mayBeDone;
    const { bill, booking: held } = yield* select(state => state.sale);
    if (mayBePaid || bill.stage || held.data !== booking) throw new ExpirationError(secondsLeft);

    yield put(updateExpiryStatus('expired'));
    yield put(resetBooking());
    return;
  }

  yield put(
    updateExpiryStatus(secondsLeft < WARNING_HOLD_EXPIRY_SECONDS ? 'nearlyExpired' : 'valid'),
  );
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
