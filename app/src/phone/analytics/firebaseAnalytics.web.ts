import { phone } from '#app/phone/browser/phone';
import type { FirebaseAnalytics } from './firebaseAnalytics.types';

const recorded =
  (call: keyof FirebaseAnalytics) =>
  async (...args: unknown[]) =>
    phone.record('firebaseAnalytics', call, ...args);

export const firebaseAnalytics: FirebaseAnalytics = {
  setCollection: recorded('setCollection'),
  setUserProperty: recorded('setUserProperty'),
  setUserId: recorded('setUserId'),
  logEvent: recorded('logEvent'),
};
