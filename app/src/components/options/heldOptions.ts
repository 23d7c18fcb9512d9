import type { CartDetailsTypes } from '@zenta/core';
import {
  changesFrom,
  flexLines,
  isFlexOption,
  type OfferedOption,
  quantityOf,
  type SelectedOption,
  withLines,
} from './optionsForm';

type Cart = Pick<CartDetailsTypes.CartInfos, 'optionsWithoutSeatmap'>;

// In a cart both kinds of flexibility are called "flex", and only the adults' has this name.
const ADULT_FLEX_NAME = 'ZENTAFLEX';

/** What the booking holds in one direction, under the ids of the offer. */
export const heldLines = (cart?: Cart): SelectedOption[] =>
  (cart?.optionsWithoutSeatmap ?? []).map(({ optionName, name, quantity }) => ({
    id: optionName === 'flex' && name !== ADULT_FLEX_NAME ? 'flexChild' : optionName,
    quantity,
  }));

/** For a list in which one line, 0 or 1, stands for the flexibility of all travellers. */
export const withFlexAsOneLine = (held: readonly SelectedOption[]) => [
  ...(quantityOf(held, 'flex') > 0 ? [{ id: 'flex', quantity: 1 }] : []),
  ...held.filter(line => !isFlexOption(line)),
];

/** The reverse: what such a list asks of the booking. Untouched flexibility stays as it is. */
export function changesOfList(
  held: readonly SelectedOption[],
  lines: readonly SelectedOption[],
  offer: readonly OfferedOption[],
) {
  const flex = offer.find(({ id }) => id === 'flex');
  const wantsFlex = quantityOf(lines, 'flex') > 0;
  const hasFlex = quantityOf(held, 'flex') > 0;
  const counted = lines.filter(line => !isFlexOption(line));

  return changesFrom(
    held,
    flex && wantsFlex !== hasFlex ? withLines(counted, ...flexLines(flex, wantsFlex)) : counted,
  ).map(change => ({ ...change, countedFrom: quantityOf(held, change.id) }));
}
