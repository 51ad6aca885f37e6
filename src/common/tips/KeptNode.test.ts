import { expect, it, vi } from 'vitest';
import { ResLoader } from '../../core/assets/ResLoader';
import { core } from '../../core/core';
import { loadsDone, startAssets } from '../../core/testing/startAssets';
import { LayerName } from '../../core/view/Layer';
import { Node } from '../../engine/scene/Node';
import { KeptNode } from './KeptNode';

it('shows nothing of what was asked for before its scene ended, and makes one node for the rest', async () => {
  startAssets({ 'module-common-prefab': { files: { 'prefab:box': { root: { name: 'box' } } } } });
  const layer = new Node('layer');
  Object.assign(core.uiMgr, { addNodeToLayer: (node: Node) => layer.addChild(node) });
  const kept = new KeptNode(new ResLoader('test'), 'box', LayerName.Notify);
  const [late, wanted] = [vi.fn(), vi.fn()];
  kept.use(late);
  kept.destroy();
  kept.use(wanted);
  await loadsDone();
  expect([late.mock.calls.length, wanted.mock.calls.length, layer.children.length]).toEqual([0, 1, 1]);
});
