import type { Direction } from '#core/api/records';
import type { TicketPathRules } from '#core/booking/afterSale/path/steps';
import { Store } from '#core/index';
import { failureIn } from '#core/store/sale/testing/startBuyer';
import { startCore } from '#core/testing/startCore';
import { fetchedBooking } from '../booking/state';
import { openBooking } from '../testing/openBooking';
import { startTraveller } from '../testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

const both = { requiresOutboundExchange: true, requiresInboundExchange: true };
const BOUNDS = [
  'outboundDate',
  'inboundDate',
  'outboundArrivalTimestamp',
  'inboundDepartureTimestamp',
];

it.each<[string, string, TicketPathRules, Direction, string[]]>([
  [
    'the outbound alone',
    'RETURN',
    { requiresOutboundExchange: true },
    'outbound',
    ['outboundDate', 'outboundArrivalTimestamp', 'inboundDepartureTimestamp'],
  ],
  ['the inbound of both', 'RETURN', both, 'inbound', ['inboundDate', 'outboundArrivalTimestamp']],
  [
    'the inbound after a cancelled outbound',
    'ONLYIN',
    { requiresInboundExchange: true },
    'inbound',
    ['inboundDate'],
  ],
])(
  'limits the search for %s by the trains that stay',
  async (_, number, rules, direction, bounds) => {
    const { begin, search, sent, opened } = await startTraveller(number);
    await begin(rules);

    const trains = await search(direction);

    const { body } = sent('/journeysearch')[0]!;
    expect(BOUNDS.filter(name => name in body)).toEqual(bounds);
    expect(body.origin).toBe(opened[direction]?.departureStation.UICStationCode);
    expect(trains.length).toBeGreaterThan(1);
  },
);

it('prices the days around both journeys, and shows the trains even without', async () => {
  const { search, select, standIn } = await startTraveller('RETURN');
  const days = (direction: Direction) =>
    Object.values(select(selectors.journeySearchBestPricesByDirectionSelector(direction)));

  await search('outbound');
  expect([days('outbound'), days('inbound')].map(({ length }) => length)).toEqual([5, 5]);

  standIn.play({ match: { path: '*/Calendar/prices' }, play: 'silence', times: 0 });
  expect(await search('outbound')).not.toHaveLength(0);
  expect(days('outbound').map(({ price }) => price)).toEqual(Array(5).fill(undefined));
});

it('lets a refunded return limit no exchange of the outbound', async () => {
  const { begin, request, search, select, sent, opened } = await startTraveller('RETURN');
  const segments = opened.inbound!.segments.map(({ serviceIdentifier }) => serviceIdentifier);
  await request(actions.cancelJourneysBooking, { segments });
  await begin({ requiresOutboundExchange: true });

  await search('outbound');

  expect(sent('/journeysearch')[0]?.body).not.toHaveProperty('inboundDepartureTimestamp');
  expect(select(selectors.currentSearchSelector)?.inboundDate).toBeUndefined();
});

it("takes the return's day from the outbound step of one exchange only, and never before it", async () => {
  const { begin, dispatch, search, select, opened } = await startTraveller('RETURN');
  const dayBack = () => select(selectors.bookingParamsSelector)('inbound')?.inboundDate;

  await begin(both);
  await search('outbound', { inboundDate: '2026-06-02' });
  expect(dayBack()).toBe('2026-06-02');
  await search('outbound', { inboundDate: '2026-05-06' });
  expect(dayBack()).toBe(opened.outbound.serviceDate);

  // The change has run out, and the next one begins.
  dispatch(actions.resetNavigation());
  await begin(both);
  expect(dayBack()).toBe(opened.inbound?.serviceDate);
});

