import { createAction } from '@reduxjs/toolkit';
import type { DayPrice } from '../../../api/records';
import { createSearchResultAction } from '../searchResult';
import type { CalendarPricesParams } from './params';

export const fetchCalendarPrices = createAction<CalendarPricesParams>('calendarPrices/fetch');
export const fetchedCalendarPrices = createSearchResultAction<CalendarPricesParams, DayPrice[]>(
  'calendarPrices/fetched',
);

export const fetchedCalendarPromoMessages = createAction(
  'calendarPrices/fetchedPromoMessages',
  (yearMonth: string, message?: string) => ({ payload: { yearMonth, message } }),
);
