import { beforeEach, expect, it, vi } from 'vitest';
import { Logger } from '../log/Logger';
import { loadsDone, startAssets } from '../testing/startAssets';
import { getText, LanguageMgr } from './LanguageMgr';

const quiet = [vi.spyOn(console, 'error'), vi.spyOn(console, 'warn'), vi.spyOn(Logger, 'warn')];
for (const spy of quiet) spy.mockImplementation(() => {});

beforeEach(() => {
  LanguageMgr.table = null;
});

it('gives texts once the table is loaded, and empty ones for what is missing', async () => {
  startAssets({ 'module-common-res': { files: { 'json:language/language_zh': { score: '{}:{}', empty: '' } } } });
  const done = vi.fn();
  LanguageMgr.loadTextJson(done);
  expect(getText('score', 3, 5)).toBe('');
  await loadsDone();
  expect(done).toHaveBeenCalledTimes(1);
  expect([getText('score', 3, 5), getText('score'), getText('empty'), getText('none')]).toEqual([
    '3:5',
    '{}:{}',
    '',
    '',
  ]);
});

it('tells when there is no table', async () => {
  startAssets({});
  const [done, failed] = [vi.fn(), vi.fn()];
  LanguageMgr.loadTextJson(done, failed);
  await loadsDone();
  expect([done.mock.calls.length, failed.mock.calls.length]).toEqual([0, 1]);
});
