import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { CALLBACK_URLS } from '#app/components/payment/paymentResult';
import { onAction } from '#app/navigation/store/actionListeners';
import { phone, webPage } from '#app/phone/testing';
import { GOOD_CARD, LOOKUP_MS, payWith, type, typeCard } from '#app/testing/cardForm';
import { customer, pass, press } from '#app/testing/startApp';
import { CONFIRMED, FULL_CONSENT, shows, startAt, tick } from './testing/checkout';

const REFUSAL = /^Your payment could not be processed/;
const BACK = /back/i;
const payButton = () => screen.getByRole('button', { name: 'Pay' });

it('says why each bad card fails, charges none, and then takes a good one', async () => {
  const { booked } = await startAt('Payment');

  const cards: [cardNumber: string, message: string | RegExp, wayOut?: string][] = [
    ['5062730000001111', 'This type of card is not allowed.'],
    ['4999990000001113', /^Please enter a valid card number/],
    ['4999990200001110', 'This type of card is not allowed.'],
    ['4999990000004447', /^Check the data you entered/, 'Refresh'],
    ['4999990000003332', REFUSAL],
  ];
  for (const [cardNumber, message, wayOut] of cards) {
    await payWith(cardNumber);
    expect(screen.getByText(message, { includeHiddenElements: true })).toBeOnTheScreen();
    if (wayOut) await press(wayOut);
    expect(payButton()).toBeEnabled();
  }
  expect(booked()?.isFirm).toBe(false);

  await payWith('4999990100001111');
  expect(shows(CONFIRMED)).toBe(true);
  expect(booked()?.isFirm).toBe(true);
});

it('pays once for presses that come twice, and before the brands are known', async () => {
  const { requestsTo, standIn } = await startAt('Payment');
  standIn.changeSettings({ latencyMs: 300 });
  type('cardNumber', '4');
  typeCard(GOOD_CARD);

  for (let presses = 0; presses < 20 && !shows(CONFIRMED); presses++) {
    fireEvent.press(payButton());
    fireEvent(screen.getByTestId('cryptogram'), 'submitEditing');
    await pass(200);
  }

  expect(shows(CONFIRMED)).toBe(true);
  expect([requestsTo('/app/init'), requestsTo('/makePayment')]).toEqual([1, 1]);
});

it('saves a card under the brand that was pressed, and never sends its number', async () => {
  const { select } = await startAt('Payment', {
    customer: customer('bruno'),
    phone: { consentGiven: FULL_CONSENT },
  });
  const dispatched: unknown[] = [];
  const stopListening = onAction(action => dispatched.push(action));
  const sent = jest.spyOn(globalThis, 'fetch');
  const warned = jest.spyOn(console, 'warn');

  // The brand that was pressed for another card must not stay.
  typeCard('5555990000001115');
  await pass(LOOKUP_MS);
  fireEvent.press(screen.getByRole('radio', { name: 'MASTERCARD' }));
  typeCard(GOOD_CARD);
  await pass(LOOKUP_MS);
  expect(screen.getByRole('radio', { name: 'CB' })).toBeChecked();

  fireEvent.press(screen.getByRole('radio', { name: 'VISA' }));
  await tick(/^Save this card/);
  await press('Pay');
  expect(shows(CONFIRMED)).toBe(false);
  type('cardName', 'Holidays');
  await press('Pay');
  stopListening();

  expect(select(Store.User.selectors.userFavouriteCardsSelector)).toMatchObject([
    { name: 'Holidays', cardBrand: 'VISA', obfuscatedCardNumber: '############1112' },
  ]);
  const traces = [dispatched, sent.mock.calls, warned.mock.calls, phone.calls, { ...localStorage }];
  expect(JSON.stringify([traces, select(state => state)])).not.toMatch(
    /4999 ?9900 ?0|07\/31|203107|\W737\\?"/,
  );
});

it('shows the amount left after a voucher before and after paying, and saves no card unasked', async () => {
  const { select, dispatch, booked } = await startAt('Payment', { customer: customer('bruno') });
  const due = (select(Store.Sale.selectors.bookingPriceSelector) ?? 0) - 10;
  act(() => void dispatch(Store.Sale.actions.addBookingVoucher('AVOIR10')));
  await pass();
  expect(screen.getByRole('button', { name: /^View ticket/ })).toHaveTextContent(
    new RegExp(`€${due}$`),
  );
  await press(/^View ticket/);
  expect(screen.getByText('-€10')).toBeOnTheScreen();
  await press('Hide ticket');

  await payWith(GOOD_CARD);

  expect(screen.getByRole('heading', { name: /^Total paid/ })).toHaveTextContent(
    new RegExp(`€${due}$`),
  );
  expect(booked()?.paid).toBe(due + 10);
  expect(select(Store.User.selectors.userFavouriteCardsSelector)).toEqual([]);
});

it('lets the traveller continue after each step that fails before the payment', async () => {
  const { standIn, requestsTo } = await startAt('Payment');

  standIn.play({ match: { path: '*/HupCardBrands' }, play: 'status', status: 500 });
  typeCard(GOOD_CARD);
  await pass(LOOKUP_MS);
  await press('Close');

  // The press asks for the brands again.
  standIn.play({ match: { path: '*/app/init' }, play: 'cutBefore' });
  await press('Pay');
  await pass(LOOKUP_MS);
  expect(shows(/^We encountered a problem while paying/)).toBe(true);
  await press('Close');

  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  phone.set({ cardTokeniser: 'failing' });
  await press('Pay');
  expect(shows(REFUSAL)).toBe(true);
  expect(requestsTo('/makePayment')).toBe(0);

  phone.set({ cardTokeniser: 'working' });
  await press('Pay');
  expect(shows(CONFIRMED)).toBe(true);
});

