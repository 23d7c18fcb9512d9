import { getApi } from '../../../api';
import { network } from '../../../assets/network';
import type { startCore } from '../../../testing/startCore';
import { dataOf } from '../../responses';
import { createdBooking } from '../../sale/booking/state';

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
