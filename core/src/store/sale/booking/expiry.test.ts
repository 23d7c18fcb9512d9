import { settings } from '#core/settings';
import { startCore } from '#core/testing/startCore';
import { Sale } from '..';
import { fillInContacts } from '../testing/pricedSteps';
import { applePay, failureIn, newCard, startBuyer, type Buyer } from '../testing/startBuyer';

const { actions, selectors } = Sale;
const SECOND = 1000;

async function startHolding(holdSeconds: number) {
  const buyer = await startBuyer(startCore({ holdSeconds }));
  await buyer.reachCart();
  return buyer;
}

const holdOf = ({ select }: Buyer) =>
  select(selectors.bookingIsResetSelector)
    ? 'cleared'
    : select(selectors.bookingExpiryStatusSelector);

it('warns under five minutes, clears the booking at its end, and watches the next one', async () => {
  const buyer = await startHolding(310);
  const seen = [];
  // The hold has 300, 290, 10 and 0 seconds left after these waits. Exactly 300 is not yet under
  // five minutes, so the first is still valid.
  for (const seconds of [10, 10, 280, 10]) {
    await buyer.pass(seconds * SECOND);
    seen.push(holdOf(buyer));
  }
  expect(seen).toEqual(['valid', 'nearlyExpired', 'nearlyExpired', 'cleared']);

  // The watch ended when it cleared the first booking, so this one needs a new watch.
  await buyer.book();
  await buyer.pass(310 * SECOND);
  expect(holdOf(buyer)).toBe('cleared');
});

it('sets "expired" before the booking is cleared', async () => {
  const heard: unknown[] = [];
  const { pass, reachCart, select } = await startBuyer(
    startCore({
      holdSeconds: 10,
      otherMiddlewares: [
        () => next => action => {
          // The reset follows "expired" at once. Reading the store after the wait would show only
          // the cleared booking, so the statuses are recorded as they are dispatched.
          if (actions.updateExpiryStatus.match(action)) heard.push(action.payload);
          return next(action);
        },
      ],
    }),
  );
  await reachCart();
  await pass(60 * SECOND);

  // The watch checks once to decide whether to run and again as its loop starts, both with 10
  // seconds left. The check ten seconds later finds 0.
  expect(heard).toEqual(['nearlyExpired', 'nearlyExpired', 'expired']);
  expect(select(selectors.bookingIsResetSelector)).toBe(true);
});

it('starts again with a refresh', async () => {
  const buyer = await startHolding(400);
  await buyer.pass(200 * SECOND);
  await buyer.request(actions.refreshBooking);
  expect(holdOf(buyer)).toBeUndefined();
  expect(buyer.sent('/refreshBooking')[0]?.body).toEqual({ vedereviroMatchingId: null });

  // That is 590 seconds after the start, well past the first hold of 400. Only the renewed one
  // still has 10 left.
  await buyer.pass(390 * SECOND);
  expect(holdOf(buyer)).toBe('nearlyExpired');
});

it('recovers when the back end has dropped the hold first', async () => {
  const buyer = await startHolding(900);
  // The app still counts on 900 seconds, so it learns of the loss only from the failing requests.
  buyer.standIn.expire('hold');
  expect(failureIn(await buyer.request(actions.makePayment, newCard()))).toBeDefined();
  expect(failureIn(await buyer.request(actions.refreshBooking))).toBe('CLIENT_ERROR');

  await buyer.book();
  await fillInContacts(buyer);
  expect(failureIn(await buyer.request(actions.makePayment, newCard()))).toBeUndefined();
});

it('calls no callback of a request that happens to start the watch', async () => {
  const { dispatch, pass } = await startBuyer();
  const onComplete = jest.fn();
  dispatch(actions.fetchBooking(onComplete));
  await pass(20 * SECOND);

  // A single entry: the request's own failure. The watch finds no booking either, but must not
  // report that through the same callback.
  expect(onComplete.mock.calls.map(([result]) => failureIn(result))).toEqual([
    'Booking must be retreived from store',
  ]);
});

describe('a booking that is being paid', () => {
  it.each([
    ['card', actions.makePayment(newCard())],
    ['Apple Pay', actions.makeApplePayment(applePay())],
  ])('by %s outlives its hold, until it is read again', async (_, payment) => {
    const buyer = await startHolding(20);
    // The answer comes 5 seconds after the hold has run out, so checks find no time left while the
    // payment is still under way.
    buyer.standIn.play({ match: { path: '/Hub/*' }, play: 'delay', ms: 25 * SECOND });
    buyer.dispatch(payment);
    await buyer.pass(25 * SECOND);
    await buyer.pass(60 * SECOND);

    expect((await buyer.request(actions.fetchBooking)).data?.isTicketAvailable).toBe(true);
    await buyer.pass(60 * SECOND);
    expect(buyer.booking()).toBeDefined();
  });

  it('by a voucher is kept until its confirmation has ended', async () => {
    const buyer = await startHolding(20);
    // The confirmation, too, outlasts the hold by 5 seconds.
    buyer.standIn.play({ match: { path: '*/confirm' }, play: 'delay', ms: 25 * SECOND });
    buyer.dispatch(actions.addBookingVoucher('AVOIR500'));
    await buyer.settle();
    buyer.dispatch(actions.confirmBooking(buyer.booking()?.bookingNumber));
    await buyer.pass(25 * SECOND);

    expect(buyer.booking()?.isTicketAvailable).toBe(true);
  });

  it.each<[string, (buyer: Buyer) => unknown]>([
    ['is given up', ({ dispatch }) => dispatch(actions.paymentReset())],
    ['is tried again in vain', ({ request }) => request(actions.makePayment, newCard())],
    ['turns out unpaid', ({ request }) => request(actions.fetchBooking)],
  ])("is kept during the bank's challenge, and expires once the payment %s", async (_, end) => {
    const buyer = await startHolding(20);
    const { data } = await buyer.request(actions.makePayment, newCard('2227'));
    await buyer.pass(60 * SECOND);
    // The status dates from before the challenge: a check that may not release the booking stops
    // before it updates the status.
    expect([data?.challenge, holdOf(buyer)]).toEqual([true, 'nearlyExpired']);

    await end(buyer);
    // One check interval is enough, since the hold ran out long ago.
    await buyer.pass(10 * SECOND);
    expect(holdOf(buyer)).toBe('cleared');
  });

  it("is kept if it was accepted in the bank's own app, after its page was left", async () => {
    const buyer = await startHolding(20);
    const { data } = await buyer.request(actions.makePayment, newCard('2227'));
    buyer.dispatch(actions.paymentReset());
    await buyer.device(settings.SALES_API_URL + data?.secureUrl, {
      method: 'POST',
      body: new URLSearchParams({ choice: 'accept' }),
    });
    buyer.standIn.play({ match: { path: '*/booking' }, play: 'cutBefore' });
    await buyer.pass(60 * SECOND);
    const readings = buyer.sent('/booking').length;
    await buyer.pass(600 * SECOND);

    expect(buyer.booking()).toBeDefined();
    // Ten minutes hold about sixty checks, yet none of them sends another reading.
    expect(buyer.sent('/booking')).toHaveLength(readings);

    // Doubt about the old payment must not protect the next booking, whose 20 seconds run out as
    // usual.
    buyer.dispatch(actions.resetSale());
    await buyer.reachCart();
    await buyer.pass(30 * SECOND);
    expect(holdOf(buyer)).toBe('cleared');
  });
});
