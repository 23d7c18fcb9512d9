/*
 * Tests the booking page within the whole started app, against a simulated back end on which
 * `standIn.play` sets delays, cuts and error statuses. A test opens a booking by its number,
 * presses buttons by their French labels, moves the time on with `pass`, and then reads the route,
 * the store or the screen. The first cases cover the actions offered and the unconfirmed changes,
 * the next ones the copy on the device and the tickets, and the last group the links that open a
 * booking. The waits are tied to the delays of the faults, so the two have to be changed together.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import type { Fault } from '@zenta/stand-in';
import { callsOf, phone } from '#app/phone/testing';
import { spoken } from '#app/testing/spoken';
import { customer, pass, press, startApp } from '#app/testing/startApp';
import { buttons, EXCHANGE, goOffline, pageOf, routeName } from './testing/steps';

const { actions, selectors } = Store.AfterSale;

/**
 * The patterns match the start of a label, so text that follows it does not matter. The keys are
 * the words used in `SEEDS`; a new action needs an entry here, since `offeredActions` passes over
 * a button that it does not know.
 */
const LABELS = {
  tickets: /^Accéder à vos billets/,
  stay: /^Confirmer le voyage/,
  refund: /^Annuler et me faire rembourser/,
  withdraw: /^Annuler la revente/,
  options: /^Ajouter des options/,
  exchange: EXCHANGE,
  sell: /^Revendre ma place/,
  names: /^Modifier les passagers/,
  add: /^Ajouter un enfant/,
  vouchers: /^Mes bons d'achat/,
  assistance: /^Demander une assistance/,
  share: /^Partager/,
  calendar: /^Ajouter à mon calendrier/,
};

/** In the order in which they appear on the page. */
function offeredActions() {
  // Keeps the elements themselves, since the lookup below compares them by identity and not by
  // label.
  const found = Object.entries(LABELS).map(([action, name]) => ({ action, all: buttons(name) }));
  // Walks through the buttons of the page and turns each into its key, so the order of `LABELS`
  // has no effect. An unknown button gives `[]`, which `flatMap` drops, and a label that appears
  // on two buttons gives its key twice.
  return buttons()
    .flatMap(button => found.find(({ all }) => all.includes(button))?.action ?? [])
    .join(' ');
}

const INFO = 'vouchers assistance share calendar';
/**
 * Builds on `INFO`, so a change to the closing actions reaches every row that uses either
 * constant.
 */
const CHANGES = `options exchange names add ${INFO}`;

/**
 * Each row holds booking numbers, separated by spaces, and the exact actions expected for each of
 * them. `RETURN` expands to "tickets options options exchange names add vouchers assistance share
 * calendar": `options` stands in the row and again in `CHANGES`, so two such buttons must be
 * there.
 */
const SEEDS: [numbers: string, actions: string][] = [
  ['ONEWAY CHANGE PETKID WHEELS BENCHS FEES12 TODAY1 ONLYIN', `tickets ${CHANGES}`],
  ['TODAY2', `tickets exchange names add ${INFO}`],
  ['RETURN', `tickets options ${CHANGES}`],
  ['OPNDAY', `tickets options ${INFO}`],
  ['LOCKED', `tickets ${INFO}`],
  ['ITEMSX', `tickets exchange names ${INFO}`],
  ['PASSED', 'tickets vouchers assistance'],
  ['CANCEL SOLDIT', 'vouchers'],
  ['STAYON NOSTOP', `tickets stay ${CHANGES}`],
  ['STAYFL', `tickets stay options exchange sell names add ${INFO}`],
  ['REFUND', `tickets refund exchange names add ${INFO}`],
  ['NEWDAY', `tickets exchange options names add ${INFO}`],
  ['SELLME', `tickets options exchange sell names add ${INFO}`],
  ['ONSALE', `tickets withdraw options exchange sell names add ${INFO}`],
];

// One started app goes through all the bookings by `setScene`, so this also shows that nothing
// offered for one booking remains on the next. The longer time limit is for the whole loop.
it('offers on each kind of booking what it allows, and nothing else', async () => {
  const { setScene } = await startApp();

  for (const [numbers, expected] of SEEDS)
    for (const number of numbers.split(' ')) {
      await act(() => setScene(pageOf(number)));
      await pass(100);
      // The number stands on both sides so that a failure names the booking concerned.
      expect(`${number}: ${offeredActions()}`).toBe(`${number}: ${expected}`);
    }
}, 90_000);

