import { expect, it } from 'vitest';
import type { CoachRecord, CoachSlot } from '../../model/records/squad/CoachRecord';
import type { LineupEntry, SubstituteEntry, TeamRecord } from '../../model/records/squad/FormationRecord';
import { guideCheckMemberLv } from './guideCheckMemberLv';
import { exchangesBetween, fixedSlotsOf, groupText, jerseyText, offeredSubstitutes, sortCoaches } from './rules';

const entry = (playerMemberId: number, lv: number, more = {}) => ({ playerMemberId, lv, ...more }) as LineupEntry;
const group = [{ id: 17 }, {}, { id: 23 }] as CoachSlot[];

it('reads the slots of a formation, as far as its columns name them', () => {
  const slots = (formationEffect: string) => fixedSlotsOf({ formationName: '2-1-3', formationEffect } as TeamRecord);
  expect(slots('9;2,6,11;9')?.map(({ line, x }) => `${line}_${x}`)).toEqual(['1_2', '1_6', '2_9', '0_9']);
  expect(slots('')).toBeUndefined();
});

it.each([
  [{ id: 1, action: '7' }, '07'],
  [{ id: 1, action: '7_1', legend: 1 }, '07_1'],
  [{ id: 1, action: '10_2', legend: 1 }, '10_2'],
  [{}, undefined],
  [null, undefined],
])('writes the jersey number %j as %s', (number, text) => expect(jerseyText(number)).toBe(text));

it("offers the best copy of each player of the line, by quality first, and never the slot's own card", () => {
  const all = [
    [1, 100, 4, 90_000, 3],
    [2, 101, 5, 2800, 3],
    [3, 101, 5, 3000, 3],
    [4, 101, 5, 3000, 3],
    [5, 102, 6, 9000, 4],
    [6, 100, 5, 99_000, 3],
  ].map(([playerMemberId, id, quality, battlePoint, line]) => ({ playerMemberId, id, quality, battlePoint, line }));
  const offered = offeredSubstitutes(all as SubstituteEntry[], 3, entry(6, 1));
  expect(offered.map(({ playerMemberId }) => playerMemberId)).toEqual([3, 1]);
});

it('offers an exchange only where a higher player has left the pitch, and neither is rented', () => {
  const before = [entry(1, 30), entry(2, 30), entry(3, 30), entry(4, 30), entry(5, 10)];
  const after = [
    entry(11, 20),
    entry(12, 20),
    entry(13, 20, { isImage: true }),
    entry(2, 30),
    entry(15, 20),
    entry(16, 1),
  ];
  expect(exchangesBetween(before, after)).toEqual([[1, after[0]]]);
});

it.each([
  ['empties a slot', 0, 0, '0,0,23'],
  ['seats a free coach', 1, 5, '17,5,23'],
  ['moves a coach to an empty slot', 1, 23, '17,23,0'],
  ['swaps two coaches', 0, 23, '23,0,17'],
  ['leaves a coach where he is', 0, 17, '17,0,23'],
])('%s', (_, slot, id, text) => expect(groupText(group, slot, id)).toBe(text));

it('lists free coaches before those of the group', () => {
  const coaches = [
    [23, 6, 90],
    [17, 6, 80],
    [1, 5, 99],
    [2, 6, 1],
  ].map(([id, quality, lv]) => ({ id, quality, lv, sp: 0 }));
  expect(sortCoaches(coaches as CoachRecord[], group).map(({ id }) => id)).toEqual([2, 1, 17, 23]);
});

it.each([
  [{ compareFunc: 'less', lv: 10, line: 4, canUpLv: true }, true],
  [{ compareFunc: 'less', lv: 5 }, false],
  [{ compareFunc: 'equal', lv: 5 }, true],
  [{ compareFunc: 'greater', lv: 4, line: 3 }, false],
  [{ compareFunc: 'greater', lv: 4, canUpLv: false }, false],
  [{ compareFunc: 'less', lv: 10, memberId: 1 }, false],
])('answers the tutorial %j with %s', (check, answer) => {
  const members = [entry(1, 5, { memberId: 1010, line: 4, canUpLv: true })];
  expect(guideCheckMemberLv(members, { memberId: 1010, ...check })).toBe(answer);
});
