import { fetchNotificationInfo } from '#core/store/notificationInfo';
import { startCore } from '#core/testing/startCore';
import { ALICE, startCustomer } from '#core/testing/startCustomer';
import { User } from '..';

const { actions, selectors } = User;
const MINUTE = 60_000;

type Core = ReturnType<typeof startCore>;

const sessionOf = ({ select }: Core) => {
  if (!select(selectors.isAuthenticatedSelector)) return 'logged out';
  if (select(selectors.expiryLogoutSelector)) return 'expired';
  return select(selectors.isSessionNearlyExpiredSelector) ? 'nearly expired' : 'open';
};

async function startAgain(core: Core) {
  await core.restart();
  await core.request(actions.refreshAccountDataWithCookiesOrLogout);
  await core.settle();
}

describe('a short session', () => {
  it('warns five minutes before its end, and staying connected really prolongs it', async () => {
    const core = await startCustomer();
    await core.pass(15 * MINUTE - 1);
    expect(sessionOf(core)).toBe('open');
    await core.pass(1);
    expect(sessionOf(core)).toBe('nearly expired');

    core.dispatch(actions.extendShortSession());
    await core.pass(14 * MINUTE);
    expect(sessionOf(core)).toBe('open');
    expect((await core.request(actions.getAccountData)).data?.firstName).toBe('Alice');

    await core.pass(20 * MINUTE);
    expect(sessionOf(core)).toBe('expired');
  });

  it('is not prolonged by a mere check, and ends with a restart', async () => {
    const core = await startCustomer();
    expect(core.select(state => state.persistentStore.userAuth)).toBeUndefined();
    await core.pass(10 * MINUTE);
    core.dispatch(actions.checkShortSession());
    await core.pass(5 * MINUTE);
    expect(sessionOf(core)).toBe('nearly expired');

    // Nor does a stored public token that has expired meanwhile keep it open.
    core.standIn.expire('public');
    await startAgain(core);
    expect(sessionOf(core)).toBe('logged out');
    expect(core.select(selectors.userDataSelector)).toBeUndefined();
  });

  it('repeats its warning a minute later, not at once, when it cannot be prolonged', async () => {
    const core = await startCustomer();
    await core.pass(15 * MINUTE);
    core.standIn.setOffline(true);

    core.dispatch(actions.extendShortSession());
    await core.pass(MINUTE - 1);
    expect(sessionOf(core)).toBe('open');
    await core.pass(1);
    expect(sessionOf(core)).toBe('nearly expired');

    await core.pass(3.5 * MINUTE);
    core.dispatch(actions.extendShortSession());
    await core.pass(MINUTE / 2);
    expect(sessionOf(core)).toBe('expired');
  });

  it('becomes a long one on request, even while a refresh is on its way', async () => {
    const core = await startCustomer();
    core.dispatch(actions.extendShortSession());
    core.dispatch(actions.refreshTokenAndRememberMe());
    await core.pass(30 * MINUTE);
    expect(sessionOf(core)).toBe('open');

    await startAgain(core);
    expect(core.select(selectors.userFirstNameSelector)).toBe('Alice');
  });
});

describe('a remembered session', () => {
  it('renews an expired token once for concurrent callers', async () => {
    const core = await startCustomer({ rememberMe: true });
    await core.pass(24 * 60 * MINUTE);

    const results = await Promise.all([
      core.request(actions.updateFavouriteOrigin, { favouriteOrigin: 'Dijon' }),
      core.request(fetchNotificationInfo),
    ]);

    expect(results.map(({ error }) => error)).toEqual([undefined, undefined]);
    expect(core.standIn.log().filter(({ path }) => path === '/Token/refreshToken')).toHaveLength(1);
  });

  it.each([
    ['ends when the back end has ended it', false, 'logged out'],
    ['outlives a back end that cannot be asked', true, 'open'],
  ])('%s', async (_, isUnreachable, expected) => {
    const core = await startCustomer({ rememberMe: true });
    core.standIn.expire('customer');
    if (isUnreachable)
      core.standIn.play({ match: { path: '*CrmInfo' }, play: 'cutBefore', times: 0 });

    const { error } = await core.request(actions.getAccountData);
    await core.settle();

    expect(error).toBeDefined();
    expect(sessionOf(core)).toBe(expected);
    expect(core.select(selectors.userStatusSelector)).not.toBe('loading');
  });

  it('stays open when it cannot be renewed as the app starts', async () => {
    const core = await startCustomer({ rememberMe: true });
    // Its token has run out, but the phone does not know yet.
    core.standIn.passMinutes(30);
    core.standIn.play({ match: { path: '*/refreshToken' }, play: 'status', status: 500, times: 0 });
    await core.restart();

    core.dispatch(actions.fetchBookings());
    core.dispatch(actions.refreshAccountDataWithCookiesOrLogout());
    await core.pass(MINUTE);

    expect(sessionOf(core)).toBe('open');
  });
});

