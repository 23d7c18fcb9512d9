import { phone } from './browser/phone';
import type { PlatformName } from './platform.types';

export const platform: PlatformName = phone.settings.platform;
export const isIOS = platform === 'ios';
export const isANDROID = platform === 'android';

export const isBrowser: boolean = true;