// Looks just before and just after the toast's end: it is still there at 2.9 seconds and gone at
// 3.1. The clipboard must have received a single call, without the words around the number.
it('copies the number alone on a long press, and says so for three seconds', async () => {
  await startApp(pageOf('ONEWAY'));

  fireEvent(screen.getByText('Réservation n° ONEWAY'), 'longPress');
  await pass(2900);
  expect(callsOf('clipboard', 'setText')).toEqual([['ONEWAY']]);
  expect(screen.getByText('Numéro de réservation copié')).toBeTruthy();

  await pass(200);
  expect(screen.queryByText('Numéro de réservation copié')).toBeNull();
});

// The pet is added to the booking but never confirmed. Coming back to the page must undo it in the
// store and also end the change, hence the check of the tunnel as well as of the count.
it('discards a change that comes back to the page unconfirmed', async () => {
  const { afterSales, request, select } = await startApp(pageOf('ONEWAY'));
  await press(LABELS.add);
  await act(() => request(actions.addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 }));

  act(() => afterSales.navigate('Booking'));
  await pass();

  expect(select(selectors.bookingSelector)?.nbAnimal).toBe(0);
  expect(select(selectors.currentTunnelSelector)).toBe('initial');
});

it('does not show an unconfirmed change as booked when it cannot be discarded', async () => {
  const { afterSales, request } = await startApp(pageOf('ONEWAY'));
  await press(LABELS.add);
  await act(() => request(actions.addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 }));
  // Goes offline after the pet has been added, so that it is the discarding that fails and not the
  // change itself.
  const goOnline = goOffline();

  act(() => afterSales.navigate('Booking'));
  await pass(2500);
  expect(offeredActions()).toBe('');

  // The new try has to discard the change first; the full list of actions then shows that the page
  // is usable again.
  goOnline();
  await press('Actualiser');
  expect(offeredActions()).toBe(`tickets ${CHANGES}`);
});

// The three faults hit the booking at different moments: an answer after 8 seconds, none at all,
// and an immediate error. In each case the traveller is on the tickets by the time the outcome is
// known.
it.each<[string, Fault]>([
  ['the booking arrives late', { match: { path: '*/booking' }, play: 'delay', ms: 8000 }],
  ['its request times out', { match: { path: '*/booking' }, play: 'silence' }],
  ['the back end is down', { match: { path: '*' }, play: 'status', status: 503 }],
])('leaves the stored tickets on screen when %s', async (_, fault) => {
  const { resetToAfterSales, standIn } = await startApp(pageOf('ONEWAY'));
  // The first opening has left a copy on the device. Going back to the list and pressing the
  // booking there makes the page start from that copy while the request is in trouble.
  act(() => resetToAfterSales());
  await pass();
  standIn.play({ ...fault, times: 0 });

  await press(/ONEWAY/);
  await pass(2000);
  await press(LABELS.tickets);
  // Longer than the 8-second delay and meant to outlast the time limit of the silent request, so a
  // late result has had its chance to replace the tickets.
  await pass(31_000);

  expect(screen.getByRole('button', { name: 'Revenir à ma réservation' })).toBeTruthy();
});

it('opens a stored booking and its tickets without a network, and recovers when it is back', async () => {
  const { dispatch, afterSales, select, resetToAfterSales } = await startApp(pageOf('ONEWAY'));
  const goOnline = goOffline();
  // Clears the after-sale state while offline, so the booking and its tickets have to come from
  // what the device has stored.
  act(() => {
    resetToAfterSales();
    dispatch(actions.resetAfterSale());
    dispatch(actions.loginByBookingNumberAndEmail(pageOf('ONEWAY').booking));
    afterSales.navigate('Booking', { bookingNumber: 'ONEWAY' });
  });
  await pass(2500);

  await press(LABELS.tickets);
  await pass(2000);
  expect(screen.getByText(/Camille/)).toBeTruthy();
  await press('Revenir à ma réservation');

  // An exchange needs the back end, unlike the tickets, so offline it ends in the message about
  // the connection.
  await press(EXCHANGE);
  expect(screen.getByText(/votre connexion à internet/)).toBeTruthy();
  await press('Actualiser');
  // The first new try was made offline. The traveller now gives the change up with the network
  // back, and the exchange must then open normally, with the booking's status at success.
  goOnline();
  await press('Annuler les modifications');

  await press(EXCHANGE);
  expect(routeName()).toBe('TicketExchangeModal');
  expect(select(selectors.bookingStatusSelector)).toBe('success');
});

