import type { APITypes, SaleTypes } from '@zenta/core';
import { getFormattedToday } from '../../intl';

export type StripDay = {
  date: APITypes.Day;
  price: number | null;
  isBestPrice: boolean;
  disabled: boolean;
};

/** Five days by date, in ascending order. */
export type StripDays = Record<APITypes.Day, StripDay>;

/** The searched day is the third, between the day before and the day after. */
export function centreOf<Day>(days: Record<APITypes.Day, Day>) {
  const [, previous, selected, next] = Object.values(days);
  return { previous, selected, next };
}

/** No outbound day before today, and no return before the outbound day. */
export function stripOf(
  bestPrices: SaleTypes.DayPrices,
  direction: APITypes.Direction,
  params?: { outboundDate?: APITypes.Day },
) {
  const today = getFormattedToday();
  const outboundDay = (direction === 'inbound' && params?.outboundDate) || today;
  const firstAllowed = outboundDay > today ? outboundDay : today;

  const days: StripDays = {};
  for (const { date, price = null, isBestPrice = false } of Object.values(bestPrices)) {
    const disabled = date < firstAllowed;
    days[date] = { date, price: disabled ? null : price, isBestPrice, disabled };
  }

  const searchedDay = centreOf(days).selected?.date;
  return { days, searchedDay, previousDisabled: !!searchedDay && searchedDay <= firstAllowed };
}
