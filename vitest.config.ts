import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    projects: [
      { test: { name: 'unit', include: ['{src,content,server,scripts}/**/*.test.ts'], environment: 'node' } },
      { test: { name: 'play', include: ['tests/play/**/*.test.ts'], environment: 'node' } },
    ],
  },
});
