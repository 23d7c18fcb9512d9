import { phone } from '#app/phone/browser/phone';
import type { Cookies } from './cookies.types';

/** A script cannot touch protected cookies, so the back end is asked to remove them. */
async function forgetSession(body: { all?: true }) {
  const { ok, status } = await fetch('/standin/forget-session', {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!ok) throw new Error(`The cookies were not removed: status ${status}`);
}

export const cookies: Cookies = {
  removeSessionCookies() {
    phone.record('cookies', 'removeSessionCookies');
    return forgetSession({});
  },

  removeAll() {
    phone.record('cookies', 'removeAll');
    return forgetSession({ all: true });
  },

  fetchAsPage: (address, request) => fetch(address, request),
};
