import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Direction, Service } from '../../../api/records';
import { takeService, type Selections } from '../../common/userSelection';
import { cancelledSale } from '../actions';
import { setJourneyParams } from '../journeySearch/actions';
import {
  resetSelection,
  selectAffiliateCode,
  selectPackage,
  selectService,
  setMilitaryPrompt,
  setSelectedServiceTrackingInfo,
} from './actions';

export interface UserSelectionState extends Selections {
  deeplinkParams: { affiliateCode?: string; militaryPrompt?: boolean };
  selectedServiceTrackingInfo: { service?: Service; direction?: Direction; position?: number };
}

export const INITIAL_STATE: UserSelectionState = {
  deeplinkParams: {},
  outbound: {},
  inbound: {},
  selectedServiceTrackingInfo: {},
};

export const userSelectionReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(selectService, takeService);
  builder.addCase(selectPackage, (state, { payload: { direction, selectedPackage } }) => {
    state[direction] = { ...state[direction], selectedPackage };
  });
  builder.addCase(setSelectedServiceTrackingInfo, (state, { payload }) => {
    state.selectedServiceTrackingInfo = payload;
  });
  builder.addCase(resetSelection, (state, { payload: { direction } }) => {
    state[direction] = INITIAL_STATE[direction];
  });
  builder.addCase(cancelledSale, () => INITIAL_STATE);
  builder.addCase(selectAffiliateCode, ({ deeplinkParams }, { payload }) => {
    deeplinkParams.affiliateCode = payload.code;
  });
  builder.addMatcher(
    isAnyOf(setMilitaryPrompt, setJourneyParams),
    ({ deeplinkParams }, { payload }) => {
      deeplinkParams.militaryPrompt = !!payload.military;
    },
  );
});
