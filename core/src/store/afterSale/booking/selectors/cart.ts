import type { Direction } from '#core/api/records';
import { withBookedFlex } from '#core/booking/afterSale/bookedJourney';
import { getAfterSaleCartRecap, type CartSelection } from '#core/booking/afterSale/cartRecap';
import type { SelectedOption } from '#core/booking/bookedOptions';
import { getCartInfos } from '#core/booking/cart/cartInfos';
import { getUpdatedCartInfos } from '#core/booking/cart/updatedCartInfos';
import { minuteSelector } from '#core/store/resume';
import { createClockSelector, createSelector, selectorFactory } from '#core/store/selectors';
import type { RootState } from '#core/store/state';
import { stationsSelector } from '#core/store/stations/selectors';
import { roundPrice } from '#core/utils/price';
import { isExchangeTunnelSelector } from '../../navigation/state';
import {
  optionsSelector,
  segmentsSeatmapsAvailableSelector,
  zentaPlusUpgradePriceSelector,
} from '../../options/state';
import { bookingSelector, reader } from './record';

/** Built once for a direction, however many selections are tried on it. */
const bookedCartSelector = selectorFactory((direction: Direction) =>
  createSelector(
    bookingSelector,
    stationsSelector,
    segmentsSeatmapsAvailableSelector(direction),
    isExchangeTunnelSelector,
    (booking, stations, seatmapsAvailable, isExchangeTunnel) =>
      booking &&
      getCartInfos({ direction, booking, stations, seatmapsAvailable, isExchangeTunnel }),
  ),
);

const cartInfosSelector = selectorFactory((direction: Direction, selection?: CartSelection) => {
  if (!selection) return bookedCartSelector(direction);

  const { options: selectedOptions, ...chosen } = selection;
  return createClockSelector(
    bookingSelector,
    bookedCartSelector(direction),
    optionsSelector(direction),
    zentaPlusUpgradePriceSelector(direction),
    minuteSelector,
    (booking, cartInfos, offered, zentaPlusUpgradePrice) =>
      booking &&
      cartInfos &&
      getUpdatedCartInfos({
        ...chosen,
        selectedOptions,
        booking,
        cartInfos,
        availableOptions: withBookedFlex(offered, booking[direction]),
        zentaPlusUpgradePrice,
      }),
  );
});

export const cartRecapSelector = createSelector(
  bookingSelector,
  bookedCartSelector('outbound'),
  bookedCartSelector('inbound'),
  getAfterSaleCartRecap,
);

/**
 * What the whole exchange will cost once these options are added to a journey. That journey's own
 * total leaves out the fee and the other journey.
 */
const exchangeTotalSelector = selectorFactory((direction: Direction, options: SelectedOption[]) =>
  createSelector(
    cartRecapSelector,
    cartInfosSelector(direction, { options }),
    cartInfosSelector(direction, { options: [] }),
    ({ totalPrices }, withOptions, without) => {
      const added = (withOptions?.totalPrice ?? 0) - (without?.totalPrice ?? 0);
      // What a cheaper train saves is not paid back, but it pays for options first.
      const saved = totalPrices[`${direction}ProvisionalCompensationFees`];
      return roundPrice(totalPrices.leftToPay + Math.max(0, added - saved));
    },
  ),
);

/** What the change costs before its vouchers. */
function bookingPriceSelector(state: RootState) {
  const booking = bookingSelector(state);
  return booking && roundPrice(booking.totalVoucher + (booking.totalPriceToBePaid ?? 0));
}

/** How much more the new tickets cost than the old ones. */
const ticketsPriceSelector = reader.forDirection(travel =>
  travel?.ticketsPrice && travel.ticketsOldPrice
    ? roundPrice(travel.ticketsPrice - travel.ticketsOldPrice)
    : undefined,
);

export const cartSelectors = {
  cartInfosSelector,
  cartRecapSelector,
  exchangeTotalSelector,
  bookingPriceSelector,
  ticketsPriceSelector,
};
