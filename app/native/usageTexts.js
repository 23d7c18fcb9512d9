const { withInfoPlist } = require('expo/config-plugins');
const { ios: texts } = require('./texts/en.json');

// iOS gets only the permissions that we have a usage text for. The packages' plugins add one for
// every feature, such as reminders and motion. English is the fallback for other languages.
module.exports = config =>
  withInfoPlist(config, plist => {
    const others = Object.entries(plist.modResults).filter(
      ([key]) => !key.endsWith('UsageDescription'),
    );
    plist.modResults = { ...Object.fromEntries(others), ...texts };
    return plist;
  });
