import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Direction, Package, Service } from '../../../api/records';
import { isSaleableService } from '../../../utils/service';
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

interface Selection {
  service?: Service;
  selectedPackage?: Package;
}

export interface UserSelectionState extends Record<Direction, Selection> {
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
  builder.addCase(selectService, (state, { payload: { direction, service } }) => {
    const isSaleable = isSaleableService(service);
    if (service && !isSaleable) console.warn('The selected service is not saleable');
    state[direction].service = isSaleable ? service : undefined;
  });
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
