/*
 * Checks that the server refuses bad requests without changing anything, for the operations it
 * declares. `BODIES` holds a valid body for a route, `scene` prepares the bookings that such
 * bodies refer to, and `trial` joins both for one operation and gives an `ask` that also compares
 * the server's state before and after. `refusal` describes the answer expected for a route, since
 * the error record sits in different places. The first test spoils each field in turn, the second
 * asks for bookings that are missing or belong to someone else, and the last tries a wrong e-mail.
 */
import { isDeepStrictEqual } from 'node:util';
import { first } from './frame/lists';
import type { Operation } from './frame/operation';
import type { Route } from './frame/routing';
import { operations } from './operations';
import { SEED_CONTACT } from './seed/seedBookings';
import { CUSTOMER } from './testing/connect';
import {
  adult,
  card,
  chosen,
  codes,
  contactsFor,
  ENDS,
  inDays,
  seatQuery,
  segmentOf,
  train,
  traveller,
} from './testing/traveller';

/**
 * Derived from the function, so a value that `scene` returns in addition is at once available to
 * the bodies.
 */
type Scene = Awaited<ReturnType<typeof scene>>;

/** Alice is logged in, holds RETURN and SELLME, and has a sale under way. */
async function scene() {
  // Each call connects a new device, so a trial starts from its own scene and not from what
  // another trial left.
  const device = traveller();
  await device.logIn('alice@example.test');
  const inboundDate = inDays(4);
  const { outbound, inbound = [] } = await device.search('parisEst', 'dijon', 2, { inboundDate });
  const held = await device.book(train(outbound, 7933), 'NEXT', {}, CUSTOMER);
  // PROMO5 is put on both bookings so that the two `deletevoucher` bodies have something to
  // remove. The `addvoucher` bodies use AVOIR10, a code that neither booking has yet.
  await held.on('POST /addvoucher', { voucherCode: 'PROMO5' });
  const sold = await device.open('RETURN');
  await sold.addPassengers({ nbAnimals: 1 });
  await sold.on('POST /addvoucher', { voucherCode: 'PROMO5' });
  const exchanges = await sold.searchExchange('outbound');
  // `held.booking` and `sold.booking` were read before the vouchers and the animal were added.
  // Bodies built from them show the earlier state, while the server holds the later one.
  return { ...device, outbound, inbound, exchanges, held: held.booking, sold: sold.booking };
}

const pair = { origin: codes.parisSud, destination: codes.marseille };
const passengers = [adult];
const direction = 'outbound';
const days = { ...pair, passengers, direction, begin: inDays(1), end: inDays(2) };
const options = { direction, options: [{ optionName: 'pram', quantity: 1 }] };
const optins = { mailOptoutZenta: true, mailOptinPartn: false };
const invoice = { paymentMethodCode: 'NONE_INV' };
const link = { matchingId: 'match-ok', token: 't' };

/**
 * The name is also the start of the train's id, which is how the stations are found. It works only
 * for numbers that the outbound search from Paris to Dijon returns.
 */
const wanted = ({ outbound }: Scene, serviceName: string) => {
  const { departureStation, arrivalStation } = train(outbound, serviceName);
  return { serviceName, departureStation, arrivalStation, passengers };
};
/**
 * Leaves out `capAdresse`, which `contactsFor` adds. The first test expects a refusal for each
 * field that is spoilt, so an optional field must not be in a body.
 */
const contacts = (booking: Scene['held']) => {
  const { customer, passengers: named } = contactsFor(booking);
  return { customer, passengers: named };
};
/**
 * Takes only four fields of `seatQuery`. It drops `direction` and `serviceDate`, because a field
 * that may be missing would not be refused.
 */
const map = (booking: Scene['held']) => {
  const { origin, destination, serviceName, date } = seatQuery(segmentOf(booking));
  return { origin, destination, serviceName, date };
};
/**
 * Uses the query of the map, but sends the date as `serviceDate`. The seat is the one that the
 * booking already shows for its first passenger.
 */
