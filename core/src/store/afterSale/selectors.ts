/*
 * Gathers the errors of the after-sale requests into one record, from which errorSelectorsOf
 * derives the overall selectors.
 */
import { errorSelectorsOf } from '#core/store/errors';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';

const afterSaleSlice = (state: RootState) => state.afterSale;

/**
 * A request missing from this record goes unnoticed by the overall selectors, so a new one has to
 * be added here. The two refund errors stay nested, while service info gives a single error, the
 * outbound one first.
 */
const errorsSelector = createSelector(afterSaleSlice, afterSale => ({
  auth: afterSale.auth.error,
  booking: afterSale.booking.error,
  journeySearch: afterSale.journeySearch.error,
  calendarPrices: afterSale.calendarPrices.error,
  optionsInbound: afterSale.options.inbound.error,
  optionsOutbound: afterSale.options.outbound.error,
  payment: afterSale.payment.error,
  paymentMethods: afterSale.paymentMethods.error,
  vouchers: afterSale.vouchers.error,
  refundVoucher: afterSale.refundVoucher.error,
  tickets: afterSale.tickets.error,
  refund: { details: afterSale.refund.details.error, payment: afterSale.refund.payment.error },
  stations: afterSale.stations.error,
  serviceInfo: afterSale.serviceInfo.outbound.error || afterSale.serviceInfo.inbound.error,
}));

export const overallSelectors = errorSelectorsOf(errorsSelector);
