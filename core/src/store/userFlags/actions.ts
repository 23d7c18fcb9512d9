import { createAction } from '@reduxjs/toolkit';

export const reset = createAction('userFlags/reset');
export const setHasShownComparisonOfferModal = createAction(
  'userFlags/setHasShownComparisonOfferModal',
);
export const setHasOpenedComparisonOfferLC = createAction(
  'userFlags/setHasOpenedComparisonOfferLC',
);
