import { useFocusEffect } from '@react-navigation/native';
import { type APITypes, type SaleTypes, Store } from '@zenta/core';
import { useCallback } from 'react';
import { useStableValue } from '#app/design-system/hooks/useStableValue';
import { trackAdjustSearchOD } from '#app/tracking/adjust';
import { logFirebaseEvent } from '#app/tracking/firebase';
import pianoTracker from '#app/tracking/piano';
import { useReading } from '#app/tracking/useReading';
import { toTrackingLabel } from './items';
import { getVariantFromJourneySearchParams } from './payloads';

type Direction = APITypes.Direction;
type Search = Partial<SaleTypes.JourneySearchParams>;

function searchODOf(direction: Direction, search: Search = {}, results: readonly unknown[]) {
  const origin = toTrackingLabel(search.origin?.name);
  const destination = toTrackingLabel(search.destination?.name);

  return {
    event: 'search_od',
    origin_station: direction === 'outbound' ? origin : destination,
    destination_station: direction === 'outbound' ? destination : origin,
    origin_date: search.outboundDate ?? '',
    destination_date: search.inboundDate ?? '',
    results_number: results.length,
    variant: getVariantFromJourneySearchParams(search),
  };
}

type SearchOD = ReturnType<typeof searchODOf>;

export const isSearchKnown = (search: SearchOD | undefined, direction: Direction) =>
  !!search?.origin_station &&
  !!search.destination_station &&
  !!search.origin_date &&
  (direction === 'outbound' || !!search.destination_date);

const useSearch = ({ selectors }: typeof Store.Sale | typeof Store.AfterSale, way: Direction) =>
  useReading(state =>
    searchODOf(
      way,
      selectors.journeySearchParamsSelector(state),
      selectors.journeySearchServicesByDirectionSelector(way)(state),
    ),
  );

export const useSaleSearchODTrackingData = (way: Direction) => useSearch(Store.Sale, way);
export const useAfterSaleSearchODTrackingData = (way: Direction) => useSearch(Store.AfterSale, way);

function trackSearchOD({ event, ...fields }: SearchOD) {
  const { origin_station: origin, destination_station: destination, origin_date: date } = fields;

  pianoTracker.trackEvent(event, {
    variant: fields.variant,
    travel_origin: origin,
    travel_destination: destination,
    travel_departure_date: date,
    travel_arrival_date: fields.destination_date,
    ise_nb_results: fields.results_number,
  });
  logFirebaseEvent(event, fields);
  trackAdjustSearchOD({ origin, destination, date });
}

/** Reports the search, if one is given, at each focus of the screen and whenever it changes. */
export function useSearchODTracking(data?: SearchOD) {
  const search = useStableValue(data);
  useFocusEffect(
    useCallback(() => {
      if (search) trackSearchOD(search);
    }, [search]),
  );
}
