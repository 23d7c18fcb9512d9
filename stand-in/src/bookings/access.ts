import { accountOfCaller } from '../customers/accounts';
import type { Call } from '../frame/operation';
import { OddRefusal, Refusal, refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { hasContact, type Booking } from './booking';
import { checkConfirmed, holderOf } from './life';

/**
 * In the sale a booking may be gone at any step, and every operation then returns the same error.
 */
export function refuseGone(): never {
  throw new OddRefusal(404, { error: new Refusal(404, 'Unknown booking').record });
}

export const refuseUnknown = () => refuse(404, 'Unknown booking');

/** Until it is paid, the booking of one customer is hidden from the others. */
export function findInSale(call: Call) {
  const booking = call.state.bookings.get(call.bookingNumber);
  if (!booking || booking.isFirm) return booking;

  const [holder, account] = [holderOf(call, booking), accountOfCaller(call)];
  return holder && account && holder !== account ? undefined : booking;
}

export const bookingInSale = (call: Call) => findInSale(call) ?? refuseGone();

export function provisionalBooking(call: Call) {
  const booking = bookingInSale(call);
  return booking.holdEnd ? booking : refuse(409, 'The booking is no longer provisional');
}

/** It is firm, or will be once the bank has responded. */
export function findSold({ state }: World, number: string) {
  const booking = state.bookings.get(number.trim().toUpperCase());
  return booking?.holdEnd ? undefined : booking;
}

/** `checkHolder` has already refused a caller who does not hold it. */
export function soldBooking(call: Call) {
  const booking = findSold(call, call.bookingNumber) ?? refuseUnknown();
  checkConfirmed(call, booking);
  return booking;
}

export const isHolder = (call: Call, { number }: Booking) =>
  !!accountOfCaller(call)?.bookingNumbers.includes(number);

/** A wrong e-mail looks like a wrong number. */
export const opensWith = (call: Call, booking: Booking, email: string | undefined) =>
  hasContact(booking, email) || isHolder(call, booking);