const seats = (booking: Scene['held']) => {
  const { date: serviceDate, ...ride } = map(booking);
  const { seat } = first(segmentOf(booking).seatMapPassengers);
  return { ...ride, serviceDate, direction, passengers: [{ id: 'passenger_1', seat }] };
};

/** Valid bodies, with only the required fields. */
const BODIES: Partial<Record<Route, object | ((scene: Scene) => object)>> = {
  'POST /Data/{bookingNumber}/pkPasses': { email: SEED_CONTACT },
  'POST /Data/getServicesInfo': { type: 'itinerary', date: inDays(0), time: '05:00:00', ...pair },
  'POST /Calendar/prices': days,
  'POST /Calendar/pricesPivotTable': {
    ...pair,
    passengers,
    outboundBeginDate: inDays(1),
    outboundEndDate: inDays(2),
    inboundBeginDate: inDays(3),
    inboundEndDate: inDays(4),
  },
  'POST /zentaland/data': { origin: codes.lille, passengers },
  'POST /Token/{bookingNumber}/getTokenBookingByMail': { email: SEED_CONTACT },
  'POST /Token/getTokenByEncryptedData': { encryptedData: 'enc+ONEWAY' },
  'POST /Crm/linkBooking': { booking: 'ONEWAY', email: SEED_CONTACT },

  'POST /Sale/journeysearch': { ...pair, passengers, outboundDate: inDays(1) },
  'POST /Sale/createbooking': ({ outbound }) => chosen(first(outbound)),
  'POST /Sale/{bookingNumber}/addinboundbooking': ({ inbound }) => chosen(first(inbound)),
  'POST /Sale/productsearch': ({ held }) => ({
    direction,
    passengers,
    segments: [{ ...seatQuery(segmentOf(held)), productFamily: 'NEXT' }],
  }),
  'POST /Sale/{bookingNumber}/addOptions': options,
  'POST /Sale/{bookingNumber}/backOption': { direction },
  'POST /Sale/{bookingNumber}/backTravel': { direction: 'inbound' },
  'POST /Sale/{bookingNumber}/updatecontacts': ({ held }) => contacts(held),
  'POST /Sale/{bookingNumber}/updateOptins': optins,
  'POST /Sale/{bookingNumber}/addvoucher': { voucherCode: 'AVOIR10' },
  'DELETE /Sale/{bookingNumber}/deletevoucher': { voucherCode: 'PROMO5' },
  'POST /Sale/{bookingNumber}/getSeatMap': ({ held }) => map(held),
  'POST /Sale/{bookingNumber}/chooseSeats': ({ held }) => seats(held),
  'POST /Sale/{bookingNumber}/payment/invoiceTest': invoice,
  'POST /Sale/vedereviro/assignSellers': link,
  'POST /Sale/vedereviro/assignSellersDirect': now => wanted(now, '7913'),
  'POST /Sale/vedereviro/preorder': now => ({ ...wanted(now, '7909'), email: SEED_CONTACT }),
  'POST /Sale/vedereviro/declineMatching': link,
  'POST /Sale/register': {
    email: SEED_CONTACT,
    serviceName: '7921',
    origin: codes.parisEst,
    destination: codes.dijon,
    date: inDays(2),
  },

  'POST /Hub/{bookingNumber}/app/HupCardBrands': { cardNumber: '49999900' },
  'POST /Hub/{bookingNumber}/makePayment': card('1112'),
  'POST /Hub/{bookingNumber}/makeApplePayment': {
    applePayKey: 'key',
    cardBrand: 'VISA',
    tokenReferenceId: 'id',
  },
  'POST /Hub/{bookingNumber}/makeTokenPayment': {
    ...ENDS,
    obfuscatedCardNumber: '############1112',
    paymentTokenCvc: 'test-cvc-1',
    paymentMethod: 'NONE_INV_MOBILE_TOKEN',
  },

  'POST /AfterSale/resendticket': { ...pair, email: SEED_CONTACT, departureDate: inDays(10) },
  'POST /afterSale/{bookingNumber}/Calendar/prices': days,
  'POST /AfterSale/{bookingNumber}/journeysearch': { ...pair, passengers, outboundDate: inDays(1) },
  'POST /AfterSale/{bookingNumber}/rebook': ({ exchanges }) => ({
    ...chosen(first(exchanges)),
    passengers,
  }),
  'POST /AfterSale/{bookingNumber}/upgrade': ({ sold }) => ({
    services: [{ id: segmentOf(sold).serviceIdentifier }],
    passengers,
  }),
  'POST /AfterSale/{bookingNumber}/productsearch': { direction, passengers, segments: [] },
  'POST /AfterSale/{bookingNumber}/addOptions': options,
  'POST /AfterSale/{bookingNumber}/addPassengers': { nbChildren: 1, nbBabies: 0, nbAnimals: 0 },
  'POST /AfterSale/{bookingNumber}/addAssistances': {
    services: [{ direction, assistances: [{ passengerId: 'passenger_1' }] }],
  },
  'POST /AfterSale/{bookingNumber}/updatecontacts': ({ sold }) => contacts(sold),
  'POST /AfterSale/{bookingNumber}/updateOptins': optins,
  'POST /AfterSale/{bookingNumber}/addvoucher': { voucherCode: 'AVOIR10' },
  'DELETE /AfterSale/{bookingNumber}/deletevoucher': { voucherCode: 'PROMO5' },
  'POST /AfterSale/{bookingNumber}/getSeatMap': ({ sold }) => map(sold),
  'POST /AfterSale/{bookingNumber}/chooseSeats': ({ sold }) => seats(sold),
  'POST /AfterSale/{bookingNumber}/payment/invoiceTest': invoice,
  'POST /AfterSale/{bookingNumber}/cancelJourneys': ({ sold }) => ({
    segments: [segmentOf(sold).serviceIdentifier],
  }),
  'POST /AfterSale/{bookingNumber}/GetServiceInfo': { direction },
  'POST /AfterSale/{bookingNumber}/vedereviro/delete': { outbound: true, inbound: false },
  'POST /AfterSale/getRefundFormLink': {
    token: 'fees',
    callbackUrlError: ENDS.errorUrl,
    callbackUrlSuccess: ENDS.returnUrl,
  },
  'POST /AfterSale/refundVoucherPayment/{code}': { token: 'voucher', encryptedData: 'card' },
};

