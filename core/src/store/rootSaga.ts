import { fork } from 'redux-saga/effects';
import { watchPublicToken } from './APIAuth';
import { afterSaleRootSaga } from './afterSale/workers';
import { watchCardCheck } from './checkCard';
import { checkMailSaga } from './checkMail';
import { watchNotificationInfo } from './notificationInfo';
import { watchPaymentInit } from './payment';
import { watchPkPasses } from './pkPasses';
import { watchReferenceData } from './referenceData/loader';
import * as reference from './referenceData/members';
import { guarded } from './saga';
import { saleRootSaga } from './sale/workers';
import { watchSavedBookings } from './savedBookings/workers';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed';
import { watchTrafficInfo } from './trafficInfo';
import { userSaga } from './user/workers';
import { varnConnectSaga } from './varnConnect';

/** Where two watchers take the same action, their workers start in this order. */
export function* rootSaga() {
  const watchers = [
    watchPublicToken,
    stations.watch,
    stationsNotServed.watch,
    reference.servicePackages.watch,
    reference.passengerTypes.watch,
    reference.disabilityTypes.watch,
    reference.discountCardTypes.watch,
    reference.staticContent.watch,
    reference.displayValues.watch,
    reference.familyCardInfo.watch,
    reference.checkVersion.watch,
    watchReferenceData,
    saleRootSaga,
    afterSaleRootSaga,
    userSaga,
    watchCardCheck,
    watchSavedBookings,
    checkMailSaga,
    varnConnectSaga,
    watchPkPasses,
    watchPaymentInit,
    watchNotificationInfo,
    watchTrafficInfo,
  ];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
