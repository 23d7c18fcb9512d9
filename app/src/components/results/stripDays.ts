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

type Trip = {
  direction: APITypes.Direction;
  params?: { outboundDate?: APITypes.Day; inboundDate?: APITypes.Day | null };
  /** Only the outbound journey is exchanged. */
  isReturnFixed?: boolean;
};

/** The first search of an exchange brings no days if it fails, or if its prices do. */
function daysAround(day?: APITypes.Day | null): SaleTypes.DayPrices[string][] {
  return day ? Utils.date.getDateRangeAround(day, DAYS_ON_EACH_SIDE).map(date => ({ date })) : [];
}

/** No outbound day before today or after a return that stays, and no return before the outbound. */
export function stripOf(
  bestPrices: SaleTypes.DayPrices,
  { direction, params, isReturnFixed }: Trip,
  today: APITypes.Day,
) {
  const outboundDay = (direction === 'inbound' && params?.outboundDate) || today;
  const firstAllowed = outboundDay > today ? outboundDay : today;
  const lastAllowed = (isReturnFixed && params?.inboundDate) || undefined;
  const isTooLate = (day: APITypes.Day) => !!lastAllowed && day > lastAllowed;

  const priced = Object.values(bestPrices);
  const shown = priced.length > 0 ? priced : daysAround(params?.[`${direction}Date`]);

  const days: StripDays = {};
  for (const { date, price = null, isBestPrice = false } of shown) {
    const disabled = date < firstAllowed || isTooLate(date);
    days[date] = { date, price: disabled ? null : price, isBestPrice, disabled };
  }

  const searchedDay = centreOf(days).selected?.date;
  return {
    days,
    searchedDay,
    previousDisabled: !!searchedDay && searchedDay <= firstAllowed,
    nextDisabled: !!lastAllowed && !!searchedDay && searchedDay >= lastAllowed,
    /** An arrow skips several days, and stops at the last one allowed. */
    withinLimit: (day?: APITypes.Day) => (day && isTooLate(day) ? lastAllowed : day),
  };
}
