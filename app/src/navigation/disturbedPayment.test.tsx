import { act, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { CALLBACK_URLS } from '#app/components/payment/paymentResult';
import { phone, webPage } from '#app/phone/testing';
import { acceptTermsAnd, pressById, startChange } from '#app/screens/after-sale/testing/change';
import { GOOD_CARD, payWith, typeCard } from '#app/testing/cardForm';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';
import type { StandIn } from '@zenta/stand-in';

const { AfterSale, Sale, User } = Store;

/** The hold outlasts the customer's session. */
const beforeStart = (standIn: StandIn) => standIn.changeSettings({ holdSeconds: 3600 });

/** Each has a payment form in front, and a customer who is logged in. */
const PAYMENTS = {
  async sale() {
    const started = await startApp({
      locale: 'en-GB',
      beforeStart,
      customer: customer('bruno'),
      sale: { until: 'Payment', family: 'PLUS' },
    });
    return { ...started, bookingNumber: started.select(Sale.selectors.bookingNumberSelector)! };
  },

  async change() {
    const started = await startApp({
      locale: 'en-GB',
      beforeStart,
      customer: customer('bruno'),
      booking: booking('ONEWAY'),
      open: ['AfterSales', { screen: 'Booking' }],
    });
    const { addBookingPassengers, applyTicketPath } = AfterSale.actions;
    // Both requests are awaited before the navigation, so that the page opens on a change that
    // already contains the added pet.
    await act(async () => {
      await started.request(applyTicketPath, { requiresAddingPassengers: true });
      await started.request(addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 });
      started.afterSales.navigate('Payment', {});
    });
    await pass();
    return { ...started, bookingNumber: 'ONEWAY' };
  },
};

/** An infant travels for free, so the cart has nothing to pay. */
async function startFreeChange() {
  const started = await startChange('ONEWAY', { requiresAddingPassengers: true });
  await pressById('nbBabiesPlusButton');
  await press('Confirm my basket');
  return started;
}

type Started = Awaited<ReturnType<(typeof PAYMENTS)['sale']>>;

/**
 * Returns a function because `EVENTS` is built while the module loads, before an app is there to
 * receive a link.
 */
const follow = (path: string) => () =>
  phone.fire('link', `https://next.zenta.example/fr-FR/${path}`);

const followBooking = follow('after-sale/deep-link/booking?encryptedData=enc%2BPETKID');

/**
 * `then` is the route expected after the traveller leaves the confirmation, not during the
 * payment. With the hold of 3600 seconds set in `beforeStart`, the jump for the hold is 3600 - 120
 * = 3480 seconds.
 */
const EVENTS: Record<string, [disturb: (app: Started) => unknown, then: string]> = {
  'a search link': [follow('orientation/deep-link?nbBabies=1'), 'SearchEngine'],
  "another booking's link": [followBooking, 'Booking'],
  'a resale link': [
    follow('sale/vedereviro/match?matching_id=match&token=token'),
    'UnavailableTicket',
  ],
  'a hold that is about to end': [
    ({ standIn }) => jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - 120) * 1000),
    'SearchEngine',
  ],
  'a session that the back end ends': [
    ({ dispatch, standIn }) => {
      standIn.expire('customer');
      dispatch(User.actions.fetchBookings());
    },
    'SearchEngine',
  ],
  'a session that nobody has used for long': [() => pass(21 * 60_000), 'SearchEngine'],
  'a logout and a reset': [
    ({ dispatch }) => {
      dispatch(User.actions.logout());
      dispatch(Sale.actions.resetSale());
      dispatch(AfterSale.actions.resetAfterSale());
    },
    'SearchEngine',
  ],
};

/**
 * The choice is posted before the return address loads, so the bank's answer already exists when
 * the app reacts to the redirect.
 */
async function acceptAtBank() {
  const choice = new URLSearchParams({ choice: 'accept' });
  await fetch(webPage().props.uri, { method: 'POST', body: choice });
  act(() => void webPage().load(CALLBACK_URLS.returnUrl));
  await pass(2000);
}

const CASES = (Object.keys(PAYMENTS) as (keyof typeof PAYMENTS)[]).flatMap(payment =>
  Object.keys(EVENTS).map(event => [payment, event] as const),
);

