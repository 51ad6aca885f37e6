import { beforeEach, expect, it, vi } from 'vitest';
import type { VirtualClock } from '../../engine/platform/VirtualClock';
import { core } from '../core';
import { Logger } from '../log/Logger';
import type { MemoryBundles } from '../testing/memoryBundles';
import { loadsDone, startAssets } from '../testing/startAssets';
import { AssetBundleUtil } from './AssetBundleUtil';
import { codeBundles } from './codeBundles';
import { LoaderUtil } from './LoaderUtil';
import { PreloadLoader } from './PreloadLoader';

let source: MemoryBundles;
let clock: VirtualClock;
const warn = vi.spyOn(Logger, 'warn').mockImplementation(() => {});
vi.spyOn(console, 'log').mockImplementation(() => {});

beforeEach(() => {
  warn.mockClear();
  ({ source, clock } = startAssets({
    resources: { files: { 'json:numbers': [1, 2] } },
    needy: { dependencies: ['resources', 'gone'], files: { 'text:a/one': '1', 'text:a/two': '2', 'text:b': '3' } },
    'module-bag-prefab': { files: { 'prefab:bag': { root: { name: 'bag' } }, 'prefab:broken': '{' } },
  }));
});

it('gives assets to those who ask rightly, and null to all others', async () => {
  const done = vi.fn();
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const ask = (request: { bundle?: string; path?: string }) =>
    core.loader.load({ type: 'json', ...request, onComplete: asset => done(asset?.value ?? null) });
  ask({ path: 'numbers' });
  ask({ path: 'numbers', bundle: 'unknown' });
  expect(done).not.toHaveBeenCalled();
  await loadsDone();
  expect(warn).not.toHaveBeenCalled();
  ask({ path: 'numbers', bundle: 'nowhere' });
  ask({ path: 'nothing' });
  ask({});
  await loadsDone();
  expect(done.mock.calls.flat()).toEqual([null, [1, 2], null, null, null]);
  expect(warn.mock.calls.map(call => call[0])).toEqual(['{} fail. path is empty', '{} "{}" fail. {}']);
  expect(error).toHaveBeenCalledOnce();
});

it('loads a bundle once for all who wait, with what it needs, also across a change of scene', async () => {
  const order: string[] = [];
  AssetBundleUtil.loadAssetBundle('needy', bundle => order.push(`first ${bundle?.name}`));
  AssetBundleUtil.loadAssetBundle('needy', bundle => order.push(`second ${bundle?.name}`));
  core.message.clear();
  expect(order).toEqual([]);
  await loadsDone();
  AssetBundleUtil.loadAssetBundle('needy', () => order.push('at once'));
  expect(order).toEqual(['first needy', 'second needy', 'at once']);
  expect(source.reads).toEqual(['needy', 'resources', 'gone']);
});

it('asks again for a bundle that could not be loaded', async () => {
  const answers: unknown[] = [];
  for (let i = 0; i < 2; i++) {
    AssetBundleUtil.loadAssetBundle('nowhere', bundle => answers.push(bundle));
    await loadsDone();
  }
  expect(answers).toEqual([null, null]);
  expect(source.reads).toEqual(['nowhere', 'nowhere']);
});

it('runs the code of a module when its code bundle is loaded', async () => {
  const code = vi.fn(async () => ({}));
  codeBundles.set('module-bag-native', code);
  const names: unknown[] = [];
  for (const module of ['bag', 'plain']) LoaderUtil.loadScriptBundle(module, bundle => names.push(bundle?.name));
  await loadsDone();
  expect(code).toHaveBeenCalledTimes(1);
  expect(names).toEqual(['module-bag-native', 'module-plain-native']);
  expect(source.reads).toEqual([]);
});

it('loads everything below a directory, or in the whole bundle', async () => {
  const counts: unknown[] = [];
  const onComplete = (assets: unknown[] | null) => counts.push(assets?.length);
  core.loader.loadDir({ bundle: 'needy', path: 'a', onComplete });
  core.loader.preloadDir({ bundle: 'needy', path: '', onComplete });
  core.loader.loadDir({ bundle: 'needy', path: '', onComplete });
  await loadsDone();
  expect(counts.sort()).toEqual([2, 3, undefined]);
});

it('preloads step by step, and only where that is switched on', async () => {
  const done = vi.fn();
  const steps = new PreloadLoader();
  steps.preloadPrefab('broken', 'bag');
  steps.preloadPrefab('bag', 'bag');
  steps.start();
  await loadsDone();
  clock.advance(100);
  await loadsDone();
  expect(source.reads).toEqual(['module-bag-prefab', 'module-bag-prefab/broken', 'module-bag-prefab/bag']);
  LoaderUtil.init();
  LoaderUtil.preloadRes('coin', 'bag', done);
  expect(done).toHaveBeenCalledTimes(1);
  LoaderUtil.isEnablePreload = true;
});
