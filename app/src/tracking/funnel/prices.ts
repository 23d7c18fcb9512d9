import { type APITypes, Utils } from '@zenta/core';
import type { TrackedBooking } from '#app/tracking/trackedBooking';

type Line = { price?: number | null; quantity?: number | null };

/** The price of one unit of a line. */
export function calculateProductPriceTaxIncluded({ price, quantity = 1 }: Line) {
  if (!price || !quantity || price < 0 || quantity < 0) return 0;
  return Utils.price.roundPrice(price / quantity) || 0;
}

/** What a direction costs per passenger, without its options. */
export function getUnitPrice(booking?: TrackedBooking | null, direction?: APITypes.Direction) {
  const travel = direction && booking?.[direction];
  if (!booking?.passengers.length || !travel) return 0;

  const adults = booking.passengers.filter(({ type }) => type === 'A').length;
  const total =
    (travel.totalAdultPrice ?? 0) +
    adults * (travel.segments[0]?.packPrice ?? 0) +
    (travel.totalChildrenPrice ?? 0) +
    (travel.animalPrice ?? 0);

  return Utils.price.roundPrice(total / booking.passengers.length) || 0;
}

/** What a sale costs after vouchers. The amount left to pay cannot be used: it is 0 once paid. */
export const getSaleTotal = ({
  price = 0,
  totalVoucher,
}: Pick<APITypes.BookingRecord, 'price' | 'totalVoucher'>) =>
  Utils.price.roundPrice(Math.max(price - totalVoucher, 0));
