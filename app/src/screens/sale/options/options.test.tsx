import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { type APITypes, Store } from '@zenta/core';
import { heldLines } from '#app/components/options/heldOptions';
import { callsOf } from '#app/phone/testing';
import { pass, press, startApp } from '#app/testing/startApp';

const { selectors } = Store.Sale;

const CONFIRM = 'Valider mon panier';
const BAG_PRICE = 5;
const family = [{ type: 'A' }, { type: 'A' }, { type: 'C' }] satisfies { type: 'A' | 'C' }[];

const held = (direction: APITypes.Direction = 'outbound') =>
  Object.fromEntries(
    heldLines(app.select(selectors.cartInfosSelector(direction))).map(({ id, quantity }) => [
      id,
      quantity,
    ]),
  );

const step = (testID: string, list = 0) => fireEvent.press(screen.getAllByTestId(testID)[list]!);

const toggleFlex = (list = 0) =>
  fireEvent.press(
    within(screen.getAllByLabelText('ZENTAFLEX')[list]!).getByText(/^(Ajouter|Retirer|Supprimer)$/),
  );

it('books flexibility for everybody, and reports the step once', async () => {
  await startApp({
    sale: { until: 'OptionsSelection', passengers: family },
    phone: { consentGiven: ['C0002', 'C0003', 'C0004', 'C0005'] },
  });
  toggleFlex();
  step('luggagePlusButton');

  await press(CONFIRM);

  expect(held()).toEqual({ flex: 2, flexChild: 1, luggage: 1 });
  const reported = callsOf('firebaseAnalytics', 'logEvent').map(([name]) => name);
  expect(
    reported.filter(name => /^(view_item|add_to_cart|begin_checkout)/.test(String(name))).slice(-6),
  ).toEqual([
    'view_item',
    'view_item_list',
    'add_to_cart',
    'view_item',
    'add_to_cart',
    'begin_checkout',
  ]);
});

it.each([
  ['fewer bags', 'cutBefore', undefined, 'luggageMinusButton', 1],
  ['the same bags, which the back end did take out', 'cutAfter', undefined, undefined, 2],
  ['more bags than a lost response had booked', 'cutBefore', 'cutAfter', 'luggagePlusButton', 3],
] as const)('after a failed revert, shows and books %s', async (_, revert, add, button, bags) => {
  const { standIn } = await startApp({ sale: { until: 'OptionsSelection', passengers: family } });
  const total = () => app.select(selectors.cartRecapSelector).totalPrices.total!;
  const expected = total() + bags * BAG_PRICE;
  standIn.play({ match: { path: '*/backOption' }, play: revert });
  if (add) standIn.play({ match: { path: '*/addOptions' }, play: add });
  step('luggagePlusButton');
  step('luggagePlusButton');
  await press(CONFIRM);
  if (add) step('refresh-button');
  else await press(/^retour à la page/);
  await pass();

  if (button) step(button);
  expect(screen.getByText(`${expected}€`)).toBeOnTheScreen();
  await press(CONFIRM);

  expect([held(), total()]).toEqual([{ luggage: bags }, expected]);
});

it('starts again from what was changed in the cart, and books it once', async () => {
  const { modals } = await startApp({
    sale: { until: 'OptionsSelection', passengers: family },
  });
  toggleFlex();
  step('luggagePlusButton');
  await press(CONFIRM);
  act(() => modals.navigate('AddAdditionalOptions'));
  await pass();
  step('luggagePlusButton');
  step('pramPlusButton');
  step('submitButton');
  await pass();

  await press(/^retour à la page/);
  await press(CONFIRM);

  expect(held()).toEqual({ flex: 2, flexChild: 1, luggage: 2, pram: 1 });
});

it('continues without options when the offer fails to load, and shows no earlier offer', async () => {
  const { standIn } = await startApp({ sale: { until: 'OptionsSelection', family: 'PLUS' } });
  await press(/^retour à la page/);
  standIn.play({ match: { path: '*/productsearch' }, play: 'cutBefore' });
  await press(/^Choisir , Basique/);
  expect(screen.queryByText('ZENTAFLEX')).toBeNull();

  await press(CONFIRM);

  expect(screen.getByText('Qui voyage ?')).toBeOnTheScreen();
});

it('changes the options of each direction from the cart', async () => {
  const options = [
    { id: 'flex', quantity: 2 },
    { id: 'flexChild', quantity: 1 },
    { id: 'luggage', quantity: 2 },
  ];
  await startApp({
    sale: { until: 'ContactForm', inboundInDays: 20, passengers: family, options },
    open: ['SuggestAddLuggageModal'],
  });
  await press(/^Ajouter/);

  toggleFlex(0);
  step('luggageMinusButton', 0);
  step('pramPlusButton', 1);
  step('submitButton');
  await pass();

  expect(held('outbound')).toEqual({ luggage: 1 });
  expect(held('inbound')).toEqual({ flex: 2, flexChild: 1, luggage: 2, pram: 1 });
});

it('reports a bag whose response was lost, and adds a second one after it', async () => {
  const { modals, standIn } = await startApp({ sale: { until: 'ContactForm' } });
  standIn.play({ match: { path: '*/addOptions' }, play: 'cutAfter' });

  for (const luggage of [1, 2]) {
    act(() => modals.navigate('AddAdditionalOptions'));
    await pass();
    step('luggagePlusButton');
    step('submitButton');
    await pass();
    if (luggage === 1) step('refresh-button');
    await pass();
    expect(held()).toEqual({ luggage });
  }
});
