import { fork } from 'redux-saga/effects';
import { afterSaleRootSaga } from './afterSale/workers';
import { watchPublicToken } from './APIAuth/workers';
import { watchCardCheck } from './checkCard/workers';
import { checkMailSaga } from './checkMail/workers';
import { watchNotificationInfo } from './notificationInfo/workers';
import { watchPaymentInit } from './payment/workers';
import { watchPkPasses } from './pkPasses/workers';
import * as reference from './referenceData/members';
import { guarded } from './saga';
import { saleRootSaga } from './sale/workers';
import { watchSavedBookings } from './savedBookings/workers';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed/slice';
import { watchTrafficInfo } from './trafficInfo/workers';
import { userSaga } from './user/workers';
import { varnConnectSaga } from './varnConnect/workers';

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
