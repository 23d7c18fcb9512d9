import type { Direction } from '../../../../api/records';
import type { SelectedOption } from '../../../../booking/bookedOptions';
import { getCartInfos } from '../../../../booking/cart/cartInfos';
import { getCartRecap } from '../../../../booking/cart/cartRecap';
import { getUpdatedCartInfos } from '../../../../booking/cart/updatedCartInfos';
import { createSelector, selectorFactory } from '../../../selectors';
import { stationsSelector } from '../../../stations/selectors';
import { optionsSelector, segmentsSeatmapsAvailableSelector } from '../../options/state';
import { servicePackagesSelector } from '../../userSelection';
import { bookingSelector } from './record';

/** Built once for a direction, however many selections are tried on it. */
const bookedCartSelector = selectorFactory((direction: Direction) =>
  createSelector(
    bookingSelector,
    servicePackagesSelector(direction),
    stationsSelector,
    segmentsSeatmapsAvailableSelector(direction),
    (booking, packages, stations, seatmapsAvailable) =>
      booking &&
      getCartInfos({
        direction,
        booking,
        packages,
        stations,
        seatmapsAvailable,
        isExchangeTunnel: false,
      }),
  ),
);

export const cartInfosSelector = selectorFactory(
  (direction: Direction, selection?: { options?: readonly SelectedOption[] }) => {
    const selectedOptions = selection?.options;
    if (!selectedOptions) return bookedCartSelector(direction);

    return createSelector(
      bookingSelector,
      bookedCartSelector(direction),
      optionsSelector(direction),
      (booking, cartInfos, availableOptions) =>
        booking &&
        cartInfos &&
        getUpdatedCartInfos({ booking, availableOptions, cartInfos, selectedOptions }),
    );
  },
);

const createRecapSelector = () =>
  createSelector(
    bookingSelector,
    bookedCartSelector('outbound'),
    bookedCartSelector('inbound'),
    getCartRecap,
  );

export const cartRecapSelector = createRecapSelector();
export const confirmationRecapSelector = createRecapSelector();
