import type { Travel } from '#core/api/records';
import { roundPrice } from '#core/utils/price';

/** In euros. Null stands for a line that the cart leaves out. */
export interface CartPrices {
  totalDiscount: number | null;
  ticketDifference: number | null;
  newPrice: number | null;
  totalPrice: number;
  priceToBePaid: number | null;
  oldPrice: number;
  packPrice: number;
  originalPrice?: number;
  provisionalCompensationFees: number;
}

export const pricesOf = ({ segments, ticketDifference, ...travel }: Travel): CartPrices => ({
  totalDiscount: roundedOrNull(travel.discount),
  // A difference of 0 is still shown.
  ticketDifference: typeof ticketDifference === 'number' ? roundPrice(ticketDifference) : null,
  newPrice: roundedOrNull(travel.newPrice),
  totalPrice: roundedOrZero(travel.price),
  priceToBePaid: roundedOrNull(travel.priceToBePaid),
  oldPrice: roundedOrZero(travel.oldPrice),
  packPrice: roundedOrZero(segments[0]?.packPrice) * segments.length,
  originalPrice: roundPrice(travel.originalPrice),
  provisionalCompensationFees: roundedOrZero(travel.provisionalCompensationFees),
});

export const roundedOrZero = (price?: number | null) => roundPrice(price ?? 0);

const roundedOrNull = (price?: number | null) => (price ? roundPrice(price) : null);
