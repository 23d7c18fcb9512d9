import { type APITypes, Constants, type SaleTypes } from '@zenta/core';
import type { Dayjs } from 'dayjs';
import { shallowEqual } from 'react-redux';
import { getFirstDayOfMonth, getToday } from '#app/intl';

const { CALENDAR_NUMBER_OF_MONTHS, DATE_PARSING_FORMAT, MONTH_PARSING_FORMAT } = Constants;
const DAYS_PER_WEEK = 7;

/** All dates are days in Paris, as `getMomentTzDate` gives them. */
export type Month = {
  /** Any day of the month to show. */
  startDate: Dayjs;
  prices?: SaleTypes.DayPrices;
  selected?: Dayjs;
  /** With `selected`, either of these two bounds a range. */
  outboundDate?: Dayjs;
  inboundDate?: Dayjs;
  direction?: APITypes.Direction;
  allowPastDate?: boolean;
  promoMessage?: string;
  noSelectedDay?: boolean;
  noHighlightedDay?: boolean;
};

// These texts sort as their dates do.
const dayOf = (date: Dayjs) => date.format(DATE_PARSING_FORMAT);
const monthOf = (date: Dayjs) => date.format(MONTH_PARSING_FORMAT);

function daysOf(month: Month) {
  const { startDate, prices, direction, allowPastDate, noSelectedDay, noHighlightedDay } = month;
  const today = dayOf(getToday());
  const lastDayOnSale = dayOf(getToday().add(CALENDAR_NUMBER_OF_MONTHS, 'month'));
  const selected = month.selected ? dayOf(month.selected) : today;
  const outbound = month.outboundDate && dayOf(month.outboundDate);
  const inbound = month.inboundDate && dayOf(month.inboundDate);

  return Array.from({ length: startDate.daysInMonth() }, (_, index) => {
    const date = startDate.date(index + 1).startOf('day');
    const day = dayOf(date);
    const { price, isBestPrice = false, isPromo = false } = prices?.[day] ?? {};

    const isRangeEnd = day === selected || day === outbound || (day === inbound && day > selected);
    const isInRange =
      (!!inbound && selected < day && day < inbound) ||
      (!!outbound && outbound < day && day < selected);
    const disabled =
      (direction === 'outbound' && !!inbound && day > inbound) ||
      (direction === 'inbound' && !!outbound && day < outbound) ||
      (day < today && !allowPastDate) ||
      day > lastDayOnSale;

    return {
      date,
      selected: isRangeEnd && !noSelectedDay,
      highlighted: isInRange && !disabled && !noHighlightedDay,
      disabled,
      price: disabled ? undefined : (price ?? undefined),
      isBestPrice,
      isPromo,
    };
  });
}

/** Lines of seven cells from Monday to Sunday. A cell outside the month is undefined. */
export function weeksOf(month: Month) {
  const days = daysOf(month);
  const blanks = getFirstDayOfMonth(month.startDate.year(), month.startDate.month());

  return Array.from({ length: Math.ceil((blanks + days.length) / DAYS_PER_WEEK) }, (_, week) =>
    Array.from({ length: DAYS_PER_WEEK }, (_, day) => days[week * DAYS_PER_WEEK + day - blanks]),
  );
}

const isSameInstant = (one?: Dayjs, other?: Dayjs) => one?.valueOf() === other?.valueOf();

const hasSamePrices = ({ prices: one = {} }: Month, { prices: other = {} }: Month) =>
  Object.keys(one).length === Object.keys(other).length &&
  Object.keys(one).every(day => shallowEqual(one[day], other[day]));

const differsOnlyInSelection = (before: Month, after: Month) =>
  before.promoMessage === after.promoMessage &&
  before.direction === after.direction &&
  before.allowPastDate === after.allowPastDate &&
  isSameInstant(before.startDate, after.startDate) &&
  isSameInstant(before.outboundDate, after.outboundDate) &&
  isSameInstant(before.inboundDate, after.inboundDate) &&
  hasSamePrices(before, after);

/** The picker lists 18 months: a press re-renders only those that the old or new range touches. */
export function needsRedraw(before: Month, after: Month) {
  if (!before.selected || !after.selected || !differsOnlyInSelection(before, after)) return true;
  if (isSameInstant(before.selected, after.selected)) return false;

  const shown = monthOf(after.startDate);
  const fixedEnd = after.outboundDate ?? after.inboundDate;

  return [before.selected, after.selected].some(selected => {
    const ends = [monthOf(selected), monthOf(fixedEnd ?? selected)];
    return ends.some(end => end <= shown) && ends.some(end => end >= shown);
  });
}
