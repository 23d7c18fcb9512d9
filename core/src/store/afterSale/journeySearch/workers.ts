import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction } from '#core/api/records';
import { getSearchBounds } from '#core/booking/afterSale/exchangeSearch';
import { isHerited } from '#core/booking/afterSale/overrides';
import { getJourneyBestPrices } from '#core/store/common/journeySearch/bestPrices';
import { dateOf } from '#core/store/common/journeySearch/results';
import { loadVireloMessage } from '#core/store/common/journeySearch/virelo';
import { RequestFailure, retold } from '#core/store/failure';
import { loadMissing } from '#core/store/referenceData/loader';
import { bodyOf } from '#core/store/responses';
import { select, take } from '#core/store/saga';
import { onFailure, settle } from '#core/store/settle';
import { fetchedStations } from '#core/store/stations/actions';
import { askWithBookingToken } from '../auth/workers';
import { heldBooking, noBookingFor } from '../booking/change';
import { bookingParamsSelector } from '../booking/selectors/journeys';
import { askForExchangePrices } from '../calendarPrices';
import { forPendingChange } from '../dropping';
import { exchangeableDirectionsSelector } from '../navigation/state';
import {
  fetchBookingJourneys,
  fetchedBestPrices,
  fetchedJourneys,
  fetchedVireloMessage,
  fetchJourneys,
  rebookBothDirectionsSelectors,
  startedSearch,
  type BookedJourneySearch,
  type ExchangeSearch,
} from './state';

type Request = ReturnType<typeof fetchJourneys>;

export function* watchAfterSaleJourneySearch() {
  yield takeLatest(fetchJourneys.type, forPendingChange(fetchVireloMessagesSaga));
  yield takeLatest(fetchJourneys.type, forPendingChange(fetchAfterSaleJourneysSaga));
  yield takeLatest(fetchedJourneys.type, forPendingChange(loadBestPrices));
  yield takeLatest(
    fetchBookingJourneys.type,
    forPendingChange<ReturnType<typeof fetchBookingJourneys>>(getBookingJourneysSaga),
  );
}

/** Searches from a booked journey's own stations, days and travellers. */
export function* getBookingJourneysSaga({ payload }: { payload: BookedJourneySearch }) {
  const { direction, extraParams } = payload;
  const booked = yield* settle(
    onFailure(failure => fetchedJourneys(undefined, undefined, failure)),
    bookedParams(direction),
  );

  const search = fetchJourneys({ ...booked, ...extraParams }, direction);
  yield put(startedSearch(search.payload.parameters));
  yield* fetchAfterSaleJourneysSaga(search);
  yield* fetchVireloMessagesSaga(search);
}

function* bookedParams(direction: Direction) {
  yield* missingStations();
  const params = (yield* select(bookingParamsSelector))(direction);
  if (!params) throw new RequestFailure('CLIENT_ERROR');
  return params;
}

/** Their list may have failed to load when the app started. */
function* missingStations() {
  const { status, data } = yield* select(state => state.stations);
  if (data.length > 0 || (status !== 'error' && status !== 'loading')) return;

  yield put(loadMissing('stations'));
  const { error, payload } = yield* take(fetchedStations);
  if (error) throw retold(payload);
}

const fetchAfterSaleJourneysSaga = ({ payload }: Request) =>
  settle((...outcome) => fetchedJourneys(payload.parameters, ...outcome), findJourneys(payload), {
    // The first search of a page may end after that of another day.
    isAwaited: state => state.afterSale.journeySearch.asked === payload.parameters,
  });

function* findJourneys({ parameters, direction }: ExchangeSearch) {
  const booking = yield* heldBooking(noBookingFor('fetchJourneys'));
  const body = {
    ...parameters,
    ...getSearchBounds(booking, yield* select(exchangeableDirectionsSelector)),
    ...(direction === 'outbound' ? { inboundDate: undefined } : { outboundDate: undefined }),
    bestPricesDaysAmplitude: undefined,
    herited: isHerited(booking[direction], yield* select(rebookBothDirectionsSelectors)),
  };

  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleJourneySearch(token, body, language),
  );
  return bodyOf(response) ?? {};
}

function* loadBestPrices({ error, meta: { params } }: ReturnType<typeof fetchedJourneys>) {
  if (error || !params) return;
  yield put(fetchedBestPrices(yield* getJourneyBestPrices(params, askForExchangePrices)));
}

function* fetchVireloMessagesSaga({ payload: { parameters, direction } }: Request) {
  const day = dateOf(parameters, direction);
  if (!day) return;

  const message = yield* loadVireloMessage(day, parameters.origin, parameters.destination);
  yield put(fetchedVireloMessage(message, direction));
}
