import { act, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone, webPage } from '#app/phone/testing';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';
import { authEvents, CONSENTING, isLoggedIn, load, pressId, startSignedOn } from '../testing/steps';

const BACK_IN_APP = 'https://next.zenta.example/fr-FR/logout';

const ENDINGS = {
  leaves: async () => expect(await load(BACK_IN_APP)).toBe(false),
  fails: () => act(async () => webPage().fail()),
  'is closed': () => pressId('close-button'),
};

it.each([
  ['UserDisconnectModal', 'confirmButton', 'leaves', ['logout']],
  ['UserDisconnectModal', 'confirmButton', 'fails', ['logout']],
  ['MaintainSessionModal', 'disconnectButton', 'leaves', ['logout']],
  ['MaintainSessionModal', 'disconnectButton', 'is closed', ['logout']],
  ['DeleteAccountModal', 'confirmButton', 'leaves', []],
] as const)(
  '%s (%s) logs out once, when the log-out page %s',
  async (modal, button, ending, events) => {
    await startSignedOn('chloe', [modal]);
    await pressId(button);
    const logoutUrl = webPage().props.uri;
    expect(await load()).toBe(true);
    expect(await load('https://elsewhere.example/frame', false)).toBe(true);
    expect(authEvents()).toEqual([]);

    await ENDINGS[ending]();
    await pass();

    expect(isLoggedIn()).toBe(false);
    expect(authEvents()).toEqual(events);
    expect(screen.queryByTestId(button)).toBeNull();
    // The page has not ended the single sign-on, which would let the next person in.
    expect(callsOf('cookies', 'removeAll')).toEqual(ending === 'leaves' ? [] : [[[logoutUrl]]]);
  },
);

it('an expired session logs out once, and offers to log in again', async () => {
  await startSignedOn('chloe', ['SessionExpiryModal']);
  await load(BACK_IN_APP);
  await pressId('close-button');
  expect(authEvents()).toEqual(['logout']);

  await pressId('reconnectButton');
  expect(screen.getByTestId('email').props.value).toBe('chloe@example.test');
});

it('shows no account while the back end has yet to confirm the logout', async () => {
  const { standIn } = await startApp({
    phone: CONSENTING,
    customer: customer(),
    open: ['UserDisconnectModal'],
  });
  standIn.play({ match: { path: '*/logout' }, play: 'silence' });
  await pressId('confirmButton');

  expect(screen.getByTestId('signupLink')).toBeTruthy();
  expect(authEvents()).toEqual(['logout']);
});

it('offers no logout while the single sign-on is down', async () => {
  const { select } = await startSignedOn('hugo', ['RootTabs', { screen: 'MyAccount' }]);
  expect(screen.getByText('Mes favoris')).toBeTruthy();
  expect(screen.queryByText(/Me déconnecter|Supprimer mon compte/)).toBeNull();

  await pass(16 * 60_000);
  expect(screen.getByTestId('disconnectButton')).toBeDisabled();
  await press('Rester connecté');
  expect(select(Store.User.selectors.isSessionNearlyExpiredSelector)).toBe(false);
});

it('keeps an account that could not be deleted, and the trips to come of one that was', async () => {
  const { standIn, select } = await startApp({
    customer: customer('bruno'),
    booking: booking('ONEWAY'),
    open: ['DeleteAccountModal'],
  });
  standIn.play({ match: { path: '*/deleteAccount' }, play: 'status', status: 400 });
  await pressId('confirmButton');
  expect(screen.getByText(/La suppression de votre compte n'a pas abouti/)).toBeTruthy();
  expect(isLoggedIn()).toBe(true);

  await pressId('confirmButton');
  expect(isLoggedIn()).toBe(false);
  expect(select(Store.SavedBookings.selectors.upcomingBookingsSelector)).toHaveLength(1);
});

it('knows at the next try that an account was deleted after the time-out', async () => {
  const { standIn } = await startApp({ customer: customer('bruno'), open: ['DeleteAccountModal'] });
  standIn.play({ match: { path: '*/deleteAccount' }, play: 'lateWork', ms: 40_000 });
  await pressId('confirmButton');
  await pass(40_000);
  expect(screen.getByText(/La suppression de votre compte n'a pas abouti/)).toBeTruthy();

  // The app finds the session ended, and logs out.
  act(() => phone.fire('appState', 'background'));
  act(() => phone.fire('appState', 'active'));
  await pass();
  expect(isLoggedIn()).toBe(false);
  await pressId('confirmButton');
  expect(app.currentRoute()?.name).toBe('SearchEngine');
});

it('warns before a session ends, and then ends it', async () => {
  await startApp({ customer: customer('bruno'), open: ['User', { screen: 'UpdateAccount' }] });
  await pass(16 * 60_000);
  expect(screen.getByTestId('stayConnectedButton')).toBeTruthy();

  await pass(5 * 60_000);
  expect(isLoggedIn()).toBe(false);
  await press('Me reconnecter');
  expect(screen.getByTestId('email').props.value).toBe('bruno@example.test');
});

it.each([
  ['stays with a booking', true, 'Booking'],
  ['leads out of a booking without an e-mail', false, 'SessionExpiryModal'],
])('%s when the back end has ended the session', async (_, hasEmail, page) => {
  const { request, select, standIn } = await startApp({
    customer: customer('bruno'),
    booking: booking('ONEWAY'),
    open: ['AfterSales', { screen: 'Booking' }],
  });
  const { customer: contact, ...trip } = select(Store.AfterSale.selectors.bookingSelector)!;
  const body = { ...trip, customer: hasEmail ? contact : undefined };
  standIn.play({ match: { path: '*/booking' }, play: 'status', status: 200, body });
  await act(() => request(Store.AfterSale.actions.fetchBooking, 'ONEWAY'));

  standIn.expire('customer');
  act(() => void app.dispatch(Store.User.actions.fetchBookings()));
  await pass();

  expect(isLoggedIn()).toBe(false);
  expect(app.currentRoute()?.name).toBe(page);
});

it('cannot take back a deletion, and reports its failure even after the modal has closed', async () => {
  const { standIn } = await startApp({ customer: customer('bruno'), open: ['DeleteAccountModal'] });
  standIn.play({ match: { path: '*/deleteAccount' }, play: 'silence' });
  await pressId('confirmButton');
  expect(screen.getByTestId('cancelButton')).toBeDisabled();
  act(() => app.modals.goBack());
  await pass(31_000);

  expect(app.currentRoute()?.name).toBe('ErrorModal');
});
