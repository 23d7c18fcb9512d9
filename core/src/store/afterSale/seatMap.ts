/*
 * Tells the after-sale screens whether seats can be changed, what the held seats cost, and which
 * parameters open the seat map of a train. The selectors combine the booking record with the
 * offered options of a direction, and work per direction or per single train. The recap and
 * display selectors come from the shared seatMapSelectorsOf, which is fed here with after-sale
 * sources.
 */
import type { Direction } from '#core/api/records';
import {
  allocatesInitialSeats,
  canChangeSeats,
  holdsSeatOption,
} from '#core/booking/afterSale/seatChange';
import { describeTrain, type SeatMapParameters } from '#core/booking/seatMapParameters';
import { leadingSegmentsOf } from '#core/booking/trains';
import { seatMapSelectorsOf } from '#core/store/common/seatMapSelectors';
import { createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { cartRecapSelector } from './booking/selectors/cart';
import { bookingServiceHasZentaSlowSelector } from './booking/selectors/journeys';
import { common, reader } from './booking/selectors/record';
import { isExchangeTunnelSelector } from './navigation/state';
import { offerSelector } from './options/state';

/**
 * Without an offer this gives false and an empty map, so callers can read both fields unchecked.
 */
const isSeatMapOptionAvailableSelector = selectorFactory((direction: Direction) =>
  createSelector(offerSelector(direction), offer => ({
    seatmapAvailable: offer?.seatmapAvailable ?? false,
    seatmapsAvailable: offer?.seatmapsAvailable ?? {},
  })),
);

export const canChangeSeatsSelector = selectorFactory((direction: Direction) =>
  createSelector(reader.travelSelector(direction), offerSelector(direction), canChangeSeats),
);

export const bookingJourneyContainsSeatMapOptionSelector = reader.forDirection(travel =>
  leadingSegmentsOf(travel).some(holdsSeatOption),
);

/**
 * The step may be skipped only for a train that holds no seat option yet.
 */
const allowSeatMapSkipSelector = reader.forSegment(segment => !holdsSeatOption(segment));

/** What the seats that are held on a train cost. */
const heldSeatsPriceSelector = reader.forSegment(segment =>
  (segment?.seatMapPassengers ?? []).reduce((sum, seat) => sum + (seat.seatmapPrice ?? 0), 0),
);

/**
 * One of the two is enough: the package on this direction of the booking, or a seat option already
 * held on one of its leading trains.
 */
const isBookingZentaPlusOrSeatMapSelectedSelector = selectorFactory(
  (direction: Direction) => (state: RootState) =>
    common.bookingHasZentaPlusPackageSelector(state)[direction] ||
    bookingJourneyContainsSeatMapOptionSelector(direction)(state),
);

const around = seatMapSelectorsOf({
  reader,
  cartRecapSelector,
  // The array follows the order of the trains, first then second, so a position in it stands for a
  // segment index.
  seatMapsSelector: direction =>
    createSelector(canChangeSeatsSelector(direction), seats => [
      seats.firstSegment,
      seats.secondSegment,
    ]),
  hasZentaSlowSelector: bookingServiceHasZentaSlowSelector,
});

const {
  previousSegmentsSeatRecapSelector,
  nextSegmentsSeatRecapSelector,
  shouldDisplaySeatMapSelector,
} = around;

/**
 * Gives undefined until there is a train to describe.
 */
const seatMapParametersSelector = selectorFactory((direction: Direction, segmentIndex: number) =>
  createSelector(
    reader.slice,
    isExchangeTunnelSelector,
    around.previousSegmentSeatTypesSelector(direction, segmentIndex),
    ({ data: booking, status }, isExchange, previousSeatTypes): SeatMapParameters | undefined => {
      const travel = booking?.[direction];
      const segment = travel?.segments[segmentIndex];
      // The loading status is tested as well as the data, so a booking that is still present
      // during a reload does not open a seat map. A segment index beyond the journey's trains ends
      // here too: index 1 on a journey of one train finds no segment.
      if (status === 'loading' || !booking || !travel || !segment) return undefined;

      return {
        direction,
        ...describeTrain(booking, segment),
        afterSale: true,
        allocateInitialSeats: allocatesInitialSeats(travel, segment, isExchange),
        placeholderColorsForPassengerSeats: previousSeatTypes,
      };
    },
  ),
);

export const seatMap = {
  selectors: {
    isSeatMapOptionAvailableSelector,
    canChangeSeatsSelector,
    bookingJourneyContainsSeatMapOptionSelector,
    allowSeatMapSkipSelector,
    heldSeatsPriceSelector,
    isBookingZentaPlusOrSeatMapSelectedSelector,
    nextSegmentsSeatRecapSelector,
    previousSegmentsSeatRecapSelector,
    shouldDisplaySeatMapSelector,
    seatMapParametersSelector,
  },
};
