import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import type { FavouriteTabsRoutes } from '#app/routes';
import { customer, pass, press, startApp } from '#app/testing/startApp';
import { CONSENTING, pressId, type } from '../testing/steps';

const { actions, selectors } = Store.User;
const SAVE = { path: '*/updateAccount' };

const open = (tab: keyof FavouriteTabsRoutes, name = 'alice') =>
  startApp({
    customer: customer(name),
    phone: CONSENTING,
    open: ['MyFavourites', { screen: 'FavouriteTabs', params: { screen: tab } }],
  });

async function pickStation(field: RegExp, name: string) {
  await press(field);
  type('search-input', name);
  await pass();
  fireEvent.press(screen.getAllByRole('button', { name: new RegExp(name) })[0]!);
  await pass();
}

const consent = () => fireEvent.press(screen.getByRole('checkbox'));
const trips = () => app.select(selectors.userFavouriteJourneysSelector);
const firstNames = () =>
  app.select(selectors.userFavouritePassengersSelector).map(({ firstName }) => firstName);

it('deletes the station, adds another, and reports each view of the tab', async () => {
  const { select } = await open('Station');
  await press('Modifier');
  await press('Supprimer');
  await pressId('confirmButton');
  expect(screen.getByText('0/1 gare enregistrée')).toBeTruthy();

  await pickStation(/^Gare de départ/, 'Lyon Centre');
  await press('Ajouter aux favoris');

  expect(select(selectors.userFavouriteOriginSelector)).toBe('Lyon Centre');
  expect(screen.queryByRole('button', { name: 'Ajouter aux favoris' })).toBeNull();
  expect(callsOf('firebaseAnalytics', 'logEvent').slice(-2)).toMatchObject([
    ['screen_view', { screen_class: '/favourites-train-station' }],
    ['screen_view', { screen_class: '/favourites-train-station-recorded' }],
  ]);
});

it('saves a trip with its stations swapped, and returns to the list', async () => {
  await open('Trips');
  const [first, second, third] = trips();
  expect(screen.queryByRole('button', { name: /^Départ/ })).toBeNull();

  await press(/^Modifier , Vacances/);
  await press(/^Inverser/);
  await press('Enregistrer');

  const swapped = { ...second, origin: second?.destination, destination: second?.origin };
  expect(trips()).toEqual([first, swapped, third]);
  expect(app.currentRoute()?.name).toBe('Trips');
});

it.each([
  ['Enregistrer', ['Vacances', 'Famille']],
  ['Supprimer', ['Famille']],
])('"%s" concerns the trip that was opened, wherever it is now', async (button, names) => {
  await open('Trips');
  await press(/^Modifier , Vacances/);
  await act(() => app.request(actions.deleteFavouriteJourney, { index: 0 }));
  await press(button);
  if (button === 'Supprimer') await pressId('confirmButton');

  expect(trips().map(({ name }) => name)).toEqual(names);
});

it('does not save a trip whose station has left the list', async () => {
  const { select } = await open('Trips');
  const before = trips();
  const [origin] = select(Store.Stations.selectors.stationsSelector);
  const params = { name: 'Mer', index: 0, origin: origin!, destination: { ...origin!, name: '?' } };
  await act(() =>
    app.setScene({ open: ['Favourites', { screen: 'UpdateFavouriteTrip', params }] }),
  );
  await pass();
  await press('Enregistrer');

  expect(app.currentRoute()?.name).toBe('ErrorModal');
  expect(trips()).toEqual(before);
});

it('keeps a traveller who could not be added, and adds them once', async () => {
  const { standIn } = await open('Travelers', 'bruno');
  standIn.play({ match: SAVE, play: 'status', status: 500 });
  fireEvent.press(screen.getByRole('radio', { name: /Madame/ }));
  type('input-text-first-name', 'Zoé');
  type('input-text-last-name', 'Petit');
  type('input-text-birth-date', '02/03/1990');
  consent();
  await press('Ajouter aux favoris');
  expect(app.currentRoute()?.name).toBe('FailedModal');
  await press('OK');

  const add = screen.getByRole('button', { name: 'Ajouter aux favoris' });
  fireEvent.press(add);
  fireEvent.press(add);
  await pass();

  expect(firstNames()).toEqual(['Zoé']);
  expect(screen.getByText('Zoé Petit')).toBeTruthy();
  expect(screen.getByTestId('input-text-first-name').props.value).toBe('');
  expect(screen.queryByTestId('input-text-last-name')).toBeNull();
});

it('asks for the consent again, and saves two quick changes', async () => {
  const { standIn } = await open('Travelers');
  const [, , ...others] = firstNames();
  standIn.play({ match: SAVE, play: 'delay', ms: 10_000 });
  await press(/^Modifier , Paul/);
  type('input-text-first-name', 'Zoé');
  await press('Enregistrer');
  expect(app.select(selectors.userStatusSelector)).toBe('success');
  consent();
  await press('Enregistrer');

  await press(/^retour/);
  await press(/^Modifier , Jeanne/);
  await press('Supprimer');
  await pressId('confirmButton');
  await pressId('cancelButton');
  await pass(12_000);

  expect(firstNames()).toEqual(['Zoé', ...others]);
  expect(app.currentRoute()?.name).toBe('Travelers');
});

it('shows nothing of a favourite once the session has ended', async () => {
  await open('Travelers');
  await press(/^Modifier , Paul/);
  act(() => void app.dispatch(actions.logout()));
  await pass();

  const everywhere = { includeHiddenElements: true };
  expect(screen.queryByTestId('input-text-first-name', everywhere)).toBeNull();
  expect(screen.getByRole('button', { name: 'Me connecter' })).toBeTruthy();
});

it("keeps Android's back key from closing a form, but not a page above it", async () => {
  await open('Trips');
  await press(/^Modifier , Vacances/);
  expect(phone.pressBack()).toBe(true);

  await act(() => app.setScene({ open: ['AfterSales', { screen: 'Booking' }] }));
  await pass();
  expect(phone.pressBack()).toBe(false);
});
