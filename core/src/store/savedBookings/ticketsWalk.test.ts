import { SEED_CONTACT } from '@zenta/stand-in';
import type { Segment, TicketSegment } from '#core/api/records';
import { DIRECTIONS } from '#core/booking/directions';
import { hasArrived } from '#core/booking/trains';
import { settings, Store } from '#core/index';
import { onOtherDevice } from '#core/store/afterSale/testing/otherDevice';
import { startTraveller } from '#core/store/afterSale/testing/startTraveller';
import { EMAIL } from '#core/store/sale/testing/pricedSteps';
import { newCard } from '#core/store/sale/testing/startBuyer';
import { startUnsteadyBuyer } from '#core/store/sale/testing/startUnsteadyBuyer';
import { resumed } from '#core/store/resume';
import dayjs from 'dayjs';
import { ALICE } from '#core/testing/startCustomer';
import { trainsOf } from './copies';
import { savedBookingsByNumberSelector, savedTicketsByNumberSelector } from './selectors';

const { AfterSale, Sale, User } = Store;
const WALKS = 15;
const STEPS = 10;
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;

const OPENED_BY_NUMBER = ['ONEWAY', 'CHANGE', 'PETKID', 'FEES12'];
const CUSTOMERS = ['alice', 'bruno'].map(name => `${name}@example.test`);

