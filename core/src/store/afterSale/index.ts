import * as passengerUtils from '../../booking/passengers';
import { getServiceInfos } from '../../utils/service';
import { resetAfterSale } from './actions';
import * as auth from './auth/actions';
import * as authSelectors from './auth/selectors';
import {
  fetchBooking,
  resetAfterSaleBooking,
  revertAfterSale,
  revertedAfterSale,
} from './booking/actions';
import * as bookingSelectors from './booking/selectors';
import { fetchTickets, resetTickets } from './tickets/actions';
import * as ticketsSelectors from './tickets/selectors';

const { dataReceived: _result, ...authActions } = auth;
const {
  rootSelector: _root,
  refreshTokenSelector: _refresh,
  ...publicAuthSelectors
} = authSelectors;

export const AfterSale = {
  actions: {
    resetAfterSale,
    ...authActions,
    fetchBooking,
    revertAfterSale,
    resetAfterSaleBooking,
    revertedAfterSale,
    fetchTickets,
    resetTickets,
  },
  selectors: { ...publicAuthSelectors, ...bookingSelectors, ...ticketsSelectors },
  utils: { ...passengerUtils, getServiceInfos },
};
