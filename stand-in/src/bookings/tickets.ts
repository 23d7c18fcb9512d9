import type { APITypes } from '@zenta/core';
import type { Call } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { first } from '../frame/lists';
import { familyName } from '../railway/families';
import { traitsOf } from '../railway/traits';
import { legsOf, travellersOn, type Booking, type Journey, type Leg } from './booking';
import { seatRecord } from './travelRecord';

/** Whether the railway has not cancelled the train. */
const isRunning = (call: Call, { cart, disruption }: Booking, leg: Leg) =>
  traitsOf(call, leg.ride).running !== 'doesNotRun' &&
  !(disruption === 'refund' && leg === first(cart.outbound.legs));

/** One for each passenger of the train. Its text is plain ASCII, whatever the names. */
const ticketsOn = (call: Call, booking: Booking, leg: Leg) =>
  travellersOn(leg, booking.cart).flatMap(({ id, firstName, lastName, type }) =>
    leg.places
      .filter(({ passengerId }) => passengerId === id)
      .map(place => {
        const { ride } = leg;
        const seat = `${place.carriage}-${place.number}`;
        const billetText = ['ZENTA', booking.number, ride.id, ride.from, ride.to, id, seat].join(
          '|',
        );
        return {
          firstName,
          lastName,
          type,
          readyToGo: !leg.isCancelled && isRunning(call, booking, leg),
          seatMapPassenger: { seat: seatRecord(call, leg, place) },
          ticket: { billetText, qrCode: null },
        };
      }),
  );

function checkTicketed({ isFirm }: Booking) {
  if (!isFirm) refuse(404, 'The booking has no tickets yet');
}

export function ticketsOf(call: Call, booking: Booking): APITypes.TicketsDetails {
  checkTicketed(booking);
  const sideOf = ({ legs }: Journey) => ({
    segments: legs.map(leg => ({
      // The app detects a bench by this word, in every language.
      productCategory: leg.family === 'BENCH' ? 'Banquette' : familyName(call, leg.family),
      passengers: ticketsOn(call, booking, leg),
    })),
  });
  const { outbound, inbound } = booking.cart;
  return { outbound: sideOf(outbound), inbound: inbound ? sideOf(inbound) : null };
}

/** In Base64, as a wallet takes them. They are not signed, so a real one would refuse them. */
export function walletPassesOf(call: Call, booking: Booking) {
  checkTicketed(booking);
  const passes = legsOf(booking.cart)
    .flatMap(leg => ticketsOn(call, booking, leg))
    .map(ticket => Buffer.from(JSON.stringify(ticket)).toString('base64'));
  return passes.length > 0 ? passes : refuse(404, 'All tickets of the booking are cancelled');
}
