import { fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { webPage } from '#app/phone/testing';
import { customer, pass, press, startApp } from '#app/testing/startApp';
import { queryParameter } from '../queryParameter';
import { load, pressId, startSignedOn, type } from '../testing/steps';

const open = (route: 'UpdateAccount' | 'UpdatePassword' | 'CreditCards') =>
  startApp({ customer: customer(), open: ['User', { screen: route }] });

it('keeps what was typed when a change fails, and saves it at the next try', async () => {
  const { standIn } = await open('UpdateAccount');
  standIn.play({ match: { path: '*/updateAccount' }, play: 'cutBefore' });
  type('input-text-first-name', 'Alicia');
  await press('Enregistrer');
  await pressId('refresh-button');
  expect(screen.getByTestId('input-text-first-name').props.value).toBe('Alicia');

  await press('Enregistrer');
  await pressId('closeButton');
  expect(screen.getByText(/(Bonjour|Bonsoir) Alicia/)).toBeTruthy();
});

it('says on the account page that a change has failed whose form was left', async () => {
  const { standIn, currentRoute } = await open('UpdateAccount');
  standIn.play({ match: { path: '*/updateAccount' }, play: 'silence' });
  type('input-text-first-name', 'Alicia');
  await press('Enregistrer');
  await press(/^retour/);
  await press(/^Accueil/);
  await pass(30_000);
  expect(currentRoute()?.name).toBe('SearchEngine');

  await press(/^Mon compte/);
  expect(currentRoute()?.name).toBe('FailedModal');
  await press('OK');
  await press(/^Accueil/);
  await press(/^Mon compte/);
  expect(currentRoute()?.name).toBe('Account');
});

it('marks a wrong current password until it is edited', async () => {
  const wrong = () => screen.queryByText('Mot de passe incorrect', { includeHiddenElements: true });
  await open('UpdatePassword');
  type('currentPassword', 'Wrong-2026');
  type('newPassword', 'Nouveau-2027');
  type('confirmPassword', 'Nouveau-2027');
  await press('Enregistrer mon mot de passe');
  expect(wrong()).toBeTruthy();

  type('currentPassword', 'Wrong-2027');
  expect(wrong()).toBeNull();
  await press('Enregistrer mon mot de passe');
  expect(wrong()).toBeTruthy();

  type('currentPassword', customer().password);
  await press('Enregistrer mon mot de passe');
  expect(screen.getByText('Votre mot de passe a été modifié')).toBeTruthy();
});

it('sends an account of the single sign-on to its own password page', async () => {
  await startSignedOn('chloe', ['User', { screen: 'UpdateAccount' }]);
  expect(screen.getByText(/ne peuvent pas être modifiées ici/)).toBeTruthy();
  await press('Changer de mot de passe');
  const end = queryParameter(webPage().props.uri, 'redirect_uri');

  expect(await load(`${end}/elsewhere`)).toBe(true);
  expect(await load(`${end}`)).toBe(false);
  expect(screen.getByText('Votre mot de passe a été modifié')).toBeTruthy();
});

it('removes the chosen card, also after a failure', async () => {
  const { standIn, select } = await open('CreditCards');
  standIn.play({ match: { path: '*/updateAccount' }, play: 'status', status: 500 });
  fireEvent.press(screen.getAllByText('Supprimer la carte')[1]!);
  await pass();
  await pressId('confirmButton');
  await press('OK');
  await pressId('confirmButton');

  expect(select(Store.User.selectors.userFavouriteCardsSelector)).toMatchObject([
    { name: 'Carte perso' },
  ]);
  expect(screen.getByText('Carte perso')).toBeTruthy();
});

it.each([
  [/Mes informations/, 'Enregistrer'],
  [/Mes cartes bancaires/, 'Carte perso'],
])('%s shows what the app holds when the account cannot be loaded', async (menu, content) => {
  const { standIn } = await startApp({
    customer: customer(),
    open: ['RootTabs', { screen: 'MyAccount' }],
  });
  standIn.play({ match: { path: '*/getAccount' }, play: 'status', status: 500 });
  await press(menu);
  expect(screen.getByText(content)).toBeTruthy();
});

it('asks for the account again when its tab comes to the front after a failure', async () => {
  const { standIn, select } = await startApp({
    customer: customer(),
    open: ['RootTabs', { screen: 'SearchEngine' }],
  });
  const status = () => select(Store.User.selectors.userStatusSelector);
  standIn.setOffline(true);
  await press(/^Mon compte/);
  expect(screen.getByText(/(Bonjour|Bonsoir) Alice/)).toBeTruthy();
  expect(status()).toBe('error');

  standIn.setOffline(false);
  await press(/^Accueil/);
  await press(/^Mon compte/);
  expect(status()).toBe('success');
});

it('offers to load the vouchers again when they could not be loaded', async () => {
  const { standIn } = await startApp({
    customer: customer(),
    open: ['RootTabs', { screen: 'MyAccount' }],
  });
  standIn.play({ match: { path: '*/Crm/vouchers' }, play: 'status', status: 500 });
  await press(/Mes bons d'achat/);
  expect(screen.queryByText('ALICE001')).toBeNull();

  await press('Actualiser');
  expect(screen.getByText('ALICE001')).toBeTruthy();
});
