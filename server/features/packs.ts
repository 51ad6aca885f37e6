/*
 * Offers packs for money, each for a limited time. Offers are kept per owner with an end time, and
 * expired ones are filtered out whenever they are read. A visit after enough new team levels, a
 * first departure from the shop without payment, and a command all go through offer, which stores
 * the pack and notifies the client. Buying goes through a product per pack, whose check demands an
 * open offer and whose delivery withdraws it.
 */
import { chestReward, itemReward, type Reward } from '../../content/catalogue/rewards';
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import type { Account } from '../world/Account';
import { defineCommand, readAmount } from '../world/commands';
import '../world/things/expressChests';
import { onEveryVisit } from '../world/accounts/visits';
import { defineProduct, payInfo } from '../world/money/orders';
import { defineSlice, type Owner } from '../world/Owner';
import { playerOf } from '../world/player';
import { counted } from '../world/progress/counters';
import { give, showRewards } from '../world/rewards';
import { DAY } from '../world/time/periods';

interface Pack {
  id: number;
  name: string;
  cost: number;
  /** What it is worth, as a multiple of its price. */
  ratio: number;
  reward: Reward[];
}

const packs: Pack[] = [
  {
    id: 1,
    name: '新星礼包',
    cost: 6,
    ratio: 12,
    reward: [itemReward('icon_diam', 180), itemReward('icon_draw', 5), itemReward('icon_energy', 60)],
  },
  {
    id: 2,
    name: '冲刺礼包',
    cost: 30,
    ratio: 8,
    reward: [
      itemReward('icon_diam', 600),
      itemReward('box_choose', 5),
      itemReward('icon_storm', 20),
      chestReward(4, 3),
    ],
  },
  {
    id: 3,
    name: '豪门礼包',
    cost: 68,
    ratio: 6.5,
    reward: [itemReward('icon_diam', 1200), itemReward('piece_any5', 20), itemReward('box_gold', 3), chestReward(5, 2)],
  },
];

/** At every tenth team level the next pack in turn is offered, for a day. */
const LEVELS_APART = 10;

/**
 * Levels 20 to 29 all give step 2, so a step changes only at a multiple of ten.
 */
const stepOf = (owner: Owner) => Math.floor(playerOf(owner).playerLv / LEVELS_APART);

/**
 * The step starts at the current level, so levels reached before bring no offer. A veteran begins
 * with packs 2 and 3 already marked as read, open for two and three days, and counts as having
 * left the shop.
 */
const offerData = defineSlice('offeredPacks', owner => ({
  step: stepOf(owner),
  hasLeftShop: owner.start === 'veteran',
  offers: (owner.start === 'veteran' ? [2, 3] : []).map(id => ({
    id,
    until: owner.world.clock.now() + id * DAY,
    isRead: true,
  })),
}));

const openOffers = (owner: Owner) => offerData(owner).offers.filter(({ until }) => until > owner.world.clock.now());
const offerOf = (owner: Owner, id: number) =>
  openOffers(owner).find(offer => offer.id === id) ?? refuse('该礼包已下架');
const goodsId = (id: number) => `popBag_${id}`;

function withdraw(owner: Owner, id: number): void {
  // Builds a new list from the open offers, so expired ones are dropped for good here too.
  offerData(owner).offers = openOffers(owner).filter(offer => offer.id !== id);
}

function offer(account: Account, id: number): void {
  // Taking out an earlier offer of the same pack keeps ids unique and starts its day afresh. The
  // list is fetched again below because withdraw replaces it.
  withdraw(account, id);
  offerData(account).offers.push({ id, until: account.world.clock.now() + DAY, isRead: false });
  account.world.push(account, 'push@popbag', {});
}

onEveryVisit(account => {
  const [data, step] = [offerData(account), stepOf(account)];
  if (step <= data.step) return;
  // Several steps at once bring a single offer, for the newest: going from level 9 to 31 gives
  // step 3 and so the third pack. Step 4 starts again with the first.
  data.step = step;
  offer(account, packs[(step - 1) % packs.length].id);
});

for (const { id, name, cost, reward } of packs)
  defineProduct(
    goodsId(id),
    cost,
    ({ account }) => {
      // A bought pack leaves the list before its reward is given, so it is no longer on offer
      // afterwards.
      withdraw(account, id);
      return give(account, reward);
    },
    { name, check: ({ account }) => void offerOf(account, id) },
  );

register('popBag@getInfo', ({ account, world }) => ({
  bagsInfo: openOffers(account).map(({ id, isRead, until }) => ({ id, isRead, leftTime: until - world.clock.now() })),
}));

register('popBag@getBag', ({ account, world, args }) => {
  const found = offerOf(account, args.int('id'));
  const pack = packs.find(({ id }) => id === found.id) ?? refuse('该礼包已下架');
  // Filtering keeps the same offer objects, so this marks the stored offer and not a copy.
  found.isRead = true;
  const reward = showRewards(account, pack.reward);
  // The reward prepared for display comes after the spread and so replaces the pack's own list.
  return { ...pack, reward, payInfo: payInfo(goodsId(pack.id)), leftTime: found.until - world.clock.now() };
});

// Who leaves the recharge screen for the first time without ever having paid is offered the cheapest pack.
register('popBag@closeShop', ({ account }) => {
  const data = offerData(account);
  if (!data.hasLeftShop && counted(account, 'paid') === 0) offer(account, packs[0].id);
  // Set whether or not a pack was offered, so a later visit to the shop does not bring this offer.
  data.hasLeftShop = true;
  return {};
});

defineCommand('pack', (account, _world, param) => {
  const id = readAmount(param);
  demand(
    packs.some(pack => pack.id === id),
    '没有这个礼包',
  );
  offer(account, id);
});
