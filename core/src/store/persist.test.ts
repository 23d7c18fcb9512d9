import { memoryStorage } from '#core/testing/memoryStorage';
import { API_CONFIG } from '#core/testing/startCore';
import { logged, login } from './APIAuth';
import { initStore } from './initStore';
import { setUserChosenLocale } from './locale';
import type { KeyValueStorage } from './persist';
import { persistConfig } from './persistConfig';

const token = { token: 'abc', expirationDate: '2026-05-04T09:00:00Z' };
const seal = jest.fn(async (value: unknown) => btoa(JSON.stringify(value)));
const encryption = {
  save: seal,
  restore: async (sealed: unknown) => JSON.parse(atob(String(sealed))),
};

function launch(storage: KeyValueStorage) {
  const app = initStore({
    APIConfig: API_CONFIG,
    config: persistConfig(storage, encryption),
    currentLocale: 'fr-FR',
  });
  app.stop();
  return app;
}

async function usedDevice() {
  const storage = memoryStorage();
  const { store, persistor } = launch(storage);
  store.dispatch(logged(token));
  store.dispatch(setUserChosenLocale('en-GB'));
  await persistor.flush();
  return storage;
}

it('restores persisted values over changes made before the restore finished', async () => {
  const { store, persistor } = launch(await usedDevice());
  store.dispatch(setUserChosenLocale('fr-FR'));
  await persistor.restored;

  expect(store.getState()).toMatchObject({
    APIAuth: { data: token },
    locale: { chosenUserLocale: 'en-GB' },
  });
});

it('forgets that a request was running', async () => {
  const storage = memoryStorage();
  const first = launch(storage);
  first.store.dispatch(login());
  await first.persistor.flush();

  const { store, persistor } = launch(storage);
  await persistor.restored;
  expect(store.getState().APIAuth.status).toBeUndefined();
});

it('encrypts only what has changed, and a burst of changes once', async () => {
  const { store, persistor } = launch(await usedDevice());
  await persistor.flush();
  seal.mockClear();

  for (const locale of ['a', 'b', 'fr-FR']) store.dispatch(setUserChosenLocale(locale));
  await persistor.flush();

  expect(seal.mock.calls).toEqual([['fr-FR']]);
});

describe('on a failing storage', () => {
  beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());
  const failure = () => Promise.reject(new Error('disk'));

  it('never overwrites an entry that it could not read', async () => {
    const storage = await usedDevice();
    const before = new Map(storage.items);

    const { store, persistor } = launch({ ...storage, getItem: failure });
    store.dispatch(setUserChosenLocale('fr-FR'));
    await persistor.flush();

    expect(storage.items).toEqual(before);
  });

  it('retries a failed write', async () => {
    const storage = memoryStorage();
    const setItem = jest.fn<Promise<void>, [string, string]>(failure);
    const first = launch({ ...storage, setItem });
    first.store.dispatch(logged(token));
    await first.persistor.flush();
    setItem.mockImplementation(storage.setItem);
    await first.persistor.flush();

    const { store, persistor } = launch(storage);
    await persistor.restored;
    expect(store.getState().APIAuth.data).toEqual(token);
  });
});
