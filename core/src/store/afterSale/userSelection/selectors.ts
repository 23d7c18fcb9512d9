import type { Direction } from '../../../api/records';
import { createSelector, selectorFactory } from '../../selectors';
import { selectionSelectorsOf } from '../../common/userSelection';
import { userSelectionSlice } from './slices';

export const {
  serviceSelector,
  selectedPackageSelector,
  serviceInfosSelector,
  hasZentaSlowSelector: isZentaSlowSelector,
  isFullZentaSlowSelector,
  kelmMessageUfrSelector,
} = selectionSelectorsOf(userSelectionSlice);

export const selectedPackageDescriptionSelector = selectorFactory((direction: Direction) =>
  createSelector(selectedPackageSelector(direction), offer => offer?.description ?? []),
);
