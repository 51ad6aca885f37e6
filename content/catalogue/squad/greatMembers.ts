import type { AttrKey } from '../../../src/names/squad/attrs';
import { type SkillCode, type SkillInfo, skillOf } from '../skills';

/** A legend of the hall of fame, who lends his skill to a player of his position. */
export interface GreatMember {
  id: number;
  name: string;
  pic: string;
  type: number;
  quality: number;
  skill: SkillInfo;
  /** His skill acts in one half only, which the player chooses. */
  byHalf: boolean;
  /** What his two passive skills raise. */
  attrs: readonly [AttrKey, AttrKey];
}

/** The `dropType` of a great member's pieces. */
export const GREAT_PIECE_DROP = 91;

const ATTRS: GreatMember['attrs'][] = [
  ['keep', 'hp'],
  ['intercept', 'def'],
  ['def', 'hp'],
  ['pass', 'att'],
  ['kick', 'resist'],
];

const rows: [name: string, type: number, quality: number, skill: SkillCode, byHalf?: boolean][] = [
  ['磐石·沃德林', 0, 5, 'XWZ'],
  ['深海·伊戈文', 0, 6, 'XZBW'],
  ['骏马·哈莫德', 1, 5, 'SJHF', true],
  ['铁锁·布兰托', 1, 5, 'YDJG', true],
  ['蝎尾·扎科维', 1, 6, 'TXFC'],
  ['剪影·多林森', 2, 5, 'DZSY', true],
  ['流星·菲诺塔', 3, 5, 'FJLX'],
  ['陀螺·佩兰奇', 4, 5, 'XZQ'],
  ['王冠·奎托瓦', 3, 6, 'QW'],
  ['舞步·贾洛尼', 4, 5, 'HLFR'],
  ['飞盾·塞穆拉', 4, 6, 'FRZS'],
  ['火山·古登海', 4, 5, 'QSBF'],
  ['骄阳·泰洛斯', 4, 6, 'SDZS'],
];

export const greatMembers: readonly GreatMember[] = rows.map(([name, type, quality, code, byHalf = false], index) => ({
  id: 7001 + index,
  name,
  pic: `legend${7001 + index}`,
  type,
  quality,
  skill: skillOf(code),
  byHalf,
  attrs: ATTRS[type]!,
}));

export const greatMemberById = (id: number): GreatMember | undefined => greatMembers.find(one => one.id === id);
