import type { Language, Words } from '../frame/operation';
import { deepLink, sendMail, type World } from '../frame/world';
import type { Booking } from './booking';

interface Letter {
  subject: Words;
  /** Of a link that opens the app, after its language. */
  path: string;
  query: Record<string, string>;
  code?: string;
}

export const LINK_PREFIX = 'enc+';

export function writeTo(
  world: World,
  { email, language }: { email: string; language: Language },
  { subject: [french, english], path, query, code }: Letter,
) {
  const [locale, subject] = language === 'en' ? ['en-GB', english] : ['fr-FR', french];
  sendMail(world, { to: email, subject, link: deepLink(world, `/${locale}${path}`, query), code });
}

export function writeToContact(world: World, { cart, language }: Booking, letter: Letter) {
  if (cart.customer) writeTo(world, { email: cart.customer.email, language }, letter);
}

export const mailTickets = (world: World, booking: Booking) =>
  writeToContact(world, booking, {
    subject: [`Vos billets ${booking.number}`, `Your tickets ${booking.number}`],
    path: '/after-sale/deep-link/booking',
    query: { encryptedData: LINK_PREFIX + booking.number },
    code: booking.number,
  });
