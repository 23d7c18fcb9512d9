import { deviceInfo } from '#app/phone/device/deviceInfo';
import { isANDROID, isIOS } from '#app/phone/platform';

export { isANDROID, isIOS };

export const hasHomeBar = () => isIOS && deviceInfo.hasNotch();

const XIAOMI_BRANDS = [
  'm2002j9g',
  'm2004j19c',
  'm2007j20cg',
  'm2007j17g',
  'mi',
  'mix',
  'poco',
  'pocophone',
  'redmi',
  'xiaomi',
];

/** The phones on which a text input must hide its caret. */
export const isXiaomiBrand =
  isANDROID &&
  XIAOMI_BRANDS.includes(deviceInfo.brand().toLowerCase()) &&
  deviceInfo.systemVersion() === '10';
