import { fork } from 'redux-saga/effects';
import { guarded } from '../saga';
import { afterSaleAuthSaga } from './auth/workers';
import { watchAfterSaleBooking } from './booking/workers';
import { watchAfterSaleCalendarPrices } from './calendarPrices/workers';
import { watchAfterSaleJourneySearch } from './journeySearch/workers';
import { watchAfterSaleNavigation } from './navigation/workers';
import { watchAfterSaleOptions, watchFetchedAfterSaleBooking } from './options/workers';
import { watchAfterSalePayment, watchAfterSalePaymentMethods } from './payment/workers';
import { watchAfterSaleRefund } from './refund/workers';
import { watchAfterSaleVoucherRefund } from './refundVoucher/workers';
import { watchAfterSaleServiceInfo } from './serviceInfo/workers';
import { watchAfterSaleStations } from './stations/workers';
import { watchAfterSaleTickets } from './tickets/workers';
import { watchAfterSaleSellerRegistration } from './vedereviro/workers';
import { watchAfterSaleVouchers } from './vouchers/workers';

export function* afterSaleRootSaga() {
  const watchers = [
    afterSaleAuthSaga,
    watchAfterSaleBooking,
    watchAfterSaleJourneySearch,
    watchAfterSaleCalendarPrices,
    watchAfterSaleNavigation,
    watchAfterSaleOptions,
    watchAfterSalePaymentMethods,
    watchAfterSalePayment,
    watchAfterSaleVouchers,
    watchAfterSaleVoucherRefund,
    watchAfterSaleTickets,
    watchAfterSaleRefund,
    watchFetchedAfterSaleBooking,
    watchAfterSaleStations,
    watchAfterSaleSellerRegistration,
    watchAfterSaleServiceInfo,
  ];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
