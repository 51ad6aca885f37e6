import { readdirSync, readFileSync } from 'node:fs';
import { join, posix, relative, sep } from 'node:path';
import { parseSync } from 'vite';

/** The client's layers from the ground up. A file imports from its own layer and from those before it. */
const LAYERS = [
  'names',
  'engine',
  'core',
  'net',
  'model',
  'widgets',
  'platform',
  'common',
  'match',
  'squad',
  'town',
  'guide',
  'features',
  'activities',
];

/** What a tree beside the client may use of `src`, and of what it may take types besides. */
const GUESTS = {
  content: { may: ['src/engine/prefab', 'src/engine/assets/BundleSource', 'src/names'], types: 'src/engine/assets' },
  server: { may: ['src/net', 'src/names'], types: 'src' },
};

/** What only tests load may reach anywhere. */
const FOR_TESTS = /\.test\.ts$|\/testing\/|\/test[A-Z]\w*\.ts$/;

/** These two registries name every layer's types, and are filled at start-up. */
const REGISTRIES = ['src/core/core.ts', 'src/core/gcore.ts'];

const isWithin = (path, base) => path === base || path.startsWith(`${base}/`) || path.startsWith(`${base}.`);

/** Why the file `from` may not import `to` (both relative to the project, `to` without ending), or undefined. */
export function importFault(from, to, isType) {
  const [tree, layer, folder] = from.split('/');
  const [toTree, toLayer, toFolder] = to.split('/');
  if (tree === 'src') {
    if (toTree !== 'src') return `src must not import ${toTree}`;
    if (!LAYERS.includes(layer)) return undefined;
    if (layer === 'features' && toLayer === 'features' && folder !== toFolder)
      return 'features must not import each other';
    if (!LAYERS.includes(toLayer)) return `${layer} must not import what starts the client`;
    if (LAYERS.indexOf(toLayer) <= LAYERS.indexOf(layer)) return undefined;
    if (isType && REGISTRIES.includes(from)) return undefined;
    return `${layer} must not import ${toLayer}, which lies above it`;
  }
  if (tree === 'content' && toTree === 'server') return 'content must not import server';
  const guest = GUESTS[tree];
  if (!guest || toTree !== 'src' || (isType && isWithin(to, guest.types))) return undefined;
  return guest.may.some(base => isWithin(to, base)) ? undefined : `${tree} may import only ${guest.may.join(' and ')}`;
}

/** Every import of a source text as { to, isType }; packages are left out. */
function importsOf(path, text) {
  const { module } = parseSync(path, text);
  const found = [];
  for (const { moduleRequest, entries } of module.staticImports)
    found.push({ to: moduleRequest.value, isType: entries.length > 0 && entries.every(entry => entry.isType) });
  for (const { entries } of module.staticExports)
    for (const entry of entries)
      if (entry.moduleRequest) found.push({ to: entry.moduleRequest.value, isType: entry.isType });
  for (const { moduleRequest } of module.dynamicImports) {
    const literal = /^(['"])(.*)\1$/.exec(text.slice(moduleRequest.start, moduleRequest.end));
    if (literal) found.push({ to: literal[2], isType: false });
  }
  return found.filter(({ to }) => to.startsWith('.'));
}

/** Checks every source file below `root`; answers one line a fault. */
export function checkLayers(root) {
  const faults = [];
  for (const tree of ['src', 'content', 'server'])
    for (const entry of readdirSync(join(root, tree), { recursive: true, withFileTypes: true })) {
      const file = join(entry.parentPath ?? entry.path, entry.name);
      const from = relative(root, file).replaceAll(sep, '/');
      if (!entry.isFile() || !entry.name.endsWith('.ts') || FOR_TESTS.test(from)) continue;
      for (const { to, isType } of importsOf(file, readFileSync(file, 'utf8'))) {
        const fault = importFault(from, posix.join(posix.dirname(from), to), isType);
        if (fault) faults.push(`${from}: imports ${to}: ${fault}`);
      }
    }
  return faults;
}
