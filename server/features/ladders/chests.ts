import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { Chest } from '../../../src/features/ladders/records';
import { ChestState } from '../../../src/names/competitions/ladders';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { pickWeighted, totalWeight } from '../../world/chance';
import { defineSlice, type Owner } from '../../world/Owner';
import { pay } from '../../world/player';
import { give, showReward } from '../../world/rewards';
import { HOUR, MINUTE } from '../../world/time/periods';
import { hasWeekCard } from '../shops/weekCard';

/** With no more time left than this, a chest can be finished for diamonds. */
export const EARLY_FINISH = 3 * HOUR;
const TIME_A_DIAMOND = 3 * MINUTE;
const SLOTS = [1, 2, 3, 4];
const WEEK_CARD_SLOT = 4;

const KINDS = [
  { quality: 2, name: '蓝色天梯宝箱', time: HOUR, draws: 2, weight: 55 },
  { quality: 3, name: '紫色天梯宝箱', time: 3 * HOUR, draws: 3, weight: 30 },
  { quality: 4, name: '黄金天梯宝箱', time: 8 * HOUR, draws: 5, weight: 12 },
  { quality: 5, name: '黑金天梯宝箱', time: 12 * HOUR, draws: 8, weight: 3 },
];

interface Held {
  /** Of `KINDS`. */
  kind: number;
  division: number;
  /** Once it is being unlocked. */
  readyAt?: number;
}

/** What each draw may bring. Higher divisions have more of the plain things. */
const contents = ({ division }: Held): { thing: Reward; weight: number }[] => [
  { thing: itemReward('icon_matchpoint', 40 + 10 * division), weight: 30 },
  { thing: itemReward('icon_money', 20_000 * division), weight: 25 },
  { thing: itemReward('icon_memberexp', 2000 * division), weight: 20 },
  { thing: itemReward('item_polish', 2 + division), weight: 12 },
  { thing: itemReward('icon_diam', 30), weight: 7 },
  { thing: itemReward('piece_any4', 2), weight: 4 },
  { thing: itemReward('icon_greatdraw', 1), weight: 2 },
];

/** An emptied slot stays, as null: a missing one has its first chest again after a restart. */
const slotsOf = defineSlice<Record<number, Held | null | undefined>>('ladderChests', ({ start }) =>
  start === 'veteran' ? { 1: { kind: 1, division: 5, readyAt: 0 }, 2: { kind: 0, division: 6 } } : {},
);

const timeLeft = (owner: Owner, { kind, readyAt }: Held) =>
  readyAt === undefined ? KINDS[kind].time : Math.max(0, readyAt - owner.world.clock.now());

function stateOf(owner: Owner, chest?: Held | null): ChestState {
  if (!chest) return ChestState.empty;
  if (chest.readyAt === undefined) return ChestState.locked;
  return timeLeft(owner, chest) > 0 ? ChestState.unlocking : ChestState.ready;
}

const hasOne = (owner: Owner, state: ChestState) => SLOTS.some(slot => stateOf(owner, slotsOf(owner)[slot]) === state);

const finishCost = (owner: Owner, chest: Held) =>
  Math.ceil(Math.min(timeLeft(owner, chest), EARLY_FINISH) / TIME_A_DIAMOND);

const chestAt = (owner: Owner, slot: number) => slotsOf(owner)[slot] ?? refuse('这个位置没有宝箱');

function chestItem({ kind, division }: Held): Chest['reward'][number] {
  const { quality, name } = KINDS[kind];
  return { dropType: 11, num: 1, currNum: 0, name, quality, pic: `matchbox${quality}_${division}` };
}

export const chestRecords = (owner: Account): Chest[] =>
  SLOTS.map(index => {
    const chest = slotsOf(owner)[index];
    const cost = chest ? finishCost(owner, chest) : 0;
    return {
      index,
      state: stateOf(owner, chest),
      cd: chest ? timeLeft(owner, chest) : 0,
      reward: chest ? [chestItem(chest)] : [],
      cost,
      unlockCdCost: cost,
      isWeekActive: index === WEEK_CARD_SLOT ? hasWeekCard(owner) : undefined,
    };
  });

/** One is ready, or could be unlocked. */
export const hasChestNews = (owner: Owner): boolean =>
  hasOne(owner, ChestState.ready) || (hasOne(owner, ChestState.locked) && !hasOne(owner, ChestState.unlocking));

/** For a win. Without a free slot there is none. */
export function placeChest(owner: Account, division: number): void {
  const slots = slotsOf(owner);
  const free = SLOTS.find(slot => !slots[slot] && (slot !== WEEK_CARD_SLOT || hasWeekCard(owner)));
  if (free) slots[free] = { kind: KINDS.indexOf(pickWeighted(owner.world.random, KINDS)), division };
}

function open(owner: Owner, slot: number) {
  const chest = chestAt(owner, slot);
  slotsOf(owner)[slot] = null;
  const pool = contents(chest);
  const drawn = Array.from({ length: KINDS[chest.kind].draws }, () => pickWeighted(owner.world.random, pool));
  const things = [...new Set(drawn)].map(entry => ({
    ...entry.thing,
    num: entry.thing.num * drawn.filter(other => other === entry).length,
  }));
  return { reward: give(owner, things) };
}

register('kfpvp@openChest', ({ account, world, args }) => {
  const chest = chestAt(account, args.int('index'));
  demand(chest.readyAt === undefined, '这个宝箱已经开始解锁');
  demand(!hasOne(account, ChestState.unlocking), '同一时间只能解锁一个宝箱');
  chest.readyAt = world.clock.now() + KINDS[chest.kind].time;
  return {};
});

register('kfpvp@queryClearCdCost', ({ account, args }) => ({
  cost: finishCost(account, chestAt(account, args.int('index'))),
}));

register('kfpvp@clearChestCd', ({ account, args }) => {
  const chest = chestAt(account, args.int('index'));
  demand(chest.readyAt !== undefined && timeLeft(account, chest) <= EARLY_FINISH, '现在还不能立即开启');
  pay(account, { diam: finishCost(account, chest) });
  return open(account, args.int('index'));
});

register('kfpvp@getChestReward', ({ account, args }) => {
  demand(stateOf(account, chestAt(account, args.int('index'))) === ChestState.ready, '宝箱还没有解锁');
  return open(account, args.int('index'));
});

register('kfpvp@getProbInfo', ({ account, args }) => {
  const pool = contents(chestAt(account, args.int('index')));
  return {
    probInfo: pool.map(({ thing, weight }) => ({
      prob: weight / totalWeight(pool),
      reward: showReward(account, thing),
    })),
  };
});
