import { Store } from '#core/index';
import { startTraveller } from '#core/store/afterSale/testing/startTraveller';
import { failureIn, newCard, startBuyer } from '#core/store/sale/testing/startBuyer';

const { AfterSale, Sale } = Store;
const bags = (quantity: number) => [{ id: 'luggage', quantity }];

async function inSale() {
  const buyer = await startBuyer();
  await buyer.reachCart();
  return {
    ...buyer,
    area: Sale,
    addBags: (count: number) => buyer.request(Sale.actions.submitOptions, 'outbound', bags(count)),
  };
}

async function afterSale() {
  const traveller = await startTraveller('PETKID');
  await traveller.begin({ requiresOutboundModification: true });
  return {
    ...traveller,
    area: AfterSale,
    addBags: (count: number) =>
      traveller.request(AfterSale.actions.submitOptions, {
        direction: 'outbound',
        options: bags(count),
      }),
  };
}

describe.each([
  ['in the sale', inSale],
  ['after the sale', afterSale],
])('%s', (_, start) => {
  it('takes no payment until the cart shows the total that a lost response had changed', async () => {
    const { addBags, area, booking, request, sent, standIn } = await start();
    const pay = async () => failureIn(await request(area.actions.makePayment, newCard()));
    const before = booking()!.totalPriceToBePaid!;
    standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
    standIn.play({ match: { path: '*/booking*' }, play: 'status', status: 500, times: 2 });
    await addBags(1);

    expect([await pay(), await pay()]).toEqual(['NOT_TAKEN', 'CART_CHANGED']);
    expect([sent('/makePayment'), booking()?.totalPriceToBePaid]).toEqual([[], before + 5]);
    expect(await pay()).toBeUndefined();
  });

  it('takes no payment that counts on a voucher which a lost response has taken out', async () => {
    const { addBags, area, dispatch, request, settle, standIn } = await start();
    await addBags(2);
    dispatch(area.actions.addBookingVoucher('PROMO5'));
    await settle();
    standIn.play({ match: { path: '*/deletevoucher' }, play: 'cutAfter' });
    standIn.play({ match: { path: '*/booking*' }, play: 'cutBefore' });
    dispatch(area.actions.deleteBookingVoucher('PROMO5'));
    await settle();

    const payment = await request(area.actions.makePayment, newCard());
    expect(failureIn(payment)).toBe('CART_CHANGED');
  });

  it('confirms nothing while the booking cannot be read', async () => {
    const { addBags, area, booking, request, sent, standIn } = await start();
    standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
    standIn.play({ match: { path: '*/booking*' }, play: 'cutBefore', times: 0 });
    await addBags(1);

    const confirmation = await request(area.actions.confirmBooking, booking()!.bookingNumber);
    expect([failureIn(confirmation), sent('/confirm')]).toEqual(['NOT_TAKEN', []]);
  });

  it('computes a form edited after a lost response from its original values', async () => {
    const { addBags, booking, standIn } = await start();
    const before = booking()!.price;
    standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });
    await addBags(1);
    await addBags(2);

    expect(booking()?.price).toBe(before + 10);
  });

  it('adds a bag once for a double tap', async () => {
    const { addBags, booking } = await start();
    const before = booking()!.price;
    void addBags(1);
    await addBags(1);

    expect(booking()?.price).toBe(before + 5);
  });

  it('reads the booking again when the seat map has had no response', async () => {
    const { addBags, area, booking, dispatch, settle } = await start();
    const before = booking()!;
    // Simulates paid seats: the back end holds more than the store knows of.
    await addBags(1);
    dispatch(area.actions.updatedBookingSeats(before));

    dispatch(area.actions.updateBookingSeats());
    dispatch(area.actions.updatedBookingSeats(undefined, 'unknown'));
    await settle();
    expect(booking()?.price).toBe(before.price + 5);
  });
});

it('shows a voucher whose request was replaced by one that is refused', async () => {
  const { booking, dispatch, settle } = await inSale();
  dispatch(Sale.actions.addBookingVoucher('AVOIR10'));
  dispatch(Sale.actions.addBookingVoucher('EXPIRED1'));
  await settle();

  expect(booking()?.totalVoucher).toBe(10);
});