it('shows the newest search only, even if the first one of the page ends later', async () => {
  const { dispatch, pass, select, standIn } = await startTraveller('ONEWAY');
  const booked = select(selectors.bookingParamsSelector)('outbound')!;
  standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 5000 });

  dispatch(actions.fetchBookingJourneys({ direction: 'outbound' }));
  dispatch(actions.fetchJourneys({ ...booked, outboundDate: '2026-05-20' }, 'outbound'));
  await pass(6000);

  expect(select(selectors.journeySearchServicesSelector).outbound[0]?.serviceDate).toBe(
    '2026-05-20',
  );
});

it('searches another day, with its days shown while they load, and goes on after a failure', async () => {
  const { dispatch, select, settle, standIn } = await startTraveller('ONEWAY');
  const params = {
    ...select(selectors.bookingParamsSelector)('outbound')!,
    outboundDate: '2026-05-20',
  };

  standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 500 });
  dispatch(actions.fetchJourneys(params, 'outbound'));
  await settle();
  expect(select(selectors.hasServerErrorSelector)).toBe(true);

  dispatch(actions.fetchJourneys({ ...params, bestPricesDaysAmplitude: 3 }, 'outbound'));
  expect(
    Object.keys(select(selectors.journeySearchBestPricesByDirectionSelector('outbound'))),
  ).toHaveLength(7);
  await settle();

  expect(select(selectors.hasServerErrorSelector)).toBe(false);
  expect(select(selectors.journeySearchServicesSelector).outbound[0]?.serviceDate).toBe(
    '2026-05-20',
  );
});

it("asks for the promoted offer of the inbound by that journey's own day and stations", async () => {
  const { search, sent, opened } = await startTraveller('RETURN');

  await search('inbound');

  expect(sent('/cms')[0]?.query).toMatchObject({
    'block[0]': 'RESULT_VIRELO',
    outboundTravelDate: opened.inbound?.serviceDate,
    origin: opened.inbound?.departureStation.UICStationCode,
  });
});

it('cannot search without the list of stations', async () => {
  const core = startCore();
  await openBooking(core, 'ONEWAY');

  const result = await core.request(actions.fetchBookingJourneys, { direction: 'outbound' });

  expect(failureIn(result)).toBe('CLIENT_ERROR');
  expect(core.select(selectors.journeySearchStatusSelector)).toBe('error');
});

it('adds up the prices of several months', async () => {
  const { dispatch, select, settle, opened } = await startTraveller('ONEWAY');
  const month = (begin: string, end: string) => ({
    direction: 'outbound' as const,
    origin: opened.outbound.departureStation.UICStationCode,
    destination: opened.outbound.arrivalStation.UICStationCode,
    passengers: opened.passengers,
    bookingNumber: '',
    begin,
    end,
  });
  const june = month('2026-06-01', '2026-06-30');

  dispatch(actions.fetchCalendarPrices(june));
  dispatch(actions.fetchCalendarPrices(month('2026-07-01', '2026-07-31')));
  await settle();

  expect(Object.keys(select(selectors.calendarPricesDataByParamsSelector(june)))).toHaveLength(61);
  expect(
    select(selectors.calendarPricesDataByParamsSelector({ ...june, direction: 'inbound' })),
  ).toEqual({});
});

it.each<[string, TicketPathRules, boolean]>([
  ['with the outbound', both, true],
  ['alone', { requiresInboundExchange: true }, false],
])('prices an inbound with an inherited override, exchanged %s', async (_, rules, herited) => {
  const { begin, dispatch, exchange, opened, sent } = await startTraveller('RETURN');
  const days = { circulationStartDate: '2026-05-04', circulationEndDate: '2026-06-30' };
  const rebookOverrides = [{ herited: true, maintainPrice: true, ...days }];
  dispatch(fetchedBooking({ ...opened, inbound: { ...opened.inbound!, rebookOverrides } }));
  await begin(rules);

  await exchange('inbound');

  const lastRequests = ['/journeysearch', '/prices', '/rebook'].map(path => sent(path).at(-1));
  expect(lastRequests.map(last => last?.body.herited)).toEqual([herited, herited, herited]);
});
