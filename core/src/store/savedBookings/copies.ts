import type {
  BookingRecord,
  Direction,
  Segment,
  TicketsDetails,
  TicketSegment,
  TicketSide,
} from '#core/api/records';
import { isCancelled } from '#core/booking/trains';
import { isRecord } from '#core/api/shapes/shape';

const hasStations = (part: unknown) =>
  isRecord(part) &&
  [part.departureStation, part.arrivalStation].every(end => isRecord(end) && !!end.UICStationCode);

/**
 * Earlier versions stored bookings without segments or without an outbound. Lists can show those.
 */
export function isReadable(data: unknown) {
  const journeys = isRecord(data) ? [data.outbound, data.inbound].filter(Boolean) : [];
  const trains = journeys.flatMap(journey => (isRecord(journey) && journey.segments) || []);
  return journeys.length > 0 && [...journeys, ...trains].every(hasStations);
}

const withoutQrCodes = (side?: TicketSide | null) =>
  side?.segments
    ? {
        segments: side.segments.map(segment => ({
          ...segment,
          passengers:
            segment.passengers?.map(passenger => ({
              ...passenger,
              ticket: { ...passenger.ticket, qrCode: null },
            })) ?? null,
        })),
      }
    : null;

/** The pictures are large, and the app draws each code from the ticket's text. */
export const nullifyQrCodeFromTicketsDetails = (tickets: TicketsDetails): TicketsDetails => ({
  outbound: withoutQrCodes(tickets.outbound),
  inbound: withoutQrCodes(tickets.inbound),
});

export const trainsOf = (tickets?: TicketsDetails) => [
  ...(tickets?.outbound?.segments ?? []),
  ...(tickets?.inbound?.segments ?? []),
];

export const areInDoubt = (tickets?: TicketsDetails) =>
  trainsOf(tickets).some(train => train.isInDoubt);

const NO_TICKET: TicketSegment = { productCategory: '', passengers: null };

const isSameRide = (one: Segment, other: Segment) =>
  one.serviceIdentifier === other.serviceIdentifier &&
  one.departureStation.UICStationCode === other.departureStation.UICStationCode &&
  one.arrivalStation.UICStationCode === other.arrivalStation.UICStationCode;

/** What a ticket shows. */
const TICKET_FIELDS = [
  'segments',
  'serviceIdentifier',
  'state',
  'departureStation',
  'arrivalStation',
  'UICStationCode',
  'seatMapPassengers',
  'passengerId',
  'seat',
  'carriage',
  'number',
  'firstName',
  'lastName',
];

const ticketFieldsOf = ({ outbound, inbound, passengers }: BookingRecord) =>
  JSON.stringify([outbound, inbound, passengers], TICKET_FIELDS);

/** Whether the same tickets belong to both. The back end may leave out when a booking has changed. */
export const isSameVersion = (one: BookingRecord, other: BookingRecord) =>
  one.lastModified || other.lastModified
    ? one.lastModified === other.lastModified
    : ticketFieldsOf(one) === ticketFieldsOf(other);

/**
 * What is left of the tickets when a booking has changed, until the new ones are loaded. Those of a
 * cancelled or exchanged train go at once. The others may still be valid.
 */
export function ticketsAfterChange(
  tickets: TicketsDetails | undefined,
  before: BookingRecord,
  after: BookingRecord,
): TicketsDetails | undefined {
  const sideOf = (direction: Direction): TicketSide | null => {
    const held = tickets?.[direction]?.segments;
    const trains = after[direction]?.segments;
    if (!held || !trains) return null;

    const ticketFor = (train: Segment) => {
      const index = before[direction]?.segments?.findIndex(each => isSameRide(each, train)) ?? -1;
      return (!isCancelled(train) && held[index]) || NO_TICKET;
    };
    return { segments: trains.map(train => ({ ...ticketFor(train), isInDoubt: true })) };
  };

  const left = { outbound: sideOf('outbound'), inbound: sideOf('inbound') };
  return trainsOf(left).some(({ passengers }) => passengers) ? left : undefined;
}

/** Whether the back end must be asked for a booking's tickets, given those on the device. */
export const needsTickets = ({ isTicketAvailable }: BookingRecord, saved?: TicketsDetails) =>
  isTicketAvailable && (!saved || areInDoubt(saved));

/** A pending change has the new trains and passengers already. Only its payment is missing. */
export const asPaid = (pending: BookingRecord): BookingRecord => ({
  ...pending,
  expiryTimestamp: undefined,
  updatedCustomer: false,
  crcPending: false,
  totalPriceToBePaid: 0,
});

type Side = { segments?: unknown[] } | null;

/** True for a stored copy in the old format, without connections. No screen can show it. */
function hasNoSegment(copy?: { outbound?: Side; inbound?: Side } | null) {
  const side = copy?.outbound ?? copy?.inbound;
  return !!side && !side.segments?.length;
}

export { hasNoSegment as bookingHasNoSegment, hasNoSegment as ticketHasNoSegment };
