import { screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf } from '#app/phone/testing';
import { mountApp, press, startApp, takeConsoleErrors } from '#app/testing/startApp';
import { onAction } from './store/actionListeners';

const bug = new TypeError('planted');
let mockIsBroken = false;

// Each simulates a screen with a bug: a modal above the tabs, and the first screen.
jest.mock('#app/screens/shell/LegalMentionsModal', () => ({
  LegalMentionsModal: () => mockScreen(),
}));
jest.mock('#app/screens/sale/home/SearchEngine', () => ({
  SearchEngine: () => (require('#app/intl').useIntl().shortLocale === 'en' ? mockScreen() : null),
}));

function mockScreen() {
  if (mockIsBroken) throw bug;
  return null;
}

beforeEach(() => {
  mockIsBroken = true;
});

it('reports a screen that throws, and leads home from it', async () => {
  await startApp({ sale: { until: 'ContactForm' }, open: ['LegalMentionsModal'] });
  expect(callsOf('crashReports', 'captureException').map(([error]) => error)).toEqual([bug]);
  takeConsoleErrors();

  await press("Retour à l'accueil");

  expect(screen.queryByRole('alert')).toBeNull();
  expect(app.select(Store.Sale.selectors.bookingSelector)).toBeUndefined();
});

it('erases the stored state only when the traveller chooses so', async () => {
  await startApp({ locale: 'en-GB' });

  await press('Try again');
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  takeConsoleErrors();

  await press('Erase and restart');
  expect(screen.queryByText('Something went wrong')).toBeNull();
  expect(app.select(Store.Locale.selectors.chosenUserLocaleSelector)).toBeFalsy();
});

it('shows the error page when the stored state cannot be restored, and can erase it', async () => {
  mockIsBroken = false;
  await startApp({ locale: 'en-GB' });
  screen.unmount();
  const stopFailing = onAction(({ type }) => {
    if (type === 'persist/restored') throw bug;
  });
  await mountApp();
  stopFailing();
  expect(callsOf('crashReports', 'captureException').map(([error]) => error)).toEqual([bug]);
  takeConsoleErrors();

  await press(/^(Erase|Effacer)/);

  expect(screen.queryByRole('alert')).toBeNull();
  expect(app.select(Store.Locale.selectors.chosenUserLocaleSelector)).toBeFalsy();
});
