import { itemReward } from '../../../content/catalogue/rewards';
import type { LadderModule, LadderPlace } from '../../../src/features/ladders/records';
import { NEVER_RENEWED } from '../../../src/names/competitions/ladders';
import type { FuncId } from '../../../src/names/FuncId';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { findPerson } from '../../world/people';
import type { Deed } from '../../world/progress/counters';
import { claimGoal, type GoalList, hasClaimable, listGoals } from '../../world/progress/goals';
import { showRewards } from '../../world/rewards';
import { type Place, placeOf, top } from '../../world/society/rankings';
import { spanOf } from '../../world/time/periods';
import { buy, goodsOf, type Shop } from '../../world/trade/shops';
import { type Ladder, ladderPlayer } from './Ladder';

const PLACES_SHOWN = 100;
const RENEWED = 2;

interface SideSettings {
  module: LadderModule;
  func: FuncId;
  played: Deed;
  won: Deed;
  shops: readonly Shop[];
}

function dailyTasks({ settings: { key, name, coin } }: Ladder, { played, won }: SideSettings): GoalList {
  const rows: [verb: string, deed: Deed, target: number, coins: number][] = [
    ['参加', played, 1, 60],
    ['参加', played, 3, 100],
    ['参加', played, 5, 140],
    ['赢得', won, 1, 100],
    ['赢得', won, 3, 200],
  ];
  const goals = rows.map(([verb, progress, target, coins], index) => ({
    id: index + 1,
    intro: `${verb}${target}场${name}`,
    progress,
    target,
    reward: [itemReward(coin, coins)],
  }));
  return { key: `${key} tasks`, period: 'day', goals };
}

/** Each division above the first pays once, to whoever has ever reached it. */
function divisionRewards(ladder: Ladder): GoalList {
  const { key, coin, divisions } = ladder.settings;
  const goals = divisions.slice(1).map(({ rank, rankName, from }) => ({
    id: rank,
    intro: rankName,
    progress: (owner: Owner) => ladder.dataOf(owner).bestPoint,
    target: from,
    reward: [itemReward('icon_diam', 20 * rank), itemReward(coin, 100 * rank)],
  }));
  return { key: `${key} divisions`, period: 'ever', goals };
}

function placeRecord(ladder: Ladder, { rank, person, score }: Place): LadderPlace {
  const { rank: division, rankPic, rankPicNum } = ladder.divisionAt(score);
  return { ...ladderPlayer(person), rank, point: score, rankLv: rank > 0 ? division : 0, rankPic, rankPicNum };
}

function shopList(account: Account, shops: readonly Shop[]) {
  return shops.flatMap(shop => {
    const renews = shop.period !== 'ever';
    const nextRefreshTime = renews ? spanOf(shop.period, account.world.clock.now()).end : -1;
    const refreshType = renews ? RENEWED : NEVER_RENEWED;
    return goodsOf(account, shop).map(goods => ({ ...goods, index: goods.id, nextRefreshTime, refreshType }));
  });
}

/** Answers the commands that both ladders have. Gives the way to the red dots of their rewards. */
export function serveSideScreens(ladder: Ladder, side: SideSettings) {
  const { module, func, shops } = side;
  const [tasks, divisions] = [dailyTasks(ladder, side), divisionRewards(ladder)];

  register(`${module}@getTaskInfo`, ({ account }) => ({ taskList: listGoals(account, tasks) }));
  register(`${module}@doneTask`, ({ account, args }) => ({ reward: claimGoal(account, tasks, args.int('id')) }));

  register(`${module}@getQualifyRankInfo`, ({ account }) => ({
    rankList: listGoals(account, divisions).map(({ state, reward, request }) => ({
      ...ladder.divisionAt(request.target),
      needPoint: request.target,
      rewardState: state,
      reward,
    })),
  }));
  register(`${module}@getQualifyRankReward`, ({ account, args }) => ({
    reward: claimGoal(account, divisions, args.int('rank')),
  }));

  register(`${module}@getRankRewardInfo`, ({ account }) => ({
    rankReward: ladder.bands().map(band => ({ ...band, reward: showRewards(account, band.reward) })),
  }));

  register(`${module}@getRankInfo`, ({ account, world }) => ({
    rankInfo: top(world, ladder.ranking, PLACES_SHOWN).map(place => placeRecord(ladder, place)),
    myRank: placeRecord(ladder, placeOf(account, ladder.ranking)),
  }));

  register(`${module}@getRecordList`, ({ account, world }) => ({
    records: ladder.dataOf(account).matches.map(({ targetId, ...match }) => ({
      ...match,
      target: { ...ladderPlayer(findPerson(world, targetId)!), targetId },
    })),
  }));

  register(`${module}@getShopInfo`, ({ account, world }) => ({
    shopList: shopList(account, shops),
    now: world.clock.now(),
  }));
  register(`${module}@buyShop`, ({ account, args }) => {
    demandOpen(account, func);
    return { reward: buy(account, shops, args.int('id'), args.int('num', { min: 1 })) };
  });

  return (account: Account) => ({
    dailyTaskTips: hasClaimable(account, tasks),
    rankTaskTips: hasClaimable(account, divisions),
  });
}
