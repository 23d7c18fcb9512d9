import type { BookingRecord } from '#core/api/records';
import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { startCustomer } from '#core/testing/startCustomer';
import { openBooking } from './afterSale/testing/openBooking';
import { startBuyer, type Buyer } from './sale/testing/startBuyer';
import type { RootState } from './state';

const { AfterSale, Sale, SavedBookings, Stations, User } = Store;

const withoutStation = ({ outbound, ...booking }: BookingRecord) => ({
  ...booking,
  outbound: { ...outbound, segments: outbound.segments.map(s => ({ ...s, arrivalStation: null })) },
});

interface Reading {
  path: string;
  ask(buyer: Buyer): { type: string };
  slice(state: RootState): { status?: string; data?: unknown };
}

const account: Reading = {
  path: '*/getAccount',
  ask: () => User.actions.getAccountData(),
  slice: state => state.user.account,
};
const stations: Reading = {
  path: '*/GetStations',
  ask: () => Stations.actions.fetchStations(),
  slice: state => state.stations,
};
const booking: Reading = {
  path: '/AfterSale/*/booking',
  ask: () => AfterSale.actions.fetchBooking('RETURN'),
  slice: state => state.afterSale.booking,
};
const tickets: Reading = {
  path: '*/getTickets',
  ask: () => AfterSale.actions.fetchTickets(),
  slice: state => state.afterSale.tickets,
};
const paymentMethods: Reading = {
  path: '*/getpaymentmethods',
  ask: () => Sale.actions.fetchPaymentMethods(),
  slice: state => state.sale.paymentMethods,
};
const trains: Reading = {
  path: '*/journeysearch',
  ask: ({ trip }) =>
    Sale.actions.fetchJourneys({ params: trip('parisSud', 'marseille'), saveInHistory: false }),
  slice: ({ sale }) => ({ status: sale.journeySearch.status }),
};

it.each<[string, Reading, (good: BookingRecord) => unknown]>([
  ['an account without its e-mail', account, () => ({})],
  ['stations that are no list', stations, () => ({})],
  ['no stations at all', stations, () => undefined],
  ['a station without its code', stations, () => [{ name: 'Paris' }]],
  ['a booking without its passengers', booking, good => ({ ...good, passengers: undefined })],
  ['a booking without a journey', booking, good => ({ ...good, outbound: null, inbound: null })],
  [
    'a return without its trains',
    booking,
    good => ({ ...good, inbound: { ...good.inbound, segments: [] } }),
  ],
  ['a train without its station', booking, withoutStation],
  ['no tickets', tickets, () => ({})],
  ['payment methods that are no list', paymentMethods, () => ({})],
  ['a list with null in it', paymentMethods, () => [null]],
  ['a search result without its trains', trains, () => ({ outbound: [{ id: '6101' }] })],
])('fails on an ok response with %s, and keeps its data', async (_, reading, spoil) => {
  const buyer = await startBuyer(await startCustomer());
  const { dispatch, select, settle, standIn } = buyer;
  await buyer.reachCart();
  const body = spoil(await openBooking(buyer, 'RETURN'));
  dispatch(reading.ask(buyer));
  await settle();
  const { data, status } = select(reading.slice);
  const kept = select(state => state.savedBookings);

  standIn.play({ match: { path: reading.path }, play: 'status', status: 200, body });
  dispatch(reading.ask(buyer));
  await settle();

  expect([status, select(reading.slice).status]).toEqual(['success', 'error']);
  expect(select(reading.slice).data).toBe(data);
  expect(select(state => state.savedBookings)).toEqual(kept);
});

