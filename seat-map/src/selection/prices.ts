import { legendOf, type SeatMapData } from '../data/seatMapData';
import { warnOfMissingLegends } from '../debug';
import type { SeatMapColors } from '../theme';
import type { ChosenSeats } from './selection';

export function totalPriceOf(seats: ChosenSeats, data: SeatMapData) {
  const legends = Object.entries(seats).flatMap(([id, seat]) =>
    seat ? [legendOf(data, id, seat)] : [],
  );
  if (legends.includes(undefined)) warnOfMissingLegends('total price');
  return legends.reduce((total, legend) => total + (legend?.price ?? 0), 0);
}

/** What each seat type costs this passenger, by seat type code. */
export function seatTypesFor(
  passengerId: string | undefined,
  data: SeatMapData,
  colors: SeatMapColors,
) {
  if (passengerId === undefined) return undefined;
  const legends = data.seatTypesByPassenger[passengerId];
  if (!legends) return void warnOfMissingLegends('seats for selected passenger');

  return Object.fromEntries(
    Object.entries(legends).map(([code, { price }]) => [code, { price, color: colors[code] }]),
  );
}
