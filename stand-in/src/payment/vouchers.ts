import type { APITypes } from '@zenta/core';
import { currentCart, type Booking, type Cart } from '../bookings/booking';
import { mailContact } from '../bookings/mails';
import { addDays, dayOf } from '../frame/calendar';
import { text } from '../frame/input';
import type { Call, Words } from '../frame/operation';
import { refuse } from '../frame/refusal';
import { invent, type World } from '../frame/world';
import { roundCents } from '../railway/fares';

export interface Voucher extends Omit<APITypes.Voucher, 'statusMessage' | 'refundableStatus'> {
  amount: number;
  remainingAmount: number;
  /** The outcome of a request to pay it back. Unset if it cannot be paid back. */
  recredit?: 'atOnce' | 'byLink' | 'refused' | 'breaksDown';
}

/** A link in a mail pays back a voucher, or fees that were charged in error, or only has a message. */
export type RefundLink =
  | { voucherCode: string }
  | { fees: number; isPaid?: boolean }
  | { modal: 'emailSent' | 'refundKO' | 'erreur' };

const VALID_DAYS = 365;

const STATUS_TEXTS: Record<Exclude<Voucher['status'], 'Available'>, Words> = {
  Pending: ["Ce bon est en cours d'utilisation.", 'This voucher is being used.'],
  Used: ['Ce bon a déjà été utilisé.', 'This voucher has already been used.'],
  Recredited: ['Ce bon a été remboursé.', 'This voucher has been paid back.'],
  Expired: ['Ce bon a expiré.', 'This voucher has expired.'],
  Disabled: ['Ce bon a été désactivé.', 'This voucher has been disabled.'],
};

export function addVoucher(world: World, code: string, amount: number, more?: Partial<Voucher>) {
  world.state.vouchers.set(code, {
    code,
    type: 'Voucher',
    amount,
    remainingAmount: amount,
    expirationDate: addDays(dayOf(world.now), VALID_DAYS),
    status: 'Available',
    ...more,
  });
}

export function mailRefundLink(world: World, booking: Booking, voucherCode: string) {
  const token = invent(world, 20);
  world.state.refundLinks.set(token, { voucherCode });
  mailContact(world, booking, {
    subject: [`Votre bon d'achat ${voucherCode}`, `Your voucher ${voucherCode}`],
    path: '/after-sale/deep-link/refund/details',
    query: { token },
    code: voucherCode,
  });
}

/** Never more than was paid: a promotion code does not turn into money. */
export function refundByVoucher(world: World, booking: Booking, euros: number) {
  const amount = roundCents(Math.min(euros, booking.paid));
  if (amount <= 0) return;

  const code = `AV${invent(world, 8)}`;
  booking.paid = roundCents(booking.paid - amount);
  addVoucher(world, code, amount, { associatedBookingNumber: booking.number, recredit: 'atOnce' });
  mailRefundLink(world, booking, code);
}

/** A promotion code is never held, and never used up. */
export const isHeld = ({ state }: World, { code, type }: Voucher) =>
  type === 'Voucher' &&
  [...state.bookings.values()].some(booking => currentCart(booking).voucherCodes.includes(code));

export function statusOf(world: World, voucher: Voucher): Voucher['status'] {
  if (voucher.status !== 'Available') return voucher.status;
  if (isHeld(world, voucher)) return 'Pending';
  return voucher.expirationDate < dayOf(world.now) ? 'Expired' : 'Available';
}

export function redeem({ state }: World, code: string, amount: number) {
  const voucher = state.vouchers.get(code);
  if (voucher?.type !== 'Voucher') return;
  voucher.remainingAmount = roundCents(voucher.remainingAmount - amount);
  if (voucher.remainingAmount === 0) voucher.status = 'Used';
}

const typedCode = (call: Call) => call.body({ voucherCode: text }).voucherCode.trim().toUpperCase();

export function applyVoucher(call: Call, { voucherCodes }: Cart) {
  const decline = (message: string, words: Words) =>
    refuse(400, message, { messageUser: call.t(...words) });

  const code = typedCode(call);
  const voucher =
    call.state.vouchers.get(code) ?? decline('unknown code', ['Code inconnu.', 'Unknown code.']);
  if (voucherCodes.includes(code))
    decline('code already applied', [
      'Ce code est déjà appliqué.',
      'This code is already applied.',
    ]);

  const status = statusOf(call, voucher);
  if (status !== 'Available') decline(`voucher ${status.toLowerCase()}`, STATUS_TEXTS[status]);
  voucherCodes.push(code);
}

export function removeVoucher(call: Call, { voucherCodes }: Cart) {
  const index = voucherCodes.indexOf(typedCode(call));
  if (index < 0) refuse(404, 'This code is not applied to the booking');
  voucherCodes.splice(index, 1);
}

export const voucherRecords = (call: Call, bookingNumbers: string[]) =>
  [...call.state.vouchers.values()]
    .filter(({ associatedBookingNumber = '' }) => bookingNumbers.includes(associatedBookingNumber))
    .map((voucher): APITypes.Voucher => {
      const { recredit, ...fields } = voucher;
      const status = statusOf(call, voucher);
      return {
        ...fields,
        status,
        statusMessage: status === 'Available' ? undefined : call.t(...STATUS_TEXTS[status]),
        refundableStatus: status === 'Available' && recredit !== undefined,
      };
    });
