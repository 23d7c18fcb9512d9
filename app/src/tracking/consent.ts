import { settings } from '@zenta/core';
import { consent as sdk } from '#app/phone/analytics/consent';
import type { ConsentStatus } from '#app/phone/analytics/consent.types';
import { crashReports } from '#app/phone/crashes/crashReports';
import { isIOS } from '#app/phone/platform';

export const categories = ['C0002', 'C0003', 'C0004', 'C0005'] as const;

export type ConsentMap = Record<(typeof categories)[number], ConsentStatus>;

const NO_CHOICE = -1;
const REFUSED = 0;
export const GIVEN = 1;

/** The banner reports a choice one category at a time. */
const SETTLE_MS = 1000;

const all = (status: ConsentStatus): ConsentMap => ({
  C0002: status,
  C0003: status,
  C0004: status,
  C0005: status,
});

/** Never rejects: when the service does not start, the traveller counts as having refused. */
export async function initOneTrust(languageCode: string): Promise<() => Promise<ConsentMap>> {
  try {
    const appId = isIOS ? settings.OT_IOS_IDENTIFIER : settings.OT_ANDROID_IDENTIFIER;
    await sdk.start(settings.OT_CDN_LOCATION, appId, languageCode);
    return collectConsent;
  } catch (failure) {
    reportFailedStart(failure instanceof Error ? failure : new Error(String(failure)));
    return async () => all(REFUSED);
  }
}

function reportFailedStart(error: Error) {
  if (error.message.includes('downloadDataConnectivityFailed')) {
    console.warn('One Trust initialization failed, check your connection');
    return;
  }
  console.warn('One Trust initialization failed, serious problem detected');
  error.name = 'One Trust initialization failed';
  crashReports.captureException(error);
}

async function collectConsent() {
  const mustAsk = await sdk.shouldShowBanner();
  if (!(await isTrackingAuthorized(mustAsk))) return all(REFUSED);
  return mustAsk ? askWithBanner() : storedConsent();
}

async function isTrackingAuthorized(mustAsk: boolean) {
  if (!isIOS) return true;
  if (mustAsk) await sdk.showTrackingPermission();
  return (await sdk.trackingStatus()) === 'authorized';
}

const askWithBanner = () =>
  new Promise<ConsentMap>(resolve => {
    const consent = all(NO_CHOICE);
    sdk.showBanner();
    sdk.broadcast(categories);
    for (const category of categories)
      sdk.onChange(category, status => {
        consent[category] = status;
        setTimeout(() => resolve(consent), SETTLE_MS);
      });
  });

async function storedConsent() {
  const consent = all(NO_CHOICE);
  await Promise.all(
    categories.map(async category => (consent[category] = await sdk.storedStatus(category))),
  );
  return consent;
}

/** "accept_all", "deny_all", "no_choice", or the given categories, as in ",C0002,C0004,". */
export function computeUserCMP(consent: Partial<ConsentMap>) {
  const given = categories.filter(category => consent[category] === GIVEN);
  if (given.length === categories.length) return 'accept_all';
  if (given.length > 0) return `,${given.join(',')},`;
  return categories.every(category => consent[category] === REFUSED) ? 'deny_all' : 'no_choice';
}

export const hasGivenAny = (consent: Partial<ConsentMap>) =>
  categories.some(category => consent[category] === GIVEN);
