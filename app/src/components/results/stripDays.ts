import { type APITypes, type SaleTypes, Utils } from '@zenta/core';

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

const DAYS_ON_EACH_SIDE = 2;

type SearchedDays = { outboundDate?: APITypes.Day; inboundDate?: APITypes.Day | null };

/** The first search of an exchange brings no days if it fails, or if its prices do. */
function daysAround(day?: APITypes.Day | null): SaleTypes.DayPrices[string][] {
  return day ? Utils.date.getDateRangeAround(day, DAYS_ON_EACH_SIDE).map(date => ({ date })) : [];
}

/** No outbound day before today, and no return before the outbound day. */
export function stripOf(
  bestPrices: SaleTypes.DayPrices,
  direction: APITypes.Direction,
  params: SearchedDays | undefined,
  today: APITypes.Day,
) {
  const outboundDay = (direction === 'inbound' && params?.outboundDate) || today;
  const firstAllowed = outboundDay > today ? outboundDay : today;

  const priced = Object.values(bestPrices);
  const shown = priced.length > 0 ? priced : daysAround(params?.[`${direction}Date`]);

  const days: StripDays = {};
  for (const { date, price = null, isBestPrice = false } of shown) {
    const disabled = date < firstAllowed;
    days[date] = { date, price: disabled ? null : price, isBestPrice, disabled };
  }

  const searchedDay = centreOf(days).selected?.date;
  return { days, searchedDay, previousDisabled: !!searchedDay && searchedDay <= firstAllowed };
}
