import { itemReward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { ATTR_KEYS, type AttrKey } from '../../../src/names/squad/attrs';
import type { Account } from '../../world/Account';
import { defineSlice } from '../../world/Owner';
import { give } from '../../world/rewards';
import type { Ranking } from '../../world/society/rankings';
import { defineTeamBonus, flatGain, sumAttrs } from '../../world/squad/strength';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { addExp } from './addExp';

export const TOP_LEVEL = 15;

/** Experience that leads from a level to the next. */
const needExpAt = (lv: number) => 1000 * lv;

/** The one association to which everybody belongs. Name and emblem may be changed again from the given times on. */
export const association = defineSlice('association', () => ({
  name: '绿茵足球协会',
  pic: 'sprite_badge_1',
  lv: 6,
  exp: 2300,
  nameFrom: 0,
  picFrom: 0,
}));

/** A player's part in it: all that he has contributed, and the last level whose reward he has claimed. */
export const membership = defineSlice('associationMember', ({ start }) => ({
  merit: start === 'veteran' ? 24_000 : 0,
  claimedLv: 0,
  hasVisited: false,
  seenEmblems: false,
}));

/** Who has contributed most leads the association. */
export const meritRanking: Ranking = { scoreOf: account => membership(account).merit, botScore: bot => bot.lv * 200 };

export function levelOf(world: World): { lv: number; exp: number; needExp: number; isMaxLv: boolean } {
  const { lv, exp } = association(world.shared);
  return { lv, exp, needExp: lv === TOP_LEVEL ? 0 : needExpAt(lv), isMaxLv: lv === TOP_LEVEL };
}

/** Counts for the player, and as experience for the association. Answers the record of the contribution. */
export function contribute(account: Account, amount: number): RewardRecord[] {
  const kept = association(account.world.shared);
  membership(account).merit += amount;
  addExp(kept, amount, TOP_LEVEL, needExpAt);
  if (kept.lv === TOP_LEVEL) kept.exp = 0;
  return give(account, [itemReward('icon_FAcontribution', amount)]);
}

/** The three attributes that a level raises, each by so many points. */
export const techsOf = (lv: number): [AttrKey, number][] =>
  [0, 1, 2].map(i => [ATTR_KEYS[(lv * 3 + i) % ATTR_KEYS.length], 4 + 2 * lv]);

defineTeamBonus('attrFifa', owner => {
  const levels = Array.from({ length: membership(owner).claimedLv }, (_, i) => techsOf(i + 1));
  return levels.length > 0 ? flatGain(sumAttrs(levels.map(techs => Object.fromEntries(techs)))) : undefined;
});

defineTip('fifa', (account, world) => ({
  hasTechReward: membership(account).hasVisited && membership(account).claimedLv < association(world.shared).lv,
}));
