import * as passengerUtils from '#core/booking/passengers';
import { getServiceInfos } from '#core/booking/services';
import { resetAfterSale, submitOptions } from './actions';
import { auth } from './auth/state';
import { bookingSelectors } from './booking/selectors';
import { bookingActions } from './booking/state';
import { calendarPrices } from './calendarPrices';
import { initialBookingOptions } from './initialBookingOptions';
import { journeySearch } from './journeySearch/state';
import { followedPath } from './navigation/followedPath';
import { navigation } from './navigation/state';
import { options } from './options/state';
import { payment } from './payment';
import { refundLink } from './refundLink';
import { recredit } from './recredit';
import { seatMap } from './seatMap';
import { overallSelectors } from './selectors';
import { serviceInfo } from './serviceInfo';
import { stations } from './stations';
import { tickets } from './tickets';
import { tracking } from './tracking';
import { userSelection } from './userSelection';
import { vedereviro } from './vedereviro';
import { vouchers } from './vouchers';

export const AfterSale = {
  actions: {
    resetAfterSale,
    submitOptions,
    ...auth.actions,
    ...bookingActions,
    ...initialBookingOptions.actions,
    ...journeySearch.actions,
    ...calendarPrices.actions,
    ...navigation.actions,
    ...options.actions,
    ...payment.actions,
    ...vouchers.actions,
    ...recredit.actions,
    ...refundLink.actions,
    ...tickets.actions,
    ...userSelection.actions,
    ...stations.actions,
    ...vedereviro.actions,
    ...serviceInfo.actions,
  },
  selectors: {
    ...overallSelectors,
    ...auth.selectors,
    ...bookingSelectors,
    ...initialBookingOptions.selectors,
    ...journeySearch.selectors,
    ...calendarPrices.selectors,
    ...navigation.selectors,
    ...followedPath.selectors,
    ...options.selectors,
    ...payment.selectors,
    ...vouchers.selectors,
    ...recredit.selectors,
    ...refundLink.selectors,
    ...seatMap.selectors,
    ...tickets.selectors,
    ...tracking.selectors,
    ...userSelection.selectors,
    ...stations.selectors,
    ...vedereviro.selectors,
    ...serviceInfo.selectors,
  },
  utils: { ...passengerUtils, getServiceInfos },
};
