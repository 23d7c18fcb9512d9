import type { APITypes } from '@zenta/core';
import { useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { useIntl } from '#app/intl';

/** What the seat map shows of one train, from the sale's state or the after-sale's. */
export function useSeatMapSegment(
  { selectors }: SaleOrAfterSale,
  direction: APITypes.Direction,
  segmentIndex: number,
) {
  const { currentLocale = '' } = useIntl();

  return {
    language: currentLocale,
    currentSegmentIndex: segmentIndex,
    parameters: useSelector(selectors.seatMapParametersSelector(direction, segmentIndex)),
    segments: useSelector(selectors.cartRecapSelector)?.[direction]?.segments,
    previousSegmentsSeatRecap: useSelector(
      selectors.previousSegmentsSeatRecapSelector(direction, segmentIndex),
    ),
    nextSegmentsSeatRecap: useSelector(
      selectors.nextSegmentsSeatRecapSelector(direction, segmentIndex),
    ),
  };
}
