import type { Direction } from '../../../api/records';
import { parseOption, sortCbOptions } from '../../../booking/offeredOptions';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import { optionsSlice } from './slices';

export const byDirectionSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => optionsSlice(state)[direction],
);

export const optionsStatusSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => optionsSlice(state)[direction].status,
);

const offerOf = (direction: Direction) => (state: RootState) => optionsSlice(state)[direction].data;

export const productsSelector = selectorFactory((direction: Direction) =>
  createSelector(offerOf(direction), offer => [...(offer?.options ?? [])]),
);

export const optionsSelector = selectorFactory((direction: Direction, childrenCount?: number) =>
  createSelector(productsSelector(direction), products =>
    products.map(product => parseOption(product, childrenCount)).sort(sortCbOptions),
  ),
);

export const allOptionsSelector = createSelector(
  optionsSelector('outbound'),
  optionsSelector('inbound'),
  (outbound, inbound) => ({ outbound, inbound }),
);

export const seatmapAvailableSelector = createSelector(
  offerOf('outbound'),
  offerOf('inbound'),
  (outbound, inbound) => ({
    outbound: outbound?.seatmapAvailable,
    inbound: inbound?.seatmapAvailable,
  }),
);

export const segmentsSeatmapsAvailableSelector = selectorFactory((direction: Direction) =>
  createSelector(offerOf(direction), offer => offer?.seatmapsAvailable ?? {}),
);
