import { expect, it } from 'vitest';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { type LevelStep, levelStep } from './levelStep';

type Card = Parameters<typeof levelStep>[0];

const cost = (num: number, currNum: number) => [{ pic: 'item', num, currNum } as RewardRecord];
const card: Card = {
  memberLv: 20,
  targetUpLv: 20,
  upLvCost: cost(0, 0),
  upNextLvCost: cost(10, 0),
  nextBreakLv: 20,
  nextBreakLvCost: cost(3, 3),
  memberMaxLv: 60,
  npcQuality: 4,
  leagueLv: 2,
  upNextLeagueLv: 0,
  nextBreakLeagueLv: 2,
};

it.each<[string, Partial<Card>, LevelStep['action']]>([
  ['at a break with enough material', {}, 'break'],
  ['at a break with too little', { nextBreakLvCost: cost(3, 2) }, 'material'],
  ['at a break in too low a league', { nextBreakLeagueLv: 3 }, 'league'],
  ['with experience for more levels', { memberLv: 17 }, 'levelUp'],
  ['without experience', { nextBreakLv: 30 }, 'material'],
  ['when the next level waits for the league', { nextBreakLv: 30, upNextLeagueLv: 3 }, 'league'],
  ['at a cap that can be broken', { memberMaxLv: 20 }, 'break'],
  ['at a cap above which the next level waits for the league', { memberMaxLv: 20, upNextLeagueLv: 3 }, 'league'],
  ['at the last cap', { memberMaxLv: 20, nextBreakLeagueLv: -1 }, 'none'],
  ['at the cap of a plain player', { memberMaxLv: 20, npcQuality: 3 }, 'none'],
])('knows what the level button does %s', (_when, own, action) => {
  expect(levelStep({ ...card, ...own }).action).toBe(action);
});
