/*
 * Moves a booking through its states. It starts provisional with a hold, may wait for the bank
 * with a pending payment in place of that hold, and becomes firm in makeFirm. After the sale, a
 * change or a care fee unsettles it until makeFirm runs again. Deadlines take effect only when
 * passBookingTime runs.
 */
import { accountOfCaller } from '../customers/accounts';
import { ownerOf } from '../frame/bearers';
import type { Call, Language } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { inSeconds, type World } from '../frame/world';
import { redeem } from '../payment/vouchers';
import { roundCents } from '../railway/fares';
import { closeDeal, freeMatch, hasLostItsSeats } from '../resale/market';
import { currentCart, legsOf, touch, type Booking, type Cart } from './booking';
import { checkOrder } from './journeys';
import { mailTickets } from './mails';
import { billOf, totalOfVouchers } from './money';

const PENDING_PAYMENT_SECONDS = 60;

export function addBooking(world: World, number: string, cart: Cart, language: Language) {
  const booking: Booking = {
    number,
    createdAt: world.now,
    modifiedAt: world.now,
    language,
    cart,
    isFirm: false,
    holdEnd: inSeconds(world, world.settings.holdSeconds),
    redeemed: [],
    paid: 0,
  };
  world.state.bookings.set(number, booking);
  return booking;
}

/**
 * The account lists its bookings, and the booking does not name its account, so the accounts are
 * searched.
 */
export const holderOf = ({ state }: World, { number }: Booking) =>
  [...state.accounts.values()].find(({ bookingNumbers }) => bookingNumbers.includes(number));

export function joinAccount(call: Call, booking: Booking) {
  // The first holder keeps the booking, and a caller without an account adds nothing.
  if (!holderOf(call, booking)) accountOfCaller(call)?.bookingNumbers.push(booking.number);
}

/** This also frees its seats and vouchers: only the booking held them. */
export function release(world: World, booking: Booking) {
  const holder = holderOf(world, booking);
  // The index cannot be -1, which would remove the last entry, since holderOf found the account by
  // this number.
  holder?.bookingNumbers.splice(holder.bookingNumbers.indexOf(booking.number), 1);
  world.state.bookings.delete(booking.number);
  if (booking.matchId) freeMatch(world, booking.matchId);
}

export function checkConfirmed(world: World, booking: Booking) {
  if (hasLostItsSeats(world, booking))
    refuse(400, 'The purchase from the resale is not confirmed', { code: 16401 });
}

export const isSettled = ({ isFirm, change, careFee }: Booking) => isFirm && !change && !careFee;

/** All that must hold before any money is taken. */
export function checkPayable(world: World, booking: Booking) {
  checkConfirmed(world, booking);
  if (isSettled(booking)) refuse(409, 'The booking is paid already');
  if (booking.pendingPayment?.end) refuse(409, 'A payment is pending');
  checkOrder(currentCart(booking));
}

/** The bill is paid: the sale, or the pending change, becomes firm. */
export function makeFirm(world: World, booking: Booking) {
  // Read before anything changes: clearing the codes, the change or the care fee below would alter
  // the bill.
  const { vouchers, toPay } = billOf(world, booking);
  for (const { code, amount } of vouchers) redeem(world, code, amount);
  // A discount lowers the bill but is not refundable. If 50 is met by a DISCOUNT of 10 and another
  // voucher of 15, toPay is 25 and paid grows by 40.
  const asGoodAsMoney = totalOfVouchers(vouchers.filter(({ type }) => type !== 'DISCOUNT'));
  booking.paid = roundCents(booking.paid + toPay + asGoodAsMoney);
  booking.redeemed.push(...vouchers.filter(({ amount }) => amount > 0));

  // Without this, the used codes would be applied to the next bill.
  booking.cart = { ...currentCart(booking), voucherCodes: [] };
  // priceOfJourney already prices these legs as PLUS, so renaming them leaves the total as it was.
  for (const leg of legsOf(booking.cart).filter(({ isUpgrading }) => isUpgrading)) {
    leg.family = 'PLUS';
    delete leg.isUpgrading;
  }
  // Has to come before the change is deleted. An exchange with a fee of 0 counts too, hence the
  // comparison with undefined.
  if (booking.change?.exchanges.outbound !== undefined) delete booking.disruption;
  if (booking.matchId) closeDeal(world, booking.matchId);

  booking.isFirm = true;
  delete booking.holdEnd;
  delete booking.change;
  delete booking.pendingPayment;
  delete booking.careFee;
  delete booking.matchId;
  touch(world, booking);
  mailTickets(world, booking);
}

const identityOf = ({ caller, bearer }: Call) =>
  caller.kind === 'public' ? bearer : ownerOf(caller);

export const isBuyer = (call: Call, { buyer }: Booking) => buyer === identityOf(call);

/** A sale belongs to whoever completes it. */
export function noteBuyer(call: Call, booking: Booking) {
  // Paying for a later change does not replace the buyer.
  if (booking.isFirm) return;
  booking.buyer = identityOf(call);
  joinAccount(call, booking);
}

export function confirm(call: Call, booking: Booking) {
  checkPayable(call, booking);
  if (billOf(call, booking).toPay > 0) refuse(409, 'Something is left to pay');
  // makeFirm sets isFirm, after which noteBuyer would do nothing.
  noteBuyer(call, booking);
  makeFirm(call, booking);
}

export function leavePending(world: World, booking: Booking) {
  booking.pendingPayment = { end: inSeconds(world, PENDING_PAYMENT_SECONDS) };
  // Without a hold, findSold finds the booking although it is not firm yet.
  delete booking.holdEnd;
  touch(world, booking);
}

export function passBookingTime(world: World) {
  // A missing end never passes, and an end equal to now has passed.
  const hasPassed = (end = Infinity) => end <= world.now;

  for (const booking of world.state.bookings.values()) {
    // Tested first, so that nothing else expires while the bank is awaited.
    if (booking.pendingPayment) {
      if (hasPassed(booking.pendingPayment.end)) makeFirm(world, booking);
    } else if (hasPassed(booking.holdEnd)) release(world, booking);
    else if (hasPassed(booking.change?.end)) delete booking.change;
  }
}
