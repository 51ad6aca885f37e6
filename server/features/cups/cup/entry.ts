import type { CupQualifier, Qualified, QualifierRecord } from '../../../../src/features/spcup/records';
import { CupStep, CupType, QualifierKind, QualifierState } from '../../../../src/names/competitions/cup';
import { MatchState } from '../../../../src/names/competitions/tournament';
import { ServerType } from '../../../../src/names/ServerType';
import { register } from '../../../net/registry';
import { serverInfo } from '../../../net/serverKinds';
import type { Account } from '../../../world/Account';
import { halfTimeFormation, saveHalfTimeFormation } from '../../../world/match';
import { playerOf } from '../../../world/player';
import { showRewards } from '../../../world/rewards';
import { clubOf } from '../../../world/society/clubs';
import { cheer, involves, matchRecord, nextMeeting } from '../../../world/tournament';
import type { World } from '../../../world/World';
import type { Seeded } from '../Seasons';
import { managerOf, ownEntrant } from '../teams';
import { HOME_SERVER, interestOf, originOf, zoneFields } from '../zone';
import { type Cup, cups, liveMeetings } from './Cup';
import { prizesOf } from './prizes';
import type { Challenge } from './qualifiers';

const PLACES_SHOWN = 100;
const NO_RANK = -1;

const rankIn = (ranking: Seeded[], id: string) => ranking.findIndex(entrant => entrant.id === id) + 1 || NO_RANK;

function rankedRow(world: World, entrant: Seeded, rank: number) {
  const { playerId, name, avatar, role } = managerOf(world, entrant);
  const { serverName } = originOf(entrant.serverId);
  return { rank, playerId, playerName: name, avatar, role, serverName, clubPic: clubOf(world, playerId)?.pic ?? '' };
}

/** Those who have signed up for the running season. */
export function signUpRanking(cup: Cup, account: Account) {
  const { world } = account;
  const entrants = cup.entrants(world, cup.season(world));
  const row = (entrant: Seeded) => ({
    ...rankedRow(world, entrant, rankIn(entrants, entrant.id)),
    rankValue: entrant.power,
  });
  const own = entrants.find(({ id }) => id === account.playerId) ?? ownEntrant(account);
  return { rankInfo: entrants.slice(0, PLACES_SHOWN).map(row), myRank: row(own), maxNum: PLACES_SHOWN };
}

function challengeRecord(cup: Cup, account: Account, challenge: Challenge): CupQualifier {
  const { kind: matchType, round, time, hostRank, guestRank, host, meeting } = challenge;
  const describe = cup.describe(account);
  const state = account.world.clock.now() < time ? MatchState.pending : MatchState.played;
  const { id = `bye-${round}`, result, reportId } = meeting ? matchRecord(meeting, describe) : {};
  const teams = { hostTeam: describe(host), guestTeam: meeting && describe(meeting.guest) };
  return { id, matchType, round, state, hostRank, guestRank, result, reportId, ...teams };
}

function qualifierRecord(cup: Cup, account: Account): QualifierRecord {
  const { world, playerId } = account;
  const { season, step } = cup.banner(world);
  const [{ ranking, challenges, isFinal }] = cup.draw(world).ladders;
  const { kind, round } = challenges.at(-1)!;
  const myRank = rankIn(ranking, playerId);
  const own = challenges.filter(({ host, meeting }) => involves(meeting ?? { host }, playerId));
  const isAhead = (challenge: Challenge) =>
    challenge.kind === QualifierKind.ladder && world.clock.now() < challenge.time;
  const lastInRound =
    kind === QualifierKind.swap
      ? cup.sizes(season).unionNum
      : Math.max(...challenges.filter(one => one.round === round).map(one => one.guestRank));
  const stateNow = () => {
    if (step === CupStep.signUp) return QualifierState.unpaired;
    if (myRank === NO_RANK) return QualifierState.absent;
    if (isFinal) return QualifierState.ended;
    if (myRank > lastInRound) return QualifierState.out;
    return kind === QualifierKind.ladder ? QualifierState.ladder : QualifierState.swaps;
  };
  return {
    state: stateNow(),
    step: Math.min(step, CupStep.swaps),
    myRank,
    totalPlayerNum: ranking.length,
    // The best come in with the last round.
    qualifyMatchTime: own.find(isAhead)?.time ?? cup.calendar.dates(world, season, 'ladder').endTime,
    qualifySwapMatchTime: cup.calendar.dates(world, season, 'swaps').endTime,
    matchList: own.map(challenge => challengeRecord(cup, account, challenge)),
  };
}

