import { type APITypes, Store } from '@zenta/core';
import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { NetworkProblem } from '#app/components/failures/NetworkProblem';
import { causeOf, hasFailed } from '#app/components/requests/requestResult';
import { passengersCountOf } from '#app/components/results/passengersCount';
import { resultsMonthOf } from '#app/components/results/ResultsMonth';
import { useFoundJourneys } from '#app/components/results/useFoundJourneys';
import { useModalNavigation, useWhileInFront } from '#app/Hooks';
import type { AfterSalesScreenProps } from '#app/routes';
import * as ScreenContents from '#app/ScreenContents';
import {
  isSearchKnown,
  useAfterSaleSearchODTrackingData,
  useSearchODTracking,
} from '#app/tracking/funnel/searchOD';
import { useTrainChoice } from './useTrainChoice';

const { actions, selectors } = Store.AfterSale;
const Month = resultsMonthOf(Store.AfterSale);

export function SearchResults({ route }: AfterSalesScreenProps<'SearchResults'>) {
  const { direction } = route.params;
  const dispatch = useDispatch();
  const booked = useSelector(selectors.bookingParamsSelector)(direction);
  const params = useSelector(selectors.currentSearchSelector) ?? booked;
  const found = useFoundJourneys(Store.AfterSale, direction);
  const terms = useExchangeTerms(direction);
  const chooseTrain = useTrainChoice(route.params);
  const searched = useAfterSaleSearchODTrackingData(direction);
  useSearchODTracking(isSearchKnown(searched, direction) ? searched : undefined);

  const searchBookedDay = useSearchOfBookedDay(direction);

  // Without the list of stations there is no search that the page could repeat.
  if (!params && found.status === 'error')
    return <NetworkProblem cause={found.cause} onRefresh={searchBookedDay} />;

  return (
    <ScreenContents.SearchResults
      {...found}
      {...terms}
      isAfterSales
      direction={direction}
      Month={Month}
      params={params}
      passengersCount={passengersCountOf(params)}
      onJourneyPress={chooseTrain}
      onSearch={search => {
        if (!booked) return;
        dispatch(
          actions.fetchJourneys({ ...search, bookingNumber: booked.bookingNumber }, direction),
        );
      }}
    />
  );
}

function useSearchOfBookedDay(direction: APITypes.Direction) {
  const dispatch = useDispatch();
  const { navigate } = useModalNavigation();
  const whileInFront = useWhileInFront();

  const search = useCallback(() => {
    dispatch(
      actions.fetchBookingJourneys(
        { direction },
        whileInFront(result => {
          if (hasFailed(result)) navigate('ErrorModal', { cause: causeOf(result) });
        }),
      ),
    );
  }, [dispatch, navigate, whileInFront, direction]);
  // Before the first paint, which would show what was found for the other journey.
  useLayoutEffect(search, [search]);
  return search;
}

function useExchangeTerms(direction: APITypes.Direction) {
  return {
    initialService: useSelector(selectors.bookingServiceIdentifier(direction)),
    rebookOverrides: useSelector(selectors.rebookOverridesByDirectionSelector(direction)),
    hasSearchedWithFlex: useSelector(selectors.bookingHasFlexOptionSelector(direction)),
    expiryTimestamp: useSelector(selectors.bookingExpiryTimestampSelector),
    isOutboundAndInboundExchangeTunnel: useSelector(
      selectors.isOutboundAndInboundExchangeTunnelSelector,
    ),
  };
}
