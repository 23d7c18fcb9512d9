import type { APITypes } from '@zenta/core';
import { parisInstant } from './calendar';
import { inSeconds, invent, type World } from './world';

/** A pair of booking tokens and all its refreshes have one owner. */
interface BookingPair {
  bookingNumber: string;
  owner: string;
}

export type Right =
  | { kind: 'public' }
  | { kind: 'card' }
  | ({ kind: 'booking' } & BookingPair)
  | ({ kind: 'bookingRefresh' } & BookingPair);

export type Grant = Right & { end: number };

const PREFIX = 'zenta.';

/** Also true for a token that has expired and was removed. */
export const wasIssued = (text: string, kind?: Right['kind']) =>
  text.startsWith(kind ? `${PREFIX}${kind}.` : PREFIX);

export function issueToken(world: World, right: Right, seconds: number): APITypes.Token {
  const token = `${PREFIX}${right.kind}.${invent(world, 24)}`;
  const end = inSeconds(world, seconds);
  world.state.grants.set(token, { ...right, end });
  return { token, expirationDate: parisInstant(end) };
}

/** Revokes this owner's previous pair. */
export function issueBookingPair(
  world: World,
  bookingNumber: string,
  owner = invent(world, 12),
): APITypes.TokenResponse {
  endTokens(world, grant => 'owner' in grant && grant.owner === owner);

  const { bookingTokenSeconds, bookingRefreshSeconds } = world.settings;
  const pair = { bookingNumber, owner };
  const access = issueToken(world, { kind: 'booking', ...pair }, bookingTokenSeconds);
  const refresh = issueToken(world, { kind: 'bookingRefresh', ...pair }, bookingRefreshSeconds);
  return {
    ...access,
    refreshToken: refresh.token,
    refreshTokenExpirationDate: refresh.expirationDate,
  };
}

export const forgetEndedTokens = (world: World) => endTokens(world, ({ end }) => end <= world.now);

function endTokens({ state }: World, hasEnded: (grant: Grant) => boolean) {
  for (const [token, grant] of state.grants) if (hasEnded(grant)) state.grants.delete(token);
}
