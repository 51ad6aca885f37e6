import { DropTypes } from '../../../src/names/DropTypes';
import type { Attrs } from '../../../src/names/squad/attrs';
import type { Reward } from '../rewards';
import { attrNames } from './attributes';

/** A treasure that strengthens the whole squad. */
export interface Collectible {
  id: number;
  /** 1 is the ball, 2 the set. */
  tab: number;
  name: string;
  /** Key of its picture, and the icon that it is drawn as. */
  pic: string;
  icon: string;
  intro: string;
  /** Points for every player. */
  points: Partial<Attrs>;
  /** It raises this attribute by so many percent. */
  passive: [attr: keyof Attrs, percent: number];
}

export const BALL: Collectible = {
  id: 1,
  tab: 1,
  name: '烈焰流星',
  pic: 'collect_ball',
  icon: 'soccer-ball',
  intro: '建队首场比赛的用球。据说它飞进球门时，拖着一道火光。',
  points: { hp: 30, att: 10, keep: 10, intercept: 10, def: 10, kick: 10, resist: 10, pass: 10 },
  passive: ['kick', 1],
};

const pieceRows: [name: string, icon: string, attr: keyof Attrs, intro: string][] = [
  ['金色战靴', 'running-shoe', 'kick', '鞋钉已经磨平，仍记得每一次射门的角度。'],
  ['不败手套', 'gloves', 'keep', '戴着它的门将，整整一个赛季没有丢过点球。'],
  ['队长袖标', 'reminder-ribbon', 'def', '传了七任队长，每一任都在里面缝上了名字。'],
  ['冠军金杯', 'trophy', 'pass', '杯底有一处凹痕，是庆祝时从大巴上掉下来磕的。'],
];

/** The four pieces of the set; all together add `percent` to every attribute. */
export const TREASURES = {
  tab: 2,
  name: '金杯传奇',
  percent: 2,
  pieces: pieceRows.map(
    ([name, icon, attr, intro], index): Collectible => ({
      id: 11 + index,
      tab: 2,
      name,
      pic: `collect_set${index + 1}`,
      icon,
      intro,
      points: { [attr]: 40 },
      passive: [attr, 2],
    }),
  ),
};

export const collectibles: readonly Collectible[] = [BALL, ...TREASURES.pieces];

/** Its base effect and its passive one, under the names that records have for them. */
export function effectsOf({ points, passive: [attr, percent] }: Collectible) {
  const gains = Object.keys(points).length > 1 ? '八项属性提升' : `${attrNames[attr]}+${points[attr]}`;
  return { effectIntro2: `全体球员${gains}`, effectIntro: `全体球员${attrNames[attr]}提高${percent}%` };
}

export function collectibleReward(thing: Collectible): Reward {
  const { id, tab, name, pic, intro } = thing;
  return { dropType: DropTypes.collection, id, tab, name, pic, intro, quality: 5, num: 1, ...effectsOf(thing) };
}
