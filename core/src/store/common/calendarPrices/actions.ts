import { createAction } from '@reduxjs/toolkit';
import type { DayPrice } from '../../../api/records';
import { createSearchResultAction } from '../searchResult';
import type { CalendarPricesParams } from './params';

export type CalendarPricesActions = ReturnType<typeof calendarPricesActionsOf>;

export const calendarPricesActionsOf = (prefix: string) => ({
  fetchCalendarPrices: createAction<CalendarPricesParams>(`${prefix}/fetch`),
  fetchedCalendarPrices: createSearchResultAction<CalendarPricesParams, DayPrice[]>(
    `${prefix}/fetched`,
  ),
  fetchedCalendarPromoMessages: createAction(
    `${prefix}/fetchedPromoMessages`,
    (yearMonth: string, message?: string) => ({ payload: { yearMonth, message } }),
  ),
});
