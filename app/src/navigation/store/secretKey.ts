import { keychain } from '#app/phone/storage/keychain';
import { random } from '#app/phone/storage/random';
import { appWindow } from '#app/phone/window/appWindow';

const KEY_BYTES = 32;
/** A key of this length in Base64. The cipher would reject anything else, at every start. */
const VALID_KEY = /^[A-Za-z0-9+/]{43}=$/;

/** The encryption key for all persisted data, in Base64. It is created at the first start. */
export async function retrieveOrGenerateSecretKey() {
  const stored = await keychain.get();
  if (stored && VALID_KEY.test(stored)) return stored;

  const key = btoa(String.fromCharCode(...(await random.bytes(KEY_BYTES))));
  void keep(key);
  return key;
}

/** Without the key, the next start would lose all that this run has saved. */
async function keep(key: string) {
  try {
    await keychain.set(key);
  } catch {
    console.warn('The store key could not be written to the keychain, and will be tried again');
    const stopWaiting = appWindow.onAppState(state => {
      if (state !== 'active') return;
      stopWaiting();
      void keep(key);
    });
  }
}
