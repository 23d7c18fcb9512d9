// A dropped request stores nothing and calls no callback. Whatever drops it also empties its slice, or
// brings a result of its own.
import type { Action } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';
import type { RequestAction } from '#core/store/actions';
import { sagaWithCallback, select } from '#core/store/saga';
import { resetAfterSale } from './actions';
import { bookingNumberSelector } from './booking/selectors/record';
import { fetchBooking, fetchedBooking, revertAfterSale, sendingChange } from './booking/state';

function* untilReset() {
  yield take(resetAfterSale.type);
}

function* untilAnotherBooking() {
  let open = yield* select(bookingNumberSelector);
  while (true) {
    yield take(fetchedBooking.type);
    const loaded = yield* select(bookingNumberSelector);
    if (open && loaded !== open) return;
    open = loaded;
  }
}

/** Whatever becomes of that request. */
function* untilGivenUp() {
  yield take([revertAfterSale.type, fetchBooking.type]);
}

/** By this device. */
function* untilChanged({ payload: { bookingNumber } }: ReturnType<typeof fetchBooking>) {
  yield take((action: Action) => sendingChange.match(action) && action.payload === bookingNumber);
}

const droppedAt =
  <Ended extends RequestAction<never>>(...ends: ((action: Ended) => Generator)[]) =>
  <Taken extends Ended>(worker: (action: Taken) => unknown) =>
    function* (action: Taken) {
      yield race([...ends.map(end => call(end, action)), call(sagaWithCallback(worker), action)]);
    };

/** In place of `sagaWithCallback`, for a request that opens a booking. */
export const forOpening = droppedAt(untilReset);

/** The same for `fetchBooking`: a response from before a change must not take that change back. */
export const forReading = droppedAt(untilReset, untilChanged);

/** The same for a request about the open booking: its response must never show on the next one. */
export const forOpenBooking = droppedAt(untilReset, untilAnotherBooking);

/** The same for a step of a change: its response must not restore a change that was discarded. */
export const forPendingChange = droppedAt(untilReset, untilAnotherBooking, untilGivenUp);
