import { passengersWithSeatOf, type SeatMapParameters } from '../data/parameters';
import { legendOf, type SeatMapData } from '../data/seatMapData';
import type { ChosenSeats } from '../selection/selection';

export type GetSeatMapRequest = ReturnType<typeof getSeatMapRequest>;
export type ChooseSeatsRequest = ReturnType<typeof chooseSeatsRequest>;

const trainOf = ({ origin, destination, name, comfortZoneCode }: SeatMapParameters['service']) => ({
  origin,
  destination,
  serviceName: name,
  comfortZoneCode,
});

export const getSeatMapRequest = (parameters: SeatMapParameters) => ({
  ...trainOf(parameters.service),
  departureTimestamp: parameters.service.departureTimestamp,
  date: parameters.service.date,
  passengers: passengersWithSeatOf(parameters).map(({ id, type, seat }) => ({ id, type, ...seat })),
});

export const chooseSeatsRequest = (
  parameters: SeatMapParameters,
  data: SeatMapData,
  seats: ChosenSeats,
) => ({
  ...trainOf(parameters.service),
  direction: parameters.direction,
  serviceDate: parameters.service.date,
  serviceIdentifier: parameters.service.identifier,
  override: parameters.chooseSeatsOverride,
  passengers: passengersWithSeatOf(parameters).flatMap(({ id, itemRef }) => {
    const seat = seats[id];
    if (!seat) return [];
    return {
      itemRef,
      id,
      // The back end spells it so in this request only.
      tarrifCode: legendOf(data, id, seat)?.tariffCode ?? null,
      seat: { number: seat.seatNumber, carriage: seat.carriageNumber },
    };
  }),
});
