/*
 * Opens the two leagues to clients and ties them into line-ups, visits, tips and commands. A loop
 * registers the shared requests once per league, under its own prefixes, and the block behind it
 * adds what clubs alone have: past champions, a change of coach and cheers. Handlers keep no state
 * here; they ask the league objects, which work levels out from the sign-ups of a season. Requests
 * about matches and tables pass `checkSeason` first, so they are answered only once sign-up is
 * over.
 */
import { itemReward } from '../../../../content/catalogue/rewards';
import type { CheerCounts } from '../../../../src/model/records/competitions/tournament';
import { LeagueStep } from '../../../../src/names/competitions/cup';
import { RoomEvent } from '../../../../src/names/competitions/tournament';
import { ServerType } from '../../../../src/names/ServerType';
import { ClubConst } from '../../../../src/names/society/club';
import { demand, refuse } from '../../../net/Refusal';
import { type Request, register } from '../../../net/registry';
import { serverInfo } from '../../../net/serverKinds';
import type { Account } from '../../../world/Account';
import { onEveryVisit } from '../../../world/accounts/visits';
import { findLiveMatch, halfTimeFormation, saveHalfTimeFormation } from '../../../world/match';
import { tellRoom } from '../../../world/match/running/liveClock';
import { give, showReward, showRewards } from '../../../world/rewards';
import { defineLeagueEntry } from '../../../world/society/clubLife';
import { clubOf, membershipIn } from '../../../world/society/clubs';
import { defineLineupKind } from '../../../world/squad/formationRecords';
import { hasSuspended } from '../../../world/squad/lineups';
import { defineTip } from '../../../world/tips';
import {
  defineCalendarCommand,
  defineCompetition,
  groupMatchRecord,
  hasCheeredFor,
  involves,
  type Meeting,
  noteCheer,
  scheduleRow,
  standingRecords,
  teamIn,
} from '../../../world/tournament';
import type { World } from '../../../world/World';
import { isImminent, type Seeded } from '../Seasons';
import { ownEntrant } from '../teams';
import { HOME_SERVER, originOf, stageOf, zoneFields } from '../zone';
import { CHEER, type ClubLeague, FLAG, leagueCalendar, leagues, prizesOf, tierOf } from './ClubLeague';

const CHEER_REWARD = [itemReward('icon_union', 50)];

/**
 * Undefined for a user without a club.
 */
function positionOf({ world, playerId }: Account): ClubConst | undefined {
  const club = clubOf(world, playerId);
  return club && membershipIn(club, playerId)?.pos;
}

/**
 * A user without a club counts as a plain member here, so both fail the same test.
 */
const isOfficer = (account: Account) => (positionOf(account) ?? ClubConst.member) !== ClubConst.member;

/** The club of an officer. */
function ledClub(account: Account) {
  demand(isOfficer(account), '只有俱乐部的队长和副队长可以操作');
  // Never undefined: the demand above passes only for someone whose position was found through a
  // club.
  return clubOf(account.world, account.playerId)!;
}

/** The one who signs a club up plays for it, until another is named. */
function clubEntrant(account: Account): Seeded {
  const { id, name, pic } = ledClub(account);
  // The club's id takes the place of the user's, so `idOf` matches every member, while `playerId`
  // still names who plays. `describe` cuts the prefix off again: a `pic` of 12 is kept as "cnt_12"
  // and shown as "12".
  return { ...ownEntrant(account), id: String(id), colours: { name, badge: FLAG + pic } };
}

function checkSeason(league: ClubLeague, { world, args }: Request<'matchId'>): void {
  const { season, step } = league.banner(world);
  // Clients get the season number as `matchId` from `zoneFields`. One that still shows season 7
  // while season 8 runs is refused, and so is a request during sign-up, while the entrants that
  // make up the levels are still gathering.
  demand(args.int('matchId') === season && step !== LeagueStep.signUp, '本赛季已经结束');
}

function ownLevel(league: ClubLeague, request: Request<'matchId'>) {
  checkSeason(league, request);
  // Reached also by a user without a club, whose id is undefined and matches no entrant.
  return league.levelOf(request.world, league.idOf(request.account)) ?? refuse('本赛季没有报名，下赛季再来吧');
}

function cheerCounts(world: World, meeting: Meeting<Seeded>): CheerCounts {
  const [hostInspireNum, guestInspireNum] = [meeting.host, meeting.guest].map(side =>
    leagues[1].cheersFor(world, meeting, side),
  );
  // Seven cheers give "all=7", which `levels` applies to the match as a bonus of 0.07. `cheersFor`
  // stops at 15, so the text never goes beyond "all=15".
  const effect = (count: number) => `all=${count * CHEER.percent}`;
  return { hostInspireNum, guestInspireNum, hostEffect: effect(hostInspireNum), guestEffect: effect(guestInspireNum) };
}

