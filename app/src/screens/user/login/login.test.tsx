import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { callsOf, phone, webPage } from '#app/phone/testing';
import type { Scene } from '#app/steering/scene';
import { customer, pass, press, startApp } from '#app/testing/startApp';
import { authEvents, CONSENTING, isLoggedIn, load, pressId, signOn, type } from '../testing/steps';

const FAILURE = /Un problème est survenu/;

async function giveEmail(name: string, options: Parameters<typeof startApp>[0] = {}, params = {}) {
  const started = await startApp({
    phone: CONSENTING,
    ...options,
    open: ['User', { screen: 'CheckMailVarnConnect', params }],
  });
  type('email', customer(name).email);
  await pressId('validate');
  return started;
}

async function givePassword() {
  type('password', customer().password);
  await pressId('validate');
}

it.each([
  ['alice', /Bonjour Alice|Bonsoir Alice/, true, ['login']],
  ['farid', /Activez votre compte Ravlid VARN/, false, []],
  ['gaelle', /Avec un compte, tout va plus vite/, false, ['login']],
])('the password of %s leads to %s', async (name, text, loggedIn, events) => {
  await giveEmail(name);
  await givePassword();

  expect(screen.getByText(text)).toBeTruthy();
  expect(isLoggedIn()).toBe(loggedIn);
  expect(authEvents()).toEqual(events);
});

