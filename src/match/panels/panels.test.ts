import { beforeAll, describe, expect, it } from 'vitest';
import { textTable } from '../../../content/texts/supplier';
import { LanguageMgr } from '../../core/text/LanguageMgr';
import type { PanelInfo } from '../../model/records/match/Frame';
import { skillLine } from './banners/skillLine';
import { shotLines } from './choice/shotLines';
import { finalScore } from './result/finalScore';
import { substitutions } from './tactics/substitutions';

beforeAll(() => {
  LanguageMgr.table = textTable();
});

describe('the line of a skill', () => {
  it.each([
    ['XJZJ', { effect: 'kick=3.7&kicke=0.29', transfer: { kick: 2 } }, '香蕉球！射门+5，命中率+29%'],
    ['OTHER', { effect: 'kick=5&kicke=-0.1&keep=3' }, ' 射门+5 命中率-10% 扑救+3'],
    ['SM', { effect: 'weaken=0.2', kicke: -0.2 }, '挡在射手身前，命中率-20%'],
    ['EMPJ', { effect: 'dam=40' }, '反击射手，造成0点伤害'],
    ['JS', {}, '倒地寻求判罚'],
    ['KKKK', { effect: '' }, '强硬冲撞，终结这次进攻'],
    ['SDJG', {}, ''],
  ])('%s with %j', (action, entry, line) => expect(skillLine(action, { id: 1, ...entry })).toBe(line));
});

describe('what remains of a shot', () => {
  const shot = { shootValue: 100, shootProb: 0.5, minValue: 20, shootEffect: '', defNum: 0, defValue: 0, defProb: 0 };
  it.each([
    [{ shootEffect: 'kick=5&kicke=0.25' }, { effects: '射门+5 命中率+25%', markers: '', strength: 105, chance: 75 }],
    [{ defNum: 2 }, { markers: '', strength: 100, chance: 50 }],
    [{ defValue: 30 }, { markers: '', strength: 100 }],
    [
      { defNum: 1, defValue: 30.9 },
      { markers: '1人防守：威力-30', strength: 70, chance: 50 },
    ],
    [
      { defNum: 3, defValue: 95, defProb: 0.6 },
      { markers: '3人防守：威力-95 命中-60%', strength: 20, chance: 0 },
    ],
  ])('%j', (changes, lines) => expect(shotLines({ ...shot, ...changes } as PanelInfo)).toMatchObject(lines));
});

it.each([
  [
    '2:2;4:3',
    true,
    [
      { total: 6, spot: 4 },
      { total: 5, spot: 3 },
    ],
  ],
  ['1:1;4:3', false, [{ total: 1 }, { total: 1 }]],
  [
    '0:0;0:2',
    true,
    [
      { total: 0, spot: 0 },
      { total: 2, spot: 2 },
    ],
  ],
  ['0:1;0:0', true, [{ total: 0 }, { total: 1 }]],
])('reads the result %s, counting the shoot-out: %s', (result, counts, sides) =>
  expect(finalScore(result, counts)).toEqual(sides),
);

it('pairs substitutes by place, then by line, then in order, and leaves out who is left over', () => {
  const team = (...players: string[]) =>
    players.map(text => text.split(' ')).map(([name, line, x]) => ({ name, line: Number(line), x: Number(x) }));
  const before = team('stays 0 9', 'rightBack 1 15', 'leftBack 1 2', 'striker 4 9');
  const after = team('stays 0 9', 'winger 3 2', 'stopper 1 8', 'newLeftBack 1 2', 'spare 2 9');
  expect(substitutions(before, after).map(({ from, to }) => `${from.name}>${to.name}`)).toEqual([
    'leftBack>newLeftBack',
    'rightBack>stopper',
    'striker>winger',
  ]);
});
