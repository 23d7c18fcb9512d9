import type { Direction, SeatMapPassenger } from '../../../api/records';
import { describeTrain, type SeatMapParameters } from '../../../booking/seatMapParameters';
import { getPreviousSeatTypes, getSegmentsSeatRecap } from '../../../booking/seats';
import { isSeatedFamily } from '../../../booking/trains';
import { PRODUCT_FAMILY_ID } from '../../../constants/general';
import { createSelector, selectorFactory } from '../../selectors';
import { cartRecapSelector } from '../booking/selectors/cart';
import { hasWheelchairPassenger } from '../booking/selectors/passengers';
import { bookingSelector } from '../booking/selectors/record';
import {
  bookingAllProductFamilyIds,
  bookingServiceHasZentaSlowSelector,
  bookingServiceProductFamilyIdSelector,
  leadingSegmentsSelector,
  segmentSelector,
} from '../booking/selectors/trains';
import { segmentsSeatmapsAvailableSelector } from '../options/selectors';

const PAID_SEAT_PRODUCTS = [
  'ADD_SEATDUO_GLOB',
  'ADD_SEATDUOPP_GLOB',
  'ADD_SEATSOLO_GLOB',
  'ADD_SEATPLUS_GLOB',
];

const isPaidSeat = ({ productCode }: SeatMapPassenger) =>
  PAID_SEAT_PRODUCTS.includes(productCode ?? '');

export const seatMapAvailabilityForSegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      segmentSelector(direction, segmentIndex),
      segmentsSeatmapsAvailableSelector(direction),
      (segment, available) => !!segment && !!available[segment.serviceIdentifier],
    ),
);

export const isSeatMapEnabledForSegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      bookingServiceProductFamilyIdSelector(direction, segmentIndex),
      seatMapAvailabilityForSegmentSelector(direction, segmentIndex),
      hasWheelchairPassenger,
      (family, isAvailable, hasWheelchair) =>
        isSeatedFamily(family) && isAvailable && !hasWheelchair,
    ),
);

/** A third train is never offered a seat map. */
const offeredSeatMapsSelector = selectorFactory((direction: Direction) =>
  createSelector(
    isSeatMapEnabledForSegmentSelector(direction, 0),
    isSeatMapEnabledForSegmentSelector(direction, 1),
    (first, second) => [first, second] as const,
  ),
);

export const isSeatMapEnabledSelector = createSelector(
  offeredSeatMapsSelector('outbound'),
  offeredSeatMapsSelector('inbound'),
  (outbound, inbound) => ({
    outboundFirstSegmentHasSeatMap: outbound[0],
    outboundSecondSegmentHasSeatMap: outbound[1],
    inboundFirstSegmentHasSeatMap: inbound[0],
    inboundSecondSegmentHasSeatMap: inbound[1],
  }),
);

export const segmentsSeatRecapSelector = selectorFactory((direction: Direction) =>
  createSelector(cartRecapSelector, offeredSeatMapsSelector(direction), (recap, offered) =>
    getSegmentsSeatRecap(direction, recap, offered),
  ),
);

export const nextSegmentsSeatRecapSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(segmentsSeatRecapSelector(direction), recaps => recaps.slice(segmentIndex + 1)),
);

export const previousSegmentsSeatRecapSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(segmentsSeatRecapSelector(direction), recaps => recaps.slice(0, segmentIndex)),
);

export const previousSegmentSeatTypesSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(cartRecapSelector, recap =>
      getPreviousSeatTypes(direction, segmentIndex, recap),
    ),
);

export const seatMapParametersSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      bookingSelector,
      segmentSelector(direction, segmentIndex),
      previousSegmentSeatTypesSelector(direction, segmentIndex),
      (booking, segment, previousSeatTypes): SeatMapParameters | undefined =>
        booking &&
        segment && {
          direction,
          ...describeTrain(booking, segment),
          afterSale: false,
          allocateInitialSeats: !!segment.seatMapPassengers?.some(isPaidSeat),
          placeholderColorsForPassengerSeats: previousSeatTypes,
        },
    ),
);

export const isBookingMixedSelector = createSelector(leadingSegmentsSelector, segments =>
  [PRODUCT_FAMILY_ID.NEXT, PRODUCT_FAMILY_ID.PLUS].every(family =>
    segments.some(({ productFamilyId }) => productFamilyId === family),
  ),
);

export const shouldDisplaySeatMapSelector = selectorFactory((direction: Direction) =>
  createSelector(
    segmentSelector('inbound', 0),
    bookingServiceHasZentaSlowSelector,
    bookingAllProductFamilyIds,
    (firstInbound, hasClassicSpeed, families) =>
      direction === 'outbound' &&
      (!firstInbound || hasClassicSpeed || new Set(families).size === 1),
  ),
);