for (const [game, module, league] of [
  ['cl', 'clm', leagues[1]],
  ['kl', 'klm', leagues[2]],
] as const) {
  const isOfClubs = league.generation === 1;

  defineCompetition(league.name, [league.kinds.type], (world, season) =>
    league.levels(world, season).flatMap(({ meetings }) => meetings),
  );

  onEveryVisit((_account, world) => league.catchUp(world));

  defineLineupKind(league.kinds.lineup.type, account => {
    const next = league.nextOf(account);
    // There is no next match outside the running step, nor for a side that did not sign up.
    if (!next) return {};
    const [own, other] = next.host.id === league.idOf(account) ? [next.host, next.guest] : [next.guest, next.host];
    const opponent = teamIn(next, other);
    // In the second generation this holds for everyone, since a side's id is the user's own.
    if (own.playerId === account.playerId) return { opponent };
    // The other members are shown the squad that plays for their club.
    return { own: teamIn(next, own), opponent };
  });

  register(`${game}@getBannerInfo`, ({ world }) => league.banner(world));

  register(`${game}@getInfo`, ({ account, world }) => {
    league.follow(account);
    const banner = league.banner(world);
    const { season, step } = banner;
    // Undefined without a club: `hasSignUp` then comes out false and `clubId` empty.
    const id = league.idOf(account);
    // Only the first generation has finals, so the second never names a champion and its servers
    // all carry `isChampion` 0.
    const champion =
      step === LeagueStep.rest && league.isFinals(season) ? league.champions(world, season)[0] : undefined;
    // The zone's fields are spread after the banner's and win where both have the same key, such
    // as `season`.
    return {
      ...banner,
      ...zoneFields(league.generation, season, champion?.serverId),
      canSignUp: !isOfClubs || isOfficer(account),
      hasSignUp: league.signedUp(world, season).some(entrant => entrant.id === id),
      clubId: id ?? '',
      clubPosition: positionOf(account),
      matchServerInfo: serverInfo(ServerType.KFMatchServer),
    };
  });

  register(`${game}@signUp`, ({ account }) => {
    // `clubEntrant` runs before `signUp` does, so a member who is no officer is refused with
    // nothing entered.
    league.signUp(account, isOfClubs ? clubEntrant(account) : ownEntrant(account));
    return {};
  });

  register(`${game}@getTeamResultInfo`, ({ account, world }) => {
    const { name = '', pic = '' } = clubOf(world, account.playerId) ?? {};
    const list = league
      .finishesOf(account)
      .map(({ level, ...finish }) => ({ ...finish, leagueLv: level, leagueGroupLv: tierOf(level) }));
    return { ...originOf(HOME_SERVER), clubName: name, pic, list };
  });

  register(`${game}@getLeagueRewardInfo`, ({ account }) => {
    const list = (isFinals: boolean) => prizesOf(isFinals).map(prize => ({ reward: showRewards(account, prize) }));
    // Finals pay double: the first of a level gets 600 of `icon_diam` instead of 300. The second
    // generation has no finals, so both its lists are the same.
    return { rewardList: list(false), championRewardList: list(isOfClubs) };
  });

  register(`${game}@getHalfFormation`, ({ account }) => halfTimeFormation(account));
  register(`${game}@saveHalfFormation`, ({ account }) => ({ succ: Number(saveHalfTimeFormation(account)) }));

  register(`${module}@getMatchInfo`, request => {
    const { account, world } = request;
    const level = ownLevel(league, request);
    // The id is certain here, because `ownLevel` has just found a level by it.
    const match = groupMatchRecord(level, league.idOf(account)!, league.describe(account), [
      showReward(account, league.winReward),
    ]);
    // The record carries no cheers of its own, so its meeting is looked up again for
    // `cheerCounts`. That function asks the club league, which is why its fields are added for
    // clubs only.
    const meeting = level.meetings.find(({ id }) => id === match.id)!;
    const guwuReward = showRewards(account, CHEER_REWARD);
    return {
      ...match,
      matchRound: stageOf(league.season(world)),
      leagueLv: match.group,
      leagueGroupLv: tierOf(match.group),
      ...(isOfClubs && { ...cheerCounts(world, meeting), supportFlag: hasCheeredFor(account, meeting), guwuReward }),
    };
  });

  register(`${module}@getMatchSchedule`, request => {
    const own = ownLevel(league, request).meetings.filter(meeting => involves(meeting, league.idOf(request.account)));
    return { results: own.map(meeting => scheduleRow(meeting, league.describe(request.account))) };
  });

  register(`${module}@getScoreRankInfo`, request => {
    checkSeason(league, request);
    // Any level may be looked at, not just one's own, so having signed up is not asked for. Levels
    // count from 1 at the top: `leagueLv` 1 reads index 0, and the upper bound keeps the index
    // inside the list.
    const levels = league.levels(request.world);
    const leagueLv = request.args.int('leagueLv', { min: 1, max: levels.length });
    const teamRankList = standingRecords(levels[leagueLv - 1], league.describe(request.account));
    return { teamRankList, leagueLv, leagueGroupLv: tierOf(leagueLv), maxLeagueLv: levels.length };
  });
}

