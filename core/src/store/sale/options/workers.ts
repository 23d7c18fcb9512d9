import { put, takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord, Direction } from '#core/api/records';
import type { SelectedOption } from '#core/booking/bookedOptions';
import type { CartPart } from '#core/booking/comparison';
import { prepareOptionsForBookingUpdate } from '#core/booking/offeredOptions';
import { remainingChanges } from '#core/booking/optionChanges';
import { toProductSearchRequestParams } from '#core/booking/productSearch';
import { upToDate } from '#core/store/common/changes/lostResponses';
import { takeLatestChange } from '#core/store/common/changes/takeLatestChange';
import { followTries, type Tries } from '#core/store/common/changes/tries';
import { RequestFailure } from '#core/store/failure';
import { dataOf } from '#core/store/responses';
import { sagaWithCallback, select } from '#core/store/saga';
import { settle } from '#core/store/settle';
import {
  ALL_BUT_TRAINS,
  askForSaleChange,
  changeSale,
  heldBooking,
  IN_CART,
  noBookingFor,
} from '../booking/change';
import { saleGateway } from '../booking/gateway';
import { updatedBooking } from '../booking/state';
import { askAsBuyer } from '../ensureSaleToken';
import { journeySearchParamsSelector } from '../journeySearch/selectors';
import { fetchJourneys } from '../journeySearch/state';
import { optionsMatchingIdSelector } from '../vedereviro/state';
import {
  fetchedOptions,
  fetchOptions,
  productsSelector,
  submitBothDirectionOptions,
  submitOptions,
} from './state';

export function* watchSaleOptions() {
  yield takeEvery(fetchOptions.type, sagaWithCallback(loadOffer));

  const tries = followTries(saleGateway);
  yield takeLatestChange(saleGateway, submitOptions.type, submitOneDirection(tries));
  yield takeLatestChange(saleGateway, submitBothDirectionOptions.type, submitBothDirections(tries));
}

const loadOffer = ({ payload: direction }: ReturnType<typeof fetchOptions>) =>
  settle((...outcome) => fetchedOptions(direction, ...outcome), searchProducts(direction));

function* searchProducts(direction: Direction) {
  const booking = yield* heldBooking(noBookingFor('fetchOptions'));
  const travel = booking[direction];
  if (!travel)
    throw new RequestFailure(
      'Booking service must be available before dispatching fetchOptions action',
    );

  const matchingId = yield* select(optionsMatchingIdSelector);
  const body = toProductSearchRequestParams(travel, booking, direction, matchingId);
  return dataOf(
    yield* askAsBuyer((token, language) => getApi().saleProductSearch(token, body, language)),
  );
}

/** The form stays open after a failure, so its next submission is a retry, even if edited. */
const submitOneDirection = (tries: Tries) =>
  sagaWithCallback(({ payload: { direction, options } }: ReturnType<typeof submitOptions>) =>
    tries(direction, before => addOptions(direction, options, before, ALL_BUT_TRAINS)),
  );

/** Its form starts from the cart each time, so only an identical submission is a retry. */
const submitBothDirections = (tries: Tries) =>
  sagaWithCallback(({ payload }: ReturnType<typeof submitBothDirectionOptions>) =>
    tries(payload, function* (before) {
      yield* addOptions('outbound', payload.optionsOutbound, before, IN_CART);
      if (payload.optionsInbound)
        yield* addOptions('inbound', payload.optionsInbound, before, IN_CART);
    }),
  );

function* addOptions(
  direction: Direction,
  selected: SelectedOption[],
  before: BookingRecord | undefined,
  changing: CartPart[],
) {
  yield* changeSale(updatedBooking, withOptions(direction, selected, before), changing);

  // The return trains are searched again, now against the outbound train that is booked.
  const params = yield* select(journeySearchParamsSelector);
  if (direction === 'outbound' && params?.inboundDate)
    yield put(fetchJourneys({ params, saveInHistory: false }));
}

function* withOptions(direction: Direction, selected: SelectedOption[], before?: BookingRecord) {
  const booking = yield* upToDate(saleGateway, yield* heldBooking(noBookingFor('submitOptions')));
  if (!booking[direction]) throw new RequestFailure(noBookingFor('submitOptions'));

  const offered = yield* select(productsSelector(direction));
  const wanted = prepareOptionsForBookingUpdate(offered, selected);
  const options = remainingChanges(wanted, booking[direction], before?.[direction]).filter(
    ({ quantity }) => quantity !== 0,
  );
  if (options.length === 0) return booking;

  return yield* askForSaleChange((token, language) =>
    getApi().saleAddOptions(token, { direction, options, booking }, language),
  );
}
