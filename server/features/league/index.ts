import { playerReward } from '../../../content/catalogue/rewards';
import type { LeagueRecord } from '../../../src/features/league/records';
import type { LeaguePromotion } from '../../../src/model/records/competitions/LeaguePromotion';
import { ROUNDS, SeasonState } from '../../../src/names/competitions/league';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { demandOpen } from '../../world/functions';
import { settleLeftMatch } from '../../world/match';
import { standingOf } from '../../world/progress/standing';
import { showRewards } from '../../world/rewards';
import { levelCapIn } from '../../world/squad/cards/cardLevels';
import { ownTeam } from '../../world/squad/teams';
import { teamTalkStages } from '../../world/squad/teamTalk';
import { transportEffect } from '../../world/things/transport';
import { wonOverBy } from '../market/offers';
import { fightTimesRecord } from './fightTimes';
import './match';
import { newSeason, nextFixture, roundResults, seasonOf, tableOf, USER } from './season';
import { fansFor, goldFor, matchReward, seasonReward, tierChange } from './tiers';

/** A client asks for the league in the moment in which it starts a match: so young a match has not been left. */
const JUST_BEGUN = 3000;

function bestPlayer(account: Account): LeagueRecord['bestPlayer'] {
  const [best] = Object.entries(seasonOf(account).players).sort(([, a], [, b]) => b.goals - a.goals);
  const [memberId, { goals, rounds }] = best ?? [ownTeam(account).members.at(-1)!.memberId, { goals: 0, rounds: 0 }];
  return { ...playerReward(Number(memberId)), goals, rounds, goalPerRound: goals / Math.max(1, rounds) };
}

function leagueRecord(account: Account): LeagueRecord {
  const { number, tier, played } = seasonOf(account);
  const table = tableOf(account);
  const fixture = nextFixture(account);
  const record = {
    season: number,
    currRound: Math.min(played + 1, ROUNDS),
    lv: tier,
    reward: showRewards(account, matchReward(Math.max(1, tier))),
    transportEffect: [transportEffect(account, fixture?.host === USER)],
    teamRankList: [...table.values()],
    ...fightTimesRecord(account),
    ...teamTalkStages(account),
  };
  if (fixture)
    return {
      ...record,
      state: SeasonState.running,
      attTeam: table.get(fixture.host),
      defTeam: table.get(fixture.guest),
    };
  const own = table.get(USER);
  if (!own) return { ...record, state: SeasonState.toBegin };
  const rankReward = showRewards(account, seasonReward(tier, own.rank));
  const myTeam = { ...own, rankReward, lvChange: tierChange(tier, own.rank) };
  return { ...record, state: SeasonState.over, myTeam, bestPlayer: bestPlayer(account) };
}

register('league@getInfo', ({ account }) => {
  demandOpen(account, FuncId.League);
  settleLeftMatch(account, JUST_BEGUN);
  return leagueRecord(account);
});

function promotionRecord(oldLeagueLv: number, leagueLv: number) {
  const memberLimitLv = levelCapIn(leagueLv);
  return {
    oldLeagueLv,
    leagueLv,
    memberLimitLv: memberLimitLv > levelCapIn(oldLeagueLv) ? memberLimitLv : 0,
    goldAdd: goldFor(leagueLv),
    fansAdd: fansFor(leagueLv),
    marketMemberShopList: wonOverBy(oldLeagueLv, leagueLv),
  } satisfies LeaguePromotion;
}

register('league@beginNewSeason', ({ account, world }) => {
  demandOpen(account, FuncId.League);
  demand(!nextFixture(account), '本赛季还没有结束');
  const season = seasonOf(account);
  const standing = standingOf(account);
  const rank = tableOf(account).get(USER)?.rank;
  const oldLeagueLv = Math.max(1, standing.leagueLv);
  const leagueLv = oldLeagueLv + (rank ? tierChange(oldLeagueLv, rank) : 0);
  standing.leagueLv = leagueLv;
  if (rank === 1) standing.wonLv = Math.max(standing.wonLv ?? 0, oldLeagueLv);
  Object.assign(season, newSeason(season.number + 1, leagueLv, `${account.playerId} ${season.number}`));
  if (leagueLv > oldLeagueLv)
    world.push(account, 'push@tips', { tips: { memberLimitLv: promotionRecord(oldLeagueLv, leagueLv) } });
  return { lv: leagueLv, season: season.number };
});

register('league@getLastRoundResult', ({ account }) => {
  const round = seasonOf(account).played;
  return { round, results: round ? roundResults(account, round) : [] };
});

register('league@getRoundResult', ({ account, args }) => ({
  results: roundResults(account, args.int('round', { min: 1, max: seasonOf(account).played })),
}));
