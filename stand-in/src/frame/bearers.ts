import { settings as app } from '@zenta/core';
import { sessionOf } from '../customers/sessions';
import type { Cookies } from './cookies';
import type { Call } from './operation';
import { refuse } from './refusal';
import { wasIssued, type Right } from './tokens';
import type { World } from './world';

export type Caller =
  | Right
  | { kind: 'customer'; email: string }
  | { kind: 'fallback' }
  | { kind: 'nobody' };

const ADMITTED = {
  P: ['public'],
  C: ['customer'],
  S: ['customer', 'public'],
  /** A customer only for the bookings of the account. */
  B: ['booking', 'customer'],
  /** Any customer: one may pay for a booking that was opened by its number. */
  A: ['booking', 'customer'],
  K: ['card'],
  R: ['bookingRefresh'],
  /** The seat map's fallback token. */
  F: ['fallback'],
} satisfies Record<string, Caller['kind'][]>;

/** Whom an operation admits. "-" is anybody. */
export type Letter = keyof typeof ADMITTED | '-';

export const LETTER_OF_CALLER = {
  public: 'P',
  customer: 'C',
  booking: 'B',
  card: 'K',
  bookingRefresh: 'R',
  fallback: 'F',
  nobody: '-',
} satisfies Record<Caller['kind'], Letter>;

export function identify(world: World, bearer: string | undefined, cookies: Cookies): Caller {
  if (!bearer) return { kind: 'nobody' };
  if (wasIssued(bearer)) return world.state.grants.get(bearer) ?? { kind: 'nobody' };
  if (bearer === app.SEAT_MAP_FALLBACK_TOKEN) return { kind: 'fallback' };

  const session = sessionOf(world, cookies);
  return session ? { kind: 'customer', email: session.email } : { kind: 'nobody' };
}

export const admits = (letter: Letter, { kind }: Caller) =>
  letter === '-' || ADMITTED[letter].some(admitted => admitted === kind);

/** The booking of somebody else looks like one that does not exist. */
export function checkHolder({ state, caller, bookingNumber }: Call, letter: Letter) {
  if (!bookingNumber || letter === '-') return;

  const isStranger =
    caller.kind === 'customer'
      ? letter === 'B' && !state.accounts.get(caller.email)?.bookingNumbers.includes(bookingNumber)
      : caller.kind === 'booking' && caller.bookingNumber !== bookingNumber;
  if (isStranger) refuse(404, 'Unknown booking');
}

/** Who makes a pending change: a pair of booking tokens with all its refreshes, or a customer. */
export function ownerOf(caller: Caller) {
  if (caller.kind === 'customer') return caller.email;
  return 'owner' in caller ? caller.owner : caller.kind;
}
