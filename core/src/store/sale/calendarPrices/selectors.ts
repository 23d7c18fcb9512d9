import { MONTH_PARSING_FORMAT } from '../../../constants/general';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import type { DayPrices } from '../searchResult';
import { isSameParams, type CalendarPricesParams } from './params';
import { calendarPricesSlice } from './slices';

export const calendarPricesStatusSelector = (state: RootState) => calendarPricesSlice(state).status;
export const calendarPricesErrorSelector = (state: RootState) => calendarPricesSlice(state).error;

const calendarPricesParamsSelector = (state: RootState) => calendarPricesSlice(state).params;
const dayPricesSelector = (state: RootState) => calendarPricesSlice(state).data;

export const calendarPricesDataByParamsSelector = selectorFactory((params: CalendarPricesParams) =>
  createSelector(calendarPricesParamsSelector, dayPricesSelector, (stored, prices): DayPrices =>
    isSameParams(stored, params) ? prices : {},
  ),
);

/** The messages of those months that have a day in promotion. */
export const calendarPromoMessagesSelector = createSelector(
  dayPricesSelector,
  (state: RootState) => calendarPricesSlice(state).promoMessages,
  (prices, messages) => {
    const months = new Set(
      Object.values(prices)
        .filter(({ price, isPromo }) => typeof price === 'number' && isPromo)
        .map(({ date }) => date.slice(0, MONTH_PARSING_FORMAT.length)),
    );
    return Object.fromEntries(Object.entries(messages).filter(([month]) => months.has(month)));
  },
);
