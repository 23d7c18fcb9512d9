import type { Direction } from '../../../../api/records';
import { getExchangeSearchParams } from '../../../../booking/afterSale/exchangeSearch';
import { byDirection } from '../../../../booking/directions';
import { createSelector } from '../../../selectors';
import { journeySearchParamsSelector } from '../../journeySearch/state';
import { bookingStationsSelector } from './journeys';
import { bookingSelector } from './record';

/** Returns a function of the direction, whose results keep their identity between two renders. */
export const bookingParamsSelector = createSelector(
  bookingSelector,
  bookingStationsSelector,
  journeySearchParamsSelector,
  (booking, stations, searched) => {
    const params = byDirection(direction =>
      getExchangeSearchParams(direction, {
        booking,
        stations: stations[direction],
        searchedInboundDate: searched?.inboundDate,
      }),
    );
    return (direction: Direction) => params[direction];
  },
);
