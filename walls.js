// The import rules between packages and layers, enforced by the linter.
const { posix, relative, sep } = require('node:path');

const rooms = {
  core: [],
  'seat-map': [],
  app: ['core', 'seat-map'],
  'stand-in': ['core'],
  journeys: [],
};
// Route names and their parameters are types that every layer may import.
const floors = [
  'routes',
  'phone',
  'design-system|intl',
  'tracking',
  'components',
  'screens',
  'navigation',
  'steering',
];
const barrels = /^app\/src\/(DesignSystem|Hooks|ScreenContents)$/; // for screens and navigation alone
const gallery = 'gallery'; // beside the floors: it may import anything, and nobody imports it
const services =
  /^(@batch|@preeternal|@react-native-(async|firebase)|@sentry|piano|react-native-(adjust|onetrust|permissions|webview)|expo-(?!blur|font|linear))/;

const doorOnly = 'Enter another room by its door, the package name alone.';
const isTest = file => /\.(test|fake)\.|\/testing\//.test(file);
const pathOf = context => relative(__dirname, context.filename).split(sep).join('/');
const heightOf = name => floors.findIndex(floor => floor.split('|').includes(name));

function faultOfPackage(file, name) {
  const [room, , floor] = file.split('/');
  const [, other, inside] = /^@zenta\/([^/]+)(\/.*)?$/.exec(name) ?? [];
  const known = isTest(file) ? [...rooms[room], 'stand-in'] : rooms[room];

  if (inside) return doorOnly;
  if (other && !known.includes(other)) return `${room} does not know ${other}.`;
  if (room === 'core' && /^@?(expo|react)/.test(name)) return 'core knows no React and no phone.';
  if (room === 'app' && floor !== 'phone' && services.test(name))
    return 'Only the floor phone talks to this package.';
}

function faultOfFile(file, path) {
  const [room, , floor] = file.split('/');
  const target = posix.join(posix.dirname(file), path).replace(/\/index$/, '');
  const [targetRoom, , targetFloor] = target.split('/');

  if (targetRoom !== room) return doorOnly;
  if (room === 'core' && floor === 'booking' && targetFloor === 'store' && !isTest(file))
    return 'The rules of a booking know nothing of the store.';
  if (room !== 'app' || floor === gallery || isTest(file)) return;
  if (targetFloor === gallery) return 'The gallery is no part of the app.';
  if (isTest(`${target}/`)) return 'Only tests import what is made for tests.';
  if (barrels.test(target) && heightOf(floor) < heightOf('screens'))
    return 'Import the single module, not the barrel.';
  if (heightOf(floor) >= 0 && heightOf(targetFloor) > heightOf(floor))
    return `${floor} may not import from ${targetFloor}, a higher floor.`;
}

const imports = {
  create(context) {
    const file = pathOf(context);
    if (!/^([^/]+\/src|journeys)\//.test(file)) return {};

    const check = ({ source, importKind }) => {
      if (!source) return;
      if (importKind === 'type' && source.value.includes('/app/src/steering/')) return; // for journeys
      const faultOf = source.value.startsWith('.') ? faultOfFile : faultOfPackage;
      const message = faultOf(file, source.value);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};

const product = /^(core|app|seat-map)\/src\/(?!utils\/clock|phone\/browser\/)/;
const intlOnPhones = ['Collator', 'NumberFormat', 'DateTimeFormat'];
const useTheClock = 'Ask `Utils.clock` for the time.';

/** What would work on this machine, but not on a phone, under a test's clock or in CI. */
const portable = {
  create(context) {
    const file = pathOf(context);
    const isProduct = product.test(file) && !isTest(file);
    const refuse = (node, message) => context.report({ node, message });

    return {
      NewExpression(node) {
        if (isProduct && node.callee.name === 'Date' && !node.arguments.length)
          refuse(node, useTheClock);
      },
      MemberExpression(node) {
        const [owner, member] = [node.object.name, node.property.name];
        if (isProduct && owner === 'Date' && member === 'now') refuse(node, useTheClock);
        if (isProduct && owner === 'Intl' && !intlOnPhones.includes(member))
          refuse(node, `Phones have no Intl.${member}.`);
        if (file.startsWith('journeys/') && ['only', 'skip', 'fixme'].includes(member))
          refuse(node, 'Every journey runs.');
      },
      ImportSpecifier(node) {
        if (
          /^app\/src\/(?!phone)/.test(file) &&
          /^(useWindow)?Dimensions$/.test(node.imported.name)
        )
          refuse(node, 'In a browser the app is narrower than the window: use `useWindowSize`.');
      },
    };
  },
};

module.exports = { meta: { name: 'walls' }, rules: { imports, portable } };
