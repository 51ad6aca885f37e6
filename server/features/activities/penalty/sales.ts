/*
 * Sells what helps in the penalty game: daily packs of tickets and two privilege cards. The three
 * single packs and the one that holds them all shut each other out, which both sides check through
 * the purchases counted by the shelf. The privilege cards keep their own state in the run, and the
 * kicks ask them whether to double a gain.
 */
import type { Reward } from '../../../../content/catalogue/rewards';
import type { PrivilegeCard } from '../../../../src/activities/penalty/records';
import type { PackRecord } from '../../../../src/model/records/money/PackRecord';
import { ActivityId } from '../../../../src/names/activities/ActivityId';
import { ONE_KEY_PACK } from '../../../../src/names/activities/penalty';
import { AdType } from '../../../../src/names/hosts/AdType';
import { demand } from '../../../net/Refusal';
import { defineRunState, type Pack, PackShelf, type Run, sell, shown, things } from '../../../world/activities';
import { give, heaped } from '../../../world/rewards';

const ALL_AT_ONCE = 5;
/**
 * The shelf is assigned further down, so it may be read only inside functions that run after the
 * module has loaded.
 */
const isAllBought = (run: Run): boolean => shelf.bought(run, ALL_AT_ONCE) > 0;

const singles = [
  [6, 3],
  [18, 10],
  [30, 18],
].map(
  ([money, kicks], index): Pack => ({
    id: index + 2,
    name: `${money}元点球礼包`,
    price: { money },
    reward: things({ icon_penalty: kicks, icon_diam: money * 10 }),
    per: 'day',
    // Once the joint pack is bought, its parts can't be bought again.
    opens: run => !isAllBought(run),
  }),
);

const shelf: PackShelf = new PackShelf(
  ActivityId.DianQiu,
  [
    {
      id: 1,
      name: '免费点球礼包',
      price: 'advert',
      reward: things({ icon_penalty: 2, icon_money: 10_000 }),
      per: 'day',
    },
    ...singles,
    {
      id: ALL_AT_ONCE,
      name: '点球礼包一键购买',
      price: { money: 45 },
      // Windows show the first reward as what it has more than the single ones.
      reward: [...things({ icon_penalty: 5 }), ...heaped(singles.flatMap(({ reward }) => reward))],
      per: 'day',
      // One single pack is enough to close the joint one, which costs 45 where the three cost 54
      // together.
      opens: run => singles.every(({ id }) => shelf.bought(run, id) === 0),
    },
  ],
  { adType: AdType.Activity_DianQiu },
);

export const packsOf = (run: Run): PackRecord[] =>
  shelf.list(run).map(pack => {
    if (pack.id === ALL_AT_ONCE) return { ...pack, type: ONE_KEY_PACK };
    // After the joint purchase the paid single packs are shown as used up, though none was bought
    // by itself. The free pack keeps its own count.
    return pack.cost > 0 && isAllBought(run) ? { ...pack, buyTimes: pack.max } : pack;
  });

/**
 * The key names both the state and the article on sale. A second purchase is refused while the
 * state is 1, and the grant sets it before giving the reward.
 */
function privilege(key: string, name: string, price: number, intro: string, reward: Reward[]) {
  const card = defineRunState(key, () => ({ state: 0 }));
  const payInfo = sell(ActivityId.DianQiu, key, {
    name,
    price,
    check: run => demand(card(run).state === 0, '已经拥有这张特权卡'),
    grant(run) {
      card(run).state = 1;
      return give(run.account, reward);
    },
  });
  return {
    isActive: (run: Run) => card(run).state === 1,
    record: (run: Run): PrivilegeCard => ({ ...card(run), payInfo, cost: price, intro, buyReward: shown(run, reward) }),
  };
}

export const shooterCard = privilege(
  'shooterCard',
  '射手特权卡',
  68,
  '本周每个进球带来双倍进度和碎片',
  things({ icon_penalty: 20, icon_diam: 680, box_gold: 1 }),
);
/**
 * It doubles the experience of a miss as well, from 5 to 10.
 */
export const expCard = privilege(
  'expCard',
  '经验特权卡',
  30,
  '本周每次射门获得双倍点球经验',
  things({ icon_penalty: 10, icon_diam: 300 }),
);
