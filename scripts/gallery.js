// Opens the gallery of components in place of the app. With --export, builds it for its tests.
const { develop, runExpo } = require('./expo');

const env = { GALLERY: '1' };

if (process.argv.includes('--export'))
  runExpo(['export', '--platform', 'web', '--output-dir', 'dist-gallery'], env);
else void develop(8082, env);
