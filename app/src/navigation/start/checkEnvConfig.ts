import { settings } from '@zenta/core';

const REQUIRED_KEYS = [
  'ENV',
  'DATA_API_URL',
  'SEARCH_API_URL',
  'SALES_API_URL',
  'CARD_API_URL',
  'CARD_API_USER_NAME',
  'CARD_API_PASSWORD',
  'API_USER_NAME',
  'API_PASSWORD',
  'BUILD_VERSION',
  'DEEP_LINKING_DOMAIN',
  'RECAPTCHA_WEBSITE',
  'RECAPTCHA_SITE_KEY',
  'OT_IOS_IDENTIFIER',
  'OT_ANDROID_IDENTIFIER',
  'OT_CDN_LOCATION',
  'APP_INFOS',
  'SENTRY_DSN',
  'ADJUST_APP_TOKEN',
  'PIANO_ANALYTICS_SITE_IOS',
  'PIANO_ANALYTICS_SITE_ANDROID',
  'APPLE_PAY_MERCHANT_ID',
] as const;

export function checkEnvConfig() {
  const missing = REQUIRED_KEYS.find(key => !settings[key]);
  if (missing) throw new Error(`missing ${missing} in env file`);
}
