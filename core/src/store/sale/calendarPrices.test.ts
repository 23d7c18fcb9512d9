import { network } from '#core/assets/network';
import type { CalendarPricesParams } from '#core/store/common/calendarPrices';
import { Sale } from '.';
import { fetchedCalendarPrices, fetchedCalendarPromoMessages } from './calendarPrices';
import { failureIn, startBuyer, type Buyer } from './testing/startBuyer';
import { stateAfter } from './testing/states';

const { actions, selectors } = Sale;
const PRICES = { path: '*/Calendar/prices' };

const june: CalendarPricesParams = {
  origin: network.codes.parisSud,
  destination: network.codes.marseille,
  passengers: [{ type: 'A' }],
  nbAnimal: 0,
  direction: 'outbound',
  begin: '2026-06-01',
  end: '2026-06-30',
};
const july = { ...june, begin: '2026-07-01', end: '2026-07-31' };
const forTwo = { ...july, passengers: [{ type: 'A' as const }, { type: 'C' as const }] };

const daysOf = ({ select }: Buyer, params: CalendarPricesParams) =>
  Object.keys(select(selectors.calendarPricesDataByParamsSelector(params))).length;

it('adds up the months of one search in any order, with or without a count of babies', async () => {
  const buyer = await startBuyer();
  buyer.standIn.play({ match: PRICES, play: 'delay', ms: 1000 });
  buyer.dispatch(actions.fetchCalendarPrices(june));
  buyer.dispatch(actions.fetchCalendarPrices({ nbBabies: 0, ...july }));
  await buyer.pass(1000);
  expect(daysOf(buyer, { ...june, end: '2027-10-31' })).toBe(61);
  expect(daysOf(buyer, { ...june, nbBabies: 1 })).toBe(0);

  buyer.dispatch(actions.fetchCalendarPrices(forTwo));
  await buyer.settle();
  expect([daysOf(buyer, june), daysOf(buyer, forTwo)]).toEqual([0, 31]);
});

it('drops a late response to an abandoned search', async () => {
  const buyer = await startBuyer();
  buyer.standIn.play({ match: PRICES, play: 'delay', ms: 1000 });
  buyer.dispatch(actions.fetchCalendarPrices(june));
  buyer.dispatch(actions.fetchCalendarPrices(forTwo));
  await buyer.pass(1000);

  expect([daysOf(buyer, june), daysOf(buyer, forTwo)]).toEqual([0, 31]);
  expect(buyer.select(selectors.calendarPricesStatusSelector)).toBe('success');
});

it.each<[string, Partial<CalendarPricesParams>, object[]]>([
  [
    'each month that the days touch',
    { begin: '2026-05-31', end: '2026-07-01' },
    ['05', '06', '07'].map(month => ({ outboundTravelDate: `2026-${month}-01` })),
  ],
  ['the way back', { direction: 'inbound' }, [{ inboundTravelDate: '2026-06-01' }]],
  ['no single day', { begin: '2026-06-30' }, []],
])('asks for the message of %s', async (_, change, dates) => {
  const { dispatch, sent, settle } = await startBuyer();
  dispatch(actions.fetchCalendarPrices({ ...june, ...change }));
  await settle();

  expect(sent('/cms').map(({ query }) => query)).toEqual(
    dates.map(date => ({ ...date, daysOfStay: '31', 'block[0]': 'PROMO_MESSAGE_CALENDAR' })),
  );
});

it('shows the message of a month only when it has a priced day in promotion', () => {
  const state = stateAfter(
    actions.fetchCalendarPrices(june),
    fetchedCalendarPrices(june, [
      { date: '2026-06-10', price: 0, isPromo: true, isBestPrice: true },
      { date: '2026-07-10', price: null, isPromo: true, isBestPrice: false },
      { date: '2026-08-10', price: 19, isPromo: false, isBestPrice: false },
    ]),
    ...['2026-06', '2026-07', '2026-08'].map(month => fetchedCalendarPromoMessages(month, '-20 %')),
  );
  expect(selectors.calendarPromoMessagesSelector(state)).toEqual({ '2026-06': '-20 %' });
});

it('prices every pair of days, and keeps the table when the next one fails', async () => {
  const { request, select, standIn } = await startBuyer();
  const { origin, destination, passengers } = june;
  const query = {
    origin,
    destination,
    passengers,
    outboundBeginDate: '2026-06-01',
    outboundEndDate: '2026-06-05',
    inboundBeginDate: '2026-06-11',
    inboundEndDate: '2026-06-15',
  };
  await request(actions.fetchCalendarPivotPrices, query);
  standIn.setOffline(true);

  expect(failureIn(await request(actions.fetchCalendarPivotPrices, query))).toBe('NETWORK_ERROR');
  expect(select(selectors.calendarPivotPricesDataSelector)).toHaveLength(25);
  expect(select(selectors.hasServerErrorSelector)).toBe(false);
});
