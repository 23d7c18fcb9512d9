export type SeatAddress = { seatNumber: string; carriageNumber: number };

export type Passenger = {
  id: string;
  type: string;
  firstName?: string | null;
  lastName?: string | null;
  disabilityType?: string | null;
  itemRef?: string;
  /** The seat that the booking holds now. */
  seat?: SeatAddress;
};

/** One train of a booking. */
export type SeatMapParameters = {
  bookingNumber?: string;
  direction?: 'outbound' | 'inbound';
  service: {
    origin: string;
    destination: string;
    name: string;
    date: string;
    identifier?: string;
    comfortZoneCode?: string;
    departureTimestamp?: string;
  };
  /** Without them the map is read-only. */
  passengers?: Passenger[];
  afterSale?: boolean;
  /** Starts with every passenger on the seat that the booking holds. */
  allocateInitialSeats?: boolean;
  isOneFloorCarriage?: boolean;
  /** Seat type codes by passenger position. They colour a passenger who has no seat yet. */
  placeholderColorsForPassengerSeats?: (string | null)[];
  chooseSeatsOverride?: unknown;
  language: string;
};

export const isBabyPassenger = ({ type }: Pick<Passenger, 'type'>) => type === 'B';
export const isPassengerWithSeat = (passenger: Pick<Passenger, 'type'>) =>
  !isBabyPassenger(passenger);

export const passengersWithSeatOf = ({ passengers = [] }: SeatMapParameters) =>
  passengers.filter(isPassengerWithSeat);
