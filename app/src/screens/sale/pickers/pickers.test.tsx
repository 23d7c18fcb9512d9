import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { phone } from '#app/phone/testing';
import type { TravelersSelectParams } from '#app/routes';
import { pass, press, startApp } from '#app/testing/startApp';

it('explains why no station is near, and lists those that are', async () => {
  await startApp({ phone: { location: 'refused' } });
  await press(/^Départ ,/);

  await press(/Autour de moi/);
  expect(screen.getByText(/autorisez la géolocalisation/)).toBeVisible();

  phone.set({ location: 'timeout' });
  await press(/Autour de moi/);
  expect(screen.queryByText(/autorisez la géolocalisation|Aucune gare/)).toBeNull();

  phone.set({ location: 'Brest' });
  await press(/Autour de moi/);
  expect(screen.getByText(/Aucune gare ZENTA à moins de 50 km/)).toBeVisible();

  phone.set({ location: 'Paris' });
  await press(/Autour de moi/);
  await press(/Melun à 45 km/);
  expect(screen.getByRole('button', { name: /^Départ , Melun/ })).toBeVisible();
});

it('takes the first of two quick presses, and closes only the picker', async () => {
  const { currentRoute } = await startApp({ sale: { until: 'SearchResults' } });
  await press(/^Modifier/);
  await press(/^Arrivée ,/);

  const stations = [/Avignon/, /^Montpellier/].map(
    name => screen.getAllByRole('button', { name })[0]!,
  );
  act(() => stations.forEach(station => fireEvent.press(station)));
  await pass();

  expect(currentRoute()?.name).toBe('SearchResults');
  expect(screen.getByRole('button', { name: /^Arrivée , Avignon/ })).toBeVisible();
});

it('takes from the calendar the dates that its fields show, without a return that was removed', async () => {
  const { select } = await startApp({ sale: { until: 'SearchResults', inboundInDays: 20 } });
  await press(/^Modifier/);
  await press(/^Date de l'aller/);

  await press(/^Date de l'aller , 20/);
  await press('Supprimer le retour');
  await press('Valider');
  await press('Actualiser');

  expect(select(Store.Sale.selectors.journeySearchParamsSelector)).toMatchObject({
    outboundDate: '2026-05-20',
    inboundDate: undefined,
  });
});

it('offers no day that has passed while the calendar was open', async () => {
  await startApp();
  await press(/^Date de l'aller/);
  const firstDay = () => screen.getAllByRole('button', { name: / mai 2026/ })[0];
  expect(firstDay()).toHaveAccessibleName(/^lundi 4 mai/i);

  act(() => phone.fire('appState', 'background'));
  jest.setSystemTime(new Date('2026-05-05T08:00:00+02:00'));
  act(() => phone.fire('appState', 'active'));
  expect(firstDay()).toHaveAccessibleName(/^mardi 5 mai/i);
});

describe('the travellers picker', () => {
  async function openTravelers(params: Partial<TravelersSelectParams>) {
    const reported = jest.fn();
    const party = { passengers: [], nbAnimal: 0, nbBabies: 0, ...params };
    const app = await startApp({
      open: ['TravelersSelectModal', { ...party, handlePassengersChange: reported }],
    });
    return { ...app, reported };
  }

  async function choose(position: number, answer: string) {
    fireEvent.press(screen.getAllByRole('combobox')[position]!);
    await pass();
    fireEvent.press(screen.getByText(answer));
    await pass();
  }

  async function toggle(name: RegExp) {
    fireEvent.press(screen.getByRole('switch', { name }));
    await pass();
  }

  it('lets a party that no rule allows be mended step by step', async () => {
    const { reported } = await openTravelers({ passengers: [{ type: 'A' }], nbAnimal: 3 });

    fireEvent.press(screen.getByTestId('petsPlusButton'));
    expect(screen.getByTestId('petsValue')).toHaveTextContent('3');
    fireEvent.press(screen.getByTestId('petsMinusButton'));
    fireEvent.press(screen.getByTestId('adultsPlusButton'));
    expect(screen.getByLabelText('2 Adultes')).toBeOnTheScreen();
    await press('Valider');

    expect(reported.mock.lastCall?.slice(1)).toEqual([2, 0]);
  });

  it('refuses a change that breaks a rule, and shrinks the party of a wheelchair user', async () => {
    const { reported } = await openTravelers({
      passengers: [{ type: 'A' }, { type: 'A' }, { type: 'C' }],
      nbAnimal: 2,
      nbBabies: 1,
    });

    fireEvent.press(screen.getByTestId('adultsMinusButton'));
    expect(screen.getByText(/un animal par adulte/)).toBeVisible();
    for (let count = 1; count <= 7; count++)
      fireEvent.press(screen.getByTestId('childrenPlusButton'));
    expect(screen.getByTestId('childrenValue')).toHaveTextContent('7');
    expect(screen.getByText(/limitée à 9 voyageurs/)).toBeVisible();

    await toggle(/mobilité réduite/);
    await press('Fermer');
    expect(screen.getByRole('switch', { name: /mobilité réduite/ })).not.toBeChecked();

    await toggle(/mobilité réduite/);
    await choose(0, 'Oui, pour voyager en fauteuil');
    expect(screen.getByText(/vous perdrez les informations/)).toBeOnTheScreen();
    await choose(1, 'Un enfant');
    await press('Ajouter');
    await press('Ajouter');
    await press('Valider');

    expect(reported.mock.calls).toEqual([
      [
        [
          { type: 'A', disabilityType: 'ACC' },
          { type: 'C', disabilityType: 'WH' },
        ],
        0,
        0,
      ],
    ]);
  });

  it('takes a military card only once the back end has accepted it', async () => {
    const held = { code: 'C01', serialNumber: '2060000009' };
    const { reported, standIn, currentRoute } = await openTravelers({
      passengers: [{ type: 'A', discountCards: [held] }, { type: 'A' }],
      hasMilitaryCard: true,
    });
    const field = () => screen.getByPlaceholderText(/Adulte militaire 2/);
    const checks = () => standIn.log().filter(({ path }) => path === '/card/checkcard').length;
    async function enter(number: string) {
      fireEvent.changeText(field(), number);
      await press('Ajouter la carte');
    }
    await press(/Ajouter une carte/);

    await enter(held.serialNumber);
    expect(checks()).toBe(0);
    await enter('2060000002');
    expect(checks()).toBe(1);
    expect(screen.getByLabelText(/Carte invalide/)).toBeOnTheScreen();

    standIn.play({ match: { path: '*/checkcard' }, play: 'cutBefore' });
    await enter('2060000001');
    expect(screen.getByLabelText(/indisponible/)).toBeOnTheScreen();

    // For this number the card service fails with a server error.
    await enter('2160000003');
    expect(currentRoute()?.name).toBe('DiscountCardModal');
    expect(screen.getByLabelText(/indisponible/)).toBeOnTheScreen();

    // A response that comes after "Annuler" must neither add the card nor close the picker.
    standIn.play({ match: { path: '*/checkcard' }, play: 'delay', ms: 3000 });
    await enter('2060000001');
    await press('Annuler');
    await pass(3000);
    await press(/Ajouter une carte/);

    // The return key submits, and then leaves the field.
    fireEvent.changeText(field(), '2060000001');
    fireEvent(field(), 'submitEditing');
    fireEvent(field(), 'blur');
    await pass();
    await press('Valider');

    expect(reported.mock.calls[0][0]).toEqual([
      { type: 'A', discountCards: [held] },
      { type: 'A', discountCards: [{ code: 'C01', serialNumber: '2060000001' }] },
    ]);
  });
});
