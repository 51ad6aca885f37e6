import type { BoneData } from '../../src/engine/prefab/SkeletonData';

/**
 * The bones of the one puppet, as [name, parent, x, y]. It stands with its feet at 0 and faces right; `you…` are the
 * limbs on its right side, which is nearer to the viewer, `zuo…` the far ones.
 */
const list = [
  ['root', '', 0, 0],
  ['bone', 'root', 0, 0],
  ['kudang', 'bone', 0, 40],
  ['qugan', 'kudang', 0, 4],
  ['hold_back', 'qugan', -19, 2],
  ['qugan2', 'qugan', 0, 17],
  ['tou', 'qugan2', 2, 12],
  ['box', 'tou', 0, 78],
  ['chibang', 'qugan2', -8, 2],
  ['zuodabi', 'qugan2', 11, 4],
  ['zuobi', 'zuodabi', 0, -12],
  ['zuoshou', 'zuobi', 0, -11],
  ['icms', 'zuoshou', 2, -4],
  ['youdabi', 'qugan2', -11, 4],
  ['youxiaobi', 'youdabi', 0, -12],
  ['youshou', 'youxiaobi', 0, -11],
  ['zuodatui', 'kudang', 6, -1],
  ['zuoxiaotui', 'zuodatui', 0, -16],
  ['zuojiao', 'zuoxiaotui', 0, -16],
  ['youdatui', 'kudang', -5, -1],
  ['youxiaotui', 'youdatui', 0, -16],
  ['youjiao', 'youxiaotui', 0, -16],
  ['che', 'bone', 0, 0],
  ['cl1', 'che', -34, 14],
  ['cl2', 'che', 34, 14],
  ['qi', 'che', -44, 50],
  ['zi', 'qi', 0, 60],
  ['qiu', 'root', 0, 12],
  ['fuhao', 'root', 36, 140],
] as const;

export type Bone = (typeof list)[number][0];

const names = list.map(([name]) => name);

export const boneIndex = (name: Bone): number => names.indexOf(name);

export const bones: BoneData[] = list.map(([name, parent, x, y]) => ({
  name,
  parent: names.indexOf(parent as Bone),
  x,
  y,
}));
