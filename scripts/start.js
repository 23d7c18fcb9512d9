// Starts the app and its stand-in back end on one address, and says what to try.
const { spawn } = require('node:child_process');
const { setTimeout: wait } = require('node:timers/promises');
const { stopIfBusy } = require('./stop');

const port = Number(process.env.PORT ?? 8081);
const address = `http://localhost:${port}`;

const welcome = `
  ZENTA Next runs at ${address}
  Make the window narrow, like a phone: 390 x 844.

  To try
    a search          Paris to Marseille, any day
    a card that pays  4999 9900 0000 1112, any date to come, any code
    a customer        alice@example.test, password Voyage-2026
    a booking         ONEWAY with guest@example.test

  ${address}/standin/ shows and steers the back end: mails, faults, "offline".
  The handle at the edge of the app opens the phone: its settings, and all that was asked of it.
`;

const isAnswering = () =>
  fetch(`${address}/standin/settings`).then(
    ({ ok }) => ok,
    () => false,
  );

async function start() {
  await stopIfBusy(port);

  const options = [
    'start',
    'app',
    '--web',
    '--localhost',
    '--port',
    `${port}`,
    ...process.argv.slice(2),
  ];
  const expo = spawn(process.execPath, [require.resolve('expo/bin/cli'), ...options], {
    stdio: 'inherit',
    env: {
      // All screens come with the first bundle, so that none is compiled while one waits for it.
      EXPO_NO_METRO_LAZY: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_NO_DEPENDENCY_VALIDATION: '1',
      ...process.env,
    },
  });
  expo.on('exit', code => process.exit(code ?? 0));
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => expo.kill(signal));

  while (!(await isAnswering())) await wait(500);
  console.log(welcome);
}

void start();
