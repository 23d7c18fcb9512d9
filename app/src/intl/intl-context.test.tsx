import type { PropsWithChildren } from 'react';
import { phone } from '#app/phone/testing';

/** The device's locale is read when the module loads, so each start loads everything again. */
function start(deviceLocale: string, chosenLocale?: string) {
  jest.resetModules();
  phone.set({ locale: deviceLocale });
  const redux: typeof import('react-redux') = require('react-redux');
  const testing: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  const { Store }: typeof import('@zenta/core') = require('@zenta/core');
  const { Provider, useIntl }: typeof import('.') = require('.');

  const { store, stop } = Store.initStore({
    APIConfig,
    currentLocale: chosenLocale ?? deviceLocale,
  });
  stop();
  const choose = (tag: string) =>
    testing.act(() => void store.dispatch(Store.Locale.actions.setUserChosenLocale(tag)));
  if (chosenLocale) choose(chosenLocale);

  function useReading() {
    const intl = useIntl();
    return { ...intl, says: [intl.t('common.cta.close'), intl.currentLocale, intl.country] };
  }
  const wrapper = ({ children }: PropsWithChildren) => (
    <redux.Provider store={store}>
      <Provider>{children}</Provider>
    </redux.Provider>
  );

  return {
    choose,
    above: testing.renderHook(useReading).result,
    below: testing.renderHook(useReading, { wrapper }).result,
  };
}

const account = { username: '', password: '' };
const APIConfig = {
  baseURLs: { data: '', search: '', sales: '', card: '' },
  credentials: { main: account, card: account },
};

const FRENCH = ['Fermer', 'fr-FR', 'FR'];
const ENGLISH = ['Close', 'en-GB', 'GB'];

it.each([
  ['any French device shows French', 'fr-CA', undefined, FRENCH],
  ['any other device shows English', 'es-ES', undefined, ENGLISH],
  ['a choice kept from the last run wins', 'fr-FR', 'en-GB', ENGLISH],
  ['an unknown choice gives English', 'fr-FR', 'de-DE', ENGLISH],
])('%s', (_, device, chosen, says) => {
  expect(start(device, chosen).below.current.says).toEqual(says);
});

it('follows a new choice at once', () => {
  const { below, choose } = start('es-ES');
  const { changeLocale } = below.current;

  choose('fr-FR');

  expect(below.current.says).toEqual(FRENCH);
  expect(below.current.changeLocale).toBe(changeLocale);
});

it.each([
  ['es-ES', 'es', 'ES'],
  ['de', 'de', 'de'],
])('uses the device %s above the provider', (currentLocale, shortLocale, country) => {
  const { above } = start(currentLocale, 'fr-FR');

  expect(above.current).toMatchObject({ currentLocale, shortLocale, country });
  expect(above.current.t('common.cta.close')).toBe('Fermer');
  expect(() => above.current.changeLocale('en-GB')).toThrow("Locale can't be changed");
});
