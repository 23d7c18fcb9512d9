import { type APITypes, Constants, type SaleTypes, Store } from '@zenta/core';
import type { Dayjs } from 'dayjs';
import { useEffect } from 'react';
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

function usePrices(
  { actions, selectors }: typeof Sale | typeof AfterSale,
  hasSearch: boolean,
  wanted: SaleTypes.CalendarPricesParams,
) {
  const dispatch = useDispatch();
  const request = useStableValue(wanted);

  useEffect(() => {
    if (hasSearch) dispatch(actions.fetchCalendarPrices(request));
  }, [dispatch, actions, hasSearch, request]);

  return useSelector(selectors.calendarPricesDataByParamsSelector(request));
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

  const ofSale = usePrices(Sale, !!search, requestOf(period, search));
  const ofExchange = usePrices(AfterSale, !!exchange, {
    ...requestOf(period, exchange),
    bookingNumber: exchange?.bookingNumber ?? '',
  });

  return { prices: isAfterSale ? ofExchange : ofSale };
}
