/*
 * Fetches the running information of the open booking's trains and reports it per direction. A
 * refresh reads the booking from the store, clears the old information and dispatches one fetch
 * for each direction that is due, which the watcher then turns into requests.
 */
import { put, takeEvery } from 'redux-saga/effects';
import { getApi } from '../../../api';
import { isTodayOrPast } from '../../../booking/afterSale/departureDay';
import { DIRECTIONS } from '../../../booking/directions';
import { bodyOf } from '../../responses';
import { guarded, select } from '../../saga';
import { settle } from '../../settle';
import { askForBooking } from '../auth/askForBooking';
import { cartRecapSelector } from '../booking/selectors/cart';
import { bookingNumberSelector } from '../booking/selectors/record';
import { clearServiceInfo, fetchedServiceInfo, fetchServiceInfo } from './actions';

type Request = ReturnType<typeof fetchServiceInfo>;

export function* watchAfterSaleServiceInfo() {
  // takeEvery lets the requests of both directions run side by side, as a refresh may start the
  // two in a row.
  yield takeEvery(fetchServiceInfo.type, guarded(loadServiceInfo));
}

/**
 * The direction is added back here because the API's answer is passed on without it. isAwaited
 * fails once the store holds another booking number.
 */
const loadServiceInfo = ({ payload }: Request) =>
  settle(
    (data, failure?) => fetchedServiceInfo({ data, direction: payload.direction }, failure),
    runningTrains(payload),
    { isAwaited: state => bookingNumberSelector(state) === payload.bookingNumber },
  );

function* runningTrains({ bookingNumber, direction }: Request['payload']) {
  const response = yield* askForBooking((token, language) =>
    getApi().afterSaleGetServiceInfo(token, bookingNumber, direction, language),
  );
  return bodyOf(response);
}

/** A train has no live data before its day. */
export function* refreshServiceInfo() {
  const bookingNumber = yield* select(bookingNumberSelector);
  const { direction: booked, outbound, inbound } = yield* select(cartRecapSelector);
  const isDue = isTodayOrPast(booked, outbound, inbound);

  // Clearing after the loop would erase the 'loading' status that the fetches have just set.
  yield put(clearServiceInfo());
  for (const direction of DIRECTIONS)
    if (bookingNumber && isDue[direction])
      yield put(fetchServiceInfo({ bookingNumber, direction }));
}