/**
 * Tells the sale from the after-sale. The match includes the slash and the capital, so
 * `/AfterSale/` does not count as `/Sale/`.
 */
const isInSale = (route: Route) => / \/(Sale|Hub)\//.test(route);

/** A refusal that has changed nothing, with its record where the app looks for it. */
function refusal(route: Route, status: 400 | 404) {
  // The wording of a message is left open; that it is a string is all that is checked.
  const message = expect.any(String);
  const error = { code: status, message };
  const as = (sent: number, data: object) => ({ status: sent, data, isUnchanged: true });

  // Must come before the voucher and payment rules. An unknown booking on the sale's `addvoucher`
  // gives 404, while a bad body on the same route gives 200 with an error inside. On the
  // after-sale's `addvoucher` both give 200.
  if (status === 404 && isInSale(route)) return as(404, { error });
  if (route.endsWith('/addvoucher')) return as(200, { error });
  // Fits `makePayment`, `makeApplePayment` and `makeTokenPayment`. Their error has a message and
  // no code.
  if (/make\w*Payment$/.test(route)) return as(200, { error: { message } });
  if (route.endsWith('/invoiceTest')) return as(400, { detail: message });
  // These three endings wrap the record in `error`; the remaining routes send it bare, with `code`
  // and `message` at the top.
  return as(status, /\/(booking|bookingWithoutRevert|confirm)$/.test(route) ? { error } : error);
}

/**
 * Builds a whole scene for one operation, since the good body may change the bookings for good.
 */
