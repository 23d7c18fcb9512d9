import OneTrust, { OTDevicePermission } from 'react-native-onetrust-cmp';
import type { Consent, ConsentStatus } from './consent.types';

const statusOf = (status: number): ConsentStatus => (status === 0 || status === 1 ? status : -1);

export const consent: Consent = {
  async start(cdn, appId, language) {
    await OneTrust.startSDK(cdn, appId, language, {}, false);
  },

  shouldShowBanner: () => OneTrust.shouldShowBanner(),
  showTrackingPermission: () => OneTrust.showConsentUI(OTDevicePermission.IDFA),
  trackingStatus: async () => String(await OneTrust.getATTStatus()),
  showBanner: () => OneTrust.showBannerUI({}),
  broadcast: categories => OneTrust.setBroadcastAllowedValues([...categories]),

  onChange(category, listener) {
    OneTrust.listenForConsentChanges(category, (_, status) => listener(statusOf(status)));
  },

  storedStatus: async category => statusOf(await OneTrust.getConsentStatusForCategory(category)),
  webViewScript: async () => (await OneTrust.getOTConsentJSForWebView()) ?? '',
};
