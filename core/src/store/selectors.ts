import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit';
import { isSameData } from '#core/utils/isSameData';

/**
 * Memoises only the last result, so that a selector which reads the clock never returns an old one.
 */
export const createSelector = createSelectorCreator({
  memoize: lruMemoize,
  argsMemoize: lruMemoize,
});

/**
 * For a selector that reads the clock, beside its input `minuteSelector`. A new result with the same
 * content is not passed on, so that no page is drawn again each minute.
 */
export const createClockSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: isSameData },
  argsMemoize: lruMemoize,
});

/** For a selector that takes arguments: the same small, plain arguments give the same function. */
export function selectorFactory<Args extends unknown[], Selector>(
  make: (...args: Args) => Selector,
) {
  const made = new Map<string, Selector>();
  return (...args: Args) => {
    const key = JSON.stringify(args);
    if (!made.has(key)) made.set(key, make(...args));
    return made.get(key)!;
  };
}
