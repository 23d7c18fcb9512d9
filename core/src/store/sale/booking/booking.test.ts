import type { Fault } from '@zenta/stand-in';
import { User } from '#core/store/user';
import { pickSeats } from '#core/store/common/booking/testing/seatMap';
import { startCustomer } from '#core/testing/startCustomer';
import { Sale } from '..';
import { fillInContacts } from '../testing/pricedSteps';
import { failureIn, newCard, startBuyer, type Buyer } from '../testing/startBuyer';

const { actions, selectors } = Sale;
const CREATE = { path: '*/createbooking' };
const NO_OPTINS = { refusedCommercialInfos: true, acceptedCommercialInfos: false };

describe('choosing a package', () => {
  async function startOnResults() {
    const buyer = await startBuyer();
    await buyer.search(buyer.trip('parisSud', 'marseille', { inboundDate: '2026-05-22' }));
    return buyer;
  }

  it('books once for a double tap', async () => {
    const buyer = await startOnResults();
    void buyer.book();
    const offer = buyer.trains()[0]!.packages[0]!;
    await buyer.request(actions.selectPackage, 'outbound', offer, '1.0.0');

    expect(buyer.sent('/createbooking')).toHaveLength(1);
    expect(buyer.select(selectors.bookingStatusSelector)).toBe('success');
  });

  it.each<[string, Omit<Fault, 'match'>, string]>([
    ['the last seat is taken meanwhile', { play: 'status', status: 409 }, 'CLIENT_ERROR'],
    ['the response is lost after the work', { play: 'cutAfter' }, 'NETWORK_ERROR'],
    ['the response does not say that all went well', { play: 'withoutError' }, 'unknown'],
  ])('can be tried again when %s', async (_, fault, failure) => {
    const buyer = await startOnResults();
    buyer.standIn.play({ match: CREATE, ...fault });
    expect(failureIn(await buyer.book())).toBe(failure);
    expect([buyer.booking(), buyer.select(selectors.bookingErrorSelector)]).toEqual([
      undefined,
      failure,
    ]);

    expect(failureIn(await buyer.book())).toBeUndefined();
    expect(buyer.select(selectors.bookingErrorSelector)).toBeUndefined();
  });

  it('keeps the outbound when the inbound is refused', async () => {
    const buyer = await startOnResults();
    await buyer.book();
    const held = buyer.booking();
    buyer.standIn.play({ match: { path: '*/addinboundbooking' }, play: 'status', status: 409 });

    expect(failureIn(await buyer.book('inbound'))).toBe('CLIENT_ERROR');
    expect(buyer.booking()).toEqual(held);

    expect(failureIn(await buyer.request(actions.revertTravels, 'inbound'))).toBe(
      'Travel must be created before dispatching revertTravels action',
    );
    expect(buyer.select(selectors.bookingStatusSelector)).toBe('success');
  });

  it('books no train that is full', async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    const buyer = await startOnResults();

    expect(failureIn(await buyer.book('outbound', { ...buyer.trains()[0]!, full: true }))).toBe(
      'Service must be selected before dispatching selectPackage action',
    );
    expect(buyer.sent('/createbooking')).toEqual([]);
  });

  it('books once when each tap chooses the train too', async () => {
    const buyer = await startOnResults();
    void buyer.book();

    expect(failureIn(await buyer.book())).toBeUndefined();
    expect(buyer.sent('/createbooking')).toHaveLength(1);
    expect(buyer.booking()).toBeDefined();
  });

  it('books the train chosen last, when the traveller did not wait for the first', async () => {
    const buyer = await startOnResults();
    const onFirst = jest.fn();
    buyer.standIn.play({ match: CREATE, play: 'delay', ms: 5000 });
    void buyer.book().then(onFirst);
    await buyer.settle();

    const train = buyer.trains()[1]!;
    void buyer.book('outbound', train);
    await buyer.pass(5000);
    expect(buyer.booking()?.outbound.departureStation).toMatchObject(train.departureStation);
    expect(onFirst).not.toHaveBeenCalled();
  });

  it.each(['outbound', 'inbound'] as const)(
    'books the %s package chosen last, once the earlier choice has ended',
    async direction => {
      const buyer = await startOnResults();
      if (direction === 'inbound') await buyer.book();
      const onFirst = jest.fn();
      buyer.standIn.play({ match: { path: '*/*booking' }, play: 'delay', ms: 5000 });
      void buyer.book(direction).then(onFirst);
      await buyer.settle();

      // Another train on the way back, and another package of the same one on the way there.
      const trains = buyer.trains(direction);
      const train = direction === 'inbound' ? trains[1]! : trains[0]!;
      const offer = train.packages.at(-1)!;
      buyer.dispatch(actions.selectService(direction, train));
      const last = buyer.request(actions.selectPackage, direction, offer, '1.0.0');
      await buyer.settle();
      expect(buyer.select(selectors.bookingStatusSelector)).toBe('loading');
      await buyer.pass(5000);

      expect(failureIn(await last)).toBeUndefined();
      expect(onFirst).not.toHaveBeenCalled();
      const { segments } = buyer.booking()![direction]!;
      expect([segments[0]!.serviceIdentifier, segments[0]!.productFamilyId]).toEqual([
        train.id,
        offer.productFamilyId,
      ]);
      const held = [...buyer.standIn.state().bookings.values()].filter(({ holdEnd }) => holdEnd);
      expect(held).toHaveLength(1);
    },
  );

  it('carries no booking over into the next sale', async () => {
    const buyer = await startOnResults();
    void buyer.book();
    buyer.dispatch(actions.resetSale());
    await buyer.settle();

    expect(buyer.select(selectors.bookingIsResetSelector)).toBe(true);
  });

  it('keeps the new booking when responses for the abandoned one arrive late', async () => {
    const buyer = await startOnResults();
    await buyer.book();
    buyer.standIn.play({ match: { path: '*/backOption' }, play: 'delay', ms: 6000 });
    buyer.standIn.play({ match: { path: '*/provisional' }, play: 'delay', ms: 5000 });
    buyer.dispatch(actions.revertOptions('outbound'));
    await buyer.settle();
    buyer.dispatch(actions.cancelBooking());
    await buyer.settle();

    await buyer.book('outbound', buyer.trains()[1]);
    const { bookingNumber } = buyer.booking()!;
    await buyer.pass(6000);
    expect(buyer.booking()?.bookingNumber).toBe(bookingNumber);
  });
});

