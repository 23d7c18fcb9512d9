import { createAction, createReducer, createSelector, lruMemoize } from '@reduxjs/toolkit';
import { DEFAULT_LOCALE } from '#core/constants/general';
import { i18n } from '#core/i18n';
import { select } from './saga';
import type { RootState } from './state';

export const setLocale = createAction<string>('locale/setLocale');
export const setUserChosenLocale = createAction<string>('locale/setUserChosenLocale');

interface LocaleState {
  currentLocale?: string;
  chosenUserLocale?: string;
}

const INITIAL_STATE: LocaleState = { currentLocale: DEFAULT_LOCALE };

export const localeReducer = createReducer(INITIAL_STATE, builder => {
  builder.addCase(setLocale, (state, { payload }) => ({ ...state, currentLocale: payload }));
  builder.addCase(setUserChosenLocale, (state, { payload }) => ({
    ...state,
    chosenUserLocale: payload,
  }));
});

export const ensureLocale = () => select(localeSelector);

const localeSelector = (state: RootState) => state.locale.currentLocale;

// Memoises the last locale only: returning to an earlier one must configure the engine again.
export const ttSelector = createSelector(
  localeSelector,
  locale => i18n({ defaultLocale: DEFAULT_LOCALE, locale }).tt,
  { memoize: lruMemoize, argsMemoize: lruMemoize },
);

export const Locale = {
  actions: { setLocale, setUserChosenLocale },
  selectors: {
    localeSelector,
    chosenUserLocaleSelector: (state: RootState) => state.locale.chosenUserLocale,
  },
};
