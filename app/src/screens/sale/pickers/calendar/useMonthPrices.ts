import { type CommonTypes, Constants, type SaleTypes, Store } from '@zenta/core';
import { useEffect } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import { useStableValue } from '#app/Hooks';
import type { CalendarModalParams } from '#app/routes';
import type { ListedMonth } from './listedMonths';

type PricedSearch = Pick<CalendarModalParams, 'direction' | 'searchParams' | 'isAfterSales'>;

const pricesOfMonth = (prices: SaleTypes.DayPrices, month: string) =>
  Object.fromEntries(Object.entries(prices).filter(([day]) => day.startsWith(month)));

/** Fetches the prices of one month, and gives them with its promotional message. */
export function useMonthPrices(
  { startDate, begin, end }: ListedMonth,
  { direction, searchParams, isAfterSales }: PricedSearch,
) {
  const dispatch = useDispatch();
  const { actions, selectors } = isAfterSales ? Store.AfterSale : Store.Sale;
  const request = useStableValue(searchParams && { ...searchParams, direction, begin, end });
  const month = startDate.format(Constants.MONTH_PARSING_FORMAT);

  useEffect(() => {
    if (request) dispatch(actions.fetchCalendarPrices(request));
  }, [actions, dispatch, request]);

  const prices = useSelector(
    (state: CommonTypes.RootState) =>
      request && pricesOfMonth(selectors.calendarPricesDataByParamsSelector(request)(state), month),
    shallowEqual,
  );
  const promoMessage = useSelector(selectors.calendarPromoMessagesSelector)[month];

  // The store keeps the messages of the previous search until the new prices arrive.
  const hasPrices = !!prices && Object.keys(prices).length > 0;
  return { prices, promoMessage: hasPrices ? promoMessage : undefined };
}
