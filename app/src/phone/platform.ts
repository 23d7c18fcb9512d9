import { Platform } from 'react-native';
import type { PlatformName } from './platform.types';

export const platform: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const isIOS = platform === 'ios';
export const isANDROID = platform === 'android';

/** Whether a browser draws the app, whichever platform it plays. */
export const isBrowser: boolean = false;
