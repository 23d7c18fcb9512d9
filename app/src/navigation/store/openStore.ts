import { type CommonTypes, Store } from '@zenta/core';
import { crashReports } from '#app/phone/crashes/crashReports';
import { cipher } from '#app/phone/storage/cipher';
import { cookies } from '#app/phone/storage/cookies';
import { storage } from '#app/phone/storage/storage';
import { appWindow } from '#app/phone/window/appWindow';
import { tellListeners } from './actionListeners';
import { APIConfig } from './APIConfig';
import { crashEnhancer } from './crashEnhancer';
import { retrieveOrGenerateSecretKey } from './secretKey';

const COOKIE_PATIENCE_MS = 2000;

let running: { persistor: CommonTypes.Persistor; close(): void } | undefined;

/** Ends the workers of the open store, and writes its last changes. */
export async function closeStore() {
  const closing = running;
  running = undefined;
  closing?.close();
  // A store that could not be restored has nothing to write, and must not block the next one.
  await closing?.persistor.flush().catch(() => {});
}

/** Closes the store if one is open, and removes all that any run has stored. */
export async function eraseStore() {
  await closeStore();
  await Store.erasePersisted(storage);
}

/** Creates the store, and resolves when the persisted state is restored. */
export async function openStore(currentLocale?: string) {
  // After a crash the app starts again within the same process.
  await closeStore();

  // Must run before any screen checks the login, or the last run's ended session would still be
  // found.
  const sessionEnded = endLastSession();

  const encryption = await createEncryption(() => {
    console.warn(
      'Decrypting store failed, user may have reseted its keychain or first time using encryption',
    );
    void persistor.purge();
  });
  const { store, persistor, resume, stop } = Store.initStore({
    APIConfig,
    config: encryption && Store.persistConfig(storage, encryption),
    otherMiddlewares: [tellListeners],
    removeCookies: cookies.removeAll,
    reportBug: crashReports.captureException,
    enhancers: [crashEnhancer()],
    currentLocale,
  });
  const stopWatching = appWindow.onAppState(state =>
    state === 'active' ? resume() : void persistor.flush(),
  );
  running = {
    persistor,
    close() {
      stop();
      stopWatching();
    },
  };

  await Promise.all([persistor.restored, sessionEnded]);
  return { store, persistor, stop };
}

/** A removal that hangs must not delay startup for long. */
const endLastSession = () =>
  new Promise<void>(resolve => {
    const deadline = setTimeout(resolve, COOKIE_PATIENCE_MS);
    void cookies
      .removeSessionCookies()
      .catch(() => {})
      .then(() => resolve(clearTimeout(deadline)));
  });

/** Returns undefined without the key. The stored data is then left untouched, for a later start. */
async function createEncryption(onError: () => void): Promise<CommonTypes.Transform | undefined> {
  try {
    const { encrypt, decrypt } = await cipher(await retrieveOrGenerateSecretKey());
    return {
      save: value => encrypt(JSON.stringify(value)),
      restore: sealed =>
        decrypt(String(sealed)).then(JSON.parse, failure => {
          onError();
          throw failure;
        }),
    };
  } catch (cause) {
    const message =
      'Failed to get or generate a secure key necessory for encrypting store, this should never happen in production';
    console.error(cause);
    crashReports.captureException(new Error(message));
  }
}
