import type { APITypes } from '@zenta/core';
import type { Account } from './customers/accounts';
import { seedAccounts } from './customers/seedAccounts';
import { endSessions, type Session } from './customers/sessions';
import type { SignOn } from './customers/signOnPages';
import { forgetEndedTokens, type Grant } from './frame/tokens';
import type { Mail, World } from './frame/world';
import type { Settings } from './settings';

/**
 * Records, lists and maps only, and each thing in one place: every request works on a deep copy.
 * Whatever a caller's text looks up is a map, where "constructor" finds nothing.
 */
const emptyState = (seededAt: number, invented: number) => ({
  seededAt,
  /** How many texts have been invented. */
  invented,
  grants: new Map<string, Grant>(),
  sessions: new Array<Session>(),
  /** By e-mail, in small letters. */
  accounts: new Map<string, Account>(),
  /** Who has passed the single sign-on's log-in page: by its cookie, and by the code that it gave. */
  signOns: new Map<string, SignOn>(),
  signOnCodes: new Map<string, SignOn>(),
  /** Blocks put in by hand, by language and name. */
  content: new Map<string, APITypes.CmsBlock>(),
  /** Newest first. */
  mails: new Array<Mail>(),
});

export type State = ReturnType<typeof emptyState>;

export function seededState(settings: Settings, now: number, invented = 0): State {
  const world = { state: emptyState(now, invented), settings, now };
  seedAccounts(world);
  return world.state;
}

/** What happens by itself. Runs before each request, so that the server needs no timer. */
export function passTime(world: World) {
  forgetEndedTokens(world);
  endSessions(world, ({ refreshEnd }) => refreshEnd <= world.now);
}
