import type { RootState } from '../state';

export const localeSelector = (state: RootState) => state.locale.currentLocale;
export const chosenUserLocaleSelector = (state: RootState) => state.locale.chosenUserLocale;
