import { Store, Utils } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { openBooking } from './afterSale/testing/openBooking';
import { resumed } from './resume';
import { startBuyer } from './sale/testing/startBuyer';

const { selectors: kept } = Store.SavedBookings;
const { journeySearchBestPricesByDirectionSelector: bestPrices } = Store.Sale.selectors;

it.each([
  ['into a new year', '2026-12-31T22:40Z', ['12-30', '12-31', '01-01', '01-02', '01-03']],
  ['into a Sunday', '2027-03-20T22:40Z', ['03-19', '03-20', '03-21', '03-22', '03-23']],
  ['into summer time', '2027-03-28T00:30Z', ['03-26', '03-27', '03-28', '03-29', '03-30']],
  ['through the longest day', '2027-10-30T22:30Z', ['10-29', '10-30', '10-31', '11-01', '11-02']],
  ['through a leap day', '2028-02-29T04:10Z', ['02-27', '02-28', '02-29', '03-01', '03-02']],
])('an app that stays open %s knows the day', async (_, openedAt, days) => {
  const core = startCore({ now: openedAt });
  const buyer = await startBuyer(core);
  await openBooking(core, 'TODAY1'); // leaves 90 minutes after the start
  await core.pass(30 * 60_000);

  await buyer.search(
    buyer.trip('parisSud', 'marseille', { outboundDate: Utils.date.getTodayFormatted() }),
  );

  expect(buyer.trains()).toHaveLength(8);
  const prices = Object.values(core.select(bestPrices('outbound')));
  expect(prices.map(({ date }) => date.slice(5))).toEqual(days);
  expect(core.select(kept.nextDepartureTripSelector)?.bookingReference).toBe('TODAY1');
  expect(core.select(kept.upcomingBookingsSelector)).toHaveLength(1);
});

it('a booking that stays open knows that its train has left, and that the trip is over', async () => {
  const core = startCore();
  await openBooking(core, 'TODAY1');
  const { getServiceInfoSummaryByDirectionSelector, bookingRulesSelector } =
    Store.AfterSale.selectors;
  const at = (time: string) => {
    jest.setSystemTime(new Date(time));
    core.dispatch(resumed());
    const summary = core.select(getServiceInfoSummaryByDirectionSelector('outbound'));
    return [summary?.delayEventSummary?.when, core.select(bookingRulesSelector).isPassed];
  };

  expect(at('2026-05-04T09:30:00+02:00')).toEqual(['departure', false]);
  expect(at('2026-05-04T10:00:00+02:00')).toEqual(['arrival', false]);
  expect(at('2026-05-05T08:00:00+02:00')).toEqual(['arrival', true]);
});
