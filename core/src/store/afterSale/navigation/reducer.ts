import { createReducer } from '@reduxjs/toolkit';
import { UNTOUCHED } from '../../../booking/afterSale/path/fixedPaths';
import { appliedPath, resetNavigation } from './actions';

export const navigationReducer = createReducer(UNTOUCHED, builder => {
  builder.addCase(appliedPath, (_, { payload }) => payload);
  builder.addCase(resetNavigation, () => UNTOUCHED);
});