/** A phone whose owner buys, travels and changes trips, here and on other devices. */
async function startWalk(seed: number) {
  const { core, buyer, dice, send } = await startUnsteadyBuyer(seed);
  const { dispatch, pass, request, restart, select, settle, standIn } = core;
  /** What was bought or opened on this phone, without an account and with one. */
  let ofGuest: string[] = [];
  let ofCustomer: string[] = [];
  let customer: string | undefined;

  const isLoggedIn = () => !!select(User.selectors.isAuthenticatedSelector);
  const bookingsToCome = () => {
    const { accounts, bookings } = standIn.state();
    const inAccount = (customer && accounts.get(customer)?.bookingNumbers) || [];
    return [...new Set([...ofGuest, ...ofCustomer, ...inAccount])].flatMap(number => {
      const booking = bookings.get(number);
      return booking?.isFirm ? booking : [];
    });
  };

  /** Each as the code on the ticket names it: booking, train, passenger and seat. */
  const validTickets = () =>
    bookingsToCome().flatMap(({ number, cart: { outbound, inbound } }) =>
      [outbound, inbound]
        .flatMap(journey => journey?.legs ?? [])
        .filter(({ isCancelled, ride }) => !isCancelled && ride.arrival >= Date.now())
        .flatMap(({ ride, places }) =>
          places.map(
            ({ passengerId, carriage, number: seat }) =>
              `${ride.id}: ${[number, ride.id, passengerId, `${carriage}-${seat}`].join(' ')}`,
          ),
        ),
    );

  const shownTickets = () => {
    const tickets = select(savedTicketsByNumberSelector);
    return Object.values(select(savedBookingsByNumberSelector)).flatMap(booking =>
      DIRECTIONS.flatMap(direction => booking[direction]?.segments ?? []).flatMap((train, index) =>
        hasArrived(train) ? [] : codesOn(train, trainsOf(tickets[booking.bookingNumber])[index]),
      ),
    );
  };

  async function open() {
    dispatch(User.actions.refreshAccountDataWithCookiesOrLogout());
    await settle();
    dispatch(resumed());
  }

  /** The app may be closed meanwhile, and is then opened again. */
  const sendOrOpen: typeof send = async sending => {
    const result = await send(sending);
    if (!result) await open();
    return result;
  };

  function noteTrip(number: string) {
    if (isLoggedIn()) ofCustomer.push(number);
    else if (!ofCustomer.includes(number)) ofGuest.push(number);
  }

  const steps = {
    async buy() {
      dispatch(Sale.actions.resetSale());
      await buyer.reachCart({ outboundDate: dayjs().add(9, 'day').format('YYYY-MM-DD') });
      const { bookingNumber } = buyer.booking() ?? {};
      if (!bookingNumber) return;
      noteTrip(bookingNumber);
      const result = await sendOrOpen(() => request(Sale.actions.makePayment, newCard()));
      if (result?.data) await sendOrOpen(() => request(Sale.actions.fetchBooking));
    },
    async openBooking() {
      const bookingNumber = dice.pick(OPENED_BY_NUMBER);
      const login = { bookingNumber, email: SEED_CONTACT };
      dispatch(AfterSale.actions.resetAfterSale());
      const result = await request(AfterSale.actions.loginByBookingNumberAndEmail, login);
      if (!result.error) noteTrip(bookingNumber);
    },
    async changeHere() {
      const bookingNumber = dice.pick(OPENED_BY_NUMBER);
      const traveller = await startTraveller(bookingNumber, core);
      noteTrip(bookingNumber);
      await traveller.begin({ requiresOutboundExchange: true });
      await traveller.exchange('outbound').catch(() => {});
      const card = newCard(dice.pick(['1112', '2227']));
      const result = await sendOrOpen(() => request(AfterSale.actions.makePayment, card));
      const { secureUrl } = result?.data ?? {};
      if (secureUrl) {
        const body = new URLSearchParams({ choice: dice.pick(['accept', 'pending', 'refuse']) });
        await core.device(settings.SALES_API_URL + secureUrl, { method: 'POST', body });
      }
      if (result)
        await sendOrOpen(() => request(AfterSale.actions.fetchBookingWithoutRevert, bookingNumber));
    },
    async changeElsewhere() {
      const trip = dice.pick([...bookingsToCome(), undefined]);
      if (!trip || trip.pendingPayment) return;
      const email = trip.cart.customer?.email ?? EMAIL;
      const other = await onOtherDevice(trip.number, email);
      // The back end does not allow each of them.
      await (dice.happens(0.7) ? other.exchange() : other.cancel('outbound')).catch(() => {});
      dispatch(resumed());
    },
    async logIn() {
      if (isLoggedIn()) return;
      const email = dice.pick(CUSTOMERS);
      const values = { email, password: ALICE.password, rememberMe: dice.happens(0.5) };
      dispatch(User.actions.resetAuth());
      await request(User.actions.login, values);
      if (customer !== email) ofCustomer = [];
      customer = email;
    },
    async logOut() {
      if (!isLoggedIn() || dice.happens(0.7)) return;
      dispatch(User.actions.logout());
      ofGuest = ofCustomer = [];
      customer = undefined;
    },
    async wait() {
      await pass(dice.pick([10 * MINUTE_MS, 45 * MINUTE_MS, DAY_MS]));
      dispatch(resumed());
    },
    async losesNetwork() {
      standIn.setOffline(true);
      await open();
      await pass(dice.pick([1, 30]) * MINUTE_MS);
      standIn.setOffline(false);
    },
    async closeApp() {
      await restart();
      await open();
    },
  };

  return {
    async step() {
      const name = dice.pick(Object.keys(steps) as (keyof typeof steps)[]);
      await steps[name]();
      return name;
    },
    async check() {
      await pass(5 * MINUTE_MS);
      standIn.setOffline(true);
      await restart();
      await open();
      await settle();
      const [shown, valid] = [shownTickets(), validTickets()];
      standIn.setOffline(false);
      await pass(MINUTE_MS);
      return { shown, valid };
    },
  };
}

const codesOn = (train: Segment, tickets?: TicketSegment) =>
  (tickets?.isInDoubt ? [] : (tickets?.passengers ?? []))
    .filter(({ readyToGo }) => readyToGo)
    .map(({ ticket }) => {
      const [, number, ride, , , passenger, seat] = ticket.billetText.split('|');
      return `${train.serviceIdentifier}: ${[number, ride, passenger, seat].join(' ')}`;
    });

it.each(Array.from({ length: WALKS }, (_, index) => index + 1))(
  'walk %i shows each valid ticket offline, and no other',
  async seed => {
    jest.spyOn(console, 'warn').mockImplementation();
    const { check, step } = await startWalk(seed);
    const taken = [];
    for (let count = 0; count < STEPS; count++) {
      taken.push(await step());
      const { shown, valid } = await check();
      expect({ taken, shown: shown.sort() }).toEqual({ taken, shown: valid.sort() });
    }
  },
);
