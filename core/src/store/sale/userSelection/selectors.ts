import type { Direction, Package } from '../../../api/records';
import { isZentaSlow } from '../../../booking/trains';
import { PRODUCT_FAMILY_ID } from '../../../constants/general';
import { roundPrice } from '../../../utils/price';
import { getServiceInfos } from '../../../utils/service';
import { createSelector, selectorFactory } from '../../selectors';
import type { RootState } from '../../state';
import { userSelectionSlice } from './slices';

export const serviceSelector = selectorFactory(
  (direction: Direction) => (state: RootState) => userSelectionSlice(state)[direction].service,
);

export const selectedPackageSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    userSelectionSlice(state)[direction].selectedPackage,
);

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

export const hasZentaSlowSelector = selectorFactory((direction: Direction) =>
  createSelector(serviceSelector(direction), service => !!service?.segments?.some(isZentaSlow)),
);

export const isZentaSlowBySegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(serviceSelector(direction), service =>
      isZentaSlow(service?.segments?.[segmentIndex]),
    ),
);

export const isFullZentaSlowSelector = selectorFactory((direction: Direction) =>
  createSelector(
    serviceSelector(direction),
    service => !!service?.segments?.length && service.segments.every(isZentaSlow),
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

export const kelmMessageUfrSelector = selectorFactory((direction: Direction) =>
  createSelector(serviceSelector(direction), service =>
    service?.messageUfrKelm
      ? { title: service.titleUfrKelm, content: service.messageUfrKelm }
      : undefined,
  ),
);

export const serviceInfosSelector = selectorFactory((direction: Direction) =>
  createSelector(serviceSelector(direction), getServiceInfos),
);
