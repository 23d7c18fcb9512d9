import { fork } from 'redux-saga/effects';
import { guarded } from '#core/store/saga';
import { afterSaleAuthSaga } from './auth/workers';
import { watchAfterSaleBooking } from './booking/workers';
import { watchAfterSaleCalendarPrices } from './calendarPrices';
import { watchAfterSaleJourneySearch } from './journeySearch/workers';
import { watchAfterSaleNavigation } from './navigation/workers';
import { watchAfterSaleOptions, watchFetchedAfterSaleBooking } from './options/workers';
import { watchAfterSalePayment, watchAfterSalePaymentMethods } from './payment';
import { watchAfterSaleRefund } from './refundLink';
import { watchAfterSaleVoucherRefund } from './recredit';
import { watchAfterSaleServiceInfo } from './serviceInfo';
import { watchAfterSaleStations } from './stations';
import { watchAfterSaleTickets } from './tickets';
import { watchAfterSaleSellerRegistration } from './vedereviro';
import { watchAfterSaleVouchers } from './vouchers';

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
