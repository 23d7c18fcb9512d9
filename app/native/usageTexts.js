const { withInfoPlist } = require('expo/config-plugins');
const { ios: texts } = require('./texts/en.json');

// iOS gets the permissions that have a text of ours, and no others: the packages' plugins add one
// for all that they could do, such as reminders and motion. English serves all other languages.
module.exports = config =>
  withInfoPlist(config, plist => {
    const others = Object.entries(plist.modResults).filter(
      ([key]) => !key.endsWith('UsageDescription'),
    );
    plist.modResults = { ...Object.fromEntries(others), ...texts };
    return plist;
  });
