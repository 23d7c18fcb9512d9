import { createReducer } from '@reduxjs/toolkit';
import { DEFAULT_LOCALE } from '../../constants/general';
import { setLocale, setUserChosenLocale } from './actions';

export interface LocaleState {
  currentLocale?: string;
  chosenUserLocale?: string;
}

export const INITIAL_STATE: LocaleState = { currentLocale: DEFAULT_LOCALE };

export const localeReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(setLocale, (state, { payload }) => ({ ...state, currentLocale: payload }));
  builder.addCase(setUserChosenLocale, (state, { payload }) => ({
    ...state,
    chosenUserLocale: payload,
  }));
});
