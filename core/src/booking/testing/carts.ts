import type { BookingRecord, Travel } from '#core/api/records';
import { getCartInfos } from '#core/booking/cart/cartInfos';
import { aBooking, aTravel, lyon, paris } from './records';

/** The outbound cart of an ordinary booking, with the changes asked for. */
export const cartOf = (
  travel: Partial<Travel> = {},
  booking: Partial<BookingRecord> = {},
  isExchangeTunnel = false,
) =>
  getCartInfos({
    direction: 'outbound',
    booking: aBooking({ outbound: aTravel(travel), ...booking }),
    stations: [paris, lyon],
    isExchangeTunnel,
  })!;
