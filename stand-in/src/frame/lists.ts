export const sum = <Item>(items: Item[], valueOf: (item: Item) => number) =>
  items.reduce((total, item) => total + valueOf(item), 0);

/** 0, 1, ... up to but excluding `length`. */
export const range = (length: number) => Array.from({ length }, (_, index) => index);

/** The first of those with the lowest value. */
export const lowest = <Item>(items: Item[], valueOf: (item: Item) => number) =>
  items.reduce<Item | undefined>(
    (best, item) => (best === undefined || valueOf(item) < valueOf(best) ? item : best),
    undefined,
  );

/** For lists that are never empty: the stops of a train, the trains of a journey. */
export const first = <Item>(items: Item[]) => items[0] ?? emptyList();
export const last = <Item>(items: Item[]) => items.at(-1) ?? emptyList();

function emptyList(): never {
  throw new Error('The list is empty');
}
