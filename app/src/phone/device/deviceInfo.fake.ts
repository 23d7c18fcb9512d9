import { phone } from '#app/phone/browser/phone';
import type { DeviceInfo } from './deviceInfo.types';
import { deviceInfo as browser } from './deviceInfo.web';

export const deviceInfo: DeviceInfo = {
  ...browser,
  preferredLocales: () => [phone.settings.locale || 'fr-FR'],
  userAgent: async () => 'Unit test',
};
