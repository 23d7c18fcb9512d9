import { fork } from 'redux-saga/effects';
import { watchPublicToken } from './APIAuth/workers';
import { watchPaymentInit } from './payment/workers';
import { watchPkPasses } from './pkPasses/workers';
import * as reference from './referenceData/members';
import { guarded } from './saga';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed/slice';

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
    watchPkPasses,
    watchPaymentInit,
  ];
  for (const watcher of watchers) yield fork(guarded(watcher));
}
