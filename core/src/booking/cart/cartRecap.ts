import type { BookingRecord, Direction } from '#core/api/records';
import type { CartInfos } from './cartInfos';

export interface CartRecap {
  outbound?: CartInfos;
  inbound?: CartInfos;
  direction: Direction | 'both';
  totalPrices: {
    outbound?: number;
    inbound?: number;
    totalDiscount?: number;
    totalVouchers?: number;
    total?: number;
  };
}

export const getCartRecap = (
  booking?: BookingRecord,
  outbound?: CartInfos,
  inbound?: CartInfos,
): CartRecap => ({
  outbound,
  inbound,
  direction: coveredDirection(outbound, inbound),
  totalPrices: {
    outbound: outbound?.originalPrice,
    inbound: inbound?.originalPrice,
    totalDiscount: booking?.totalDiscount,
    totalVouchers: booking?.totalVoucher,
    total: booking?.totalPriceToBePaid,
  },
});

function coveredDirection(outbound?: CartInfos, inbound?: CartInfos) {
  if (!inbound) return 'outbound';
  return outbound ? 'both' : 'inbound';
}
