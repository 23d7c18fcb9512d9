import type { ProductSearchResponse, Segment, Travel } from '#core/api/records';
import { isSeatmapOption } from '#core/booking/bookedOptions';
import { CHOSEN_SEAT_PRODUCTS, PLUS_SEAT_PRODUCT } from '#core/booking/seats';

/** Whether the seats on this train were paid for, or came with the package. */
export const holdsSeatOption = (segment?: Segment) =>
  !!segment?.options?.some(
    option => CHOSEN_SEAT_PRODUCTS.includes(option.productCode) || isSeatmapOption(option),
  ) ||
  !!segment?.requiredOptions?.some(
    ({ productCode, optionName }) =>
      productCode === PLUS_SEAT_PRODUCT || optionName?.toLowerCase() === 'seatmap+',
  );

/** Where no seat map is on offer, those who have paid for their seats can still move. */
export function canChangeSeats(travel?: Travel | null, offer?: ProductSearchResponse) {
  const canChangeOn = (segment?: Segment) => {
    if (!travel?.canChangeSeat || !segment) return false;
    return offer?.seatmapAvailable
      ? !!offer.seatmapsAvailable?.[segment.serviceIdentifier]
      : holdsSeatOption(segment);
  };

  return {
    firstSegment: canChangeOn(travel?.segments[0]),
    secondSegment: canChangeOn(travel?.segments[1]),
  };
}

/** Whether the seat map opens with the seats that are held now. */
export function allocatesInitialSeats(travel: Travel, segment: Segment, isExchange: boolean) {
  const isDisrupted = travel.segments.some(({ stayOverride }) => stayOverride);
  const hasChosenInExchange =
    isExchange && !!segment.seatMapPassengers?.some(({ productCode }) => productCode);
  return holdsSeatOption(segment) && !isDisrupted && !hasChosenInExchange;
}
