import dayjs from 'dayjs';
import { put } from 'redux-saga/effects';
import type { DayPrice } from '../../../api/records';
import type { ApiResponse } from '../../../api/response';
import { DATE_PARSING_FORMAT, MONTH_PARSING_FORMAT } from '../../../constants/general';
import { bodyOf } from '../../responses';
import { settle } from '../../settle';
import { askForBlocks } from '../askForBlocks';
import type { CalendarPricesActions } from './actions';
import type { CalendarPricesParams } from './params';

type Request = ReturnType<CalendarPricesActions['fetchCalendarPrices']>;

export function calendarPricesWorkersOf(
  { fetchedCalendarPrices, fetchedCalendarPromoMessages }: CalendarPricesActions,
  askForPrices: (params: CalendarPricesParams) => Generator<unknown, ApiResponse<DayPrice[]>>,
) {
  function* dayPrices(params: CalendarPricesParams) {
    return bodyOf(yield* askForPrices(params)) ?? [];
  }

  const loadDayPrices = ({ payload: params }: Request) =>
    settle((...outcome) => fetchedCalendarPrices(params, ...outcome), dayPrices(params));

  function* loadPromoMessages({ payload: { begin, end, direction } }: Request) {
    if (!dayjs(begin).isBefore(end)) return;

    const dateField = direction === 'outbound' ? 'outboundTravelDate' : 'inboundTravelDate';
    for (
      let month = dayjs(begin).startOf('month');
      !month.isAfter(end);
      month = month.add(1, 'month')
    ) {
      const query = { [dateField]: month.format(DATE_PARSING_FORMAT), daysOfStay: 31 };
      const response = yield* askForBlocks(['PROMO_MESSAGE_CALENDAR'], query);
      if (!response.ok) continue;

      const message = response.data?.[0]?.content;
      yield put(fetchedCalendarPromoMessages(month.format(MONTH_PARSING_FORMAT), message));
    }
  }

  return { loadDayPrices, loadPromoMessages };
}
