/*
 * Builds the API's view of a booking from its stored state. The common fields read whichever cart
 * is current, so after the sale they show a pending change, and the totals are worked out afresh
 * on each call. The sale's record takes the change out first, then adds the journeys of the firm
 * cart.
 */
import type { APITypes } from '@zenta/core';
import { parisInstant } from '../frame/calendar';
import type { Call } from '../frame/operation';
import { pageAddress } from '../pages/layout';
import { currentCart, type Booking } from './booking';
import { isSettled } from './life';
import { billOf, totalOf, totalOfVouchers } from './money';
import { travelRecord } from './travelRecord';

/** What the responses during the sale and after it have in common. */
export function bookingFields(call: Call, booking: Booking) {
  const { number, isFirm, holdEnd, change, pendingPayment } = booking;
  const cart = currentCart(booking);
  const bill = billOf(call, booking);
  // makeFirm empties the cart's voucher codes, so the bill of a settled booking lists none and the
  // redeemed ones are shown instead.
  const vouchers = isSettled(booking) ? booking.redeemed : bill.vouchers;
  // No deadline is shown while a payment is pending, because passBookingTime then lets neither the
  // hold nor the change expire.
  const end = pendingPayment ? undefined : (holdEnd ?? change?.end);
  const conditions = call.t(
    "Vos billets sont nominatifs : munissez-vous d'une pièce d'identité.",
    'Your tickets carry your names: take proof of identity with you.',
  );

  return {
    error: null,
    bookingNumber: number,
    createTimestamp: parisInstant(booking.createdAt),
    lastModified: parisInstant(booking.modifiedAt),
    expiryTimestamp: end === undefined ? undefined : parisInstant(end),
    customer: cart.customer,
    passengers: cart.passengers,
    nbAnimal: cart.nbAnimal,
    nbBabies: cart.nbBabies,
    price: totalOf(cart),
    originalPrice: totalOf(cart, 'originalPrice'),
    totalPriceToBePaid: pendingPayment?.end ? 0 : bill.toPay,
    totalDiscount: totalOf(cart, 'discount'),
    totalVoucher: totalOfVouchers(vouchers),
    vouchers,
    isTicketAvailable: isFirm,
    ticketAvailableFrom: null,
    ticketUrl: isFirm ? pageAddress(call, `/site/tickets/${number}`) : undefined,
    messageTicketConditions: isFirm ? conditions : null,
  } satisfies Partial<APITypes.BookingRecord>;
}

/** The sale knows nothing of a later change that is still pending. */
export function saleRecord(call: Call, booking: Booking): APITypes.BookingRecord {
  // The change is cleared in a shallow copy: the stored booking keeps it, while currentCart and
  // billOf fall back to the firm cart.
  const { cart } = booking;
  return {
    ...bookingFields(call, { ...booking, change: undefined }),
    isAftersale: false,
    paymentPending: booking.pendingPayment && true,
    outbound: travelRecord(call, cart.outbound, cart),
    inbound: cart.inbound ? travelRecord(call, cart.inbound, cart) : null,
  };
}
