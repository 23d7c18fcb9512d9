import { legendOf } from '../data/seatMapData';
import { warnOfMissingLegends } from '../debug';
import { type SeatMapContext, useSeatMap } from '../root/context';

export type PassengerView = ReturnType<typeof passengersOf>[number];

function passengersOf({ passengersWithSeat, selection, data, parameters, config }: SeatMapContext) {
  return passengersWithSeat.map((passenger, position) => {
    const seat = selection.seats[passenger.id];
    const selected = passenger.id === selection.passenger;
    const seatPrice = seat && legendOf(data, passenger.id, seat)?.price;
    if (seat && seatPrice === undefined) warnOfMissingLegends('seat price for selected passenger');

    const placeholder = selected
      ? parameters.placeholderColorsForPassengerSeats?.[position]
      : undefined;
    const seatTypeCode = seat ? seat.seatType.code : placeholder;
    const seatColor = seatTypeCode ? config.theme.colors[seatTypeCode] : undefined;
    return { ...passenger, seat, selected, seatPrice, seatColor };
  });
}

export function usePassengers() {
  const context = useSeatMap();
  const { hasBabyPassengers, babyPassengersCount } = context;
  return { hasBabyPassengers, babyPassengersCount, passengers: passengersOf(context) };
}