it('clears a booking that the back end fails to cancel', async () => {
  const { dispatch, reachCart, select, settle, standIn } = await startBuyer();
  await reachCart();
  standIn.setOffline(true);
  dispatch(actions.cancelBooking());
  await settle();

  expect(select(selectors.bookingIsResetSelector)).toBe(true);
});

describe('giving up a seat', () => {
  async function startWithSeat() {
    const buyer = await startBuyer();
    await buyer.reachCart();
    await buyer.request(actions.submitOptions, 'outbound', [{ id: 'luggage', quantity: 1 }]);
    const withoutSeat = buyer.booking()!.price;
    await (await pickSeats(buyer, 'Sale')).submit();
    return { ...buyer, withoutSeat };
  }

  it('is finished before a payment, which waits until the cart is right', async () => {
    const { booking, onBackEnd, request, standIn, withoutSeat } = await startWithSeat();
    standIn.play({ match: { path: '*/addOptions' }, play: 'cutBefore', times: 2 });
    expect(failureIn(await request(actions.releaseSeats, 'outbound'))).toBe('NETWORK_ERROR');

    expect(failureIn(await request(actions.makePayment, newCard()))).toBe('CART_CHANGED');
    expect([booking()!.price, (await onBackEnd()).price]).toEqual([withoutSeat, withoutSeat]);
    expect(failureIn(await request(actions.makePayment, newCard()))).toBeUndefined();
  });

  it('is finished before the options are taken out', async () => {
    const { booking, dispatch, onBackEnd, pass, standIn, withoutSeat } = await startWithSeat();
    standIn.play({ match: { path: '*/addOptions' }, play: 'delay', ms: 5000 });
    dispatch(actions.releaseSeats('outbound'));
    await pass(1000);
    dispatch(actions.revertOptions('outbound'));
    await pass(5000);

    expect([booking()!.price, (await onBackEnd()).price]).toEqual([
      withoutSeat - 5,
      withoutSeat - 5,
    ]);
  });

  it('ends with a refusal, which stands in the way of nothing', async () => {
    const buyer = await startWithSeat();
    buyer.standIn.play({ match: { path: '*/addOptions' }, play: 'status', status: 400, times: 2 });
    expect(failureIn(await buyer.request(actions.releaseSeats, 'outbound'))).toBe('CLIENT_ERROR');

    expect(buyer.booking()!.price).toBe(buyer.withoutSeat - 5);
    expect(failureIn(await fillInContacts(buyer))).toBeUndefined();
  });
});

