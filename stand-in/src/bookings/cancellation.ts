import type { World } from '../frame/world';
import { refundByVoucher } from '../payment/vouchers';
import { cartsOf, legsOf, touch, type Booking } from './booking';
import { totalOf } from './money';

/** Takes the traveller off these trains, and gives back this share of their price in one voucher. */
export function cancelTrains(world: World, booking: Booking, trainIds: string[], share = 1) {
  const priceBefore = totalOf(booking.cart);
  for (const leg of cartsOf(booking).flatMap(legsOf))
    if (trainIds.includes(leg.ride.id)) leg.isCancelled = true;

  refundByVoucher(world, booking, (priceBefore - totalOf(booking.cart)) * share);
  touch(world, booking);
}
