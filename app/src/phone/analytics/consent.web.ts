import { phone, recorded } from '#app/phone/browser/phone';
import { fireAndForget } from '#app/phone/fireAndForget';
import type { Consent, ConsentStatus } from './consent.types';

const START_FAILURES = {
  offline: 'downloadDataConnectivityFailed',
  failing: 'The consent service does not know this application',
};

let bannerLanguage = 'en';

function statusOf(category: string): ConsentStatus {
  const { consentGiven } = phone.settings;
  if (!consentGiven) return -1;
  return consentGiven.includes(category) ? 1 : 0;
}

async function ask() {
  const { showConsentBanner } = await import('#app/phone/browser/sheets');
  showConsentBanner(bannerLanguage, consentGiven => phone.set({ consentGiven }));
}

export const consent: Consent = {
  async start(cdn, appId, language) {
    phone.record('consent', 'start', cdn, appId, language);
    bannerLanguage = language;
    const { consentStart } = phone.settings;
    if (consentStart !== 'working') throw new Error(START_FAILURES[consentStart]);
  },

  shouldShowBanner: async () => !phone.settings.consentGiven,
  showTrackingPermission: async () => phone.record('consent', 'showTrackingPermission'),
  trackingStatus: async () => phone.settings.trackingStatus,

  showBanner() {
    phone.record('consent', 'showBanner');
    fireAndForget(ask, 'The consent banner could not be shown');
  },

  broadcast: recorded('consent', 'broadcast'),

  onChange(category, listener) {
    phone.watch('consentGiven', given => given && listener(statusOf(category)));
  },

  storedStatus: async category => statusOf(category),

  async webViewScript() {
    const { consentGiven } = phone.settings;
    return consentGiven ? `window.consentGiven = ${JSON.stringify(consentGiven)}` : '';
  },
};
