import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './cookies.types';

async function removeCookiesOf(address: string) {
  const names = Object.keys(await CookieManager.get(address));
  await Promise.all(names.map(name => CookieManager.clearByName(address, name)));
}

export const cookies: Cookies = {
  async removeSessionCookies() {
    await CookieManager.removeSessionCookies();
  },

  async removeAll(addresses) {
    try {
      for (const address of addresses) await removeCookiesOf(address);
    } catch {
      // An old Android web view cannot remove single cookies, and the session must not survive.
      await CookieManager.clearAll();
    }
    await CookieManager.flush();
  },
};
