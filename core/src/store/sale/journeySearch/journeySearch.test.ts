import { network } from '#core/assets/network';
import { User } from '#core/store/user';
import { startCustomer } from '#core/testing/startCustomer';
import { Sale } from '..';
import { failureIn, newCard, startBuyer, type Buyer, type Place } from '../testing/startBuyer';
import type { JourneySearchParams } from './state';

const { actions, selectors } = Sale;
const { codes } = network;

const pricesOf = ({ select }: Buyer, direction: 'outbound' | 'inbound') =>
  Object.values(select(selectors.journeySearchBestPricesByDirectionSelector(direction)));

it('finds the trains of a return trip, and the prices of the days around both dates', async () => {
  const buyer = await startBuyer();
  const appOnly = { bestPricesDaysAmplitude: 1, target: 'results', isComparePrices: true };
  await buyer.search(
    buyer.trip('parisSud', 'marseille', { inboundDate: '2026-06-01', ...appOnly }),
  );

  expect([buyer.trains('outbound').length, buyer.trains('inbound').length]).toEqual([8, 8]);
  expect(pricesOf(buyer, 'inbound').map(({ date, price }) => [date, price! > 0])).toEqual([
    ['2026-05-31', true],
    ['2026-06-01', true],
    ['2026-06-02', true],
  ]);

  const stations = { origin: codes.parisSud, destination: codes.marseille };
  expect(buyer.sent('/journeysearch')[0]?.body).toEqual({
    ...stations,
    outboundDate: '2026-05-20',
    inboundDate: '2026-06-01',
    passengers: [{ type: 'A' }],
  });
  expect(buyer.sent('/Calendar/prices').map(({ body }) => body)).toMatchObject([
    { ...stations, direction: 'outbound', nbAnimal: 0 },
    { ...stations, direction: 'inbound' },
  ]);
});

it('finds trains even when the prices of nearby days never come', async () => {
  const buyer = await startBuyer();
  buyer.standIn.play({ match: { path: '*/Calendar/prices' }, play: 'silence' });

  expect(failureIn(await buyer.search(buyer.trip('parisSud', 'marseille')))).toBeUndefined();
  expect(buyer.trains()).toHaveLength(8);
  expect(pricesOf(buyer, 'outbound')).toEqual(
    [18, 19, 20, 21, 22].map(day => ({ date: `2026-05-${day}` })),
  );
});

it('keeps the last search when the next one fails', async () => {
  const buyer = await startBuyer();
  const first = buyer.trip('parisSud', 'marseille', { inboundDate: '2026-05-22' });
  await buyer.search(first);
  buyer.standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 503 });

  expect(failureIn(await buyer.search(buyer.trip('parisOuest', 'rennes')))).toBe('SERVER_ERROR');
  expect(buyer.select(selectors.hasServerErrorSelector)).toBe(true);
  expect(buyer.select(selectors.journeySearchParamsSelector)).toEqual(first);
  expect([buyer.trains('outbound').length, buyer.trains('inbound').length]).toEqual([8, 0]);
});

it('finds no trains in a response whose lists are null', async () => {
  const { search, select, standIn, trains, trip } = await startBuyer();
  const body = { outbound: null, inbound: null };
  standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 200, body });
  await search(trip('parisSud', 'marseille', { inboundDate: '2026-05-22' }));

  expect([trains('outbound'), trains('inbound')]).toEqual([[], []]);
  expect(select(selectors.hasVedereviroDirectSelector('inbound'))).toBe(false);
});

it('reports a day that does not exist as a failed search', async () => {
  const { search, trip } = await startBuyer();
  const result = await search(trip('parisSud', 'marseille', { outboundDate: '2026-02-31' }));
  expect(failureIn(result)).toBe('CLIENT_ERROR');
});

it('shows the newest search only, even if the previous response arrives later', async () => {
  const buyer = await startBuyer();
  const overtaken = jest.fn();
  buyer.standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 5000 });
  buyer.dispatch(actions.fetchJourneys({ params: buyer.trip('parisSud', 'marseille') }, overtaken));
  await buyer.search(buyer.trip('parisOuest', 'rennes'));
  await buyer.pass(5000);

  expect(buyer.trains()[0]?.arrivalStation.UICStationCode).toBe(codes.rennes);
  expect(overtaken).not.toHaveBeenCalled();
});

it('searches as the customer, and as a guest once the session has run out', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const buyer = await startBuyer(await startCustomer({ rememberMe: true }));
  const params = buyer.trip('parisSud', 'marseille', { email: 'alice@example.test' });
  await buyer.search(params);
  expect(buyer.bearersOf('/Calendar/prices')).toEqual(['C']);
  expect(buyer.bearersOf('/Data/cms')).toEqual(['P']);

  jest.setSystemTime(new Date('2027-05-04'));
  expect(failureIn(await buyer.search({ ...params, outboundDate: '2027-05-20' }))).toBeUndefined();
  const bearers = buyer.bearersOf('/journeysearch');
  expect([bearers[0], bearers.at(-1)]).toEqual(['C', 'P']);
});

