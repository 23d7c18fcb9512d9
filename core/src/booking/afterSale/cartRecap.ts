import type { BookingRecord } from '#core/api/records';
import type { CartInfos } from '#core/booking/cart/cartInfos';
import { getCartRecap } from '#core/booking/cart/cartRecap';
import type { CartUpdate } from '#core/booking/cart/updatedCartInfos';
import { roundPrice } from '#core/utils/price';

/** What a screen has chosen and not sent yet. Plain data: equal selections share one selector. */
export interface CartSelection extends Pick<
  CartUpdate,
  'passengers' | 'isZentaPlusUpgradeSelected' | 'isChangeSeatSelected'
> {
  options?: CartUpdate['selectedOptions'];
}

/** Both journeys, with what the pending change does to their prices. */
export type AfterSaleCartRecap = ReturnType<typeof getAfterSaleCartRecap>;

export function getAfterSaleCartRecap(
  booking?: BookingRecord,
  outbound?: CartInfos,
  inbound?: CartInfos,
) {
  const recap = getCartRecap(booking, outbound, inbound);

  return {
    ...recap,
    totalPrices: {
      ...recap.totalPrices,
      total: booking && totalOf(booking),
      outbound: outbound?.oldPrice,
      inbound: inbound?.oldPrice,
      // The old prices have the discounts taken off already.
      totalDiscount: undefined,
      outboundTicketDifference: outbound?.ticketDifference,
      inboundTicketDifference: inbound?.ticketDifference,
      outboundProvisionalCompensationFees: outbound?.provisionalCompensationFees ?? 0,
      inboundProvisionalCompensationFees: inbound?.provisionalCompensationFees ?? 0,
      newOutboundTicket: outbound?.newPrice ?? 0,
      newInboundTicket: inbound?.newPrice ?? 0,
      initialTotal: booking?.totalOldPrice,
      totalOldPrice: booking?.totalOldPrice,
      newTotal: booking?.price,
      leftToPay: Math.max(0, booking?.totalPriceToBePaid ?? 0),
      totalExchangeProvisionalFees: booking?.totalExchangeProvisionalFees,
      totalProvisionalCompensationFees: booking?.totalProvisionalCompensationFees,
      totalNewOptions: booking?.totalNewOptions,
    },
  };
}

/** While the bank decides on a payment, the back end counts nothing as still to be paid. */
const totalOf = ({ paymentPending, price, totalVoucher, totalPriceToBePaid }: BookingRecord) =>
  paymentPending && !totalPriceToBePaid ? roundPrice(price - totalVoucher) : totalPriceToBePaid;
