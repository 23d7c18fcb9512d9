import type {
  BookedStation,
  BookingRecord,
  Direction,
  Instant,
  Option,
  Passenger,
  Segment,
  StationRecord,
  Travel,
} from '#core/api/records';
import { type CartOption, isSeatmapOption, pickOptionProps } from '#core/booking/bookedOptions';
import { getPassengersCard } from '#core/booking/discountCards';
import { passengerTypesToCount } from '#core/booking/passengers';
import { getSegmentsPassengersSeat, type SegmentSeats } from '#core/booking/seats';
import { getOriginDestinationNames, type StationNames } from '#core/booking/stationNames';
import {
  type FamilyThemeColor,
  getFamilyThemeColor,
  isCancelled,
  isZentaPlus,
  isZentaSlow,
} from '#core/booking/trains';
import {
  animalsOf,
  type CartAnimals,
  type CartPassengers,
  cartPassengersOf,
  type PassengersSummary,
  passengersSummaryOf,
} from './passengerGroups';
import { type CartPrices, pricesOf } from './prices';
import {
  getProvisionalPassengersAndOptions,
  type ProvisionalPassengersAndOptions,
} from './provisional';
import { type Schedule, scheduleOf } from './schedule';

export interface JourneyEnd
  extends StationNames, Pick<BookedStation, 'acces' | 'accesPlan' | 'accesUrl'> {
  timestamp?: Instant;
  accesPlanTravaux: boolean | null;
}

/** The fields that a cart adds to the back end's record of a train. */
export interface SegmentView {
  isCancelled: boolean;
  isZentaPlus: boolean;
  isZentaSlow: boolean;
  origin: StationNames;
  destination: StationNames;
}

export type CartSegment = Segment & SegmentView;

/** One direction of a booking, as carts, recaps and trackers show it. */
export interface CartInfos extends Schedule, CartPrices {
  direction: Direction;
  hasDiscountCards: boolean;
  origin: JourneyEnd;
  destination: JourneyEnd;
  segments: CartSegment[];
  segmentsPassengersSeat?: SegmentSeats[];
  passengersSummary: PassengersSummary;
  passengers: CartPassengers;
  options: CartOption[];
  optionsWithoutSeatmap: CartOption[];
  conditions: { name: string; quantity: number; unitPrice: number }[];
  familyThemeColor?: FamilyThemeColor;
  /** The names of its packages. */
  type: string;
  hasZentaPlusSegment: boolean;
  totalPayingPassenger: number;
  state: Travel['state'];
  animals: CartAnimals;
  nbBabies: number;
  nbAdults: number;
  messageCo2: string | null;
  requiredOptions?: Option[];
  isPendingResale: boolean;
  provisionalPassengersAndOptions?: ProvisionalPassengersAndOptions;
}

interface CartSources {
  direction: Direction;
  booking: BookingRecord;
  /** Not read: a booked segment carries the name of its package. */
  packages?: unknown;
  stations: StationRecord[];
  seatmapsAvailable?: Record<string, boolean>;
  isExchangeTunnel?: boolean;
}

export function getCartInfos(sources: CartSources): CartInfos | undefined {
  const { direction, booking, stations, seatmapsAvailable, isExchangeTunnel } = sources;
  const travel = booking[direction];
  if (!travel) return undefined;

  const counted = withoutAddedChildren(booking.passengers, travel);
  const { adults, children } = passengerTypesToCount(counted);
  const cards = getPassengersCard(counted);
  const animals = animalsOf(booking, travel);
  const seating = { segments: travel.segments, stations, seatmapsAvailable };
  const segments = travel.segments.map(segment => toCartSegment(segment, stations));
  const options = (travel.options ?? [])
    .map(pickOptionProps(isExchangeTunnel))
    .filter(({ quantity }) => quantity > 0);

  return {
    direction,
    ...scheduleOf(travel),
    hasDiscountCards: cards.adults.length + cards.children.length > 0,
    ...endsOf(travel, stations),
    segments,
    segmentsPassengersSeat: getSegmentsPassengersSeat({
      passengers: booking.passengers,
      cartInfoSegments: segments,
      provisionalsOnly: isExchangeTunnel ? undefined : false,
    }),
    passengersSummary: passengersSummaryOf(counted, animals, seating),
    passengers: cartPassengersOf(counted, travel, seating),
    options,
    optionsWithoutSeatmap: options.filter(option => !isSeatmapOption(option)),
    conditions: [],
    ...pricesOf(travel),
    familyThemeColor: getFamilyThemeColor(segments),
    type: [...new Set(segments.map(({ name }) => name))].join(' + '),
    hasZentaPlusSegment: segments.some(isZentaPlus),
    totalPayingPassenger: adults + children,
    state: travel.state,
    animals,
    nbBabies: booking.nbBabies ?? 0,
    nbAdults: adults || 1,
    messageCo2: travel.messageCo2,
    requiredOptions: segments[0]?.requiredOptions,
    isPendingResale: !!travel.newPrice && !!travel.vedereviro?.waitingSlot,
    provisionalPassengersAndOptions: isExchangeTunnel
      ? undefined
      : getProvisionalPassengersAndOptions(travel, booking.passengers, segments),
  };
}

/** Children that an unpaid change has added are listed separately. */
const withoutAddedChildren = (passengers: Passenger[], { addedPassengers }: Travel) =>
  passengers.filter(
    ({ id }) => !addedPassengers?.passengers?.some(({ passengerId }) => passengerId === id),
  );

const toCartSegment = (segment: Segment, stations: StationRecord[]): CartSegment => ({
  ...segment,
  isCancelled: isCancelled(segment),
  isZentaPlus: isZentaPlus(segment),
  isZentaSlow: isZentaSlow(segment),
  ...getOriginDestinationNames(segment.departureStation, segment.arrivalStation, stations),
});

function endsOf({ departureStation, arrivalStation }: Travel, stations: StationRecord[]) {
  const names = getOriginDestinationNames(departureStation, arrivalStation, stations);
  // Both ends carry the map of the station where the traveller has to find the train.
  const { accesPlan, accesPlanTravaux, accesUrl } = departureStation;
  const map = { accesPlan, accesPlanTravaux, accesUrl };

  return {
    origin: {
      ...names.origin,
      timestamp: departureStation.departureTimestamp,
      acces: departureStation.acces,
      ...map,
    },
    destination: {
      ...names.destination,
      timestamp: arrivalStation.arrivalTimestamp,
      acces: arrivalStation.acces,
      ...map,
    },
  };
}
