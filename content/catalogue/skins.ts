import type { AttrKey } from '../../src/names/attrs';
import { playersOf } from './players';

/** Another look of one player. It raises one of his attributes while he wears it. */
export interface Skin {
  id: number;
  /** Key of its pictures, of its preview and of its skill. */
  pic: string;
  name: string;
  memberId: number;
  quality: number;
  attr: AttrKey;
  percent: number;
}

/** The `dropType` of skins. */
export const SKIN_DROP = 90;

type Row = [pic: string, name: string, attr: AttrKey, quality: number, position: number, nth: number];

// Each belongs to the nth player of a position and quality.
const rows: Row[] = [
  ['FJMS', '不灭门神', 'keep', 5, 0, 0],
  ['snowkeeper', '冰原守望', 'hp', 5, 0, 0],
  ['ironwall', '钢铁城墙', 'def', 5, 1, 0],
  ['nightguard', '暗夜卫士', 'intercept', 5, 1, 1],
  ['engine', '永动引擎', 'hp', 5, 2, 0],
  ['MX', '全场明星', 'pass', 5, 3, 0],
  ['magician', '绿茵魔术师', 'att', 5, 3, 0],
  ['JXJS', '热带风暴', 'kick', 6, 4, 0],
  ['goldenboot', '黄金战靴', 'kick', 6, 4, 0],
  ['comet', '划空彗星', 'resist', 6, 4, 0],
  ['dancer', '街头舞者', 'att', 6, 4, 1],
  ['phantom', '幻影前锋', 'kick', 6, 4, 1],
];

export const skins: readonly Skin[] = rows.map(([pic, name, attr, quality, position, nth], index) => ({
  id: 9001 + index,
  pic,
  name,
  memberId: playersOf(quality, position)[nth]!.memberId,
  quality: 4 + (index % 3),
  attr,
  percent: 4 + 2 * (index % 3),
}));

export const skinById = (id: number): Skin | undefined => skins.find(skin => skin.id === id);
export const skinByPic = (pic: string): Skin | undefined => skins.find(skin => skin.pic === pic);
