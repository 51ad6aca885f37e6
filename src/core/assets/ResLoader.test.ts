import { beforeEach, expect, it, vi } from 'vitest';
import type { Asset } from '../../engine/assets/Asset';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Node } from '../../engine/scene/Node';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { loadsDone, startAssets } from '../testing/startAssets';
import { AssetTrace } from './AssetTrace';
import { ResLoader } from './ResLoader';

vi.spyOn(Logger, 'warn').mockImplementation(() => {});
const info = vi.spyOn(Logger, 'info').mockImplementation(() => {});

let loader: ResLoader;
let sprite: Sprite;

function wait(seconds: number): void {
  for (let step = 0; step < seconds * 30; step++) core.scheduler.update(1 / 30);
}

beforeEach(() => {
  const svg = '<svg width="10" height="10"></svg>';
  startAssets({
    'module-bag-res': { files: { 'picture:a': svg, 'picture:b': svg } },
    'module-shop-res': { files: { 'picture:a': svg } },
  });
  loader = new ResLoader('test');
  sprite = new Node('icon').add(Sprite);
});

it('shows the picture asked for last, whichever comes when and from wherever', async () => {
  const replaced = vi.fn();
  loader.setSpriteFrame('a', sprite, 'bag');
  expect(sprite.node.active).toBe(false);
  await loadsDone();
  expect(sprite.node.active).toBe(true);
  loader.setSpriteFrame('b', sprite, 'bag', true, undefined, null, replaced);
  loader.setSpriteFrame('a', sprite, 'bag');
  expect([sprite.picture?.name, sprite.node.active]).toEqual(['a', true]);
  await loadsDone();
  expect(sprite.picture?.name).toBe('a');
  expect(replaced).toHaveBeenCalledTimes(1);
  new ResLoader('other').setSpriteFrame('a', sprite, 'shop');
  loader.setSpriteFrame('b', sprite, 'bag');
  await loadsDone();
  expect(sprite.picture).toMatchObject({ name: 'b', bundle: 'module-bag-res' });
});

it('shows a node that was hidden for a picture that another one has replaced', async () => {
  loader.setSpriteFrame('a', sprite, 'bag');
  loader.setSpriteFrame('b', sprite, 'bag', false);
  await loadsDone();
  expect([sprite.picture?.name, sprite.node.active]).toEqual(['b', true]);
});

it('tells of a failure, and leaves the hidden node hidden', async () => {
  const [done, failed] = [vi.fn(), vi.fn()];
  loader.setSpriteFrame('nothing', sprite, 'bag', true, done, null, failed);
  loader.setSpriteFrame('a', null, 'bag', true, done, null, failed);
  loader.loadAsset('nothing', 'bag', 'json', done, null, failed);
  await loadsDone();
  expect(failed).toHaveBeenCalledTimes(3);
  expect(done).not.toHaveBeenCalled();
  expect(sprite.node.active).toBe(false);
});

it('keeps its assets until a moment after its end', async () => {
  let picture!: Asset;
  loader.loadTex2D('a', 'bag', asset => {
    picture = asset;
  });
  await loadsDone();
  const again = vi.fn();
  loader.loadTex2D('a', 'bag', again);
  expect(again).toHaveBeenCalledWith(picture);
  loader.destroy();
  wait(0.4);
  expect([picture.isValid, picture.refCount]).toEqual([true, 1]);
  wait(0.2);
  expect(picture.isValid).toBe(false);
});

it('gives back what comes after the end of its owner or of itself', async () => {
  const delivered = vi.fn();
  loader.loadTex2D('a', 'bag', delivered, sprite.node);
  sprite.node.destroy();
  loader.loadTex2D('b', 'bag', delivered);
  loader.destroy();
  await loadsDone();
  expect(delivered).not.toHaveBeenCalled();
  expect(core.loader.getBundle('module-bag-res')?.held()).toEqual([]);
});

it('gives an asset to all who wait for it, though the first has no more use for it', async () => {
  const delivered = vi.fn((picture: Asset) => expect(picture.isValid).toBe(true));
  loader.loadTex2D('a', 'bag', delivered, sprite.node);
  for (const name of ['second', 'third']) new ResLoader(name).loadTex2D('a', 'bag', delivered);
  sprite.node.destroy();
  await loadsDone();
  expect(delivered).toHaveBeenCalledTimes(2);
});

it('reports an asset that others still hold at growing distances', async () => {
  loader.loadTex2D('a', 'bag', asset => asset.addRef());
  await loadsDone();
  AssetTrace.enableTrace(true);
  loader.destroy(0);
  const reports: number[] = [];
  info.mockImplementation((_line, event) => event === 'monitor' && void reports.push(check));
  let check = 0;
  wait(1 / 30);
  for (check = 1; check <= 30; check++) wait(1);
  expect(reports).toEqual([1, 4, 9, 16, 25]);
  AssetTrace.enableTrace(false);
});
