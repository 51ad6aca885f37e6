import { beforeEach, expect, it } from 'vitest';
import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import { director } from '../../engine/scene/Director';
import { Node } from '../../engine/scene/Node';
import { core } from '../core';
import { loadsDone, startAssets } from '../testing/startAssets';
import { ViewUtil } from './ViewUtil';

const slide = { tracks: [{ property: 'x', keys: [0, 0.2].map(time => ({ time, value: time })) }] };

beforeEach(() => {
  startAssets({
    ui: {
      files: {
        'prefab:card': { root: { name: 'card' } },
        'clip:idle': { ...slide, loop: true },
        'clip:wave': slide,
        'clip:jump': slide,
      },
    },
  });
});

it('finds nodes by name, the last of several', () => {
  const root = new Node('root');
  const first = root.addChild(new Node('btn'));
  const spaced = first.addChild(new Node('btn ok'));
  const last = spaced.addChild(new Node('btn'));
  const map = ViewUtil.nodeTreeInfoLite(root, new Map([['old', root]]));
  expect([...map]).toEqual([
    ['old', root],
    ['btn', last],
  ]);
  expect(ViewUtil.findNodes(/^btn/, root)).toEqual([first, spaced, last]);
});

it.each([
  [200, 100, 100, 100, 100, 50],
  [50, 50, 100, 200, 100, 100],
  [3, 2, 10, 10, 10, 6],
  [39, 39, 90, 90, 90, 90],
])('fits %d x %d into %d x %d', (width, height, maxWidth, maxHeight, fitWidth, fitHeight) => {
  expect(ViewUtil.uniformScale(width, height, maxWidth, maxHeight)).toEqual({ width: fitWidth, height: fitHeight });
});

it('makes nodes of prefabs, and none of a missing one', async () => {
  expect(() => ViewUtil.createPrefabNode('card', 'ui')).toThrow('not loaded');
  expect((await ViewUtil.createPrefabNodeAsync('card', 'ui'))?.name).toBe('card');
  expect(ViewUtil.createPrefabNode('card', 'ui').name).toBe('card');
  expect(await ViewUtil.createPrefabNodeAsync('missing', 'ui')).toBeNull();
});

it('goes back to the default clip, if there is one, when another has ended', async () => {
  core.loader.preloadDir({ bundle: 'ui', path: '', type: 'clip' });
  await loadsDone();
  const play = (node: Node, clip: string, asDefault?: boolean) =>
    ViewUtil.addNodeAnimation(clip, node, 'ui', true, asDefault);
  const run = () => {
    for (let i = 0; i < 4; i++) director.step(0.1);
  };
  const [plain, idling] = [new Node(), new Node()];
  for (const node of [plain, idling]) node.parent = director.scene;
  const isPlaying = (node: Node, clip?: string) => node.get(ClipPlayer)!.isPlaying(clip);
  play(idling, 'idle', true);
  for (const node of [plain, idling]) {
    play(node, 'wave');
    play(node, 'jump');
    expect(isPlaying(node, 'jump')).toBe(true);
  }
  run();
  expect([isPlaying(plain), isPlaying(idling, 'idle')]).toEqual([false, true]);
});
