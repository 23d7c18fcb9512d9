import { aStation } from '#core/booking/testing/records';
import { Locale } from './locale';
import { Sale } from './sale';
import { startBuyer, type Buyer } from './sale/testing/startBuyer';
import { SearchHistory } from './searchHistory';

const historyOf = ({ select }: Buyer) => select(SearchHistory.selectors.searchHistorySelector);

it('keeps the three latest searches that differ, over a restart', async () => {
  const buyer = await startBuyer();
  const on = (day: number) =>
    buyer.trip('parisOuest', 'rennes', { outboundDate: `2026-05-${day}` });
  for (const day of [11, 12, 13, 12, 14]) await buyer.search(on(day));
  await buyer.request(Sale.actions.fetchJourneys, { params: on(15), saveInHistory: false });
  await buyer.restart();
  await buyer.search(on(12));

  expect(historyOf(buyer).map(item => item.formattedDate)).toEqual(['12/05', '14/05', '13/05']);
});

it('offers today for a day that has passed, and leaves out a station that has closed', async () => {
  const buyer = await startBuyer();
  const dates = { outboundDate: '2026-05-10', inboundDate: '2026-05-20' };
  const params = buyer.trip('parisOuest', 'rennes', dates);
  await buyer.search(params);
  await buyer.search({ ...params, destination: aStation() });

  jest.setSystemTime(new Date('2026-05-11T02:00:00+02:00'));
  buyer.dispatch(Locale.actions.setLocale('en-GB'));

  expect(historyOf(buyer)).toMatchObject([
    {
      key: '2026-05-10;2026-05-20;87990103;87991400',
      formattedDate: '10/05 - 20/05',
      inFutureOutboundDate: '2026-05-11',
      inFutureInboundDate: '2026-05-20',
    },
  ]);
});