it.each<[string, (buyer: Buyer) => Promise<{ error?: { content: Error } }>]>([
  ['chooses options', ({ request }) => request(actions.submitOptions, 'inbound', [])],
  ['fills in the contacts', buyer => fillInContacts(buyer)],
  ['adds a voucher', ({ request }) => request(actions.addBookingVoucher, 'PROMO5')],
  ['saves the marketing choices', ({ request }) => request(actions.updateOptins, NO_OPTINS)],
  ['pays', ({ request }) => request(actions.makePayment, newCard())],
  ['confirms', ({ booking, request }) => request(actions.confirmBooking, booking()!.bookingNumber)],
])(
  'shows a traveller who %s that a train given up has replaced the one chosen since',
  async (_, goOn) => {
    const buyer = await startBuyer();
    const { book, booking, pass, reachCart, request, standIn, trains } = buyer;
    await reachCart({ inboundDate: '2026-05-22' });
    const [givenUp, chosen] = trains('inbound');
    standIn.play({ match: { path: '*/addinboundbooking' }, play: 'lateWork', ms: 40_000 });
    void book('inbound', givenUp);
    await pass(30_000);
    await book('inbound', chosen);
    await pass(10_000);

    expect(failureIn(await goOn(buyer))).toBe('CART_CHANGED');
    const { bookingNumber, inbound, totalPriceToBePaid } = booking()!;
    expect(inbound!.segments[0]!.serviceIdentifier).toBe(givenUp!.id);
    expect(failureIn(await request(actions.makePayment, newCard()))).toBeUndefined();
    expect(standIn.state().bookings.get(bookingNumber)!.paid).toBe(totalPriceToBePaid);
  },
);

it('pays nothing while a corrected e-mail is replaced by the one that was given up', async () => {
  const buyer = await startBuyer();
  const { booking, pass, reachCart, request, sent, standIn } = buyer;
  await reachCart();
  standIn.play({ match: { path: '*/updatecontacts' }, play: 'lateWork', ms: 40_000 });
  void fillInContacts(buyer, {}, 'adda@example.org');
  await pass(30_000);
  await fillInContacts(buyer);
  await pass(10_000);

  expect(failureIn(await request(actions.makePayment, newCard()))).toBe('CART_CHANGED');
  expect([booking()!.customer!.email, sent('/makePayment')]).toEqual(['adda@example.org', []]);
});

it('does not bring removed options back with the late response to an earlier change', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart();
  const fare = buyer.booking()!.price;
  await buyer.request(actions.submitOptions, 'outbound', [{ id: 'luggage', quantity: 1 }]);
  buyer.standIn.play({ match: { path: '*/updatecontacts' }, play: 'delay', ms: 200 });

  const contacts = fillInContacts(buyer);
  await buyer.settle();
  await buyer.request(actions.revertOptions, 'outbound');
  await buyer.pass(200);
  await contacts;

  expect(buyer.booking()!.price).toBe(fare);
});

