// When the response to a change is lost, the back end may or may not have made it. The booking is
// then stale until it has been read again, and nothing is paid or counted from a stale booking.
import { cancelled, put, takeLatest } from 'redux-saga/effects';
import type { BookingRecord, VoucherRefusal } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { bookingOf } from '../../bookingAnswer';
import { RequestFailure } from '../../failure';
import { attempt, call, guarded, select } from '../../saga';
import type { Desk, Operation } from './desk';

type Answer = BookingRecord | VoucherRefusal;

/** Refused, or never sent. A server error is neither: the change may have been applied. */
export const isRefusal = ({ problem }: ApiResponse<unknown>) =>
  problem === 'CLIENT_ERROR' || problem === 'CANCEL_ERROR';

const isClear = (answer: ApiResponse<Answer>) =>
  answer.ok ? answer.data?.error !== undefined : isRefusal(answer);

/** Sends a change. If the response has no booking, it first tries to refresh the cart. */
export function* sendChange<Data extends Answer>(desk: Desk, operation: Operation<Data>) {
  // As a task of its own: under `yield*`, a cancelled caller would go on after the `finally` below.
  const answer = yield* call(() => askAndNoteLoss(desk, operation));
  if (!answer.ok || answer.data?.error !== null) yield* tryToCatchUp(desk);
  return answer;
}

function* askAndNoteLoss<Data extends Answer>(
  desk: Desk,
  operation: Operation<Data>,
): Generator<unknown, ApiResponse<Data>> {
  const { data: held } = yield* select(desk.slice);
  const loss = desk.actions.lostAnswer({ bookingNumber: held?.bookingNumber });
  try {
    const answer = yield* desk.ask(operation);
    if (!isClear(answer)) yield put(loss);
    return answer;
  } finally {
    // A newer request has replaced this one, but the back end still applies it.
    const isCancelled: boolean = yield cancelled();
    if (isCancelled && (yield* select(desk.slice)).data === held) yield put(loss);
  }
}

/**
 * The back end's current booking. It sends a request, and can fail, only if the booking is stale.
 */
export function* upToDate(desk: Desk, booking: BookingRecord) {
  if (!booking.isStale) return booking;

  const current = bookingOf(yield* desk.askForRecord(booking));
  yield put(desk.actions.caughtUp(current));
  return current;
}

export function* tryToCatchUp(desk: Desk) {
  const { data: booking } = yield* select(desk.slice);
  if (booking) yield* attempt(upToDate(desk, booking));
}

/** For a change that did not go through `sendChange`. */
export function* catchUpAfterLoss(desk: Desk) {
  const bookingNumber = (yield* select(desk.slice)).data?.bookingNumber;
  yield put(desk.actions.lostAnswer({ bookingNumber }));
  yield* tryToCatchUp(desk);
}

/** For a change that was sent from outside the store, as the seat map's are, and that has failed. */
export const watchFailuresOf = (desk: Desk, result: { type: string }) =>
  takeLatest(
    (action: { type: string; error?: unknown }) => action.type === result.type && !!action.error,
    guarded(() => catchUpAfterLoss(desk)),
  );

/**
 * For a change that the back end refuses to apply twice: a retry sends nothing if it is already
 * applied.
 */
export function* unlessMade(
  desk: Desk,
  held: BookingRecord,
  isMade: (booking: BookingRecord) => boolean,
  change: Generator<unknown, BookingRecord>,
) {
  const followsFailure = typeof (yield* select(desk.slice)).error === 'string';
  const booking = yield* upToDate(desk, held);
  return followsFailure && isMade(booking) ? booking : yield* change;
}

/** Before a payment or a confirmation: the traveller has agreed to the amounts on the screen. */
export function* checkAmounts(desk: Desk, shown: BookingRecord) {
  const { price, totalPriceToBePaid } = yield* upToDate(desk, shown);
  if (price !== shown.price || totalPriceToBePaid !== shown.totalPriceToBePaid)
    throw new RequestFailure('The amount to pay has changed');
}
