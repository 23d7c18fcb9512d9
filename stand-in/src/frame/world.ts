import { createHash } from 'node:crypto';
import type { Settings } from '../settings';
import type { State } from '../state';

/** Everything that a rule may read. Nothing reads the machine's clock or a random source. */
export interface World {
  /** A mutable copy: it replaces the state when the request succeeds. */
  state: State;
  settings: Settings;
  /** Milliseconds since the epoch, the same from the start of a request to its end. */
  now: number;
}

export const inSeconds = ({ now }: World, seconds: number) => now + seconds * 1000;

const ALPHABET = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** Up to 32 capitals and digits, different at each call: for numbers, codes and ids. */
export function invent({ state, settings, now }: World, length: number) {
  const bytes = createHash('sha256')
    .update(`${settings.seed} ${now} ${++state.invented}`)
    .digest();
  return Array.from(bytes.subarray(0, length), byte => ALPHABET[byte % ALPHABET.length]).join('');
}
