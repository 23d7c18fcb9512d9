import { phone } from '#app/phone/browser/phone';
import { DEFAULT_SETTINGS } from '#app/phone/browser/settings';

export { webPage } from './webPage';
export { phone };

/** Resets the simulated phone: no calls, default settings, nothing stored. */
export function resetPhone() {
  phone.set(DEFAULT_SETTINGS);
  phone.appState = 'active';
  phone.clear();
  localStorage.clear();
}

/** The arguments of each such call, oldest first. */
export const callsOf = (service: string, call: string) =>
  phone.calls
    .filter(made => made.service === service && made.call === call)
    .map(({ args }) => args);
