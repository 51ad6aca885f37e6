import { ROUNDS } from '../../../src/names/competitions/league';
import { AttSide } from '../../../src/names/match/BattleConst';
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { between, seeded } from '../../world/chance';
import { defineCommand, readAmount } from '../../world/commands';
import { carryBookings, defineMatchKind, type Finished, settleLeftMatch, startMatch } from '../../world/match';
import { playerOf } from '../../world/player';
import { count } from '../../world/progress/counters';
import { gainFans } from '../../world/progress/fans';
import { give } from '../../world/rewards';
import { defineLineupKind, openLineup, setForm } from '../../world/squad/formationRecords';
import { battlePointOf, scaleAttrs } from '../../world/squad/strength';
import { strengthOf, type Team } from '../../world/squad/Team';
import { teamOf } from '../../world/squad/teams';
import { spendTeamTalk } from '../../world/squad/teamTalk';
import { transportEffect } from '../../world/things/transport';
import { keepResult } from '../../world/tournament';
import { useFightTime } from './fightTimes';
import { editionOf, matchIdOf, nextFixture, seasonOf, tableOf, teamOfClub, USER } from './season';
import { fansFor, matchReward, seasonReward } from './tiers';

const LINEUP = { type: BattleType.Match };
const REVERSED = { [Outcome.won]: Outcome.lost, [Outcome.lost]: Outcome.won, [Outcome.draw]: Outcome.draw };

const dueFixture = (account: Account) => nextFixture(account) ?? refuse('本赛季已经结束');

function afterJourney(account: Account, team: Team): Team {
  const factor = 1 + transportEffect(account);
  const members = team.members.map(member => {
    const attrs = scaleAttrs(member.attrs, factor);
    return { ...member, attrs, battlePoint: battlePointOf(attrs) };
  });
  return { ...team, members, battlePoint: strengthOf(members) };
}

/** In the second town, players have good and poor days: the same ones in the editor and on the pitch. */
function showForm(account: Account, team: Team): Team {
  if (!playerOf(account).dlcVersion) return team;
  for (const member of team.members) {
    const random = seeded(`form ${seasonOf(account).number} ${seasonOf(account).played} ${team.id} ${member.memberId}`);
    setForm(member, between(random, 1, 4));
  }
  team.battlePoint = strengthOf(team.members);
  return team;
}

const rivalTeam = (account: Account, rival: number): Team =>
  showForm(account, structuredClone(teamOfClub(account, rival)));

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

defineLineupKind(BattleType.Match, (account, _args, own) => {
  const fixture = nextFixture(account);
  showForm(account, own);
  return { opponent: fixture && rivalTeam(account, fixture.rival) };
});

register('formation@getLeagueFormationInfo', ({ account }) => openLineup(account, LINEUP));

register('league@createMatch', ({ account }) => {
  settleLeftMatch(account);
  const { rival } = dueFixture(account);
  useFightTime(account, seasonOf(account).tier);
  const fielded = teamOf(account.world, account.playerId, LINEUP);
  const host = spendTeamTalk(account, showForm(account, afterJourney(account, fielded)));
  const guest = rivalTeam(account, rival);
  return startMatch(account, leagueMatch, { host, guest, cardsCountIn: LINEUP, context: null });
});

defineCommand('rounds', (account, _world, param) => {
  settleLeftMatch(account);
  for (let left = readAmount(param); left > 0 && nextFixture(account); left--) endRound(account);
});
