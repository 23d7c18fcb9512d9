import { getApi } from '#core/api';
import { referenceSlice } from '#core/store/referenceData/referenceSlice';
import { fetchedStations, fetchStations } from './actions';

export const stations = referenceSlice({
  key: 'stations',
  fetch: fetchStations,
  fetched: fetchedStations,
  load: (token, language, { payload }) =>
    getApi().getPublicStations(token, language, payload.origin, payload.destination),
  initialData: [],
  emptyData: [],
});
