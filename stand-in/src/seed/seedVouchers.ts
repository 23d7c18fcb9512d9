import { addDays, dayOf } from '../frame/calendar';
import type { World } from '../frame/world';
import { addVoucher, type Voucher } from '../payment/vouchers';

export function seedVouchers(world: World) {
  const inDays = (days: number) => addDays(dayOf(world.now), days);
  const used = { status: 'Used', remainingAmount: 0 } as const;
  const expired = { expirationDate: inDays(-10) };

  addVoucher(world, 'AVOIR10', 10);
  addVoucher(world, 'AVOIR20', 20, { recredit: 'atOnce' });
  // Worth more than its name says, so that it covers the most expensive cart.
  addVoucher(world, 'AVOIR500', 10_000);
  addVoucher(world, 'PROMO5', 5, { type: 'Discount' });
  addVoucher(world, 'EXPIRED1', 15, expired);
  addVoucher(world, 'USED0001', 15, used);

  const ofAlice: [amount: number, more: Partial<Voucher>][] = [
    [25, { recredit: 'atOnce' }],
    [18.5, { recredit: 'byLink' }],
    [30, { recredit: 'refused' }],
    [12, { recredit: 'breaksDown' }],
    [16, { status: 'Pending' }],
    [40, used],
    [22, { status: 'Recredited', refundDate: inDays(-20) }],
    [9, expired],
    [14, { status: 'Disabled' }],
  ];
  for (const [index, [amount, more]] of ofAlice.entries())
    addVoucher(world, `ALICE00${index + 1}`, amount, {
      associatedBookingNumber: 'PAST01',
      ...more,
    });

  world.state.refundLinks
    .set('fees', { fees: 12.5 })
    .set('voucher', { voucherCode: 'AVOIR20' })
    .set('mail', { modal: 'emailSent' })
    .set('late', { modal: 'refundKO' })
    .set('broken', { modal: 'erreur' });
}
