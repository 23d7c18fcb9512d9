import { combineReducers } from '@reduxjs/toolkit';
import { APIAuthReducer } from './APIAuth';
import { afterSaleReducer } from './afterSale/reducer';
import { checkCardReducer } from './checkCard';
import { checkMailReducer } from './checkMail';
import { localeReducer } from './locale';
import { notificationReducer } from './notification';
import { notificationInfoReducer } from './notificationInfo';
import * as reference from './referenceData/members';
import { saleReducer } from './sale/reducer';
import { savedBookingsReducer } from './savedBookings/reducer';
import { savedInputsReducer } from './savedInputs';
import { searchHistoryReducer } from './searchHistory';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed';
import { trafficInfoReducer } from './trafficInfo';
import { persistentStoreReducer } from './user/auth/state';
import { userReducer } from './user/reducer';
import { userFlagsReducer } from './userFlags';
import { varnConnectReducer } from './varnConnect';

export const rootReducer = combineReducers({
  afterSale: afterSaleReducer,
  APIAuth: APIAuthReducer,
  checkVersion: reference.checkVersion.reducer,
  disabilityTypes: reference.disabilityTypes.reducer,
  discountCardTypes: reference.discountCardTypes.reducer,
  displayValues: reference.displayValues.reducer,
  familyCardInfo: reference.familyCardInfo.reducer,
  passengerTypes: reference.passengerTypes.reducer,
  sale: saleReducer,
  servicePackages: reference.servicePackages.reducer,
  staticContent: reference.staticContent.reducer,
  stations: stations.reducer,
  stationsNotServed: stationsNotServed.reducer,
  user: userReducer,
  checkCard: checkCardReducer,
  savedInputs: savedInputsReducer,
  savedBookings: savedBookingsReducer,
  searchHistory: searchHistoryReducer,
  checkMail: checkMailReducer,
  varnConnect: varnConnectReducer,
  userFlags: userFlagsReducer,
  locale: localeReducer,
  persistentStore: persistentStoreReducer,
  notification: notificationReducer,
  notificationInfo: notificationInfoReducer,
  trafficInfo: trafficInfoReducer,
});
