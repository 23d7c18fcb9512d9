/*
 * Loads how the trains of the open booking are running and keeps it per direction.
 * refreshServiceInfo empties the state and dispatches a fetch for each direction that is due; the
 * watcher answers each with a request, and the result action writes into that direction alone. The
 * summary selector joins the result with the booked journey. The booking has to be in the store
 * before a refresh, since its number and its days are read from there.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { put, takeEvery } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { Direction, ServiceInfo } from '#core/api/records';
import { isTodayOrPast } from '#core/booking/afterSale/departureDay';
import { DIRECTIONS } from '#core/booking/directions';
import { getServiceInfoSummary } from '#core/booking/serviceInfoSummary';
import type { RequestState } from '#core/store/request';
import { bodyOf } from '#core/store/responses';
import { minuteSelector } from '#core/store/resume';
import { guarded, select } from '#core/store/saga';
import { createClockSelector, selectorFactory } from '#core/store/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { askWithBookingToken } from './auth/workers';
import { cartRecapSelector } from './booking/selectors/cart';
import { bookingNumberSelector, reader } from './booking/selectors/record';

export const clearServiceInfo = createAction('after-sale/service-info/clear');

export const fetchServiceInfo = createAction<{ bookingNumber: string; direction: Direction }>(
  'after-sale/service-info/fetch',
);
/**
 * A failure text takes the place of the data, and the error flag marks it. The test is against
 * undefined, so an empty text still counts as a failure.
 */
export const fetchedServiceInfo = createAction(
  'after-sale/service-info/fetched',
  ({ data, direction }: { data?: ServiceInfo[]; direction: Direction }, error?: string) => ({
    payload: { data: error ?? data, direction },
    error: error !== undefined,
  }),
);

/** How the trains of each journey are running. */
type ServiceInfoState = Record<Direction, RequestState<ServiceInfo[]>>;

const INITIAL_STATE: ServiceInfoState = { outbound: {}, inbound: {} };

export const serviceInfoReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(fetchServiceInfo, (state, { payload: { direction } }) => {
    // Only the status changes, so earlier data stays readable during a reload.
    state[direction].status = 'loading';
  });
  builder.addCase(fetchedServiceInfo, (state, { payload: { data, direction } }) => {
    // A string can only be a failure text, since real data is a list. A failure keeps the data
    // loaded before it; a success replaces the whole entry and so drops an old error.
    state[direction] =
      typeof data === 'string'
        ? { ...state[direction], status: 'error', error: data }
        : { status: 'success', data };
  });
  builder.addCase(clearServiceInfo, () => INITIAL_STATE);
});

type Request = ReturnType<typeof fetchServiceInfo>;

export function* watchAfterSaleServiceInfo() {
  // Both directions may be fetched one right after the other. With takeLatest the inbound request
  // would cancel the outbound one.
  yield takeEvery(fetchServiceInfo.type, guarded(loadServiceInfo));
}

/**
 * isAwaited compares the number the request was made for with the one in the store, so settle can
 * tell when another booking has been opened meanwhile.
 */
const loadServiceInfo = ({ payload }: Request) =>
  settle(
    (data, failure?) => fetchedServiceInfo({ data, direction: payload.direction }, failure),
    runningTrains(payload),
    { isAwaited: state => bookingNumberSelector(state) === payload.bookingNumber },
  );

function* runningTrains({ bookingNumber, direction }: Request['payload']) {
  const response = yield* askWithBookingToken((token, language) =>
    getApi().afterSaleGetServiceInfo(token, bookingNumber, direction, language),
  );
  return bodyOf(response);
}

/** A train has no live data before its day. */
export function* refreshServiceInfo() {
  const bookingNumber = yield* select(bookingNumberSelector);
  const { direction: booked, outbound, inbound } = yield* select(cartRecapSelector);
  const isDue = isTodayOrPast(booked, outbound, inbound);

  // The clearing must come first: after the fetches it would wipe their loading status. With
  // outbound due and inbound not, outbound goes to 'loading' and inbound stays empty. Without a
  // booking number, the state is only cleared.
  yield put(clearServiceInfo());
  for (const direction of DIRECTIONS)
    if (bookingNumber && isDue[direction])
      yield put(fetchServiceInfo({ bookingNumber, direction }));
}

const serviceInfoSlice = (state: RootState) => state.afterSale.serviceInfo;

const getServiceInfoByDirectionSelector = (direction: Direction) => (state: RootState) =>
  serviceInfoSlice(state)[direction].data;

/**
 * The minute is an input that the last function does not read; it is there because the summary
 * changes with the time of day.
 */
const getServiceInfoSummaryByDirectionSelector = selectorFactory((direction: Direction) =>
  createClockSelector(
    reader.travelSelector(direction),
    getServiceInfoByDirectionSelector(direction),
    minuteSelector,
    (travel, running) => getServiceInfoSummary(travel?.segments, running),
  ),
);

export const serviceInfo = {
  actions: { fetchServiceInfo, fetchedServiceInfo },
  selectors: { getServiceInfoByDirectionSelector, getServiceInfoSummaryByDirectionSelector },
};
