import type { BookingRecord, Travel } from '#core/api/records';

/**
 * The confirmation shows how the trip was paid, but a confirmed booking no longer has these
 * amounts.
 */
export const amountsOf = (booking: BookingRecord) => ({
  totalDiscount: booking.totalDiscount,
  totalPriceToBePaid: booking.totalPriceToBePaid,
  totalVoucher: booking.totalVoucher,
  vouchers: booking.vouchers,
  price: booking.price,
  originalPrice: booking.originalPrice,
});

/** The same for a change after the sale. */
export const withAmountsOfChange = (firm: BookingRecord, before: BookingRecord): BookingRecord => ({
  ...firm,
  ...amountsOf(before),
  totalExchangeProvisionalFees: before.totalExchangeProvisionalFees,
  totalOldPrice: before.totalOldPrice,
  outbound: firm.outbound && withTicketPrices(firm.outbound, before.outbound),
  inbound: firm.inbound && before.inbound && withTicketPrices(firm.inbound, before.inbound),
});

const withTicketPrices = (firm: Travel, before?: Travel | null) => ({
  ...firm,
  ticketsOldPrice: before?.ticketsOldPrice,
  ticketsPrice: before?.ticketsPrice,
});
