/*
 * Runs after-sale changes against a simulated back end and checks how their payment or
 * confirmation ends. The tests open a booking, add an option to it and then pay by card, saved
 * card, Apple Pay or invoice, or confirm without paying. Between these steps they cut responses,
 * end sessions, move the clock or cancel the train. A fault has to be set up before the request
 * that is to meet it.
 */
import { Store } from '#core/index';
import { applePay, failureIn, newCard, savedCard } from '#core/store/sale/testing/startBuyer';
import { startCustomer } from '#core/testing/startCustomer';
import { startTraveller, type Traveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

/**
 * The change must have begun before options are submitted for it. The default option leaves an
 * amount to pay, while 'pram' is free and can be confirmed without a payment.
 */
async function addBag({ begin, request }: Traveller, id = 'luggage') {
  await begin({ requiresOutboundModification: true });
  await request(actions.submitOptions, {
    direction: 'outbound',
    options: [{ id, quantity: 1 }],
  });
}

/**
 * Takes the same arguments as startTraveller, so a test can pass a signed-in customer as the
 * second one.
 */
async function startOwing(...args: Parameters<typeof startTraveller>) {
  const traveller = await startTraveller(...args);
  await addBag(traveller);
  return traveller;
}

it('pays one change after another, by the means that the back end offers', async () => {
  const traveller = await startOwing('ONEWAY');
  const { dispatch, onBackEnd, opened, request, select, settle, standIn } = traveller;
  dispatch(actions.fetchPaymentMethods());
  await settle();
  expect(select(selectors.isInvoicePaymentAvailableSelector)).toBe(true);

  await request(actions.makePayment, newCard());
  await request(actions.fetchBooking, 'ONEWAY');
  await addBag(traveller);
  // The cut hits a read of the booking and not the payment itself. The failure can therefore say
  // mayBeDone: false, and the same change can still be paid by invoice below.
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore' });
  const { error } = await request(actions.makePayment, newCard());
  expect(error?.content.fate).toEqual({ cause: 'connection', mayBeDone: false });
  await request(actions.makePaymentWithInvoiceTest);

  // Both changes count: the price ends 10 above the opening one, with nothing left to pay.
  expect(await onBackEnd()).toMatchObject({ price: opened.price + 10, totalPriceToBePaid: 0 });
});

it("pays with a customer's saved card for a booking that was opened by its e-mail", async () => {
  // A saved card belongs to an account, so this traveller needs a customer, unlike the guest of
  // the first test.
  const { request } = await startOwing('ONEWAY', await startCustomer());
  const { data } = await request(actions.makeTokenPayment, savedCard('############1112'));
  expect(data).toEqual({ challenge: false });
});

it.each([true, false])(
  'pays as a guest when the back end has ended the session early (remembered: %s)',
  async rememberMe => {
    const { request, standIn } = await startOwing('ONEWAY', await startCustomer({ rememberMe }));
    // The session ends only at the back end, so the store still believes in it when the payment
    // starts.
    standIn.expire('customer');
    expect(failureIn(await request(actions.makePayment, newCard()))).toBeUndefined();
  },
);

// Each row gives a label, the option to add and the way to finish. The confirmation uses the free
// option, as the other two need an amount to pay.
it.each<[string, option: string, (traveller: Traveller) => Promise<object>]>([
  ['a card payment', 'luggage', ({ request }) => request(actions.makePayment, newCard())],
  ['Apple Pay', 'luggage', ({ request }) => request(actions.makeApplePayment, applePay())],
  ['a confirmation', 'pram', ({ request }) => request(actions.confirmBooking, 'ONEWAY')],
])('lets no reset cut off %s, nor the new session that it waits for', async (_, option, pay) => {
  const traveller = await startTraveller('ONEWAY');
  await addBag(traveller, option);
  const { dispatch, pass, settle, standIn } = traveller;
  standIn.expire('booking');
  // Opening the session anew takes 1000, which leaves a gap in which the reset can arrive while
  // the payment is waiting.
  standIn.play({ match: { path: '*ByMail' }, play: 'delay', ms: 1000 });
  const onEnd = jest.fn();
  // The promise is not awaited, because the reset below has to be dispatched while the request is
  // still running.
  void pay(traveller).then(onEnd);
  await settle();

  dispatch(actions.resetAfterSale());
  // 2000 is longer than the delay of 1000, so the renewed session and the payment behind it can
  // both finish.
  await pass(2000);

  // The nested arrays demand exactly one call with one argument. An error key that is undefined
  // still passes, since expect.anything() matches neither null nor undefined.
  expect(onEnd.mock.calls).toEqual([[expect.not.objectContaining({ error: expect.anything() })]]);
});

it('forgets a refusal with the change that is given up', async () => {
  const { request, select } = await startOwing('ONEWAY');
  // This card number is the one that gets refused. The refusal has to be in the store first, or
  // the check after the revert would prove nothing.
  await request(actions.makePayment, newCard('3332'));
  expect(select(selectors.paymentErrorSelector)).toBe('PAYMENT_REFUSED');

  await request(actions.revertAfterSale);
  expect(select(selectors.paymentErrorSelector)).toBeUndefined();
});

it('does not mistake an expired change for a paid one, also when the train is cancelled', async () => {
  const { pass, request, standIn } = await startOwing('ONEWAY');
  await pass(901_000);
  // The change has already run out here. A cancelled train alters the booking for a reason other
  // than payment, and that must not read as success.
  standIn.cancelTrain('ONEWAY');

  expect(failureIn(await request(actions.makePayment, newCard()))).toBe('CHANGE_EXPIRED');
});

it('fails in its slices when there is no token', async () => {
  const { dispatch, request, select } = await startOwing('ONEWAY');
  // Without a session both requests fail before they have a token, and each failure must land in
  // the slice of its own request.
  dispatch(actions.logout());
  dispatch(actions.fetchPaymentMethods());
  await request(actions.makePayment, newCard());

  const failure = 'No bookingToken found, you need to login first';
  expect(select(selectors.errorsSelector)).toMatchObject({
    payment: failure,
    paymentMethods: failure,
  });
});

it('does not report a free change that has run out as confirmed', async () => {
  const traveller = await startTraveller('ONEWAY');
  const { pass, request, standIn } = traveller;
  // The option is free, so the change ends through confirmBooking, which has to notice the expiry
  // just as a payment does.
  await addBag(traveller, 'pram');
  await pass(901_000);
  standIn.cancelTrain('ONEWAY');

  expect(failureIn(await request(actions.confirmBooking, 'ONEWAY'))).toBe('CHANGE_EXPIRED');
});

it('shows the whole cart first when the response to a part of it was lost', async () => {
  const traveller = await startOwing('ONEWAY');
  const { request, standIn } = traveller;
  // The option is added but its response is lost, and the next read of the booking is cut too. The
  // store therefore does not know the whole cart when the payment starts.
  standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore' });
  await addBag(traveller, 'pram');

  expect(failureIn(await request(actions.makePayment, newCard()))).toBe('CART_CHANGED');
  // The cart has been shown by now, so the second attempt goes ahead. Its own response is lost
  // after the payment was made, and it must still end without a failure.
  standIn.play({ match: { path: '*/makePayment' }, play: 'cutAfter' });
  expect(failureIn(await request(actions.makePayment, newCard()))).toBeUndefined();
});
