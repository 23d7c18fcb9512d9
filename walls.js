// The import rules between packages and layers, enforced by the linter.
const { existsSync, readFileSync } = require('node:fs');
const { join, posix, relative, sep } = require('node:path');

/**
 * Maps a workspace to the others it may import. The keys are also the folder names that the rules
 * cut from a file's path, so a new workspace needs an entry here.
 */
const workspaces = {
  core: [],
  'seat-map': [],
  app: ['core', 'seat-map'],
  'stand-in': ['core'],
  journeys: [],
};
// Route names and their parameters are types that every layer may import.
const layers = [
  'routes',
  'phone',
  'design-system|intl',
  'tracking',
  'components',
  'screens',
  'navigation',
  'steering',
];
const lists = ['DesignSystem', 'Hooks', 'ScreenContents']; // for the screens that are loaded after the start
const primitives = 'app/src/design-system/primitives';
const gallery = 'gallery'; // beside the layers: it may import anything, and nobody imports it
/**
 * Matched at the start of a package's name: `expo-font` is free for the other layers, while an
 * `expo-` package outside the three exceptions belongs to the phone layer.
 */
const services =
  /^(@batch|@preeternal|@react-native-(async|firebase)|@sentry|piano|react-native-(adjust|onetrust|permissions|webview)|expo-(?!blur|font|linear))/;

// Outside their subject, the files of these workspaces import by a rooted path: #app/intl.
const rooted = ['app', 'core'];
const packageNameOnly = 'Import another workspace by its package name only.';

/** The list that exports a name, by its module and the name. */
const listed = new Map(
  lists.flatMap(list => {
    // The list is read as text, so only exports written as `{ … } from './…'` are found. A renamed
    // export is kept under its original name: `{ a as b } from './x/y'` gives the key `app/src/x/y
    // a`, which is what an import of the single module would name.
    const exported = readFileSync(join(__dirname, `app/src/${list}.ts`), 'utf8');
    return [...exported.matchAll(/\{([^}]*)\} from '\.\/(.+)'/g)].flatMap(([, names, path]) =>
      names.match(/\w+(?: as \w+)?/g).map(name => [`app/src/${path} ${name.split(' ')[0]}`, list]),
    );
  }),
);

/**
 * Gives a path from the root of the repository, without an ending. `#app/intl` becomes
 * `app/src/intl`, and `../intl` in `app/src/phone/a.ts` leads to the same place.
 */
