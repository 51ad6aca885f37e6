import { beforeEach, expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { startAssets } from '../../core/testing/startAssets';
import '../../engine/components';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import type { ClipData } from '../../engine/prefab/ClipData';
import type { AssetRef, NodeData } from '../../engine/prefab/PrefabData';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import './index';
import { EffectSingleCase } from './EffectSingleCase';
import { FlashSprite } from './FlashSprite';

vi.spyOn(Logger, 'info').mockImplementation(() => {});

const bundle = 'effects';
const clip = (path: string): AssetRef => ({ $asset: 'clip', bundle, path });
const lasting = (seconds: number): ClipData => ({ duration: seconds, tracks: [] });
const playing = (name: string): NodeData => ({ name, components: [{ type: 'ClipPlayer', clips: [clip(name)] }] });

const files = {
  'clip:short': lasting(0.5),
  'clip:long': lasting(1.2),
  'prefab:clips': { root: { name: 'clips', children: [playing('short'), playing('long')] } },
  'prefab:still': { root: { name: 'still' } },
  'prefab:figure': { root: { name: 'figure', components: [{ type: 'Skeleton' }] } },
  'prefab:delayed': { root: { name: 'delayed', components: [{ type: 'EffectDelayRelease', delay: 1 }] } },
};

const effects = () => EffectSingleCase.instance;
const parent = new Node('parent');

beforeEach(() => {
  const keepOn = core.message;
  startAssets({ [bundle]: { files } });
  // The pool listens for the whole run.
  if (keepOn) core.message = keepOn;
  director.scene.addChild(parent);
});

function pass(seconds: number): void {
  for (let i = 0; i < Math.round(seconds * 20); i++) director.step(0.05);
}

it.each([
  ['clips', 1.2],
  ['still', 0.05],
  ['figure', 1],
  ['delayed', 1],
])('takes the effect "%s" back after %d s, each time', async (path, seconds) => {
  const options = { isPlayFinishedRelease: path !== 'delayed', pos: { x: 3, y: 4 } };
  const effect = (await effects().loadAndShow(path, bundle, parent, options))!;
  expect(effect.position).toEqual({ x: 3, y: 4 });
  for (let round = 0; round < 2; round++) {
    pass(seconds - 0.05);
    expect(effect.parent).toBe(parent);
    pass(0.15);
    expect(effect.parent).toBeNull();
    expect(effects().show(path, bundle, parent)).toBe(effect);
  }
  effects().put(effect);
  effects().release();
  expect(effect.isValid).toBe(false);
});

it('says when an effect is not to be had, and survives the end of a scene', async () => {
  expect(await effects().loadAndShow('nothing', bundle)).toBeNull();
  const first = (await effects().loadAndShow('clips', bundle, parent))!;
  first.destroy();
  effects().speed = 2;
  const second = effects().show('clips', bundle, parent);
  expect(second).not.toBe(first);
  expect(second.getAllBelow(ClipPlayer)[1]!.state()!.speed).toBe(2);
  effects().speed = 1;
  effects().put(new Node('foreign'));
  effects().clear();
  expect(second.parent).toBe(parent);
  effects().put(second);
  expect(second.isValid).toBe(false);
});

it('flashes once and stays as it was', () => {
  const node = parent.addChild(new Node());
  const sprite = node.add(Sprite);
  const flash = node.add(FlashSprite);
  flash.clickFlash();
  pass(0.25);
  expect(sprite.color).not.toBe(0xffffff);
  pass(0.25);
  expect(sprite.color).toBe(0xffffff);
});
