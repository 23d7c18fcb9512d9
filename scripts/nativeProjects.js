// Generates the Android and iOS projects in a temporary folder, and checks what they hold.
const assert = require('node:assert/strict');
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const { tmpdir } = require('node:os');
const { join, resolve } = require('node:path');
const { after, before, describe, it } = require('node:test');

const PROJECT_FILES = [
  'app.json',
  'assets',
  'native',
  'package.json',
  'react-native.config.js',
  'src/navigation/links',
];
const ANDROID_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'ACCESS_NETWORK_STATE',
  'AD_ID',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'VIBRATE',
  'WAKE_LOCK',
];
// With a text for the location at all times, the app would ask for that instead.
const IOS_PERMISSIONS = [
  'NSCalendarsUsageDescription',
  'NSLocationWhenInUseUsageDescription',
  'NSUserTrackingUsageDescription',
];
// The app never asks for these. But the code of its packages could, so Apple wants a text for them.
const IOS_POSSIBLE_PERMISSIONS = [
  'NSCalendarsFullAccessUsageDescription',
  'NSMotionUsageDescription',
  'NSRemindersFullAccessUsageDescription',
  'NSRemindersUsageDescription',
];
// With a key of another shape, Firebase stops the app at launch.
const FIREBASE_KEY = /^A[\w-]{38}$/;

const root = resolve(__dirname, '..');
const folder = fs.mkdtempSync(join(tmpdir(), 'zenta-native-'));
const app = join(folder, 'app');
const fonts = fs.readdirSync(join(root, 'app/assets/fonts')).filter(name => name.endsWith('.ttf'));

const read = path => fs.readFileSync(resolve(app, path), 'utf8');
const pairsIn = (text, pattern) =>
  Object.fromEntries(Array.from(text.matchAll(pattern), ([, key, value]) => [key, value]));

const run = (command, options) =>
  execFileSync(process.execPath, [require.resolve(command), ...options], {
    cwd: app,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    encoding: 'utf8',
  });

before(() => {
  for (const name of PROJECT_FILES)
    fs.cpSync(join(root, 'app', name), join(app, name), { recursive: true });
  for (const name of ['core', 'node_modules'])
    fs.symlinkSync(join(root, name), join(folder, name), 'junction');

  run('expo/bin/cli', ['prebuild', '--no-install']);
});

after(() => fs.rmSync(folder, { recursive: true }));

