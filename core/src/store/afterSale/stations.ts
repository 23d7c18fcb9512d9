/*
 * Loads the stations that a booked train serves and derives from them the departures and arrivals
 * a traveller may change to. A fetch names a direction and a segment index; the saga finds that
 * train in the open booking, asks for its stops, and stores them with the far end of the journey.
 * The selectors sort the stops and combine them with the whole network. The booking must be loaded
 * before the fetch, or the request fails.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { takeLatest } from 'redux-saga/effects';
import { getApi } from '#core/api';
import type { BookedStation, Direction, StationRecord } from '#core/api/records';
import {
  farEndOf,
  getSelectedStations,
  newArrivals,
  newDepartures,
} from '#core/booking/afterSale/stationChange';
import { createResultAction } from '#core/store/actions';
import { askPublicly } from '#core/store/APIAuth';
import { reset as resetErrors } from '#core/store/errors';
import { RequestFailure } from '#core/store/failure';
import { loading, settled, withoutOutcome, type RequestState } from '#core/store/request';
import { bodyOf } from '#core/store/responses';
import { select } from '#core/store/saga';
import { createSelector, selectorFactory } from '#core/store/selectors';
import { settle } from '#core/store/settle';
import type { RootState } from '#core/store/state';
import { getStationsSortedByAgglomeration, stationMapper } from '#core/store/stations/order';
import { stationsSelector as networkSelector } from '#core/store/stations/selectors';
import { bookingSegmentByDirectionAndIndexSelector, reader } from './booking/selectors/record';
import { forOpenBooking } from './dropping';

interface ServedStations {
  /** Where the booked train stops on its day. */
  publicStations: StationRecord[];
  /** The far end of a journey of several trains. */
  targetStation?: BookedStation;
}

export const fetchStations = createAction(
  'afterSale/stations/fetch',
  (direction: Direction, segmentIndex: number) => ({ payload: { direction, segmentIndex } }),
);
export const fetchedStations = createResultAction<ServedStations>('afterSale/stations/fetched');

/**
 * Unlike a plain request state, data is required here, so the selectors can read publicStations
 * without a check.
 */
type StationsState = RequestState<ServedStations> & { data: ServedStations };

const INITIAL_STATE: StationsState = { data: { publicStations: [] } };

export const stationsReducer = createReducer(INITIAL_STATE, builder => {
  // The list is emptied at once, so the stops of the train asked for before are not offered for
  // this one while it loads.
  builder.addCase(fetchStations, state => ({ ...loading(state), data: INITIAL_STATE.data }));
  builder.addCase(fetchedStations, settled);
  builder.addCase(resetErrors, withoutOutcome);
});

type Request = ReturnType<typeof fetchStations>;

export function* watchAfterSaleStations() {
  // Only the last train asked for matters, so a new fetch cancels the one in progress.
  yield takeLatest(fetchStations.type, forOpenBooking(loadStations));
}

const loadStations = ({ payload }: Request) => settle(fetchedStations, servedStations(payload));

function* servedStations({ direction, segmentIndex }: Request['payload']) {
  const travel = yield* select(reader.travelSelector(direction));
  // An index past the last train gives undefined, which fails below as a missing booking does.
  const train = travel?.segments[segmentIndex];
  if (!travel || !train)
    throw new RequestFailure('Booking must be retrieved before calling getStationsByTrainDate ');

  const response = yield* askPublicly((token, language) =>
    getApi().getStationsByTrainDate(token, language, train.serviceName, train.serviceDate),
  );
  // A response without a body counts as an empty list, which keeps publicStations an array. The
  // target station comes from the booking and not from the response.
  return { publicStations: bodyOf(response) ?? [], targetStation: farEndOf(travel, segmentIndex) };
}

const stationsSlice = (state: RootState) => state.afterSale.stations;

/**
 * The stops of the booked train only; the stations of the whole network come from networkSelector,
 * renamed at its import to keep the two apart.
 */
const stationsSelector = createSelector(
  (state: RootState) => stationsSlice(state).data.publicStations,
  data => getStationsSortedByAgglomeration(stationMapper({ data })),
);

/**
 * Bundles the three inputs into one object, so that departures and arrivals are worked out from
 * the same choice.
 */
const choiceSelector = createSelector(
  stationsSelector,
  (state: RootState) => stationsSlice(state).data.targetStation,
  networkSelector,
  (served, target, network) => ({ served, target, network }),
);

const originStationsSelector = createSelector(choiceSelector, newDepartures);

/**
 * The arrivals depend on the departure picked, which may still be missing or null.
 */
const destinationStationsSelector = selectorFactory(
  (origin?: Pick<StationRecord, 'connectedStations'> | null) =>
    createSelector(choiceSelector, choice => newArrivals(choice, origin)),
);

const selectedStationsSelector = selectorFactory((direction: Direction, segmentIndex: number) =>
  createSelector(
    bookingSegmentByDirectionAndIndexSelector(direction, segmentIndex),
    stationsSelector,
    getSelectedStations,
  ),
);

export const stations = {
  actions: { fetchStations },
  selectors: {
    statusSelector: (state: RootState) => stationsSlice(state).status,
    errorSelector: (state: RootState) => stationsSlice(state).error,
    stationsSelector,
    originStationsSelector,
    destinationStationsSelector,
    selectedStationsSelector,
  },
};
