import { put, takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookingRecord } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { getJourneyBestPrices } from '#core/store/common/journeySearch/bestPrices';
import { dateOf } from '#core/store/common/journeySearch/results';
import { loadVireloMessage } from '#core/store/common/journeySearch/virelo';
import { bodyOf } from '#core/store/responses';
import { guarded, sagaWithCallback, select, unless } from '#core/store/saga';
import { settle } from '#core/store/settle';
import { logout } from '#core/store/user/auth/state';
import { bookingSelector } from '../booking/selectors';
import { askAsBuyer } from '../ensureSaleToken';
import {
  fetchedBestPrices,
  fetchedJourneys,
  fetchedVireloMessage,
  fetchJourneys,
  withoutCustomer,
  type JourneySearchParams,
} from './state';

export function* watchSaleJourneySearch() {
  yield takeLatest(fetchJourneys.type, guarded(loadVireloMessages));
  yield takeLatest(fetchJourneys.type, sagaWithCallback(searchJourneys));
  yield takeLatest(fetchedJourneys.type, guarded(loadBestPrices));
}

function* searchJourneys({ payload: params }: ReturnType<typeof fetchJourneys>) {
  const search = (asked: JourneySearchParams) =>
    settle((...outcome) => fetchedJourneys(asked, ...outcome), findJourneys(asked));

  // A search for a customer who logs out meanwhile goes on for a guest.
  const ended = yield* unless([logout], search(params));
  if (!ended) yield* search(withoutCustomer(params));
}

function* findJourneys(params: JourneySearchParams) {
  const body = searchBodyOf(params, yield* select(bookingSelector));
  const response = yield* askAsBuyer((token, language) =>
    getApi().saleJourneySearch(token, body, language),
  );
  return bodyOf(response) ?? {};
}

function* loadBestPrices({ error, meta: { params } }: ReturnType<typeof fetchedJourneys>) {
  if (error) return;
  const prices = yield* getJourneyBestPrices(params, query =>
    askAsBuyer(token => getApi().saleGetCalendarPrices(token, query)),
  );
  yield put(fetchedBestPrices(prices));
}

/** The trains already booked limit the times of the other direction. */
const searchBodyOf = (params: JourneySearchParams, booking?: BookingRecord) => ({
  ...params,
  bestPricesDaysAmplitude: undefined,
  target: undefined,
  isComparePrices: undefined,
  outboundArrivalTimestamp: booking?.outbound.arrivalStation.arrivalTimestamp,
  inboundDepartureTimestamp: booking?.inbound?.departureStation.departureTimestamp,
});

function* loadVireloMessages({ payload: params }: ReturnType<typeof fetchJourneys>) {
  const { origin, destination } = params;
  for (const direction of DIRECTIONS) {
    const day = dateOf(params, direction);
    if (!day) continue;

    const message = yield* direction === 'outbound'
      ? loadVireloMessage(day, origin, destination)
      : loadVireloMessage(day, destination, origin);
    yield put(fetchedVireloMessage(message, direction));
  }
}
