import type { Reward } from '../../content/catalogue/rewards';
import { SKIN_DROP } from '../../content/catalogue/squad/skins';
import { waysTo } from '../../content/catalogue/ways';
import type { RewardRecord } from '../../src/model/records/RewardRecord';
import { DropTypes } from '../../src/names/DropTypes';
import { demand } from '../net/Refusal';
import type { Owner } from './Owner';
import { currencyOf, earn, gainExperience, pay, playerOf } from './player';
import { changeBag, countInBag, isBagKind } from './things/items';

/** How things of one kind are kept. */
interface Holding {
  count(owner: Owner, thing: Reward): number;
  /** `by` is negative when something is taken; there is enough of it then. */
  change(owner: Owner, thing: Reward, by: number): void;
  /** What is given in its place: where chance has a say in it, or a second one is of no use. */
  settle?(owner: Owner, thing: Reward): Reward;
}

const holdings = new Map<number, Holding>();

/** For kinds that are more than a number in the bag: players, equipment, coaches, clothes. */
export function defineHolding(dropType: number, holding: Holding): void {
  if (holdings.has(dropType)) throw new Error(`Things of kind ${dropType} are held twice.`);
  holdings.set(dropType, holding);
}

const EXPERIENCE = 1;

defineHolding(EXPERIENCE, {
  count: owner => playerOf(owner).playerExp,
  change: (owner, _thing, by) => gainExperience(owner, by),
});

const currencies: Holding = {
  count: (owner, { pic }) => playerOf(owner)[currencyOf(pic)!],
  change: (owner, { pic }, by) => {
    const currency = currencyOf(pic)!;
    if (by < 0) pay(owner, { [currency]: -by });
    else earn(owner, currency, by);
  },
};

const bag: Holding = { count: countInBag, change: changeBag };

function holdingOf({ dropType, pic }: Reward): Holding {
  const found = holdings.get(dropType) ?? (currencyOf(pic) ? currencies : isBagKind(dropType) ? bag : undefined);
  if (!found) throw new Error(`Nobody keeps things of kind ${dropType} yet.`);
  return found;
}

/** How many of such a thing the player has, whatever its `num`. */
export const countHeld = (owner: Owner, thing: Reward): number => holdingOf(thing).count(owner, thing);

export const canAfford = (owner: Owner, price: Reward): boolean => countHeld(owner, price) >= price.num;

/** The record of a thing that may be had or is asked for, with what the player holds now. */
export const showReward = (owner: Owner, thing: Reward): RewardRecord => ({
  currNum: countHeld(owner, thing),
  effect: '',
  ...waysTo(thing),
  mustDrop: true,
  ...thing,
});

export const showRewards = (owner: Owner, things: readonly Reward[]): RewardRecord[] =>
  things.map(thing => showReward(owner, thing));

/**
 * Gives things of the catalogue: `give(account, [itemReward('icon_diam', 50)])`. Answers their records, for the reply; each
 * counts what the player holds with it.
 */
export const give = (owner: Owner, things: readonly Reward[]): RewardRecord[] =>
  things.map(offered => {
    const thing = holdingOf(offered).settle?.(owner, offered) ?? offered;
    holdingOf(thing).change(owner, thing, thing.num);
    return showReward(owner, thing);
  });

/** Kinds of which each one is a record of its own. */
const SINGLE_KINDS: number[] = [DropTypes.Member, DropTypes.Equip, DropTypes.coach, SKIN_DROP];

/** Like things as one record each, in the order in which they first come. */
export function heaped(things: readonly Reward[], { stacksCards = false } = {}): Reward[] {
  const heaps = new Map<string | number, Reward>();
  for (const [i, thing] of things.entries()) {
    const isSingle = !stacksCards && SINGLE_KINDS.includes(thing.dropType);
    const key = isSingle ? i : `${thing.dropType}:${thing.id}:${thing.quality}`;
    heaps.set(key, { ...thing, num: thing.num + (heaps.get(key)?.num ?? 0) });
  }
  return [...heaps.values()];
}

/** Takes a price in things of any kind, or refuses. */
export function take(owner: Owner, things: readonly Reward[]): void {
  for (const thing of things) {
    demand(canAfford(owner, thing), `${thing.name}不足`);
    holdingOf(thing).change(owner, thing, -thing.num);
  }
}
