import type {
  Instant,
  Package,
  Service,
  ServiceSegment,
  StationRecord,
  VedereviroAssignment,
} from '#core/api/records';
import type { PassengerInfo } from '#core/booking/passengerInfo';
import { groupPassengersByTypes } from '#core/booking/passengers';
import { getOriginDestinationNames } from '#core/booking/stationNames';
import { isZentaSlow } from '#core/booking/trains';
import type { CartInfos, JourneyEnd, SegmentView } from './cartInfos';
import type { CartPassengerGroup, SummaryGroup } from './passengerGroups';
import { scheduleOf } from './schedule';

type OnlyWhenBooked =
  | 'segmentsPassengersSeat'
  | 'priceToBePaid'
  | 'packPrice'
  | 'provisionalCompensationFees'
  | 'state'
  | 'isPendingResale'
  | 'provisionalPassengersAndOptions';

/** The cart of resold seats that are offered and not booked yet. */
export interface BookingRecap extends Omit<
  CartInfos,
  OnlyWhenBooked | 'segments' | 'requiredOptions'
> {
  segments: (ServiceSegment & SegmentView)[];
  requiredOptions: Package['requiredOptions'];
}

export function getBookingRecap(
  service: Service,
  offer: Package,
  assignment: VedereviroAssignment,
  stations: StationRecord[],
): BookingRecap {
  const { departureStation, arrivalStation } = service;
  const prices = service.vedereviro?.vedereviroPrices;
  const info = infoByProfile(offer, assignment);

  const group = (profile: keyof typeof info) => ({
    count: info[profile].length,
    price: prices?.[profile] ?? 0,
    info: info[profile],
  });
  const adults = group('adults');
  const children = group('children');

  return {
    origin: journeyEnd(departureStation.name, departureStation.departureTimestamp),
    destination: journeyEnd(arrivalStation.name, arrivalStation.arrivalTimestamp),
    direction: 'outbound',
    hasDiscountCards: false,
    conditions: [],
    newPrice: 0,
    originalPrice: 0,
    totalDiscount: 0,
    oldPrice: 0,
    ticketDifference: null,
    messageCo2: null,
    animals: { count: 0, totalPrice: 0 },
    nbBabies: 0,
    options: [],
    optionsWithoutSeatmap: [],
    ...scheduleOf(service),
    type: offer.name ?? '',
    hasZentaPlusSegment: false,
    passengers: {
      adults: toPassengerGroup(adults),
      ...(children.count > 0 && { children: toPassengerGroup(children) }),
    },
    passengersSummary: { adults, ...(children.count > 0 && { children }) },
    totalPayingPassenger: adults.count + children.count,
    nbAdults: adults.count || 1,
    segments: service.segments.map(segment => ({
      ...segment,
      isZentaSlow: isZentaSlow(segment),
      isZentaPlus: false,
      isCancelled: false,
      ...getOriginDestinationNames(segment.departureStation, segment.arrivalStation, stations),
      productFamilyId: offer.productFamilyId,
    })),
    requiredOptions: offer.requiredOptions,
    totalPrice: prices?.total ?? 0,
  };
}

/** The resold seats come in the order of the passengers. */
function infoByProfile(
  { passengers }: Package,
  { seats, journeySearchInput }: VedereviroAssignment,
) {
  const seated = passengers.map(({ type, firstName, lastName, birthDate }, position) => {
    const info: PassengerInfo = {
      name: firstName && lastName ? `${firstName} ${lastName}` : '',
      birthDate: birthDate ?? '',
      seats: [
        {
          origin: { name: journeySearchInput?.origin ?? '' },
          destination: { name: journeySearchInput?.destination ?? '' },
          carriage: seats?.[position]?.carriage ?? 0,
          number: seats?.[position]?.seat ?? '',
          unavailableSeat: false,
        },
      ],
    };
    return { type, info };
  });

  return groupPassengersByTypes(seated, members => members.map(({ info }) => info));
}

const toPassengerGroup = ({ count, price, info }: SummaryGroup): CartPassengerGroup => ({
  count,
  totalPrice: price,
  names: [],
  info,
});

const journeyEnd = (name: string, timestamp?: Instant): JourneyEnd => ({
  name,
  timestamp,
  description: '',
  synonym: '',
  acces: null,
  accesPlan: null,
  accesPlanTravaux: null,
  accesUrl: null,
});
