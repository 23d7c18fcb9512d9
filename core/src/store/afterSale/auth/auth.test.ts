import { SEED_CONTACT } from '@zenta/stand-in';
import { startCore } from '#core/testing/startCore';
import { startCustomer } from '#core/testing/startCustomer';
import { User } from '#core/store/user';
import { AfterSale } from '..';
import { resetAfterSaleBooking } from '../booking/state';

const { actions, selectors } = AfterSale;
const MINUTE = 60_000;
const email = SEED_CONTACT;

async function openOneWay() {
  const core = startCore();
  await core.request(actions.loginByBookingNumberAndEmail, { bookingNumber: 'ONEWAY', email });
  await core.settle();
  return core;
}

it('opens a booking by its number, and another by its link', async () => {
  const { request, select, settle } = await openOneWay();
  expect(select(selectors.bookingNumberSelector)).toBe('ONEWAY');

  await request(actions.loginByDeeplink, { encryptedData: 'enc+PETKID' });
  await settle();
  expect(select(selectors.bookingNumberSelector)).toBe('PETKID');
});

it.each([
  ['a group booking', 'GROUPS', 'CLIENT_ERROR', true],
  ['a resale that was not confirmed', 'NOCONF', 'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED', false],
  ['an unknown number', 'ZZZZZZ', 'CLIENT_ERROR', false],
])('reports why %s does not open', async (_, bookingNumber, failure, isGroup) => {
  const { request, select } = await openOneWay();

  const { error } = await request(actions.loginByBookingNumberAndEmail, { bookingNumber, email });

  expect([error?.content.message, select(selectors.authErrorSelector)]).toEqual([failure, failure]);
  expect(select(selectors.notAvailableForToOrGroupSelector)).toBe(isGroup);
  expect(select(selectors.tokenSelector)).toBeUndefined();
});

it('lets a request that comes during a refresh wait for the new token', async () => {
  const { request, dispatch, pass, settle, standIn } = await openOneWay();
  await pass(30 * MINUTE);
  standIn.play({ match: { path: '/Token/refreshToken' }, play: 'delay', ms: 1000 });

  dispatch(actions.fetchBooking('ONEWAY'));
  await settle();
  const later = request(actions.fetchBooking, 'ONEWAY');
  await pass(1000);

  expect((await later).data?.bookingNumber).toBe('ONEWAY');
});

it("does not let a slow refresh restore the previous booking's tokens", async () => {
  const { request, dispatch, pass, standIn } = await openOneWay();
  await pass(30 * MINUTE);
  standIn.play({ match: { path: '/Token/refreshToken' }, play: 'delay', ms: 1000 });

  dispatch(actions.fetchBooking('ONEWAY'));
  await request(actions.loginByDeeplink, { encryptedData: 'enc+PETKID' });
  await pass(1000);

  expect((await request(actions.fetchBooking, 'PETKID')).error).toBeUndefined();
});

it('drops a slow refresh when its booking is closed', async () => {
  const { dispatch, select, pass, standIn } = await openOneWay();
  await pass(30 * MINUTE);
  standIn.play({ match: { path: '/Token/refreshToken' }, play: 'delay', ms: 1000 });

  dispatch(actions.fetchBooking('ONEWAY'));
  dispatch(actions.resetAfterSale());
  await pass(2000);

  expect(select(selectors.tokenSelector)).toBeUndefined();
});

it.each<[string, (core: ReturnType<typeof startCore>) => Promise<unknown>]>([
  ['its refresh token has run out', ({ pass }) => pass(120 * MINUTE)],
  ['the back end has ended its session early', async ({ standIn }) => standIn.expire('booking')],
  [
    'the back end refuses its refresh token',
    ({ pass, standIn }) => {
      standIn.play({ match: { path: '/Token/refreshToken' }, play: 'unauthorized' });
      return pass(30 * MINUTE);
    },
  ],
  [
    'a refresh has failed for lack of a network',
    async ({ pass, request, standIn }) => {
      standIn.play({ match: { path: '/Token/refreshToken' }, play: 'cutBefore' });
      await pass(30 * MINUTE);
      expect((await request(actions.fetchTickets)).error).toBeDefined();
    },
  ],
])('logs in to the open booking again when %s', async (_, endSession) => {
  const core = await openOneWay();
  await endSession(core);

  expect((await core.request(actions.fetchTickets)).error).toBeUndefined();
});

it('does not repeat a login that the back end has refused', async () => {
  const { request, pass, standIn } = await openOneWay();
  await pass(120 * MINUTE);
  standIn.play({ match: { path: '*ByMail' }, play: 'status', status: 403, times: 0 });

  await request(actions.fetchTickets);
  await request(actions.fetchTickets);

  expect(standIn.faults()[0]?.uses).toBe(1);
});

it('asks for a new login once the refresh token has run out and no booking is open', async () => {
  const { dispatch, request, select, pass } = await openOneWay();
  dispatch(resetAfterSaleBooking());
  await pass(120 * MINUTE);

  const { error } = await request(actions.fetchBooking, 'ONEWAY');

  expect(error?.content.message).toBe('Unable to refresh token');
  expect(select(selectors.authErrorSelector)).toBe('Refresh token expired, please relog ');
});

it('opens a booking of the account by the cookies, also after they were renewed', async () => {
  const { request, pass } = await startCustomer({ rememberMe: true });
  await request(actions.loginByBookingNumberAndCrm, 'RETURN');

  for (const minutes of [0, 25, 25]) {
    await pass(minutes * MINUTE);
    expect((await request(actions.fetchBooking, 'RETURN')).data?.bookingNumber).toBe('RETURN');
  }
});

it("goes on with a customer's booking when the back end has ended the session", async () => {
  const { request, select, settle, standIn } = await startCustomer({ rememberMe: true });
  await request(actions.loginByBookingNumberAndCrm, 'RETURN');
  await request(actions.fetchBooking, 'RETURN');
  standIn.expire('customer');
  await request(User.actions.fetchBookings);
  await settle();
  expect(select(User.selectors.isAuthenticatedSelector)).toBeFalsy();

  expect(select(selectors.bookingNumberSelector)).toBe('RETURN');
  expect((await request(actions.fetchTickets)).error).toBeUndefined();
});

it('resends lost tickets, and treats only status 204 as success', async () => {
  const { request, standIn } = await openOneWay();
  const { data } = await request(actions.fetchBooking, 'ONEWAY');
  const lost = {
    email,
    origin: data?.outbound.departureStation.UICStationCode ?? '',
    destination: data?.outbound.arrivalStation.UICStationCode ?? '',
    departureDate: data?.outbound.serviceDate ?? '',
  };

  expect((await request(actions.resendTicket, lost)).error).toBeUndefined();
  expect(standIn.mails()).toContainEqual(expect.objectContaining({ to: email, code: 'ONEWAY' }));

  standIn.play({ match: { path: '*/resendticket' }, play: 'empty' });
  expect((await request(actions.resendTicket, lost)).error?.content.message).toBe('unknown');
});
