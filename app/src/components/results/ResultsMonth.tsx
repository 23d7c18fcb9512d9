import { type APITypes, Constants, Store } from '@zenta/core';
import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import type { SaleOrAfterSale } from '#app/components/saleOrAfterSale';
import { SearchResultsMonthView } from './SearchResultsMonthView';
import { useCalendarPrices } from './useCalendarPrices';

export type ResultsMonthProps = Omit<
  ComponentProps<typeof SearchResultsMonthView>,
  'direction' | 'prices' | 'promoMessage'
> & { direction: APITypes.Direction; isShown: boolean };

/**
 * The month view of a sale or of an exchange. It loads its prices before it is shown, and reads them
 * itself, so that the journeys do not render again when they arrive.
 */
export const resultsMonthOf = (area: SaleOrAfterSale) =>
  function ResultsMonth({ isShown, ...view }: ResultsMonthProps) {
    const { date, direction } = view;
    const promoMessages = useSelector(area.selectors.calendarPromoMessagesSelector);
    const { prices } = useCalendarPrices(
      direction,
      date.startOf('month'),
      date.endOf('month'),
      area === Store.AfterSale,
    );

    // The store keeps the messages of the previous search until the new prices arrive.
    const hasPrices = Object.keys(prices).length > 0;

    return isShown ? (
      <SearchResultsMonthView
        {...view}
        prices={prices}
        promoMessage={
          hasPrices ? promoMessages[date.format(Constants.MONTH_PARSING_FORMAT)] : undefined
        }
      />
    ) : null;
  };