it.each(CASES)('the payment of a %s is not disturbed by %s', async (payment, event) => {
  const started = await PAYMENTS[payment]();
  const { standIn, currentRoute, bookingNumber } = started;
  const [disturb, then] = EVENTS[event]!;
  // The answer takes 12 seconds, so the event strikes while the payment is under way. The 15
  // seconds passed afterwards outlast that delay, and the bank's page must then be in front.
  standIn.play({ match: { path: '*/makePayment' }, play: 'delay', ms: 12_000 });
  await payWith('4999990000002227');

  await act(async () => disturb(started));
  await pass(15_000);
  expect(currentRoute()?.name).toBe('WebViewModal');
  await acceptAtBank();

  expect(currentRoute()?.name).toBe('BookingConfirmation');
  expect(screen.getByText(bookingNumber)).toBeOnTheScreen();
  expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();

  // Only now may the postponed event take effect: a followed link opens its page, and the other
  // events lead to the search.
  await press('Book another trip');
  await pass(1000);
  expect(currentRoute()?.name).toBe(then);
});

it('confirms a free change whose session ends meanwhile, and asks for no card', async () => {
  const { standIn, currentRoute, dispatch } = await startFreeChange();
  // Both rules are set before the press that sends the confirmation. The look-up takes 5 seconds,
  // so the logout falls inside it, and the 6 seconds passed later outlast it.
  standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
  // The outcome is being looked up.
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'delay', ms: 5000, skip: 1 });
  await acceptTermsAnd('Continue');

  act(() => void dispatch(User.actions.logoutByApp()));
  await pass(6000);

  expect(currentRoute()?.name).toBe('BookingConfirmation');
  expect(screen.getByText('Your booking is confirmed!')).toBeOnTheScreen();
});

it('keeps the seats for a guest when the back end ends the session before the payment', async () => {
  const { standIn, currentRoute, dispatch, select } = await PAYMENTS.sale();
  standIn.expire('customer');
  act(() => void dispatch(User.actions.fetchBookings()));
  await pass(5000);
  // Shows that the logout has reached the store, without which the check of the route would prove
  // nothing.
  expect(select(User.selectors.isAuthenticatedSelector)).toBeFalsy();
  expect(currentRoute()?.name).toBe('Payment');

  await payWith();
  expect(currentRoute()?.name).toBe('BookingConfirmation');
});

it('keeps a link waiting while a press on "Pay" waits for the brands of the card', async () => {
  const { currentRoute, bookingNumber } = await PAYMENTS.sale();
  // Typing and pressing are separate steps here, to leave a gap for the link before the brands
  // arrive.
  typeCard(GOOD_CARD);
  await press('Pay');

  await act(async () => followBooking());
  await pass();
  expect(currentRoute()?.name).toBe('Payment');

  await pass(5000);
  expect(currentRoute()?.name).toBe('BookingConfirmation');
  expect(screen.getByText(bookingNumber)).toBeOnTheScreen();
});

it.each(['a session that the back end ends', 'a session that nobody has used for long'])(
  'leaves the ticket in front after %s',
  async event => {
    const started = await PAYMENTS.sale();
    await payWith();
    await press('Access your tickets');

    await act(async () => EVENTS[event]![0](started));
    await pass(5000);

    expect(started.currentRoute()?.name).toBe('Tickets');
    expect(screen.getByLabelText(/^Ticket code/)).toBeOnTheScreen();
  },
);

it('lets the seats of a sale that was left run out in silence, also for the next sale', async () => {
  const { standIn, currentRoute, modals } = await PAYMENTS.sale();
  act(() => {
    modals.navigate('RootTabs');
    modals.navigate('AfterSales', { screen: 'ForgottenBookingNumber' });
  });

  // The jumps add up. With a hold of 3600 seconds the clock moves 3540 seconds, leaving at most a
  // minute, and then another 3600, which is well past the end.
  for (const secondsLeft of [60, 0]) {
    jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - secondsLeft) * 1000);
    await pass(10_000);
    expect(currentRoute()?.name).toBe('ForgottenBookingNumber');
  }

  // The new sale begins after the old hold has run out, and must not be stopped by it.
  await act(async () => follow('sale/vedereviro/match?matching_id=match-ok&token=t')());
  await pass(5000);
  await press("I'll take it");
  expect(currentRoute()?.name).toBe('OptionsSelection');
});

it('leads home from a sale whose seats ran out while another page covered it', async () => {
  const { standIn, currentRoute, modals } = await PAYMENTS.sale();
  act(() => modals.navigate('AfterSales', { screen: 'ForgottenBookingNumber' }));
  jest.setSystemTime(Date.now() + standIn.settings().holdSeconds * 1000);
  await pass(10_000);
  expect(currentRoute()?.name).toBe('ForgottenBookingNumber');

  // The expiry went unannounced while the other page was in front; uncovering the sale is what
  // shows its effect.
  act(() => modals.goBack());
  await pass();
  expect(currentRoute()?.name).toBe('SearchEngine');
});
