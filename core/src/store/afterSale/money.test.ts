import type { Direction } from '#core/api/records';
import type { CartSelection } from '#core/booking/afterSale/cartRecap';
import { settings, Store } from '#core/index';
import { pickSeats } from '#core/store/common/booking/testing/seatMap';
import { failureIn, newCard, startBuyer } from '#core/store/sale/testing/startBuyer';
import { startTraveller, type Traveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

const cents = (euros?: number | null) => Math.round((euros ?? 0) * 100);

/** A step of a change. It returns the price that the screens showed for it, in euros. */
type Step = (traveller: Traveller) => Promise<number>;

/** What the cart's total grows by while the selection is on the screen. */
function announced({ select }: Traveller, direction: Direction, selection: CartSelection) {
  const toPay = (tried: CartSelection) =>
    select(selectors.cartInfosSelector(direction, tried))!.totalPrice;
  return toPay(selection) - toPay({});
}

const exchange =
  (...directions: Direction[]): Step =>
  async ({ begin, select, opened, ...traveller }) => {
    await begin({
      requiresOutboundExchange: directions.includes('outbound'),
      requiresInboundExchange: directions.includes('inbound'),
    });
    const rules = select(selectors.bookingRulesSelector);

    let cost = 0;
    for (const direction of directions) {
      const { service } = await traveller.exchange(direction);
      const { price } = service.packages.find(({ productFamilyId }) => productFamilyId === 'NEXT')!;
      // A cheaper train is not refunded.
      cost += Math.max(0, price! - opened[direction]!.ticketsPrice!) + rules[`${direction}Fees`]!;
    }
    return cost;
  };

const options =
  (direction: Direction, wanted: Record<string, number>, isUpgrade = false): Step =>
  async traveller => {
    await traveller.begin({
      [direction === 'outbound' ? 'requiresOutboundModification' : 'requiresInboundModification']:
        true,
    });
    const chosen = Object.entries(wanted).map(([id, quantity]) => ({ id, quantity }));
    const cost = announced(traveller, direction, {
      options: chosen,
      isZentaPlusUpgradeSelected: isUpgrade,
    });

    await traveller.request(actions.submitOptions, {
      direction,
      options: chosen,
      upgradeOptionSelected: isUpgrade,
    });
    return cost;
  };

const upgrade: Step = async ({ request, select }) => {
  const service = select(selectors.getAfterSaleServiceFromFirstSegmentBooking('outbound'))!;
  await request(actions.upgradeBookingPackage, 'outbound', service);
  return select(selectors.zentaPlusUpgradePriceSelector('outbound'))!;
};

const childAndPet: Step = async traveller => {
  const { request, select, opened, booking, sendContacts } = traveller;
  const more = { passengers: { children: 1, pets: 1 } };
  const cost =
    announced(traveller, 'outbound', more) +
    (opened.inbound ? announced(traveller, 'inbound', more) : 0);

  await request(actions.addBookingPassengers, {
    children: select(selectors.childrenCountSelector)! + 1,
    nbBabies: opened.nbBabies,
    pets: booking().nbAnimal + 1,
  });
  await sendContacts();
  return cost;
};

const rename =
  (fee: number): Step =>
  async ({ sendContacts }) => {
    await sendContacts({ firstName: 'Basile' });
    return fee;
  };

const seat: Step = async traveller => {
  const { price, submit } = await pickSeats(traveller, 'AfterSale');
  await submit();
  return price;
};

const voucher =
  (code: string, worth: number): Step =>
  async ({ request }) => {
    await request(actions.addBookingVoucher, code);
    return -worth;
  };

const noVoucher =
  (code: string, worth: number): Step =>
  async ({ request }) => {
    await request(actions.deleteBookingVoucher, code);
    return worth;
  };

/** The cart, its lines and the back end all come to this amount. */
async function expectToOwe({ select, onBackEnd, booking }: Traveller, step: number, euros: number) {
  const { totalPrices: totals } = select(selectors.cartRecapSelector);
  const lines = [
    totals.outboundTicketDifference,
    totals.inboundTicketDifference,
    totals.totalExchangeProvisionalFees,
    -totals.totalVouchers!,
  ];
  const toPay = Math.max(0, cents(euros));

  expect(booking()).toEqual(await onBackEnd());
  expect({
    step,
    status: select(selectors.bookingStatusSelector),
    leftToPay: cents(totals.leftToPay),
    lines: lines.map(cents).reduce((sum, line) => sum + line),
    isPaymentRequired: select(selectors.bookingPaymentRequiredSelector),
  }).toEqual({
    step,
    status: 'success',
    leftToPay: toPay,
    lines: toPay,
    isPaymentRequired: toPay > 0,
  });
}

/** The response is lost, so the store has to recognise the change in the booking. */
async function checkOut({ request, select, standIn, opened: { bookingNumber } }: Traveller) {
  standIn.play({ match: { path: '*/makePayment' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
  const result = select(selectors.bookingPaymentRequiredSelector)
    ? await request(actions.makePayment, newCard())
    : await request(actions.confirmBooking, bookingNumber);
  expect(failureIn(result)).toBeUndefined();
  return request(actions.fetchBookingWithoutRevert, bookingNumber);
}

it.each<[string, string, Step[]]>([
  [
    'a cheaper train, with its fee and two vouchers',
    'FEES12',
    [exchange('outbound'), voucher('AVOIR10', 10), noVoucher('AVOIR10', 10), voucher('PROMO5', 5)],
  ],
  ['a bag and a chosen seat', 'ONEWAY', [options('outbound', { luggage: 1 }), seat]],
  ['both journeys of a flexible family', 'RETURN', [exchange('outbound', 'inbound')]],
  ['the only journey that is left', 'ONLYIN', [exchange('inbound')]],
  ['another day after a disruption', 'NEWDAY', [exchange('outbound')]],
  [
    'options each way, and comfort on the way back',
    'RETURN',
    [options('outbound', { luggage: 2 }), options('inbound', { pram: 1 }, true)],
  ],
  ['comfort on the train that lacks it', 'CHANGE', [upgrade]],
  ['a child and a pet on two trains', 'CHANGE', [childAndPet]],
  ['two children and two pets, one after the other', 'RETURN', [childAndPet, childAndPet]],
  ['a new name, paid by a voucher', 'ONEWAY', [rename(10), voucher('AVOIR500', 500)]],
  ['a new name on a flexible ticket', 'RETURN', [rename(0)]],
])('charges what it announced for %s', async (_, bookingNumber, steps) => {
  const traveller = await startTraveller(bookingNumber);
  let owed = 0;
  for (const [index, step] of steps.entries()) {
    owed += await step(traveller);
    await traveller.settle();
    await expectToOwe(traveller, index, owed);
  }
  const { totalPrices } = traveller.select(selectors.cartRecapSelector);

  const ticketsPrice = traveller.select(selectors.ticketsPriceSelector('outbound'));

  const { data: firm } = await checkOut(traveller);

  expect(firm).toMatchObject({ totalPriceToBePaid: 0, price: totalPrices.newTotal });
  expect(traveller.select(selectors.bookingIsProvisionalSelector)).toBe(false);
  expect(traveller.copyOnDevice()).toEqual(firm);
  // The confirmation still shows what was paid.
  expect(traveller.select(selectors.ticketsPriceSelector('outbound'))).toBe(ticketsPrice);
  const { total, totalVouchers, totalOldPrice, totalExchangeProvisionalFees } = totalPrices;
  expect(traveller.select(selectors.cartRecapSelector).totalPrices).toMatchObject({
    total,
    totalVouchers,
    totalOldPrice,
    totalExchangeProvisionalFees,
  });
});

it.each([
  ['a train that saves more than it costs', 'FEES12', 0],
  ['a train that saves 2 of its 5 euros', 'ONEWAY', 3],
])('announces the total of an exchange with luggage, for %s', async (_, number, extra) => {
  const traveller = await startTraveller(number);
  const withoutLuggage = await exchange('outbound')(traveller);
  const luggage = [{ id: 'luggage', quantity: 1 }];
  const total = traveller.select(selectors.exchangeTotalSelector('outbound', luggage));

  await traveller.request(actions.submitOptions, { direction: 'outbound', options: luggage });

  expect(total).toBe(withoutLuggage + extra);
  await expectToOwe(traveller, 0, total);
});

it('shows the price of a purchase that waits for the bank when it is opened again', async () => {
  const { booking, device, dispatch, reachCart, request, select, settle } = await startBuyer();
  await reachCart();
  dispatch(Store.Sale.actions.addBookingVoucher('AVOIR10'));
  await settle();
  const { bookingNumber, customer, totalPriceToBePaid } = booking()!;
  const { data } = await request(Store.Sale.actions.makePayment, newCard('2227'));
  await device(settings.SALES_API_URL + data?.secureUrl, {
    method: 'POST',
    body: new URLSearchParams({ choice: 'pending' }),
  });

  dispatch(Store.Sale.actions.paymentReset());
  const login = { bookingNumber, email: customer!.email };
  await request(actions.loginByBookingNumberAndEmail, login);
  await settle();

  expect(select(selectors.bookingIsPaymentPendingSelector)).toBe(true);
  expect(select(selectors.cartRecapSelector).totalPrices.total).toBe(totalPriceToBePaid);
});

it('leads to the payment that customer care asks for', async () => {
  const traveller = await startTraveller('CRCPAY');
  await expectToOwe(traveller, 0, 12);
  expect(traveller.select(selectors.nextStepSelector('recap'))?.key).toBe('payment');

  await checkOut(traveller);

  expect(traveller.select(selectors.bookingIsCRCPendingSelector)).toBe(false);
});

it('refunds a cancelled journey by a voucher of its price', async () => {
  const { request, opened } = await startTraveller('REFUND');
  const segments = opened.outbound.segments.map(({ serviceIdentifier }) => serviceIdentifier);

  await request(actions.cancelJourneysBooking, { segments });

  const { data: vouchers } = await request(actions.fetchVouchers);
  expect(vouchers?.map(({ amount }) => cents(amount))).toEqual([cents(opened.outbound.price)]);
});
