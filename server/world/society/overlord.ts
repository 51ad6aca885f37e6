import { itemReward } from '../../../content/catalogue/rewards';
import { SERVER_NAME } from '../../net/serverKinds';
import type { Account } from '../Account';
import { onEveryVisit } from '../accounts/visits';
import { seeded } from '../chance';
import { defineSlice } from '../Owner';
import { countedIn } from '../progress/counters';
import { DAY, type Span, spanOf } from '../time/periods';
import type { World } from '../World';
import { sendMail } from './mail';
import { placeOf, type Ranking } from './rankings';

/** What a win and a goal add to a manager's points, and so to his association's. */
export const POINTS = { matchWon: 10, goalScored: 2 };
/** The players within this place get the better terms. */
export const BEST_PLAYERS = 10;
const PLAIN_TERMS = { maxCallTimes: 200, freeCallTimes: 20 };
const PLAIN_POOL = {
  cardShop: null,
  cardShopName: '普通霸主卡池',
  cardShopIntro: '招募次数越多，卡池的品质越高。',
  headStart: 0,
};

/** By the association's place. Its pool begins as if `headStart` draws were made. */
export const PRIZES = [
  { metal: '黄金', cardShop: 23, headStart: 150, best: { maxCallTimes: 300, freeCallTimes: 50 }, diam: 1500 },
  { metal: '白银', cardShop: 24, headStart: 100, best: { maxCallTimes: 260, freeCallTimes: 40 }, diam: 1000 },
  { metal: '青铜', cardShop: 25, headStart: 50, best: { maxCallTimes: 230, freeCallTimes: 30 }, diam: 600 },
].map(({ metal, cardShop, headStart, best, diam }) => ({
  pool: {
    cardShop,
    headStart,
    cardShopName: `${metal}霸主卡池`,
    cardShopIntro: `下个赛季的霸主招募直接从${metal}卡池开始，红色球员的概率更高。`,
  },
  brackets: [
    { ...best, reward: [itemReward('icon_diam', diam)] },
    { ...PLAIN_TERMS, reward: [itemReward('icon_diam', diam / 5)] },
  ],
}));

const ASSOCIATIONS = [
  { name: '云港足协', serverName: SERVER_NAME },
  { name: '北岭足协', serverName: '北岭一区' },
  { name: '金沙足协', serverName: '金沙二区' },
  { name: '南湾足协', serverName: '南湾三区' },
];
/** Points that an association's many managers gather in a day. */
const DAILY_POINTS = 6000;

const daysOf = (season: Span, now: number) => (Math.min(now, season.end) - season.start) / DAY;
const pointsOf = (account: Account, season: Span) =>
  POINTS.matchWon * countedIn(account, 'matchWon', season) +
  POINTS.goalScored * countedIn(account, 'goalScored', season);

/** Of the running season, unless another is given. */
export const overlordRanking = (season?: Span): Ranking => ({
  scoreOf: account => pointsOf(account, season ?? spanOf('season', account.world.clock.now())),
  botScore({ playerId, lv }, now) {
    const span = season ?? spanOf('season', now);
    return Math.floor(2 * lv * seeded(`${playerId} ${span.start}`)() * daysOf(span, now));
  },
});

/** The best first. */
export function associations(world: World, season = spanOf('season', world.clock.now())) {
  const ofUsers = world.allAccounts().reduce((sum, account) => sum + pointsOf(account, season), 0);
  return ASSOCIATIONS.map((association, index) => {
    const pace = DAILY_POINTS * (0.9 + 0.2 * seeded(`${association.name} ${season.start}`)());
    const value = Math.floor(pace * daysOf(season, world.clock.now())) + (index === 0 ? ofUsers : 0);
    return { ...association, pic: String(index + 1), value };
  }).sort((a, b) => b.value - a.value);
}

export interface Places {
  serverRank: number;
  /** -1 without points. */
  playerRank: number;
}

export const placesIn = (account: Account, season?: Span): Places => ({
  serverRank: associations(account.world, season).findIndex(({ serverName }) => serverName === SERVER_NAME) + 1,
  playerRank: placeOf(account, overlordRanking(season)).rank,
});

/** Who has no points shares in nothing. */
export function prizeFor({ serverRank, playerRank }: Places) {
  const prize = playerRank > 0 ? PRIZES[serverRank - 1] : undefined;
  if (!prize) return { ...PLAIN_POOL, ...PLAIN_TERMS, reward: [] };
  return { ...prize.pool, ...prize.brackets[playerRank <= BEST_PLAYERS ? 0 : 1] };
}

/** The places of the season that ended at `until`. */
export const lastSeason = defineSlice('overlord', ({ start, world }) => ({
  until: spanOf('season', world.clock.now()).start,
  ...(start === 'veteran' ? { serverRank: 3, playerRank: 37 } : { serverRank: ASSOCIATIONS.length, playerRank: -1 }),
}));

/** On which the player draws from the overlord's pool in this season. */
export const termsWon = (account: Account) => prizeFor(lastSeason(account));

onEveryVisit((account, world) => {
  const last = lastSeason(account);
  const { start } = spanOf('season', world.clock.now());
  if (last.until >= start) return;
  // The season of the last visit is paid, however long ago it was.
  const { reward } = prizeFor(placesIn(account, spanOf('season', last.until)));
  if (reward.length > 0)
    sendMail(account, { title: '绿茵霸主赛季奖励', content: '感谢你为足协出力，请收下这份赛季奖励。', items: reward });
  Object.assign(last, { until: start }, placesIn(account, spanOf('season', start - 1)));
});
