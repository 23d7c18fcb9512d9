import type { APITypes } from '@zenta/core';
import { getFormattedToday } from '#app/intl';
import type { CalendarModalParams, TravelDates } from '#app/routes';

/** The state of the date picker. Days are strings that sort as their dates do. */
export type DatePicking = {
  /** The direction whose day is being picked. */
  direction: APITypes.Direction;
  /** What the fields show, and what the calendar returns. */
  selection: TravelDates;
  /** There is a change to confirm. */
  updated: boolean;
  /** Nothing was pressed yet, so a tap on the return does not confirm it. */
  isUntouched: boolean;
};

export function startPicking(params: CalendarModalParams): DatePicking {
  const { direction, selectedDate, outboundDate, inboundDate } = params;
  const selection = { outbound: outboundDate, inbound: inboundDate, ...selectedDate };
  const today = getFormattedToday();
  const isPast = (selection[direction] ?? today) < today;

  return {
    direction,
    selection: { ...selection, ...(isPast && { [direction]: today }) },
    updated: false,
    isUntouched: true,
  };
}

/** A second tap on the selected day confirms it. */
export const isConfirmation = (
  { direction, selection, isUntouched }: DatePicking,
  day: APITypes.Day,
) => day === selection[direction] && (direction === 'outbound' || !isUntouched);

export const withDirection = (
  picking: DatePicking,
  direction: APITypes.Direction,
): DatePicking => ({ ...picking, direction, isUntouched: false });

export const withDates = (picking: DatePicking, dates: TravelDates): DatePicking => ({
  ...picking,
  selection: { ...picking.selection, ...dates },
  updated: true,
  isUntouched: false,
});
