/*
 * Checks the content as a whole: that prefabs load, that pictures can be drawn and that the node
 * paths named in the contracts exist. Before the tests, each listed prefab is loaded and
 * instantiated once into a shared map, while engine errors and console warnings are gathered on
 * the side; the first three tests only read what that left behind. The catalogue test clears the
 * gathered warnings before it paints, so it has to run after the test that reads those of the
 * loading.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { Assets } from '../src/engine/assets/Assets';
import { UndrawnPictureMaker } from '../src/engine/assets/PictureMaker';
import '../src/engine/components';
import { onEngineError } from '../src/engine/errors';
import type { Prefab } from '../src/engine/prefab/Prefab';
import type { Node } from '../src/engine/scene/Node';
import { clubs, coaches, countries, equipment, items, players } from './catalogue';
import { allContracts } from './contracts';
import { contentSource } from './index';
import { hasIcon } from './paint/icon';
import { paint } from './paint/paint';
import { prefabModules } from './source/prefabBundle';

/** Every prefab of the game, made without a screen. */
const made = new Map<string, Node>();
/**
 * Errors are collected instead of stopping at the first, so a failed run lists them together.
 */
const faults: string[] = [];
/**
 * The spy still lets warnings through to the console. It is set while the module loads, ahead of
 * beforeAll, and so also hears what is logged while prefabs are made.
 */
const undrawn = vi.spyOn(console, 'warn');

beforeAll(async () => {
  // Screens' own components are registered by their features, which are not part of the content.
  onEngineError((where, error) => {
    if (!/is not registered/.test(String(error))) faults.push(`${where}: ${error}`);
  });
  const assets = new Assets(contentSource, new UndrawnPictureMaker());
  for (const module of prefabModules) {
    const bundle = await assets.loadBundle(`module-${module}-prefab`);
    const { assets: listed } = await contentSource.index(bundle.name);
    for (const path of Object.keys(listed).filter(path => listed[path] === 'prefab')) {
      // The key joins module and path, as in common/item/prefab_itemCasualDetail, which is the
      // form in which the contracts are looked up below.
      made.set(`${module}/${path}`, ((await bundle.load(path, 'prefab')) as Prefab).instantiate());
    }
  }
}, 60_000);

it('declares prefabs whose assets and nodes are all there', () => {
  expect(faults).toEqual([]);
  // Without this, an empty index would load nothing, report no faults and pass.
  expect(made.size).toBeGreaterThan(30);
});

it('draws every picture that a prefab names by a rule', () => {
  // Each call is recorded as a list of arguments, so flat gives single arguments to search. Other
  // warnings do not fail this test.
  expect(undrawn.mock.calls.flat().filter(line => /No rule draws/.test(String(line)))).toEqual([]);
});

it('has the nodes that code looks up', () => {
  // A prefab that was never made gives undefined here, so all its paths are reported as lacking
  // instead of being skipped.
  const missing = allContracts
    .flatMap(contracts => Object.entries(contracts))
    .flatMap(([module, prefabs]) =>
      Object.entries(prefabs).flatMap(([prefab, paths]) =>
        paths
          .filter(path => !made.get(`${module}/${prefab}`)?.find(path))
          .map(path => `${module}: ${prefab} lacks ${path}`),
      ),
    );
  expect(missing).toEqual([]);
});

it('lists no path that would be taken for the variant of another language', async () => {
  const listed = await Promise.all(
    prefabModules.flatMap(module => ['prefab', 'res'].map(kind => contentSource.index(`module-${module}-${kind}`))),
  );
  // The pattern matches anywhere in a path, so a name such as sprite_two would fail too.
  expect(listed.flatMap(({ assets }) => Object.keys(assets)).filter(path => /_(es|tw)/.test(path))).toEqual([]);
});

it('draws whatever the catalogue names, and names nobody twice', async () => {
  const people = [...players, ...coaches].map(({ name }) => name);
  // Players and coaches share one set, so a coach may not have a player's name either.
  expect(new Set(people).size).toBe(people.length);

  const icons = [...items.flatMap(({ icon }) => icon), ...clubs.map(({ symbol }) => symbol)];
  // A known name becomes an empty list and an unknown one a list of itself, so flattening leaves
  // just the unknown names.
  const unknown = await Promise.all(icons.map(async name => ((await hasIcon(name)) ? [] : [name])));
  expect(unknown.flat()).toEqual([]);

  undrawn.mockClear();
  // Players and coaches are only sampled, nine and three of them; the other kinds are painted in
  // full.
  const pictures = [
    ...items.map(({ pic }) => ['common', `texture/res/sprite_${pic}`]),
    ...equipment.map(({ pic }) => ['common', `texture/equip/${pic}`]),
    ...clubs.map(({ badge }) => ['common', `texture/team/${badge}`]),
    ...countries.map(({ code }) => ['common', `texture/country/${code}`]),
    ...players.slice(0, 9).map(({ pic }) => ['playerrolefull', `textures/player_full/sprite_portrait_full_${pic}`]),
    ...coaches.slice(0, 3).map(({ pic }) => ['coachhalf', `sprite_portrait_half_${pic}`]),
  ] as [string, string][];
  // The width has to begin with a digit, so a size that came out as NaN fails.
  for (const [module, path] of pictures) expect(await paint(module, path)).toMatch(/^<svg [^>]*width="\d/);
  expect(undrawn).not.toHaveBeenCalled();
});

it('gives the same file for a path with and without its ending, and refuses what is not there', async () => {
  const read = (path: string) => contentSource.read('module-common-res', path, 'picture');
  expect(await read('texture/btn/sprite_btn1/spriteFrame')).toEqual(await read('texture/btn/sprite_btn1'));
  await expect(contentSource.index('module-nothing-prefab')).rejects.toThrow('no bundle');
  await expect(contentSource.read('module-common-prefab', 'nothing', 'prefab')).rejects.toThrow('no prefab');
});
