import { getApi } from '#core/api';
import { network } from '#core/assets/network';
import { dataOf } from '#core/store/responses';
import { createdBooking } from '#core/store/sale/booking/state';
import type { startCore } from '#core/testing/startCore';

/** Puts the store in the middle of a sale: a seat is held, and not yet paid. */
export async function holdSeat(core: ReturnType<typeof startCore>) {
  const { login, saleJourneySearch, saleCreateBooking } = getApi();
  const token = dataOf(await login());
  const { outbound } = dataOf(
    await saleJourneySearch(token, {
      origin: { UICStationCode: network.codes.paris },
      destination: { UICStationCode: network.codes.marseille },
      outboundDate: '2026-06-01',
      passengers: [{ type: 'A' }],
    }),
  );
  const choice = { service: outbound[0]!, package: { productFamilyId: 'NEXT' as const } };
  const booking = dataOf(await saleCreateBooking(token, { ...choice, appVersion: '1.0.0' }));
  core.dispatch(createdBooking(booking));
  return booking;
}
