import { Costume } from '../../../src/names/match/skills';
import type { AttrKey } from '../../../src/names/squad/attrs';
import { nthPlayer, type Player, players } from '../players';
import { type SkillCode, skillsOfPlayer } from '../skills';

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

type Row = [pic: string, name: string, attr: AttrKey, wearer: Player];

/** A skin that changes a skill, or builds on it, belongs to the best player who has that skill. */
const bestWith = (code: SkillCode): Player =>
  players
    .filter(({ memberId, maxStar }) => maxStar > 0 && skillsOfPlayer(memberId)[0]?.action === code)
    .reduce((best, player) => (player.quality > best.quality ? player : best));

const rows: Row[] = [
  [Costume.lsshs, '不灭门神', 'keep', bestWith('LSSHS')],
  [Costume.xjfj, '冰原守望', 'hp', bestWith('XJFJ')],
  ['ironwall', '钢铁城墙', 'def', nthPlayer(5, 1, 0)],
  ['nightguard', '暗夜卫士', 'intercept', nthPlayer(5, 1, 1)],
  ['engine', '永动引擎', 'hp', nthPlayer(5, 2, 0)],
  [Costume.qwsk, '全场明星', 'kick', bestWith('QWSK')],
  ['magician', '绿茵魔术师', 'att', nthPlayer(5, 3, 0)],
  [Costume.xjzj, '热带风暴', 'kick', bestWith('XJZJ')],
  ['goldenboot', '黄金战靴', 'kick', nthPlayer(6, 4, 0)],
  ['comet', '划空彗星', 'resist', nthPlayer(6, 4, 0)],
  [Costume.clsq, '街头舞者', 'att', bestWith('CLSQ')],
  [Costume.mrcf, '幻影前锋', 'kick', bestWith('MRCF')],
];

export const skins: readonly Skin[] = rows.map(([pic, name, attr, { memberId }], index) => ({
  id: 9001 + index,
  pic,
  name,
  memberId,
  quality: 4 + (index % 3),
  attr,
  percent: 4 + 2 * (index % 3),
}));

export const skinById = (id: number): Skin | undefined => skins.find(skin => skin.id === id);
export const skinByPic = (pic: string): Skin | undefined => skins.find(skin => skin.pic === pic);
