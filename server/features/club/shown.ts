/*
 * Answers requests for what a club looks like from outside and from within: its summary, members,
 * log and rank. Summaries come from one table, built afresh for each request and ordered by army
 * points, from which a single club is picked by its id. The member list joins what the club knows
 * of a member with what the friend list knows of him. The one thing written here is the code that
 * an account last viewed.
 */
import { countries } from '../../../content/catalogue/countries';
import type { ClubMember, ClubPerson, ClubSummary } from '../../../src/model/records/society/ClubInfo';
import { conditionOf } from '../../../src/names/society/club';
import { register } from '../../net/registry';
import { defineSlice } from '../../world/Owner';
import { friendEntry, type Person } from '../../world/people';
import { armyRanking } from '../../world/progress/armyPoints';
import { type Club, placesOf } from '../../world/society/Club';
import { lifeOf, playsInLeague } from '../../world/society/clubLife';
import { allClubs, clubById, clubOf, clubPower, membersOf } from '../../world/society/clubs';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { ownClub, posIn } from './membership';

/** This server has one. */
const CONTINENT = 1;

export const clubPerson = ({ playerId, name, lv, role, vipLv, serverName, combatPower }: Person): ClubPerson => ({
  ...{ playerId, role, vipLv, serverName },
  playerName: name,
  playerLv: lv,
  battlePoint: combatPower,
});

/**
 * Adds up the points of all members: an account has its own score, a bot one worked out for the
 * present time, and a member without a score counts as 0.
 */
function armyPointsOf(world: World, club: Club): number {
  const points = membersOf(world, club).map(({ person }) => {
    const account = world.account(person.playerId);
    return (account ? armyRanking.scoreOf(account) : armyRanking.botScore(person, world.clock.now())) ?? 0;
  });
  return points.reduce((sum, some) => sum + some, 0);
}

/** All clubs, the best first. */
export function summaries(world: World): (ClubSummary & { armyPoint: number })[] {
  // Points are worked out before sorting, so that each club's are added up once and not at each
  // comparison. The sort runs on the new array and keeps the order of allClubs for ties, so two
  // leading clubs with equal points still get ranks 1 and 2.
  return allClubs(world)
    .map(club => ({ club, armyPoint: armyPointsOf(world, club) }))
    .sort((a, b) => b.armyPoint - a.armyPoint)
    .map(({ club, armyPoint }, index) => {
      const { id, name, pic, lv, activePoint } = club;
      return {
        ...{ id, name, pic, lv, activePoint, armyPoint },
        rank: index + 1,
        battlePoint: clubPower(world, club),
        memberNum: club.members.length,
        memberMaxNum: placesOf(club),
        autoJoinFlag: Number(club.autoJoin),
        joinCondition: club.leastPower > 0 ? conditionOf(club.leastPower) : '',
      };
    });
}

/**
 * The rank depends on all clubs, so the whole table is built to find one row. The club must be one
 * of allClubs, or the result is undefined despite its type.
 */
export const summaryOf = (world: World, club: Club) => summaries(world).find(({ id }) => id === club.id)!;

function memberList(world: World, club: Club): ClubMember[] {
  return membersOf(world, club).map(({ person, pos, clubPoint }) => {
    // lastLoginTime is in seconds and the clock in milliseconds: a login 60 seconds ago gives an
    // offlineTime of 60,000.
    const { state, lastLoginTime = 0 } = friendEntry(world, person);
    return {
      ...clubPerson(person),
      pos,
      clubPoint,
      isOnline: state === 1,
      offlineTime: state === 1 ? 0 : world.clock.now() - lastLoginTime * 1000,
      clubLeagueMatchState: Number(playsInLeague(world, person.playerId)),
    };
  });
}

register('club@getInfo', ({ account: { playerId }, world }) => {
  const club = clubOf(world, playerId);
  if (!club) return { hasClub: false };
  const own = { notice: club.notice, qrCodeUrl: lifeOf(world, club).qrCodeUrl, myInfo: { pos: posIn(club, playerId) } };
  return { hasClub: true, ...summaryOf(world, club), ...own, continent: CONTINENT };
});

register('club@getMemberInfo', ({ account, world }) => ({ memberList: memberList(world, ownClub(account)) }));

register('club@getClubInfo', ({ world, args }) => {
  const club = clubById(world, args.int('clubId'));
  return { ...summaryOf(world, club), memberList: memberList(world, club) };
});

register('club@getClubList', ({ account, world }) => ({
  list: summaries(world).map(summary => ({
    ...summary,
    hasApply: lifeOf(world, clubById(world, summary.id)).applications.some(one => one.playerId === account.playerId),
  })),
}));

register('club@getRankInfo', ({ account, world }) => {
  const clubList = summaries(world).map(summary => ({ ...summary, clubId: summary.id }));
  const own = clubOf(world, account.playerId);
  // Without a club own?.id is undefined and matches no row, so the rank is -1.
  return { clubList, MyRank: clubList.find(({ id }) => id === own?.id) ?? { rank: -1 } };
});

register('club@getLog', ({ account, world }) => ({ list: lifeOf(world, ownClub(account)).log }));

/** The VIP level from which a club may be founded. */
export const FOUNDER_VIP = 1;

register('club@getCreateInfo', ({ world }) => ({
  vipLv: FOUNDER_VIP,
  picList: countries.map(({ code }) => ({ pic: code, num: allClubs(world).filter(({ pic }) => pic === code).length })),
}));

/**
 * Each account remembers the code it last viewed, so the tip comes back when the club sets
 * another.
 */
const seenCode = defineSlice('clubCode', () => ({ url: '' }));

register('club@viewClubQrCode', ({ account, world }) => {
  seenCode(account).url = lifeOf(world, ownClub(account)).qrCodeUrl;
  return {};
});

defineTip('clubQrCode', (account, world) => {
  const club = clubOf(world, account.playerId);
  const url = club && lifeOf(world, club).qrCodeUrl;
  return { hasTips: !!url && url !== seenCode(account).url };
});
