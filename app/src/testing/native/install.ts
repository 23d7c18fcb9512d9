// Runs before each phone test, and installs the fake native modules for the app and its SDKs.
import { AccessibilityInfo, AppState, NativeModules } from 'react-native';
import { expoModules, reactNativeModules } from './modules';

const { settingsFor } = jest.requireActual('../../../../scripts/phoneSettings');
process.env.EXPO_PUBLIC_SETTINGS = settingsFor('http://localhost');

Object.assign(NativeModules, reactNativeModules);

const expo = jest.requireMock('expo-modules-core');
for (const lookUp of ['requireNativeModule', 'requireOptionalNativeModule']) {
  const byDefault = expo[lookUp];
  expo[lookUp] = (name: string) => expoModules[name] ?? byDefault(name);
}

AppState.currentState = 'active';
// Shortens the splash.
AccessibilityInfo.isReduceMotionEnabled = async () => true;

// Off Hermes, the crash SDK replaces `Promise` with one that fake timers do not drive.
Object.assign(globalThis, {
  HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker() {} },
});

// The real one looks for a native view, and the test renderer has none.
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
  findNodeHandle: (node: unknown) => (node ? 1 : null),
}));
