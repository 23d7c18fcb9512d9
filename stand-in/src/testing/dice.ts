export type Dice = ReturnType<typeof createDice>;

/** Chance that repeats itself for the same seed. */
export function createDice(seed: number) {
  let state = seed * 2_654_435_761;

  /** From 0 to below 1. */
  function roll() {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  return {
    happens: (probability: number) => roll() < probability,
    pick: <Item>(items: readonly Item[]) => items[Math.floor(roll() * items.length)]!,
  };
}
