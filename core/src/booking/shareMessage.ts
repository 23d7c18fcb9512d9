import type { BookingRecord, Direction, Travel } from '#core/api/records';
import { DAY_AND_MONTH_FORMAT } from '#core/constants/general';
import type { Translate } from '#core/i18n';
import { inParis } from '#core/utils/time/paris';
import { DIRECTIONS } from './directions';

export function getBookingShareMessage(booking: BookingRecord | undefined, t: Translate) {
  if (!booking) return undefined;

  return [
    t('confirmation.shareMessage.head'),
    ...DIRECTIONS.flatMap(direction => {
      const travel = booking[direction];
      return travel ? lineOf(direction, travel, t) : [];
    }),
  ].join('\n');
}

function lineOf(direction: Direction, travel: Travel, t: Translate) {
  const { departureStation, arrivalStation, segments } = travel;
  const departure = inParis(departureStation.departureTimestamp);
  const timeFormat = t('common.moment.timeFormat');

  const journey = t(`confirmation.shareMessage.${direction}`, {
    departureStation: departureStation.name,
    arrivalStation: arrivalStation.name,
    departureDate: departure.format(DAY_AND_MONTH_FORMAT),
    departureTime: departure.format(timeFormat),
    arrivalTime: inParis(arrivalStation.arrivalTimestamp).format(timeFormat),
  });
  const numbers = segments.map(({ serviceName }) => serviceName);
  const trains = t('confirmation.shareMessage.onBoardOf', {
    count: segments.length,
    trainNumbers0: numbers.slice(0, Math.max(numbers.length - 1, 1)).join(', '),
    trainNumbers1: numbers.at(-1),
  });
  return journey + trains;
}
