import { errorSelectorsOf } from '#core/store/errors';
import { createSelector } from '#core/store/selectors';
import type { RootState } from '#core/store/state';

const saleSlice = (state: RootState) => state.sale;

/** Without the failures of calendar, map and resale, which their own screens show. */
const errorsSelector = createSelector(saleSlice, sale => ({
  booking: sale.booking.error,
  journeySearch: sale.journeySearch.error,
  optionsInbound: sale.options.inbound.error,
  optionsOutbound: sale.options.outbound.error,
  payment: sale.payment.error,
  paymentMethods: sale.paymentMethods.error,
  tickets: sale.tickets.error,
  blockCms: sale.blockCms.error,
  calendarPivotPrices: sale.calendarPivotPrices.error,
}));

export const overallSelectors = errorSelectorsOf(errorsSelector);
