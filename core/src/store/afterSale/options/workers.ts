import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord, Direction } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { prepareOptionsForBookingUpdate } from '#core/booking/offeredOptions';
import {
  changesTotals,
  remainingChanges,
  remainingTotals,
  validateOptionQuantities,
} from '#core/booking/optionChanges';
import { toAfterSaleProductSearchRequestParams } from '#core/booking/productSearch';
import { isCancelled } from '#core/booking/trains';
import { upToDate } from '#core/store/common/changes/lostResponses';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { followTries, type Tries } from '#core/store/common/changes/tries';
import { RequestFailure } from '#core/store/failure';
import { FailedResponse } from '#core/store/responses';
import { attempt, guarded, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { submitOptions, type OptionsSubmission } from '../actions';
import { askWithBookingToken } from '../auth/workers';
import { askForChange, changeBooking, heldBooking } from '../booking/change';
import { afterSaleGateway } from '../booking/gateway';
import { bookingSelector } from '../booking/selectors/record';
import { fetchedBooking, updatedBooking } from '../booking/state';
import { forOpenBooking, forPendingChange } from '../dropping';
import { isExchangeTunnelSelector } from '../navigation/state';
import { fetchedOptions, fetchOptions, optionsSelector, productsSelector } from './state';

export function* watchAfterSaleOptions() {
  yield takeEvery(fetchOptions.type, forOpenBooking(fetchOptionsSaga));

  const tries = followTries(afterSaleGateway);
  yield takeLatestChange(afterSaleGateway, submitOptions.type, forPendingChange(submit(tries)));
}

export function* watchFetchedAfterSaleBooking() {
  yield takeLatest(fetchedBooking.type, guarded(askForOffers));
}

function* askForOffers({ payload: booking, error }: ReturnType<typeof fetchedBooking>) {
  if (error) return;
  for (const direction of DIRECTIONS) if (booking[direction]) yield put(fetchOptions(direction));
}

/** The slice keeps it as a client error. Only the caller is told which journey it was. */
class UnknownPackage extends RequestFailure {}

const clientErrorOf = (failure: unknown) =>
  failure instanceof UnknownPackage ? 'CLIENT_ERROR' : undefined;

function* fetchOptionsSaga({ payload: { direction } }: ReturnType<typeof fetchOptions>) {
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
  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleProductSearch(token, booking.bookingNumber, body, language),
  );

  if (!response.ok || !response.data)
    throw new FailedResponse(response, response.problem ?? 'UNKNOWN_ERROR');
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

const NO_JOURNEY = 'AfterSaleBooking must be created before dispatching submitOptions action';

/** The form stays open after a failure, so its next submission is a retry, even if edited. */
export const submit =
  (tries: Tries) =>
  ({ payload }: ReturnType<typeof submitOptions>) =>
    tries(payload.direction, before =>
      changeBooking(updatedBooking, withOptions(payload, before), ['extras', 'amounts']),
    );

function* withOptions(submission: OptionsSubmission, before?: BookingRecord) {
  const { direction, options: values } = submission;
  const booking = yield* upToDate(afterSaleGateway, yield* heldBooking(NO_JOURNEY));
  const journey = booking[direction];
  if (!journey) throw new RequestFailure(NO_JOURNEY);

  const isUpgraded =
    !!journey.upgradeProvisionalTotalPrice && !before?.[direction]?.upgradeProvisionalTotalPrice;
  const upgradeOptionSelected = submission.upgradeOptionSelected && !isUpgraded;

  const isExchangeTunnel = yield* select(isExchangeTunnelSelector);
  const offered = yield* select(optionsSelector(direction));
  const products = yield* select(productsSelector(direction));
  const wanted = prepareOptionsForBookingUpdate(products, values, true);
  const options = isExchangeTunnel
    ? remainingTotals(wanted, journey)
    : remainingChanges(wanted, journey, before?.[direction]);

  const changesOptions =
    validateOptionQuantities({ values, options: offered, isExchangeTunnel }) &&
    (isExchangeTunnel ? changesTotals(options, journey) : options.some(one => one.quantity > 0));
  if (!changesOptions && !upgradeOptionSelected) return booking;

  const choice = { booking, direction, options, upgradeOptionSelected, isExchangeTunnel };
  return yield* askForChange((token, language) =>
    getApi().afterSaleAddOptions(token, choice, language),
  );
}
