import type { TicketsDetails } from '#core/api/records';
import { Store } from '#core/index';
import type { CompletionResult } from './actions';
import { EMAIL, fillInContacts } from './sale/testing/pricedSteps';
import { failureIn, newCard } from './sale/testing/startBuyer';
import { startUnsteadyBuyer } from './sale/testing/startUnsteadyBuyer';

const { AfterSale, Sale, SavedBookings, Stations } = Store;
/** What they once found has plain cases of its own: once a step changes, a seed walks elsewhere. */
const SEEDS = [2, 6, 7, 11, 54, 125];
const RETURN_DAY = '2026-05-26';
const A_BAG = [{ id: 'luggage', quantity: 1 }];
const MINUTE_MS = 60_000;

/** A traveller who buys and changes trips as the screens lead, and believes what they say. */
async function startWalk(seed: number) {
  const { core, buyer, dice, send } = await startUnsteadyBuyer(seed);
  const { dispatch, pass, request, select, settle, standIn } = core;

  const ticketsOnDevice = () =>
    Object.values(select(state => state.savedBookings.ticketsByNumber)).flatMap(ticketsIn);
  const boughtBookings = () =>
    [...standIn.state().bookings.values()].filter(({ buyer: who, isFirm }) => isFirm && who);
  const validTickets = () =>
    boughtBookings().flatMap(({ number, cart: { outbound, inbound } }) =>
      [...outbound.legs, ...(inbound?.legs ?? [])].flatMap(leg =>
        leg.isCancelled ? [] : `${number} ${leg.ride.id}`,
      ),
    );

  /** Sends a request, and checks that no valid ticket leaves the device meanwhile. */
  async function sendSafely<Data>(sending: () => Promise<CompletionResult<Data>>) {
    const held = ticketsOnDevice();
    const result = await send(sending);
    const valid = validTickets();
    expect(ticketsOnDevice()).toEqual(
      expect.arrayContaining(held.filter(ticket => valid.includes(ticket))),
    );
    return result;
  }

  /** False if the app was closed meanwhile, or a request failed again and again. */
  async function takeSteps(steps: (() => Promise<CompletionResult<unknown>>)[]) {
    for (const step of steps) {
      let isDone = false;
      for (let tries = 0; !isDone && tries < 3; tries++) {
        const result = await sendSafely(step);
        if (!result) return false;
        isDone = !result.error && !result.cancelled;
      }
      if (!isDone) return false;
    }
    return true;
  }

  /** Undefined while the traveller does not know whether the money was taken. */
  async function pay({ actions, selectors }: typeof Store.Sale | typeof Store.AfterSale) {
    const bookingNumber = select(selectors.bookingNumberSelector)!;
    const shown = select(selectors.cartRecapSelector).totalPrices.total;
    const paid = () => standIn.state().bookings.get(bookingNumber)?.paid ?? 0;
    const before = paid();
    const result = await sendSafely(() => request(actions.makePayment, newCard()));
    const taken = paid() - before;

    const failure = result && failureIn(result);
    if (!result || /NETWORK|TIMEOUT/.test(failure ?? '')) {
      expect([0, shown]).toContain(taken);
      return undefined;
    }
    expect({ failure, taken }).toEqual({ failure, taken: failure ? 0 : shown });
    return !failure;
  }

  async function lookAtHome() {
    await pass(MINUTE_MS);
    dispatch(SavedBookings.actions.refreshUpcomingBookingsNonCrm());
    await settle();
    return select(SavedBookings.selectors.upcomingBookingsSelector);
  }

  async function buy(outboundDate: string, hasReturn: boolean) {
    const isOnDevice = async () =>
      (await lookAtHome()).some(trip => trip.trainOutboundTravelDate === outboundDate);
    const trip = () =>
      buyer.trip('parisSud', 'marseille', {
        outboundDate,
        inboundDate: hasReturn ? RETURN_DAY : undefined,
      });

    while (!(await isOnDevice())) {
      dispatch(Stations.actions.fetchStations());
      await settle();
      const isReady = await takeSteps([
        async () => ({ ...(await buyer.search(trip())), cancelled: !buyer.trains().length }),
        () => buyer.book(),
        ...(hasReturn ? [() => buyer.book('inbound')] : []),
        () => fillInContacts(core),
      ]);

      let isPaid: boolean | undefined = false;
      while (isReady && isPaid === false && buyer.booking()) {
        isPaid = await pay(Sale);
        // Another train will do.
        if (isPaid === false && dice.happens(0.3)) break;
      }
      if (isPaid) await sendSafely(() => request(Sale.actions.fetchBooking));
      dispatch(Sale.actions.resetBooking());
    }
  }

  /** Opens the booking again and again, until it is as wished. */
  async function change(
    bookingNumber: string,
    isMade: () => boolean,
    steps: (() => Promise<CompletionResult<unknown>>)[],
    isPaidFor: boolean,
  ) {
    const { actions } = AfterSale;
    for (;;) {
      dispatch(actions.resetAfterSale());
      const isOpen = await takeSteps([
        () => request(actions.loginByBookingNumberAndEmail, { bookingNumber, email: EMAIL }),
        () => request(actions.fetchBooking, bookingNumber),
      ]);
      if (!isOpen) continue;
      if (isMade()) return;
      if ((await takeSteps(steps)) && isPaidFor && (await pay(AfterSale)))
        await sendSafely(() => request(actions.fetchBookingWithoutRevert, bookingNumber));
    }
  }

  return {
    ...core,
    boughtBookings,
    ticketsOnDevice,
    validTickets,
    lookAtHome,
    buy,

    addBag: (bookingNumber: string) =>
      change(
        bookingNumber,
        () => select(AfterSale.selectors.bookingOptionsSelector).outbound.length > 0,
        [
          () => request(AfterSale.actions.applyTicketPath, { requiresOutboundModification: true }),
          () => request(AfterSale.actions.submitOptions, { direction: 'outbound', options: A_BAG }),
        ],
        true,
      ),

    cancelReturn(bookingNumber: string) {
      const returnOf = () => select(AfterSale.selectors.bookingSelector)!.inbound!;
      return change(
        bookingNumber,
        () => returnOf().state === 'Cancelled',
        [
          () =>
            request(AfterSale.actions.cancelJourneysBooking, {
              segments: returnOf().segments.map(({ serviceIdentifier }) => serviceIdentifier),
            }),
        ],
        false,
      );
    },
  };
}

const ticketsIn = ({ outbound, inbound }: TicketsDetails) =>
  [outbound, inbound]
    .flatMap(side => side?.segments ?? [])
    .flatMap(({ passengers }) => passengers ?? [])
    .filter(({ readyToGo }) => readyToGo)
    .map(({ ticket }) => ticket.billetText.split('|').slice(1, 3).join(' '));

it.each(SEEDS)('walk %i pays each trip once, as told, and keeps its tickets', async seed => {
  const walk = await startWalk(seed);
  await walk.buy('2026-05-20', true);
  await walk.buy('2026-05-21', false);
  const numbers = walk.boughtBookings().map(({ number }) => number);
  expect(numbers).toHaveLength(2);

  await walk.addBag(numbers[0]!);
  await walk.cancelReturn(numbers[0]!);
  await walk.addBag(numbers[1]!);
  await walk.lookAtHome();

  const booked = walk.boughtBookings().map(({ cart }) => cart);
  expect(booked.map(({ outbound }) => outbound.options)).toEqual([{ luggage: 1 }, { luggage: 1 }]);
  expect(walk.ticketsOnDevice().sort()).toEqual(walk.validTickets().sort());
});
