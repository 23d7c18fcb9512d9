import type { RootState } from '../../state';

export const journeySearchSlice = (state: RootState) => state.sale.journeySearch;

export const shouldShowComparisonOfferLCSelector = (state: RootState) =>
  journeySearchSlice(state).data.services.popOfferLc ?? false;
