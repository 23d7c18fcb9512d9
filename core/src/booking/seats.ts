import type { Direction, Passenger, Segment } from '#core/api/records';
import { isSeatmapOption } from './bookedOptions';
import type { CartSegment } from './cart/cartInfos';
import type { CartRecap } from './cart/cartRecap';

export interface PassengerSeat {
  passengerShortName: string;
  seatType: string;
  seatCarriage: number;
  seatNumber: string;
  seatmapPrice: number | null;
}

/** The seats that were chosen on one train. */
export interface SegmentSeats {
  passengersSeats: PassengerSeat[];
  originSynonym: string;
  destinationSynonym: string;
  price?: number;
}

export interface SegmentSeatRecap {
  originName: string;
  destinationName: string;
  segmentIndex: number;
  isAvailable: boolean;
  seatTypes: { iconName?: SeatIconName; seatTypeCode: string; count: number }[];
}

export const CHOSEN_SEAT_PRODUCTS = ['ADD_SEATDUO_GLOB', 'ADD_SEATDUOPP_GLOB', 'ADD_SEATSOLO_GLOB'];
export const PLUS_SEAT_PRODUCT = 'ADD_SEATPLUS_GLOB';

type SeatIconName = 'seatMapSeat48' | 'seatMapPluggedSeat48';

const SEAT_TYPE_ICONS: Partial<Record<string, SeatIconName>> = {
  FR_STANDARD: 'seatMapSeat48',
  FR_PLUG: 'seatMapPluggedSeat48',
  FR_SOLO: 'seatMapSeat48',
};

export type Carts = Pick<CartRecap, Direction>;

interface SeatsQuery {
  passengers: readonly Passenger[];
  cartInfoSegments: readonly CartSegment[];
  /** True: the seats not paid yet. False: the paid ones. Absent: all. */
  provisionalsOnly?: boolean;
}

export function getSegmentsPassengersSeat(query: SeatsQuery): SegmentSeats[] | undefined {
  const seats = query.cartInfoSegments
    .map(segment => ({
      passengersSeats: chosenSeatsOn(segment, query),
      originSynonym: segment.origin.synonym || segment.origin.name,
      destinationSynonym: segment.destination.synonym || segment.destination.name,
      price: segment.options
        ?.filter(isSeatmapOption)
        .reduce((sum, { price, quantity }) => sum + (price ?? 0) * quantity, 0),
    }))
    .filter(({ passengersSeats }) => passengersSeats.length > 0);

  return seats.length > 0 ? seats : undefined;
}

const chosenSeatsOn = (segment: Segment, { passengers, provisionalsOnly }: SeatsQuery) =>
  (segment.seatMapPassengers ?? []).flatMap((entry): PassengerSeat[] => {
    const isWanted =
      provisionalsOnly === undefined || provisionalsOnly === !!entry.isSeatProvisional;
    if (!isWanted || !entry.name || !entry.seat) return [];

    return [
      {
        passengerShortName: shortNameOf(passengers.find(({ id }) => id === entry.passengerId)),
        seatType: entry.name,
        seatCarriage: entry.seat.carriage,
        seatNumber: entry.seat.number,
        seatmapPrice: entry.seatmapPrice,
      },
    ];
  });

const shortNameOf = (passenger?: Passenger) =>
  `${passenger?.firstName ?? ''} ${passenger?.lastName?.charAt(0) ?? ''}`.trim();

export function getStatusSeparatedTranslationKey(segments?: readonly Segment[]) {
  const statuses = segments?.map(segment => segment.statusSeparated) ?? [];
  if (!statuses.some(Boolean)) return undefined;
  return statuses.includes('DIFFERENT_CAR') ? 'differentCar' : 'sameCar';
}

export const getPreviousSeatTypes = (direction: Direction, segmentIndex: number, carts: Carts) =>
  seatTypeCodesOn(carts[direction]?.segments[segmentIndex - 1]);

export const getSegmentsSeatRecap = (
  direction: Direction,
  carts: Carts,
  availabilities: readonly boolean[],
): SegmentSeatRecap[] =>
  carts[direction]?.segments.map((segment, segmentIndex) => ({
    originName: segment.origin.synonym,
    destinationName: segment.destination.synonym,
    segmentIndex,
    isAvailable: availabilities[segmentIndex] ?? false,
    seatTypes: countSeatTypes(segment),
  })) ?? [];

function countSeatTypes(segment: Segment) {
  const counts = new Map<string, number>();
  for (const code of seatTypeCodesOn(segment)) {
    if (code) counts.set(code, (counts.get(code) ?? 0) + 1);
  }

  return [...counts].map(([seatTypeCode, count]) => ({
    iconName: SEAT_TYPE_ICONS[seatTypeCode],
    seatTypeCode,
    count,
  }));
}

const seatTypeCodesOn = (segment?: Segment) =>
  segment?.seatMapPassengers?.map(entry => entry.seatTypeCode) ?? [];
