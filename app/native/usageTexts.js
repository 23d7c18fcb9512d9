const { withInfoPlist } = require('expo/config-plugins');
const { ios: texts } = require('./texts/en.json');

// Replaces the packages' general texts for the permissions that the app uses. English is the
// fallback for other languages.
module.exports = config =>
  withInfoPlist(config, plist => {
    Object.assign(plist.modResults, texts);
    return plist;
  });
