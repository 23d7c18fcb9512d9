import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { Direction, Package, Service } from '#core/api/records';
import { isZentaSlow } from '#core/booking/trains';
import { PRODUCT_FAMILY_ID } from '#core/constants/general';
import { createActionWithCallback } from '#core/store/actions';
import {
  selectionSelectorsOf,
  takeService,
  type Selections,
} from '#core/store/common/userSelection';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { roundPrice } from '#core/utils/price';
import { cancelledSale } from './actions';
import { setJourneyParams } from './journeySearch/state';

export const selectService = createAction(
  'sale/service/select',
  (direction: Direction, service?: Service) => ({ payload: { direction, service } }),
);

export const setSelectedServiceTrackingInfo = createAction(
  'sale/service/setSelectedServiceTracking',
  (direction: Direction, service: Service, position: number) => ({
    payload: { direction, service, position },
  }),
);

/** The outbound package creates the booking; the inbound one adds the return to it. */
export const selectPackage = createActionWithCallback()(
  'sale/package/select',
  (direction: Direction, selectedPackage: Package, appVersion: string | undefined) => ({
    payload: { direction, selectedPackage, appVersion },
  }),
);

export const resetSelection = createAction('sale/package/reset', (direction: Direction) => ({
  payload: { direction },
}));

export const setMilitaryPrompt = createAction(
  'sale/selection/setMilitaryPrompt',
  (military?: boolean) => ({ payload: { military } }),
);

export const selectAffiliateCode = createAction(
  'sale/booking/selectAffiliateCode',
  (code?: string) => ({ payload: { code } }),
);

interface UserSelectionState extends Selections {
  deeplinkParams: { affiliateCode?: string; militaryPrompt?: boolean };
  selectedServiceTrackingInfo: { service?: Service; direction?: Direction; position?: number };
}

const INITIAL_STATE: UserSelectionState = {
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

export const userSelectionSlice = (state: RootState) => state.sale.userSelection;

const common = selectionSelectorsOf(userSelectionSlice);
export const { serviceSelector } = common;

const isOpenBench = ({ productFamilyId, isPackageFull }: Package) =>
  productFamilyId === PRODUCT_FAMILY_ID.BENCH && isPackageFull === false;

const selectedServicePackagesSelector = selectorFactory((direction: Direction) =>
  createSelector(serviceSelector(direction), service => {
    const packages = service?.packages ?? [];
    return [...packages.filter(isOpenBench), ...packages.filter(offer => !isOpenBench(offer))];
  }),
);

export const servicePackagesSelector = selectorFactory((direction: Direction) =>
  createSelector(
    serviceSelector(direction),
    service =>
      service &&
      Object.fromEntries(service.packages?.map(offer => [offer.productFamilyId, offer]) ?? []),
  ),
);

const isZentaSlowBySegmentSelector = selectorFactory((direction: Direction, segmentIndex: number) =>
  createSelector(serviceSelector(direction), service =>
    isZentaSlow(service?.segments?.[segmentIndex]),
  ),
);

const selectedPackageInfosSelector = selectorFactory((direction: Direction) =>
  createSelector(
    common.selectedPackageSelector(direction),
    (offer): Pick<Package, 'description'> & Partial<Pick<Package, 'name' | 'price'>> =>
      offer
        ? { name: offer.name, description: offer.description, price: roundPrice(offer.price) }
        : { description: [] },
  ),
);

export const userSelection = {
  actions: {
    selectService,
    setSelectedServiceTrackingInfo,
    selectPackage,
    resetSelection,
    setMilitaryPrompt,
    selectAffiliateCode,
  },
  selectors: {
    ...common,
    selectedServiceTrackingInfoSelector: (state: RootState) =>
      userSelectionSlice(state).selectedServiceTrackingInfo,
    affiliateCodeSelector: (state: RootState) =>
      userSelectionSlice(state).deeplinkParams.affiliateCode,
    militaryPromptSelector: (state: RootState) =>
      userSelectionSlice(state).deeplinkParams.militaryPrompt,
    selectedServicePackagesSelector,
    isZentaSlowBySegmentSelector,
    selectedPackageInfosSelector,
  },
};
