import type { Day, Travel } from '#core/api/records';
import { DATE_PARSING_FORMAT } from '#core/constants/general';
import { inParis } from '#core/utils/time/paris';

export interface Schedule {
  date: Day;
  /** In milliseconds, 0 when a time is missing. */
  duration: number;
}

/** When a booked journey or a search result leaves, and how long it takes. */
export function scheduleOf({
  serviceDate,
  departureStation: { departureTimestamp = '' },
  arrivalStation: { arrivalTimestamp = '' },
}: Pick<Travel, 'serviceDate' | 'departureStation' | 'arrivalStation'>): Schedule {
  return {
    date: serviceDate || inParis(departureTimestamp).format(DATE_PARSING_FORMAT),
    duration: Date.parse(arrivalTimestamp) - Date.parse(departureTimestamp) || 0,
  };
}
