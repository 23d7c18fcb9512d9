import { Store } from '#core/index';
import { startCore } from '#core/testing/startCore';
import { ALICE } from '#core/testing/startCustomer';
import { startBuyer } from './sale/testing/startBuyer';

const { Sale, User } = Store;
const MINUTE = 60_000;

/** What a guest who buys, and then a customer, sees from minute to minute. */
async function runOnPhone(minutesAhead: number) {
  const clock = () => new Date(Date.now() - minutesAhead * MINUTE);
  const buyer = await startBuyer(startCore({ clock }));
  const { pass, request, select } = buyer;

  await buyer.reachCart();
  const holds = [];
  for (let minute = 0; minute < 16; minute++) {
    await pass(MINUTE);
    holds.push(select(Sale.selectors.bookingExpiryStatusSelector) ?? !!buyer.booking());
  }
  await pass(45 * MINUTE);
  const search = await buyer.search(buyer.trip('parisSud', 'marseille'));

  await request(User.actions.login, ALICE);
  const sessions = [];
  for (let minute = 0; minute < 21; minute++) {
    await pass(MINUTE);
    const isNearlyExpired = select(User.selectors.isSessionNearlyExpiredSelector);
    sessions.push([isNearlyExpired, select(User.selectors.expiryLogoutSelector)]);
  }

  await request(User.actions.login, { ...ALICE, rememberMe: true });
  await pass(20 * MINUTE);
  const bookings = await request(User.actions.fetchBookings);
  return { holds, search, sessions, bookings, statuses: buyer.standIn.log().map(_ => _.status) };
}

it.each([30, 10, -2, -180])(
  'a phone that is %i minutes ahead works like any other',
  async ahead => {
    const expected = await runOnPhone(0);
    expect(expected.statuses.filter(status => status !== 200)).toEqual([]);
    expect(expected.holds).toContain('nearlyExpired');

    expect(await runOnPhone(ahead)).toEqual(expected);
  },
);