it('fails a change if the booking was cleared while it ran', async () => {
  const buyer = await startBuyer();
  await buyer.reachCart();
  const sending = fillInContacts(buyer);
  buyer.dispatch(actions.resetBooking());

  expect(failureIn(await sending)).toBe('Booking has been given up meanwhile');
  expect(buyer.select(selectors.bookingIsResetSelector)).toBe(true);
});

it('saves a paid booking, even when the next sale has begun', async () => {
  const { dispatch, reachCart, request } = await startBuyer();
  await reachCart();
  await request(actions.makePayment, newCard());
  const reading = request(actions.fetchBooking);
  dispatch(actions.resetSale());

  expect((await reading).data?.isTicketAvailable).toBe(true);
});

describe('passengers to be saved', () => {
  const toBeSaved = true;
  const favouritesOf = ({ select }: Buyer) =>
    select(User.selectors.userDataSelector)?.favouritePassengers;

  async function startAsBruno() {
    const buyer = await startBuyer(await startCustomer({ email: 'bruno@example.test' }));
    await buyer.reachCart({ passengers: [{ type: 'C' }, { type: 'A' }] });
    return buyer;
  }

  it('join the account once, adults first, however often the form is sent', async () => {
    const buyer = await startAsBruno();
    await fillInContacts(buyer, { toBeSaved });
    await fillInContacts(buyer, { toBeSaved });

    expect(buyer.sent('/updateAccount')).toHaveLength(1);
    expect(favouritesOf(buyer)).toMatchObject([
      { firstName: 'Ada', dateOfBirth: '1990-03-12' },
      { firstName: 'Ada', dateOfBirth: '2020-03-12' },
    ]);
  });

  it('wait for a running account update, and do not undo it', async () => {
    const buyer = await startAsBruno();
    buyer.standIn.play({ match: { path: '*/updateAccount' }, play: 'delay', ms: 1000 });
    buyer.dispatch(
      User.actions.addFavouritePassenger({ gender: 'M', firstName: 'Léo', lastName: 'Roy' }),
    );
    void fillInContacts(buyer, { toBeSaved });
    await buyer.pass(1000);

    expect(favouritesOf(buyer)?.map(({ firstName }) => firstName)).toEqual(['Léo', 'Ada', 'Ada']);
  });

  it.each([
    ['the account refuses them', '*/updateAccount', 1],
    ['the account cannot be read', '*/getAccount', 0],
  ])('do not hold up the contacts when %s', async (_, path, updates) => {
    const buyer = await startAsBruno();
    buyer.standIn.play({ match: { path }, play: 'status', status: 500 });

    expect(failureIn(await fillInContacts(buyer, { toBeSaved, firstName: 'Eva' }))).toBeUndefined();
    expect(buyer.booking()?.passengers[0]?.firstName).toBe('Eva');
    expect(buyer.sent('/updateAccount')).toHaveLength(updates);
  });

  it('fail the form for a guest, and re-enable its button', async () => {
    const buyer = await startBuyer();
    await buyer.reachCart();

    const failure = 'No crmToken found, you need to login first';
    expect(failureIn(await fillInContacts(buyer, { toBeSaved }))).toBe(failure);
    expect(buyer.select(selectors.bookingErrorSelector)).toBe(failure);
    expect(buyer.sent('/updatecontacts')).toHaveLength(1);
  });
});

it("sends the marketing choices under the back end's field names", async () => {
  const { reachCart, request } = await startBuyer();
  await reachCart();
  await request(actions.updateOptins, NO_OPTINS);

  expect(jest.mocked(fetch).mock.lastCall?.[1]?.body).toBe(
    '{"MAIL_OPTOUT_ZENTA":true,"MAIL_OPTIN_PARTN":false}',
  );
});

