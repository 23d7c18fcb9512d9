import type { Direction, SeatMapPassenger } from '#core/api/records';
import { describeTrain, type SeatMapParameters } from '#core/booking/seatMapParameters';
import { CHOSEN_SEAT_PRODUCTS, PLUS_SEAT_PRODUCT } from '#core/booking/seats';
import { isSeatedFamily } from '#core/booking/trains';
import { seatMapSelectorsOf } from '#core/store/common/seatMapSelectors';
import { createSelector, selectorFactory } from '#core/store/selectors';
import {
  bookingSelector,
  bookingServiceHasZentaSlowSelector,
  cartRecapSelector,
  common,
  hasWheelchairPassenger,
  reader,
} from './booking/selectors';
import { segmentsSeatmapsAvailableSelector } from './options/state';

const PAID_SEAT_PRODUCTS = [...CHOSEN_SEAT_PRODUCTS, PLUS_SEAT_PRODUCT];

const isPaidSeat = ({ productCode }: SeatMapPassenger) =>
  PAID_SEAT_PRODUCTS.includes(productCode ?? '');

const seatMapAvailabilityForSegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      reader.segmentSelector(direction, segmentIndex),
      segmentsSeatmapsAvailableSelector(direction),
      (segment, available) => !!segment && !!available[segment.serviceIdentifier],
    ),
);

const isSeatMapEnabledForSegmentSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      common.bookingServiceProductFamilyIdSelector(direction, segmentIndex),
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

export const {
  segmentsSeatRecapSelector,
  nextSegmentsSeatRecapSelector,
  previousSegmentsSeatRecapSelector,
  previousSegmentSeatTypesSelector,
  isBookingMixedSelector,
  shouldDisplaySeatMapSelector,
} = seatMapSelectorsOf({
  reader,
  cartRecapSelector,
  seatMapsSelector: offeredSeatMapsSelector,
  hasZentaSlowSelector: bookingServiceHasZentaSlowSelector,
});

export const seatMapParametersSelector = selectorFactory(
  (direction: Direction, segmentIndex: number) =>
    createSelector(
      bookingSelector,
      reader.segmentSelector(direction, segmentIndex),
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

export const seatMap = {
  selectors: {
    isSeatMapEnabledSelector,
    isBookingMixedSelector,
    nextSegmentsSeatRecapSelector,
    previousSegmentsSeatRecapSelector,
    shouldDisplaySeatMapSelector,
    seatMapParametersSelector,
  },
};
