import { AfterSale } from '#core/store/afterSale';
import { openBooking } from '#core/store/afterSale/testing/openBooking';
import { resumed } from '#core/store/resume';
import { Sale } from '#core/store/sale';
import { startBuyer } from '#core/store/sale/testing/startBuyer';
import { SavedBookings } from '#core/store/savedBookings';
import { SavedInputs } from '#core/store/savedInputs';
import { startCore } from '#core/testing/startCore';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { User } from '..';

const { actions, selectors } = User;
const BRUNO = { ...ALICE, email: 'bruno@example.test' };
const SECOND = 1000;

type Core = ReturnType<typeof startCore>;

/** The next customer logs in and saves a change, which sends the whole account that the app holds. */
async function letBrunoSave(core: Core) {
  const loggingIn = core.request(actions.login, BRUNO);
  await core.pass(40 * SECOND);
  const { data } = await loggingIn;
  const saving = core.request(actions.updateFavouriteOrigin, { favouriteOrigin: 'Dijon' });
  await core.pass(0);

  const onBackEnd = ({ email }: typeof ALICE) => {
    const account = core.standIn.state().accounts.get(email)?.document;
    return [account?.firstName, account?.favouriteOrigin];
  };
  return [data?.firstName, (await saving).error, onBackEnd(ALICE), onBackEnd(BRUNO)];
}

const SAVED_BY_BRUNO = ['Bruno', undefined, ['Alice', 'Paris Sud'], ['Bruno', 'Dijon']];

it.each([
  ['opens the login screen again', (core: Core) => core.dispatch(actions.resetAuth())],
  ['goes on at once', () => {}],
])(
  'the late response to an abandoned login changes nothing for a customer who %s',
  async (_, leave) => {
    const core = startCore();
    core.standIn.play({ match: { path: '/Token/getTokenCrm' }, play: 'delay', ms: 5 * SECOND });
    core.dispatch(actions.login({ ...ALICE, rememberMe: true }));
    await core.settle();

    leave(core);
    expect(await letBrunoSave(core)).toEqual(SAVED_BY_BRUNO);
  },
);

it.each(['/Token/refreshToken', '/Token/logout'])(
  'a late response to %s does not log the next customer out',
  async path => {
    const core = await startCustomer({ rememberMe: true });
    core.standIn.play({ match: { path }, play: 'delay', ms: 5 * SECOND });
    core.dispatch(actions.refreshTokenAndRememberMe());
    await core.settle();

    core.dispatch(actions.logout());
    core.dispatch(actions.resetAuth());
    expect(await letBrunoSave(core)).toEqual(SAVED_BY_BRUNO);
  },
);

it('a late renewal for an open booking does not log the next customer out', async () => {
  const core = await startCustomer({ rememberMe: true });
  await core.request(AfterSale.actions.loginByBookingNumberAndCrm, 'RETURN');
  await core.pass(3600 * SECOND);
  core.standIn.play({ match: { path: '/Token/refreshToken' }, play: 'delay', ms: 5 * SECOND });
  core.dispatch(AfterSale.actions.fetchBooking('RETURN'));
  await core.settle();

  core.dispatch(actions.logout());
  core.dispatch(actions.resetAuth());
  expect(await letBrunoSave(core)).toEqual(SAVED_BY_BRUNO);
});

it.each([
  ['/Token/getTokenCrm', { play: 'malformed' }],
  ['/Crm/getAccount', { play: 'status', status: 500 }],
  ['/Crm/getAccount', { play: 'silence' }],
] as const)('a login that failed at %s (%j) is not open at the next start', async (path, fault) => {
  const core = startCore();
  core.standIn.play({ match: { path }, ...fault });
  core.standIn.play({ match: { path: '/Token/logout' }, play: 'cutBefore' });
  core.removeCookies.mockRejectedValueOnce(new Error('No cookie store'));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  const logIn = core.request(actions.login, { ...ALICE, rememberMe: true });
  await core.pass(31 * SECOND);
  expect((await logIn).error).toBeDefined();

  core.dispatch(actions.resetAuth());
  await core.restart();
  await core.request(actions.refreshAccountDataWithCookiesOrLogout);
  await core.settle();

  expect(core.select(selectors.hasTokenSelector)).toBe(false);
  expect(core.select(selectors.userDataSelector)).toBeUndefined();
});

it('a login that fails late leaves no trips on the phone, also if it was refreshed meanwhile', async () => {
  const core = startCore();
  core.standIn.play({ match: { path: '/Crm/getAccount' }, play: 'silence' });
  const logIn = core.request(actions.login, ALICE);
  await core.settle();
  core.dispatch(resumed());
  await core.pass(31 * SECOND);

  expect((await logIn).error).toBeDefined();
  expect(core.select(SavedBookings.selectors.allUpcomingBookingsSelector)).toEqual([]);
});

it.each([
  ['closes the booking that another has left open', BRUNO, 'RETURN', undefined],
  ['leaves a booking that the same customer had open', ALICE, 'RETURN', 'RETURN'],
  ["leaves a guest's booking", BRUNO, 'ONEWAY', 'ONEWAY'],
])('a login after a session that ended by itself %s', async (_, next, opened, left) => {
  const core = await startCustomer();
  await openBooking(core, 'RETURN');
  core.standIn.expire('customer');
  await core.request(actions.fetchBookings);
  await core.settle();
  if (opened !== 'RETURN') await openBooking(core, opened);
  expect(core.select(AfterSale.selectors.bookingNumberSelector)).toBe(opened);

  await core.request(actions.login, next);

  expect(core.select(AfterSale.selectors.bookingNumberSelector)).toBe(left);
});

it('a slow logout leaves what the next person books, and drops what came late', async () => {
  const buyer = await startBuyer(await startCustomer());
  await buyer.search(buyer.trip('parisSud', 'marseille'));
  buyer.standIn.play({ match: { path: '*/createbooking' }, play: 'delay', ms: 2 * SECOND });
  buyer.standIn.play({ match: { path: '/Token/logout' }, play: 'delay', ms: SECOND });
  void buyer.book();
  await buyer.settle();

  buyer.dispatch(actions.logout());
  await buyer.pass(5 * SECOND);
  expect(buyer.booking()).toBeUndefined();

  await buyer.request(actions.login, ALICE);
  buyer.standIn.play({ match: { path: '/Token/logout' }, play: 'delay', ms: SECOND });
  buyer.dispatch(actions.logout());
  await buyer.book();
  const held = buyer.booking();
  await buyer.pass(5 * SECOND);
  expect(held).toBeDefined();
  expect(buyer.booking()?.bookingNumber).toBe(held?.bookingNumber);
});

it.each([
  ['that has ended', 0],
  ['whose results come later', 5],
])('a logout takes the discount cards out of a search %s', async (_, delay) => {
  const buyer = await startBuyer(await startCustomer());
  const discountCards = [{ code: 'C01', number: '29090109000000000' }];
  const passengers = [{ type: 'A' as const, discountCards }];
  buyer.standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: delay * SECOND });
  void buyer.search(buyer.trip('parisSud', 'marseille', { email: ALICE.email, passengers }));
  await buyer.settle();

  await buyer.request(actions.logout);
  await buyer.pass(10 * SECOND);

  expect(buyer.trains()).not.toHaveLength(0);
  const searches = [
    buyer.select(SavedInputs.selectors.journeySearchSelector),
    buyer.select(Sale.selectors.journeySearchParamsSelector),
  ];
  expect(JSON.stringify(searches)).not.toMatch(/29090109000000000|alice/);
});
