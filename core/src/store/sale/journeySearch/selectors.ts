import dayjs from 'dayjs';
import type { Direction, Service } from '#core/api/records';
import { holdsMilitaryCard } from '#core/booking/discountCards';
import { extractResBannerInfo } from '#core/booking/resultNotices';
import {
  formatTrackingSearchODVariant,
  formatTrackingViewItemListVariant,
} from '#core/booking/searchVariants';
import { isPassengerMobilityDisabled } from '#core/booking/travelers';
import { hasSlowTrain, searchSelectorsOf } from '#core/store/common/journeySearch/selectors';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsMapSelector } from '#core/store/stations/selectors';
import { userSelectionSlice } from '../userSelection';
import { withParentOrigin } from '../zentaland/state';
import { journeySearchSlice } from './state';

const common = searchSelectorsOf(journeySearchSlice);
const { extendedSearchStationsSelector, vireloCmsDataSelector } = common;
export const { journeySearchParamsSelector } = common;

const zentalandJourneySearchParamsSelector = createSelector(
  journeySearchParamsSelector,
  stationsMapSelector,
  (params, stations) => withParentOrigin(params, stations),
);

const responseSelector = (state: RootState) => journeySearchSlice(state).data.services;

const foundServicesSelector = (direction: Direction) => (state: RootState) =>
  responseSelector(state)[direction] ?? undefined;

const nextDepartureSelector = selectorFactory((direction: Direction) =>
  createSelector(responseSelector, ({ nextDepartureOutbound, nextDepartureInbound }) =>
    direction === 'outbound' ? nextDepartureOutbound : nextDepartureInbound,
  ),
);

/** For a return on the same day: when the chosen outbound train arrives. */
function sameDayArrivalSelector(state: RootState) {
  const params = journeySearchParamsSelector(state);
  return params && params.outboundDate === params.inboundDate
    ? userSelectionSlice(state).outbound.service?.arrivalStation.arrivalTimestamp
    : undefined;
}

/** Resold seats start a new booking, so as a return they would replace the outbound journey. */
const withoutDirectResale = (service: Service): Service =>
  service.vedereviro?.canVedereviroDirect
    ? { ...service, vedereviro: { ...service.vedereviro, canVedereviroDirect: false } }
    : service;

const journeySearchServicesByDirectionSelector = selectorFactory((direction: Direction) =>
  createSelector(
    foundServicesSelector(direction),
    (state: RootState) => (direction === 'inbound' ? sameDayArrivalSelector(state) : undefined),
    (services = [], arrival): Service[] => {
      if (direction === 'outbound') return services;
      return services
        .filter(
          ({ departureStation }) =>
            !arrival || dayjs(departureStation.departureTimestamp).isAfter(arrival),
        )
        .map(withoutDirectResale);
    },
  ),
);

const someServiceSelector = (fits: (service: Service) => boolean) =>
  selectorFactory((direction: Direction) =>
    createSelector(journeySearchServicesByDirectionSelector(direction), services =>
      services.some(fits),
    ),
  );

const journeySearchHasZentaLCByDirectionSelector = someServiceSelector(hasSlowTrain);

const hasVedereviroDirectSelector = someServiceSelector(
  ({ vedereviro }) => vedereviro?.canVedereviroDirect,
);

const hasVedereviroStandardSelector = someServiceSelector(
  ({ vedereviro }) => vedereviro?.canVedereviro && !vedereviro.canVedereviroDirect,
);

const resBannerSelector = selectorFactory((direction: Direction) =>
  createSelector(foundServicesSelector(direction), extractResBannerInfo),
);

export const shouldShowComparisonPopUpSelector = (state: RootState) =>
  responseSelector(state).popOffer ?? false;

const hasConnectionSelector = (direction: Direction) =>
  createSelector(journeySearchServicesByDirectionSelector(direction), services =>
    services.some(({ segments }) => segments.length > 1),
  );

const hasSaleOpeningMessage = (services: Service[]) =>
  services.some(service => service.kelmSalesOpeningMessage);

const journeySearchTrackingViewItemListVariantByDirectionSelector = selectorFactory(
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

const journeySearchTrackingSearchODVariantSelector = selectorFactory((direction: Direction) =>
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

export const journeySearchSelectors = {
  ...common,
  nextDepartureSelector,
  zentalandJourneySearchParamsSelector,
  journeySearchTargetParameterSelector: (state: RootState) =>
    journeySearchParamsSelector(state)?.target,
  journeySearchServicesByDirectionSelector,
  journeySearchHasZentaLCByDirectionSelector,
  hasVedereviroDirectSelector,
  hasVedereviroStandardSelector,
  resBannerSelector,
  shouldShowComparisonPopUpSelector,
  journeySearchTrackingViewItemListVariantByDirectionSelector,
  journeySearchTrackingSearchODVariantSelector,
};
