import { createAction } from '@reduxjs/toolkit';
import { getApi } from '#core/api';
import { withoutAccents } from '#core/utils/text';
import { createResultAction } from './actions';
import { referenceSlice } from './referenceData/referenceSlice';
import { createSelector } from './selectors';

export const fetchStationsNotServed = createAction('stationsNotServed/fetch', () => ({
  payload: {},
}));
export const fetchedStationsNotServed = createResultAction<{ name: string }[]>(
  'stationsNotServed/fetched',
);

export const stationsNotServed = referenceSlice({
  key: 'stationsNotServed',
  fetch: fetchStationsNotServed,
  fetched: fetchedStationsNotServed,
  load: (token, language) => getApi().getStationsNotServed(token, language),
  initialData: [],
  emptyData: [],
});

const getComparableStationName = (name: string) =>
  withoutAccents(name.toLowerCase()).replace(/[\s-]+/g, ' ');

const { statusSelector, errorSelector } = stationsNotServed.selectors;

const stationsNotServedSelector = createSelector(
  stationsNotServed.selectors.dataSelector,
  stations => stations.map(({ name }) => getComparableStationName(name)),
);

export const StationsNotServed = {
  actions: { fetchStationsNotServed },
  selectors: { stationsNotServedSelector, statusSelector, errorSelector },
  utils: { getComparableStationName },
};
