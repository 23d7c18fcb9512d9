// Prints the settings with which a phone reaches a stand-in: `node scripts/phoneSettings.js ORIGIN`.
const development = require('../core/settings.json');
const { stop } = require('./stop');

/** A browser completes an address that starts with "/". A phone needs it whole. */
const settingsFor = origin =>
  JSON.stringify(
    Object.fromEntries(
      Object.entries(development)
        .filter(([, value]) => value.startsWith('/'))
        .map(([name, path]) => [name, new URL(path, origin).href]),
    ),
  );

if (require.main === module) {
  const [origin = ''] = process.argv.slice(2);
  if (!/^https?:/.test(origin) || !URL.canParse(origin))
    stop('Name the stand-in, for example http://192.168.1.20:4010');
  console.log(settingsFor(origin));
}

module.exports = { settingsFor };