describe('Android', () => {
  /** Gradle merges their manifests into the app's. */
  const manifestsOfPackages = () =>
    Object.keys(require('../package-lock.json').packages)
      .map(path => join(root, path, 'android/src/main/AndroidManifest.xml'))
      .filter(path => fs.existsSync(path));

  const sourcesIn = path =>
    fs
      .readdirSync(path, { recursive: true })
      .filter(name => /\.(java|kt)$/.test(name))
      .map(name => fs.readFileSync(join(path, name), 'utf8'))
      .join('\n');

  it('asks for the permissions that the app uses, and for no other', () => {
    const tags = ['android/app/src/main/AndroidManifest.xml', ...manifestsOfPackages()].flatMap(
      path => read(path).match(/<uses-permission[^>]*>/g) ?? [],
    );
    const nameOf = tag => /permission\.(\w+)"/.exec(tag)[1];
    const removed = tags.filter(tag => tag.includes('tools:node="remove"')).map(nameOf);
    const asked = new Set(tags.map(nameOf).filter(name => !removed.includes(name)));

    assert.deepEqual([...asked].sort(), ANDROID_PERMISSIONS);
  });

  const kotlin = name => read(`android/app/src/main/java/com/zenta/next/${name}.kt`);

  it('has the fixes without which Gradle and Kotlin stop', () => {
    assert.match(read('android/build.gradle'), /ext\.destinationDir/);
    assert.match(kotlin('MainActivity'), /onNewIntent\(intent: Intent\)/);
  });

  it('sends no change twice, and follows each link once', () => {
    assert.match(kotlin('MainApplication'), /\.setCustomClientBuilder\(SafeRequests\)/);
    assert.match(kotlin('SafeRequests'), /object SafeRequests : CustomClientBuilder/);
    assert.match(kotlin('MainActivity'), /intent\.data = null\s+super\.onCreate/);
    assert.match(kotlin('MainActivity'), /override fun startActivity.*webIntentOf\(intent\)/s);
    assert.match(kotlin('WebIntent'), /fun webIntentOf\(/);
  });

  it('goes on when the text size, the display size, bold text or the language changes', () => {
    const manifest = read('android/app/src/main/AndroidManifest.xml');
    const [, changes] = /android:configChanges="(.*?)"/.exec(manifest);

    for (const change of ['fontScale', 'density', 'fontWeightAdjustment', 'locale'])
      assert.ok(changes.split('|').includes(change), change);
  });

  it('signs a release with the upload key', () => {
    const gradle = read('android/app/build.gradle');

    assert.match(gradle, /signingConfigs \{\s+release \{\s+storeFile .*'uploadStoreFile'/);
    assert.match(gradle, /buildTypes \{.*\brelease \{[^}]*signingConfig signingConfigs\.release/s);
  });

  it('creates each package with the arguments that its constructor takes', () => {
    const { dependencies } = JSON.parse(
      run('expo/bin/autolinking', ['react-native-config', '--json', '--platform=android']),
    );

    for (const { name, platforms } of Object.values(dependencies)) {
      const { packageInstance, sourceDir } = platforms.android;
      const [, className, given] = /new (\w+)\((.*)\)$/.exec(packageInstance);
      const constructor = new RegExp(`(?:class|public) ${className}\\s*\\(\\s*(.*?)\\)`, 'gs');
      const taken = Array.from(sourcesIn(sourceDir).matchAll(constructor), ([, list]) => list);

      // A class without a constructor of its own takes nothing.
      if (taken.length === 0) taken.push('');
      assert.ok(
        taken.some(parameters => !parameters === !given),
        `${name}: ${packageInstance}`,
      );
    }
  });

  it('has its fonts, its links, room to store and a key that Firebase takes', () => {
    const [client] = JSON.parse(read('android/app/google-services.json')).client;

    assert.deepEqual(fs.readdirSync(join(app, 'android/app/src/main/assets/fonts')), fonts);
    assert.match(read('android/app/src/main/AndroidManifest.xml'), /android:autoVerify="true"/);
    assert.match(read('android/gradle.properties'), /^AsyncStorage_db_size_in_MB=/m);
    assert.match(client.api_key[0].current_key, FIREBASE_KEY);
  });
});

describe('iOS', () => {
  const readIOS = path => read(`ios/ZENTANext/${path}`);
  const plistOf = path => pairsIn(readIOS(path), /<key>(.+?)<\/key>\s*<string>(.*?)<\/string>/g);
  const textsIn = language =>
    pairsIn(readIOS(`Supporting/${language}.lproj/InfoPlist.strings`), /^(\w+) = "(.+)";$/gm);

  it('has the texts that Apple wants, in both languages for the permissions that it uses', () => {
    const info = plistOf('Info.plist');
    const explained = Object.keys(info).filter(key => key.endsWith('UsageDescription'));
    const [english, french] = [textsIn('en'), textsIn('fr')];

    assert.deepEqual(explained.sort(), [...IOS_PERMISSIONS, ...IOS_POSSIBLE_PERMISSIONS].sort());
    for (const key of IOS_PERMISSIONS) {
      assert.equal(english[key], info[key]);
      assert.ok(french[key] && french[key] !== english[key], `${key} has no French text`);
    }
  });

  it('declares the tracking that it asks permission for', () => {
    const manifest = readIOS('PrivacyInfo.xcprivacy');

    assert.match(manifest, /<key>NSPrivacyTracking<\/key>\s*<true\/>/);
    assert.match(manifest, /<key>NSPrivacyTrackingDomains<\/key>\s*<array>\s*<string>/);
    assert.match(manifest, /<key>NSPrivacyCollectedDataTypes<\/key>\s*<array>\s*<dict>/);
  });

  it('may ask for notifications and be opened by links', () => {
    assert.match(read('ios/Podfile'), /setup_permissions\(\[\s*'Notifications'/);
    assert.match(readIOS('ZENTANext.entitlements'), /aps-environment/);
    assert.match(readIOS('ZENTANext.entitlements'), /applinks:/);
  });

  it('has its fonts and a key that Firebase takes', () => {
    assert.deepEqual(readIOS('Info.plist').match(/[\w-]+\.ttf/g), fonts);
    assert.match(plistOf('GoogleService-Info.plist').API_KEY, FIREBASE_KEY);
  });
});