it('says that it shows the copy on the device, and reads the booking once the service is back', async () => {
  const { resetToAfterSales, standIn } = await startApp(pageOf('ONEWAY'));
  act(() => resetToAfterSales());
  await pass();
  // Fails the login rather than the reading of the booking, so the page has no way to get past its
  // copy.
  standIn.play({ match: { path: '/Token/*' }, play: 'status', status: 503, times: 0 });
  const notice = () => screen.queryByText(/^Réservation enregistrée sur cet appareil/);

  await press(/ONEWAY/);
  await pass(2500);
  expect(notice()).toBeTruthy();

  standIn.clearFaults();
  // Nothing is pressed in between: the notice has to go by the page's own next attempt, within
  // these 11 seconds.
  await pass(11_000);
  expect(notice()).toBeNull();
});

it('waits for a slow response in place of the copy, and does not start again', async () => {
  const { resetToAfterSales, standIn } = await startApp(pageOf('ONEWAY'));
  act(() => resetToAfterSales());
  await pass();
  // The response takes 15 seconds. At 10 the copy is on screen, and at 16 the booking must have
  // replaced it. Had the page started the request again at 10 seconds, the answer would come at
  // about 25 and the notice would still be there.
  standIn.play({ match: { path: '*/booking' }, play: 'delay', ms: 15_000, times: 0 });
  const notice = () => screen.queryByText(/^Réservation enregistrée sur cet appareil/);

  await press(/ONEWAY/);
  await pass(10_000);
  expect(notice()).toBeTruthy();
  await pass(6000);
  expect(notice()).toBeNull();
});

it('does not go on asking for a booking that the back end refuses', async () => {
  const { resetToAfterSales, standIn } = await startApp(pageOf('ONEWAY'));
  act(() => resetToAfterSales());
  await pass();
  standIn.play({ match: { path: '*/booking' }, play: 'status', status: 403, times: 0 });
  await press(/ONEWAY/);
  await press('Actualiser');
  // The copy on the device has replaced the first refusal, so it asks once more.
  await pass(15_000);
  // Counts requests for the booking alone, as the page may go on with others.
  const requests = () => standIn.log().filter(({ path }) => path.endsWith('/booking'));
  const { length } = requests();

  // Compares with the count taken before, not with a fixed number: what matters is that a further
  // minute adds no request.
  await pass(60_000);
  expect(requests()).toHaveLength(length);
});

it('shows the new train with its own seat after an exchange made elsewhere', async () => {
  const { select, standIn } = await startApp(pageOf('ONEWAY'));
  const opened = select(selectors.bookingSelector)!;
  // Only the train's number changes; the other fields stay as they were, so the response still
  // fits the opened trip. `7777`, carriage 12 and seat 345 were not on the page before and can
  // reach the screen only from this response.
  const segments = [{ ...opened.outbound.segments[0]!, serviceName: '7777' }];
  const booking = { ...opened, outbound: { ...opened.outbound, segments } };
  const passengers = [{ seatMapPassenger: { seat: { carriage: 12, number: '345' } } }];
  const tickets = { outbound: { segments: [{ passengers }] } };
  const match = { path: '*/getBookingsAndTickets' };
  standIn.play({ match, play: 'status', status: 200, body: [{ booking, tickets }], times: 0 });

  await press(LABELS.tickets);

  expect(screen.getByText(/7777/)).toBeTruthy();
  expect(screen.getByText(/12.*345/)).toBeTruthy();
});

// The two bookings get the same result from different sources, so a change that reads just one of
// them fails one of the rows.
it.each([
  ['the live news', 'TODAY2'],
  ['the booking', 'REFUND'],
])('strikes out a train that %s calls off, also on its ticket', async (_, number) => {
  const { select } = await startApp(pageOf(number));
  const { name } = select(selectors.bookingSelector)!.outbound.departureStation;
  const struckOut = `Gare non desservie - ${name}`;
  expect(spoken()).toContain(struckOut);

  await press(LABELS.tickets);
  // The same words must be on the ticket, and the next check makes sure that the ticket's code is
  // still displayed with them.
  expect(spoken()).toContain(struckOut);
  expect(screen.getByLabelText(/^Code du billet/)).toBeOnTheScreen();
});

