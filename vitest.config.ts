import { resolve } from 'node:path';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

/** What a glob finds is part of a module, but not of its text: such modules are transformed anew in each run. */
const freshGlobs: Plugin = {
  name: 'fresh-globs',
  configureVitest: ({ experimental_defineCacheKeyGenerator }) =>
    experimental_defineCacheKeyGenerator(({ sourceCode }) => (sourceCode.includes('import.meta.glob') ? false : null)),
};

export default defineConfig({
  plugins: [freshGlobs],
  // The drawing library as one file loads several times as fast as its seven hundred modules.
  resolve: {
    alias: [{ find: /^pixi\.js(\/unsafe-eval)?$/, replacement: resolve('node_modules/pixi.js/dist/pixi.mjs') }],
  },
  test: {
    silent: 'passed-only',
    // Only what hangs runs into these: a busy machine takes several times as long as a free one.
    testTimeout: 60_000,
    hookTimeout: 120_000,
    // Most of a run would be spent on transforming the same files again.
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/vitest' },
    projects: [
      { extends: true, test: { name: 'unit', include: ['{src,content,server,scripts}/**/*.test.ts'] } },
      { extends: true, test: { name: 'play', include: ['tests/{play,explore,career}/**/*.test.ts'] } },
      { extends: true, test: { name: 'docs', include: ['tests/docs/**/*.test.ts'], testTimeout: 180_000 } },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          testTimeout: 180_000,
          globalSetup: ['tests/browser/setup.ts'],
          // With kept files, the first error that is made while the game is built ends the setup.
          experimental: { fsModuleCache: false },
        },
      },
    ],
  },
});
