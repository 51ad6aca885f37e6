/*
 * Checks the finished puppet skeleton against what relies on it: bone paths, slot names for
 * clothing, clip lengths and pictures that can be painted. Names are written out here by hand, so
 * renaming a bone or slot fails a test.
 */
import { expect, it } from 'vitest';
import { paint } from '../paint/paint';
import { type BodyName, bodies } from './bodies';
import { puppetSkeleton } from './puppetSkeleton';
import { bones } from './rig';

const paths = bones.map(({ name }) => name);
// Relies on parents standing before their children in `bones`, since the parent's entry must
// already be a full path.
bones.forEach(({ name, parent }, i) => {
  if (parent >= 0) paths[i] = `${paths[parent]}/${name}`;
});

/** Places that nodes of the game follow. */
it.each([
  'root/bone/kudang/qugan/hold_back',
  'root/bone/kudang/qugan/qugan2/chibang',
  'root/bone/kudang/qugan/qugan2/tou',
  'root/bone/kudang/qugan/qugan2/tou/box',
  'root/bone/kudang/qugan/qugan2/zuodabi/zuobi/zuoshou/icms',
  'root/bone/che/qi/zi',
])('has the bone %s', path => expect(paths).toContain(path));

/** What is put on figures, by body. */
it.each<[BodyName, string]>([
  [
    'avatar',
    'faxing mian tou zuodabi_a youxiaxiu_a qugan_a youxiu_a qunzi_a kudang_a youjiao_a zuojiao_a zuodatui_a youdatui_a ' +
      'youdabi youxiaobi youshou zuoshangbi zuobi zuoshou youxiaotui zuoxiaotui zuoshou3 ' +
      'che che/che2 che/cl11 che/cl12 che/cl21 che/cl22 che/zuo',
  ],
  ['longSleeves', 'kudang qugan youdatui youjiao youxiaotui youxiu zuodabi zuodatui zuojiao zuoxiaotui'],
  ['shortSleeves', 'kudang qugan youdatui youjiao youxiu zuodabi zuodatui zuojiao'],
  ['player', 'dangbu qugan youdatui youyixiu zuodatui zuoyixiu'],
  ['keeper', 'zuowoquan1 zuowoquan2 zuozhangkai2 youwoquan1 youwoquan2 youzhangkai1 youzhangkai2'],
])('lets every piece of clothing find its slot on the body %s', (body, slots) => {
  const names = puppetSkeleton(body).slots.map(slot => slot.name);
  // Comparing the missing names with an empty list makes a failure show which ones they are.
  expect(slots.split(' ').filter(slot => !names.includes(slot))).toEqual([]);
  expect(new Set(names).size).toBe(names.length);
});

it('gives every animation a clip with as many frames as it says', () => {
  const { animations, clips, rate } = puppetSkeleton('player');
  for (const [name, at] of Object.entries(animations)) {
    const clip = clips[at];
    expect(clip, name).toBeDefined();
    // Frames divided by rate are seconds: 2.9 passes, 3 does not.
    expect(clip!.frames / rate, name).toBeLessThan(3);
    for (const values of Object.values(clip!.bones).flatMap(moves => Object.values(moves) as number[][])) {
      // A row holds either one value or one for each frame and the end, so 30 frames allow 1 or
      // 31.
      expect([1, clip!.frames + 1], name).toContain(values.length);
      expect(values.every(Number.isFinite), name).toBe(true);
    }
  }
});

it('can draw whatever its bodies wear', async () => {
  for (const body of Object.keys(bodies) as BodyName[]) {
    const { slots, skins, pieces } = puppetSkeleton(body);
    // One number, 7, stands in for the star. Bodies without such skins add nothing.
    const worn = Object.values(skins['tou/*'] ?? {}).map(path => path.replace('*', '7'));
    // Slots without a picture yield an empty list, which `flatMap` drops.
    for (const path of [...worn, ...slots.flatMap(slot => slot.picture ?? [])]) {
      // A path is a sheet and a piece joined by `#`.
      const [sheet, piece] = path.split('#') as [string, string];
      expect((await paint('playerspine', sheet)).length, path).toBeGreaterThan(200);
      expect(pieces, path).toHaveProperty(piece);
    }
  }
});
