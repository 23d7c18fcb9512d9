import { calendarPricesActionsOf } from '../../common/calendarPrices';

export const { fetchCalendarPrices, fetchedCalendarPrices, fetchedCalendarPromoMessages } =
  calendarPricesActionsOf('afterSale/calendarPrices');
