import type { FansProgress } from '../../../src/model/records/match/MatchResult';
import { defineSlice, type Owner } from '../Owner';

const MAX_LEVEL = 20;

/** The fans that a level takes. */
export const fansFor = (lv: number) => 100 * (lv - 1) * lv;

const fans = defineSlice('fans', ({ start }) => ({ num: start === 'veteran' ? 12_400 : 0 }));

/** The fans that the club has won in the league, and their level, from 1. */
export function fansOf(owner: Owner): { num: number; lv: number } {
  const { num } = fans(owner);
  let lv = 1;
  while (lv < MAX_LEVEL && num >= fansFor(lv + 1)) lv++;
  return { num, lv };
}

/** Answers the change as the result of a match shows it. */
export function gainFans(owner: Owner, more: number): FansProgress {
  const before = fansOf(owner);
  fans(owner).num += more;
  const after = fansOf(owner);
  return {
    oldFansNum: before.num,
    oldFansLv: before.lv,
    oldNextFansNum: fansFor(before.lv + 1),
    newFansNum: after.num,
    newFansLv: after.lv,
    nextFansNum: fansFor(after.lv + 1),
    maxFansLv: MAX_LEVEL,
  };
}
