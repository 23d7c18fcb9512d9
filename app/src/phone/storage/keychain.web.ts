import { phone } from '#app/phone/browser/phone';
import type { Keychain } from './keychain.types';

const ITEM = 'phone.keychain';

/** A web page has no secure storage, so here the key is stored beside the data that it protects. */
export const keychain: Keychain = {
  async get() {
    phone.record('keychain', 'get');
    if (phone.settings.keychain === 'unreadable') throw new Error('The keychain cannot be read');
    return phone.settings.keychain === 'missing' ? null : localStorage.getItem(ITEM);
  },

  async set(secret) {
    phone.record('keychain', 'set');
    if (phone.settings.keychain === 'unwritable') throw new Error('The keychain cannot be written');
    localStorage.setItem(ITEM, secret);
    if (phone.settings.keychain === 'missing') phone.set({ keychain: 'working' });
  },
};
