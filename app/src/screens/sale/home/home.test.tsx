import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import { booking, customer, pass, press, startApp } from '#app/testing/startApp';

const STATIONS = 'origin=87990102&destination=87990201';
const PARIS_TO_LYON = `${STATIONS}&outboundDate=2026-05-14`;
const SOLDIER = {
  type: 'A' as const,
  discountCards: [{ code: 'C01', serialNumber: '2061234567' }],
};

async function openLink(query: string) {
  act(() => phone.fire('link', `https://next.zenta.example/fr-FR/orientation/deep-link/?${query}`));
  await pass();
}

const field = (name: RegExp) => screen.getByRole('button', { name });

const viewsOf = (screenClass: string) =>
  callsOf('firebaseAnalytics', 'logEvent').filter(([, view]) =>
    JSON.stringify(view).includes(`"screen_class":"${screenClass}"`),
  );

describe('a search link', () => {
  it('leads to the screen that its target names', async () => {
    const { standIn, select, currentRoute } = await startApp();
    const searches = () => standIn.log().filter(({ path }) => /journeysearch/i.test(path)).length;

    await openLink(`target=routes&${STATIONS}&outboundDate=2026-05-04&inboundDate=2026-01-01`);
    expect(currentRoute()).toMatchObject({
      name: 'SearchResults',
      params: { isCalendarView: false },
    });
    expect(select(Store.Sale.selectors.journeySearchParamsSelector)?.inboundDate).toBe(
      '2026-05-04',
    );

    await openLink(`target=pivot-table&${PARIS_TO_LYON}`);
    expect(currentRoute()).toMatchObject({
      name: 'SearchResults',
      params: { isCalendarView: true },
    });
    expect(searches()).toBe(2);

    await openLink(`target=pivot-table&${PARIS_TO_LYON}&inboundDate=2026-05-20`);
    expect(currentRoute()?.name).toBe('ComparePricesModal');

    await openLink('target=map&origin=87990100&destination=anywhere&outboundDate=2026-05-14');
    expect(currentRoute()?.name).toBe('Zentaland');
    expect(searches()).toBe(2);
  });

  it('waits for the stations on the very first start, and searches once', async () => {
    const { standIn, currentRoute, modals } = await startApp({
      beforeStart: ({ play }) =>
        play({ match: { path: '*/GetStations' }, play: 'delay', ms: 20_000 }),
    });
    await openLink(`target=routes&${PARIS_TO_LYON}`);
    expect(screen.queryByText(/Ce lien/)).toBeNull();

    await pass(20_000);
    expect(currentRoute()?.name).toBe('SearchResults');

    // The picker loads the stations again.
    act(() => modals.goBack());
    await pass();
    await press(/^Départ , Paris Sud/);
    expect(standIn.log().filter(({ path }) => /journeysearch/i.test(path))).toHaveLength(1);
  });

  it('that cannot search says so, and one for the home tab only fills the form', async () => {
    const { standIn } = await startApp();

    await openLink(`target=routes&${PARIS_TO_LYON}&inboundDate=2026-05-13`);
    expect(screen.getByText(/Ce lien/)).toBeVisible();
    expect(field(/^Date de l'aller , 14\/05\/26/)).toBeVisible();
    expect(screen.queryByRole('button', { name: /^Date du retour , 13/ })).toBeNull();

    await openLink('target=routes&origin=87991300&destination=87991200&outboundDate=someday');
    expect(screen.getByText(/Ce lien/)).toBeVisible();
    expect(field(/^Départ , Lille/)).toBeVisible();
    expect(field(/^Date de l'aller , 04\/05\/26/)).toBeVisible();

    await openLink('target=routes&origin=87991200&destination=87991300&inboundDate=2026-05-20');
    expect(field(/^Arrivée , Lille/)).toBeVisible();
    expect(field(/^Date du retour , Retour/)).toBeDisabled();

    await openLink(`target=home&${PARIS_TO_LYON}&passengers[0][type]=A&animalCount=3`);
    expect(screen.getByText(/Ce lien/)).toBeVisible();

    await openLink(`target=home&${PARIS_TO_LYON}&animalCount=1&military=true&direction=inbound`);
    expect(screen.getByRole('switch', { name: 'Carte militaire' })).toBeChecked();
    expect(screen.getByTestId('petsValue')).toHaveTextContent('1');
    await press('Valider');

    expect(field(/^Date de l'aller , 14\/05\/26/)).toBeEnabled();
    expect(screen.queryByText(/Ce lien/)).toBeNull();
    expect(standIn.log().filter(({ path }) => /journeysearch/i.test(path))).toEqual([]);
  });
});

it('names the stations in a new language, and keeps what was chosen after a link', async () => {
  const { dispatch } = await startApp();
  await openLink(
    'target=home&origin=87990100&destination=87990201&outboundDate=2026-05-14&inboundDate=2026-05-20',
  );
  await press('Supprimer le retour');

  act(() => void dispatch(Store.Locale.actions.setUserChosenLocale('en-GB')));
  await pass();
  expect(field(/^Departure , Paris \(all stations\)/)).toBeVisible();
  expect(field(/^Return date , Return/)).toBeVisible();
});

it("adds the e-mail of the last search to a guest's new one", async () => {
  const { request, select } = await startApp({ sale: { until: 'SearchResults' } });
  const lastSearch = () => select(Store.Sale.selectors.journeySearchParamsSelector)!;
  const params = { ...lastSearch(), email: 'ada@example.org' };
  await act(() => request(Store.Sale.actions.fetchJourneys, { params }));

  await openLink(`target=routes&${PARIS_TO_LYON}`);
  expect(lastSearch()).toMatchObject({ outboundDate: '2026-05-14', email: 'ada@example.org' });
});

it('keeps the form, with a military card, through a lost connection and a server error', async () => {
  const { standIn, select, currentRoute, modals } = await startApp({
    sale: { until: 'SearchResults', to: 'lyonCentre', passengers: [SOLDIER] },
  });
  const price = () =>
    select(Store.Sale.selectors.journeySearchServicesByDirectionSelector('outbound'))[0]?.price;
  const reduced = price();
  act(() => modals.goBack());
  await pass();

  standIn.setOffline(true);
  await press('Rechercher');
  expect(currentRoute()?.name).toBe('ErrorModal');
  fireEvent.press(screen.getByTestId('refresh-button'));
  await pass();

  standIn.setOffline(false);
  standIn.play({ match: { path: '*/journeysearch' }, play: 'status', status: 500 });
  await press('Rechercher');
  expect(currentRoute()?.name).toBe('InternalError');
  await press(/accueil/i);

  expect(currentRoute()?.name).toBe('SearchEngine');
  expect(field(/^Arrivée , Lyon Centre/)).toBeVisible();
  await press('Rechercher');
  expect(currentRoute()?.name).toBe('SearchResults');
  expect(price()).toBe(reduced);
});

it('keeps its search when that for another day fails', async () => {
  const { standIn, modals } = await startApp();
  await openLink(`target=routes&${PARIS_TO_LYON}`);
  standIn.play({ match: { path: '*/journeysearch' }, play: 'cutBefore' });
  fireEvent.press(screen.getByTestId('Day-2026-05-15'));
  await pass();
  await press('Fermer');
  act(() => modals.goBack());
  await pass();
  expect(field(/^Date de l'aller , 14/)).toBeVisible();
});

it('keeps what was changed since the search, after its late result and a log-out', async () => {
  const { standIn, dispatch, modals, select } = await startApp({
    customer: customer('alice'),
    sale: { until: 'SearchResults', to: 'lyonCentre', outboundInDays: 10, passengers: [SOLDIER] },
  });
  standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 5000 });
  fireEvent.press(screen.getByTestId('Day-2026-05-15'));
  act(() => modals.goBack());
  await press(/^Inverser/);
  expect(field(/^Départ , Lyon Centre/)).toBeVisible();

  await pass(5000);
  expect(select(Store.Sale.selectors.journeySearchParamsSelector)?.outboundDate).toBe('2026-05-15');
  expect(field(/^Départ , Lyon Centre/)).toBeVisible();

  act(() => void dispatch(Store.User.actions.logout()));
  await pass();
  expect(field(/^Départ , Lyon Centre/)).toBeVisible();
});

it("shows a customer's unread messages, favourite journeys and next trip", async () => {
  const message = (date: string, isUnread = true) => ({
    identifier: date,
    body: '',
    date,
    isUnread,
    payload: {},
  });
  const { dispatch } = await startApp({
    customer: customer('alice'),
    phone: {
      platform: 'ios',
      consentGiven: ['C0002', 'C0003', 'C0004', 'C0005'],
      inbox: [message('2026-04-05'), message('2026-04-03'), message('2026-05-01', false)],
    },
  });
  const bell = () => screen.getByRole('button', { name: /notification/i });
  expect(bell()).toHaveTextContent('1');

  await press(/Vacances/);
  expect(field(/^Arrivée , Marseille/)).toBeVisible();

  expect(screen.getByText('12 min de retard au départ')).toBeVisible();
  expect(viewsOf('/home-upcoming-booking')).toHaveLength(1);
  expect(
    callsOf('push', 'trackEvent').filter(([name]) => name === 'downloaded_ticket_trains'),
  ).toHaveLength(1);

  const { brightness } = phone.settings;
  await press(/Voir le détail/);
  expect(screen.getByText(/Voiture/)).toBeOnTheScreen();
  expect(phone.settings.brightness).toBe(1);
  await press(/^Départ ,/);
  expect(phone.settings.brightness).toBe(brightness);
  fireEvent.press(screen.getByTestId('close-button'));

  act(() => void dispatch(Store.User.actions.logout()));
  await pass();
  expect(bell()).not.toHaveTextContent('1');
  expect(screen.queryByText('Vacances')).toBeNull();
});

it("opens a guest's next trip, and shows the tickets of the train that is chosen", async () => {
  const { currentRoute, request } = await startApp({ booking: booking('CHANGE') });
  await act(() => request(Store.AfterSale.actions.fetchTickets));
  expect(screen.getByText(/à destination de Paris Est/)).toBeVisible();

  await press(/Voir le détail/);
  expect(screen.queryByText(/à destination de Paris Est/)).toBeNull();
  const firstTicket = screen.getAllByText(/Voiture/)[0]?.props.children;
  fireEvent.press(screen.getByRole('combobox'));
  await pass();
  fireEvent.press(screen.getByText('Paris ➔ Toulouse'));
  await pass();
  expect(screen.getAllByText(/Voiture/)[0]?.props.children).not.toBe(firstTicket);

  await press('Voir ma réservation');
  expect(currentRoute()).toMatchObject({ name: 'Booking', params: { bookingNumber: 'CHANGE' } });
});

it("starts a new sale with the account's e-mail, once, also after a silent back end", async () => {
  const { standIn, select, currentRoute, modals } = await startApp({
    customer: customer('alice'),
    sale: { until: 'OptionsSelection' },
  });
  const searches = () => standIn.log().filter(({ path }) => /journeysearch/i.test(path)).length;
  act(() => modals.navigate('RootTabs', { screen: 'SearchEngine' }));
  await pass();

  standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 40_000 });
  await press('Rechercher');
  await pass(45_000);
  expect(currentRoute()?.name).toBe('ErrorModal');
  await press('Fermer');

  const before = searches();
  const button = field(/^Rechercher/);
  fireEvent.press(button);
  fireEvent.press(button);
  await pass();

  expect(currentRoute()?.name).toBe('SearchResults');
  expect(searches()).toBe(before + 1);
  expect(select(Store.Sale.selectors.bookingSelector)).toBeUndefined();
  expect(select(Store.Sale.selectors.journeySearchParamsSelector)?.email).toBe(
    'alice@example.test',
  );
});

it('is not covered when the version check fails', async () => {
  const { standIn, currentRoute } = await startApp({
    beforeStart: ({ play }) => play({ match: { path: '*Version*' }, play: 'status', status: 500 }),
  });

  expect(standIn.faults()).toMatchObject([{ uses: 1 }]);
  expect(currentRoute()?.name).toBe('SearchEngine');
});

it('shows the way back, and a day that can be searched, after a night in the background', async () => {
  const { standIn } = await startApp({ booking: booking('RETURN') });
  expect(screen.getByLabelText(/^départ à .* Paris Sud/)).toBeVisible();

  act(() => phone.fire('appState', 'background'));
  standIn.setOffline(true);
  jest.setSystemTime(new Date('2026-05-19T00:30:00+02:00'));
  act(() => phone.fire('appState', 'active'));
  await pass();

  expect(screen.getByLabelText(/^départ à .* Marseille/)).toBeVisible();
  expect(field(/^Date de l'aller , 19\/05\/26/)).toBeEnabled();
});

it('leaves a traveller where they have gone while the trains were loading', async () => {
  const { standIn, currentRoute, modals } = await startApp();
  await openLink(`target=home&${PARIS_TO_LYON}`);
  standIn.play({ match: { path: '*/journeysearch' }, play: 'delay', ms: 5000 });

  await press('Rechercher');
  act(() => modals.navigate('RootTabs', { screen: 'More' }));
  await pass(6000);

  expect(currentRoute()?.name).toBe('MoreView');
});
