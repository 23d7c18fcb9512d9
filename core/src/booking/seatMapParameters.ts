import type { BookingRecord, Direction, Instant, Passenger, Segment } from '#core/api/records';
import { isZentaSlow } from './trains';

export interface SeatMapTraveler extends Pick<
  Passenger,
  'id' | 'type' | 'firstName' | 'lastName' | 'discountCards'
> {
  itemRef?: string;
  seat?: { seatNumber: string; carriageNumber: number };
}

/** All that the seat map needs to know of one booked train. */
export interface SeatMapParameters {
  direction: Direction;
  bookingNumber: string;
  service: {
    origin: string;
    destination: string;
    name: string;
    date: string;
    identifier: string;
    comfortZoneCode: string;
    departureTimestamp?: Instant;
  };
  passengers: SeatMapTraveler[];
  afterSale: boolean;
  /** The seats held now were chosen and paid for, so the map starts from them. */
  allocateInitialSeats: boolean;
  isOneFloorCarriage: boolean;
  /** The seat type of each passenger on the train before. */
  placeholderColorsForPassengerSeats: (string | null)[];
}

/** The parameters that follow from the booking alone, in the sale as after it. */
export const describeTrain = ({ bookingNumber, passengers }: BookingRecord, segment: Segment) => ({
  bookingNumber,
  service: {
    origin: segment.departureStation.UICStationCode,
    destination: segment.arrivalStation.UICStationCode,
    name: segment.serviceName,
    date: segment.serviceDate,
    identifier: segment.serviceIdentifier,
    comfortZoneCode: segment.comfortZoneCode,
    departureTimestamp: segment.departureStation.departureTimestamp,
  },
  passengers: passengers.map(passenger => seatedOn(segment, passenger)),
  isOneFloorCarriage: isZentaSlow(segment),
});

function seatedOn({ seatMapPassengers }: Segment, passenger: Passenger): SeatMapTraveler {
  const { id, type, firstName, lastName, discountCards } = passenger;
  const entry = seatMapPassengers?.filter(({ passengerId }) => passengerId === id).at(-1);

  return {
    id,
    type,
    firstName,
    lastName,
    discountCards,
    ...(entry && { itemRef: entry.itemRef }),
    ...(entry?.seat && {
      seat: { seatNumber: entry.seat.number, carriageNumber: entry.seat.carriage },
    }),
  };
}
