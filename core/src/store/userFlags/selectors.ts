import { shouldShowComparisonPopUpSelector } from '../sale/journeySearch/selectors';
import { shouldShowComparisonOfferLCSelector } from '../sale/journeySearch/slices';
import type { RootState } from '../state';
import { userFlagsSlice } from './slices';

export const canShowComparisonOfferModalSelector = (state: RootState) =>
  !userFlagsSlice(state).hasShownPopUpModal && !!shouldShowComparisonPopUpSelector(state);

export const canOpenComparisonOfferLCSelector = (state: RootState) =>
  !userFlagsSlice(state).hasOpenedComparisonOfferLC && !!shouldShowComparisonOfferLCSelector(state);
