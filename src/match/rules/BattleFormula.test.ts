import { expect, it } from 'vitest';
import type { MemberRecord } from '../../model/records/match/MemberRecord';
import { ActorData } from '../actors/ActorData';
import type { PlayerActor } from '../actors/PlayerActor';
import { BattleFormula, BattlePos } from './BattleFormula';

const formula = new BattleFormula();

const player = (record: Partial<MemberRecord>, more: Partial<PlayerActor> = {}) =>
  ({ data: new ActorData({ hp: 100, quality: 5, intercept: 100, ...record } as MemberRecord), ...more }) as PlayerActor;

const markedBy = (...markers: Partial<MemberRecord>[]) =>
  player({}, { resists: markers.map(record => player(record)) });

it.each([
  ['two markers', [7, 3], 0.35],
  ['a third, who does not count', [7, 3, 9], 0.35],
  ['six, up to the limit', [9, 9, 9, 9, 9, 9], 0.95],
])('adds up the chance to intercept of %s', (_, qualities, chance) => {
  expect(formula.calcShootInterceptProb(markedBy(...qualities.map(quality => ({ quality }))))).toBeCloseTo(chance);
});

it('weakens a shot by the markers who stand, and more in a crowd', () => {
  expect(formula.calcShootInterceptDam(markedBy({}, {}))).toBeCloseTo(30);
  expect(formula.calcShootInterceptDam(markedBy({ hp: 0 }, {}, {}, {}))).toBeCloseTo(26);
});

it('knows the zone of a shooter by his row', () => {
  const zones = [3.99, 4, 7, 12, 15].map(row => BattlePos[formula.getPos(player({}, { getLogicY: () => row }))]);
  expect(zones).toEqual(['far', 'near', 'center', 'near', 'far']);
});
