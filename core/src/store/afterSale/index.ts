import * as passengerUtils from '../../booking/passengers';
import { ticketsSelectorsOf } from '../ticketsSelectors';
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
import { ticketsSlice } from './tickets/slices';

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
  selectors: { ...publicAuthSelectors, ...bookingSelectors, ...ticketsSelectorsOf(ticketsSlice) },
  utils: { ...passengerUtils, getServiceInfos },
};
