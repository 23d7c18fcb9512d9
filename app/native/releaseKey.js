const { withAppBuildGradle } = require('expo/config-plugins');
const edit = require('./edit');

// Without an upload key a release is still built, for a try on a phone.
const RELEASE_KEY = `
        release {
            storeFile file(findProperty('uploadStoreFile') ?: 'debug.keystore')
            storePassword findProperty('uploadStorePassword') ?: 'android'
            keyAlias findProperty('uploadKeyAlias') ?: 'androiddebugkey'
            keyPassword findProperty('uploadKeyPassword') ?: 'android'
        }`;

const KEY_OF_RELEASE = /(buildTypes \{.*\brelease \{.*?signingConfigs\.)debug/s;

// The template signs a release with its debug key, which Google Play refuses.
module.exports = config =>
  withAppBuildGradle(config, gradle => {
    edit(gradle, 'signingConfigs {', `$&${RELEASE_KEY}`);
    return edit(gradle, KEY_OF_RELEASE, '$1release');
  });
