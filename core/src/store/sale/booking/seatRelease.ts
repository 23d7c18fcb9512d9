import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import type { ApiResponse } from '#core/api/response';
import { missingOptions } from '#core/booking/optionChanges';
import { isBooking } from '#core/store/bookingResponse';
import { isClear, isDenied, isRefusal } from '#core/store/common/changes/lostResponses';
import { createQueue } from '#core/store/queue';
import { select } from '#core/store/saga';
import { askAsBuyer } from '../ensureSaleToken';
import { productsSelector } from '../options/state';
import { bookingSlice, staleActions } from './state';

export const { run: runSeatReleases, inTurn } = createQueue('sale/booking/seatRelease');

/**
 * The back end can only take out all options of a journey at once, so the others are booked again.
 * Until that is done, the store keeps the booking as it was before, marked by `seatRelease`. So this
 * can start again from the beginning, however far an earlier attempt came.
 */
export function* finishRelease(): Generator<unknown, ApiResponse<BookingRecord> | undefined> {
  const { data: before } = yield* select(bookingSlice);
  if (!before?.seatRelease) return undefined;

  const { seatRelease: direction, ...held } = before;
  const emptied = yield* askAsBuyer((token, language) =>
    getApi().saleBackOptions(token, held.bookingNumber, { direction }, language),
  );
  if (!isBooking(emptied)) return yield* noteFailure(emptied, held);

  const booking = emptied.data;
  const offered = yield* select(productsSelector(direction));
  const options = missingOptions(offered, booking[direction], before[direction]);
  const completed =
    options.length > 0
      ? yield* askAsBuyer((token, language) =>
          getApi().saleAddOptions(token, { direction, options, booking }, language),
        )
      : emptied;
  if (!isBooking(completed)) return yield* noteFailure(completed, booking);

  yield put(staleActions.caughtUp(completed.data));
  return completed;
}

function* noteFailure(response: ApiResponse<BookingRecord>, now: BookingRecord) {
  // A refusal would only come again, and must not stand in the way of every later change.
  if (isDenied(response) && isRefusal(response)) yield put(staleActions.caughtUp(now));
  // The back end may still do this, even after the next attempt.
  if (!isClear(response)) yield put(staleActions.lostResponse(now));
  return response;
}
