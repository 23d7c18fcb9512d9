import { type APITypes, i18n } from '@zenta/core';
import { type EmptyResults, emptyResultsOf } from './emptyResults';
import { exchangePriceLabel, type ExchangeTerms } from './exchangePrice';
import { stripOf } from './stripDays';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-03T23:30:00Z') }));
afterEach(() => jest.useRealTimers());

it.each<[string, APITypes.Direction, number, string, (number | null | 'x')[], boolean]>([
  ['today in Paris', 'outbound', 4, '2026-05-04', ['x', 'x', 0, null, 25], true],
  ['tomorrow', 'outbound', 5, '2026-05-05', ['x', 19, 0, null, 25], false],
  ['a return on the outbound day', 'inbound', 7, '2026-05-07', ['x', 'x', 0, null, 25], true],
  [
    'a return after an outbound in the past',
    'inbound',
    5,
    '2026-05-01',
    ['x', 19, 0, null, 25],
    false,
  ],
])('offers the days around %s', (_, direction, middle, outboundDate, prices, previousDisabled) => {
  const bestPrices = [9, 19, 0, undefined, 25].map((price, index) => {
    const date = `2026-05-0${middle - 2 + index}`;
    return [date, { date, price }];
  });
  const trip = { direction, params: { outboundDate } };
  const strip = stripOf(Object.fromEntries(bestPrices), trip, '2026-05-04');

  expect(Object.values(strip.days).map(day => day.price ?? (day.disabled ? 'x' : null))).toEqual(
    prices,
  );
  expect(strip.previousDisabled).toBe(previousDisabled);
});

const monday = { label: 'Lundi', date: '2026-05-11' };

it.each<[string, typeof monday | null, Partial<EmptyResults>]>([
  ['KELM_UFR_VC', monday, { title: 'Title' }],
  ['GV_UFR_ACC', null, { title: 'Title' }],
  ['NO_RESULTS', null, { modifyButton: 'filled' }],
  ['NO_RESULTS', monday, { nextDeparture: monday, modifyButton: 'outlined' }],
  ['OTHER', monday, { nextDeparture: monday, modifyButton: 'outlined' }],
  ['OUT_OF_SALES', null, {}],
  ['OUT_OF_SALES_AR', null, { canBookOutboundOnly: true, modifyButton: 'outlined' }],
])('shows the empty state of the block %s with the next departure %j', (name, next, expected) => {
  const empty = emptyResultsOf([{ name, title: 'Title', content: 'Text' }], next);
  const shown = Object.entries({ ...empty, picture: undefined }).filter(([, value]) => value);
  expect(Object.fromEntries(shown)).toEqual({ html: 'Text', ...expected });
});

it('lets only the first block replace the journeys', () => {
  const blocks = ['OTHER', 'NO_RESULTS'].map(name => ({ name, title: '', content: '' }));
  expect(emptyResultsOf(blocks, null)).toBeUndefined();
});

const { t } = i18n();
const { fullExchangePrice, flexExchangePrice } = t('common.modal.ticketExchange');
const free = {
  messageResult: 'Free',
  circulationStartDate: '2026-05-10',
  circulationEndDate: '2026-05-20',
};
const inherited = [{ ...free, herited: true }, free];

it.each<[string, ExchangeTerms, string]>([
  ['with the flexibility option', { hasSearchedWithFlex: true }, flexExchangePrice],
  ['on the last day of special terms', { rebookOverrides: [free] }, 'Free'],
  [
    'after special terms',
    { rebookOverrides: [{ ...free, circulationEndDate: '2026-05-19' }] },
    fullExchangePrice,
  ],
  [
    'past terms without a message',
    { rebookOverrides: [{ ...free, messageResult: '' }, free] },
    'Free',
  ],
  ['under inherited terms', { rebookOverrides: inherited }, fullExchangePrice],
  [
    'of both journeys under inherited terms',
    { rebookOverrides: inherited, isOutboundAndInboundExchangeTunnel: true },
    'Free',
  ],
])('names the price of an exchange %s', (_, terms, label) => {
  expect(exchangePriceLabel(t, terms, '2026-05-20')).toBe(label);
});
