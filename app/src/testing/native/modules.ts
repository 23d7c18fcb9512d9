import { randomFillSync, randomUUID } from 'node:crypto';
import { Platform } from 'react-native';
import { aes } from './aes';
import { device } from './device';
import { disk } from './disk';

type Methods = Record<string, (...args: never[]) => unknown>;

const methodOf =
  (
    module: string,
    method: string,
    implementation: (...args: never[]) => unknown = async () => {},
  ) =>
  (...args: never[]) => {
    device.calls.push({ module, method, args });
    return implementation(...args);
  };

/** Modules that record every call. A method without a configured result resolves with undefined. */
const recording = (modules: Record<string, Methods>) =>
  Object.fromEntries(
    Object.entries(modules).map(([module, methods]) => [
      module,
      new Proxy(methods, {
        get: (_, method) =>
          typeof method === 'string' ? methodOf(module, method, methods[method]) : undefined,
      }),
    ]),
  );

/** Firebase copies the methods that it finds, so they must be listed. */
const listing = (...methods: string[]) =>
  Object.fromEntries(methods.map(method => [method, async () => {}]));

const granted = async () => ({ status: 'granted', settings: {} });

const cookiesOf = (ofWebViews: boolean) => (ofWebViews ? device.webCookies : device.cookies);

export const reactNativeModules = {
  RNCAsyncStorage: disk,
  ...recording({
    Adjust: {},
    AdjustEventEmitter: {},
    CookieManager: {
      getCookies: async (address: string, ofWebViews: boolean) =>
        Object.fromEntries([...cookiesOf(ofWebViews)].filter(([, owner]) => owner === address)),
      async clearByName(_address: string, name: string, ofWebViews: boolean) {
        if (!device.canRemoveOneCookie) throw new Error('not_supported');
        cookiesOf(ofWebViews).delete(name);
      },
      clearAllStores: async () => [false, true].forEach(store => cookiesOf(store).clear()),
      getCookieHeader: async (_address: string, ofWebViews: boolean) =>
        [...cookiesOf(ofWebViews).keys()].join('; '),
    },
    NativeRNFBTurboAnalytics: listing(
      'logEvent',
      'setAnalyticsCollectionEnabled',
      'setUserId',
      'setUserProperty',
    ),
    NativeRNFBTurboApp: {
      ...listing('addListener', 'removeListeners', 'eventsAddListener', 'eventsNotifyReady'),
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
        FIREBASE_RAW_JSON: '{}',
      }),
    },
    OneTrust: {
      shouldShowBanner: async () => device.consent === undefined,
      getATTStatus: async () => 'authorized',
      getConsentStatusForCategory: async () => device.consent ?? -1,
    },
    OneTrustConsentBroadcast: {},
    RNBatch: { getConstants: () => ({ NOTIFICATION_TYPES: {} }) },
    RNCWebViewModule: {},
    RNPermissions: {
      getConstants: () => ({}),
      check: async () => 'granted',
      checkNotifications: granted,
      requestNotifications: granted,
    },
    RNSentry: {
      initNativeSdk: async () => true,
      fetchNativeRelease: async () => ({ id: 'com.zenta.next', version: '1.0.0', build: '1' }),
    },
  }),
};

async function untilLocationIsOn() {
  while (!device.isLocationOn) await new Promise(resolve => setTimeout(resolve, 100));
}

let isCalendarClosing = false;

/** iOS reports its dialog as closed while that still slides away, and opens no other until then. */
async function createEventInCalendarAsync() {
  if (isCalendarClosing)
    throw Object.assign(new Error('In progress'), { code: 'ERR_EVENT_DIALOG_IN_PROGRESS' });
  isCalendarClosing = Platform.OS === 'ios';
  setTimeout(() => (isCalendarClosing = false), 500);
}

/** For all others, the defaults of jest-expo serve. */
export const expoModules: Record<string, object> = {
  ExpoCryptoAES: aes,
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'fr-FR' }] },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => device.keychain.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => device.keychain.set(key, value),
  },
  ExpoBrightness: {
    getBrightnessAsync: async () => device.windowBrightness ?? device.systemBrightness,
    async setBrightnessAsync(level: number) {
      device[Platform.OS === 'android' ? 'windowBrightness' : 'systemBrightness'] = level;
    },
    restoreSystemBrightnessAsync: async () => (device.windowBrightness = undefined),
  },
  ExpoLocation: {
    enableNetworkProviderAsync: untilLocationIsOn,
    async getCurrentPositionAsync() {
      await untilLocationIsOn();
      return { coords: { latitude: 48.8, longitude: 2.4 } };
    },
  },
  ...recording({ ExpoCalendar: { createEventInCalendarAsync } }),
};
