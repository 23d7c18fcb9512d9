import { API, Store } from '@zenta/core';
import { createStandIn, inProcess, SEED_PASSWORD } from '@zenta/stand-in';
import { crashReports } from '#app/phone/crashes/crashReports';
import { cookies } from '#app/phone/storage/cookies';
import { keychain } from '#app/phone/storage/keychain';
import { storage } from '#app/phone/storage/storage';
import { callsOf, phone, resetPhone } from '#app/phone/testing';
import { closeStore, eraseStore, openStore } from './openStore';

const { actions, selectors } = Store.Locale;
const warn = jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

/**
 * One run of the app, in which the traveller may choose a language. Returns the language at
 * startup.
 */
async function run(choice?: string) {
  const { store, persistor, stop } = await openStore('fr-FR');
  const found = selectors.chosenUserLocaleSelector(store.getState());
  if (choice) store.dispatch(actions.setUserChosenLocale(choice));
  await persistor.flush();
  stop();
  return found;
}

beforeEach(() => {
  resetPhone();
  warn.mockClear();
});

it("restores the last run's state, which is never stored unencrypted", async () => {
  await run('en-GB');

  expect(await keychain.get()).toHaveLength(44);
  expect(await storage.getItem('persist:locale')).not.toContain('en-GB');
  expect(await run()).toBe('en-GB');
  expect(warn).not.toHaveBeenCalled();
});

it('loses nothing when the keychain cannot be read once', async () => {
  await run('en-GB');

  phone.set({ keychain: 'unreadable' });
  expect(await run('fr-FR')).toBeUndefined();
  expect(callsOf('crashReports', 'captureException')).toHaveLength(1);

  phone.set({ keychain: 'working' });
  expect(await run()).toBe('en-GB');
});

it.each([
  ['gone', () => phone.set({ keychain: 'missing' })],
  ['no valid key', () => keychain.set('not a key')],
])('starts empty, and persists again, when the key is %s', async (_, spoil) => {
  await run('en-GB');

  await spoil();
  expect(await run('fr-FR')).toBeUndefined();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Decrypting store failed'));

  warn.mockClear();
  expect(await run()).toBe('fr-FR');
  expect(warn).not.toHaveBeenCalled();
});

it('erases every entry, even when no store could be created', async () => {
  const setItem = jest.spyOn(storage, 'setItem');
  await run('en-GB');
  await closeStore();
  const keys = setItem.mock.calls.map(([key]) => key);
  expect(keys).toContain('persist:locale');

  await eraseStore();

  for (const key of keys) expect(await storage.getItem(key)).toBeNull();
});

it('retries saving a new key each time the app resumes, until the keychain accepts it', async () => {
  phone.set({ keychain: 'unwritable' });
  await run('en-GB');
  phone.fire('appState', 'active');
  await new Promise(resolve => setTimeout(resolve));

  phone.set({ keychain: 'working' });
  phone.fire('appState', 'active');

  expect(await run()).toBe('en-GB');
});

it('opens even when the cookies of the last run never get removed', async () => {
  await run('en-GB');
  jest.spyOn(cookies, 'removeSessionCookies').mockReturnValueOnce(new Promise(() => {}));

  expect(await run()).toBe('en-GB');
});

it('attaches the state to a crash report without tokens, e-mails, vouchers or what actions carry', async () => {
  globalThis.fetch = inProcess(createStandIn({ latencyMs: 0 }));
  const { store, stop } = await openStore('fr-FR');
  const credentials = { email: 'alice@example.test', password: SEED_PASSWORD, rememberMe: true };
  await new Promise(resolve => store.dispatch(Store.User.actions.login(credentials, resolve)));
  await new Promise(resolve => store.dispatch(Store.User.actions.fetchVouchers(resolve)));
  stop();

  crashReports.captureException(new Error('crash'));

  const report = JSON.stringify(callsOf('crashReports', 'captureException'));
  expect(report).toContain('"user.isAuth":"True"');
  expect(report).toContain('"favouriteOrigin"');
  const { token } = Store.APIAuth.selectors.dataSelector(store.getState())!;
  const [voucher] = Store.User.selectors.userVouchersSelector(store.getState());
  for (const secret of [token, credentials.email, credentials.password, voucher!.code])
    expect(report).not.toContain(secret);
});

it('reports a bug in a worker, and goes on working', async () => {
  globalThis.fetch = inProcess(createStandIn({ latencyMs: 0 }));
  const { store, stop } = await openStore('fr-FR');
  const checkMail = () =>
    new Promise(resolve =>
      store.dispatch(Store.CheckMail.actions.checkMail({ input: '' }, resolve)),
    );
  jest.spyOn(API.getApi(), 'checkMailAPI').mockRejectedValueOnce(new TypeError('planted'));

  expect(await checkMail()).toHaveProperty('error');
  expect(await checkMail()).toHaveProperty('data');
  stop();

  expect(callsOf('crashReports', 'captureException')).toMatchObject([[{ name: 'TypeError' }, {}]]);
});
