import { calendarPricesActionsOf } from '../../common/calendarPrices/actions';

export const { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages } =
  calendarPricesActionsOf('calendarPrices');