for (const [module, cup] of [
  ['cupMatch', cups[1]],
  ['cup2Match', cups[2]],
] as const) {
  register(`${module}@getBannerInfo`, ({ world }) => cup.banner(world));

  register(`${module}@getInfo`, ({ account, world }) => {
    cup.follow(account);
    const banner = cup.banner(world);
    const { season, step } = banner;
    const champion = step === CupStep.rest && cup.isFinals(season) ? cup.champions(world, season)[0] : undefined;
    const rank = rankIn(cup.entrants(world, season), account.playerId);
    return {
      ...banner,
      ...zoneFields(cup.generation, season, champion?.serverId),
      hasSignUp: rank !== NO_RANK,
      rank,
      matchServerInfo: serverInfo(ServerType.KFSPCup),
      guessPoint: playerOf(account).guessPoint,
    };
  });

  register(`${module}@signUp`, ({ account }) => {
    cup.signUp(account, ownEntrant(account));
    return {};
  });

  register(`${module}@getQualifyInfo`, ({ account }) => qualifierRecord(cup, account));

  register(`${module}@getQualifyFinalRank`, ({ world }) => {
    const { championNum, unionNum } = cup.sizes(cup.season(world));
    const [{ ranking, isFinal }] = cup.draw(world).ladders;
    const rankList = ranking.slice(0, isFinal ? unionNum : 0).map((entrant, i): Qualified => {
      const row = rankedRow(world, entrant, i + 1);
      return {
        ...row,
        name: row.playerName,
        battlePoint: entrant.power,
        teamType: i < championNum ? CupType.champion : CupType.union,
      };
    });
    return { hasFinalRank: isFinal, rankList };
  });

  register(`${module}@getResultInfo`, ({ account }) => ({
    ...originOf(HOME_SERVER),
    list: cup.finishesOf(account).map(({ level, ...finish }) => ({ ...finish, type: level })),
  }));

  register(`${module}@getRewardInfo`, ({ account }) => {
    const list = (type: CupType, isFinals: boolean) =>
      prizesOf(type, isFinals).map(({ rank, reward }) => ({
        rank,
        reward: showRewards(account, reward),
      }));
    return {
      championCupRewardList: list(CupType.champion, false),
      associationCupRewardList: list(CupType.union, false),
      round4ChampionCupRewardList: list(CupType.champion, true),
      round4AssociationCupRewardList: list(CupType.union, true),
    };
  });

  register(`${module}@guwu`, ({ account, world, args }) => {
    const next = nextMeeting(liveMeetings(cup.draw(world)), account.playerId);
    cheer(account, next?.id === args.text('id') ? next : undefined);
    return {};
  });

  register(`${module}@getHalfFormation`, ({ account }) => halfTimeFormation(account));
  register(`${module}@saveHalfFormation`, ({ account }) => ({ succ: Number(saveHalfTimeFormation(account)) }));
}

register('cup2Match@getQualifyRankInfo', ({ account }) => signUpRanking(cups[2], account));

// Both generations' entries ask with this command.
register('cupMatch@getHistoryChampionInfo', ({ account, world }) => ({
  list: cups[interestOf(account).generation].history(world).map(({ champion, ...stage }) => {
    const { name, avatar } = managerOf(world, champion);
    const { serverName, fifaInfo } = originOf(champion.serverId);
    return { ...stage, fifaInfo, playerInfo: { name, avatar, serverName } };
  }),
}));