it('offers a new try for tickets that neither the back end nor the device can give', async () => {
  const { standIn } = await startApp({
    ...pageOf('ONEWAY'),
    // Set before the start, so the opening of the booking cannot already have stored tickets on
    // the device.
    beforeStart: ({ play }) => play({ match: { path: '*Tickets' }, play: 'cutBefore', times: 0 }),
  });
  await press(LABELS.tickets);
  await pass(2000);

  standIn.clearFaults();
  await press('Actualiser');

  expect(screen.getByText(/Camille/)).toBeTruthy();
});

it("loads the tickets of the account's past trip that has no e-mail", async () => {
  const { request, select, standIn } = await startApp({
    ...pageOf('PAST01'),
    customer: customer(),
  });
  // Keeps the past booking but takes out its customer, so there is no e-mail in it with which the
  // tickets could be asked for.
  const body = { ...select(selectors.bookingSelector), customer: undefined };
  standIn.play({ match: { path: '*/booking' }, play: 'status', status: 200, body });
  // Reads the booking again so that the altered version replaces the one in the store before the
  // tickets are opened.
  await act(() => request(actions.fetchBooking, 'PAST01'));

  await press(LABELS.tickets);

  expect(screen.getByLabelText(/^Code du billet/)).toBeOnTheScreen();
});

it('opens the tickets on the way back as soon as the outbound day is over in Paris', async () => {
  await startApp(pageOf('RETURN'));
  // 02:00 at +02:00 is midnight UTC on 19 May, while a clock further west still shows the 18th.
  // The time is changed after the page has opened, so the tab has to be chosen when the tickets
  // are opened.
  jest.setSystemTime(new Date('2026-05-19T02:00:00+02:00'));

  await press(LABELS.tickets);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent(/retour/);
});

it('opens no modal over the tickets when a slow request of the page ends', async () => {
  const { standIn } = await startApp(pageOf('STAYON'));
  // One request gets no answer and the other gets it after 8 seconds, so both are still open when
  // the tickets appear.
  standIn.play({ match: { path: '*/booking' }, play: 'silence' });
  standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 8000 });

  await press(LABELS.assistance);
  await press('Fermer');
  await press(LABELS.stay);
  await press(LABELS.tickets);
  // Lets both requests come to their end. A modal opened by either would become the current route
  // in place of `Tickets`.
  await pass(31_000);

  expect(routeName()).toBe('Tickets');
});

it('logs in again on a new try, when the device has no full copy of the booking', async () => {
  const { dispatch, select, resetToAfterSales } = await startApp(pageOf('ONEWAY'));
  const goOnline = goOffline();
  // Replaces the stored copy by one marked as not coming from after-sale, so the device has
  // something in its list but not enough to fill the page.
  const copyOfSale = { ...select(selectors.bookingSelector)!, isAftersale: false };
  act(() => {
    dispatch(Store.SavedBookings.actions.saveSaleBooking(copyOfSale));
    resetToAfterSales();
  });
  await pass();
  await press(/ONEWAY/);
  await pass(2500);

  goOnline();
  // Reading the booking alone would not do here, since the offline attempt never logged in; the
  // full list of actions proves that the login was made too.
  await press('Actualiser');

  expect(offeredActions()).toBe(`tickets ${CHANGES}`);
});

