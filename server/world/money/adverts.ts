import type { AdvertInfo } from '../../../src/model/records/money/AdvertInfo';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { FuncId } from '../../../src/names/FuncId';
import { type AdType, ALWAYS_SKIPPED } from '../../../src/names/hosts/AdType';
import { demand } from '../../net/Refusal';
import type { Account } from '../Account';
import { isFunctionOpen } from '../functions';
import type { Owner } from '../Owner';
import { playerOf } from '../player';
import { count } from '../progress/counters';
import { allowed, type Limit, left, use } from '../progress/limits';
import { defineTip } from '../tips';
import type { World } from '../World';
import { definePrivilege } from './vip';

/** Who watches, and for which stage or pack; 0 where the kind has none. */
export interface Viewing {
  account: Account;
  world: World;
  id: number;
}

interface Advert {
  /** Views a day, for each id. */
  perDay: number;
  /** Hands out what a view earns, and answers what the player is shown. */
  grant(viewing: Viewing): RewardRecord[];
  /** Whether there is one for this id now. Without it, only for the id 0. */
  isOffered?(viewing: Viewing): boolean;
}

const adverts = new Map<number, Advert>();
const passes: ((owner: Owner) => boolean)[] = [];

/** Says what a kind of advert earns, and how often. */
export function defineAdvert(type: AdType, advert: Advert): void {
  if (adverts.has(type)) throw new Error(`The advert ${type} is defined twice.`);
  adverts.set(type, advert);
}

/** For what spares its owner all adverts, as the month card does. */
export function defineAdvertPass(isHeld: (owner: Owner) => boolean): void {
  passes.push(isHeld);
}

const skipsOf = (vipLv: number) => Math.ceil(vipLv / 2);
const skips: Limit = {
  key: 'advertSkip',
  period: 'day',
  max: owner => skipsOf(playerOf(owner).vipLv),
  refusal: '今日的跳过次数已用完',
};

definePrivilege(level => `每天可以跳过${skipsOf(level)}次广告`);

const hasPass = (owner: Owner) => passes.some(isHeld => isHeld(owner));

/** The day's views, when there is such an advert at all. */
function viewsOf(viewing: Viewing, type: number): Limit | undefined {
  const advert = adverts.get(type);
  if (!advert || !(advert.isOffered?.(viewing) ?? viewing.id === 0)) return undefined;
  return { key: `advert:${type}:${viewing.id}`, period: 'day', max: advert.perDay, refusal: '今日的观看次数已用完' };
}

/** How often it may still be watched today. */
function advertsLeft(viewing: Viewing, type: number): number {
  const views = viewsOf(viewing, type);
  return views ? left(viewing.account, views) : 0;
}

export function advertInfo(viewing: Viewing, type: number): AdvertInfo {
  const { account } = viewing;
  const maxSkipTimes = hasPass(account) ? ALWAYS_SKIPPED : allowed(account, skips);
  return {
    openAdvert: isFunctionOpen(account, FuncId.Advert),
    canViewAdvert: advertsLeft(viewing, type) > 0,
    canSkipAdvert: maxSkipTimes !== 0,
    maxSkipTimes,
    leftSkipTimes: left(account, skips),
  };
}

/** Nobody here can tell whether an advert was really watched: the count is all that guards its reward. */
export function viewAdvert(viewing: Viewing, type: number, isSkipped: boolean): RewardRecord[] {
  const { account } = viewing;
  const views = viewsOf(viewing, type);
  demand(views, '现在没有可以观看的广告');
  use(account, views);
  if (isSkipped && !hasPass(account)) use(account, skips);
  count(account, 'advertSeen');
  return adverts.get(type)!.grant(viewing);
}

defineTip('advert', (account, world) => ({
  hasTipList: [...adverts.keys()].filter(type => advertsLeft({ account, world, id: 0 }, type) > 0),
}));