it('keeps the sale through server errors before, during and after the payment', async () => {
  const { standIn, dispatch, select } = await startAt('Payment');
  const failOnce = (path: string, skip = 0) =>
    standIn.play({ match: { path }, play: 'status', status: 500, skip });

  failOnce('*/addvoucher');
  act(() => void dispatch(Store.Sale.actions.addBookingVoucher('AVOIR10')));
  await pass();
  expect(shows(REFUSAL)).toBe(false);

  failOnce('*/makePayment');
  await payWith(GOOD_CARD);
  await press('Refresh');
  // The new try first asks whether the booking is paid.
  failOnce('/Sale/*/booking', 1);
  await press('Pay');
  expect(select(Store.SavedBookings.selectors.upcomingBookingsSelector)).toHaveLength(1);
  await press('Refresh');
  expect(shows(CONFIRMED)).toBe(true);

  failOnce('*/getBookingsAndTickets');
  await press('Access your tickets');
  await pass(10_000);
  expect(screen.getByLabelText(/^Ticket code/)).toBeOnTheScreen();
});

it('sends no payment for a traveller who has gone back meanwhile', async () => {
  const { standIn, requestsTo, sales } = await startAt('Payment');
  standIn.play({ match: { path: '*/app/init' }, play: 'delay', ms: 5000 });
  await payWith(GOOD_CARD);

  act(() => sales.navigate('CartSummary'));
  await pass(6000);

  expect(requestsTo('/makePayment')).toBe(0);
  expect(shows('Pay by card')).toBe(true);
});

it.each(['*/app/init', '*/HupCardBrands'])(
  'takes the payment of a traveller who returns while %s is still slow',
  async path => {
    const { standIn, sales } = await startAt('Payment');
    standIn.play({ match: { path }, play: 'delay', ms: 40_000 });
    await payWith(GOOD_CARD);
    act(() => sales.navigate('CartSummary'));
    await pass();

    act(() => sales.navigate('Payment'));
    await pass();
    await payWith(GOOD_CARD);

    expect(shows(CONFIRMED)).toBe(true);
  },
);

it('cannot be left while the payment is under way', async () => {
  const { standIn } = await startAt('Payment');
  standIn.play({ match: { path: '*/makePayment' }, play: 'delay', ms: 5000 });
  await payWith('4999990000003332');

  await press(BACK);
  await pass(5000);
  expect(shows(REFUSAL)).toBe(true);

  await press(BACK);
  expect(shows('Pay by card')).toBe(true);
});

it.each(['empty', 'malformed', 'statusAfter', 'cutAfter'] as const)(
  'confirms a payment that was taken although its response is spoilt: %s',
  async play => {
    const { standIn } = await startAt('Payment');
    standIn.play({ match: { path: '*/makePayment' }, play, status: 502 });
    await payWith(GOOD_CARD);
    expect(shows(CONFIRMED)).toBe(true);
  },
);

it.each([
  ['has the tickets of a payment that was taken', 'cutAfter', 1],
  ['has no tickets of a payment that never arrived', 'cutBefore', 0],
] as const)('while its outcome is unknown, the traveller %s', async (_, play, trips) => {
  const { standIn, select } = await startAt('Payment');
  standIn.play({ match: { path: '*/makePayment' }, play });
  standIn.play({ match: { path: '/Sale/*/booking' }, play: 'cutBefore' });
  await payWith(GOOD_CARD);
  expect(screen.queryByText(REFUSAL, { includeHiddenElements: true })).toBeNull();
  await press('OK');

  expect(select(Store.SavedBookings.selectors.upcomingBookingsSelector)).toHaveLength(trips);

  // The end of the hold is no longer the traveller's concern.
  jest.setSystemTime(Date.now() + (standIn.settings().holdSeconds - 60) * 1000);
  await pass(10_000);
  expect(app.currentRoute()).toMatchObject({ name: 'SearchEngine' });
});

describe("at the bank's page", () => {
  async function openChallenge() {
    const started = await startAt('Payment');
    await payWith('4999990000002227');
    expect(shows('Bank verification')).toBe(true);
    return started;
  }

  it('keeps the booking past its hold, and lets it run out once the page is closed', async () => {
    const { select, standIn } = await openChallenge();
    const heldBooking = () => select(Store.Sale.selectors.bookingNumberSelector);
    jest.setSystemTime(Date.now() + standIn.settings().holdSeconds * 1000);

    await pass(10_000);
    expect(heldBooking()).toBeDefined();

    fireEvent.press(screen.getByTestId('close-button'));
    await pass(12_000);
    expect(heldBooking()).toBeUndefined();
    expect(screen.queryByTestId('cardNumber')).toBeNull();
  });

  it('returns to the form after a refusal, and lets the traveller leave a pending payment', async () => {
    await openChallenge();

    act(() => void webPage().load(CALLBACK_URLS.errorUrl));
    await pass();
    expect(shows(REFUSAL)).toBe(true);

    await press('Pay');
    act(() => void webPage().load(CALLBACK_URLS.pendingUrl));
    await pass();
    expect(shows('Your payment is being processed')).toBe(true);
    expect(screen.queryByTestId('addToCalendar')).toBeNull();

    await press('Book another trip');
    expect(app.currentRoute()).toMatchObject({ name: 'SearchEngine' });
  });
});
