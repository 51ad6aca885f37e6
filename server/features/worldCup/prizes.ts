import { titleReward } from '../../../content/catalogue/looks';
import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import type { Placing } from '../../../src/features/worldcup/records';
import { TOOK_PART } from '../../../src/names/competitions/worldCup';
import { register } from '../../net/registry';
import { SERVER_NAME } from '../../net/serverKinds';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { defineSlice } from '../../world/Owner';
import { showRewards } from '../../world/rewards';
import { sendMail } from '../../world/society/mail';
import { placeIn, tableOf } from '../../world/tournament';
import type { World } from '../../world/World';
import { association } from '../plaza/association';
import { calendar, seasonOf } from './calendar';
import { type Cup, cupOf, groupOf } from './cup';
import { signUpBook, signUpsOf } from './signUps';

/** For each win in a group. */
export const WIN_PRIZE = itemReward('icon_diam', 50);

const OUT_IN_GROUP = 48;
const PLACED = 1;

const prize = (diamonds: number, coins: number, more: Reward) => [
  itemReward('icon_diam', diamonds),
  itemReward('icon_kfmatch3', coins),
  more,
];
const scrolls = (count: number) => itemReward('icon_greatdraw', count);

const PRIZES = new Map<number, Reward[]>([
  [1, prize(3000, 3000, titleReward('world_cup_champion'))],
  [2, prize(2000, 2000, scrolls(8))],
  [3, prize(1500, 1500, scrolls(6))],
  [4, prize(1200, 1200, scrolls(5))],
  [8, prize(900, 900, scrolls(3))],
  [16, prize(600, 600, scrolls(2))],
  [32, prize(400, 400, scrolls(1))],
  [OUT_IN_GROUP, prize(200, 200, itemReward('icon_draw', 2))],
  [TOOK_PART, [itemReward('icon_kfmatch3', 100), itemReward('icon_money', 100_000)]],
]);

const honours = defineSlice('worldCupHonours', ({ start }) => ({
  placings: (start === 'veteran' ? [{ season: 1, type: PLACED, rank: 16 }] : []) as Placing[],
  paid: { season: 0, wins: 0 },
}));

function payWins(account: Account, season: number, cup: Cup): void {
  const group = groupOf(cup, account.playerId);
  const wins = (group && tableOf(group).find(({ entrant }) => entrant.id === account.playerId)?.wins) ?? 0;
  const { paid } = honours(account);
  const unpaid = wins - (paid.season === season ? paid.wins : 0);
  if (unpaid <= 0) return;
  honours(account).paid = { season, wins };
  const items = [{ ...WIN_PRIZE, num: WIN_PRIZE.num * unpaid }];
  sendMail(account, { title: '世界大赛获胜奖励', content: `你的球队在小组赛中又赢下了${unpaid}场比赛。`, items });
}

function payPlacing(account: Account, season: number, cup: Cup): void {
  const rank = placeIn(cup.knockout, account.playerId) ?? (groupOf(cup, account.playerId) ? OUT_IN_GROUP : TOOK_PART);
  const words = rank === TOOK_PART ? '感谢你参加选拔赛。' : `你的球队获得了第${rank}名。`;
  honours(account).placings.push({ season, type: PLACED, rank });
  sendMail(account, {
    title: '世界大赛名次奖励',
    content: `第${season}届世界大赛已经落幕，${words}`,
    items: PRIZES.get(rank),
  });
}

/** Pays all users of the editions that are over, whoever is the first to come by. */
function closeSeasons(world: World): void {
  const book = signUpBook(world);
  for (const season of Object.keys(book.seasons).map(Number)) {
    if (season <= book.paidUpTo || season > calendar.lastPlayed(world)) continue;
    const cup = cupOf(world, season);
    for (const playerId of new Set(signUpsOf(world, season).map(({ id }) => id))) {
      payWins(world.account(playerId)!, season, cup);
      payPlacing(world.account(playerId)!, season, cup);
    }
    book.paidUpTo = season;
    // The edition before is no longer shown anywhere.
    for (const old of Object.keys(book.seasons).map(Number)) if (old < season) delete book.seasons[old];
  }
}

onEveryVisit((account, world) => {
  closeSeasons(world);
  const { seasons, paidUpTo } = signUpBook(world);
  const isRunning = Object.keys(seasons).some(season => Number(season) > paidUpTo);
  if (isRunning) payWins(account, seasonOf(world), cupOf(world));
});

register('worldCup@getResultInfo', ({ account, world }) => ({
  serverName: SERVER_NAME,
  fifaInfo: { name: association(world.shared).name },
  list: honours(account).placings,
}));

register('worldCup@getRewardInfo', ({ account }) => ({
  rewardList: [...PRIZES].map(([rank, things]) => ({ rank, reward: showRewards(account, things) })),
}));
