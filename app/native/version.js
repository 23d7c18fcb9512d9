const { BUILD_VERSION } = require('./settings');

// The app reports this number to the back end, which may then ask for a newer one from the store.
module.exports = config => ({ ...config, version: BUILD_VERSION });
