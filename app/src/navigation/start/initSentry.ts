import { settings } from '@zenta/core';
import { crashReports } from '#app/phone/crashes/crashReports';
import { deviceInfo } from '#app/phone/device/deviceInfo';

export function initSentry() {
  if (!settings.SENTRY_DSN) throw new Error('Sentry: Config or Config.SENTRY_DSN is missing');

  crashReports.start({
    dsn: settings.SENTRY_DSN,
    environment: settings.ENV,
    normalizeDepth: 10,
    release: `app@${deviceInfo.appVersion()}`,
  });
}
