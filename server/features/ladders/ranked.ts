import { itemReward } from '../../../content/catalogue/rewards';
import type { LadderSideInfo } from '../../../src/model/records/match/MatchRecord';
import { FuncId } from '../../../src/names/FuncId';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { AUTO_PLAYED } from '../../../src/names/squad/lineup';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { pick } from '../../world/chance';
import { demandOpen } from '../../world/functions';
import { playOut, report } from '../../world/match';
import { newMatchId } from '../../world/match/running/ownMatch';
import { type Person, personOf } from '../../world/people';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { type Limit, left, use } from '../../world/progress/limits';
import { give } from '../../world/rewards';
import { placeOf } from '../../world/society/rankings';
import { teamOf } from '../../world/squad/teams';
import { spanOf } from '../../world/time/periods';
import { defineTip } from '../../world/tips';
import { shelf } from '../../world/trade/shelf';
import { Ladder } from './Ladder';
import { serveSideScreens } from './sideScreens';

const COIN = 'icon_qualifying';
const CLASSES = ['青铜', '白银', '黄金', '铂金', '钻石'];
const STEPS = ['三', '二', '一'];
const POINTS_A_STEP = 100;
const COINS = { [Outcome.won]: 60, [Outcome.draw]: 40, [Outcome.lost]: 20 };
/** Users whose strength differs by no more than this share are drawn as opponents, too. */
const SIMILAR = 0.2;

const steps = [
  ...CLASSES.flatMap((name, kind) =>
    STEPS.map((step, index) => ({ rankName: `${name}${step}级`, rankPic: `class_${kind}`, rankPicNum: 3 - index })),
  ),
  { rankName: '绿茵之王', rankPic: `class_${CLASSES.length}`, rankPicNum: 0 },
];

const ladder = new Ladder({
  key: 'rankedLadder',
  name: '排位赛',
  coin: COIN,
  divisions: steps.map((step, index) => ({ ...step, rank: index + 1, from: index * POINTS_A_STEP })),
  veteranPoints: 880,
});

const matches: Limit = { key: 'rankedLadder', period: 'day', max: 10, refusal: '今日的排位赛场次已用完' };

const rewardDots = serveSideScreens(ladder, {
  module: 'fifaArena',
  func: FuncId.MatchRank,
  played: 'rankedPlayed',
  won: 'rankedWon',
  shops: [
    {
      key: 'ranked week',
      period: 'week',
      goods: shelf(100, COIN, [
        ['icon_coachexp', 2000, 150, 10],
        ['item_playbook', 2, 200, 10],
        ['item_license', 1, 400, 5],
        ['item_talent', 1, 500, 5],
        ['icon_draw', 1, 600, 5],
        ['icon_money', 100_000, 200, 10],
        ['box_gold', 1, 800, 3],
      ]),
    },
    {
      key: 'ranked once',
      period: 'ever',
      goods: shelf(200, COIN, [
        ['icon_greatdraw', 1, 2500, 4],
        ['piece_any5', 10, 9000, 2],
      ]),
    },
  ],
});

function opponentFor(account: Account): Person {
  const { world } = account;
  const { combatPower } = personOf(account);
  const equals = world
    .allAccounts()
    .filter(other => other !== account && ladder.dataOf(other).point > 0)
    .map(personOf)
    .filter(other => Math.abs(other.combatPower - combatPower) <= SIMILAR * combatPower);
  return pick(world.random, [...equals, ladder.botFor(account), ladder.botFor(account)]);
}

function sideOf(account: Account, person: Person) {
  const { type, halves } = AUTO_PLAYED.matchrank;
  const [first, second] = halves.map(args => teamOf(account.world, person.playerId, { type, args }));
  const { rankName, rankPic, rankPicNum } = ladder.divisionAt(ladder.pointsOf(account, person));
  const { serverName } = person;
  const info: LadderSideInfo = { battlePoint: first.battlePoint, serverName, rankName, rankPic, rankPicNum };
  return { first, second, info };
}

register('fifaArena@getInfo', ({ account, world }) => {
  demandOpen(account, FuncId.MatchRank);
  const now = world.clock.now();
  const { point } = ladder.dataOf(account);
  const { rankName, rankPic, rankPicNum } = ladder.divisionAt(point);
  return {
    fifaArenaPoint: playerOf(account).fifaArenaPoint,
    resetCd: spanOf(matches.period, now).end - now,
    seasonCd: spanOf('season', now).end - now,
    rankNo: placeOf(account, ladder.ranking).rank,
    rankName,
    rankPic,
    rankPicNum,
    point,
    needPoint: ladder.nextAfter(point),
    matchTime: left(account, matches),
  };
});

// A user who is drawn as the opponent risks nothing: he was not asked.
register('fifaArena@startMatch', ({ account, world }) => {
  demandOpen(account, FuncId.MatchRank);
  use(account, matches);
  const [host, guest] = [personOf(account), opponentFor(account)].map(person => sideOf(account, person));
  const match = playOut({
    id: newMatchId(account),
    type: BattleType.Rank,
    seed: world.random(),
    host: host.first,
    guest: guest.first,
    secondHalf: { [AttSide.left]: host.second, [AttSide.right]: guest.second },
    shootout: true,
    metaData: { hostArenaInfo: host.info, guestArenaInfo: guest.info },
  });
  const { outcome, progress } = ladder.book(account, match);
  for (const deed of ['matchPlayed', 'rankedPlayed'] as const) count(account, deed);
  for (const deed of ['matchWon', 'rankedWon'] as const) count(account, deed, Number(outcome === Outcome.won));
  count(account, 'goalScored', match.score[0]);
  return report(match, { ...progress, reward: give(account, [itemReward(COIN, COINS[outcome])]) });
});

defineTip('fifaArena', rewardDots);
