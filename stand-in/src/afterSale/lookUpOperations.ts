// The ways to a booking: by number and e-mail, by a link, through an account.
import { APITypes } from '@zenta/core';
import { findSold, isHolder, opensWith, refuseUnknown } from '../bookings/access';
import {
  firstRide,
  hasContact,
  isCancelled,
  journeysOf,
  lastRide,
  type Booking,
} from '../bookings/booking';
import { checkConfirmed, holderOf } from '../bookings/life';
import { LINK_PREFIX, mailTickets } from '../bookings/mails';
import { ticketsOf, walletPassesOf } from '../bookings/tickets';
import { accountOf } from '../customers/accounts';
import { dayOf, parisInstant } from '../frame/calendar';
import { day, email, listOf, orEmpty, record, text } from '../frame/input';
import { last } from '../frame/lists';
import type { Call, Operations, Words } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { issueBookingPair } from '../frame/tokens';
import { voucherRecords } from '../payment/vouchers';
import { pairFields } from '../railway/input';
import { serves, stationOf } from '../railway/network';
import { hasLostItsSeats } from '../resale/market';
import { firmRecord } from './afterSaleRecord';

const ImportCode = APITypes.RequestErrorCodeImportBooking;

const NOT_FOUND: Words = [
  'Aucune réservation ne correspond à ce numéro et à cet e-mail.',
  'No booking has this number and this email.',
];

/**
 * Accepts undefined so that callers can pass on a failed lookup and share one 404. A group booking
 * is turned away with a 403 and its own code before any token is issued.
 */
function logIn(call: Call, booking: Booking | undefined) {
  const { t } = call;
  if (!booking) return refuse(404, 'Unknown booking', { messageFront: t(...NOT_FOUND) });
  if (booking.peculiarity === 'group') {
    const messageFront = t(
      'Cette réservation se gère auprès de votre agence.',
      'This booking is managed by your agency.',
    );
    refuse(403, 'Agency or group booking', { code: 20001, messageFront });
  }
  // Has to come before the tokens are issued, as a booking that fails this check must not be
  // opened.
  checkConfirmed(call, booking);
  return { ...issueBookingPair(call, booking.number), bookingNumber: booking.number };
}

/**
 * The number comes from the call and the address from the caller. A wrong address gives undefined
 * just as an unknown number does, so the answer does not tell which of the two was wrong.
 */
function openedBy(call: Call, address: string) {
  const booking = findSold(call, call.bookingNumber);
  return booking && hasContact(booking, address) ? booking : undefined;
}

function summaryOf({ number, cart }: Booking): APITypes.BookingSummaryRecord {
  // Both place names come from the outbound journey, also for a return trip. Without an inbound
  // journey its date is undefined and inboundCancelled is false; cancelled needs every journey to
  // be cancelled.
  const { outbound, inbound } = cart;
  return {
    bookingReference: number,
    cancelled: journeysOf(cart).every(isCancelled),
    outboundCancelled: isCancelled(outbound),
    inboundCancelled: !!inbound && isCancelled(inbound),
    originSynonyms: [stationOf(firstRide(outbound).from).city],
    destinationSynonyms: [stationOf(lastRide(outbound).to).city],
    trainOutboundTravelDate: firstRide(outbound).day,
    trainInboundTravelDate: inbound && firstRide(inbound).day,
  };
}

/** The nearest first in both lists. A booking stays upcoming until the day of its arrival ends. */
function bookingsOfAccount(call: Call): APITypes.CustomerBookings {
  const departureOf = ({ cart }: Booking) => firstRide(cart.outbound).departure;
  // Measured on the last journey, so a return trip stays upcoming after its outbound part is over.
  // Whole days are compared: a train that arrived this morning is still upcoming tonight.
  const isPast = ({ cart }: Booking) =>
    dayOf(lastRide(last(journeysOf(cart))).arrival) < dayOf(call.now);
  // Numbers for which findSold has nothing drop out here, because flatMap flattens the empty list
  // away.
  const all = accountOf(call)
    .bookingNumbers.flatMap(number => findSold(call, number) ?? [])
    .sort((one, other) => departureOf(one) - departureOf(other));

  // The list is sorted by outbound departure, earliest first. Days 1, 3, 8 and 9, with the first
  // two past, give 8, 9 as upcoming and, reversed, 3, 1 as old.
  return {
    bookings: all.filter(booking => !isPast(booking)).map(summaryOf),
    oldBookings: all.filter(isPast).reverse().map(summaryOf),
  };
}

/**
 * Adds a booking to the account of the caller, or refuses with the code that fits. The refusals
 * run from the least to the most specific knowledge of the booking, so nothing about its holder or
 * state is told before the e-mail has been accepted or a sale is found to be running.
 */
