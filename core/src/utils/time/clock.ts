/** The only source of the current time. Tests set it with fake timers. */
export const now = () => new Date();

/** How far the back end's clock is ahead of the device's. */
let leadMs = 0;

/**
 * The back end's time, for all that it dates: tokens, sessions and holds. The device's own clock may
 * be hours off.
 */
export const backEndNow = () => new Date(now().getTime() + leadMs);

/**
 * Takes the `Date` of a response. It names a whole second between the request and now, and a clock
 * that agrees with it stays as it is.
 */
export function readBackEndClock(date: string | null, sentAt: Date) {
  const second = Date.parse(date ?? '');
  const shortest = second - now().getTime();
  const longest = second + 999 - sentAt.getTime();
  if (leadMs < shortest || leadMs > longest) leadMs = shortest;
}