it.each([true, false])(
  'searches and pays as a guest when the back end has ended the session early (remembered: %s)',
  async rememberMe => {
    const buyer = await startBuyer(await startCustomer({ rememberMe }));
    await buyer.reachCart();
    buyer.standIn.expire('customer');
    expect(failureIn(await buyer.request(actions.makePayment, newCard()))).toBeUndefined();

    const next = await startBuyer(await startCustomer({ rememberMe }));
    next.standIn.expire('customer');
    expect(failureIn(await next.search(next.trip('parisSud', 'marseille')))).toBeUndefined();
    expect(next.bearersOf('/journeysearch').at(-1)).toBe('P');
  },
);

it('forgets the e-mail of the search at a logout', async () => {
  const buyer = await startBuyer(await startCustomer());
  await buyer.reachCart({ email: 'alice@example.test' });
  await buyer.request(User.actions.logout);

  expect(buyer.select(selectors.journeySearchParamsSelector)?.email).toBeUndefined();
  expect(buyer.select(selectors.bookingIsResetSelector)).toBe(true);
});

it('has a card for the promoted offer in each direction, on its line only', async () => {
  const buyer = await startBuyer();
  const cardOf = (direction: 'outbound' | 'inbound') =>
    buyer.select(selectors.vireloCmsDataSelector(direction));
  await buyer.search(buyer.trip('parisSud', 'barcelona', { inboundDate: '2026-05-22' }));

  const filled = expect.stringMatching(/./);
  expect(cardOf('inbound')).toMatchObject({
    title: filled,
    modalTitle: filled,
    modalImgUrl: filled,
  });
  expect(buyer.sent('/cms')[3]?.query).toEqual({
    'block[0]': 'RESULT_VIRELO',
    outboundTravelDate: '2026-05-22',
    origin: codes.barcelona,
    destination: codes.parisSud,
    daysOfStay: '1',
  });

  await buyer.search(buyer.trip('parisSud', 'marseille'));
  expect(cardOf('outbound')).toBeUndefined();
  expect(buyer.sent('/cms')).toHaveLength(7);
});

it('for a same-day return, offers only the trains that leave after the outbound arrives', async () => {
  const buyer = await startBuyer();
  const departuresBack = () =>
    buyer.trains('inbound').map(({ departureStation }) => departureStation.departureTimestamp);
  await buyer.search(buyer.trip('parisSud', 'marseille', { inboundDate: '2026-05-20' }));
  const all = departuresBack();

  const train = buyer.trains()[0]!;
  const arrivalStation = { ...train.arrivalStation, arrivalTimestamp: all[2] };
  buyer.dispatch(actions.selectService('outbound', { ...train, arrivalStation }));
  expect(departuresBack()).toEqual(all.slice(3));
});

it.each([
  ['far ahead', '2026-05-20', '2026-06-10', '2026-05-15', '2026-06-05'],
  ['close to today', '2026-05-06', '2026-05-24', '2026-05-04', '2026-05-19'],
  ['close to each other', '2026-05-20', '2026-05-22', '2026-05-15', '2026-05-20'],
])('steps back from dates %s', async (_, outboundDate, inboundDate, outbound, inbound) => {
  const { dispatch, select, trip } = await startBuyer();
  dispatch(actions.setJourneyParams(trip('parisSud', 'marseille', { outboundDate, inboundDate })));

  expect(select(selectors.journeySearchPreviousDateSelector('outbound'))).toBe(outbound);
  expect(select(selectors.journeySearchPreviousDateSelector('inbound'))).toBe(inbound);

  dispatch(actions.bookOneWayTicket());
  expect(select(selectors.journeySearchNextDateSelector('inbound'))).toBeUndefined();
});

it('keeps the searched day in the middle when the back end leaves out days', async () => {
  const { search, select, standIn, trip } = await startBuyer();
  const body = [{ date: '2026-05-21', price: 19, isBestPrice: true, isPromo: false }];
  standIn.play({ match: { path: '*/Calendar/prices' }, play: 'status', status: 200, body });
  await search(trip('parisSud', 'marseille'));

  const days = select(selectors.journeySearchBestPricesByDirectionSelector('outbound'));
  expect(Object.values(days).map(({ date, price }) => [date, price])).toEqual([
    ['2026-05-18', undefined],
    ['2026-05-19', undefined],
    ['2026-05-20', undefined],
    ['2026-05-21', 19],
    ['2026-05-22', undefined],
  ]);
  expect(select(selectors.journeySearchNextDateSelector('outbound'))).toBe('2026-05-25');
});

const soldier = { type: 'A' as const, discountCards: [{ code: 'C01' }] };
const inWheelchair = { type: 'A' as const, disabilityType: 'WH' as const };

it.each<[Place, Place, Partial<JourneySearchParams>, string, string]>([
  ['avignon', 'marseille', {}, '', ''],
  [
    'parisEst',
    'dijon',
    {},
    'alerte ODV',
    'connection, ResaleDirect, ResaleStandard, +recherche, alerte ODV',
  ],
  [
    'perpignan',
    'barcelona',
    { isComparePrices: true, passengers: [soldier, inWheelchair] },
    'dates flexible, militaire, mobilite reduite, Virelo',
    'Virelo',
  ],
])('names a search from %s to %s for analytics', async (from, to, change, ofSearch, ofList) => {
  const { search, select, trip } = await startBuyer();
  await search(trip(from, to, change));

  expect([
    select(selectors.journeySearchTrackingSearchODVariantSelector('outbound')),
    select(selectors.journeySearchTrackingViewItemListVariantByDirectionSelector('outbound')),
  ]).toEqual([ofSearch, ofList]);
});
