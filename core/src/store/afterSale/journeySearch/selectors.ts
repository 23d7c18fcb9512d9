import type { Direction, Service } from '../../../api/records';
import { holdsMilitaryCard } from '../../../booking/discountCards';
import { formatTrackingSearchODVariant } from '../../../booking/searchVariants';
import { isPassengerMobilityDisabled } from '../../../booking/travelers';
import { createSelector, selectorFactory } from '../../selectors';
import { searchSelectorsOf } from '../../common/journeySearch/selectors';
import type { RootState } from '../../state';
import { directionsToRebookSelector, journeySearchSlice } from './slices';

const NO_SERVICES: Service[] = [];

export const {
  journeySearchStatusSelector,
  journeySearchErrorSelector,
  journeySearchParamsSelector,
  journeySearchHasInboundSelectedSelector,
  journeySearchBestPricesByDirectionSelector,
  journeySearchNextDateSelector,
  journeySearchPreviousDateSelector,
  extendedSearchStationsSelector,
  serviceTypeSearchResultIsMixed,
  globalTravelInfoSelector,
  blocsCmsSelector,
  vireloCmsDataSelector,
} = searchSelectorsOf(journeySearchSlice);

export const journeySearchHasZentaLCByDirectionSelector = serviceTypeSearchResultIsMixed;

export const journeySearchDataSelector = (state: RootState) => journeySearchSlice(state).data;

export const journeySearchServicesByDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    journeySearchDataSelector(state).services[direction] ?? NO_SERVICES,
);

export const journeySearchServicesSelector = createSelector(
  journeySearchServicesByDirectionSelector('outbound'),
  journeySearchServicesByDirectionSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

/** An exchange may swap a station only for another of the same city. */
export const journeySearchIsSelectSearchModificationEnabledSelector =
  (key: 'origin' | 'destination') => (state: RootState) => {
    const station = journeySearchParamsSelector(state)?.[key];
    return !!station?.parent && !station.isAgglomeration;
  };

export const journeySearchTrackingSearchODVariantSelector = createSelector(
  journeySearchParamsSelector,
  params =>
    formatTrackingSearchODVariant({
      hasMilitaryCard: params?.passengers.some(holdsMilitaryCard),
      isMobilityDisabled: params?.passengers.some(isPassengerMobilityDisabled),
    }),
);

export function rebookBothDirectionsSelectors(state: RootState) {
  const { outbound, inbound } = directionsToRebookSelector(state);
  return outbound && inbound;
}

export const isChildAddedSelector = (state: RootState) => !!journeySearchSlice(state).isChildAdded;
