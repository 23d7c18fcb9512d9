import { Assets, type APITypes } from '@zenta/core';
import type { Options } from '../frame/backEnd';
import { addDays } from '../frame/calendar';
import { first } from '../frame/lists';
import type { Route } from '../frame/routing';
import { SEED_CONTACT } from '../seed/seedBookings';
import { connect } from './connect';

type Booking = APITypes.BookingRecord;
type Direction = APITypes.Direction;
export type Place = keyof typeof Assets.network.codes;

export const { codes } = Assets.network;

/** A Monday. The clock starts before its first train. */
export const TODAY = '2026-05-04';
/**
 * Counted from the fixed Monday and not from the real date, so `inDays(4)` is the Friday of that
 * week on whatever day the tests run.
 */
export const inDays = (days: number) => addDays(TODAY, days);

export const adult = { type: 'A' };
export const child = { type: 'C' };
export const BUYER = 'Nora.Blanc@example.test';

export const ENDS = {
  returnUrl: 'https://next.zenta.example/loader.html?paymentCallback=paymentSuccess',
  pendingUrl: 'https://next.zenta.example/loader.html?paymentCallback=pendingPayment',
  errorUrl: 'https://next.zenta.example/loader.html?paymentCallback=paymentError',
};

/**
 * The last digits end up inside the token: `card('1112')` sends `test-1112-1`. The three return
 * addresses go along with it.
 */
export const card = (lastDigits: string) => ({
  ...ENDS,
  paymentToken: `test-${lastDigits}-1`,
  paymentMethod: 'NONE_INV_MOBILE',
});

/**
 * Compares the start of the id, so a short number such as 79 would fit 7909 and 7913 alike, and
 * the earliest in the list wins.
 */
export const train = (services: APITypes.Service[], number: number | string) =>
  first(services.filter(({ id }) => id.startsWith(String(number))));

/** As the app sends a service back: with the chosen package alone. */
export const chosen = (
  service: APITypes.Service,
  family = first(service.packages).productFamilyId,
) => ({
  services: [
    { ...service, packages: service.packages.filter(each => each.productFamilyId === family) },
  ],
});

/**
 * A first name that is already there stays, and an empty one becomes Nora. The last name is
 * replaced for the customer and all passengers, so passing another `lastName` renames the whole
 * party.
 */
export const contactsFor = ({ passengers }: Booking, lastName = 'Blanc') => ({
  customer: { email: BUYER, gender: 'F' as const, firstName: 'Nora', lastName },
  passengers: passengers.map(each => ({ ...each, firstName: each.firstName || 'Nora', lastName })),
  capAdresse: 'valide',
});

/**
 * A booking without that direction hands `first` an empty list instead of failing on the missing
 * journey.
 */
export const segmentOf = (booking: Booking, direction: Direction = 'outbound') =>
  first(booking[direction]?.segments ?? []);

/** What the two requests of the seat map say about an outbound train. */
export const seatQuery = (segment: APITypes.Segment) => ({
  origin: segment.departureStation.UICStationCode,
  destination: segment.arrivalStation.UICStationCode,
  direction: 'outbound',
  serviceName: segment.serviceName,
  date: segment.serviceDate,
  serviceDate: segment.serviceDate,
});

/**
 * Flattens carriages and floors into `{ carriage, number }` pairs, the form in which a seat is
 * sent back to `chooseSeats`. Without a `type`, a free seat of any kind counts.
 */
export const freeSeatsOf = ({ carriages }: APITypes.SeatMapResponse, type?: string) =>
  carriages.flatMap(({ carriageNumber: carriage, floors }) =>
    floors
      .flatMap(({ seats }) => seats)
      .filter(({ available, seatType }) => available && (!type || seatType.code === type))
      .map(({ seatNumber: number }) => ({ carriage, number })),
  );

