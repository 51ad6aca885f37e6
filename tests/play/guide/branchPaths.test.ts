import { expect, it } from 'vitest';
import { contentSource } from '../../../content';
import { prefabModules } from '../../../content/source/prefabBundle';
import { placeOf } from '../../../src/common/guide/matching';
import { Assets } from '../../../src/engine/assets/Assets';
import { UndrawnPictureMaker } from '../../../src/engine/assets/PictureMaker';
import { onEngineError } from '../../../src/engine/errors';
import type { Prefab } from '../../../src/engine/prefab/Prefab';
import type { Node } from '../../../src/engine/scene/Node';
import { BranchGuides } from '../../../src/guide/branch/BranchGuides';
import { GuideData } from '../../../src/guide/main/tables/GuideData';
import { GuideDataType1 } from '../../../src/guide/main/tables/GuideDataType1';

/** Cells of lists, and the players on the editor's pitch. */
const MADE_AT_RUN_TIME = /(?<=view\/content)\/.*|\/blue_\d.*/;

async function allPrefabs(): Promise<Node[]> {
  const assets = new Assets(contentSource, new UndrawnPictureMaker());
  const roots: Node[] = [];
  for (const module of prefabModules) {
    const bundle = await assets.loadBundle(`module-${module}-prefab`);
    const { assets: listed } = await contentSource.index(bundle.name);
    for (const path of Object.keys(listed).filter(path => listed[path] === 'prefab'))
      roots.push(((await bundle.load(path, 'prefab')) as Prefab).instantiate());
  }
  return roots;
}

const tables = [...BranchGuides.map, ...Object.values(GuideData.map), ...Object.values(GuideDataType1.map)];

it('jumps only to steps of the same table', () => {
  const lost = tables.flatMap(({ steps }) =>
    steps
      .flatMap(({ check, excuteCheck }) => [check, excuteCheck])
      .flatMap(check => [check?.arg, ...(check?.conditions ?? []).map(entry => entry?.arg)])
      .flatMap(arg => arg?.jump2Step ?? [])
      .filter(step => !steps[placeOf(steps, step)]),
  );
  expect(lost).toEqual([]);
});

it('has every node that a guide points at, down to the cells of lists', { timeout: 60_000 }, async () => {
  // Screens' own components are not registered here.
  onEngineError(() => {});
  const roots = await allPrefabs();
  /** A prefab may be put into another. */
  const exists = (node: Node | undefined, [name, ...rest]: string[]): boolean =>
    !name || [node?.find(name), ...roots.filter(root => root.name === name)].some(next => next && exists(next, rest));
  const paths = tables.flatMap(({ steps }) => steps.flatMap(step => (step.actionArg as { ui?: string })?.ui ?? []));
  const belowLayer = (path: string) => path.replace(MADE_AT_RUN_TIME, '').split('/').slice(4);
  expect([...new Set(paths)].filter(path => !exists(undefined, belowLayer(path))).join('\n')).toBe('');
});
