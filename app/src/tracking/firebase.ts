import { firebaseAnalytics as sdk } from '#app/phone/analytics/firebaseAnalytics';
import { fireAndForget } from '#app/phone/fireAndForget';
import { computeUserCMP, type ConsentMap, hasGivenAny } from './consent';

export async function initFirebase(consent: ConsentMap) {
  const isAllowed = hasGivenAny(consent);
  try {
    // Set in both cases: the phone remembers an earlier consent, which may have been withdrawn
    // since.
    await sdk.setCollection(isAllowed);
    if (isAllowed) await sdk.setUserProperty('user_cmp', computeUserCMP(consent));
  } catch (error) {
    console.warn('Firebase SDK init failed', error);
  }
}

/** Sent only while `initFirebase` has collection switched on. */
export const logFirebaseEvent = (...event: Parameters<typeof sdk.logEvent>) =>
  fireAndForget(() => sdk.logEvent(...event), 'Firebase event failed');

export function setFirebaseUser(id: string, properties: Record<string, string | null>) {
  const warning = 'Firebase user data failed';
  for (const [name, value] of Object.entries(properties))
    fireAndForget(() => sdk.setUserProperty(name, value), warning);
  fireAndForget(() => sdk.setUserId(id), warning);
}
