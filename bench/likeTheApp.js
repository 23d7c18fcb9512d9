const { getDefaultConfig } = require('expo/metro-config');
const app = require('../app/metro.config');

/** Metro's settings for a page of the bench, so that its code runs as it does in the app. */
module.exports = function likeTheApp(project) {
  const config = getDefaultConfig(project);
  config.transformer.getTransformOptions = app.transformer.getTransformOptions;
  return config;
};