it('opens a booking of which only the return is left', async () => {
  const core = startCore();
  const whole = await openBooking(core, 'RETURN');
  const body = { ...whole, outbound: null };
  core.standIn.play({ match: { path: '*/booking' }, play: 'status', status: 200, body });
  await core.request(AfterSale.actions.fetchBooking, 'RETURN');

  const { direction, outbound, inbound } = core.select(AfterSale.selectors.cartRecapSelector);
  expect([direction, outbound, !!inbound]).toEqual(['inbound', undefined, true]);
  const { shareMessage } = core.select(AfterSale.selectors.bookingConfirmationInfos);
  expect(shareMessage).toContain(whole.inbound!.departureStation.name);
  const [kept] = core.select(SavedBookings.selectors.upcomingBookingsSelector);
  expect(kept?.bookingReference).toBe('RETURN');
});

it('finds trains when the prices of the days around hold null', async () => {
  const { search, select, standIn, trip } = await startBuyer();
  standIn.play({ match: { path: '*/Calendar/prices' }, play: 'status', status: 200, body: [null] });
  await search(trip('parisSud', 'marseille'));

  expect(select(Sale.selectors.journeySearchStatusSelector)).toBe('success');
});

it('shows the cart of a passenger who has no seat yet', async () => {
  const { booking: held, dispatch, reachCart, select } = await startBuyer();
  await reachCart();
  const { outbound, ...rest } = held()!;
  const segments = outbound.segments.map(segment => ({
    ...segment,
    seatMapPassengers: segment.seatMapPassengers.map(one => ({
      ...one,
      name: 'Solo',
      seat: undefined,
    })),
  }));
  dispatch(Sale.actions.updatedBookingSeats({ ...rest, outbound: { ...outbound, segments } }));

  expect(select(Sale.selectors.cartRecapSelector).totalPrices.total).toBe(rest.price);
  const { passengers } = select(Sale.selectors.seatMapParametersSelector('outbound', 0))!;
  expect(passengers.map(({ seat, itemRef }) => [seat, !!itemRef])).toEqual([[undefined, true]]);
});

it.each([
  ['train', withoutStation],
  [
    'journey',
    (good: BookingRecord) => ({ ...good, outbound: { segments: good.outbound.segments } }),
  ],
])(
  'hides a stored booking whose %s lacks a station, until a refresh repairs it',
  async (_, spoil) => {
    const core = startCore();
    const listed = () =>
      core
        .select(SavedBookings.selectors.upcomingBookingsSelector)
        .map(one => one.bookingReference);
    await openBooking(core, 'RETURN');
    const good = await openBooking(core, 'TODAY1');
    await core.request(AfterSale.actions.fetchTickets);
    core.dispatch(SavedBookings.actions.saveSaleBooking(spoil(good) as unknown as BookingRecord));
    await core.restart();

    expect(listed()).toEqual(['RETURN']);
    expect(core.select(SavedBookings.selectors.nextDepartureTripSelector)).not.toBeNull();

    core.dispatch(SavedBookings.actions.refreshUpcomingBookingsNonCrm());
    await core.settle();
    expect(listed()).toEqual(['TODAY1', 'RETURN']);
  },
);

it('completes at a start what an earlier version has stored with null', async () => {
  const core = await startCustomer({ rememberMe: true });
  await openBooking(core, 'RETURN');
  await core.request(AfterSale.actions.fetchTickets);
  await core.request(User.actions.fetchBookings);
  core.dispatch(Stations.actions.fetchStations());
  await core.settle();
  await core.restart();

  const field = /"(synonyms|originSynonyms|discountCards|billetText|postalCode)":/;
  for (const [key, text] of core.storage.items)
    core.storage.items.set(
      key,
      text.replace(RegExp(`${field.source}(\\[[^\\]]*\\]|"[^"]*")`, 'g'), '"$1":null'),
    );
  await core.restart();

  const restored = core.select(({ stations, user, savedBookings }) =>
    JSON.stringify([stations, user, savedBookings]),
  );
  const values = restored.match(RegExp(`${field.source}..`, 'g'));
  expect([...new Set(values)].sort()).toEqual([
    '"billetText":""',
    '"discountCards":[]',
    '"originSynonyms":[]',
    '"postalCode":""',
    '"synonyms":[]',
  ]);
});
