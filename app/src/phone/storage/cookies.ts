import CookieManager from '@preeternal/react-native-cookie-manager';
import type { Cookies } from './cookies.types';

/** On iOS, web pages have a store of their own. Android has one for all, and ignores the choice. */
const STORES = ['foundation', 'webKit'] as const;

async function removeCookiesOf(address: string) {
  for (const iosCookieStore of STORES) {
    const names = Object.keys(await CookieManager.get(address, { iosCookieStore }));
    await Promise.all(
      names.map(name => CookieManager.clearByName(address, name, { iosCookieStore })),
    );
  }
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
      await CookieManager.clearAllStores();
    }
    await CookieManager.flush();
  },

  async fetchAsPage(address, request) {
    const Cookie = await CookieManager.getCookieHeader(address, { iosCookieStore: 'webKit' });
    const headers = { ...request.headers, ...(Cookie && { Cookie }) };
    // Otherwise iOS adds the cookies of `fetch` to them.
    return fetch(address, { ...request, headers, credentials: 'omit' });
  },
};
