import { phone } from '#app/phone/browser/phone';
import type { DeviceInfo } from './deviceInfo.types';

const ADVERTISING_ID = '00000000-0000-4000-8000-0000000000ad';

export const deviceInfo: DeviceInfo = {
  appVersion: () => phone.settings.appVersion,
  buildNumber: () => phone.settings.buildNumber,
  brand: () => phone.settings.brand,
  modelId: () => phone.settings.modelId,
  systemVersion: () => phone.settings.systemVersion,
  hasNotch: () => phone.settings.hasNotch,
  preferredLocales: () => [phone.settings.locale || navigator.language],
  userAgent: async () => navigator.userAgent,

  async advertising() {
    const { advertising } = phone.settings;
    if (advertising === 'failing') throw new Error('No advertising information');
    return { id: ADVERTISING_ID, isTrackingLimited: advertising === 'limited' };
  },
};
