import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { getAdvertisingId } from 'expo-tracking-transparency';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { DeviceInfo } from './deviceInfo.types';

export const deviceInfo: DeviceInfo = {
  appVersion: () => nativeApplicationVersion ?? '',
  buildNumber: () => nativeBuildVersion ?? '',
  brand: () => Device.brand ?? '',
  modelId: () => Device.modelId ?? Device.modelName ?? '',
  systemVersion: () => Device.osVersion ?? '',
  // There is no API for the notch, but phones that have one also have a bottom inset for the home
  // bar.
  hasNotch: () => (initialWindowMetrics?.insets.bottom ?? 0) > 0,

  preferredLocales() {
    const [first, ...others] = getLocales();
    return [first.languageTag, ...others.map(locale => locale.languageTag)];
  },

  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',

  async advertising() {
    const id = getAdvertisingId();
    return { id: id ?? '', isTrackingLimited: !id };
  },
};
