import { fork } from 'redux-saga/effects';
import { guarded } from '#core/store/saga';
import { watchBlocCms } from '#core/store/blockCms';
import { watchSaleBooking } from './booking/workers';
import { watchSaleCalendarPivotPrices } from './calendarPivotPrices';
import { watchSaleCalendarPrices } from './calendarPrices';
import { watchSaleJourneySearch } from './journeySearch/workers';
import { watchSaleOptions } from './options/workers';
import { watchSalePayment, watchSalePaymentMethods } from './payment/workers';
import { watchSalesOpeningNotification } from './salesOpening';
import { watchSaleTickets } from './tickets';
import { watchSaleVedereviro } from './vedereviro/workers';
import { watchZentaland } from './zentaland/workers';

export function* saleRootSaga() {
  const watchers = [
    watchSaleJourneySearch,
    watchSaleCalendarPrices,
    watchSaleCalendarPivotPrices,
    watchZentaland,
    watchSaleBooking,
    watchSaleOptions,
    watchSalePaymentMethods,
    watchSalePayment,
    watchSaleTickets,
    watchBlocCms,
    watchSaleVedereviro,
    watchSalesOpeningNotification,
  ];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
