// The seat-map package has a client of its own, so these have no names among the app's operations.
import { afterSale, afterSaleChange } from '../afterSale/afterSaleOperations';
import { checkAllowed, pendingChange } from '../afterSale/changes';
import { journeyRules } from '../afterSale/rules';
import { provisionalBooking } from '../bookings/access';
import { currentCart } from '../bookings/booking';
import { direction } from '../frame/input';
import type { Operation } from '../frame/operation';
import { saleChange } from '../sale/saleOperations';
import { chooseSeats, seatMapOf } from './seatMap';

export const seatOperations = {
  saleGetSeatMap: {
    route: 'POST /Sale/{bookingNumber}/getSeatMap',
    bearer: ['S', 'F'],
    handle(call) {
      const booking = provisionalBooking(call);
      return seatMapOf(call, booking, booking.cart);
    },
  },

  saleChooseSeats: saleChange(
    'POST /Sale/{bookingNumber}/chooseSeats',
    (call, booking) => chooseSeats(call, booking, booking.cart),
    { bearer: ['S', 'F'] },
  ),

  afterSaleGetSeatMap: afterSale(
    'POST /AfterSale/{bookingNumber}/getSeatMap',
    (call, booking) => seatMapOf(call, booking, currentCart(booking)),
    { bearer: ['B', 'F'] },
  ),

  afterSaleChooseSeats: afterSaleChange(
    'POST /AfterSale/{bookingNumber}/chooseSeats',
    (call, booking) => {
      checkAllowed(journeyRules(call, booking, call.body({ direction }).direction).canChangeSeat);
      chooseSeats(call, booking, pendingChange(call, booking).cart);
    },
    { bearer: ['B', 'F'] },
  ),
} satisfies Record<string, Operation>;