async function trial({ route, bearer: letters }: Operation) {
  const now = await scene();
  // A POST that has no entry in `BODIES` still sends an empty object; other methods send no body
  // at all.
  const given = BODIES[route] ?? (route.startsWith('POST') ? {} : undefined);
  // The number must suit the route: sale routes get the booking under way, the others get RETURN,
  // which is already sold.
  const own = isInSale(route) ? now.held.bookingNumber : 'RETURN';
  // Only the letter P asks for a public token. The other operations are called with the customer's
  // bearer, also those that might do without one.
  const bearer = letters === 'P' ? await now.publicToken() : CUSTOMER;

  async function ask(body: unknown, number = own) {
    // The booking number is filled in first, so the second pattern meets only another placeholder,
    // such as `{code}`, which becomes the voucher AVOIR20.
    const filled = route.replace('{bookingNumber}', number).replace(/\{\w+\}/, 'AVOIR20');
    // The state is read just before sending, so the comparison covers this one request and not the
    // steps that built the scene.
    const before = now.standIn.state();
    const { status, data } = await now.send(filled as Route, body, { bearer });
    return { status, data, isUnchanged: isDeepStrictEqual(now.standIn.state(), before) };
  }

  return { ...now, ask, good: typeof given === 'function' ? given(now) : given };
}

const all: Operation[] = Object.values(operations);
/**
 * The route comes first in each pair to fill the `%s` of the test's title.
 */
const named = (some: Operation[]) => some.map((each): [string, Operation] => [each.route, each]);

it.each(named(all.filter(({ route }) => BODIES[route])))(
  '%s refuses a body with a field missing or of a wrong kind, and takes the good one',
  async (_, operation) => {
    const { good, ask } = await trial(operation);
    // Tries four values for each field, so a body with two fields is refused eight times.
    // `undefined` stands for a missing field, 1.5 also catches fields that need a whole number,
    // and the other two are a list and an object of the wrong content. The same scene serves for
    // all of them because a refusal changes nothing.
    for (const field of Object.keys(good))
      for (const value of [undefined, 1.5, [null], {}])
        expect({ field, value, ...(await ask({ ...good, [field]: value })) }).toMatchObject(
          refusal(operation.route, 400),
        );

    // Comes last, because this request may change the state. It also proves that the refusals
    // above were due to the spoilt field and not to the rest of the body.
    const { status, data } = await ask(good);
    expect(status).toBeLessThan(300);
    // The status is not enough, as vouchers and payments report errors with 200. An answer without
    // data is accepted.
    expect(data ?? {}).not.toHaveProperty('error.message');
  },
);

// Abandoning a provisional booking never fails.
const aboutBookings = all.filter(({ route }) => /\{bookingNumber\}(?!\/provisional)/.test(route));

it.each(named(aboutBookings))("%s finds only the caller's booking", async (_, operation) => {
  const { good, ask, logIn } = await trial(operation);
  // The body is a good one, so the unknown number is the only reason left to refuse.
  expect(await ask(good, 'NOSUCH')).toMatchObject(refusal(operation.route, 404));

  // These ignore the caller's identity: they need an e-mail, reveal nothing, or accept any
  // customer's payment.
  if (operation.bearer === 'P' || operation.bearer === 'A') return;
  // The next request repeats the earlier bearer, number and body. Only the customer who is logged
  // in has changed, from Alice to Bruno, and Bruno must get the same answer as for a booking that
  // does not exist.
  await logIn('bruno@example.test');
  expect(await ask(good)).toMatchObject(refusal(operation.route, 404));
});

it.each<Route>([
  'POST /Token/ONEWAY/getTokenBookingByMail',
  'POST /Data/ONEWAY/pkPasses',
  'POST /Sale/ONEWAY/booking',
  'GET /Sale/ONEWAY/other@example.test/getTickets',
])('%s does not open with another e-mail', async route => {
  // The GET route carries the e-mail in its path, so it is sent without a body.
  const body = route.startsWith('POST') ? { email: 'other@example.test' } : undefined;
  expect((await traveller().send(route, body)).status).toBe(404);
});
