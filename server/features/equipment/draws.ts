import { equipmentReward, itemReward } from '../../../content/catalogue/rewards';
import { type Equipment, equipment } from '../../../content/catalogue/squad/equipment';
import type { RewardRecord } from '../../../src/model/records/RewardRecord';
import type { EquipOdds, EquipPoolRecord } from '../../../src/model/records/squad/equipReplies';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { FuncId } from '../../../src/names/FuncId';
import { AdType } from '../../../src/names/hosts/AdType';
import { EquipPool, FORGED_QUALITY, NO_WAIT } from '../../../src/names/squad/equip';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { defineActivity } from '../../world/activities';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { defineAdvert } from '../../world/money/adverts';
import { defineSlice, type Owner } from '../../world/Owner';
import { counted } from '../../world/progress/counters';
import { type Limit, use, used } from '../../world/progress/limits';
import { give, showReward, take } from '../../world/rewards';
import { offerDrawShare } from '../../world/society/shares';
import { HOUR } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { draw, equipmentPrizes, odds, type Pity, type Pool, prizesBy, untilPity } from '../../world/trade/draws';
import { isBagFull } from './forge';

/** A pool with its terms. Its first promise is the yellow one, its second the red one. */
interface Crate extends Pool {
  type: EquipPool;
  pities: readonly Pity[];
  ticket: string;
  /** Of one draw, where diamonds stand in for tickets. */
  diamonds?: number;
  freeEveryHours?: number;
}

const TEN = 10;
const TEN_DRAW_DISCOUNT = 0.9;
const DRAWS_A_DAY = 200;

const RED_WEIGHTS = { 3: 40, 4: 45, 5: 12, 6: 3 };

const RED: Crate = {
  key: 'equipment red',
  type: EquipPool.red,
  deed: 'equipmentDrawn',
  prizes: equipmentPrizes(RED_WEIGHTS),
  pities: [
    { every: 3, quality: 4 },
    { every: 10, quality: 5 },
  ],
  ticket: 'icon_equipdraw03',
  diamonds: 200,
};

const YELLOW: Crate = {
  key: 'equipment yellow',
  type: EquipPool.yellow,
  deed: 'equipmentDrawn',
  prizes: equipmentPrizes({ 3: 72, 4: 25, 5: 3 }),
  pities: [{ every: 10, quality: 4 }],
  ticket: 'icon_equipdraw02',
  freeEveryHours: 24,
};

const PURPLE: Crate = {
  key: 'equipment purple',
  type: EquipPool.purple,
  deed: 'equipmentDrawn',
  prizes: equipmentPrizes({ 2: 45, 3: 50, 4: 5 }),
  pities: [{ every: 30, quality: 4 }],
  ticket: 'icon_equipdraw01',
  freeEveryHours: 8,
};

const CRATES = [PURPLE, YELLOW, RED];
const crateOf = (type: number) => CRATES.find(crate => crate.type === type) ?? refuse('没有这个装备箱');

/** Comes with the first draw ever: anybody can wear it. */
const ROOKIE_SUIT = equipment.filter(({ suit }) => suit.suitId === 1).map(({ id }) => equipmentReward(id));

/** When each pool's next free draw is due. */
const freeAt = defineSlice('equipmentDraws', (): Partial<Record<EquipPool, number>> => ({}));

const waitFor = (owner: Owner, { type }: Crate) => Math.max(0, (freeAt(owner)[type] ?? 0) - owner.world.clock.now());
const isFree = (owner: Owner, crate: Crate) => crate.freeEveryHours !== undefined && waitFor(owner, crate) === 0;
const ticketsFor = (owner: Owner, { ticket }: Crate) => showReward(owner, itemReward(ticket, 1));
const diamonds = (num: number) => itemReward('icon_diam', num);

const daily = ({ key }: Crate): Limit => ({ key, period: 'day', max: DRAWS_A_DAY, refusal: '今日抽取次数不足' });

