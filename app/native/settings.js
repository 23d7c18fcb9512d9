const tsx = require('tsx/cjs/api');

module.exports = tsx.require('../../core/src/settings.ts', __filename).settings;
