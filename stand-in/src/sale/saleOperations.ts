import type { APITypes } from '@zenta/core';
import {
  bookingInSale,
  findInSale,
  opensWith,
  provisionalBooking,
  refuseGone,
} from '../bookings/access';
import { hasContact, type Booking } from '../bookings/booking';
import { saleRecord } from '../bookings/bookingRecord';
import { updateContacts, updateOptins } from '../bookings/contacts';
import { journeyIn } from '../bookings/journeys';
import { checkConfirmed, confirm, isBuyer, release } from '../bookings/life';
import {
  changeOptions,
  offeredProducts,
  offeredSeatMaps,
  optionChanges,
} from '../bookings/options';
import { ticketsOf } from '../bookings/tickets';
import { day, direction, listBetween, oneOf, orEmpty, record, text } from '../frame/input';
import type { Call, Operation, Operations } from '../frame/operation';
import type { Route } from '../frame/routing';
import { inSeconds } from '../frame/world';
import { applyVoucher, removeVoucher } from '../payment/vouchers';
import { family, pairFields, rideOf, travellers } from '../railway/input';
import { bookInbound, createBooking } from './newBooking';

/** An operation that changes a provisional booking and returns it. */
export const saleChange = (
  route: Route,
  change: (call: Call, booking: Booking) => void,
  more?: Partial<Pick<Operation, 'bearer' | 'refusals'>>,
): Operation<APITypes.BookingRecord> => ({
  route,
  bearer: 'S',
  ...more,
  handle(call) {
    const booking = provisionalBooking(call);
    change(call, booking);
    return saleRecord(call, booking);
  },
});

const segment = record({
  ...pairFields,
  serviceName: text,
  serviceDate: day,
  productFamily: family,
});

export const saleOperations = {
  saleCreateBooking: {
    route: 'POST /Sale/createbooking',
    bearer: 'S',
    handle: call => saleRecord(call, createBooking(call)),
  },

  saleUpdateBookingForInbound: saleChange(
    'POST /Sale/{bookingNumber}/addinboundbooking',
    bookInbound,
  ),

  saleBackTravel: saleChange('POST /Sale/{bookingNumber}/backTravel', (call, { cart }) => {
    delete cart[call.body({ direction: oneOf('inbound') }).direction];
  }),

  saleProductSearch: {
    route: 'POST /Sale/productsearch',
    bearer: 'S',
    handle(call) {
      const { segments, passengers, vedereviroMatchingId } = call.body({
        segments: listBetween(1, 3, segment),
        passengers: travellers,
        direction,
        vedereviroMatchingId: orEmpty(text),
      });
      const legs = segments.map(each => ({
        ride: rideOf(call, each.serviceName, each.serviceDate, each.origin, each.destination),
        family: each.productFamily,
      }));
      return {
        options: offeredProducts(call, passengers),
        ...offeredSeatMaps(call, legs, passengers, !vedereviroMatchingId),
      };
    },
  },

  saleAddOptions: saleChange('POST /Sale/{bookingNumber}/addOptions', (call, { cart }) => {
    const wanted = call.body({ direction, options: optionChanges });
    changeOptions(journeyIn(cart, wanted.direction), wanted.options, cart.passengers);
  }),

  saleBackOptions: saleChange('POST /Sale/{bookingNumber}/backOption', (call, { cart }) => {
    const journey = journeyIn(cart, call.body({ direction }).direction);
    journey.options = {};
    for (const place of journey.legs.flatMap(({ places }) => places)) delete place.choice;
  }),

  saleUpdateContacts: saleChange('POST /Sale/{bookingNumber}/updatecontacts', (call, { cart }) =>
    updateContacts(call, cart),
  ),

  saleUpdateOptins: {
    route: 'POST /Sale/{bookingNumber}/updateOptins',
    bearer: 'S',
    handle(call) {
      const booking = bookingInSale(call);
      updateOptins(call, booking);
      return saleRecord(call, booking);
    },
  },

  saleAddVoucher: saleChange(
    'POST /Sale/{bookingNumber}/addvoucher',
    (call, { cart }) => applyVoucher(call, cart),
    { refusals: 'voucher' },
  ),

  saleDeleteVoucher: saleChange('DELETE /Sale/{bookingNumber}/deletevoucher', (call, { cart }) =>
    removeVoucher(call, cart),
  ),

  saleRefreshBooking: saleChange(
    'POST /Sale/{bookingNumber}/refreshBooking',
    (call, booking) => {
      call.body({ vedereviroMatchingId: orEmpty(text) });
      checkConfirmed(call, booking);
      booking.holdEnd = inSeconds(call, call.settings.holdSeconds);
    },
    { refusals: 'booking' },
  ),

  saleCancelBooking: {
    route: 'DELETE /Sale/{bookingNumber}/provisional',
    bearer: 'S',
    handle(call) {
      const booking = findInSale(call);
      if (booking?.holdEnd) release(call, booking);
      return {};
    },
  },

  saleConfirmBooking: {
    route: 'GET /Sale/{bookingNumber}/confirm',
    bearer: 'S',
    refusals: 'booking',
    handle(call) {
      const booking = bookingInSale(call);
      checkConfirmed(call, booking);
      // A caller who lost the first response may retry. Nobody else can read a booking by its
      // number alone.
      if (booking.holdEnd) confirm(call, booking);
      else if (!isBuyer(call, booking)) refuseGone();
      return saleRecord(call, booking);
    },
  },

  saleGetBooking: {
    route: 'POST /Sale/{bookingNumber}/booking',
    bearer: 'S',
    refusals: 'booking',
    handle(call) {
      const booking = bookingInSale(call);
      const { email } = call.body({ email: orEmpty(text) });
      if (booking.cart.customer && !opensWith(call, booking, email)) refuseGone();
      checkConfirmed(call, booking);
      return saleRecord(call, booking);
    },
  },

  saleGetTickets: {
    route: 'GET /Sale/{bookingNumber}/{email}/getTickets',
    bearer: 'S',
    handle(call) {
      const booking = bookingInSale(call);
      if (!hasContact(booking, call.param('email'))) refuseGone();
      checkConfirmed(call, booking);
      return ticketsOf(call, booking);
    },
  },
} satisfies Operations;
