import type { BookingRecord, TicketsDetails, TicketSide } from '#core/api/records';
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
