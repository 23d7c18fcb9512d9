import { act, fireEvent, screen } from '@testing-library/react-native';
import { settings, Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import { customer, pass, press, startApp } from '#app/testing/startApp';

afterEach(() => jest.restoreAllMocks());

it("saves the notification preferences once the phone's settings allow them", async () => {
  const { select } = await startApp({ open: ['Mores', { screen: 'Notification' }] });
  const travel = () => screen.getByRole('checkbox', { name: /mes voyages/ });

  fireEvent.press(travel());
  await pass();
  expect(travel()).not.toBeChecked();
  expect(callsOf('links', 'openAppSettings')).toHaveLength(1);

  phone.set({ notifications: true });
  await act(async () => phone.fire('appState', 'active'));
  fireEvent.press(travel());
  await press('Enregistrer');

  expect(callsOf('push', 'saveUser').slice(-2)).toEqual([
    [{ removeTag: 'marketing' }],
    [{ addTag: 'IV' }],
  ]);
  expect(select(Store.Notification.selectors.hasTravelNotificationSelector)).toBe(true);
});

it("shows a production build's debug block from the eleventh tap on", async () => {
  jest.replaceProperty(settings, 'ENV', 'production');
  await startApp({ open: ['RootTabs', { screen: 'More' }] });
  const tap = () =>
    fireEvent.press(screen.getByTestId('hidden-area', { includeHiddenElements: true }));

  Array.from({ length: 10 }, tap);
  expect(screen.queryByText(/^api : /)).toBeNull();
  tap();
  expect(screen.getByText(/^api : /)).toBeOnTheScreen();
});

it('lists the last 30 days newest first, marks them as read, and shows none after a logout', async () => {
  const message = (date: string) => ({
    identifier: date,
    body: 'Voie 3',
    date: `${date}T01:00:00-04:00`,
    isUnread: true,
    payload: {},
  });
  const inbox = ['2026-04-05', '2026-05-04', '2026-04-03', '2026-04-30', '2026-05-03'].map(message);
  await startApp({ customer: customer(), phone: { inbox } });

  await press(/4 .*notification/i);

  const dates = screen.getAllByText(/, 01:00$|^\d\d\/04\/2026$/).map(({ props }) => props.children);
  expect(dates).toEqual(["Aujourd'hui, 01:00", 'Hier, 01:00', 'Jeudi, 01:00', '05/04/2026']);
  await press(/retour/i);
  expect(screen.queryByRole('button', { name: /[1-9] .*notification/i })).toBeNull();

  await press(/notification/i);
  expect(screen.getAllByText('Voie 3')).toHaveLength(4);
  act(() => void app.dispatch(Store.User.actions.logout()));
  await pass();
  expect(screen.queryByText('Voie 3')).toBeNull();
});

describe('traffic information', () => {
  async function searchTrain(number: string) {
    await press(/^Par numéro de train/);
    fireEvent.changeText(screen.getByPlaceholderText('Numéro du train'), number);
    await press('Rechercher');
  }
  const openForm = () =>
    startApp({ now: '2026-05-04T06:30:00+02:00', open: ['RootTabs', { screen: 'TrafficInfo' }] });

  it('says in words how each train runs', async () => {
    await openForm();

    for (const [number, words] of [
      ['7901', /^Train à l'heure/],
      ['7903', /12 min.*départ/],
      ['7905', /25 min.*arrivée/],
      ['7907', /trajet perturbé/],
      ['7909', /supprimé/i],
      ['0000', /aucun trajet/],
    ] as const) {
      await searchTrain(number);
      expect(screen.getAllByText(words)[0]).toBeOnTheScreen();
      await press(/^Numéro de train/);
      await press(/^Par numéro de train/);
    }
  });

  it('offers to book a train until it leaves', async () => {
    await openForm();
    await searchTrain('7917');
    expect(screen.getByRole('button', { name: /^Réserver mon billet/ })).toBeOnTheScreen();

    jest.setSystemTime(new Date('2026-05-04T14:05:00+02:00'));
    await pass(1000);
    expect(screen.queryByRole('button', { name: /^Réserver mon billet/ })).toBeNull();
  });

  it('gives up on a silent back end, and keeps a way to the form under the error', async () => {
    const { standIn } = await openForm();
    standIn.play({ match: { path: '*/getServicesInfo' }, play: 'silence' });
    await searchTrain('7901');
    await pass(31_000);

    // A screen reader's escape gesture closes the error without its button.
    fireEvent(screen.getByRole('button', { name: 'Fermer' }), 'accessibilityEscape');
    await pass();
    await press(/^Numéro de train/);
    expect(app.currentRoute()?.name).toBe('TrafficInfo');
  });

  it('sends no empty search, and leads back to the form when the next day fails to load', async () => {
    const { standIn } = await openForm();
    await press('Rechercher');
    expect(screen.getByText(/renseigner des critères/)).toBeOnTheScreen();

    await searchTrain('7901');
    standIn.play({ match: { path: '*/getServicesInfo' }, play: 'cutBefore' });
    await press('Voir les trains de demain');
    await press('Fermer');

    expect(screen.getByDisplayValue('7901')).toBeOnTheScreen();
    expect(screen.queryByText(/renseigner des critères/)).toBeNull();
  });

  it('searches tomorrow as it is when the search is sent, and again once it is today', async () => {
    const { standIn } = await openForm();
    await press(/^Par numéro de train/);
    fireEvent.press(screen.getByRole('radio', { name: /Demain/ }));

    act(() => phone.fire('appState', 'background'));
    jest.setSystemTime(new Date('2026-05-05T00:30:00+02:00'));
    act(() => phone.fire('appState', 'active'));
    fireEvent.changeText(screen.getByPlaceholderText('Numéro du train'), '7901');
    await press('Rechercher');
    expect(screen.getByText('06/05/26')).toBeVisible();
    expect(screen.getByText('Demain')).toBeVisible();

    standIn.play({ match: { path: '*/getServicesInfo' }, play: 'delay', ms: 1, times: 0 });
    for (const [time, day] of [
      ['2026-05-06T00:30:00+02:00', /^Aujourd'hui$/],
      ['2026-05-07T00:30:00+02:00', /^06\/05\/26$/],
    ] as const) {
      jest.setSystemTime(new Date(time));
      act(() => phone.fire('appState', 'active'));
      await pass();
      expect(screen.getByText(day)).toBeVisible();
      expect(screen.queryByText('Demain')).toBeNull();
      expect(standIn.faults()).toMatchObject([{ uses: 1 }]);
    }
  });
});
