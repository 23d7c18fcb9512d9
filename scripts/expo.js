const { spawn } = require('node:child_process');
const { stop, stopIfBusy } = require('./stop');

/** Runs Expo's command line on the app, and exits with it. */
function runExpo(options, env = {}) {
  const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
    // The pictures that app.json names are looked for from here.
    cwd: 'app',
    stdio: 'inherit',
    env: { EXPO_NO_TELEMETRY: '1', EXPO_NO_DEPENDENCY_VALIDATION: '1', ...process.env, ...env },
  });
  expo.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));
}

/** Serves the app to a browser during development. Returns its address. */
async function develop(usualPort, env) {
  const { PORT } = process.env;
  const port = Number(PORT || usualPort);
  if (!(port >= 1 && port <= 65535))
    stop(`PORT must be a number from 1 to 65535, and is "${PORT}".`);
  await stopIfBusy(port);
  // All screens come with the first bundle, so that none is compiled while one waits for it.
  runExpo(['start', '--web', '--localhost', '--port', `${port}`], {
    EXPO_NO_METRO_LAZY: '1',
    ...env,
  });
  return `http://localhost:${port}`;
}

module.exports = { develop, runExpo };
