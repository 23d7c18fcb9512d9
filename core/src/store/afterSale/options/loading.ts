import { put } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction } from '#core/api/records';
import { isCancelled } from '#core/booking/afterSale/rules';
import { DIRECTIONS } from '#core/booking/directions';
import { toAfterSaleProductSearchRequestParams } from '#core/booking/productSearch';
import { RequestFailure } from '#core/store/failure';
import { attempt, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { askForBooking } from '../auth/workers';
import { bookingSelector } from '../booking/selectors/record';
import type { fetchedBooking } from '../booking/state';
import { isExchangeTunnelSelector } from '../navigation/state';
import { fetchedOptions, fetchOptions } from './state';

/** The slice keeps it as a client error. Only the caller is told which journey it was. */
class UnknownPackage extends RequestFailure {}

const clientErrorOf = (failure: unknown) =>
  failure instanceof UnknownPackage ? 'CLIENT_ERROR' : undefined;

export function* fetchOptionsSaga({ payload: { direction } }: ReturnType<typeof fetchOptions>) {
  yield* settle((...outcome) => fetchedOptions(direction, ...outcome), searchProducts(direction), {
    detailOf: clientErrorOf,
  });
}

function* searchProducts(direction: Direction) {
  const booking = yield* select(bookingSelector);
  const travel = booking?.[direction];
  if (!booking || !travel?.segments.every(({ productFamilyId }) => productFamilyId))
    throw new UnknownPackage(`Missing productFamilyId for direction: ${direction}`);

  const isExchange = yield* select(isExchangeTunnelSelector);
  const body = toAfterSaleProductSearchRequestParams(direction, booking, travel, isExchange);
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleProductSearch(token, booking.bookingNumber, body, language),
  );

  if (!response.ok || !response.data) throw new RequestFailure(response.problem ?? 'UNKNOWN_ERROR');
  return response.data;
}

/** Stores the booking once its options have come, or have failed: the change itself has been made. */
export function* updateOptionsOnFetchedBooking(action: ReturnType<typeof fetchedBooking>) {
  for (const direction of DIRECTIONS) {
    const travel = !action.error && action.payload[direction];
    if (travel && !isCancelled(travel)) yield* attempt(fetchOptionsSaga(fetchOptions(direction)));
  }
  yield put(action);
}
