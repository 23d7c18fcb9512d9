// Starts the app and its stand-in back end on one address, and says what to try.
const { setTimeout: wait } = require('node:timers/promises');
const { develop } = require('./expo');

const welcomeTo = address => `
  ZENTA Next runs at ${address}
  Make the window narrow, like a phone: 390 x 844.
  The first page takes up to half a minute, while the app is compiled.

  To try
    a link             ${address}/fr-FR/login
    the phone          the handle at the right edge: its settings, and all that was asked of it
    the back end       ${address}/standin/ has its bookings, mails, faults and "offline"

  The back end knows
    a search           Paris to Marseille, any day
    a card that pays   4999 9900 0000 1112, any date to come, any code
    a customer         alice@example.test, password Voyage-2026
    a booking          ONEWAY with guest@example.test
`;

const isAnswering = address =>
  fetch(`${address}/standin/settings`).then(
    ({ ok }) => ok,
    () => false,
  );

async function start() {
  const address = await develop(8081);
  while (!(await isAnswering(address))) await wait(500);
  console.log(welcomeTo(address));
}

void start();
