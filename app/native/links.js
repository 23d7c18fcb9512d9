const tsx = require('tsx/cjs/api');
const settings = require('./settings');

const { LINK_PATHS } = tsx.require('../src/navigation/links/paths.ts', __filename);

const host = settings.DEEP_LINKING_DOMAIN;

// Lets links open the app. The domain must agree, in "/.well-known/assetlinks.json" and in
// "/.well-known/apple-app-site-association", which is also where iOS looks for the paths.
module.exports = config => ({
  ...config,
  ios: { ...config.ios, associatedDomains: [`applinks:${host}`] },
  android: {
    ...config.android,
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        // The domain's other pages still open in the browser.
        data: Object.values(LINK_PATHS).map(path => ({
          scheme: 'https',
          host,
          pathPattern: `/.*/${path}.*`,
        })),
      },
    ],
  },
});
