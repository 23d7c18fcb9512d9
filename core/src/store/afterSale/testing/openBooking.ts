import { SEED_CONTACT } from '@zenta/stand-in';
import { Store } from '#core/index';
import type { startCore } from '#core/testing/startCore';

/** Opens a booking as a guest, by number and e-mail. The device stores the booking from then on. */
export async function openBooking(core: ReturnType<typeof startCore>, bookingNumber: string) {
  const { resetAfterSale, loginByBookingNumberAndEmail } = Store.AfterSale.actions;
  core.dispatch(resetAfterSale());
  await core.request(loginByBookingNumberAndEmail, { bookingNumber, email: SEED_CONTACT });
  await core.settle();
  return core.select(Store.AfterSale.selectors.bookingSelector)!;
}
