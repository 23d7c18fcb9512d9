type Call = { module: string; method: string; args: unknown[] };

const outOfTheBox = () => ({
  /** The calls from JavaScript to the native side, oldest first. */
  calls: [] as Call[],
  disk: new Map<string, string>(),
  /** How many more writes reach the disk. The app is killed in the one after them. */
  writesLeft: Infinity,
  keychain: new Map<string, string>(),
  /** The address of each cookie, by its name. */
  cookies: new Map<string, string>(),
  /** Those of the web pages, which iOS keeps apart. */
  webCookies: new Map<string, string>(),
  /** False with an old web view on Android. */
  canRemoveOneCookie: true,
  /** The answer to the consent banner, for all categories. */
  consent: undefined as 0 | 1 | undefined,
  /** While it is off, Android asks the traveller to switch it on. */
  isLocationOn: true,
  systemBrightness: 0.4,
  /** Android: the level of the app's window, which overrides the system's. */
  windowBrightness: undefined as number | undefined,
});

/** The state of the test phone that survives an app restart. */
export const device = outOfTheBox();

export const resetDevice = () => void Object.assign(device, outOfTheBox());

/** The arguments of each such call, oldest first. */
export const nativeCalls = (module: string, method: string) =>
  device.calls
    .filter(call => call.module === module && call.method === method)
    .map(({ args }) => args);
