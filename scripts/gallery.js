// Opens the gallery of components in place of the app. With --export, builds it for its tests.
const { spawn } = require('node:child_process');

const [first, ...rest] = process.argv.slice(2);
const port = process.env.PORT ?? '8082';

const options =
  first === '--export'
    ? ['export', '--platform', 'web', '--output-dir', 'dist-gallery', ...rest, 'app']
    : ['start', 'app', '--web', '--localhost', '--port', port, ...process.argv.slice(2)];

const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
  stdio: 'inherit',
  env: {
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    ...process.env,
    EXPO_PUBLIC_GALLERY: '1',
  },
});
expo.on('exit', code => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