register('cl@getHistoryChampionInfo', ({ account, world }) => ({
  list: leagues[1].history(world).map(({ champion, ...stage }) => {
    // Gives the club's name and its badge without the prefix, as in the match records.
    const { name, pic } = leagues[1].describe(account)(champion);
    return { ...stage, name, pic, ...originOf(champion.serverId) };
  }),
}));

register('cl@setCoachPlayer', ({ account, world, args }) => {
  const league = leagues[1];
  const club = ledClub(account);
  // The new coach must belong to the officer's own club.
  const { playerId } = membershipIn(club, args.text('targetId')) ?? refuse('对方不是俱乐部成员');
  const entrant =
    league.signedUp(world, league.season(world)).find(({ id }) => id === String(club.id)) ??
    refuse('俱乐部本赛季没有报名');
  // With no match ahead, as in the rest step, nothing stands in the way of a change.
  demand(!isImminent(world, league.nextOf(account)), '比赛即将开始，不能更换出战教练');
  // Only the player changes. The id must go on naming the club, or its members would no longer
  // find their side, and `power` stays, so the entrant keeps its weight in the sorting into
  // levels.
  entrant.playerId = playerId;
  return {};
});

register('cl@support', ({ account, world, args }) => {
  const next = leagues[1].nextOf(account);
  // The trailing `next` lets the demand narrow the type to a meeting; without a next match the ids
  // differ and the cheer is refused.
  demand(next?.id === args.text('id') && next, '这不是俱乐部的下一场比赛');
  // Noted before the room is told, so that the counts sent below include this cheer: 4 from bots
  // and 3 from users become 8 with a fourth user.
  noteCheer(account, next);
  const room = findLiveMatch(world, next.rules.type, next.id);
  // Without a live room nobody needs telling; `getMatchInfo` counts afresh.
  if (room) tellRoom(world, room, { eventType: RoomEvent.cheered, ...cheerCounts(world, next) });
  return { reward: give(account, CHEER_REWARD) };
});

defineLeagueEntry((world, playerId) => {
  const league = leagues[1];
  // Compares the player and not the club, so the other members of a signed-up club do not count.
  const isCoach = (entrant: Seeded) => entrant.playerId === playerId;
  return league.hasOpenSeason(world) && league.signedUp(world, league.season(world)).some(isCoach);
});

defineCalendarCommand('clubleague', leagueCalendar, ['running']);

/**
 * If both were followed, the first generation would win, as its key comes first.
 */
const followedBy = (account: Account) => Object.values(leagues).find(league => league.isFollowedBy(account));

defineTip('clubLeague', (account, world) => {
  const league = followedBy(account);
  return league?.notice(world, league.idOf(account)) ?? null;
});

defineTip('clubLeagueMatch', (account, world) => {
  const league = followedBy(account);
  const next = league?.nextOf(account);
  if (!league || !isImminent(world, next)) return null;
  // The host fills `attTeam` and the guest `defTeam`.
  const [attTeam, defTeam] = [next.host, next.guest].map(({ playerId }) => ({ coachPlayerId: playerId }));
  return { ...league.noticeFields(league.season(world)), attTeam, defTeam };
});

defineTip('clubLeagueFormation', account => {
  const league = followedBy(account);
  // The suspension is checked first, so the levels are worked out only for a user who has one.
  return league && hasSuspended(account, league.kinds.lineup) && league.nextOf(account) ? { hasTips: true } : null;
});

defineTip('clubLeagueGuwu', (account, world) => {
  const next = leagues[1].isFollowedBy(account) && leagues[1].nextOf(account);
  // Falls silent at kickoff, or as soon as the user has cheered for this match.
  return next && next.kickoff > world.clock.now() && !hasCheeredFor(account, next) ? { hasTips: true } : null;
});
