import type { Passenger, SeatMapPassenger, Segment, StationRecord } from '#core/api/records';
import { PRODUCT_FAMILY_ID } from '#core/constants/general';
import { formatISOToBirthdate } from '#core/utils/time/date';
import { getOriginDestinationNames } from './stationNames';
import { groupPassengersByTypes } from './passengers';

export interface Seat {
  carriage: number;
  description?: string;
  number: string;
  /** The name of the seat's type, when the passenger chose one. */
  name?: string | null;
  unavailableSeat: boolean;
  origin: { name: string };
  destination: { name: string };
}

export interface PassengerInfo {
  birthDate?: string;
  name: string;
  /** One for each train. */
  seats: (Seat | undefined)[];
}

/** The data needed to find a passenger's seat. */
export interface Seating {
  segments?: readonly Segment[];
  stations: StationRecord[];
  /** By service identifier. */
  seatmapsAvailable?: Record<string, boolean>;
}

export const getFullName = (person: { firstName?: string | null; lastName?: string | null }) =>
  `${person.firstName ?? ''} ${person.lastName ?? ''}`.trim();

export const getBirthdate = ({ birthDate }: Pick<Passenger, 'birthDate'>) =>
  formatISOToBirthdate(birthDate) ?? undefined;

export const getPassengersName = (passengers?: readonly Passenger[]) =>
  groupPassengersByTypes(passengers, members => members.map(getFullName).filter(Boolean));

export const getSeat = (
  origin: { name: string },
  destination: { name: string },
  { seat, name }: SeatMapPassenger,
  unavailableSeat: boolean,
): Seat | undefined =>
  seat
    ? {
        carriage: seat.carriage,
        description: seat.description,
        number: seat.number,
        name,
        unavailableSeat,
        origin: { name: origin.name },
        destination: { name: destination.name },
      }
    : undefined;

export const getPassengerInfo = ({
  passenger,
  segments = [],
  ...seating
}: Seating & { passenger: Passenger }): PassengerInfo => ({
  birthDate: getBirthdate(passenger),
  name: getFullName(passenger),
  seats: segments.map(segment => seatOn(segment, passenger, seating)),
});

export const getPassengersInfo = ({
  passengers,
  ...seating
}: Seating & { passengers?: readonly Passenger[] }) =>
  groupPassengersByTypes(passengers, members =>
    members
      .map(passenger => getPassengerInfo({ passenger, ...seating }))
      .filter(({ birthDate, name }) => birthDate && name),
  );

function seatOn(segment: Segment, { id }: Passenger, { stations, seatmapsAvailable }: Seating) {
  const entry = segment.seatMapPassengers?.find(({ passengerId }) => passengerId === id);
  if (!entry) return undefined;

  const { origin, destination } = getOriginDestinationNames(
    segment.departureStation,
    segment.arrivalStation,
    stations,
  );
  const isUnavailable =
    seatmapsAvailable?.[segment.serviceIdentifier] === false ||
    segment.productFamilyId === PRODUCT_FAMILY_ID.BENCH;

  return getSeat(
    { name: origin.synonym || origin.name },
    { name: destination.synonym || destination.name },
    entry,
    isUnavailable,
  );
}
