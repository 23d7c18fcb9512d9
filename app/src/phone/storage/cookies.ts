import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './cookies.types';

export const cookies: Cookies = {
  async removeSessionCookies() {
    await CookieManager.removeSessionCookies();
  },

  async removeAll(addresses) {
    for (const address of addresses) {
      const names = Object.keys(await CookieManager.get(address));
      await Promise.all(names.map(name => CookieManager.clearByName(address, name)));
    }
    await CookieManager.flush();
  },
};
