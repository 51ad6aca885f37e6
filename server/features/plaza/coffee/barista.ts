/*
 * Works out what a finished drink brings to both sides and keeps the makers' levels and weekly
 * ranking. When the right drink is served, the order calls refreshOrderer for the drinker and
 * payMaker for the maker. Both build on resultOf and draw on separate daily limits, and the stored
 * drink later feeds the team bonus until its time runs out.
 */
import { itemReward } from '../../../../content/catalogue/rewards';
import { attrNames } from '../../../../content/catalogue/squad/attributes';
import type { CoffeeLevel, CoffeeResult } from '../../../../src/features/plaza/coffee/records';
import { PLAIN_ENERGY } from '../../../../src/names/society/plazaScenes';
import type { AttrKey } from '../../../../src/names/squad/attrs';
import type { Account } from '../../../world/Account';
import { findBot } from '../../../world/bots/bots';
import { defineSlice } from '../../../world/Owner';
import type { Person } from '../../../world/people';
import { count } from '../../../world/progress/counters';
import { type Limit, left, use } from '../../../world/progress/limits';
import { give } from '../../../world/rewards';
import { defineTeamBonus } from '../../../world/squad/strength';
import { HOUR } from '../../../world/time/periods';
import type { World } from '../../../world/World';
import { relation } from '../../friends';
import { addExp } from '../addExp';
import { WeeklyRanking } from '../WeeklyRanking';

/**
 * Adds the two counter names to the shared type, so that count accepts them here.
 */
declare module '../../../world/progress/counters' {
  interface Deeds {
    coffeeMade: true;
    coffeeDrunk: true;
  }
}

const MAX_LV = 10;
const EXP_A_DRINK = 20;
const MAKER_POINTS = 30;
const BUFF = { time: 2 * HOUR, percent: 3 };
/** What each drink is good for. */
const BUFFED: Record<number, AttrKey> = { 1: 'pass', 2: 'kick', 3: 'def' };

/** Drinks that restore energy, and those that are paid. */
export const drinks: Limit = { key: 'coffee drunk', period: 'day', max: 3, refusal: '今天已经喝得够多了，明天再来吧' };
const wages: Limit = { key: 'coffee made', period: 'day', max: 5 };

/** The player's skill as a maker, and the drink whose effect he feels until a time. */
const skill = defineSlice('coffee', ({ start }) => ({ lv: start === 'veteran' ? 4 : 1, exp: 0, drunk: 0, until: 0 }));

/**
 * Level 1 needs 60, which is three drinks at 20 each.
 */
const needExpAt = (lv: number) => 60 * lv;
/**
 * A level 1 maker adds nothing, a level 4 maker adds 9.
 */
const energyAddAt = (lv: number) => 3 * (lv - 1);

export const coffeeRanking = new WeeklyRanking('coffeeRanking', {
  title: '咖啡师排行',
  // Whole drinks times 20, like a player's points: a bot of level 30 with a draw of 0.5 gets 5
  // drinks, so 100.
  botScore: (bot, random) => EXP_A_DRINK * Math.floor((bot.lv / 3) * random()),
});

export function coffeeLvOf(world: World, playerId: string): number {
  const account = world.account(playerId);
  // Without an account the level comes from the bot's own: 25 gives 3, the cap is 10, and an
  // unknown id counts as 1.
  return account ? skill(account).lv : Math.min(MAX_LV, 1 + Math.floor((findBot(playerId)?.lv ?? 0) / 10));
}

export const levelInfoOf = (account: Account): CoffeeLevel => ({
  coffeeLv: skill(account).lv,
  maxLv: MAX_LV,
  exp: skill(account).exp,
  needExp: needExpAt(skill(account).lv),
  expList: Array.from({ length: MAX_LV }, (_, i) => ({ lv: i + 1, energyAdd: energyAddAt(i + 1) })),
});

/** Takes one use, if one is left. */
function tryUse(account: Account, limit: Limit): boolean {
  if (left(account, limit) === 0) return false;
  use(account, limit);
  return true;
}

/**
 * Reads the week's points at once, so payMaker must add its points first. Its addExp of 0 stands
 * for the orderer and is overwritten for the maker.
 */
const resultOf = (account: Account, partner: Person) => ({
  isFriend: relation(account, partner.playerId) > 0,
  addExp: 0,
  weekExp: coffeeRanking.pointsOf(account),
});

/** For the orderer: energy by his maker's skill, and the drink's effect. */
export function refreshOrderer(account: Account, maker: Person, type: number): CoffeeResult {
  const { world } = account;
  const energy = PLAIN_ENERGY + energyAddAt(coffeeLvOf(world, maker.playerId));
  count(account, 'coffeeDrunk');
  // A new drink replaces the old effect and restarts the two hours. This happens even when the
  // daily limit leaves no energy to give.
  Object.assign(skill(account), { drunk: type, until: world.clock.now() + BUFF.time });
  return {
    ...resultOf(account, maker),
    reward: tryUse(account, drinks) ? give(account, [itemReward('icon_energy', energy)]) : [],
    buffInfo: { intro: `全队${attrNames[BUFFED[type]]}+${BUFF.percent}%`, buffTime: BUFF.time },
  };
}

/** For the maker: experience, and wages for the day's first drinks. */
export function payMaker(account: Account, orderer: Person): CoffeeResult {
  const kept = skill(account);
  count(account, 'coffeeMade');
  coffeeRanking.add(account, EXP_A_DRINK);
  // Experience and ranking points come with each drink, also after the five paid ones of the day.
  addExp(kept, EXP_A_DRINK, MAX_LV, needExpAt);
  return {
    ...resultOf(account, orderer),
    addExp: EXP_A_DRINK,
    reward: tryUse(account, wages) ? give(account, [itemReward('icon_FApoint', MAKER_POINTS)]) : [],
  };
}

defineTeamBonus('attrFifa', owner => {
  const { drunk, until } = skill(owner);
  const attr = BUFFED[drunk];
  // Works on the card's own value: 200 in the attribute gives 6 more. Before the first drink until
  // is 0, so the missing attribute is never used.
  return until > owner.world.clock.now() ? (_card, own) => ({ [attr]: (own[attr] * BUFF.percent) / 100 }) : undefined;
});
