import type { APITypes } from '@zenta/core';
import { getFormattedToday } from '#app/intl';
import type { CalendarModalParams, TravelDates } from '#app/routes';

/** The state of the date picker. Days are strings that sort as their dates do. */
export type DatePicking = Pick<
  CalendarModalParams,
  'direction' | 'selectedDate' | 'outboundDate' | 'inboundDate'
> & {
  selection: TravelDates;
  /** A day has been tapped. */
  updated: boolean;
};

export function startPicking(params: CalendarModalParams): DatePicking {
  const { direction, selectedDate, outboundDate, inboundDate } = params;
  const today = getFormattedToday();
  const isPast = (selectedDate?.[direction] ?? today) < today;

  return {
    direction,
    selectedDate,
    outboundDate,
    inboundDate,
    selection: { ...selectedDate, ...(isPast && { [direction]: today }) },
    updated: false,
  };
}

/** A second tap on the selected day confirms it. */
export const isConfirmation = (
  { direction, selection, inboundDate }: DatePicking,
  day: APITypes.Day,
) => day === selection[direction] && (direction === 'outbound' || !!inboundDate);

export const withDay = (picking: DatePicking, day: APITypes.Day): DatePicking => ({
  ...picking,
  [`${picking.direction}Date`]: day,
  selection: { ...picking.selection, [picking.direction]: day },
  updated: true,
});

export const toOutbound = (picking: DatePicking): DatePicking => ({
  ...picking,
  direction: 'outbound',
  selectedDate: picking.selection,
  outboundDate: undefined,
  inboundDate: picking.selection.inbound,
  selection: { ...picking.selection, outbound: picking.outboundDate },
});

export function toInbound(picking: DatePicking): DatePicking {
  const dates = { outbound: picking.selection.outbound, inbound: picking.inboundDate };
  return {
    ...picking,
    direction: 'inbound',
    selectedDate: dates,
    outboundDate: dates.outbound,
    selection: dates,
  };
}

export const withoutInbound = (picking: DatePicking): DatePicking => ({
  ...picking,
  inboundDate: undefined,
  selectedDate: undefined,
  selection: { ...picking.selection, inbound: undefined },
});
