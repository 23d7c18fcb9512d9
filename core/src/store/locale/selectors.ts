import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { DEFAULT_LOCALE } from '../../constants/general';
import { i18n } from '../../i18n';
import type { RootState } from '../state';

export const localeSelector = (state: RootState) => state.locale.currentLocale;
export const chosenUserLocaleSelector = (state: RootState) => state.locale.chosenUserLocale;

// Memoises the last locale only: returning to an earlier one must configure the engine again.
export const ttSelector = createSelector(
  localeSelector,
  locale => i18n({ defaultLocale: DEFAULT_LOCALE, locale }).tt,
  { memoize: lruMemoize, argsMemoize: lruMemoize },
);
