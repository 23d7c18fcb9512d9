import { Platform } from 'react-native';
import type { PlatformName } from './platform.types';

export const platform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIOS = platform === 'ios';
export const isANDROID = platform === 'android';

/** Whether the app runs in a browser, whichever platform it simulates. */
export const isBrowser: boolean = false;
