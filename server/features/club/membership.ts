/*
 * Holds the rules of membership that the other club features build on: who may act, who may join,
 * and what has to happen when somebody enters or leaves. The lookups refuse instead of returning
 * nothing, so callers go on with a value that exists. Entering and leaving change the members
 * first and then write the log and alert those concerned.
 */
import { FuncId } from '../../../src/names/FuncId';
import { ClubConst, ClubEvent } from '../../../src/names/society/club';
import { demand, refuse } from '../../net/Refusal';
import type { Account } from '../../world/Account';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import { findPerson } from '../../world/people';
import { playerOf } from '../../world/player';
import type { Club } from '../../world/society/Club';
import { lifeOf, logEvent } from '../../world/society/clubLife';
import { allClubs, clubOf, joinClub, leaveClub, membershipIn } from '../../world/society/clubs';
import type { World } from '../../world/World';

export const nameOf = (world: World, playerId: string): string =>
  (findPerson(world, playerId) ?? refuse('找不到该玩家')).name;

export const posIn = (club: Club, playerId: string): ClubConst =>
  (membershipIn(club, playerId) ?? refuse('对方不是俱乐部成员')).pos;

/** The club of the player who asks. Refuses unless he holds at least that position in it. */
export function ownClub({ world, playerId }: Account, least = ClubConst.member): Club {
  const club = clubOf(world, playerId) ?? refuse('尚未加入俱乐部');
  // Positions are compared as numbers, so a higher one includes the rights of those below it.
  demand(posIn(club, playerId) >= least, '你没有这个权限');
  return club;
}

export const mayJoin = (account: Account): boolean => isFunctionOpen(account, FuncId.UnionTeam);

export function demandClubless(account: Account): void {
  demandOpen(account, FuncId.UnionTeam);
  demand(!clubOf(account.world, account.playerId), '已经加入了一个俱乐部');
}

/** Red dots are worked out anew for every account that a request has looked at. */
export function alert(world: World, playerIds: readonly string[]): void {
  for (const playerId of playerIds) {
    const account = world.account(playerId);
    // The result is not needed; the call is what counts as having looked at the account.
    if (account) playerOf(account);
  }
}

export const alertMembers = (world: World, club: Club): void =>
  alert(
    world,
    club.members.map(({ playerId }) => playerId),
  );

/** Whoever is in a club waits for no other. */
export function forgetRequests(world: World, playerId: string): void {
  for (const club of allClubs(world)) {
    const life = lifeOf(world, club);
    // Has to come before the filter, which removes the very application that tells whether this
    // club is concerned.
    if (life.applications.some(one => one.playerId === playerId)) alertMembers(world, club);
    life.applications = life.applications.filter(one => one.playerId !== playerId);
    life.invitations = life.invitations.filter(({ to }) => to !== playerId);
  }
}

export function admit(world: World, club: Club, playerId: string): void {
  // Joining comes first: if it throws, the player's open requests are still there.
  joinClub(world, club, playerId);
  forgetRequests(world, playerId);
  logEvent(world, club, ClubEvent.joined, nameOf(world, playerId));
}

export function quit(account: Account): void {
  const { world, playerId } = account;
  const club = ownClub(account);
  // Read before he leaves, because posIn refuses somebody who is no longer a member.
  const wasCaptain = posIn(club, playerId) === ClubConst.cap;
  leaveClub(world, playerId);
  // Relies on the new captain standing first among those left. If nobody is left, heir is
  // undefined and no transfer is logged.
  const [heir] = club.members;
  if (wasCaptain && heir)
    logEvent(world, club, ClubEvent.transferred, nameOf(world, playerId), nameOf(world, heir.playerId));
  logEvent(world, club, ClubEvent.quit, nameOf(world, playerId));
  // The members are read after the exit, so whoever quit is not alerted.
  alertMembers(world, club);
}
