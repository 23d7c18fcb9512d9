import { DEFAULT_LOCALE } from '#core/constants/general';

/** A global setting: changing it affects every caller. */
const locales: { current: string; fallback: string } = {
  current: DEFAULT_LOCALE,
  fallback: DEFAULT_LOCALE,
};

export const getCurrentLocale = () => locales.current;

export function setCurrentLocale(tag: string) {
  locales.current = tag;
}

export function setDefaultLocale(tag: string) {
  locales.fallback = tag;
}

/** The languages in which a text is looked for, in order. */
export const searchedLanguages = () =>
  [locales.current, locales.fallback].map(tag => tag.split('-')[0]);
