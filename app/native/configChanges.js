const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const ATTRIBUTE = 'android:configChanges';
// Text size, display size, language and bold text.
const MORE_CHANGES = 'fontScale|density|locale|layoutDirection|fontWeightAdjustment';

// Android restarts the app at each change of a setting that is not listed, even during a payment.
module.exports = config =>
  withAndroidManifest(config, manifest => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    activity.$[ATTRIBUTE] += `|${MORE_CHANGES}`;
    return manifest;
  });
