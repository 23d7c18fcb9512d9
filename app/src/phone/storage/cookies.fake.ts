import { phone } from '#app/phone/browser/phone';
import type { Cookies } from './cookies.types';

export const cookies: Cookies = {
  removeSessionCookies: async () => phone.record('cookies', 'removeSessionCookies'),
  removeAll: async addresses => phone.record('cookies', 'removeAll', addresses),
  fetchAsPage: (address, request) => fetch(address, request),
};
