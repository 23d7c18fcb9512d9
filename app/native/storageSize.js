const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;

// By default, Android's storage refuses every write once it holds 6 MB.
module.exports = config =>
  withGradleProperties(config, properties => {
    updateAndroidBuildProperty(properties.modResults, 'AsyncStorage_db_size_in_MB', '1024');
    return properties;
  });
