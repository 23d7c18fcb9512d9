// When the response to a change is lost, the back end may have made it, or may make it later. The
// booking is then stale until it has been read again. It also stays in doubt: it is read once more
// before it is paid, and before a change that must not be made twice.
import { cancelled, put, takeLatest } from 'redux-saga/effects';
import type { BookingRecord, VoucherRefusal } from '#core/api/records';
import { fateOfResponse, type ApiResponse } from '#core/api/response';
import type { Operation } from '#core/store/ask';
import { bookingOf } from '#core/store/bookingResponse';
import { attempt, call, guarded, select } from '#core/store/saga';
import type { BookingGateway } from './gateway';

type ChangeOutcome = BookingRecord | VoucherRefusal;

/** Refused, or never sent. */
export const isRefusal = (response: ApiResponse<unknown>) =>
  !response.ok && !fateOfResponse(response).mayBeDone;

/** The back end has judged the request itself, and not only its token. */
export const isDenied = (response: ApiResponse<unknown>) =>
  !!response.status && !response.ok && fateOfResponse(response).cause === 'rules';

/** The response says whether the change was applied. */
export const isClear = (response: ApiResponse<ChangeOutcome>) =>
  response.ok ? response.data?.error !== undefined : isRefusal(response);

/** Sends a change. If the response has no booking, it first tries to refresh the cart. */
export function* sendChange<Data extends ChangeOutcome>(
  gateway: BookingGateway,
  operation: Operation<Data>,
) {
  // Each `finally` needs a task of its own: under `yield*`, a cancelled caller would go on after it.
  const response = yield* call(() => askAndNoteLoss(gateway, operation));
  if (!response.ok || response.data?.error !== null) yield* tryToCatchUp(gateway);
  return response;
}

function* askAndNoteLoss<Data extends ChangeOutcome>(
  gateway: BookingGateway,
  operation: Operation<Data>,
): Generator<unknown, ApiResponse<Data>> {
  const { data: held } = yield* select(gateway.slice);
  const loss = gateway.actions.lostResponse({ bookingNumber: held?.bookingNumber });
  try {
    const response = yield* call(() => gateway.ask(operation));
    if (!isClear(response)) yield put(loss);
    return response;
  } finally {
    // A newer request has replaced this one, but the back end still applies it.
    const isCancelled: boolean = yield cancelled();
    if (isCancelled && (yield* select(gateway.slice)).data === held) yield put(loss);
  }
}

/** Whether the back end may hold something else than this record. */
export function* mayDiffer(gateway: BookingGateway, { bookingNumber, isStale }: BookingRecord) {
  return !!isStale || (yield* select(gateway.slice)).inDoubt === bookingNumber;
}

/**
 * The back end's current booking. It sends a request, and can fail, only if this record may differ.
 */
export function* upToDate(gateway: BookingGateway, booking: BookingRecord) {
  if (!(yield* mayDiffer(gateway, booking))) return booking;

  // The response then replaces this record, but no newer one.
  if (!booking.isStale) yield put(gateway.actions.lostResponse(booking));
  const current = bookingOf(yield* gateway.askForRecord(booking));
  yield put(gateway.actions.caughtUp(current));
  return current;
}

/** Shows the booking as it is now, whoever has changed it. */
export function* showCurrent({ actions }: BookingGateway, now: BookingRecord) {
  yield put(actions.foundCurrent(now));
}

function* tryToCatchUp(gateway: BookingGateway) {
  const { data: booking } = yield* select(gateway.slice);
  if (booking) yield* attempt(upToDate(gateway, booking));
}

/** For a change that did not go through `sendChange`. */
export function* catchUpAfterLoss(gateway: BookingGateway) {
  const bookingNumber = (yield* select(gateway.slice)).data?.bookingNumber;
  yield put(gateway.actions.lostResponse({ bookingNumber }));
  yield* tryToCatchUp(gateway);
}

/** For a change that was sent from outside the store, as the seat map's are, and that has failed. */
export const watchFailuresOf = (gateway: BookingGateway, result: { type: string }) =>
  takeLatest(
    (action: { type: string; error?: unknown }) => action.type === result.type && !!action.error,
    guarded(() => catchUpAfterLoss(gateway)),
  );

/**
 * For a change that the back end refuses to apply twice: a retry sends nothing if it is already
 * applied.
 */
export function* unlessMade(
  gateway: BookingGateway,
  held: BookingRecord,
  isMade: (booking: BookingRecord) => boolean,
  change: Generator<unknown, BookingRecord>,
) {
  const followsFailure = typeof (yield* select(gateway.slice)).error === 'string';
  const booking = yield* upToDate(gateway, held);
  return followsFailure && isMade(booking) ? booking : yield* change;
}
