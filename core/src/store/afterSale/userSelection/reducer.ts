import { createReducer } from '@reduxjs/toolkit';
import { takeService, type Selections } from '../../common/userSelection';
import { revertedAfterSale } from '../booking/actions';
import { selectPackage, selectService } from './actions';

export const INITIAL_STATE: Selections = { outbound: {}, inbound: {} };

export const userSelectionReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(selectService, takeService);
  builder.addCase(selectPackage, (state, { payload: { direction, selectedPackage } }) => {
    state[direction].selectedPackage = selectedPackage;
  });
  builder.addCase(revertedAfterSale, () => INITIAL_STATE);
});
