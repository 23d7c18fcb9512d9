import { MONTH_PARSING_FORMAT } from '../../../constants/general';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import type { DayPrices } from '../searchResult';
import { isSameParams, type CalendarPricesParams } from './params';
import type { CalendarPricesState } from './reducer';

export function calendarPricesSelectorsOf(slice: (state: RootState) => CalendarPricesState) {
  const calendarPricesParamsSelector = (state: RootState) => slice(state).params;
  const dayPricesSelector = (state: RootState) => slice(state).data;

  return {
    calendarPricesStatusSelector: (state: RootState) => slice(state).status,
    calendarPricesErrorSelector: (state: RootState) => slice(state).error,
    calendarPricesDataByParamsSelector: selectorFactory((params: CalendarPricesParams) =>
      createSelector(calendarPricesParamsSelector, dayPricesSelector, (stored, prices): DayPrices =>
        isSameParams(stored, params) ? prices : {},
      ),
    ),
    calendarPromoMessagesSelector: createSelector(
      dayPricesSelector,
      (state: RootState) => slice(state).promoMessages,
      ofMonthsInPromotion,
    ),
  };
}

function ofMonthsInPromotion(prices: DayPrices, messages: CalendarPricesState['promoMessages']) {
  const months = new Set(
    Object.values(prices)
      .filter(({ price, isPromo }) => typeof price === 'number' && isPromo)
      .map(({ date }) => date.slice(0, MONTH_PARSING_FORMAT.length)),
  );
  return Object.fromEntries(Object.entries(messages).filter(([month]) => months.has(month)));
}
