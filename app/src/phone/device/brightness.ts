import {
  getBrightnessAsync,
  restoreSystemBrightnessAsync,
  setBrightnessAsync,
} from 'expo-brightness';
import { isANDROID } from '#app/phone/platform';
import type { Brightness } from './brightness.types';

export const brightness: Brightness = {
  async maximise() {
    // On Android any level that the app sets overrides the system's, also its automatic one.
    const level = isANDROID ? undefined : await getBrightnessAsync();
    await setBrightnessAsync(1);
    return level === undefined ? restoreSystemBrightnessAsync : () => setBrightnessAsync(level);
  },
};
