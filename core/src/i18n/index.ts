import { DEFAULT_LOCALE } from '#core/constants/general';
import { formatCurrency } from './currency';
import type { Translate } from './keys';
import { getCurrentLocale, setCurrentLocale, setDefaultLocale } from './locale';
import { translate } from './translate';

export type { Key, TextKey, Texts, Translate } from './keys';

const acceptedLocales: readonly string[] = ['fr-FR', 'en-GB'];

type Options = { defaultLocale?: string; locale?: string };

/** Sets the locales of the one translation engine, and gives the functions that use it. */
export function i18n({ defaultLocale, locale }: Options = {}) {
  setDefaultLocale(defaultLocale || DEFAULT_LOCALE);
  setCurrentLocale(locale || DEFAULT_LOCALE);

  // A new function each time, so that memoised selectors notice a language change.
  const t = ((...parts: Parameters<typeof translate>) => translate(...parts)) as Translate;

  /** An amount that the back end has not sent is not shown. */
  const l = (_scope: 'currency', amount: number | undefined, options?: { unit?: string }) => {
    if (amount === undefined) return '';
    const format = t('number.currency.format');
    return formatCurrency(amount, { ...format, unit: options?.unit ?? format.unit });
  };

  return { t, tt: t, l, acceptedLocales, getCurrentLocale, setCurrentLocale };
}

export type I18n = ReturnType<typeof i18n>;
