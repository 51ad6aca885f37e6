import { expect, it } from 'vitest';
import { MATCHMAKING, RANKED } from './ladders';
import type { LadderMatch } from './records';
import { matchLine } from './sideTabs';

const target = { playerId: '7', name: '绿茵宿敌', lv: 30, battlePoint: 1000, serverName: '1', role: '' };

it.each([
  ['the matchmaking ladder to any score', MATCHMAKING, '2:1', '1:0', [3, 1]],
  ['the ranked ladder to a level score', RANKED, '1:1', '4:3', [5, 4]],
  ['the ranked ladder to no other', RANKED, '2:1', '4:3', [2, 1]],
])('adds the kicks of a shoot-out in %s', (_, ladder, score, spotScore, goals) => {
  const match: LadderMatch = { target, score, spotScore, isHost: true, diff: 10 };
  expect(matchLine(ladder, match).goals).toEqual(goals);
});
