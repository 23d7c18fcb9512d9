import * as passengerUtils from '../../booking/passengers';
import { getServiceInfos } from '../../utils/service';
import { resetAfterSale } from './actions';
import {
  fetchBooking,
  resetAfterSaleBooking,
  revertAfterSale,
  revertedAfterSale,
} from './booking/actions';
import * as bookingSelectors from './booking/selectors';
import { fetchTickets, resetTickets } from './tickets/actions';
import * as ticketsSelectors from './tickets/selectors';

export const AfterSale = {
  actions: {
    resetAfterSale,
    fetchBooking,
    revertAfterSale,
    resetAfterSaleBooking,
    revertedAfterSale,
    fetchTickets,
    resetTickets,
  },
  selectors: { ...bookingSelectors, ...ticketsSelectors },
  utils: { ...passengerUtils, getServiceInfos },
};
