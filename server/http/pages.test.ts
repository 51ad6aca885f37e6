import { expect, it } from 'vitest';
import { answerPage } from './pages';

it.each([
  ['pages.ts', 200],
  ['../../package.json', 404],
  ['%2f..%2f..%2fpackage.json', 404],
  ['..%5c..%5cpackage.json', 404],
])('answers %s with %i, and nothing outside its folder', async (path, status) => {
  expect((await answerPage('server/http', path)).status).toBe(status);
});
