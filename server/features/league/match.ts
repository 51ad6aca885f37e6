import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import { ROUNDS } from '../../../src/names/competitions/league';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { defineCommand, readAmount } from '../../world/commands';
import { carryBookings, defineMatchKind, type Finished, settleLeftMatch, startMatch } from '../../world/match';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { gainFans } from '../../world/progress/fans';
import { give } from '../../world/rewards';
import { defineLineupKind, openLineup } from '../../world/squad/formationRecords';
import type { Team, Terms } from '../../world/squad/Team';
import { teamOf } from '../../world/squad/teams';
import { spendTeamTalk } from '../../world/squad/teamTalk';
import { teamOn } from '../../world/squad/terms';
import { transportEffect } from '../../world/things/transport';
import { keepResult } from '../../world/tournament';
import { useFightTime } from './fightTimes';
import { editionOf, matchIdOf, nextFixture, seasonOf, tableOf, teamOfClub, USER } from './season';
import { fansFor, matchReward, seasonReward } from './tiers';

const LINEUP = { type: BattleType.Match };
const REVERSED = { [Outcome.won]: Outcome.lost, [Outcome.lost]: Outcome.won, [Outcome.draw]: Outcome.draw };

const dueFixture = (account: Account) => nextFixture(account) ?? refuse('本赛季已经结束');

/** In the second town, players have good and poor days: the same ones in the editor and on the pitch. */
function formIn(account: Account, teamId: string): Terms {
  const { number, played } = seasonOf(account);
  return playerOf(account).dlcVersion ? { formSeed: `form ${number} ${played} ${teamId}` } : {};
}

/** The user's team has made the journey, and heard what was said in the dressing room. */
function readyTerms(account: Account): Terms {
  const talk = spendTeamTalk(account);
  const journey = 1 + transportEffect(account, dueFixture(account).host === USER);
  return { ...formIn(account, account.playerId), lift: makeAttrs(key => talk[key] * journey) };
}

function rivalTeam(account: Account, rival: number): Team {
  const team = teamOfClub(account, rival);
  return teamOn(formIn(account, team.id), team);
}

function notePlayers(account: Account, { fixture, scorers }: Finished): void {
  const { players } = seasonOf(account);
  const entryOf = (memberId: number) => {
    players[memberId] ??= { goals: 0, rounds: 0 };
    return players[memberId];
  };
  const goals = scorers[AttSide.left].map(({ memberId }) => memberId);
  for (const id of new Set([...fixture.host.members.map(({ memberId }) => memberId), ...goals])) entryOf(id).rounds++;
  for (const id of goals) entryOf(id).goals++;
}

/** The other matches of the round are played when the table is next read. */
function endRound(account: Account): void {
  const season = seasonOf(account);
  if (++season.played === ROUNDS) give(account, seasonReward(season.tier, tableOf(account).get(USER)!.rank));
}

// On the pitch the user is always the host, wherever the schedule has him play.
const leagueMatch = defineMatchKind<null>(BattleType.Match, match => {
  const { score, outcome } = match;
  const account = match.world.account(match.fixture.host.id)!;
  const { round, host } = dueFixture(account);
  const { tier } = seasonOf(account);
  keepResult(
    editionOf(account),
    matchIdOf(round, host),
    host === USER ? { score, outcome } : { score: [score[1], score[0]], outcome: REVERSED[outcome] },
  );
  notePlayers(account, match);
  carryBookings(match.world, match);
  endRound(account);
  count(account, 'leaguePlayed');
  if (outcome === Outcome.won) count(account, 'leagueWon');
  return {
    reward: give(account, matchReward(tier, outcome)),
    ...gainFans(account, Math.round(fansFor(tier, outcome))),
  };
});

defineLineupKind(BattleType.Match, account => {
  const fixture = nextFixture(account);
  return {
    terms: formIn(account, account.playerId),
    opponent: fixture && rivalTeam(account, fixture.rival),
  };
});

register('formation@getLeagueFormationInfo', ({ account }) => openLineup(account, LINEUP));

register('league@createMatch', ({ account }) => {
  settleLeftMatch(account);
  const { rival } = dueFixture(account);
  useFightTime(account, seasonOf(account).tier);
  const host = teamOn(readyTerms(account), teamOf(account.world, account.playerId, LINEUP));
  const guest = rivalTeam(account, rival);
  return startMatch(account, leagueMatch, { host, guest, cardsCountIn: LINEUP, context: null });
});

defineCommand('rounds', (account, _world, param) => {
  settleLeftMatch(account);
  for (let left = readAmount(param); left > 0 && nextFixture(account); left--) endRound(account);
});
