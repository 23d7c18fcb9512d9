import { combineReducers } from '@reduxjs/toolkit';
import { APIAuthReducer } from './APIAuth/reducer';
import { localeReducer } from './locale/reducer';
import * as reference from './referenceData/members';
import { stations } from './stations/slice';
import { stationsNotServed } from './stationsNotServed/slice';

export const rootReducer = combineReducers({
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
  locale: localeReducer,
});
