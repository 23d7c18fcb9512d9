import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone } from '#app/phone/testing';
import { customer, pass, press, startApp } from '#app/testing/startApp';

const { actions, selectors } = Store.Sale;

const results = { until: 'SearchResults' } as const;
const showcase = { ...results, from: 'parisEst', to: 'dijon' } as const;
const SEARCH = { path: '*/journeysearch' };
/** A field speaks its error itself, so the visible one is hidden from screen readers. */
const SHOWN = { includeHiddenElements: true };

const trains = () => screen.queryAllByTestId(/^JourneyItem-/);
const firebaseEvents = () => callsOf('firebaseAnalytics', 'logEvent');
const tap = async (testID: string, ms?: number, index = 0) => {
  fireEvent.press(screen.getAllByTestId(testID)[index]!);
  await pass(ms);
};

it('shows the day of the last press, moves the return along, and prices the month alike', async () => {
  const { select, standIn } = await startApp({
    sale: { ...results, inboundInDays: 18, nbAnimal: 1 },
  });
  standIn.play({ match: SEARCH, play: 'delay', ms: 2000, times: 2 });

  await tap('Day-2026-05-21', 0);
  await tap('arrowRight', 0);
  expect(trains()).toHaveLength(0);
  await tap('arrowRight', 3000);

  expect(select(selectors.journeySearchParamsSelector)).toMatchObject({
    outboundDate: '2026-05-31',
    inboundDate: '2026-05-31',
  });
  expect(screen.getByLabelText(/^dimanche 31 mai 2026 , \d/)).toBeOnTheScreen();
  expect(trains()).toHaveLength(8);

  // The month asks for its own prices, which must be those of the same travellers and pets.
  const inStrip = screen.getByLabelText(/^dimanche 31 mai/).props.accessibilityLabel;
  await press('Sur le mois');
  expect(screen.getByRole('button', { name: new RegExp(`^${inStrip}`) })).toBeOnTheScreen();
});

