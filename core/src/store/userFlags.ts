import { createAction, createReducer } from '@reduxjs/toolkit';
import { shouldShowComparisonPopUpSelector } from './sale/journeySearch/selectors';
import { shouldShowComparisonOfferLCSelector } from './sale/journeySearch/state';
import type { RootState } from './state';

export const reset = createAction('userFlags/reset');
export const setHasShownComparisonOfferModal = createAction(
  'userFlags/setHasShownComparisonOfferModal',
);
export const setHasOpenedComparisonOfferLC = createAction(
  'userFlags/setHasOpenedComparisonOfferLC',
);

/** Flags for things that open automatically, once per installation. */
const INITIAL_STATE = { hasShownPopUpModal: false, hasOpenedComparisonOfferLC: false };

export const userFlagsReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(setHasShownComparisonOfferModal, state => ({
    ...state,
    hasShownPopUpModal: true,
  }));
  builder.addCase(setHasOpenedComparisonOfferLC, state => ({
    ...state,
    hasOpenedComparisonOfferLC: true,
  }));
  builder.addCase(reset, () => INITIAL_STATE);
});

const userFlagsSlice = (state: RootState) => state.userFlags;

const canOpenComparisonOfferLCSelector = (state: RootState) =>
  !userFlagsSlice(state).hasOpenedComparisonOfferLC && !!shouldShowComparisonOfferLCSelector(state);

export const UserFlags = {
  actions: { reset, setHasShownComparisonOfferModal, setHasOpenedComparisonOfferLC },
  selectors: {
    canShowComparisonOfferModalSelector: (state: RootState) =>
      !userFlagsSlice(state).hasShownPopUpModal && !!shouldShowComparisonPopUpSelector(state),
    canOpenComparisonOfferLCSelector,
  },
};
