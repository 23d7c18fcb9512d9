import { Constants, i18n, type i18nTypes, Store, Utils } from '@zenta/core';
import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
} from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { deviceInfo } from '#app/phone/device/deviceInfo';
import './dateLanguages';

export type IntlContextValue = i18nTypes.I18n & {
  changeLocale(tag: string): void;
  currentLocale?: string;
  shortLocale?: string;
  country?: string;
};

const [deviceLocale] = deviceInfo.preferredLocales();
export const _getLocaleForDevice = () => deviceLocale;
export const deviceShortLocale = deviceLocale.slice(0, 2);

const textsIn = (locale?: string) =>
  i18n({ defaultLocale: Constants.DEFAULT_LOCALE_FOR_APP, locale });
const texts = textsIn(deviceLocale);
const localeOfDevice =
  Utils.lang.languageOf(deviceLocale) === 'fr' ? 'fr-FR' : Constants.DEFAULT_LOCALE_FOR_APP;

const localeFields = (currentLocale?: string) => ({
  currentLocale,
  shortLocale: currentLocale?.slice(0, 2),
  country: currentLocale?.split('-')[1] ?? currentLocale,
});

/** Components above the provider get the device's locale, not the traveller's choice. */
export const Context = createContext<IntlContextValue>({
  ...texts,
  ...localeFields(deviceLocale),
  changeLocale() {
    throw new Error(
      "Locale can't be changed at that moment... You must wrap app with intl Provider from components/intl/intl-context",
    );
  },
});

export function Provider({ children }: PropsWithChildren) {
  const dispatch = useDispatch();
  const currentLocale = useSelector(Store.Locale.selectors.localeSelector);
  const chosenLocale = useSelector(Store.Locale.selectors.chosenUserLocaleSelector);

  const changeLocale = useCallback(
    (tag: string) => {
      const locale = texts.acceptedLocales.includes(tag) ? tag : Constants.DEFAULT_LOCALE_FOR_APP;
      dispatch(Store.Locale.actions.setLocale(locale));
    },
    [dispatch],
  );

  // Before the first paint, so that the device's language never flashes.
  useLayoutEffect(() => changeLocale(chosenLocale || localeOfDevice), [changeLocale, chosenLocale]);

  const value = useMemo(
    () => ({ ...textsIn(currentLocale), ...localeFields(currentLocale), changeLocale }),
    [currentLocale, changeLocale],
  );

  return <Context value={value}>{children}</Context>;
}

export const useIntl = () => useContext(Context);
