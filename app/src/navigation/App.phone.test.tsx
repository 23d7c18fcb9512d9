import { act, fireEvent, screen } from '@testing-library/react-native';
import { Store } from '@zenta/core';
import { format } from 'node:util';
import {
  DeviceEventEmitter,
  KeyboardAvoidingView,
  Linking,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StatusBar } from '#app/design-system/headers/StatusBar';
import { device, nativeCalls, resetDevice } from '#app/testing/native/device';
import { mountApp, pass, press, startApp } from '#app/testing/startApp';
import { categories } from '#app/tracking/consent';
import { initSentry } from './start/initSentry';

// The first start compiles all that a phone loads.
jest.setTimeout(180_000);

const SITE = 'https://next.zenta.example/fr-FR';
const BANK = 'https://bank.example';
const isAndroid = Platform.OS === 'android';

const routeName = () => app.currentRoute()?.name;
const brightness = () => device.windowBrightness ?? device.systemBrightness;
const firebaseEvents = () =>
  nativeCalls('NativeRNFBTurboAnalytics', 'logEvent').map(([name]) => name);
const notificationPrompts = () =>
  nativeCalls('RNPermissions', isAndroid ? 'request' : 'requestNotifications');
const isCollecting = () =>
  !!nativeCalls('NativeRNFBTurboAnalytics', 'setAnalyticsCollectionEnabled').at(-1)?.[0];

function type(label: RegExp, text: string) {
  const field = screen.getAllByLabelText(label).find(({ props }) => props.onChangeText);
  fireEvent.changeText(field!, text);
}

async function choose(role: 'checkbox' | 'radio', name: RegExp) {
  fireEvent.press(screen.getAllByRole(role, { name })[0]!);
  await pass(0);
}

async function openLink(path: string) {
  const [, listener] = jest.mocked(Linking.addEventListener).mock.lastCall!;
  act(() => void listener({ url: SITE + path }));
  await pass();
}

/** By Android's key. An iPhone has only the button. */
async function goBack() {
  if (!isAndroid) return press(/^retour à la page/);
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await pass();
}

async function restart() {
  screen.unmount();
  await mountApp();
  await pass();
}

const warnings: unknown[][] = [];
jest.spyOn(console, 'warn').mockImplementation((...args) => {
  // Routes take functions on purpose.
  if (!`${args[0]}`.startsWith('Non-serializable values')) warnings.push(args);
});

beforeAll(initSentry);

beforeEach(() => {
  resetDevice();
  device.consent = 1;
});

// The app survives a failed call to an SDK, with no more than a warning or a crash report.
afterEach(() => {
  const complaints = [...warnings.splice(0), ...nativeCalls('RNSentry', 'captureEnvelope')];
  if (complaints.length) throw new Error(complaints.map(args => format(...args)).join('\n\n'));
});

it('asks for consent at the first start only, and measures nothing before it', async () => {
  device.consent = undefined;
  await startApp();

  expect(screen.getByRole('button', { name: 'Rechercher' })).toBeOnTheScreen();
  expect(nativeCalls('OneTrust', 'showConsentUI')).toHaveLength(isAndroid ? 0 : 1);
  expect(isCollecting()).toBe(false);
  expect(nativeCalls('Adjust', 'initSdk')).toEqual([]);
  expect(notificationPrompts()).toEqual([]);

  device.consent = 1;
  act(() => categories.forEach(category => DeviceEventEmitter.emit(category, 1)));
  await pass(2000);
  expect(isCollecting()).toBe(true);
  expect(nativeCalls('Adjust', 'initSdk')).toHaveLength(1);
  expect(notificationPrompts()).toHaveLength(1);

  await restart();
  expect(nativeCalls('OneTrust', 'showBannerUI')).toHaveLength(1);
});

it('starts on the booking that a link names, and only once', async () => {
  const link = `${SITE}/after-sale/deep-link/booking?encryptedData=enc+ONEWAY`;
  // The phone names it again when the screens start anew, as they do after a crash.
  jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(link).mockResolvedValueOnce(link);
  await startApp();
  expect(screen.getAllByText(/ONEWAY/)).not.toHaveLength(0);

  await goBack();
  await openLink('/orientation/deep-link');
  expect(routeName()).toBe('SearchEngine');
  await restart();
  expect(routeName()).toBe('SearchEngine');
});

it('colours all of the area behind the clock', async () => {
  jest.mocked(useSafeAreaInsets).mockReturnValue({ top: 59, bottom: 34, left: 0, right: 0 });
  await startApp();

  expect(screen.UNSAFE_getByType(StatusBar).findByType(View).props.style.height).toBe(59);
});

