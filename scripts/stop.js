const { createServer } = require('node:net');

/** Exits with a one-line message. */
function stop(sentence) {
  console.error(`\n${sentence}\n`);
  process.exit(1);
}

const stopIfBusy = port =>
  new Promise(resolve => {
    const probe = createServer()
      .once('error', () =>
        stop(`Port ${port} is in use: end what runs there, or name another in the variable PORT.`),
      )
      .listen(port, 'localhost', () => probe.close(resolve));
  });

module.exports = { stop, stopIfBusy };
