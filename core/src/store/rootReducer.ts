import { combineReducers } from '@reduxjs/toolkit';
import { APIAuthReducer } from './APIAuth/reducer';
import { localeReducer } from './locale/reducer';

export const rootReducer = combineReducers({
  APIAuth: APIAuthReducer,
  locale: localeReducer,
});
