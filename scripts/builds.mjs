import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { CONTENT_POLICY } from '../server/http/policy.mjs';
import { copyFolder, removeFolder } from './folders.mjs';
import { root } from './run.mjs';

const CACHE = join(root, '.cache');
/** Any of these changes every build. */
const COMMON_SOURCES = ['scripts/builds.mjs', 'server/http/policy.mjs', 'package-lock.json'];

/** The bundler is loaded only when there is something to build. */
const build = async options => (await import('vite')).build(options);

const common = { configFile: false, logLevel: 'warn' };

/** Writes the content policy into a page, for hosts that send no header of their own. */
const policyMeta = {
  name: 'policy-meta',
  transformIndexHtml: () => [
    {
      tag: 'meta',
      attrs: { 'http-equiv': 'Content-Security-Policy', content: CONTENT_POLICY },
      injectTo: 'head-prepend',
    },
  ],
};

/**
 * All that the first page starts with comes in one file. Otherwise each set of features that share a part of it would give a
 * small file of its own.
 */
const codeSplitting = { groups: [{ name: 'game', tags: ['$initial'], includeDependenciesRecursively: false }] };

function buildPage(pageRoot, base, outDir, minify = true) {
  return build({
    ...common,
    root: pageRoot,
    base,
    publicDir: false,
    plugins: [policyMeta],
    build: {
      outDir,
      emptyOutDir: true,
      target: 'es2022',
      minify,
      assetsInlineLimit: 0,
      modulePreload: { polyfill: false },
      chunkSizeWarningLimit: 4000,
      rolldownOptions: { output: { codeSplitting } },
    },
  });
}

/** Builds one module for a page and answers its files by name; the module's own is `main.js`. */
export async function buildPageModule(file) {
  const { output } = await build({
    ...common,
    root,
    publicDir: false,
    build: {
      write: false,
      target: 'es2022',
      rolldownOptions: {
        input: { main: file },
        preserveEntrySignatures: 'strict',
        output: { entryFileNames: '[name].js' },
      },
    },
  });
  return Object.fromEntries(output.map(chunk => [chunk.fileName, chunk.code ?? chunk.source]));
}

/** The shipped client: a static folder. Answers the bundler's output. */
export const buildClient = (out, minify) => buildPage(root, './', join(out, 'client'), minify);

/** The developers' gallery, never part of the shipped build. */
const buildGallery = (out, minify) => buildPage(join(root, 'gallery'), '/gallery/', join(out, 'gallery'), minify);

/** Builds programs for Node.js: one file `<name>.mjs` for each entry. Packages stay where they are. */
const buildForNode = (outDir, input, sourcemap = false) =>
  build({
    ...common,
    root,
    publicDir: false,
    build: {
      ssr: true,
      sourcemap,
      outDir,
      emptyOutDir: true,
      target: 'node20',
      rolldownOptions: {
        // What a page fetches late, a program may well have from its start.
        checks: { ineffectiveDynamicImport: false },
        input,
        output: { entryFileNames: '[name].mjs', chunkFileNames: '[name]-[hash].mjs' },
      },
    },
  });

const buildServer = out => buildForNode(join(out, 'server'), { main: 'server/main.ts' });

const buildExplorer = out => buildForNode(join(out, 'explorer'), { main: 'tests/explore/main.ts' }, true);

const buildCareer = out => buildForNode(join(out, 'career'), { main: 'tests/career/main.ts' }, true);

export const buildBench = buildForNode;

/** What can be built, and what each is made from. */
const PARTS = {
  client: { make: buildClient, sources: ['src', 'index.html'] },
  gallery: { make: buildGallery, sources: ['src', 'gallery'] },
  server: { make: buildServer, sources: ['src', 'content', 'server'] },
  explorer: { make: buildExplorer, sources: ['src', 'content', 'server', 'tests'] },
  career: { make: buildCareer, sources: ['src', 'content', 'server', 'tests/career'] },
};

/** Changes whenever a file of the sources comes, goes or is written. */
function stampOf(sources) {
  const hash = createHash('sha1');
  const add = path => {
    const file = statSync(path);
    if (file.isDirectory()) for (const name of readdirSync(path)) add(join(path, name));
    else if (!path.endsWith('.test.ts')) hash.update(`${path} ${file.mtimeMs} ${file.size}\n`);
  };
  for (const source of [...sources, ...COMMON_SOURCES]) add(join(root, source));
  return hash.digest('hex');
}

/** Takes the last build of a part when nothing has changed since. */
async function providePart(name, out, minify) {
  const { make, sources } = PARTS[name];
  const builds = join(CACHE, 'builds', minify ? `${name}-minified` : name);
  const stamp = stampOf(sources);
  if (existsSync(join(builds, stamp))) return copyFolder(join(builds, stamp), join(out, name));
  await make(out, minify);
  keepBuild(join(out, name), builds, stamp);
}

/** Runs that begin together all come here with the same build: it appears whole or not at all, and the first one's stays. */
function keepBuild(build, builds, stamp) {
  const copy = `${build}-copy`;
  copyFolder(build, copy);
  mkdirSync(builds, { recursive: true });
  try {
    renameSync(copy, join(builds, stamp));
  } catch {
    // Another run was first, or a virus scanner on Windows still reads it. The copy goes with this run's folder.
    return;
  }
  for (const old of readdirSync(builds)) if (old !== stamp) removeFolder(join(builds, old));
}

/** Removes what processes that were killed could not. */
function removeLeftovers() {
  if (!existsSync(CACHE)) return;
  for (const name of readdirSync(CACHE)) {
    const pid = Number(/^(?:run|bench)-(\d+)$/.exec(name)?.[1]);
    if (pid && !isRunning(pid)) removeFolder(join(CACHE, name));
  }
}

function isRunning(pid) {
  try {
    process.kill(pid, 0);
    return true;
  } catch (error) {
    return error.code === 'EPERM';
  }
}

/**
 * Builds into a folder of this process's own, so that no other build changes a running game.
 * Lies inside the project, where the server finds its packages; removed when the process ends. Not minified, the client
 * says in its errors where they come from.
 */
export async function buildForRun(minify = true, parts = ['client', 'gallery', 'server']) {
  removeLeftovers();
  const out = join(CACHE, `run-${process.pid}`);
  mkdirSync(out, { recursive: true });
  process.on('exit', () => removeFolder(out));
  await Promise.all(parts.map(name => providePart(name, out, minify)));
  return out;
}
