import type { Direction, Service } from '../../../api/records';
import { holdsMilitaryCard } from '../../../booking/discountCards';
import {
  formatTrackingSearchODVariant,
  formatTrackingViewItemListVariant,
} from '../../../booking/searchVariants';
import { isPassengerMobilityDisabled } from '../../../booking/travelers';
import { createSelector, selectorFactory } from '../../selectors';
import {
  extendedSearchStationsSelector,
  hasVedereviroDirectSelector,
  hasVedereviroStandardSelector,
  journeySearchParamsSelector,
  journeySearchServicesByDirectionSelector,
  vireloCmsDataSelector,
} from './selectors';

const hasConnectionSelector = (direction: Direction) =>
  createSelector(journeySearchServicesByDirectionSelector(direction), services =>
    services.some(({ segments }) => segments.length > 1),
  );

const hasSaleOpeningMessage = (services: Service[]) =>
  services.some(service => service.kelmSalesOpeningMessage);

export const journeySearchTrackingViewItemListVariantByDirectionSelector = selectorFactory(
  (direction: Direction) =>
    createSelector(
      journeySearchServicesByDirectionSelector(direction),
      hasConnectionSelector(direction),
      hasVedereviroDirectSelector(direction),
      hasVedereviroStandardSelector(direction),
      vireloCmsDataSelector(direction),
      extendedSearchStationsSelector,
      (services, hasConnection, isVedereviroDirect, isVedereviroStandard, virelo, extended) =>
        formatTrackingViewItemListVariant({
          hasConnection,
          isVedereviroDirect,
          isVedereviroStandard,
          hasVirelo: !!virelo,
          hasExtendedSearch: !!extended,
          hasSaleOpeningMessage: hasSaleOpeningMessage(services),
        }),
    ),
);

export const journeySearchTrackingSearchODVariantSelector = selectorFactory(
  (direction: Direction) =>
    createSelector(
      journeySearchParamsSelector,
      journeySearchServicesByDirectionSelector(direction),
      vireloCmsDataSelector(direction),
      (params, services, virelo) =>
        formatTrackingSearchODVariant({
          isComparePrices: params?.isComparePrices,
          hasMilitaryCard: params?.passengers.some(holdsMilitaryCard),
          isMobilityDisabled: params?.passengers.some(isPassengerMobilityDisabled),
          hasSaleOpeningMessage: hasSaleOpeningMessage(services),
          hasVirelo: !!virelo,
        }),
    ),
);