function recordOf(owner: Owner, crate: Crate): EquipPoolRecord {
  const [yellowLeftTimes, redLeftTimes] = crate.pities.map(pity => untilPity(owner, crate, pity));
  const price = (draws: number) => (crate.diamonds ? showReward(owner, diamonds(crate.diamonds * draws)) : undefined);
  return {
    type: crate.type,
    itemOneCost: ticketsFor(owner, crate),
    diamOneCost: price(1),
    diamTenCost: price(TEN * TEN_DRAW_DISCOUNT),
    freeTimes: Number(isFree(owner, crate)),
    freeLeftTime: (crate.freeEveryHours && waitFor(owner, crate)) || NO_WAIT,
    dayDrawTimes: used(owner, daily(crate)),
    maxDayDrawTimes: DRAWS_A_DAY,
    yellowLeftTimes,
    redLeftTimes,
  };
}

function charge(owner: Owner, crate: Crate, times: number): void {
  if (times === 1 && isFree(owner, crate)) {
    freeAt(owner)[crate.type] = owner.world.clock.now() + crate.freeEveryHours! * HOUR;
    return;
  }
  const tickets = crate.diamonds ? Math.min(times, ticketsFor(owner, crate).currNum) : times;
  const lacking = times - tickets;
  const due = (crate.diamonds ?? 0) * (lacking === TEN ? TEN * TEN_DRAW_DISCOUNT : lacking);
  take(owner, [itemReward(crate.ticket, tickets), diamonds(due)]);
}

/** Whatever has paid for it, the first draw brings the suit. */
function drawPieces(account: Account, crate: Crate, times = 1): RewardRecord[] {
  const isFirst = counted(account, 'equipmentDrawn') === 0;
  const reward = draw(account, crate, times);
  return isFirst ? [...reward, ...give(account, ROOKIE_SUIT)] : reward;
}

function drawFrom(account: Account, crate: Crate, times: number): RewardRecord[] {
  demandOpen(account, FuncId.EquipDrop);
  demand(Number.isInteger(times) && times > 0 && times <= TEN, '抽取次数有误');
  demand(!isBagFull(account), '装备背包已满，请先分解一些装备');
  use(account, daily(crate), times);
  charge(account, crate, times);
  const reward = drawPieces(account, crate, times);
  offerDrawShare(
    account,
    reward.filter(({ quality }) => quality >= FORGED_QUALITY),
  );
  return reward;
}

function oddsOf(crate: Crate): EquipOdds {
  const chances = new Map<number, number>();
  for (const { quality, prob } of odds(crate)) chances.set(quality, (chances.get(quality) ?? 0) + prob);
  const collections = [...chances].map(([collection, prob]) => ({ collection, prob: Math.round(prob * 10_000) / 100 }));
  return { equipProbInfo: { collections } };
}

register('cardShop@getCallEquipInfo', ({ account }) => ({ typeInfo: CRATES.map(crate => recordOf(account, crate)) }));

register('cardShop@callEquip', ({ account, args }) => ({
  reward: drawFrom(account, crateOf(args.int('type')), args.int('times')),
}));

register('cardShop@getEquipProb', ({ args }) => oddsOf(crateOf(args.int('type'))));

defineAdvert(AdType.Equip_shop_huang, {
  perDay: 1,
  isOffered: ({ account, id }) => id === 0 && isFunctionOpen(account, FuncId.EquipDrop),
  grant: ({ account }) => drawPieces(account, YELLOW),
});

defineTip('equipShop', account => ({
  hasTips:
    isFunctionOpen(account, FuncId.EquipDrop) &&
    CRATES.some(crate => isFree(account, crate) || ticketsFor(account, crate).currNum >= TEN),
}));

/** The events: red pools whose best prizes are all for one position. */
const POSITION_OF_EVENT = [
  [ActivityId.EquipSpecDrop, '4'],
  [ActivityId.EquipSpecDrop2, '3'],
  [ActivityId.EquipSpecDrop3, '1'],
  [ActivityId.EquipSpecDrop4, '0'],
] as const;

for (const [id, position] of POSITION_OF_EVENT) {
  const isPrize = ({ quality, suit }: Equipment) => quality < FORGED_QUALITY || suit.memberType.includes(position);
  const prizes = prizesBy(RED_WEIGHTS, quality =>
    equipment.filter(piece => piece.quality === quality && isPrize(piece)).map(piece => equipmentReward(piece.id)),
  );
  const crate = { ...RED, key: `equipment event ${id}`, prizes };
  defineActivity(id, {
    info: ({ account }) => recordOf(account, crate),
    getReward: ({ account }, param) => drawFrom(account, crate, Number(param)),
    getProb: () => oddsOf(crate),
  });
}
