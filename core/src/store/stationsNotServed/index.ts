import { fetchStationsNotServed } from './actions';
import {
  errorSelector,
  getComparableStationName,
  stationsNotServedSelector,
  statusSelector,
} from './selectors';

export const StationsNotServed = {
  actions: { fetchStationsNotServed },
  selectors: { stationsNotServedSelector, statusSelector, errorSelector },
  utils: { getComparableStationName },
};
