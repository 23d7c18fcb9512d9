import type { SeatMapData } from '../data/seatMapData';
import type { SeatMapActions } from './actions';
import type { SeatMapSelection } from './selection';

/** A desktop shows both floors of a carriage at once. */
export type Platform = 'mobile' | 'desktop';

type State = { data: SeatMapData; selection: SeatMapSelection; actions: SeatMapActions };

/** Sets or clears the filter, and moves to a matching seat when none is in view. */
export function applySeatsFilter(
  { data, selection, actions }: State,
  code: string,
  platform: Platform,
) {
  actions.setSeatsFilter(code);
  if (code === selection.seatsFilter) return;

  const byCarriage = Object.values(data.carriages).map(
    ({ carriageNumber, floors: { down, up } }) => {
      const seats = [...Object.values(down.seats), ...Object.values(up?.seats ?? {})];
      return [
        carriageNumber,
        seats.filter(seat => seat.available && seat.seatType.code === code),
      ] as const;
    },
  );
  const matches = byCarriage.flatMap(([, seats]) => seats);
  // At random, so that travellers who look at the same time are spread over the train.
  const target = matches[Math.floor(Math.random() * matches.length)];
  if (!target) return actions.setNoFilteredSeatsAvailable(true);

  const isAnyInView = matches.some(
    ({ carriageNumber, floor }) =>
      carriageNumber === selection.carriage &&
      (platform === 'desktop' || floor === selection.floor),
  );
  if (!isAnyInView) {
    actions.selectCarriage(target.carriageNumber);
    if (target.floor !== selection.floor) actions.toggleFloor();
  }
  actions.setCarriagesFilteredSeatsCount(
    Object.fromEntries(byCarriage.map(([carriage, seats]) => [carriage, seats.length])),
  );
}
