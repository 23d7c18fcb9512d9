import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { pass, press, startApp } from '#app/testing/startApp';
import { buttons, EXCHANGE, goOffline, pageOf, routeName } from '../testing/steps';

const { actions, selectors } = Store.AfterSale;

const STAY = /^Confirmer le voyage/;
const NETWORK_PROBLEM = /votre connexion à internet/;

const box = (journey: 'aller' | 'retour') =>
  screen.getByRole('checkbox', { name: new RegExp(`^Échanger le trajet ${journey}`) });

describe('the exchange', () => {
  it('keeps its path when the first step takes the place of the modal', async () => {
    const { select, currentRoute } = await startApp(pageOf('RETURN'));
    await press(EXCHANGE);
    expect(screen.getByTestId('continue')).toBeDisabled();

    fireEvent.press(box('retour'));
    await press('Continuer');

    expect(currentRoute()).toMatchObject({
      name: 'SearchResults',
      params: { direction: 'inbound', alsoSearchInbound: false, isExchangeTunnel: true },
    });
    expect(select(selectors.nextStepSelector('details'))?.key).toBe('rebook-inbound');
  });

  it('says what each journey costs, and locks one that cannot be exchanged', async () => {
    const { setScene } = await startApp();

    for (const [number, journey, fee] of [
      ['RETURN', 'aller', /Frais d'échange : Gratuit avec ZENTAFLEX/],
      ['STAYON', 'aller', /Frais d'échange : Gratuit ,/],
      ['NEWDAY', 'aller', /aller , Gratuit, votre train est perturbé/],
      ['ONLYIN', 'retour', /Frais d'échange : 12\s?€/],
    ] as const) {
      await act(() => setScene(pageOf(number)));
      await pass();
      await press(EXCHANGE);
      expect(box(journey)).toHaveAccessibleName(fee);
    }

    expect(box('aller')).toBeDisabled();
    expect(box('aller')).not.toHaveAccessibleName(/Frais/);
  });

  it('asks first when the seat is on offer for resale, and withdraws no single offer', async () => {
    const { standIn } = await startApp(pageOf('ONSALE'));
    await press(EXCHANGE);

    fireEvent.press(box('aller'));
    await press('Continuer');

    expect(routeName()).toBe('ConfirmSellerExchangeModal');

    await press(/^Continuer/);
    expect(routeName()).toBe('SearchResults');
    expect(standIn.log().filter(({ path }) => path.includes('vedereviro'))).toEqual([]);
  });

  it('asks for a withdrawal when both exchanged journeys are on offer', async () => {
    const { select, standIn } = await startApp(pageOf('RETURN'));
    const { outbound, inbound, ...rest } = select(selectors.bookingSelector)!;
    const vedereviro = { waitingSlot: 1 };
    const body = {
      ...rest,
      outbound: { ...outbound, vedereviro },
      inbound: { ...inbound, vedereviro },
    };
    standIn.play({ match: { path: '*/booking' }, play: 'status', status: 200, body });
    await press(EXCHANGE);
    fireEvent.press(box('aller'));
    fireEvent.press(box('retour'));
    await press('Continuer');

    await press(/^Continuer/);

    expect(routeName()).toBe('SearchResults');
    expect(standIn.log().filter(({ path }) => path.includes('vedereviro'))).toMatchObject([
      { path: expect.stringMatching(/delete$/) },
    ]);
  });
});

describe('staying on a train', () => {
  it('says why it fails without a network, and then goes on to the recap', async () => {
    const { select } = await startApp(pageOf('STAYON'));
    const goOnline = goOffline();
    await press(STAY);
    await press('Confirmer mon trajet');
    expect(screen.getByText(NETWORK_PROBLEM)).toBeTruthy();

    goOnline();
    await press('Confirmer mon trajet');

    expect(routeName()).toBe('CartSummary');
    expect(select(selectors.currentTunnelSelector)).toBe('update-station');
    expect(select(selectors.bookingIsProvisionalSelector)).toBe(true);
  });

  it('is given up when the modal is closed while the request runs', async () => {
    const { modals, standIn } = await startApp(pageOf('STAYON'));
    await press(STAY);
    standIn.play({ match: { path: '*/rebook' }, play: 'delay', ms: 3000 });
    await press('Confirmer mon trajet');
    act(() => modals.goBack());
    await pass(5000);

    expect(routeName()).toBe('Booking');
    expect(standIn.state().bookings.get('STAYON')?.change).toBeUndefined();
    expect(buttons(STAY)).toHaveLength(1);
  });

  it('is no longer offered once the train has turned out to be full', async () => {
    await startApp(pageOf('STAYFL'));

    await press(STAY);
    await press("J'ai compris");

    expect(routeName()).toBe('Booking');
    expect(buttons(STAY)).toHaveLength(0);
  });
});

describe('a change of station', () => {
  it('waits for the stops of the train, and asks only for the end that is not served', async () => {
    await startApp(pageOf('NOSTOP'));
    const goOnline = goOffline();
    await press(STAY);
    expect(buttons(/Nouvelle gare/)).toHaveLength(0);
    goOnline();
    await press('Actualiser');

    expect(buttons(/Nouvelle gare de départ/)).toHaveLength(0);
    expect(buttons(/^Confirmer cette gare/)[0]).toBeDisabled();
    await press(/Nouvelle gare d'arrivée/);
    await press(/^Toulouse/);

    await press('Confirmer cette gare');
    expect(app.currentRoute()).toMatchObject({
      name: 'CartSummary',
      params: { departure: 'Paris Ouest', arrival: 'Toulouse' },
    });
  });

  it('asks for both ends when neither is served, the departure first', async () => {
    const { standIn } = await startApp(pageOf('NOSTOP'));
    standIn.play({
      match: { path: '*/getStationsByTrainDate*' },
      play: 'status',
      status: 200,
      body: [],
    });
    await press(STAY);

    await press(/Nouvelle gare d'arrivée/);

    expect(routeName()).toBe('ChangeStationsModal');
    expect(buttons(/Nouvelle gare de départ.*obligatoire/)).toHaveLength(1);
  });

  it('says so when the train is full', async () => {
    const { dispatch, modals } = await startApp(pageOf('STAYFL'));
    act(() => {
      dispatch(actions.fetchStations('outbound', 0));
      modals.navigate('ChangeStationsModal', { direction: 'outbound', segmentIndex: 0 });
    });
    await pass();

    await press('Confirmer cette gare');

    expect(buttons(/^Faire un autre choix/)).toHaveLength(1);
  });

  it('is asked for again after a full train', async () => {
    const { modals } = await startApp(pageOf('NOSTOP'));
    const train = { direction: 'outbound', segmentIndex: 0 } as const;
    act(() => modals.navigate('FullServicesModal', { ...train, errorType: 'changeStationError' }));
    await pass();

    await press('Faire un autre choix');
    expect(buttons(/Nouvelle gare d'arrivée/)).toHaveLength(1);
    await press('Annuler les modifications');
    expect(routeName()).toBe('Booking');
  });
});

it.each([
  ['nothing has been changed yet', false, 'Booking'],
  ['a change is pending', true, 'CancelAfterSaleModal'],
])('leaving without a network when %s', async (_, isChanged, route) => {
  const { request, modals } = await startApp(pageOf('ONEWAY'));
  await press(/^Ajouter un enfant/);
  if (isChanged)
    await act(() => request(actions.addBookingPassengers, { children: 0, nbBabies: 0, pets: 1 }));
  goOffline();
  act(() => modals.navigate('CancelAfterSaleModal'));
  await pass();

  await press('Oui, quitter');

  expect(routeName()).toBe(route);
  expect(screen.queryAllByText(NETWORK_PROBLEM)).toHaveLength(isChanged ? 1 : 0);
});

it('does not offer to stay while a slow network discards the change', async () => {
  const { modals, standIn } = await startApp(pageOf('ONEWAY'));
  await press(/^Ajouter un enfant/);
  standIn.play({ match: { path: '*/revert' }, play: 'delay', ms: 5000 });
  act(() => modals.navigate('CancelAfterSaleModal'));
  await pass();

  await press('Oui, quitter');
  expect(buttons(/^Non, rester/)[0]).toBeDisabled();

  await pass(5000);
  expect(routeName()).toBe('Booking');
});

it('asks whether to leave until the traveller has answered, and goes on only if they stay', async () => {
  const { modals, standIn } = await startApp(pageOf('ONEWAY'));
  await press(/^Ajouter un enfant/);
  fireEvent.press(screen.getByTestId('childrenPlusButton'));
  standIn.play({ match: { path: '*/addPassengers' }, play: 'delay', ms: 2000 });
  await press('Valider mon panier');
  act(() => modals.navigate('CancelAfterSaleModal'));

  await pass(5000);
  expect(routeName()).toBe('CancelAfterSaleModal');
  await press(/^Non, rester/);
  expect(routeName()).toBe('ContactForm');
});
