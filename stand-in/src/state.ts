import type { APITypes } from '@zenta/core';
import type { Booking } from './bookings/booking';
import { passBookingTime } from './bookings/life';
import type { Account } from './customers/accounts';
import { seedAccounts } from './customers/seedAccounts';
import { endSessions, type Session } from './customers/sessions';
import type { SignOn } from './customers/signOnPages';
import { copy } from './frame/copy';
import type { Mail } from './frame/mails';
import { forgetEndedTokens, type Grant } from './frame/tokens';
import type { World } from './frame/world';
import type { RefundForm } from './payment/refundPages';
import type { Challenge } from './payment/securePages';
import type { RefundLink, Voucher } from './payment/vouchers';
import type { Traits } from './railway/traits';
import { freeLapsedMatches, type Match, type SellerOffer, type Waiter } from './resale/market';
import { sendDueAlerts, type SalesAlert } from './search/salesAlerts';
import { seedBookings } from './seed/seedBookings';
import { seedVouchers } from './seed/seedVouchers';
import type { Settings } from './settings';

/**
 * Records, lists and maps only, without shared references: every request works on a deep copy.
 * Anything keyed by caller input is a Map, so that "constructor" finds nothing.
 */
const emptyState = (seededAt: number, invented: number) => ({
  seededAt,
  /** How many ids and codes have been generated. */
  invented,
  grants: new Map<string, Grant>(),
  sessions: new Array<Session>(),
  /** By e-mail, in lower case. */
  accounts: new Map<string, Account>(),
  /**
   * Who has passed the single sign-on's login page: by its cookie, and by the code that it gave.
   */
  signOns: new Map<string, SignOn>(),
  signOnCodes: new Map<string, SignOn>(),
  /** Blocks put in by hand, by language and name. */
  content: new Map<string, APITypes.CmsBlock>(),
  /** Newest first. */
  mails: new Array<Mail>(),

  /** What has happened to single trains, by their ids. */
  incidents: new Map<string, Traits>(),
  salesAlerts: new Array<SalesAlert>(),
  bookings: new Map<string, Booking>(),
  vouchers: new Map<string, Voucher>(),
  /** The open 3-D Secure pages and refund forms, by the ids in their addresses. */
  challenges: new Map<string, Challenge>(),
  refundForms: new Map<string, RefundForm>(),
  /** By token. */
  refundLinks: new Map<string, RefundLink>(),
  /** The resale: who sells and who waits, oldest first, and the seats that are kept for a buyer. */
  sellerOffers: new Array<SellerOffer>(),
  waiters: new Array<Waiter>(),
  matches: new Map<string, Match>(),
});

export type State = ReturnType<typeof emptyState>;

let lastSeeding: { key: string; state: State } | undefined;

/** Tests start from the same moment hundreds of times, and copying is much faster than seeding. */
export function seededState(settings: Settings, now: number, invented = 0): State {
  const key = JSON.stringify([settings, now, invented]);
  if (lastSeeding?.key !== key) {
    const world = { state: emptyState(now, invented), settings, now };
    seedAccounts(world);
    seedVouchers(world);
    seedBookings(world);
    lastSeeding = { key, state: world.state };
  }
  return copy(lastSeeding.state);
}

/** Applies what happens with time. Runs before each request, so that the server needs no timer. */
export function passTime(world: World) {
  forgetEndedTokens(world);
  endSessions(world, ({ refreshEnd }) => refreshEnd <= world.now);
  passBookingTime(world);
  freeLapsedMatches(world);
  sendDueAlerts(world);
}
