import type { Direction, Family, Travel } from '../../../../api/records';
import { isZentaPlus, isZentaSlow } from '../../../../booking/trains';
import { PRODUCT_FAMILY_ID } from '../../../../constants/general';
import { createSelector, selectorFactory } from '../../../selectors';
import type { RootState } from '../../../state';
import { bookingSelector, forBothDirections } from './record';

export const segmentSelector = (direction: Direction, segmentIndex: number) => (state: RootState) =>
  bookingSelector(state)?.[direction]?.segments[segmentIndex];

/** Packages and seat maps are judged by the first two trains of a journey. */
const leadingSegmentsOf = (travel?: Travel | null) => travel?.segments.slice(0, 2) ?? [];

export const leadingSegmentsSelector = createSelector(bookingSelector, booking =>
  [booking?.outbound, booking?.inbound].flatMap(leadingSegmentsOf),
);

export const bookingHasZentaPlusPackageSelector = forBothDirections(travel =>
  leadingSegmentsOf(travel).some(isZentaPlus),
);

export const bookingServiceHasZentaSlowSelector = createSelector(
  leadingSegmentsSelector,
  segments => segments.some(isZentaSlow),
);

export const bookingServiceProductFamilyIdSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(segmentSelector(direction, segmentIndex), segment => segment?.productFamilyId),
);

export const bookingServiceSegmentIsZentaSlowSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(segmentSelector(direction, segmentIndex), isZentaSlow),
);

export const bookingHasHighSpeedTrainSelector = selectorFactory((direction: Direction) =>
  createSelector(
    bookingSelector,
    booking =>
      !!booking?.[direction]?.segments.some(
        ({ serviceType }) => serviceType?.modality === 'HIGHSPEED_RAIL',
      ),
  ),
);

export const bookingAllProductFamilyIds = createSelector(bookingSelector, booking =>
  [booking?.outbound, booking?.inbound].flatMap(
    travel => travel?.segments.map(({ productFamilyId }) => productFamilyId) ?? [],
  ),
);

const isWhollyOf = (family: Family) =>
  createSelector(bookingAllProductFamilyIds, families => families.every(id => id === family));

export const bookingIsFullClassicTrain = isWhollyOf(PRODUCT_FAMILY_ID.KELM);
export const bookingIsFullBasic = isWhollyOf(PRODUCT_FAMILY_ID.NEXT);
export const bookingIsFullPlus = isWhollyOf(PRODUCT_FAMILY_ID.PLUS);

export const bookingHasBenchSelector = createSelector(bookingAllProductFamilyIds, families =>
  families.includes(PRODUCT_FAMILY_ID.BENCH),
);

export const bookingHasMultiSegmentsSelector = createSelector(
  bookingSelector,
  bookingAllProductFamilyIds,
  (booking, { length: trains }) => trains > (booking?.inbound ? 2 : 1),
);
