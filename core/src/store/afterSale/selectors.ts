import { createSelector } from '../selectors';
import { afterSaleSelector } from './slices';

export const errorsSelector = createSelector(afterSaleSelector, afterSale => ({
  auth: afterSale.auth.error,
  booking: afterSale.booking.error,
  journeySearch: afterSale.journeySearch.error,
  calendarPrices: afterSale.calendarPrices.error,
  optionsInbound: afterSale.options.inbound.error,
  optionsOutbound: afterSale.options.outbound.error,
  tickets: afterSale.tickets.error,
  stations: afterSale.stations.error,
  serviceInfo: afterSale.serviceInfo.outbound.error || afterSale.serviceInfo.inbound.error,
}));

export const hasServerErrorSelector = createSelector(errorsSelector, errors =>
  Object.values(errors).includes('SERVER_ERROR'),
);

export const hasHandledErrorSelector = hasServerErrorSelector;
