import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { phone } from '#app/phone/testing';
import { pass, press, startApp } from '#app/testing/startApp';

const { selectors } = Store.Sale;

async function openLink(query: string) {
  act(() => phone.fire('link', `https://next.zenta.example/fr-FR/orientation/deep-link/?${query}`));
  await pass();
}

const SEARCH = { path: '*/journeysearch' };

const button = (name: string | RegExp) => screen.getByRole('button', { name });

async function searchAgain() {
  await press(/^Modifier/);
  await press('Actualiser');
}

describe('the table of prices', () => {
  const PRICES = { path: '*/pricesPivotTable' };

  const openTable = () =>
    openLink(
      'target=pivot-table&origin=87990102&destination=87990201&outboundDate=2026-05-14&inboundDate=2026-05-20&animalCount=1',
    );

  /** The days of the first and the last priced cell, and how many there are. */
  function shownDays() {
    const days = screen
      .getAllByRole('button', { name: /^Aller le / })
      .map(cell => /(\d+) mai.* (\d+) mai/.exec(cell.props.accessibilityLabel)?.slice(1).join('/'));
    return [days[0], days.at(-1), days.length];
  }

  it('shows the days of the last arrow pressed, whichever response comes last', async () => {
    const { standIn, select, currentRoute } = await startApp();
    await openTable();
    expect(shownDays()).toEqual(['12/18', '16/22', 25]);
    expect(button(/14 mai.*20 mai.*sélectionné/)).toBeVisible();

    standIn.play({ match: PRICES, play: 'delay', ms: 3000 });
    await press('Revenir un jour plus tard');
    await press('Partir un jour plus tôt');
    expect(shownDays()).toEqual(['11/18', '15/22', 25]);
    await pass(4000);
    expect(shownDays()).toEqual(['11/18', '15/22', 25]);
    expect(button('Rechercher')).toBeDisabled();

    await searchAgain();
    expect(shownDays()).toEqual(['12/18', '16/22', 25]);

    const { accessibilityLabel: chosenCell } = button(/13 mai.*19 mai/).props;
    await press(/13 mai.*19 mai/);
    await press('Rechercher');
    expect(currentRoute()).toMatchObject({
      name: 'SearchResults',
      params: { hadComparePrices: true },
    });
    const params = select(selectors.journeySearchParamsSelector);
    expect(params).toMatchObject({ outboundDate: '2026-05-13', inboundDate: '2026-05-19' });
    expect(params).not.toHaveProperty('isComparePrices');

    // The cell promised the cheapest train of each day, with the pet.
    const cheapest = (direction: 'outbound' | 'inbound') =>
      Math.min(
        ...select(selectors.journeySearchServicesByDirectionSelector(direction)).map(
          ({ price }) => price ?? Infinity,
        ),
      );
    expect(chosenCell).toContain(` ${cheapest('outbound') + cheapest('inbound')}€`);
  });

  it('sells no day that has passed while it was open', async () => {
    await startApp();
    await openTable();
    expect(button('Rechercher')).toBeEnabled();

    act(() => phone.fire('appState', 'background'));
    jest.setSystemTime(new Date('2026-05-15T08:00:00+02:00'));
    act(() => phone.fire('appState', 'active'));
    await pass();
    expect(shownDays()).toEqual(['15/18', '16/22', 10]);
    expect(button('Rechercher')).toBeDisabled();
  });

  it('leaves trains in the results that opened it, however it is closed', async () => {
    const { select, currentRoute } = await startApp({
      sale: { until: 'SearchResults', direction: 'inbound', inboundInDays: 20 },
    });
    async function submitForm() {
      await press(/^Modifier/);
      await press(/^Date du retour/);
      fireEvent.press(screen.getByRole('checkbox'));
      await press('Valider');
      await press('Actualiser');
    }

    await submitForm();
    expect(currentRoute()?.name).toBe('ComparePricesModal');
    await press('Fermer');
    expect(screen.getAllByTestId(/^JourneyItem-/)).toHaveLength(8);

    // A search without comparison starts the sale anew, so the outbound train is chosen again.
    await submitForm();
    await submitForm();
    expect(select(selectors.bookingSelector)).toBeUndefined();
    expect(currentRoute()?.params).toMatchObject({ direction: 'outbound' });
  });

  it('leads back to outbound trains that can be bought when its search has failed', async () => {
    const { standIn, select, currentRoute } = await startApp({
      sale: { until: 'SearchResults', direction: 'inbound', inboundInDays: 20 },
    });
    await press(/^Modifier/);
    await press(/^Date du retour/);
    fireEvent.press(screen.getByRole('checkbox'));
    await press('Valider');
    await press('Actualiser');
    // Closing the table searches again.
    standIn.play({ match: SEARCH, play: 'cutBefore', times: 2 });
    await press('Rechercher');
    await press('Fermer');
    expect(shownDays()).toEqual(['18/22', '22/26', 25]);
    await press('Fermer');
    await press('Fermer');
    await press('Actualiser');

    expect(currentRoute()).toMatchObject({
      name: 'SearchResults',
      params: { direction: 'outbound' },
    });
    fireEvent.press(screen.getAllByTestId(/^JourneyItem-/)[0]!);
    await pass();
    await press(/^Choisir , Basique/);
    expect(select(selectors.bookingSelector)?.outbound.serviceDate).toBe('2026-05-20');
  });

  it('leaves a picker open when the trains arrive, and keeps its prices', async () => {
    const { standIn, currentRoute } = await startApp();
    await openTable();
    standIn.play({ match: SEARCH, play: 'delay', ms: 10_000 });
    await press('Rechercher');
    await press(/^Modifier/);
    await press(/^Départ ,/);
    await pass(10_000);

    expect(currentRoute()?.name).toBe('StationSelectModal');
    await press(/^Fermer/);
    const cells = screen.getAllByLabelText(/^Aller le /, { includeHiddenElements: true });
    expect(cells).toHaveLength(25);
  });

  it('reports each failure, and lets the traveller try again', async () => {
    const { standIn, currentRoute } = await startApp();
    standIn.play({ match: PRICES, play: 'cutBefore' });
    await openTable();
    await press('Actualiser');

    standIn.play({ match: PRICES, play: 'cutBefore' });
    await press('Partir un jour plus tard');
    expect(screen.getByText(/n'ont pas pu être chargés/)).toBeVisible();
    expect(shownDays()).toEqual(['12/18', '16/22', 25]);

    standIn.play({ match: SEARCH, play: 'cutBefore' });
    await press('Rechercher');
    expect(currentRoute()?.name).toBe('ErrorModal');
    await press('Fermer');
    await press('Rechercher');
    expect(currentRoute()?.name).toBe('SearchResults');
  });
});

describe('the map of prices', () => {
  const openMap = (more = '') =>
    openLink(`target=map&origin=87990102&destination=anywhere&outboundDate=2026-05-14${more}`);

  async function layOut() {
    fireEvent(screen.getByTestId('map-area'), 'layout', {
      nativeEvent: { layout: { width: 390, height: 650 } },
    });
    await pass();
  }

  it('opens after a failure, and searches from the whole city to the station pressed', async () => {
    const { standIn, select, currentRoute } = await startApp();
    standIn.play({ match: { path: '*/zentaland/data' }, play: 'cutBefore' });
    await openMap();
    expect(currentRoute()?.name).toBe('ErrorModal');
    await press('Fermer');
    await press('Actualiser');
    await layOut();
    expect(screen.queryByRole('button', { name: /^Paris ,/ })).toBeNull();

    await press(/^Marseille , .*€/);

    expect(currentRoute()?.name).toBe('SearchResults');
    const params = select(selectors.journeySearchParamsSelector);
    expect(params).toMatchObject({
      origin: { UICStationCode: '87990100' },
      destination: { name: 'Marseille' },
      outboundDate: '2026-05-14',
    });
    expect(params).not.toHaveProperty('inboundDate');
  });

  it('starts a new sale after a purchase, and is still there when the traveller comes back', async () => {
    const { modals } = await startApp({
      sale: { until: 'BookingConfirmation', outboundInDays: 9, inboundInDays: 10 },
    });
    await openMap();
    await layOut();
    await press(/^Lyon , .*€/);
    expect(screen.getAllByTestId(/^JourneyItem-/)).not.toHaveLength(0);

    act(() => modals.goBack());
    await pass();
    expect(button(/^Lyon , .*€/)).toBeVisible();
  });

  it('reports a failed search for a round trip, but not once the traveller has left', async () => {
    const { standIn, select, currentRoute, modals } = await startApp();
    await openMap('&inboundDate=2026-05-20');
    await layOut();
    standIn.play({ match: SEARCH, play: 'cutBefore' });
    await press(/^Marseille , .*€/);
    expect(currentRoute()?.name).toBe('ErrorModal');
    expect(select(selectors.currentSearchSelector)?.inboundDate).toBe('2026-05-20');
    await press('Fermer');
    act(() => modals.goBack());
    await pass();

    standIn.play({ match: SEARCH, play: 'delay', ms: 40_000 });
    await press(/^Lyon , .*€/);
    act(() => modals.goBack());
    await pass(45_000);
    expect(currentRoute()?.name).toBe('Zentaland');
  });

  it('follows the budget once the slider pauses, and forgets it with a new search', async () => {
    const { select } = await startApp();
    await openMap();
    await layOut();
    await press('Filtres');
    const { maxPrice } = select(selectors.zentalandFilterSelector);

    for (let presses = 0; presses < 20; presses++)
      fireEvent(screen.getByRole('slider'), 'accessibilityAction', {
        nativeEvent: { actionName: 'decrement' },
      });
    expect(screen.getByText("Jusqu'à 0€")).toBeVisible();
    expect(select(selectors.zentalandFilterSelector).maxPrice).toBe(maxPrice);

    await pass(50);
    expect(screen.getByText(/^Oups/, { includeHiddenElements: true })).toBeOnTheScreen();
    expect(screen.queryByText('Marseille', { includeHiddenElements: true })).toBeNull();

    await searchAgain();
    await layOut();
    expect(button(/^Marseille ,/)).toBeVisible();
  });
});
