import { itemReward } from '../../../content/catalogue/rewards';
import { TeamState } from '../../../src/names/competitions/teamBattle';
import { FuncId } from '../../../src/names/FuncId';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { ServerType } from '../../../src/names/ServerType';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { serverInfo } from '../../net/serverKinds';
import { type Account, accountData, type Link } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { between } from '../../world/chance';
import { demandOpen } from '../../world/functions';
import {
  defineMatchKind,
  type Fixture,
  findLiveMatch,
  halfTimeFormation,
  liveMatchOfPlayer,
  saveHalfTimeFormation,
  startLiveMatch,
} from '../../world/match';
import { newMatchId } from '../../world/match/running/ownMatch';
import { defineSlice } from '../../world/Owner';
import { findPerson, personOf } from '../../world/people';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { type Limit, left, use } from '../../world/progress/limits';
import { give } from '../../world/rewards';
import { teamOf } from '../../world/squad/teams';
import { spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { shelf } from '../../world/trade/shelf';
import { pairOf } from '../teamBattle/pairs';
import { chestRecords, EARLY_FINISH, hasChestNews, placeChest } from './chests';
import { Ladder } from './Ladder';
import { serveSideScreens } from './sideScreens';

declare module '../../world/progress/counters' {
  interface Deeds {
    matchmakingPlayed: true;
    matchmakingWon: true;
  }
}

const COIN = 'icon_matchpoint';
const NAMES = '街头新秀 社区好手 城市精英 地区劲旅 全国强队 洲际豪门 世界名宿 传奇之师 巅峰王者'.split(' ');
const POINTS_A_DIVISION = 150;
const LINEUP = { type: 62 };
/** Milliseconds after which a bot takes the place of a user who does not come. */
const WAIT = { least: 5000, most: 8000 };
const paidMatches: Limit = { key: 'matchmakingCoins', period: 'day', max: 10 };

const ladder = new Ladder({
  key: 'matchmakingLadder',
  name: '巅峰天梯',
  coin: COIN,
  divisions: NAMES.map((rankName, index) => ({
    rank: index + 1,
    rankName,
    rankPic: '',
    rankPicNum: 0,
    from: index * POINTS_A_DIVISION,
  })),
  veteranPoints: 810,
});

const rewardDots = serveSideScreens(ladder, {
  module: 'kfpvp',
  func: FuncId.Pipei,
  played: 'matchmakingPlayed',
  won: 'matchmakingWon',
  shops: [
    {
      key: 'matchmaking week',
      period: 'week',
      goods: shelf(100, COIN, [
        ['item_video', 2, 200, 10],
        ['item_medal', 1, 400, 10],
        ['item_equipstar', 2, 300, 10],
        ['item_crystal', 2, 400, 5],
        ['icon_equipdraw03', 1, 1500, 3],
        ['icon_memberexp', 20_000, 200, 10],
        ['piece_any4', 5, 1200, 4],
        ['icon_greatrefine', 5, 300, 5],
        ['icon_refinelock', 2, 300, 5],
      ]),
    },
    {
      key: 'matchmaking once',
      period: 'ever',
      goods: shelf(200, COIN, [
        ['icon_greatdraw', 2, 4000, 3],
        ['piece_any5', 10, 9000, 2],
      ]),
    },
  ],
});

interface Entry {
  /** A place in the queue, which outlasts a lost connection but not the session. From `until` on, a bot will do. */
  wait?: { session: string; until: number };
  /** There until the match is settled. */
  matchId?: string;
}

const entryOf = defineSlice<Entry>('matchmaking', () => ({}));
/** Connections that have been called to a match. On any other, a running match is news. */
const called = new WeakMap<Link, string>();

const ladderMatch = defineMatchKind<null>(BattleType.Pipei, match => {
  const users = [match.fixture.host, match.fixture.guest].flatMap(({ id }) => match.world.account(id) ?? []);
  const settleFor = (account: Account) => {
    const { outcome, progress } = ladder.book(account, match);
    const hasWon = outcome === Outcome.won;
    delete entryOf(account).matchId;
    count(account, 'matchmakingPlayed');
    count(account, 'matchmakingWon', Number(hasWon));
    if (hasWon) placeChest(account, progress.afterRankInfo.rank);
    if (!left(account, paidMatches)) return progress;
    use(account, paidMatches);
    return { ...progress, reward: give(account, [itemReward(COIN, hasWon ? 80 : 30)]) };
  };
  return { byPlayer: Object.fromEntries(users.map(account => [account.playerId, settleFor(account)])) };
});

/** The user's ladder match, while it is not over. */
function runningMatch(account: Account) {
  const { matchId } = entryOf(account);
  const match = matchId === undefined ? undefined : findLiveMatch(account.world, BattleType.Pipei, matchId);
  return match?.result ? undefined : match;
}

// One that has run out while the server was down is settled before anybody is called back to it.
onEveryVisit(runningMatch);
onEveryVisit(meetBot);

function callTo(account: Account, { id, host, guest }: Fixture): void {
  const players = [host, guest].map(({ id: playerId, battlePoint }) => {
    const person = findPerson(account.world, playerId)!;
    const { rank, rankName } = ladder.divisionAt(ladder.pointsOf(account, person));
    return { playerId, battlePoint, rank, rankName, serverName: person.serverName };
  });
  if (account.link) called.set(account.link, String(id));
  account.world.push(account, 'push@kfpvp', { schedule: { state: 1, players, match: serverInfo(ServerType.Pipei) } });
}

function pair(first: Account, secondId: string): void {
  const { world } = first;
  const id = newMatchId(first);
  const [host, guest] = [first.playerId, secondId].map(playerId => teamOf(world, playerId, LINEUP));
  const plan = { id, seed: world.random(), host, guest, shootout: true, kickoff: world.clock.now(), context: null };
  const { fixture } = startLiveMatch(world, ladderMatch, plan);
  for (const account of [first, world.account(secondId) ?? []].flat()) {
    Object.assign(entryOf(account), { wait: undefined, matchId: id });
    callTo(account, fixture);
  }
}

/** The wait of a user who is there. */
function waitOf(account: Account) {
  const wait = account.link && entryOf(account).wait;
  return wait?.session === accountData(account).session ? wait : undefined;
}

function meetBot(account: Account): void {
  const wait = waitOf(account);
  if (wait && account.world.clock.now() >= wait.until) pair(account, ladder.botFor(account).playerId);
}

function waitForOpponent(account: Account): void {
  const { world } = account;
  const until = world.clock.now() + between(world.random, WAIT.least, WAIT.most);
  entryOf(account).wait = { session: accountData(account).session, until };
  world.at(until, () => meetBot(account));
}

register('kfpvp@signUp', ({ account, world }) => {
  demandOpen(account, FuncId.Pipei);
  const running = runningMatch(account);
  const gapTo = (other: Account) => Math.abs(personOf(other).combatPower - personOf(account).combatPower);
  const others = world.allAccounts().filter(other => other !== account && waitOf(other));
  const [nearest] = others.sort((a, b) => gapTo(a) - gapTo(b));
  const isBusy = liveMatchOfPlayer(account) || pairOf(account)?.state === TeamState.lineup;
  demand(running || !isBusy, '你还有一场比赛正在进行');
  if (running) callTo(account, running.fixture);
  else if (nearest) pair(nearest, account.playerId);
  else waitForOpponent(account);
  return {};
});

register('kfpvp@cancelSignUp', ({ account }) => {
  demand(!runningMatch(account), '已经匹配到对手');
  delete entryOf(account).wait;
  return {};
});

register('kfpvp@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.Pipei);
  const now = world.clock.now();
  const { point, bestPoint, stats } = ladder.dataOf(account);
  const { rank, rankName, from } = ladder.divisionAt(point);
  return {
    seasonState: 1,
    matchTime: '全天',
    resetCd: spanOf('season', now).end - now,
    clearCdMinTime: EARLY_FINISH,
    rank,
    rankName,
    point,
    startPoint: from,
    needPoint: ladder.nextAfter(point) || from,
    historyRankInfo: { rank: ladder.divisionAt(bestPoint).rank },
    statInfo: stats,
    chests: chestRecords(account),
    kfPvpCoin: playerOf(account).kfPvpCoin,
  };
});

register('kfpvp@getHalfFormation', ({ account }) => halfTimeFormation(account));

register('kfpvp@saveHalfFormation', ({ account }) => ({ succ: Number(saveHalfTimeFormation(account)) }));

defineTip('kfPvp', account => {
  const { matchId } = entryOf(account);
  const hasMatch = matchId !== undefined && !!account.link && called.get(account.link) !== matchId;
  return { ...rewardDots(account), chestTips: hasChestNews(account), hasMatch };
});
