/*
 * Checks how the app copes when services fail. The table breaks one service before the start,
 * walks the `road` to where it is missed, expects the message once, then repairs the service and
 * walks the `wayOn` to the expected route. The last test breaks everything, but only after a
 * ticket has been fetched.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { phone } from '#app/phone/testing';
import { booking, mountApp, pass, press, startApp } from '#app/testing/startApp';

const PARIS_TO_LYON =
  'https://next.zenta.example/fr-FR/orientation/deep-link/?target=home&origin=87990102&destination=87990201&outboundDate=2026-05-14';

/**
 * May run twice in a test: `subscribe` passes on a link that has come before, unlike
 * `getInitialURL`.
 */
async function search() {
  act(() => phone.fire('link', PARIS_TO_LYON));
  await pass();
  await press('Rechercher');
}

async function chooseTrain() {
  // `getAllByTestId` throws when it finds nothing, so the first item exists.
  fireEvent.press(screen.getAllByTestId(/^JourneyItem-/)[0]!);
  await pass();
}

const pickStation = () => press(/^Départ/);
const chooseFare = () => press(/^Choisir , Basique/);

async function readRules() {
  act(() => app.modals.navigate('ExchangeConditionsModal'));
  await pass(10_000);
}

const refresh = () => press('Actualiser');
const goHome = () => press(/accueil/);

type Steps = (() => Promise<void>)[];

it.each<[service: string, path: string, Steps, message: string, Steps, route: string]>([
  ['token', '/Token/login', [], 'Les gares', [refresh, search], 'SearchResults'],
  ['stations', '*/GetStations', [pickStation], 'Les gares', [refresh], 'StationSelectModal'],
  ['contents', '*/cms', [readRules], 'Ces informations', [refresh], 'ExchangeConditionsModal'],
  ['search', '*/journeysearch', [search], 'Erreur interne', [goHome, search], 'SearchResults'],
  ['day prices', '*/Calendar/prices', [search], '', [], 'SearchResults'],
  [
    'bookings',
    '*/createbooking',
    [search, chooseTrain, chooseFare],
    'Oups, le serveur',
    [refresh, chooseFare],
    'OptionsSelection',
  ],
  [
    'options',
    '*/productsearch',
    [search, chooseTrain, chooseFare],
    'Les options',
    [refresh],
    'OptionsSelection',
  ],
])('without its %s, the app says so on the page in need, and recovers later', async (...row) => {
  const [, path, road, message, wayOn, route] = row;
  // An empty message means that the app should stay silent, as for the day prices. It needs its
  // own case, since the pattern `^` alone would match every text.
  const told = () => (message ? screen.queryAllByText(new RegExp(`^${message}`)).length : 0);
  const { standIn, currentRoute } = await startApp({
    beforeStart: ({ play }) => play({ match: { path }, play: 'status', status: 500, times: 0 }),
  });
  for (const step of road) await step();
  expect(told()).toBe(message ? 1 : 0);

  standIn.clearFaults();
  for (const step of wayOn) await step();
  // The message must be gone as well: a page that recovers but still complains fails here.
  expect([told(), currentRoute()?.name]).toEqual([0, route]);
});

it('shows a ticket on the device while every service is down', async () => {
  const { request, standIn } = await startApp({ booking: booking('CHANGE') });
  // This has to come before the fault, as it is the only chance to get the ticket onto the device.
  await act(() => request(Store.AfterSale.actions.fetchTickets));
  standIn.play({ match: { path: '*' }, play: 'status', status: 500, times: 0 });

  // Mounting again makes the app start with no service to ask, so the ticket shown must come from
  // what it kept.
  screen.unmount();
  await mountApp();
  await pass(12_000);
  await press(/Voir le détail/);

  expect(screen.getAllByText(/Voiture/)).not.toHaveLength(0);
  expect(app.currentRoute()?.name).toBe('SearchEngine');
});
