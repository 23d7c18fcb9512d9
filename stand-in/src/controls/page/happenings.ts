// What the back end holds, and what has been asked of it.
import {
  currentCart,
  firstRide,
  isCancelled,
  journeysOf,
  lastRide,
  type Booking,
} from '../../bookings/booking';
import { linkToBooking } from '../../bookings/mails';
import { totalOf } from '../../bookings/money';
import type { LogEntry } from '../../frame/backEnd';
import { dayOf, displayDay, parisInstant } from '../../frame/calendar';
import { deepLink, screenPath } from '../../frame/links';
import type { Mail } from '../../frame/mails';
import type { World } from '../../frame/world';
import { html } from '../../pages/html';
import { stationOf } from '../../railway/network';
import { badge, code, quiet, table } from './parts';

const SHOWN_REQUESTS = 100;

const clockOf = (time: number) => parisInstant(time).slice(11, 16);

/** In a browser the app lives at this server's address, not at the domain of its links. */
function openInApp(link: string, label: string) {
  const { pathname, search } = new URL(link);
  return html`<a href="${pathname}${search}" target="app">${label}</a>`;
}

export function bookingsTable(world: World) {
  const newestFirst = [...world.state.bookings.values()].sort(
    (a, b) => b.modifiedAt - a.modifiedAt,
  );
  return table(
    ['Number', 'Journey', 'Leaves', 'Price', 'State'],
    newestFirst.map(booking => bookingRow(world, booking)),
    'No booking.',
  );
}

function bookingRow(world: World, booking: Booking) {
  const cart = currentCart(booking);
  const [leaving, arriving] = [firstRide(cart.outbound), lastRide(cart.outbound)];
  const ends = [leaving.from, arriving.to].map(station => stationOf(station).name);
  const { path, query } = linkToBooking(booking);
  const link = deepLink(world, screenPath('fr', path), query);
  const travellers = cart.passengers.length;

  return [
    booking.isFirm ? openInApp(link, booking.number) : booking.number,
    html`${ends.join(cart.inbound ? ' ⇄ ' : ' → ')} ${travellers > 1 && quiet(`× ${travellers}`)}`,
    `${displayDay(dayOf(leaving.departure)).slice(0, 5)} ${clockOf(leaving.departure)}`,
    `${totalOf(cart)} €`,
    stateOf(booking),
  ];
}

function stateOf({ cart, holdEnd, change, pendingPayment, careFee, disruption }: Booking) {
  if (pendingPayment) return badge('payment pending', 'busy');
  if (holdEnd) return badge(`held until ${clockOf(holdEnd)}`, 'busy');
  if (change) return badge(`change until ${clockOf(change.end)}`, 'busy');
  if (journeysOf(cart).every(isCancelled))
    return badge(cart.outbound.isResold ? 'resold' : 'cancelled', 'plain');
  if (careFee) return badge(`${careFee} € to pay`, 'busy');
  return disruption ? badge('disrupted', 'bad') : badge('firm', 'good');
}

export const mailsTable = (mails: Mail[]) =>
  table(
    ['Time', 'To', 'Subject', 'Code'],
    mails.map(mail => [
      clockOf(Date.parse(mail.time)),
      mail.to,
      openInApp(mail.link, mail.subject),
      mail.code && code(mail.code),
    ]),
    'No email yet. Tickets, password links and resale offers arrive here.',
  );

export const requestsTable = (log: LogEntry[]) =>
  table(
    ['Status', 'Request', 'Client', 'Bearer'],
    log
      .slice(-SHOWN_REQUESTS)
      .reverse()
      .map(({ status, method, path, client, bearer, fault }) => [
        status ? badge(status, status < 400 ? 'good' : 'bad') : badge('none', 'plain'),
        html`${quiet(method)} ${path} ${fault && badge(fault, 'busy')}`,
        client,
        bearer,
      ]),
    'No request yet. Open the app, and they show up here.',
  );
