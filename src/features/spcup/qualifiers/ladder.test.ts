import { expect, it } from 'vitest';
import type { QualifierRecord } from '../records';
import { ladderOf } from './ladder';

it.each([
  ['an inner group defends first', 100, [], [189, 93, 4]],
  ['the last group only climbs', 146, [], [143, 50, 47]],
  ['the first group only defends', 48, [], [49]],
  ['a real match takes the place of its step', 100, [[100, 189]], [93, 4]],
  [
    'a rank that was won leaves the rest of the way',
    93,
    [
      [100, 189],
      [93, 100],
    ],
    [4],
  ],
  ['nothing lies ahead without a rank', -1, [], []],
])('%s', (_name, myRank, played, opponents) => {
  const matchList = played.map(([hostRank, guestRank], i) => ({
    id: `${i}`,
    matchType: 1,
    round: i + 1,
    hostRank,
    guestRank,
  }));
  const ladder = ladderOf({ state: 1, myRank, totalPlayerNum: 150, matchList } as QualifierRecord, 48);
  expect(ladder.flatMap(entry => ('enemyRank' in entry ? [entry.enemyRank] : []))).toEqual(opponents);
});
