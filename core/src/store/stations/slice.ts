import { getApi } from '../../api';
import { referenceSlice } from '../referenceData/referenceSlice';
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
