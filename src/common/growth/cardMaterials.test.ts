import { expect, it } from 'vitest';
import type { CardRecord } from '../../model/records/squad/CardRecord';
import { ANY_PLAYER, type StarCost } from '../../names/squad/growth';
import { cardMaterials, chooseMaterials, forStar } from './cardMaterials';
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
  ['the strongest first', 3, [card(4), card(2, { battlePoint: 300 }), card(3, { battlePoint: 200 })], '2,3'],
  ['no starter, and nobody with a post', 3, [card(2, { group: 1 }), card(3, { appointType: 1 })], ''],
  ['a special card after the plain ones', 3, [card(2, { sp: 1, battlePoint: 900 }), card(3)], '3,2'],
  ['a stack twice, and for a copy only a copy', 3, [card(2, { overlapNum: 3 })], '2,2'],
  [
    'the others of his own stack, never himself',
    3,
    [card(1, { ...HIM, overlapNum: 4 }), card(2, { overlapNum: 2 })],
    '1,1;1',
  ],
  [
    'for a good card only what cannot grow',
    4,
    [card(2, { maxStar: 5 }), card(3), card(4, { memberId: HIM.memberId, maxStar: 5 })],
    '3',
  ],
])('chooses %s', (_name, quality, roster, chosen) => {
  const choice = new MaterialChoice<CardRecord>();
  choice.reset(cardMaterials(roster, [any, copy], HIM, forStar), [any.num, copy.num]);
  chooseMaterials(choice, [any, copy], quality);
  expect(choice.getUpStarParam()).toBe(chosen);
  expect(choice.isComplete).toBe(chosen === '1,1;1');
});
