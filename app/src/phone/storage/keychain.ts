import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import type { Keychain } from './keychain.types';

const ITEM = 'storeKey';
// A push message can start the app while the phone is locked.
const options = () => ({
  keychainService: 'com.zenta.next.keychain',
  keychainAccessible: AFTER_FIRST_UNLOCK,
});

export const keychain: Keychain = {
  get: () => getItemAsync(ITEM, options()),
  set: secret => setItemAsync(ITEM, secret, options()),
};
