import * as names from '#core/booking/stationNames';
import { fetchStations } from './actions';
import * as nearby from './nearby';
import * as order from './order';
import { filterDestinationStations, getExtendedSearchStation } from './relations';
import * as search from './search';
import * as allSelectors from './selectors';

const {
  stationsMapSelector: _map,
  stationsSortedByAgglomerationSelector: _sorted,
  ...selectors
} = allSelectors;

export const Stations = {
  actions: { fetchStations },
  selectors,
  utils: {
    ...names,
    ...nearby,
    ...order,
    ...search,
    filterDestinationStations,
    getExtendedSearchStation,
  },
};
