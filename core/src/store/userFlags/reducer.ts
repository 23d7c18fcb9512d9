import { createReducer } from '@reduxjs/toolkit';
import { reset, setHasOpenedComparisonOfferLC, setHasShownComparisonOfferModal } from './actions';

/** Flags for things that open automatically, once per installation. */
export const INITIAL_STATE = { hasShownPopUpModal: false, hasOpenedComparisonOfferLC: false };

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