it('keeps the page above the keyboard after a rotation', async () => {
  await startApp();
  const page = () => screen.UNSAFE_getByType(KeyboardAvoidingView).findByType(View);
  const layOut = (width: number, height: number) =>
    act(() => {
      const nativeEvent = { layout: { x: 0, y: 0, width, height } };
      page().props.onLayout({ nativeEvent, persist() {} });
    });
  layOut(390, 844);
  layOut(844, 390);

  act(() => {
    const endCoordinates = { screenX: 0, screenY: 190, width: 844, height: 200 };
    DeviceEventEmitter.emit(isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', { endCoordinates });
  });
  await pass();

  const { height = 390, paddingBottom = 0 } = StyleSheet.flatten(page().props.style);
  expect(height - paddingBottom).toBe(190);
});

const webPages = () => screen.UNSAFE_root.findAll(({ type }) => String(type) === 'RNCWebView');

it('loads what the app does not handle itself, and leaves other apps to the phone', async () => {
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false); // for each scheme that is not declared
  jest.mocked(Linking.openURL).mockResolvedValue(undefined);
  const { modals } = await startApp();
  const onShouldStartLoadWithRequest = ({ url }: { url: string }) => !url.startsWith(SITE);
  act(() => modals.navigate('WebViewModal', { uri: BANK, onShouldStartLoadWithRequest }));
  await pass();

  const bankApp = 'intent://pay#Intent;scheme=bank;package=example.bank;end';
  [`${BANK}/code`, `${SITE}/paymentSuccess`, bankApp].forEach((url, index) =>
    act(() =>
      webPages()[0]!.props.onShouldStartLoadWithRequest({
        nativeEvent: { url, lockIdentifier: index + 1 },
      }),
    ),
  );
  await pass();

  expect(nativeCalls('RNCWebViewModule', 'shouldStartLoadWithLockIdentifier')).toEqual([
    [true, 1],
    [false, 2],
    [false, 3],
  ]);
  expect(Linking.openURL).toHaveBeenLastCalledWith(bankApp);
});

it('offers to load a web page again whose process the system has ended', async () => {
  const { modals } = await startApp();
  const onError = jest.fn();
  act(() => modals.navigate('WebViewModal', { uri: BANK, onError }));
  await pass();

  const event = isAndroid ? 'onRenderProcessGone' : 'onContentProcessDidTerminate';
  act(() => webPages()[0]!.props[event]({ nativeEvent: {} }));
  expect([webPages(), onError.mock.calls]).toMatchObject([[], [[{ nativeEvent: { url: BANK } }]]]);

  await press('Actualiser');
  expect(webPages()).toHaveLength(1);
});

it('opens a link in the browser that asks for it, although the app takes such links', async () => {
  jest.mocked(Linking.openURL).mockResolvedValue(undefined);
  await startApp();
  await openLink('/login?open_browser=1');

  const [address] = jest.mocked(Linking.openURL).mock.lastCall!;
  const isForBrowser = /^intent:.*#Intent;scheme=https;SEL;.*;end$/.test(address);
  expect([routeName(), address.includes('/fr-FR/login'), isForBrowser]).toEqual([
    'SearchEngine',
    true,
    isAndroid,
  ]);
});

it('sells a ticket, and still has it after a restart without a network', async () => {
  const { standIn, select } = await startApp();

  await openLink(
    '/orientation/deep-link/?target=home&origin=87990102&destination=87990201&outboundDate=2026-05-05',
  );
  await press('Rechercher');
  fireEvent.press(screen.getAllByTestId(/^JourneyItem-/)[0]!);
  await pass();
  await press(/^Choisir , ZENTA PLUS/);
  await press('Valider mon panier');

  await choose('radio', /Madame/);
  type(/^Prénom/, 'Ada');
  type(/^Nom/, 'Morel');
  type(/^Date de naissance/, '12/03/1990');
  type(/^Code postal/, '69001');
  type(/mail/i, 'ada@example.org');
  type(/phone/i, '+33639980892');
  await choose('checkbox', /^Je suis ce passager/);
  await press('Valider');
  await press('Continuer sans choisir');

  await choose('checkbox', /^J.ai (lu|pris)/);
  await press(/^Payer par carte/);
  fireEvent.changeText(screen.getByTestId('cardNumber'), '4999990000001112');
  fireEvent.changeText(screen.getByTestId('expirationDate'), '0731');
  fireEvent.changeText(screen.getByTestId('cryptogram'), '737');
  await pass(2500);
  await press('Payer');

  const bookingNumber = select(Store.Sale.selectors.bookingNumberSelector) ?? '';
  expect(standIn.state().bookings.get(bookingNumber)?.isFirm).toBe(true);
  expect(firebaseEvents()).toContain('purchase');

  await press(/calendrier/);
  // Android reads no other form of a date.
  expect(nativeCalls('ExpoCalendar', 'createEventInCalendarAsync')).toMatchObject([
    [{ startDate: expect.stringMatching(/^2026-05-05T\d\d:\d\d:00\.000Z$/) }],
  ]);

  await press('Accéder à vos billets');
  expect(screen.getByLabelText(/Code du billet/)).toBeOnTheScreen();
  expect(brightness()).toBe(1);
  await goBack();
  expect(device).toMatchObject({ systemBrightness: 0.4, windowBrightness: undefined });

  standIn.setOffline(true);
  await restart();
  expect([...device.disk.values()].join()).not.toContain('Morel');
  await press(/Voir le détail/);
  expect(screen.getByLabelText(/Code du billet/)).toBeOnTheScreen();
});
