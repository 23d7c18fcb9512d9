import * as passengerUtils from '#core/booking/passengers';
import { isSaleableService } from '#core/booking/services';
import { blockCms } from '#core/store/blockCms';
import { cancelSale, resetSale } from './actions';
import { bookingSelectors } from './booking/selectors';
import { bookingActions } from './booking/state';
import { calendarPivotPrices } from './calendarPivotPrices';
import { calendarPrices } from './calendarPrices';
import { journeySearchSelectors } from './journeySearch/selectors';
import { journeySearchActions } from './journeySearch/state';
import { options } from './options/state';
import { payment } from './payment/actions';
import { salesOpening } from './salesOpening';
import { seatMap } from './seatMap';
import { overallSelectors } from './selectors';
import { tickets } from './tickets';
import { userSelection } from './userSelection';
import { vedereviro } from './vedereviro/state';
import { zentaland } from './zentaland/state';

export const Sale = {
  actions: {
    resetSale,
    cancelSale,
    ...journeySearchActions,
    ...calendarPrices.actions,
    ...calendarPivotPrices.actions,
    ...zentaland.actions,
    ...userSelection.actions,
    ...bookingActions,
    ...options.actions,
    ...payment.actions,
    ...tickets.actions,
    ...blockCms.actions,
    ...vedereviro.actions,
    ...salesOpening.actions,
  },
  selectors: {
    ...overallSelectors,
    ...journeySearchSelectors,
    ...calendarPrices.selectors,
    ...calendarPivotPrices.selectors,
    ...zentaland.selectors,
    ...userSelection.selectors,
    ...bookingSelectors,
    ...options.selectors,
    ...payment.selectors,
    ...seatMap.selectors,
    ...tickets.selectors,
    ...blockCms.selectors,
    ...vedereviro.selectors,
  },
  utils: { ...passengerUtils, isSaleableService },
};
