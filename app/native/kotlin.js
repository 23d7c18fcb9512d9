const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const edit = require('./edit');

const START = 'loadReactNative(this)';
const SAFE_REQUESTS = `
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder(SafeRequests)`;

const withSources = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const target = join('app/src/main/java', ...config.android.package.split('.'));
      cpSync(join(__dirname, 'kotlin'), join(mod.modRequest.platformProjectRoot, target), {
        recursive: true,
      });
      return mod;
    },
  ]);

const withRequests = config =>
  withMainApplication(config, application => edit(application, START, `$&${SAFE_REQUESTS}`));

// Adds our own Kotlin to the Android project, and calls it where React Native does too little.
module.exports = config => withRequests(withSources(config));
