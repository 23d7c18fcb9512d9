import { SEED_CONTACT } from '@zenta/stand-in';
import { startCustomer } from '#core/testing/startCustomer';
import { User } from '.';

const { actions, selectors } = User;
const email = SEED_CONTACT;

it('keeps the bookings through a restart and a failed reload, but not the vouchers', async () => {
  const { request, select, restart, standIn } = await startCustomer({ rememberMe: true });
  await Promise.all([request(actions.fetchBookings), request(actions.fetchVouchers)]);
  expect(select(selectors.userVouchersSelector)).not.toHaveLength(0);

  await restart();
  standIn.setOffline(true);
  await request(actions.fetchBookings);

  expect(select(selectors.userBookingsErrorSelector)).toBe('NETWORK_ERROR');
  expect(select(selectors.upcomingBookingsSelector)).toHaveLength(3);
  expect(select(selectors.oldBookingsSelector)).toHaveLength(7);
  expect(select(selectors.userVouchersSelector)).toEqual([]);
});

it.each([
  ['stays logged in when only the token has ended', 1, undefined, 3],
  ['is logged out when a renewed token is refused too', 2, 'CLIENT_ERROR', 0],
])('a customer %s', async (_, times, failure, count) => {
  const { request, select, settle, standIn } = await startCustomer();
  await request(actions.fetchBookings);
  standIn.play({ match: { path: '/Crm/getBookings' }, play: 'unauthorized', times });

  expect((await request(actions.fetchBookings)).error?.content.message).toBe(failure);
  await settle();

  expect(select(selectors.wasDisconnectedSelector)).toBe(!!failure);
  expect(select(selectors.upcomingBookingsSelector)).toHaveLength(count);
});

it('a remembered customer stays logged in while the token cannot be renewed', async () => {
  const { request, select, settle, standIn } = await startCustomer({ rememberMe: true });
  await request(actions.fetchBookings);
  standIn.play({ match: { path: '/Crm/getBookings' }, play: 'unauthorized', times: 0 });
  standIn.play({ match: { path: '/Token/*' }, play: 'status', status: 503, times: 0 });

  expect((await request(actions.fetchBookings)).error).toBeDefined();
  await settle();

  expect(select(selectors.isAuthenticatedSelector)).toBe(true);
  expect(select(selectors.upcomingBookingsSelector)).toHaveLength(3);
});

it.each([
  ['ONEWAY', 'IMPORTED_UPCOMING_BOOKING', undefined],
  ['PASSED', 'IMPORTED_PAST_BOOKING', undefined],
  ['ZZZZZZ', 'BOOKING_NOT_FOUND', 2101],
  ['RETURN', 'BOOKING_ALREADY_LINKED', 2102],
  ['OTHERS', 'BOOKING_ALREADY_LINKED_TO_ANOTHER_ACCOUNT', 2103],
  ['CANCEL', 'BOOKING_CANCELED', 3036],
])('an import of %s ends with %s', async (booking, outcome, code) => {
  const { request, select } = await startCustomer();

  const { data, error } = await request(actions.importBooking, { booking, email });

  expect(data ?? error?.content.message).toBe(outcome);
  const stored = select(selectors.userBookingsErrorSelector);
  expect(typeof stored === 'object' ? stored.code : stored).toBe(code);
});

it('keeps an imported booking when an older list arrives late', async () => {
  const { dispatch, request, select, pass, settle, standIn } = await startCustomer();
  standIn.play({ match: { path: '/Crm/getBookings' }, play: 'delay', ms: 1000 });
  dispatch(actions.fetchBookings());
  await settle();
  await request(actions.importBooking, { booking: 'ONEWAY', email });
  await pass(1000);

  const numbers = select(selectors.upcomingBookingsSelector).map(_ => _.bookingReference);
  expect(numbers).toContain('ONEWAY');
});
