import type { Action } from '@reduxjs/toolkit';
import { SEED_CONTACT } from '@zenta/stand-in';
import { settings, Store } from '#core/index';
import { newCard } from '#core/store/sale/testing/startBuyer';
import { savedTicketsByNumberSelector } from '#core/store/savedBookings/selectors';
import { startCustomer } from '#core/testing/startCustomer';
import { startTraveller, type Traveller } from './testing/startTraveller';

const { actions, selectors } = Store.AfterSale;

/** Somebody who holds the tickets on the device, and has a free change ready to be confirmed. */
async function aboutToConfirm() {
  const traveller = await startTraveller('STAYON');
  const { request, select } = traveller;
  const keptTickets = () => select(savedTicketsByNumberSelector).STAYON;
  const { origin, destination } = select(selectors.bookingStationsSelector).outbound;
  await request(actions.fetchTickets);
  const oldTickets = keptTickets();

  await request(actions.updateBookingStations, {
    direction: 'outbound',
    segmentIndex: 0,
    stations: { origin: origin!, destination: destination! },
  });
  return { ...traveller, keptTickets, oldTickets };
}

/** The same with a change that must be paid. */
async function aboutToPay() {
  const traveller = await startTraveller('ONEWAY');
  const { begin, dispatch, request, select, settle } = traveller;
  await begin({ requiresAddingPassengers: true });
  await request(actions.addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 });

  return {
    ...traveller,
    keptTicket: () => select(savedTicketsByNumberSelector).ONEWAY?.outbound?.segments[0],
    refresh() {
      dispatch(Store.SavedBookings.actions.refreshUpcomingBookingsNonCrm());
      return settle();
    },
  };
}

it('keeps the old booking and tickets until a change is confirmed, and then the new ones', async () => {
  const { request, settle, opened, copyOnDevice, keptTickets, oldTickets } = await aboutToConfirm();
  await request(actions.fetchBookingWithoutRevert, 'STAYON');
  expect(copyOnDevice()).toEqual(opened);
  expect(keptTickets()).toBe(oldTickets);

  await request(actions.confirmBooking, 'STAYON');
  await settle();

  expect(copyOnDevice()?.outbound.segments[0]?.stayOverride).toBeFalsy();
  expect(keptTickets()).toBeDefined();
  expect(keptTickets()).not.toBe(oldTickets);
});

it.each<[string, (traveller: Traveller) => Promise<unknown>, boolean[]]>([
  [
    'another train there',
    async ({ begin, exchange, request }) => {
      await begin({ requiresOutboundExchange: true });
      await exchange('outbound');
      await request(actions.makePayment, newCard());
      await request(actions.confirmBooking, 'RETURN');
    },
    [false, true],
  ],
  [
    'the return cancelled',
    ({ opened, request }) =>
      request(actions.cancelJourneysBooking, {
        segments: opened.inbound!.segments.map(({ serviceIdentifier }) => serviceIdentifier),
      }),
    [true, false],
  ],
  [
    'a pet more',
    async ({ request }) => {
      await request(actions.addBookingPassengers, { children: 1, nbBabies: 0, pets: 1 });
      await request(actions.makePayment, newCard());
      await request(actions.fetchBookingWithoutRevert, 'RETURN');
    },
    [true, true],
  ],
])(
  'with %s, keeps the tickets that may still be valid until the new ones have loaded',
  async (_, change, kept) => {
    const traveller = await startTraveller('RETURN');
    const { request, select, settle, standIn } = traveller;
    await request(actions.fetchTickets);
    standIn.play({ match: { path: '*Tickets' }, play: 'cutBefore', times: 0 });
    await change(traveller);
    await settle();

    const { outbound, inbound } = select(savedTicketsByNumberSelector).RETURN!;
    const trains = [outbound?.segments[0], inbound?.segments[0]];
    expect(trains.map(train => !!train?.passengers)).toEqual(kept);
    expect(trains.every(train => train?.isInDoubt)).toBe(true);
  },
);