it('says that an address has no account', async () => {
  await giveEmail('nobody');
  expect(screen.getByText(/Cette adresse email n'existe pas/)).toBeTruthy();
});

it.each(['failing', 'silent', 'late'] as const)(
  'can try again after a %s reCAPTCHA',
  async recaptcha => {
    await giveEmail('alice', { phone: { recaptcha } });
    await pass(13_000);
    expect(screen.getByText(FAILURE)).toBeTruthy();

    phone.set({ recaptcha: 'working' });
    await press('OK');
    await pressId('validate');
    expect(screen.getByTestId('password')).toBeTruthy();
  },
);

it('ignores the return key while the e-mail is being checked', async () => {
  await giveEmail('alice', { phone: { recaptcha: 'silent' } });
  fireEvent(screen.getByTestId('email'), 'submitEditing');
  await pass();

  expect(callsOf('recaptcha', 'requestToken')).toHaveLength(1);
});

it('warns of the new way to log in, and takes the code from the page alone', async () => {
  await giveEmail('emma');
  expect(screen.getByText('Votre connexion évolue')).toBeTruthy();
  await press('Me connecter');
  const callback = await signOn();

  expect(await load(callback.replace(/code=.*/, 'code=#code=1'))).toBe(true);
  expect(await load(callback.replace(/code=.*/, 'code=of-a-frame'), false)).toBe(true);
  expect(await load(callback)).toBe(false);

  expect(screen.getByText(/(Bonjour|Bonsoir) Emma/)).toBeTruthy();
  expect(authEvents()).toEqual(['login']);
});

it('reports a refused code, and returns to the e-mail', async () => {
  await giveEmail('chloe');
  await load('https://next.zenta.example/connect/callback?code=spent');
  expect(screen.getByText(FAILURE)).toBeTruthy();

  await press('OK');
  expect(screen.getByTestId('email').props.value).toBe('chloe@example.test');
});

it('gives the login up when the terms are closed', async () => {
  const { select } = await giveEmail('dario');
  await load(await signOn());
  await pressId('close-button');

  expect(screen.getByTestId('email')).toBeTruthy();
  expect(select(Store.User.selectors.authStatusSelector)).toBeUndefined();
});

it('reports a login page that does not load', async () => {
  await giveEmail('chloe');
  act(() => webPage().fail());
  await pass();
  expect(screen.getByText(FAILURE)).toBeTruthy();
});

const PURCHASE: Scene = { sale: { until: 'ContactForm' } };

it.each<[boolean | string, string, Scene, string]>([
  [true, 'during a purchase', PURCHASE, 'Coordonnées'],
  ['true', 'during a purchase', PURCHASE, 'Coordonnées'],
  ['false', 'during a purchase', PURCHASE, 'Bienvenue dans votre compte'],
  ['true', 'without a purchase', {}, 'Bienvenue dans votre compte'],
])(
  'a login with the invitation %j %s ends on "%s"',
  async (fromInviteToConnect, _, scene, text) => {
    await giveEmail('bruno', scene, { fromInviteToConnect });
    await givePassword();

    expect(screen.getByText(text)).toBeTruthy();
    expect(isLoggedIn()).toBe(true);
  },
);

it.each([
  ['*/getTokenCrm', { play: 'status', status: 400 }, /mot de passe est incorrecte/],
  ['*/getTokenCrm', { play: 'status', status: 500 }, FAILURE],
  ['*/getTokenCrm', { play: 'cutBefore' }, FAILURE],
  ['*/getAccount', { play: 'status', status: 400 }, FAILURE],
] as const)('a login that fails at %s (%j) says why', async (path, fault, text) => {
  const { standIn } = await giveEmail('alice');
  standIn.play({ match: { path }, ...fault });
  await givePassword();

  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryAllByText(/mot de passe est incorrecte|Un problème/)).toHaveLength(1);
});

it('a login link takes a customer who is logged in to the account', async () => {
  await startApp({ customer: customer() });
  act(() => phone.fire('link', 'https://next.zenta.example/fr-FR/login?email=bruno@example.test'));
  await pass();

  expect(app.currentRoute()?.name).toBe('Account');
});

it('does not pull a customer who has left the purchase back into it', async () => {
  const { standIn } = await giveEmail(
    'bruno',
    { sale: { until: 'ContactForm' } },
    { fromInviteToConnect: true },
  );
  standIn.play({ match: { path: '*/getTokenCrm' }, play: 'delay', ms: 10_000 });
  await givePassword();
  await act(() => app.setScene({ open: ['RootTabs', { screen: 'SearchEngine' }] }));
  await pass(10_000);

  expect(isLoggedIn()).toBe(true);
  expect(app.currentRoute()?.name).toBe('SearchEngine');
});

it.each([
  ['*/getCreateConnectUrl', 'Créer mon compte', true],
  ['*/checkConnect', 'Continuer', false],
])('a failure of %s (%s) blames the account creation: %s', async (path, button, says) => {
  const { standIn } = await giveEmail('nobody');
  standIn.play({ match: { path }, play: 'status', status: 500 });
  await press(button);

  expect(app.currentRoute()?.name).toBe('FailedModal');
  expect(!!screen.queryByText(/la création de votre compte/)).toBe(says);
});

it.each([
  ['never arrived', { play: 'cutBefore' }, FAILURE],
  ['broke the server', { play: 'status', status: 500 }, FAILURE],
  ['was refused', { play: 'status', status: 400 }, /Consultez vos e-mails/],
] as const)('a request for a new password that %s', async (_, fault, text) => {
  const { standIn } = await giveEmail('alice');
  standIn.play({ match: { path: '*/newPassword' }, ...fault });
  await press('Mot de passe oublié ?');
  await press('Recevoir un mot de passe provisoire');
  expect(screen.getByText(text)).toBeTruthy();

  await press('OK');
  expect(screen.getByTestId('password')).toBeTruthy();
});

it('opens no creation page for a traveller who has gone elsewhere', async () => {
  const { standIn } = await startApp({ open: ['RootTabs', { screen: 'MyAccount' }] });
  standIn.play({ match: { path: '*/getCreateConnectUrl' }, play: 'delay', ms: 10_000 });
  await pressId('signupLink');
  await press('Me connecter');
  await pass(10_000);

  expect(app.currentRoute()?.name).toBe('CheckMailVarnConnect');
});

it('takes a new customer from the congratulation back to the purchase', async () => {
  const { dispatch, select } = await startApp({
    sale: { until: 'ContactForm' },
    open: ['CongratulationModal'],
  });
  act(() => void dispatch(Store.SavedInputs.actions.setInviteToConnect(true)));
  await press('OK');

  expect(app.currentRoute()?.name).toBe('ContactForm');
  expect(select(Store.SavedInputs.selectors.inviteToConnectSelector)).toBe(false);
});
