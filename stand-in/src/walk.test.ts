// The app's own client against a server that listens: nothing here runs in-process.
import { API, settings, type APITypes } from '@zenta/core';
import { once } from 'node:events';
import { createServer } from 'node:http';
import { addDays, dayOf } from './frame/calendar';
import { first, last } from './frame/lists';
import { fromWire, toWire } from './frame/wire';
import { createListener } from './index';
import {
  BUYER,
  card,
  codes,
  contactsFor,
  ENDS,
  freeSeatsOf,
  seatQuery,
  segmentOf,
} from './testing/traveller';

/**
 * The listener sits behind a real socket, so the client's requests pass through HTTP as they would
 * from the app.
 */
const server = createServer(createListener());
let origin: string;
let api: APITypes.SalesBackApi;

/**
 * A form keeps its type, and `fetch` then sets the form's content type itself. Any other body is
 * sent as JSON text.
 */
const post = (path: string, body: unknown, headers?: HeadersInit) =>
  fetch(origin + path, {
    method: 'POST',
    headers,
    body: body instanceof URLSearchParams ? body : JSON.stringify(body),
  });

beforeAll(async () => {
  // Port 0 lets the system pick a free port. The number exists only once the server listens, so
  // `origin` and the client's base URLs have to be made after this wait.
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const address = server.address();
  // `address()` may also give a string or null, which is why the type is checked before the port
  // is read.
  origin = `http://127.0.0.1:${typeof address === 'object' && address?.port}`;
  await post('/standin/settings', { latencyMs: 0 });

  const main = { username: settings.API_USER_NAME, password: settings.API_PASSWORD };
  api = API.getApi({
    baseURLs: {
      data: `${origin}/data/api`,
      search: `${origin}/search/api`,
      sales: `${origin}/sales/api`,
      card: `${origin}/card/api`,
    },
    credentials: { main, card: main },
  });
});

afterAll(async () => {
  // `close` only stops new connections and then waits for the open ones. Those that `fetch` keeps
  // alive would delay the `close` event, so they are ended at once.
  server.close().closeAllConnections();
  await once(server, 'close');
});

/**
 * Turns a refusal into an exception that shows the answer's data, so the walk stops at the step
 * that failed. An answer without data counts as a refusal too.
 */
async function got<Data>(request: Promise<APITypes.ApiResponse<Data>>) {
  const response = await request;
  if (!response.ok || !response.data) throw new Error(`Refused: ${JSON.stringify(response.data)}`);
  return response.data;
}

// One long test, because each step needs what the step before left on the server: the booking is
// paid before its tickets are read, exchanged before it is cancelled, and cancelled before the
// refund mail is looked up.
it('walks from a search to the refund', async () => {
  const token = await got(api.login());
  const search = {
    origin: { UICStationCode: codes.parisSud },
    destination: { UICStationCode: codes.marseille },
    outboundDate: addDays(dayOf(Date.now()), 45),
    passengers: [{ type: 'A' as const }],
  };
  const service = first((await got(api.saleJourneySearch(token, search, 'en-GB'))).outbound);
  const booking = await got(
    api.saleCreateBooking(token, { service, package: first(service.packages) }),
  );
  const { bookingNumber, passengers } = booking;

  const query = seatQuery(segmentOf(booking));
  const segments = [{ ...query, serviceIdentifier: service.id, productFamily: 'NEXT' as const }];
  const offer = await got(
    api.saleProductSearch(token, { direction: 'outbound', passengers, segments }),
  );
  expect(offer.seatmapsAvailable).toEqual({ [service.id]: true });
  const options = offer.options.filter(({ optionName }) => optionName === 'luggage');
  await got(api.saleAddOptions(token, { booking, direction: 'outbound', options }));
  await got(api.saleUpdateContacts(token, { booking: { bookingNumber, ...contactsFor(booking) } }));

  // The seat map is asked for with plain `fetch`, so the token header and the translation by
  // `toWire` and `fromWire` have to be done by hand here.
  const askSeatMap = async (operation: string, body: object) => {
    const headers = { Authorization: `Bearer ${token.token}` };
    const response = await post(
      `/sales/api/Sale/${bookingNumber}/${operation}`,
      toWire(body),
      headers,
    );
    return fromWire(await response.json());
  };
  const map = (await askSeatMap('getSeatMap', query)) as APITypes.SeatMapResponse;
  const seat = first(freeSeatsOf(map, 'FR_STANDARD'));
  // The luggage and the seat raise the total by 2 * 5 + 3 = 13. The voucher at the end contains
  // the 10 again, but not the 3.
  expect(
    await askSeatMap('chooseSeats', { ...query, passengers: [{ id: 'passenger_1', seat }] }),
  ).toMatchObject({
    totalPriceToBePaid: booking.price + 2 * 5 + 3,
  });

  const accept = new URLSearchParams({ choice: 'accept' });
  // This card answers with a `secureUrl`, and the form with `choice=accept` must be posted there
  // before the tickets are asked for. The page that comes back has to lead to the success address.
  const { secureUrl } = await got(api.makePayment(token, bookingNumber, card('2227')));
  expect(await (await post(`/sales${secureUrl}`, accept)).text()).toContain(ENDS.returnUrl);
  const tickets = await got(api.saleGetTickets(token, { bookingNumber, email: BUYER }));
  expect(tickets.outbound?.segments).toMatchObject([
    { passengers: [{ seatMapPassenger: { seat } }] },
  ]);

  // From here on the booking is reached with a token got by its number and e-mail, as a customer
  // who comes back would do.
  const holder = await got(
    api.getBookingTokenByBookingNumberAndEmail(token, { bookingNumber, email: BUYER }),
  );
  // The search gave the first train at the start; taking the last one now makes the exchange
  // visible in the service identifier below.
  const later = last(
    (await got(api.afterSaleJourneySearch(holder, { ...search, bookingNumber }))).outbound,
  );
  // A service lists several packages, but a rebooking names the chosen one, so the list is cut to
  // its first.
  const services = [{ ...later, packages: later.packages.slice(0, 1) }];
  await got(api.afterSaleRebookBooking(holder, bookingNumber, { services, passengers }));
  await got(api.makePayment(holder, bookingNumber, card('1112')));
  const exchanged = await got(api.afterSaleGetBooking(holder, bookingNumber));
  expect(segmentOf(exchanged).serviceIdentifier).toBe(later.id);

  await got(api.afterSaleCancelJourneysBooking(holder, bookingNumber, { segments: [later.id] }));
  // Reads the first mail in the list, whose link must carry the refund token. The cancellation has
  // to come before this line.
  const [{ link }] = await (await fetch(`${origin}/standin/mails`)).json();
  const refund = {
    token: new URL(link).searchParams.get('token') ?? '',
    callbackUrlSuccess: ENDS.returnUrl,
    callbackUrlError: ENDS.errorUrl,
  };
  const { url } = await got(api.afterSaleGetRefundFormLink(token, refund));
  // The link is absolute while `post` adds the origin itself, so the origin is cut off first.
  await post(url.slice(origin.length), accept);
  expect(await got(api.afterSaleGetVouchers(holder, bookingNumber))).toMatchObject([
    { status: 'Recredited', amount: (later.price ?? 0) + 2 * 5 },
  ]);

  expect(await (await fetch(`${origin}/standin/`)).text()).toContain(bookingNumber);
});
