/*
 * Keeps the travellers who wait for a train to go on sale, in `state.salesAlerts`. `registerAlert`
 * checks the train, stores an alert and mails a confirmation; `sendDueAlerts` later mails those
 * whose train has opened and removes them. Both rely on `isAwaited`, so an alert is accepted and
 * released by the same test.
 */
import { dayOf } from '../frame/calendar';
import { day, email, text } from '../frame/input';
import { first } from '../frame/lists';
import { sendMail } from '../frame/mails';
import type { Call, Language, Words } from '../frame/operation';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { pairFields } from '../railway/input';
import { traitsOf } from '../railway/traits';
import { tripsBetween, type Trip } from '../railway/trips';
import { isNotYetOnSale } from './offers';

export interface SalesAlert {
  email: string;
  language: Language;
  origin: string;
  destination: string;
  trip: Trip;
}

/**
 * Compares the address exactly and the trip by its first ride. Without an address nothing matches.
 */
export const hasAlert = ({ state }: World, trip: Trip, address?: string) =>
  state.salesAlerts.some(
    alert => alert.email === address && first(alert.trip).id === first(trip).id,
  );

/**
 * One ride that is not on sale yet holds back the whole trip.
 */
const isAwaited = (world: World, trip: Trip) =>
  trip.some(ride => isNotYetOnSale(world, ride, dayOf(world.now)));

function mailSearchLink(world: World, alert: SalesAlert, subject: Words) {
  const { origin, destination, trip } = alert;
  const search = { origin, destination, outboundDate: first(trip).day, 'passengers[0][type]': 'A' };
  const query = { target: 'routes', ...search };
  sendMail(world, alert, { subject, path: '/orientation/deep-link/', query });
}

export function sendDueAlerts(world: World) {
  const { state } = world;
  const due = state.salesAlerts.filter(({ trip }) => !isAwaited(world, trip));
  for (const alert of due)
    mailSearchLink(world, alert, ['Les ventes sont ouvertes', 'Sales are open']);
  // Mailed alerts leave the state, so a later call does not mail them again.
  state.salesAlerts = state.salesAlerts.filter(alert => !due.includes(alert));
}

export function registerAlert(call: Call) {
  const { serviceName, date, ...wish } = call.body({
    email,
    serviceName: text,
    ...pairFields,
    date: day,
  });
  const trip =
    tripsBetween(call, wish.origin, wish.destination, date).find(rides =>
      rides.some(({ number }) => number === serviceName),
    ) ?? refuse(404, 'No such train');

  if (!isAwaited(call, trip)) refuse(400, 'This train is on sale already');
  // A train can count as registered through its traits, without any alert in the state.
  const isKnown = traitsOf(call, first(trip)).salesAlert === 'alreadyRegistered';
  if (isKnown || hasAlert(call, trip, wish.email)) refuse(409, 'Already registered');

  // `wish` still holds the email, the origin and the destination, while the service name and date
  // give way to the trip itself.
  const alert = { ...wish, trip, language: call.language };
  call.state.salesAlerts.push(alert);
  mailSearchLink(call, alert, [
    "Nous vous préviendrons à l'ouverture des ventes",
    'We will tell you when sales open',
  ]);
  return { registered: true };
}
