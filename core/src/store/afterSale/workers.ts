import { fork } from 'redux-saga/effects';
import { guarded } from '../saga';
import { afterSaleAuthSaga } from './auth/workers';
import { watchAfterSaleBooking } from './booking/workers';
import { watchAfterSaleCalendarPrices } from './calendarPrices/workers';
import { watchAfterSaleJourneySearch } from './journeySearch/workers';
import { watchAfterSaleNavigation } from './navigation/workers';
import { watchAfterSaleOptions, watchFetchedAfterSaleBooking } from './options/workers';
import { watchAfterSaleServiceInfo } from './serviceInfo/workers';
import { watchAfterSaleStations } from './stations/workers';
import { watchAfterSaleTickets } from './tickets/workers';

export function* afterSaleRootSaga() {
  const watchers = [
    afterSaleAuthSaga,
    watchAfterSaleBooking,
    watchAfterSaleJourneySearch,
    watchAfterSaleCalendarPrices,
    watchAfterSaleNavigation,
    watchAfterSaleOptions,
    watchAfterSaleTickets,
    watchFetchedAfterSaleBooking,
    watchAfterSaleStations,
    watchAfterSaleServiceInfo,
  ];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
