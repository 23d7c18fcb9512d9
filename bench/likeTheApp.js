// Built as the app is.
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../app/metro.config');

const config = getDefaultConfig(__dirname);
config.transformer.getTransformOptions = app.transformer.getTransformOptions;

module.exports = config;
