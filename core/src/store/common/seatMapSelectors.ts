import type { Direction } from '#core/api/records';
import { getPreviousSeatTypes, getSegmentsSeatRecap, type Carts } from '#core/booking/seats';
import { PRODUCT_FAMILY_ID } from '#core/constants/general';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import type { BookingReader } from './booking/reader';

interface Sources {
  reader: BookingReader;
  cartRecapSelector: (state: RootState) => Carts;
  /** For each train of a journey, whether its seats can be chosen. */
  seatMapsSelector: (direction: Direction) => (state: RootState) => readonly boolean[];
  hasZentaSlowSelector: (state: RootState) => boolean;
}

/** The data shown around the seat map, in the sale and the after-sale. */
export function seatMapSelectorsOf(sources: Sources) {
  const { reader, cartRecapSelector, seatMapsSelector, hasZentaSlowSelector } = sources;

  const recapSelector = selectorFactory((direction: Direction) =>
    createSelector(cartRecapSelector, seatMapsSelector(direction), (carts, offered) =>
      getSegmentsSeatRecap(direction, carts, offered),
    ),
  );

  return {
    segmentsSeatRecapSelector: recapSelector,
    nextSegmentsSeatRecapSelector: selectorFactory((direction: Direction, segmentIndex: number) =>
      createSelector(recapSelector(direction), recaps => recaps.slice(segmentIndex + 1)),
    ),
    previousSegmentsSeatRecapSelector: selectorFactory(
      (direction: Direction, segmentIndex: number) =>
        createSelector(recapSelector(direction), recaps => recaps.slice(0, segmentIndex)),
    ),
    previousSegmentSeatTypesSelector: selectorFactory(
      (direction: Direction, segmentIndex: number) =>
        createSelector(cartRecapSelector, carts =>
          getPreviousSeatTypes(direction, segmentIndex, carts),
        ),
    ),
    isBookingMixedSelector: createSelector(reader.leadingSegmentsSelector, segments =>
      [PRODUCT_FAMILY_ID.NEXT, PRODUCT_FAMILY_ID.PLUS].every(family =>
        segments.some(({ productFamilyId }) => productFamilyId === family),
      ),
    ),
    shouldDisplaySeatMapSelector: selectorFactory((direction: Direction) =>
      createSelector(
        reader.segmentSelector('inbound', 0),
        hasZentaSlowSelector,
        reader.bookingAllProductFamilyIds,
        (firstInbound, hasClassicSpeed, families) =>
          direction === 'outbound' &&
          (!firstInbound || hasClassicSpeed || new Set(families).size === 1),
      ),
    ),
  };
}