describe('a link', () => {
  // Delivers a link as the phone does, with the number inside the `encryptedData` value, and gives
  // the app a second to follow it.
  async function receive(number: string, action = '') {
    const path = `/fr-FR/after-sale/deep-link/booking?encryptedData=enc+${number}&action=${action}`;
    act(() => phone.fire('link', `https://next.zenta.example${path}`));
    await pass(1000);
  }

  it('is checked against its own booking, whichever was open before', async () => {
    // `LOCKED` offers no exchange and `ONEWAY` does, as `SEEDS` shows. If a link were checked
    // against the booking already open, the first one here would be refused and the second let
    // through.
    const { select } = await startApp(pageOf('LOCKED'));

    await receive('ONEWAY', 'exchangeOutbound');
    expect(routeName()).toBe('SearchResults');
    expect(app.currentRoute()?.params).toMatchObject({ isExchangeTunnel: true });

    await receive('LOCKED', 'exchangeOutbound');
    expect(routeName()).toBe('Booking');
    expect(select(selectors.bookingNumberSelector)).toBe('LOCKED');

    // The exchange of the other booking is gone, and the way back does not lead into it.
    await press(/^retour à la page/);
    expect(routeName()).toBe('SearchEngine');
  });

  // Cuts the login in one run and the reading of the booking in the other, since a link depends on
  // both.
  it.each(['*/Token/*', '*/booking'])('can be tried again when %s does not respond', async path => {
    const { standIn } = await startApp();
    // Without `times` the fault does not repeat, so the new try gets its answer.
    standIn.play({ match: { path }, play: 'cutBefore' });

    await receive('ONEWAY', 'exchangeOutbound');
    await pass(2000);
    await press('Actualiser');
    await pass();

    // Arriving at the results, and not on the booking page, shows that the link's action was kept
    // through the failure.
    expect(routeName()).toBe('SearchResults');
  });

  it('does not pull the traveller off the tickets, nor start later on the page that they left', async () => {
    const { standIn } = await startApp();
    // Holds back the search for 8 seconds, which leaves time to open the tickets and come back
    // before the exchange can begin.
    standIn.play({ match: { path: '*/productsearch' }, play: 'delay', ms: 8000, times: 0 });

    await receive('ONEWAY', 'exchangeOutbound');
    await press(LABELS.tickets);
    await press('Revenir à ma réservation');
    // By now the search has answered. The traveller is back on the very page from which the
    // exchange would have started, and it must still not start.
    await pass(9000);

    expect(routeName()).toBe('Booking');
  });

  it('opens the vouchers before the booking, and returns to its page if that fails', async () => {
    const { standIn } = await startApp();
    // The booking never arrives on the first try, so reaching the vouchers cannot depend on it.
    standIn.play({ match: { path: '*/booking' }, play: 'silence' });

    await receive('ONEWAY', 'voucher');
    expect(routeName()).toBe('Vouchers');

    // Once the request has been given up, the page with its button for a new try takes the place
    // of the vouchers. The new try must bring them back with no loader left behind.
    await pass(31_000);
    await press('Actualiser');
    await pass();
    expect(routeName()).toBe('Vouchers');
    expect(screen.queryByRole('progressbar')).toBeNull();
  });

  it('gives no route name to the back arrow of a page that it opens over a purchase', async () => {
    await startApp({ sale: { until: 'SearchResults' } });
    await receive('ONEWAY');

    // Found by its whole label, so the press fails if a route name takes the place of the generic
    // wording.
    await press('retour à la page précédente');
    expect(routeName()).toBe('SearchResults');
  });

  it('leads to the error page when it names no booking', async () => {
    await startApp();

    act(() => phone.fire('link', 'https://next.zenta.example/fr-FR/after-sale/deep-link/booking'));
    await pass(1000);

    expect(screen.getByText('Page introuvable')).toBeOnTheScreen();
  });

  it('leads to a pending payment in place of its action, and says when it is refused', async () => {
    await startApp();

    // The exchange asked for by the link must give way to the payment, and closing the modal must
    // not start it after all.
    await receive('CRCPAY', 'exchangeOutbound');
    expect(routeName()).toBe('PendingPaymentModal');
    await press('Pas maintenant');
    expect(routeName()).toBe('Booking');

    await receive('PAYPND', 'addoptionsOutbound');
    expect(routeName()).toBe('BookingConfirmation');
    expect(screen.getByText('PAYPND')).toBeOnTheScreen();
    // On the confirmation the number is plain text. A button for it would have an accessible name
    // that spells out the letters.
    expect(screen.queryByRole('button', { name: /P,A,Y,P,N,D/ })).toBeNull();

    // An ordinary booking next, to show that the pending payment of the previous one does not stay
    // behind.
    await receive('ONEWAY');
    expect(routeName()).toBe('Booking');

    // The voucher action opens its page before the booking is known, so a refused number has to
    // bring the traveller back to the booking page, where the error is shown.
    await receive('NOSUCH', 'voucher');
    await pass(3000);
    expect(routeName()).toBe('Booking');
    expect(screen.getByText(/^Une erreur est survenue/)).toBeOnTheScreen();
  });
});
