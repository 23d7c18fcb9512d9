import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Direction, Package, Service } from '#core/api/records';
import {
  selectionSelectorsOf,
  takeService,
  type Selections,
} from '#core/store/common/userSelection';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { revertedAfterSale } from './booking/state';

export const selectService = createAction(
  'afterSale/userSelection/selectService',
  (direction: Direction, service?: Service) => ({ payload: { direction, service } }),
);

/** Books nothing: `rebookBooking` does. */
export const selectPackage = createAction(
  'afterSale/userSelection/selectPackage',
  (direction: Direction, selectedPackage?: Package) => ({
    payload: { direction, selectedPackage },
  }),
);

const INITIAL_STATE: Selections = { outbound: {}, inbound: {} };

export const userSelectionReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(selectService, takeService);
  builder.addCase(selectPackage, (state, { payload: { direction, selectedPackage } }) => {
    state[direction].selectedPackage = selectedPackage;
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});

const userSelectionSlice = (state: RootState) => state.afterSale.userSelection;

const {
  serviceSelector,
  selectedPackageSelector,
  serviceInfosSelector,
  hasZentaSlowSelector: isZentaSlowSelector,
  isFullZentaSlowSelector,
  kelmMessageUfrSelector,
} = selectionSelectorsOf(userSelectionSlice);

const selectedPackageDescriptionSelector = selectorFactory((direction: Direction) =>
  createSelector(selectedPackageSelector(direction), offer => offer?.description ?? []),
);

export const userSelection = {
  actions: { selectService, selectPackage },
  selectors: {
    isFullZentaSlowSelector,
    isZentaSlowSelector,
    kelmMessageUfrSelector,
    selectedPackageSelector,
    serviceInfosSelector,
    serviceSelector,
    selectedPackageDescriptionSelector,
  },
};