it('prices the month of the search shown, also after a look at the return and after a new search', async () => {
  const { standIn } = await startApp({ sale: results });
  const priced = (day: string) =>
    screen.queryByRole('button', { name: new RegExp(`${day}.* , \\d`) });
  await press('Sur le mois');
  expect(priced('21 mai')).toBeVisible();

  await press(/^Modifier/);
  await press(/^Date du retour/);
  await press('Fermer');
  await press('Fermer');
  expect(priced('21 mai')).toBeVisible();

  await press(/^Modifier/);
  await press(/^Date de l'aller/);
  await press(/^lundi 15 juin/);
  await press('Valider');
  standIn.play({ match: SEARCH, play: 'delay', ms: 3000 });
  await press('Actualiser');
  expect(screen.getByRole('button', { name: /^lundi 15 juin/ })).toBeVisible();
  expect(priced('15 juin')).toBeNull();
  await pass(3000);
  expect(priced('15 juin')).toBeVisible();
});

it('keeps the day of the booked outbound train in the calendar of the return', async () => {
  const { select } = await startApp({
    sale: { ...results, inboundInDays: 20, direction: 'inbound' },
  });
  await press(/Modifier la recherche/);
  await press(/^Date du retour/);

  await press(/^Date de l'aller/);
  await press(/^vendredi 22 mai 2026/);
  await press('Valider');
  await press('Actualiser');

  expect(select(selectors.journeySearchParamsSelector)).toMatchObject({
    outboundDate: '2026-05-20',
    inboundDate: '2026-05-22',
  });
});

it('offers no train that has left while the results were shown', async () => {
  const { currentRoute } = await startApp({ sale: { ...results, outboundInDays: 0 } });
  expect(screen.queryByText('Train parti')).toBeNull();

  jest.setSystemTime(new Date('2026-05-04T15:00:00+02:00'));
  await pass(1000);
  expect(screen.getAllByText('Train parti').length).toBeLessThan(trains().length);
  fireEvent.press(trains()[0]!);
  await pass();
  expect(currentRoute()?.name).toBe('SearchResults');

  jest.setSystemTime(new Date('2026-05-05T00:30:00+02:00'));
  await pass(1000);
  expect(screen.getAllByText('Train parti')).toHaveLength(trains().length);

  await press('Modifier la recherche');
  await press('Actualiser');
  expect(screen.queryByText('Train parti')).toBeNull();
  expect(trains()[0]).toHaveProp('testID', expect.stringContaining('2026-05-05'));
});

it("reports a failed search once, hides the previous day's trains, and searches again", async () => {
  const { select, standIn } = await startApp({ sale: results });
  standIn.play({ match: SEARCH, play: 'status', status: 500 });

  await tap('Day-2026-05-21');
  await tap('refresh-button');
  expect(screen.queryByTestId('refresh-button')).toBeNull();
  expect(trains()).toHaveLength(0);

  await tap('nextDepartureBtn');
  expect(select(selectors.journeySearchParamsSelector)?.outboundDate).toBe('2026-05-21');
  expect(trains()).toHaveLength(8);
});

it('reports a failed booking once, when the traveller comes back to the trains', async () => {
  const { currentRoute, request, sales, select, standIn } = await startApp({
    sale: { until: 'PackageSelection' },
  });
  const [offer] = select(selectors.serviceSelector('outbound'))!.packages;
  standIn.play({ match: { path: '*/createbooking' }, play: 'cutBefore' });
  await act(async () => {
    await request(actions.selectPackage, 'outbound', offer!, undefined).catch(() => {});
  });
  expect(currentRoute()?.name).toBe('PackageSelection');

  act(() => sales.goBack());
  await pass();
  expect(currentRoute()?.name).toBe('ErrorModal');
  await press('Fermer');
  expect(currentRoute()?.name).toBe('SearchResults');
});

it('reports the search, its list and the chosen train', async () => {
  const { select } = await startApp({ sale: results, phone: { consentGiven: ['C0002'] } });
  const sent = (name: string) =>
    firebaseEvents()
      .filter(([event]) => event === name)
      .map(([, data]) => data);

  expect(sent('search_od')).toMatchObject([{ origin_station: 'paris_sud', results_number: 8 }]);
  expect(sent('view_item_list')).toMatchObject([{ item_list_id: 'search-outbound-result' }]);

  phone.clear();
  fireEvent.press(trains()[0]!);
  await pass();
  expect(select(selectors.serviceSelector('outbound'))).toBeDefined();
  expect(sent('select_item')).toMatchObject([{ items: [{ quantity: 1 }] }]);
  expect(callsOf('push', 'trackEvent')).toMatchObject([
    ['started_trip_selection', '', { attributes: { departure_city: 'Paris Sud' } }],
  ]);
});

it('registers an alert, and says when the address is refused or known already', async () => {
  const { currentRoute, standIn } = await startApp({ sale: showcase, customer: customer() });
  await pass();
  const type = async (email: string) => {
    fireEvent.changeText(screen.getByDisplayValue(/@/), email);
    await press('Valider');
    await pass();
  };

  await tap('registration-sales-opening', undefined, 1);
  expect(screen.getByDisplayValue('alice@example.test')).toBeOnTheScreen();
  await type('Ada@Refused.test');
  expect(screen.getByDisplayValue('ada@refused.test')).toBeOnTheScreen();
  expect(screen.getByText(/^Ce domaine/, SHOWN)).toBeOnTheScreen();
  standIn.play({ match: { path: '*/CheckMail' }, play: 'status', status: 500 });
  await type('ada@example.net');
  expect(currentRoute()?.name).toBe('SalesOpeningRegistrationModal');
  await type('ada@example.org');
  expect(screen.getByText(/déjà inscrit/, SHOWN)).toBeOnTheScreen();
  await press('Pas maintenant');

  await tap('registration-sales-opening');
  await type('ada@example.org');
  expect(screen.queryByDisplayValue(/@/)).toBeNull();
  expect(screen.getAllByTestId('registration-sales-opening')).toHaveLength(1);
});

it('keeps the form of an alert open when the response to an abandoned one arrives', async () => {
  const { standIn } = await startApp({ sale: showcase, customer: customer() });
  await pass();
  standIn.play({ match: { path: '*/Sale/register' }, play: 'delay', ms: 3000 });
  await tap('registration-sales-opening');
  await press('Valider');
  await press('Pas maintenant');

  await tap('registration-sales-opening', undefined, 1);
  await pass(4000);
  expect(screen.getByDisplayValue(/@/)).toBeOnTheScreen();
  expect(screen.getAllByTestId('registration-sales-opening', SHOWN)).toHaveLength(1);
});

it.each([
  ['granted', 0, 'VedereviroProposal'],
  ['taken meanwhile', 1, 'BuyerUnavailableResaleDirectModal'],
  ['refused', 2, 'FailedModal'],
])('opens the right screen for a resold seat that is %s', async (_, index, route) => {
  const { modals } = await startApp({ sale: showcase });
  await pass();
  await tap('vedereviro-direct', undefined, index);

  expect(JSON.stringify(modals.getState().routes.at(-1))).toContain(`"${route}"`);
});

it('explains both kinds of resale, and opens the waiting list without a warning', async () => {
  const { currentRoute, modals } = await startApp({ sale: showcase });
  for (const [testID, isVedeReviroDirect] of [
    ['icon-wrapper', false],
    ['icon-wrapper-resale-direct', true],
  ] as const) {
    await tap(testID);
    expect(currentRoute()).toMatchObject({
      name: 'VedereviroInfosModal',
      params: { isVedeReviroDirect },
    });
    act(() => modals.goBack());
    await pass();
  }

  const warn = jest.spyOn(console, 'warn');
  await tap('vedereviro-inscription');

  expect(currentRoute()).toMatchObject({
    name: 'VedereviroBuyerRegistrationModal',
    params: { service: { segments: [{ serviceName: '7909' }] }, passengers: [{ type: 'A' }] },
  });
  expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('not saleable'));
  warn.mockRestore();
});

it('stays on the home tab when a resold seat is granted after the traveller has left', async () => {
  const { currentRoute, modals, standIn } = await startApp({ sale: showcase });
  await pass();
  standIn.play({ match: { path: '*/vedereviro/*' }, play: 'delay', ms: 10_000 });
  await tap('vedereviro-direct', 0);
  act(() => modals.goBack());
  await pass();
  await pass(10_000);

  expect(currentRoute()?.name).toBe('SearchEngine');
});

it('books the train that was chosen while a resold seat was being requested, and frees that seat', async () => {
  const { currentRoute, select, standIn } = await startApp({ sale: showcase });
  await pass();
  standIn.play({ match: { path: '*/assignSellersDirect' }, play: 'delay', ms: 10_000 });
  await tap('vedereviro-direct', 0);
  await tap('JourneyItem-7903-2026-05-20');
  await pass(10_000);
  expect(select(selectors.serviceSelector('outbound'))?.id).toBe('7903-2026-05-20');

  await press('OK');
  await press(/^Choisir , Basique/);

  expect(currentRoute()?.name).toBe('OptionsSelection');
  expect(standIn.log().filter(({ path }) => path.includes('declineMatching'))).toHaveLength(1);
});