describe('a logout', () => {
  it.each([
    ['the cookie store gives the cookies up', true],
    ['the cookies cannot be removed either', false],
  ])('made offline stays in effect when %s', async (_, canRemove) => {
    const core = await startCustomer({ rememberMe: true });
    jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
    if (!canRemove) core.removeCookies.mockRejectedValue(new Error('No cookie store'));

    core.standIn.setOffline(true);
    expect((await core.request(actions.logout)).error).toBeUndefined();
    expect(core.removeCookies).toHaveBeenCalledWith(['/sales/api', '/search/api']);
    core.standIn.setOffline(false);

    await startAgain(core);
    expect(sessionOf(core)).toBe('logged out');
    core.dispatch(actions.resetAuth());
    await startAgain(core);
    expect(sessionOf(core)).toBe('logged out');
  });

  it('lets the next customer log in even when removing the cookies never ends', async () => {
    const core = await startCustomer();
    core.removeCookies.mockReturnValueOnce(new Promise(() => {}));
    core.standIn.play({ match: { path: '/Token/logout' }, play: 'cutBefore' });
    core.dispatch(actions.logout());

    core.dispatch(actions.login({ ...ALICE, email: 'bruno@example.test' }));
    await core.pass(MINUTE);

    expect(core.select(selectors.userFirstNameSelector)).toBe('Bruno');
  });

  it('is finished at the next start when the app was closed in the middle of it', async () => {
    const core = await startCustomer({ rememberMe: true });
    core.standIn.play({ match: { path: '/Token/logout' }, play: 'silence' });
    core.dispatch(actions.logout());
    await core.settle();

    await startAgain(core);

    expect(sessionOf(core)).toBe('logged out');
    expect(core.select(selectors.hasTokenSelector)).toBe(false);
  });

  it("does not end the next customer's session when it times out", async () => {
    const core = await startCustomer();
    core.standIn.play({ match: { path: '/Token/logout' }, play: 'silence' });
    core.dispatch(actions.logout());

    core.dispatch(actions.resetAuth());
    core.dispatch(actions.login({ ...ALICE, email: 'bruno@example.test' }));
    await core.pass(MINUTE);

    expect((await core.request(actions.getAccountData)).data?.firstName).toBe('Bruno');
  });

  it('is not undone by responses that were in flight', async () => {
    const core = await startCustomer();
    for (const path of ['*/getAccount', '*/refreshToken'])
      core.standIn.play({ match: { path }, play: 'delay', ms: 1000 });

    const fetching = core.request(actions.getAccountData);
    await core.settle();
    core.dispatch(actions.logout());
    await core.pass(1000);

    expect((await fetching).error).toBeDefined();
    expect(core.select(selectors.hasTokenSelector)).toBe(false);
    expect(core.select(state => state.user.account)).toEqual({});
    expect(core.select(selectors.wasDisconnectedSelector)).toBe(true);
  });

  it('lets nothing be fetched while the back end is responding', async () => {
    const core = await startCustomer({ rememberMe: true });
    core.standIn.play({ match: { path: '/Token/logout' }, play: 'silence' });

    core.dispatch(actions.logout());
    for (const fetch of [actions.getAccountData, actions.fetchBookings, actions.fetchVouchers])
      core.dispatch(fetch());
    await core.pass(30_000);

    const { account, bookings, vouchers } = core.select(state => state.user);
    expect([account.data, bookings.data, vouchers.data]).toEqual([undefined, undefined, undefined]);
  });

  it('lets no change that waited for a token reach the next customer', async () => {
    const core = await startCustomer({ rememberMe: true });
    await core.pass(60 * MINUTE);
    core.standIn.play({ match: { path: '/Token/refreshToken' }, play: 'silence' });
    core.dispatch(actions.updateFavouriteOrigin({ favouriteOrigin: 'Dijon' }));

    core.dispatch(actions.logout());
    core.dispatch(actions.login({ ...ALICE, email: 'bruno@example.test' }));
    await core.pass(30_000);

    expect(core.standIn.log().map(({ path }) => path)).not.toContain('/Crm/updateAccount');
    expect(core.select(selectors.userFirstNameSelector)).toBe('Bruno');
  });

  it('does not let a late refresh remember the next customer', async () => {
    const core = await startCustomer();
    core.standIn.play({ match: { path: '/Token/refreshToken' }, play: 'delay', ms: 1000 });
    core.dispatch(actions.refreshTokenAndRememberMe());

    core.dispatch(actions.logout());
    core.dispatch(actions.login({ ...ALICE, email: 'bruno@example.test' }));
    await core.pass(1000);

    expect(core.select(selectors.rememberMeSelector)).toBe(false);
  });
});

describe('a login whose account is slow to come', () => {
  async function startLoggingIn() {
    const core = startCore();
    core.standIn.play({ match: { path: '/Crm/getAccount' }, play: 'delay', ms: 1000 });
    core.dispatch(actions.login(ALICE));
    await core.settle();
    return core;
  }

  it("does not pass the account to another customer's login", async () => {
    const core = await startLoggingIn();

    const second = core.request(actions.login, { ...ALICE, email: 'bruno@example.test' });
    await core.pass(1000);

    expect((await second).data?.firstName).toBe('Bruno');
    expect(core.select(selectors.userFirstNameSelector)).toBe('Bruno');
  });

  it('logs nobody in without a token once the login screen has opened again', async () => {
    const core = await startLoggingIn();

    core.dispatch(actions.resetAuth());
    await core.pass(1000);

    expect(sessionOf(core)).toBe('logged out');
    expect(core.select(selectors.userStatusSelector)).not.toBe('loading');
  });
});

it.each([
  ['a wrong password', { password: 'wrong' }, undefined, 'CLIENT_ERROR'],
  ['no public token', {}, '/Token/login', 'CANCEL_ERROR'],
  ['an account that cannot be fetched', {}, '/Crm/getAccount', 'SERVER_ERROR'],
])('a login with %s fails and leaves no session', async (_, change, path, failure) => {
  const core = startCore();
  if (path) core.standIn.play({ match: { path }, play: 'status', status: 500 });

  const { error } = await core.request(actions.login, { ...ALICE, rememberMe: true, ...change });

  expect(error?.content.message).toBe(failure);
  expect(core.select(selectors.authErrorSelector)).toBe(failure);
  expect(core.select(selectors.hasTokenSelector)).toBe(false);
});
