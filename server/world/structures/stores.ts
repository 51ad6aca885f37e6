import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import { BrazilStructure, StructureType } from '../../../src/names/town';
import { demand } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { give } from '../rewards';
import { MINUTE } from '../time/periods';
import { openedAt, structureLevel } from './levels';
import { GATE_BONUS, GYM_BONUS } from './plans';
import { postBonus } from './posts';

/** What a structure makes by itself, period after period, until its store is full. */
interface Production {
  structure: number;
  minutes: number;
  /** Productions that the store holds; `first` of them lie there when the structure opens. */
  room: number;
  first?: number;
  /** Of one production at level 1. */
  yields: [pic: string, num: number][];
  /** Percent that other structures add. */
  bonus?(owner: Owner): number;
}

const GATE = [StructureType.field, StructureType.grandStand1, StructureType.grandStand2, StructureType.grandStand3];

/** The levels of pitch and stands together. */
export const groundSize = (owner: Owner): number => GATE.reduce((sum, type) => sum + structureLevel(owner, type), 0);

const productions = {
  tickets: {
    structure: StructureType.ticket,
    minutes: 10,
    room: 48,
    first: 1,
    yields: [['icon_money', 500]],
    bonus: owner => groundSize(owner) * GATE_BONUS,
  },
  fans: {
    structure: StructureType.fanShop,
    minutes: 60,
    room: 8,
    yields: [
      ['icon_money', 1500],
      ['item_polish', 1],
    ],
  },
  meals: {
    structure: StructureType.restaurant,
    minutes: 1,
    room: 480,
    first: 10,
    yields: [['icon_memberexp', 10]],
    bonus: owner => structureLevel(owner, StructureType.fitnessroom) * GYM_BONUS,
  },
  pot: { structure: StructureType.restaurant, minutes: 120, room: 4, yields: [['icon_energy', 3]] },
  barbecue: { structure: BrazilStructure.barbecue, minutes: 1, room: 480, first: 5, yields: [['icon_coachexp', 4]] },
  video: { structure: BrazilStructure.video, minutes: 60, room: 12, first: 1, yields: [['item_video', 1]] },
  qiuyi: { structure: BrazilStructure.qiuyi, minutes: 60, room: 12, first: 1, yields: [['item_thread', 1]] },
} satisfies Record<string, Production>;

export type StoreName = keyof typeof productions;

/** From when on each store has been filling, once it has been emptied. */
const emptied = defineSlice('stores', (): Partial<Record<StoreName, number>> => ({}));

/** By store, for each of its things: what was made at other rates, less what it would be at the present ones. */
const surplus = defineSlice('storeSurpluses', (): Partial<Record<StoreName, number[]>> => ({}));

/** How a store stands now. */
export function storeOf(owner: Owner, name: StoreName) {
  const { structure, minutes, room, first = 0, yields, bonus }: Production = productions[name];
  const level = structureLevel(owner, structure);
  const period = minutes * MINUTE;
  const since = emptied(owner)[name] ?? openedAt(owner, structure) - first * period;
  const passed = Math.max(0, owner.world.clock.now() - since);
  const count = level === 0 ? 0 : Math.min(room, Math.floor(passed / period));
  const factor = level * (1 + ((bonus?.(owner) ?? 0) + postBonus(owner, name)) / 100);
  const once: Reward[] = yields.map(([pic, num]) => itemReward(pic, Math.round(num * factor)));
  const waiting = once.map((thing, n) => ({ ...thing, num: thing.num * count + (surplus(owner)[name]?.[n] ?? 0) }));
  return { isBuilt: level > 0, period, count, once, waiting, isFull: count === room, begun: passed % period };
}

/** For changes of the rates: what waits by then stays as it is. */
export function keepingStores<T>(owner: Owner, change: () => T): T {
  const before = (Object.keys(productions) as StoreName[]).map(name => [name, storeOf(owner, name).waiting] as const);
  const result = change();
  for (const [name, waiting] of before) {
    const { once, count } = storeOf(owner, name);
    if (count > 0) surplus(owner)[name] = waiting.map(({ num }, n) => num - once[n].num * count);
  }
  return result;
}

/** Gives all that waits. A production that has begun goes on. */
export function emptyStore(owner: Owner, name: StoreName): RewardRecord[] {
  const { count, waiting, isFull, begun } = storeOf(owner, name);
  demand(count > 0, '还没有可以领取的收益');
  emptied(owner)[name] = owner.world.clock.now() - (isFull ? 0 : begun);
  delete surplus(owner)[name];
  return give(owner, waiting);
}