it('flags the ticket while it is unknown whether a confirmation went through', async () => {
  const { request, settle, standIn, keptTickets, oldTickets } = await aboutToConfirm();
  standIn.play({ match: { path: '*/confirm' }, play: 'cutBefore' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });

  await request(actions.confirmBooking, 'STAYON');
  expect(keptTickets()?.outbound?.segments).toMatchObject([{ isInDoubt: true }]);

  await request(actions.revertAfterSale);
  await settle();
  expect(keptTickets()).toEqual(oldTickets);
});

it.each([
  ['never arrived', 'cutBefore', 0],
  ['was taken', 'cutAfter', 1],
] as const)(
  'keeps a flagged ticket after a lost payment that %s, until the next refresh',
  async (_, play, nbAnimal) => {
    const { copyOnDevice, keptTicket, refresh, request, restart, standIn } = await aboutToPay();
    const oldTicket = keptTicket();
    standIn.play({ match: { path: '*/makePayment' }, play });
    standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });

    await request(actions.makePayment, newCard());
    await restart();
    expect(keptTicket()).toEqual({ ...oldTicket, isInDoubt: true });

    await refresh();
    expect(copyOnDevice()?.nbAnimal).toBe(nbAnimal);
    expect(keptTicket()).not.toHaveProperty('isInDoubt');
  },
);

