import type { Direction, Package } from '../../../api/records';
import { isZentaSlow } from '../../../booking/trains';
import { PRODUCT_FAMILY_ID } from '../../../constants/general';
import { roundPrice } from '../../../utils/price';
import { createSelector, selectorFactory } from '../../selectors';
import { selectionSelectorsOf } from '../../common/userSelection';
import type { RootState } from '../../state';
import { userSelectionSlice } from './slices';

export const {
  serviceSelector,
  selectedPackageSelector,
  serviceInfosSelector,
  hasZentaSlowSelector,
  isFullZentaSlowSelector,
  kelmMessageUfrSelector,
} = selectionSelectorsOf(userSelectionSlice);

export const selectedServiceTrackingInfoSelector = (state: RootState) =>
  userSelectionSlice(state).selectedServiceTrackingInfo;

export const affiliateCodeSelector = (state: RootState) =>
  userSelectionSlice(state).deeplinkParams.affiliateCode;

export const militaryPromptSelector = (state: RootState) =>
  userSelectionSlice(state).deeplinkParams.militaryPrompt;

const isOpenBench = ({ productFamilyId, isPackageFull }: Package) =>
  productFamilyId === PRODUCT_FAMILY_ID.BENCH && isPackageFull === false;

export const selectedServicePackagesSelector = selectorFactory((direction: Direction) =>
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

export const isZentaSlowBySegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(serviceSelector(direction), service =>
      isZentaSlow(service?.segments?.[segmentIndex]),
    ),
);

export const selectedPackageInfosSelector = selectorFactory((direction: Direction) =>
  createSelector(
    selectedPackageSelector(direction),
    (offer): Pick<Package, 'description'> & Partial<Pick<Package, 'name' | 'price'>> =>
      offer
        ? { name: offer.name, description: offer.description, price: roundPrice(offer.price) }
        : { description: [] },
  ),
);
