import type { Direction } from '#core/api/records';
import { getExchangeSearchParams } from '#core/booking/afterSale/exchangeSearch';
import { byDirection } from '#core/booking/directions';
import { createSelector } from '#core/store/selectors';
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