it('takes the flag back after a refused card, unless an earlier payment was lost', async () => {
  const { keptTicket, request, standIn } = await aboutToPay();
  const oldTicket = keptTicket();

  for (const card of ['3332', '4447']) {
    await request(actions.makePayment, newCard(card));
    expect(keptTicket()).toEqual(oldTicket);
  }

  standIn.play({ match: { path: '*/makePayment' }, play: 'cutBefore' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore', skip: 1 });
  await request(actions.makePayment, newCard());
  await request(actions.makePayment, newCard('3332'));
  expect(keptTicket()).toEqual({ ...oldTicket, isInDoubt: true });
});

it('keeps the flag on reloaded tickets for as long as the bank leaves the payment pending', async () => {
  const { device, keptTicket, pass, refresh, request, settle } = await aboutToPay();
  const { data } = await request(actions.makePayment, newCard('2227'));
  await device(settings.SALES_API_URL + data?.secureUrl, {
    method: 'POST',
    body: new URLSearchParams({ choice: 'pending' }),
  });

  await request(actions.fetchBookingWithoutRevert, 'ONEWAY');
  await settle();
  expect(keptTicket()?.isInDoubt).toBe(true);
  await refresh();
  expect(keptTicket()?.isInDoubt).toBe(true);

  await pass(3_600_000);
  await refresh();
  expect(keptTicket()).not.toHaveProperty('isInDoubt');
});

it('flags the ticket when nothing tells whether a cancellation went through', async () => {
  const { request, opened, select, standIn } = await startTraveller('REFUND');
  standIn.play({ match: { path: '*/cancelJourneys' }, play: 'cutAfter' });
  standIn.play({ match: { path: '*/bookingWithoutRevert' }, play: 'cutBefore' });
  const segments = opened.outbound.segments.map(train => train.serviceIdentifier);

  await request(actions.cancelJourneysBooking, { segments });

  expect(select(savedTicketsByNumberSelector).REFUND?.outbound?.segments[0]?.isInDoubt).toBe(true);
});

it.each(['arrives', 'is lost'])('keeps a cancellation whose response %s', async fate => {
  const { request, opened, copyOnDevice, standIn } = await startTraveller('REFUND');
  if (fate === 'is lost') standIn.play({ match: { path: '*/cancelJourneys' }, play: 'cutAfter' });
  const segments = opened.outbound.segments.map(train => train.serviceIdentifier);

  const { error } = await request(actions.cancelJourneysBooking, { segments });

  expect(error).toBeUndefined();
  expect(copyOnDevice()?.outbound.state).toBe('Cancelled');
});

it('keeps a cancellation when the bookings as they were before it arrive late', async () => {
  const customer = await startCustomer();
  await customer.request(Store.User.actions.fetchBookings);
  customer.standIn.play({ match: { path: '*/getBookingsAndTickets' }, play: 'delay', ms: 20_000 });
  customer.dispatch(Store.SavedBookings.actions.refreshUpcomingBookingsCrm());
  await customer.settle();

  const { request, opened, copyOnDevice, pass } = await startTraveller('RETURN', customer);
  const segments = opened.inbound!.segments.map(train => train.serviceIdentifier);
  await request(actions.cancelJourneysBooking, { segments });
  await pass(20_000);

  expect(copyOnDevice()?.inbound?.state).toBe('Cancelled');
});

it('makes nobody pay for a change that a restart has cut short', async () => {
  const before = await startTraveller('ONEWAY');
  await before.begin({ requiresAddingPassengers: true });
  await before.request(actions.addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 });
  await before.restart();

  const { begin, request, booking } = await startTraveller('ONEWAY', before);
  await begin({ requiresAddingPassengers: true });
  await request(actions.addBookingPassengers, { children: 0, nbBabies: 1, pets: 0 });

  expect(booking()).toMatchObject({ nbBabies: 1, nbAnimal: 0, totalPriceToBePaid: 0 });
});

describe('a change of the copy that shows while the booking is still being opened', () => {
  const onePet = { children: 0, nbBabies: 0, pets: 1 };

  type LogIn = (bookingNumber: string, done: () => void) => Action;
  const byEmail: LogIn = (bookingNumber, done) =>
    actions.loginByBookingNumberAndEmail({ bookingNumber, email: SEED_CONTACT }, done);

  /** As the list of bookings does. */
  function open({ dispatch, pass }: Traveller, bookingNumber: string, logIn = byEmail) {
    dispatch(actions.resetAfterSale());
    dispatch(logIn(bookingNumber, () => dispatch(actions.fetchBooking(bookingNumber))));
    dispatch(Store.SavedBookings.actions.loadSavedBookingInAfterSale(bookingNumber));
    return pass(2000);
  }

  it.each<[string, string, LogIn]>([
    ['login', '*ByMail', byEmail],
    ['login of a customer', '*/refreshToken', actions.loginByBookingNumberAndCrm],
    ['reading', '*/RETURN/booking', byEmail],
  ])('outlives a slow %s, and comes without what a restart has cut short', async (...row) => {
    const [, path, logIn] = row;
    const traveller = await startTraveller('RETURN', await startCustomer({ rememberMe: true }));
    const { booking, onBackEnd, pass, request, restart, standIn } = traveller;
    standIn.changeSettings({ afterSaleHoldSeconds: 3600 });
    await request(actions.addBookingPassengers, onePet);
    await restart();
    // Until the customer's token has expired.
    await pass(1_200_000);

    standIn.play({ match: { path }, play: 'delay', ms: 6000, times: 0 });
    await open(traveller, 'RETURN', logIn);
    const adding = request(actions.addBookingPassengers, onePet);
    await pass(6000);

    expect((await adding).error).toBeUndefined();
    expect(booking().nbAnimal).toBe(1);
    expect(booking()).toEqual(await onBackEnd());
  });

  it('leaves a page that knows how the train runs when it is given up', async () => {
    const traveller = await startTraveller('TODAY1');
    const { request, select, settle, standIn } = traveller;
    standIn.play({ match: { path: '*/TODAY1/booking' }, play: 'silence', times: 0 });
    await open(traveller, 'TODAY1');
    await request(actions.addBookingPassengers, onePet);
    await request(actions.revertAfterSale);
    await settle();

    const summary = select(selectors.getServiceInfoSummaryByDirectionSelector('outbound'));
    expect(summary?.delayEventSummary?.event?.delay).toBe(12);
  });
});

it.each(['CRCPAY', 'PAYPND'])(
  'does not revert the change of %s that awaits a payment',
  async number => {
    const { begin, request, sent } = await startTraveller(number);
    await begin({});

    await request(actions.fetchBooking, number);

    expect(sent('/revert')).toEqual([]);
  },
);
