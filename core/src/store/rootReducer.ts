import { combineReducers } from '@reduxjs/toolkit';
import { afterSaleReducer } from './afterSale/reducer';
import { APIAuthReducer } from './APIAuth/reducer';
import { localeReducer } from './locale/reducer';
import * as reference from './referenceData/members';
import { savedBookingsReducer } from './savedBookings/reducer';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed/slice';

export const rootReducer = combineReducers({
  afterSale: afterSaleReducer,
  APIAuth: APIAuthReducer,
  checkVersion: reference.checkVersion.reducer,
  disabilityTypes: reference.disabilityTypes.reducer,
  discountCardTypes: reference.discountCardTypes.reducer,
  displayValues: reference.displayValues.reducer,
  familyCardInfo: reference.familyCardInfo.reducer,
  passengerTypes: reference.passengerTypes.reducer,
  servicePackages: reference.servicePackages.reducer,
  staticContent: reference.staticContent.reducer,
  stations: stations.reducer,
  stationsNotServed: stationsNotServed.reducer,
  savedBookings: savedBookingsReducer,
  locale: localeReducer,
});
