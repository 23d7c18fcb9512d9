import { dayOf } from '../frame/calendar';
import { refuse } from '../frame/refusal';
import type { World } from '../frame/world';
import { isHeld, statusOf, type Voucher } from './vouchers';

export function recredit({ now }: World, voucher: Voucher) {
  voucher.status = 'Recredited';
  voucher.refundDate = dayOf(now);
}

/** What a link still pays back. A voucher is "Pending" while it waits for such a link. */
export function refundOf(world: World, token: string) {
  const link = world.state.refundLinks.get(token);
  if (!link || 'modal' in link) return undefined;
  if ('fees' in link) {
    const details = { amount: link.fees, voucherCode: null, isAdditionalFeesRefund: true };
    return link.isPaid ? undefined : { details, pay: () => (link.isPaid = true) };
  }

  const voucher = world.state.vouchers.get(link.voucherCode);
  if (!voucher || isHeld(world, voucher)) return undefined;
  if (!['Available', 'Pending'].includes(statusOf(world, voucher))) return undefined;
  const { remainingAmount: amount, code: voucherCode } = voucher;
  const details = { amount, voucherCode, isAdditionalFeesRefund: false };
  return { details, pay: () => recredit(world, voucher) };
}

export const refuseLink = () => refuse(404, 'Nothing is to be paid back by this link');