/** A stand-in, and the steps that a traveller takes on it. */
export function traveller(options?: Options, start = `${TODAY}T05:00:00+02:00`) {
  const device = connect(options, start);
  const { send } = device;

  /** The requests about one booking: `on('POST /addOptions', body)`. */
  const about =
    (prefix: string, bearer?: string) =>
    <Data = Booking>(route: Route, body?: unknown) =>
      send<Data>(route.replace(' /', ` /${prefix}/`) as Route, body, { bearer });

  // Takes the booking first and the card later, so a caller of `pay()` needs to give at most four
  // digits. The route becomes `POST /Hub/<number>/makePayment`, because `about` puts its prefix
  // behind the first slash.
  const payment =
    (number: string, bearer?: string) =>
    (lastDigits = '1112') =>
      about(`Hub/${number}`, bearer)<APITypes.PaymentResult>('POST /makePayment', card(lastDigits));

  // `more` is spread last: it can add an `inboundDate` for a return trip, or replace the single
  // adult with other passengers.
  async function search(from: Place, to: Place, days: number, more?: object) {
    const wish = { origin: codes[from], destination: codes[to], outboundDate: inDays(days) };
    const body = { ...wish, passengers: [adult], ...more };
    return (await send<APITypes.JourneySearchServices>('POST /Sale/journeysearch', body)).data;
  }

  // The booking number is known only from the answer, so `on`, `hub` and `pay` are built after it.
  // They keep the bearer that created the booking.
  async function book(
    service: APITypes.Service,
    family?: APITypes.Family,
    more?: object,
    bearer?: string,
  ) {
    const body = { ...chosen(service, family), ...more };
    const { status, data: booking } = await send<Booking>('POST /Sale/createbooking', body, {
      bearer,
    });
    const number = booking.bookingNumber;
    const hub = about(`Hub/${number}`, bearer);
    const pay = payment(number, bearer);
    return { status, booking, number, on: about(`Sale/${number}`, bearer), hub, pay };
  }

  /** One adult from Paris to Marseille, not yet paid. */
  const bookAny = async (bearer?: string) =>
    book(first((await search('parisSud', 'marseille', 30)).outbound), 'NEXT', {}, bearer);

  // The token from the first request is the bearer of all later steps here. `booking` is read once
  // and stays as it was at that moment; call `read` to see what a later step has changed.
  async function open(number: string, email = SEED_CONTACT) {
    const pair = await send<APITypes.TokenResponse>(`POST /Token/${number}/getTokenBookingByMail`, {
      email,
    });
    const on = about(`AfterSale/${number}`, pair.data.token);
    const pay = payment(number, pair.data.token);
    const read = async () => (await on('GET /bookingWithoutRevert')).data;
    const booking = await read();

    // Without a date or destination it repeats the booked trip. The direction also names the date
    // field, so `inbound` sends `inboundDate`, and an answer without that direction gives an empty
    // list.
    async function searchExchange(direction: Direction, date?: string, destination?: string) {
      const travel = booking[direction];
      const { data } = await on<APITypes.JourneySearchServices>('POST /journeysearch', {
        passengers: booking.passengers,
        origin: travel?.departureStation.UICStationCode,
        destination: destination ?? travel?.arrivalStation.UICStationCode,
        [`${direction}Date`]: date ?? travel?.serviceDate,
      });
      return data[direction] ?? [];
    }

    const rebook = (service: APITypes.Service, partialRebookSegmentServiceIdentifier?: string) =>
      on('POST /rebook', {
        ...chosen(service),
        passengers: booking.passengers,
        partialRebookSegmentServiceIdentifier,
      });
    const products = async (direction: Direction = 'outbound') =>
      (
        await on<APITypes.ProductSearchResponse>('POST /productsearch', {
          direction,
          segments: [],
          passengers: booking.passengers,
        })
      ).data;
    // The server gets all three counts: `{ nbAnimals: 1 }` goes out with zero children and zero
    // babies.
    const addPassengers = (counts: object) =>
      on('POST /addPassengers', { nbChildren: 0, nbBabies: 0, nbAnimals: 0, ...counts });
    const vouchers = async () => (await on<APITypes.Voucher[]>('GET /getVouchers')).data;
    return {
      pair,
      booking,
      on,
      read,
      searchExchange,
      rebook,
      products,
      addPassengers,
      pay,
      vouchers,
    };
  }

  return { ...device, about, search, book, bookAny, open };
}
