import { getApi } from '../../api';
import { referenceSlice } from '../referenceData/referenceSlice';
import { fetchedStationsNotServed, fetchStationsNotServed } from './actions';

export const stationsNotServed = referenceSlice({
  key: 'stationsNotServed',
  fetch: fetchStationsNotServed,
  fetched: fetchedStationsNotServed,
  load: (token, language) => getApi().getStationsNotServed(token, language),
  initialData: [],
  emptyData: [],
});