describe('a voucher', () => {
  it('counts once for a double tap, and a refused one is explained', async () => {
    const { booking, dispatch, reachCart, select, settle } = await startBuyer();
    await reachCart();
    dispatch(actions.addBookingVoucher('AVOIR10'));
    dispatch(actions.addBookingVoucher('AVOIR10'));
    await settle();
    expect([booking()?.totalVoucher, select(selectors.bookingErrorSelector)]).toEqual([
      10,
      undefined,
    ]);

    dispatch(actions.addBookingVoucher('EXPIRED1'));
    await settle();
    expect(select(selectors.bookingVouchersErrorSelector)).toMatch(/expiré/);
    expect(select(selectors.bookingVouchersCodesSelector)).toEqual(['AVOIR10']);
  });

  it('that pays for everything needs a confirmation only, which keeps the amounts', async () => {
    const buyer = await startBuyer();
    await buyer.reachCart();
    buyer.dispatch(actions.addBookingVoucher('AVOIR500'));
    await buyer.settle();
    const { expiryTimestamp: _, ...held } = buyer.booking()!;
    const body = { ...held, isTicketAvailable: true, price: 0, totalVoucher: 0, vouchers: [] };
    buyer.standIn.play({ match: { path: '*/confirm' }, play: 'status', status: 200, body });

    await buyer.request(actions.confirmBooking, held.bookingNumber);
    expect(buyer.booking()).toEqual({ ...held, isTicketAvailable: true });
  });

  it.each<[string, Omit<Fault, 'match'>, string | undefined]>([
    ['its response is lost', { play: 'cutAfter' }, undefined],
    ['its response is damaged', { play: 'malformed' }, undefined],
    ['it never arrives', { play: 'cutBefore' }, 'NOT_TAKEN'],
  ])(
    'that pays for everything finds out how a confirmation ended: %s',
    async (_, fault, failure) => {
      const { booking, dispatch, reachCart, request, settle, standIn } = await startBuyer();
      await reachCart();
      dispatch(actions.addBookingVoucher('AVOIR500'));
      await settle();
      const { bookingNumber, totalVoucher } = booking()!;
      standIn.play({ match: { path: '*/confirm' }, ...fault });

      expect(failureIn(await request(actions.confirmBooking, bookingNumber))).toBe(failure);
      expect(!!booking()?.expiryTimestamp).toBe(!!failure);
      expect(booking()?.totalVoucher).toBe(totalVoucher);
    },
  );
});

it('finds a booking confirmed whose confirmation could not be looked up at first', async () => {
  const { booking, dispatch, reachCart, request, settle, standIn } = await startBuyer();
  await reachCart();
  dispatch(actions.addBookingVoucher('AVOIR500'));
  await settle();
  standIn.play({ match: { path: '*/confirm' }, play: 'cutAfter' });
  // The next request has a new token, and a firm booking cannot be confirmed with that.
  standIn.play({ match: { path: '*/booking' }, play: 'unauthorized', times: 2 });
  const confirm = async () =>
    failureIn(await request(actions.confirmBooking, booking()?.bookingNumber));

  expect([await confirm(), await confirm()]).toEqual(['NETWORK_ERROR', undefined]);
});

it.each([
  [400, 'VEDEREVIRO_BOOKING_CONFIRMATION_FAILED'],
  [200, 'unknown'],
])('reports a resale that failed with status %i as %s', async (status, failure) => {
  const { booking, reachCart, request, standIn } = await startBuyer();
  await reachCart();
  const body = { error: { code: 16401, message: 'Not confirmed' } };
  standIn.play({ match: { path: '/Sale/*' }, play: 'status', status, body, times: 0 });

  expect(failureIn(await request(actions.confirmBooking, booking()?.bookingNumber))).toBe(failure);
  expect(failureIn(await request(actions.fetchBooking))).toBe(failure);
});
