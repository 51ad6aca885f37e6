/*
 * Checks how bundles load, share and release assets, and how prefabs turn into nodes. `files`
 * holds the content of the bundles under "bundle/path", and `assets` builds a fresh loader over it
 * together with a list of the paths read, which proves that a file was read just once. Assets
 * start with no users, so `addRef().decRef()` is enough to release one.
 */
import { expect, it, vi } from 'vitest';
import { onEngineError } from '../errors';
import type { SkeletonAsset } from '../motion/skeleton/SkeletonAsset';
import { Prefab } from '../prefab/Prefab';
import type { AssetKind, NodeData } from '../prefab/PrefabData';
import { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { registerComponent } from '../scene/registry';
import { Assets } from './Assets';
import type { BundleSource } from './BundleSource';
import type { Picture } from './Picture';
import { UndrawnPictureMaker } from './PictureMaker';

/**
 * Has one field for each kind of reference that prefab data can hold: an asset, a node and a
 * component.
 */
class Holder extends Component {
  picture: Picture | null = null;
  target: Node | null = null;
  other: Holder | null = null;
}
// Prefab data finds the class by this string. "Nobody" is left unregistered on purpose, to be
// reported.
registerComponent('Holder', Holder);

/**
 * References run both ways: `target` leads down to b, and the `other` of b leads up to the card's
 * first holder. The setting `colour` is no field of the class.
 */
const root: NodeData = {
  name: 'prefab_card',
  width: 140,
  components: [
    { type: 'Holder', picture: { $asset: 'picture', bundle: 'res', path: 'coin' }, target: { $node: 'a/b' } },
    { type: 'Nobody' },
    { type: 'Holder', colour: 1 },
  ],
  children: [
    {
      name: 'a',
      children: [{ name: 'b', components: [{ type: 'Holder', other: { $node: '', component: 'Holder' } }] }],
    },
  ],
};
/**
 * The path starts at the root of the prefab, not at the row. A copy of the row alone has no
 * list/row above its tick, so the reference must be led to the copy's own child.
 */
const row: NodeData = {
  name: 'row',
  components: [{ type: 'Holder', target: { $node: 'list/row/tick' } }],
  children: [{ name: 'tick' }],
};
/**
 * The picture is 40 wide and 30 high. The figure cuts its head from x 0 to 20 and its hand from x
 * 20 to 30, so both slots share one file.
 */
const files: Record<string, string> = {
  'rows/card': JSON.stringify({ root: { name: 'prefab_rows', children: [{ name: 'list', children: [row] }] } }),
  'prefabs/card': JSON.stringify({ root }),
  'res/figure': JSON.stringify({
    bones: [{ name: 'root', parent: -1, x: 0, y: 0 }],
    slots: ['#head', '#hand'].map(piece => ({ name: piece, bone: 0, x: 0, y: 0, picture: `coin${piece}` })),
    skins: {},
    pieces: { head: [0, 0, 20, 30], hand: [20, 0, 10, 10] },
    rate: 10,
    clips: [],
    animations: {},
  }),
  'res/coin': '<svg width="40" height="30" data-slice="1 2 3 4"></svg>',
};

function assets(): { assets: Assets; reads: string[] } {
  const reads: string[] = [];
  const source: BundleSource = {
    index: async () => ({ dependencies: [], assets: { card: 'prefab', coin: 'picture' } as Record<string, AssetKind> }),
    read: async (bundle, path) => {
      // Noted before the lookup, so a read that fails is listed too. The bundle's name is left
      // out.
      reads.push(path);
      const file = files[`${bundle}/${path}`];
      if (!file) throw new Error('missing');
      return new TextEncoder().encode(file);
    },
  };
  return { assets: new Assets(source, new UndrawnPictureMaker()), reads };
}

it('copies a template that stands in a screen, and a copy, with references that lead to the new one', async () => {
  const told = vi.fn();
  onEngineError(told);
  const { assets: all } = assets();
  const prefab = (await (await all.loadBundle('rows')).load('card', 'prefab')) as Prefab;
  const screen = prefab.instantiate();
  const row = Prefab.copyOf(screen.find('list/row')!);
  // The second is a copy of a copy, which has never stood in a screen itself.
  const rows = [row, Prefab.copyOf(row)];
  expect(rows.map(row => row.get(Holder)!.target)).toEqual(rows.map(row => row.find('tick')));
  expect(Prefab.copyOf(row.find('tick')!).name).toBe('tick');
  expect(Prefab.copyOf(screen).find('list/row')).toBeDefined();
  expect(told).not.toHaveBeenCalled();
  // This node was added by hand and comes from no prefab, so it can't be copied; the error has to
  // name it.
  expect(() => Prefab.copyOf(screen.addChild(new Node('stray')))).toThrow('stray');
});

it('makes instances of a prefab with its pictures and references, and tells of unknown components and settings', async () => {
  const told = vi.fn();
  onEngineError(told);
  const { assets: all } = assets();
  const prefab = (await (await all.loadBundle('prefabs')).load('card', 'prefab')) as Prefab;
  const card = prefab.instantiate();
  expect(card.name).toBe('prefab_card');
  const holder = card.get(Holder)!;
  expect(holder.picture).toMatchObject({ width: 40, height: 30, border: { left: 1, bottom: 4 } });
  expect(holder.target).toBe(card.find('a/b'));
  expect(card.find('a/b')!.get(Holder)!.other).toBe(holder);
  // The error is the second value of each report. Both problems are told in the order of the data,
  // and the card is made all the same.
  const messages = told.mock.calls.map(([, error]) => error.message);
  expect(messages).toEqual([expect.stringContaining('"Nobody"'), expect.stringContaining('"colour"')]);
});

it('loads once for many, also by the name of the picture inside, and releases with the last user', async () => {
  const { assets: all, reads } = assets();
  const bundle = await all.loadBundle('res');
  // The second load starts before the first has ended and must join it, so coin is read once.
  const [a, b] = await Promise.all([bundle.load('coin', 'picture'), bundle.load('coin/spriteFrame', 'picture')]);
  expect(a).toBe(b);
  expect(reads).toEqual(['coin']);
  // Two users: the first `decRef` leaves 1 and the picture stays, the second leaves 0 and the
  // bundle lets it go.
  a!.addRef().addRef();
  a!.decRef();
  expect(a!.isValid).toBe(true);
  a!.decRef();
  expect(a!.isValid).toBe(false);
  expect(bundle.get('coin', 'picture')).toBeUndefined();
  await expect(bundle.load('nothing', 'picture')).rejects.toThrow('missing');
  // A released asset is not revived: loading the same path again makes a new one.
  await expect(bundle.load('coin', 'picture')).resolves.not.toBe(a);
});

it('cuts the pieces of a figure out of one picture, which goes with the last of them', async () => {
  const { assets: all, reads } = assets();
  const bundle = await all.loadBundle('res');
  const figure = (await bundle.load('figure', 'skeleton')) as SkeletonAsset;
  // Two slots name pieces of coin, yet the file is read only once.
  expect(reads).toEqual(['figure', 'coin']);
  expect(figure.picture('coin#hand')!.texture.frame).toMatchObject({ x: 20, y: 0, width: 10, height: 10 });
  const sheet = bundle.get('coin', 'picture')!;
  // The count goes from 0 to 1 and back, which releases the figure. The lookup above added no
  // user, so the shared picture goes too.
  figure.addRef().decRef();
  expect([sheet.isValid, bundle.get('coin', 'picture')]).toEqual([false, undefined]);
});

it('keeps the pictures of a released prefab until its last instance has gone', async () => {
  const { assets: all } = assets();
  const prefab = (await (await all.loadBundle('prefabs')).load('card', 'prefab')) as Prefab;
  const cards = [prefab.instantiate(), prefab.instantiate()];
  const picture = cards[0]!.get(Holder)!.picture!;
  // Releases the prefab while two instances stand. They keep the picture alive themselves, so it
  // may go only after both are destroyed.
  prefab.addRef().decRef();
  expect(prefab.isValid).toBe(false);
  cards[0]!.destroy();
  expect(picture.isValid).toBe(true);
  cards[1]!.destroy();
  expect(picture.isValid).toBe(false);
});
