import type { AttrKey } from '../../../src/names/squad/attrs';
import type { ToneName } from '../../paint/palette';
import { type Player, playersOf } from '../players';

/** Players who, once a club has them all, raise one attribute of its whole squad. */
export interface Combination {
  id: number;
  name: string;
  tone: ToneName;
  attr: AttrKey;
  percent: number;
  members: Player[];
}

/** Its members are given by their positions; they are the first of their quality who have not been taken. */
const rows: [name: string, tone: ToneName, attr: AttrKey, percent: number, quality: number, positions: number[]][] = [
  ['锋线三叉戟', 'red', 'kick', 2, 4, [4, 4, 4]],
  ['中场发动机', 'green', 'pass', 2, 4, [2, 2, 3, 3]],
  ['钢铁防线', 'blue', 'def', 3, 4, [0, 1, 1, 1, 1]],
  ['黄金搭档', 'orange', 'att', 3, 5, [3, 4]],
  ['冠军中轴', 'purple', 'hp', 5, 5, [0, 1, 2, 3, 4]],
  ['禁区屏障', 'pink', 'keep', 5, 5, [0, 1, 1]],
];

const taken = new Set<Player>();

function deal(quality: number, position: number): Player {
  const player = playersOf(quality, position).find(other => !taken.has(other))!;
  taken.add(player);
  return player;
}

export const combinations: readonly Combination[] = rows.map(([name, tone, attr, percent, quality, positions], i) => {
  return { id: i + 1, name, tone, attr, percent, members: positions.map(position => deal(quality, position)) };
});
