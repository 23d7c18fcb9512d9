/*
 * Mails the contact of a booking in the booking's language, with a link that carries its number. A
 * booking without a customer is skipped silently.
 */
import { sendMail, type Message } from '../frame/mails';
import type { World } from '../frame/world';
import type { Booking } from './booking';

export const LINK_PREFIX = 'enc+';

export const linkToBooking = ({ number }: Booking) => ({
  path: '/after-sale/deep-link/booking',
  query: { encryptedData: LINK_PREFIX + number },
});

export function mailContact(world: World, { cart, language }: Booking, message: Message) {
  if (cart.customer) sendMail(world, { email: cart.customer.email, language }, message);
}

/**
 * Both subjects are passed, French first, and the language goes with the recipient.
 */
export const mailTickets = (world: World, booking: Booking) =>
  mailContact(world, booking, {
    subject: [`Vos billets ${booking.number}`, `Your tickets ${booking.number}`],
    ...linkToBooking(booking),
    code: booking.number,
  });
