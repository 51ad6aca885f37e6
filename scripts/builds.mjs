import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { build } from 'vite';
import { CONTENT_POLICY } from '../server/http/policy.mjs';
import { root } from './run.mjs';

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

function buildPage(pageRoot, base, outDir) {
  return build({
    ...common,
    root: pageRoot,
    base,
    publicDir: false,
    plugins: [policyMeta],
    build: { outDir, emptyOutDir: true, target: 'es2022', assetsInlineLimit: 0, modulePreload: { polyfill: false } },
  });
}

/** The shipped client: a static folder. Answers the bundler's output. */
export const buildClient = out => buildPage(root, './', join(out, 'client'));

/** The developers' gallery, never part of the shipped build. */
const buildGallery = out => buildPage(join(root, 'gallery'), '/gallery/', join(out, 'gallery'));

export const buildServer = out =>
  build({
    ...common,
    root,
    publicDir: false,
    build: {
      ssr: 'server/main.ts',
      outDir: join(out, 'server'),
      emptyOutDir: true,
      target: 'node20',
      rolldownOptions: { output: { entryFileNames: '[name].mjs', chunkFileNames: '[name]-[hash].mjs' } },
    },
  });

/** Builds everything that a running game needs below `out`: client, gallery and server. */
export async function buildAll(out) {
  await Promise.all([buildClient(out), buildGallery(out), buildServer(out)]);
}

/**
 * Builds into a folder of this process's own, so that no other build changes a running game.
 * Lies inside the project, where the server finds its packages; removed when the process ends.
 */
export async function buildForRun() {
  const out = join(root, '.cache', `run-${process.pid}`);
  mkdirSync(out, { recursive: true });
  process.on('exit', () => rmSync(out, { recursive: true, force: true }));
  await buildAll(out);
  return out;
}
