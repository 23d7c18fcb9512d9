import { put, takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import type { Direction } from '../../../api/records';
import type { SelectedOption } from '../../../booking/bookedOptions';
import { prepareOptionsForBookingUpdate } from '../../../booking/offeredOptions';
import { toProductSearchRequestParams } from '../../../booking/productSearch';
import { dataOf } from '../../answers';
import { RequestFailure } from '../../failure';
import { sagaWithCallback, select } from '../../saga';
import { settle } from '../../settle';
import { askForBooking, changeBooking, heldBooking, noBookingFor } from '../booking/change';
import { askAsBuyer } from '../ensureSaleToken';
import { fetchJourneys } from '../journeySearch/actions';
import { journeySearchParamsSelector } from '../journeySearch/selectors';
import { takeLatestChange } from '../takeLatestChange';
import { optionsMatchingIdSelector } from '../vedereviro/match';
import { fetchedOptions, fetchOptions, submitBothDirectionOptions, submitOptions } from './actions';
import { productsSelector } from './selectors';

export function* watchSaleOptions() {
  yield takeEvery(fetchOptions.type, sagaWithCallback(loadOffer));
  yield takeLatestChange(submitOptions.type, sagaWithCallback(submitOneDirection));
  yield takeLatestChange(submitBothDirectionOptions.type, sagaWithCallback(submitBothDirections));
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

const submitOneDirection = ({ payload }: ReturnType<typeof submitOptions>) =>
  addOptions(payload.direction, payload.options);

function* submitBothDirections({ payload }: ReturnType<typeof submitBothDirectionOptions>) {
  const { optionsOutbound, optionsInbound } = payload;
  yield* addOptions('outbound', optionsOutbound);
  if (optionsInbound) yield* addOptions('inbound', optionsInbound);
}

function* addOptions(direction: Direction, selected: SelectedOption[]) {
  yield* changeBooking(withOptions(direction, selected));

  // The return trains are searched again, now against the outbound train that is booked.
  const params = yield* select(journeySearchParamsSelector);
  if (direction === 'outbound' && params?.inboundDate)
    yield put(fetchJourneys({ params, saveInHistory: false }));
}

function* withOptions(direction: Direction, selected: SelectedOption[]) {
  const booking = yield* heldBooking(noBookingFor('submitOptions'));
  if (!booking[direction]) throw new RequestFailure(noBookingFor('submitOptions'));

  const offered = yield* select(productsSelector(direction));
  const options = prepareOptionsForBookingUpdate(offered, selected);
  if (options.length === 0) return booking;

  return yield* askForBooking((token, language) =>
    getApi().saleAddOptions(token, { direction, options, booking }, language),
  );
}
