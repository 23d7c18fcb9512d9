import { useIsFocused } from '@react-navigation/native';
import { type APITypes, Constants, type SaleTypes, Store } from '@zenta/core';
import type { Dayjs } from 'dayjs';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStableValue } from '#app/design-system/hooks/useStableValue';

const { Sale, AfterSale } = Store;

type Period = Pick<SaleTypes.CalendarPricesParams, 'direction' | 'begin' | 'end'>;

const requestOf = (period: Period, search?: Partial<SaleTypes.JourneySearchParams>) => ({
  ...period,
  origin: search?.origin?.UICStationCode ?? '',
  destination: search?.destination?.UICStationCode ?? '',
  nbAnimal: search?.nbAnimal ?? 0,
  passengers: search?.passengers ?? [],
});

const NO_PRICES: SaleTypes.DayPrices = {};

function usePrices(
  { actions, selectors }: typeof Sale | typeof AfterSale,
  wanted: SaleTypes.CalendarPricesParams,
) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // Until a new search succeeds, the stored parameters are those of the previous one.
  const isSearchKnown = useSelector(selectors.journeySearchStatusSelector) === 'success';
  const request = useStableValue(wanted);
  const isHeld = useSelector(selectors.isCalendarSearchSelector(request));
  const prices = useSelector(selectors.calendarPricesDataByParamsSelector(request));
  const lastRequest = useRef<typeof request>(undefined);

  // The store holds the prices of one search, and a calendar or the other direction replaces them.
  useEffect(() => {
    if (!isFocused || !isSearchKnown || (isHeld && lastRequest.current === request)) return;
    lastRequest.current = request;
    dispatch(actions.fetchCalendarPrices(request));
  }, [dispatch, actions, isFocused, isSearchKnown, isHeld, request]);

  return isSearchKnown ? prices : NO_PRICES;
}

/** Loads and gives the day prices of the last search between two dates. */
export function useCalendarPrices(
  direction: APITypes.Direction,
  monthStart: Dayjs,
  monthEnd: Dayjs,
  isAfterSale = false,
) {
  const begin = monthStart.format(Constants.DATE_PARSING_FORMAT);
  const period = { direction, begin, end: monthEnd.format(Constants.DATE_PARSING_FORMAT) };
  const search = useSelector(Sale.selectors.journeySearchParamsSelector);
  const exchange = useSelector(AfterSale.selectors.journeySearchParamsSelector);

  const ofSale = usePrices(Sale, requestOf(period, search));
  const ofExchange = usePrices(AfterSale, {
    ...requestOf(period, exchange),
    bookingNumber: exchange?.bookingNumber ?? '',
  });

  return { prices: isAfterSale ? ofExchange : ofSale };
}
