import { Store } from '@zenta/core';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { StationSelectParams } from '#app/routes';

const { selectors } = Store.Stations;

function listSelectorOf(params: StationSelectParams) {
  const { type, originStation, mustChangeStations, hideAgglomeration } = params;

  if (type === 'origin') {
    if (mustChangeStations) return Store.AfterSale.selectors.originStationsSelector;
    return hideAgglomeration
      ? selectors.originStationsAgglomerationFreeSelector
      : selectors.originStationsSelector;
  }

  if (mustChangeStations)
    return Store.AfterSale.selectors.destinationStationsSelector(originStation);
  return hideAgglomeration
    ? selectors.destinationAgglomerationFreeSelector(originStation)
    : selectors.destinationStationsSelector(originStation);
}

const topSelectorOf = ({ type, originStation }: StationSelectParams) =>
  type === 'origin'
    ? selectors.topOriginStationsSelector
    : selectors.topDestinationStationsSelector(originStation);

export function useStationLists(params: StationSelectParams) {
  const data = useSelector(useMemo(() => listSelectorOf(params), [params]));
  const topStations = useSelector(useMemo(() => topSelectorOf(params), [params]));
  const favourite = useSelector(Store.User.selectors.userFavouriteStationSelector);
  const history = useSelector(Store.SearchHistory.selectors.searchHistorySelector);
  const isRefreshing = useSelector(selectors.statusSelector) === 'loading';

  const isFavouriteOffered =
    !!favourite &&
    favourite.UICStationCode !== params.selectedStation?.UICStationCode &&
    data.includes(favourite);

  return {
    data,
    topResults: params.hideTopStations ? undefined : topStations,
    favouriteStation: isFavouriteOffered ? favourite : undefined,
    searchHistory: params.shouldShowSearchHistory ? history : undefined,
    stationsNotServed: useSelector(Store.StationsNotServed.selectors.stationsNotServedSelector),
    isLoading: isRefreshing && data.length === 0,
  };
}