function link(call: Call) {
  const { t } = call;
  const asked = call.body({ booking: text, email: text });
  // Typed numbers are forgiven spaces around them and small letters: ' ab12 ' looks up AB12.
  const booking = call.state.bookings.get(asked.booking.trim().toUpperCase());
  // The first use below returns its result, because TypeScript does not narrow after a plain call
  // to an arrow function without a declared type; booking would still count as possibly undefined.
  const decline = (status: number, code: number, words: Words) =>
    refuse(status, t(...words), { code });

  // A customer who logs in during a sale may have named no contact yet, or a different one.
  if (!booking || !(booking.holdEnd || opensWith(call, booking, asked.email)))
    return decline(404, ImportCode.BOOKING_NOT_FOUND, NOT_FOUND);
  // Asked before the check for other holders, since the caller is a holder too and would otherwise
  // be told that the booking belongs to someone else.
  if (isHolder(call, booking))
    decline(409, ImportCode.BOOKING_ALREADY_LINKED, [
      'Cette réservation est déjà dans votre compte.',
      'This booking is in your account already.',
    ]);
  if (holderOf(call, booking))
    decline(409, ImportCode.BOOKING_ALREADY_LINKED_TO_ANOTHER_ACCOUNT, [
      'Cette réservation appartient à un autre compte.',
      'This booking belongs to another account.',
    ]);
  // Only a booking with no journey left is declined; one cancelled direction does not prevent the
  // link.
  if (journeysOf(booking.cart).every(isCancelled))
    decline(409, ImportCode.BOOKING_CANCELED, [
      'Cette réservation est annulée.',
      'This booking is cancelled.',
    ]);
  // The account keeps the number only; the booking itself is looked up whenever the list is built.
  accountOf(call).bookingNumbers.push(booking.number);
}

const keptBookings = listOf(
  record({ bookingNumber: text, email: orEmpty(text), lastModified: orEmpty(text) }),
);

export const lookUpOperations = {
  getBookingTokenByBookingNumberAndEmail: {
    route: 'POST /Token/{bookingNumber}/getTokenBookingByMail',
    bearer: 'P',
    handle: call => logIn(call, openedBy(call, call.body({ email: text }).email)),
  },

  getTokenByEncryptedData: {
    route: 'POST /Token/getTokenByEncryptedData',
    bearer: 'P',
    handle(call) {
      const { encryptedData } = call.body({ encryptedData: text });
      // What follows the prefix is used as the booking number. An unknown one ends in the 404 of
      // logIn, a missing prefix in this 400.
      if (!encryptedData.startsWith(LINK_PREFIX)) refuse(400, 'The link is damaged');
      return logIn(call, findSold(call, encryptedData.slice(LINK_PREFIX.length)));
    },
  },

  getPkPasses: {
    route: 'POST /Data/{bookingNumber}/pkPasses',
    bearer: 'P',
    handle(call) {
      const booking = openedBy(call, call.body({ email: text }).email) ?? refuseUnknown();
      checkConfirmed(call, booking);
      return walletPassesOf(call, booking);
    },
  },

  resendTicket: {
    route: 'POST /AfterSale/resendticket',
    bearer: 'P',
    handle(call) {
      const lost = call.body({ ...pairFields, email, departureDate: day });
      // The traveller has no booking number here, so all bookings are searched. One and the same
      // journey must match the day and both stations; a day from the outbound and stations from
      // the inbound do not add up to a match.
      const found = [...call.state.bookings.values()].filter(
        booking =>
          booking.isFirm &&
          hasContact(booking, lost.email) &&
          journeysOf(booking.cart).some(
            journey =>
              firstRide(journey).day === lost.departureDate &&
              serves(firstRide(journey).from, lost.origin) &&
              serves(lastRide(journey).to, lost.destination),
          ),
      );
      if (found.length === 0) refuseUnknown();
      // Several bookings can match the same trip, and each of them gets its mail.
      for (const booking of found) mailTickets(call, booking);
    },
  },

  afterSaleGetBookingsAndTickets: {
    route: 'POST /AfterSale/getBookingsAndTickets',
    bearer: ['C', 'P'],
    handle: call =>
      call.bodyAs(keptBookings).flatMap(kept => {
        // An entry that cannot be opened is left out rather than refused, so one stale booking
        // does not spoil the answer for the others.
        const booking = findSold(call, kept.bookingNumber);
        if (!booking || !opensWith(call, booking, kept.email)) return [];
        if (booking.peculiarity === 'group' || hasLostItsSeats(call, booking)) return [];
        // Compared as text with what the caller sent: if they are equal, its copy is up to date
        // and nothing is returned for it.
        if (parisInstant(booking.modifiedAt) === kept.lastModified) return [];

        // A booking that is not firm is still returned, but without tickets.
        const tickets = booking.isFirm ? ticketsOf(call, booking) : undefined;
        return { booking: firmRecord(call, booking), tickets } satisfies APITypes.BookingAndTickets;
      }),
  },

  crmGetBookings: { route: 'GET /Crm/getBookings', bearer: 'C', handle: bookingsOfAccount },

  crmGetVouchers: {
    route: 'GET /Crm/vouchers',
    bearer: 'C',
    handle: call => voucherRecords(call, accountOf(call).bookingNumbers),
  },

  crmLinkBooking: {
    route: 'POST /Crm/linkBooking',
    bearer: 'C',
    handle(call) {
      // A refusal ends the call here, so the list is returned only after a successful link and is
      // built from the extended account.
      link(call);
      return bookingsOfAccount(call);
    },
  },
} satisfies Operations;
