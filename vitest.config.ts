import { defineConfig } from 'vitest/config';

/** Only what hangs runs into these: a busy machine takes several times as long as a free one. */
const patience = { testTimeout: 60_000, hookTimeout: 120_000 };

export default defineConfig({
  test: {
    silent: 'passed-only',
    projects: [
      { test: { name: 'unit', include: ['{src,content,server,scripts}/**/*.test.ts'], ...patience } },
      { test: { name: 'play', include: ['tests/play/**/*.test.ts'], ...patience } },
      {
        test: {
          name: 'browser',
          include: ['tests/browser/**/*.test.ts'],
          globalSetup: ['tests/browser/setup.ts'],
          ...patience,
        },
      },
    ],
  },
});
