// An ok response of the wrong shape counts as failed: stored, it would replace good data and break
// every screen that reads it. Only what the app cannot do without is checked.

export type Shape = (data: unknown) => boolean;

const isRecord = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && !Array.isArray(data);

const isText: Shape = data => typeof data === 'string';

const record =
  (fields: Record<string, Shape> = {}): Shape =>
  data =>
    isRecord(data) && Object.entries(fields).every(([name, fits]) => fits(data[name]));

const listOf =
  (item: Shape, least = 0): Shape =>
  data =>
    Array.isArray(data) && data.length >= least && data.every(item);

/** As the shape of a whole response, it leaves a missing body for the worker to judge. */
const optional =
  (shape: Shape): Shape =>
  data =>
    data === undefined || data === null || shape(data);

const station = record({ UICStationCode: isText });
const ends = { departureStation: station, arrivalStation: station };
const journey = record({ ...ends, segments: listOf(record(ends), 1) });

const wholeBooking = record({
  passengers: listOf(record()),
  outbound: journey,
  inbound: optional(journey),
});

const ticketSide = optional(record({ segments: listOf(record()) }));
const ticketSides = record({ outbound: ticketSide, inbound: ticketSide });

const wholeTickets: Shape = data =>
  isRecord(data) && ('outbound' in data || 'inbound' in data) && ticketSides(data);

/** Without `error: null` it is a failure anyway, and may hold the back end's reason. */
export const booking: Shape = data => !isRecord(data) || data.error !== null || wholeBooking(data);

export const list = optional(Array.isArray);
export const stations = listOf(station);
export const account = optional(record({ email: isText }));
export const tickets = optional(wholeTickets);

export const bookingsAndTickets = optional(listOf(record({ booking: wholeBooking, tickets })));

export const searchResults = optional(
  record({ outbound: optional(listOf(journey)), inbound: optional(listOf(journey)) }),
);

const keptJourney = optional(record({ ...ends, segments: optional(listOf(record(ends))) }));
const keptJourneys = record({ outbound: keptJourney, inbound: keptJourney });

/**
 * Earlier versions stored bookings without segments or without an outbound. Lists can show those.
 */
export const keptBooking: Shape = data =>
  isRecord(data) && !!(data.outbound ?? data.inbound) && keptJourneys(data);
