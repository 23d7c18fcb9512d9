const { withAppBuildGradle } = require('expo/config-plugins');

// Without an upload key a release is still built, for a try on a phone.
const RELEASE_KEY = `
        release {
            storeFile file(findProperty('uploadStoreFile') ?: 'debug.keystore')
            storePassword findProperty('uploadStorePassword') ?: 'android'
            keyAlias findProperty('uploadKeyAlias') ?: 'androiddebugkey'
            keyPassword findProperty('uploadKeyPassword') ?: 'android'
        }`;

// The template signs a release with its debug key, which Google Play refuses.
module.exports = config =>
  withAppBuildGradle(config, gradle => {
    const { contents } = gradle.modResults;
    if (!contents.includes(RELEASE_KEY))
      gradle.modResults.contents = contents
        .replace('signingConfigs {', `$&${RELEASE_KEY}`)
        .replace(/(buildTypes \{.*\brelease \{.*?signingConfigs\.)debug/s, '$1release');
    return gradle;
  });