const targetOf = (file, path) =>
  path.startsWith('#')
    ? path.replace(/^#([^/]+)/, '$1/src')
    : posix.join(posix.dirname(file), path);

/**
 * The files that a browser loads at the start, found by their imports. If one of them took something
 * from a list, all that the list names would be loaded too.
 */
const startFiles = new Set();
function addToStart(module) {
  // The browser's own variant is tried before the common file, so the walk follows what the web
  // build loads.
  const file = ['.web.tsx', '.web.ts', '.tsx', '.ts', '/index.ts']
    .map(ending => module + ending)
    .find(name => existsSync(join(__dirname, name)));
  if (!file || startFiles.has(file)) return;
  // Marked before its imports are followed; otherwise two files that import each other would never
  // end the walk.
  startFiles.add(file);
  const code = readFileSync(join(__dirname, file), 'utf8');
  // Skips imports of types, which load nothing, and packages, whose names start with neither `#`
  // nor a dot. An `import()` is not followed either, so what is loaded later stays out of the set.
  for (const [, path] of code.matchAll(/^(?:import|export) (?!type)[^;]*from '([#.].+)'/gm))
    addToStart(targetOf(file, path));
}
addToStart('app/src/start');

const isTest = file => /\.(test|fake)\.|\/testing\//.test(file);
/**
 * The patterns below expect forward slashes, so the separators of other systems are replaced.
 */
const pathOf = context => relative(__dirname, context.filename).split(sep).join('/');
/**
 * Names joined by `|` share one height. A folder that is no layer gives -1.
 */
const heightOf = name => layers.findIndex(layer => layer.split('|').includes(name));

function violationOfPackage(file, name) {
  const [workspace, , layer] = file.split('/');
  const [, other, inside] = /^@zenta\/([^/]+)(\/.*)?$/.exec(name) ?? [];
  const known = isTest(file) ? [...workspaces[workspace], 'stand-in'] : workspaces[workspace];

  if (inside) return packageNameOnly;
  if (other && !known.includes(other)) return `${workspace} may not import ${other}.`;
  if (workspace === 'core' && /^@?(expo|react)/.test(name))
    return 'core may not import React or Expo packages.';
  if (workspace === 'app' && layer !== 'phone' && services.test(name))
    return 'Only the phone layer may import this package.';
}

/** The second folder below `src`, such as `components/journey`, is a subject. */
const isOfSameSubject = (file, target) => {
  // Keeps four parts of the folder: a file in `app/src/components/journey/parts` has the subject
  // `app/src/components/journey`. A file directly in a layer has only three, so the whole layer is
  // its subject. The slash added at the end keeps `journey` from matching `journeys`.
  const subject = posix.dirname(file).split('/').slice(0, 4).join('/');
  return `${target}/`.startsWith(`${subject}/`);
};

/**
 * The order matters, as the first broken rule gives the message and later rules rely on the
 * earlier ones.
 */
function violationOfFile(file, path, names) {
  const [workspace, , layer] = file.split('/');
  const isRooted = path.startsWith('#');
  const target = targetOf(file, path).replace(/\/index$/, '');
  const [targetWorkspace, folder, targetLayer] = target.split('/');

  if (targetWorkspace !== workspace) return packageNameOnly;
  // Refuses the two cases where both sides agree: a rooted path inside the subject, and a relative
  // path that leaves it.
  if (rooted.includes(workspace) && folder === 'src' && isRooted === isOfSameSubject(file, target))
    return isRooted
      ? 'Within a subject, import by `./` or `../`.'
      : 'Outside the subject, import by a rooted path, such as #app/intl.';
  if (workspace === 'core' && layer === 'booking' && targetLayer === 'store' && !isTest(file))
    return 'The booking rules may not import the store.';
  if (target.startsWith(`${primitives}/`) && !file.startsWith(`${primitives}/`))
    return 'Import primitives from their folder, #app/design-system/primitives.';
  // What follows concerns the app's product code alone; its tests and the gallery are let through
  // here.
  if (workspace !== 'app' || layer === gallery || isTest(file)) return;
  if (targetLayer === gallery) return 'The app may not import the gallery.';
  // The added slash lets an import of a `testing` folder itself match as well.
  if (isTest(`${target}/`)) return 'Only tests may import test helpers.';
  // Only screens and navigation outside the start may use the lists, and for them it becomes a
  // duty: a name that a list exports must then come from that list.
  const takesLists = /^(screens|navigation)$/.test(layer) && !startFiles.has(file);
  if (!takesLists && lists.some(list => target === `app/src/${list}`))
    return 'Import the single module, not the list.';
  const list = names.map(name => listed.get(`${target} ${name}`)).find(Boolean);
  if (takesLists && list) return `Import it from #app/${list}.`;
  // A rooted path to the own layer means another subject, since a rooted path within the subject
  // was refused above.
  if (layer === 'screens' && targetLayer === layer && isRooted)
    return 'Screens of two areas share what is in components.';
  // Equal heights pass, so `design-system` and `intl` may import each other. A file outside the
  // layers has height -1 and is not held to the order.
  if (heightOf(layer) >= 0 && heightOf(targetLayer) > heightOf(layer))
    return `${layer} may not import from ${targetLayer}, a higher layer.`;
}

const imports = {
  create(context) {
    const file = pathOf(context);
    if (!/^([^/]+\/src|journeys)\//.test(file)) return {};

    const check = ({ source, importKind, specifiers = [] }) => {
      // `export const` and the like reach this too, but have no source.
      if (!source) return;
      if (importKind === 'type' && source.value.includes('/app/src/steering/')) return; // for journeys
      // Default and namespace imports have no imported name and give an empty string, which no
      // list contains.
      const names = specifiers.map(({ imported }) => imported?.name ?? '');
      const violationOf = /^[.#]/.test(source.value) ? violationOfFile : violationOfPackage;
      const message = violationOf(file, source.value, names);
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

/**
 * The clock and the phone layer's browser folder are left out, so they may read the time directly.
 */
const product = /^(core|app|seat-map)\/src\/(?!utils\/time\/clock|phone\/browser\/)/;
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
        // Only an empty `new Date()` reads the present time; with an argument it converts a given
        // one and is allowed.
        if (isProduct && node.callee.name === 'Date' && !node.arguments.length)
          refuse(node, useTheClock);
      },
      MemberExpression(node) {
        const [owner, member] = [node.object.name, node.property.name];
        if (isProduct && owner === 'Date' && member === 'now') refuse(node, useTheClock);
        if (isProduct && owner === 'Intl' && !intlOnPhones.includes(member))
          refuse(node, `Phones have no Intl.${member}.`);
        // Looks at the member's name whatever its owner is, so `test.only` and
        // `test.describe.skip` are both caught.
        if (file.startsWith('journeys/') && ['only', 'skip', 'fixme'].includes(member))
          refuse(node, 'Do not skip or focus a journey.');
      },
      // Checks the imported name and not the local one, so renaming `Dimensions` on import does
      // not get past it. The phone layer is exempt.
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
