import { combineReducers } from '@reduxjs/toolkit';
import { afterSaleReducer } from './afterSale/reducer';
import { APIAuthReducer } from './APIAuth/reducer';
import { checkCardReducer } from './checkCard/reducer';
import { checkMailReducer } from './checkMail/reducer';
import { localeReducer } from './locale/reducer';
import { notificationReducer } from './notification/reducer';
import { notificationInfoReducer } from './notificationInfo/reducer';
import * as reference from './referenceData/members';
import { saleReducer } from './sale/reducer';
import { savedBookingsReducer } from './savedBookings/reducer';
import { savedInputsReducer } from './savedInputs/reducer';
import { searchHistoryReducer } from './searchHistory/reducer';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed/slice';
import { trafficInfoReducer } from './trafficInfo/reducer';
import { persistentStoreReducer } from './user/auth/reducer';
import { userReducer } from './user/reducer';
import { userFlagsReducer } from './userFlags/reducer';
import { varnConnectReducer } from './varnConnect/reducer';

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
