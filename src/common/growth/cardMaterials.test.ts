import { expect, it } from 'vitest';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import { ANY_PLAYER, type StarCost } from '../../names/squad/growth';
import { cardMaterials, chooseCheapest } from './cardMaterials';
import { MaterialChoice } from './MaterialChoice';

const HIM = { memberId: 1010, playerMemberId: 1 };
const any: StarCost = { type: 4, quality: 3, star: 0, num: 2, memberType: ANY_PLAYER, sp: 0 };
const copy: StarCost = { ...any, num: 1, memberType: HIM.memberId };

const card = (playerMemberId: number, own: Partial<CardRecord> = {}) =>
  ({
    playerMemberId,
    memberId: 2000,
    memberType: 4,
    quality: 3,
    star: 0,
    sp: 0,
    overlapNum: 1,
    battlePoint: 100,
    maxStar: 0,
    ...own,
  }) as CardRecord;

it.each<[string, number, CardRecord[], string]>([
  ['the weakest first', 3, [card(2, { battlePoint: 300 }), card(3, { battlePoint: 200 }), card(4)], '4,3'],
  [
    'no starter, nobody with a post, no special card',
    3,
    [card(2, { group: 1 }), card(3, { appointType: 1 }), card(4, { sp: 1 })],
    '',
  ],
  ['a stack twice, and for a copy only a copy', 3, [card(2, { overlapNum: 3 })], '2,2'],
  [
    'the others of his own stack, never himself',
    3,
    [card(1, { ...HIM, overlapNum: 2 }), card(2, { overlapNum: 2 })],
    '2,2;1',
  ],
  ['a copy for the slot that needs him', 3, [card(2), card(3, { memberId: HIM.memberId })], '2;3'],
  [
    'for a good card only what cannot grow',
    4,
    [card(2, { maxStar: 5 }), card(3), card(4, { memberId: HIM.memberId, maxStar: 5 })],
    '3',
  ],
])('chooses %s', (_name, quality, roster, chosen) => {
  const choice = new MaterialChoice<CardRecord>();
  choice.reset(cardMaterials(roster, [any, copy], HIM), [any.num, copy.num]);
  chooseCheapest(choice, [any, copy], quality);
  expect(choice.getUpStarParam()).toBe(chosen);
  expect(choice.isComplete).toBe(chosen === '2,2;1');
});
