import { ClubConst } from '../../../src/names/society/club';
import { demand, refuse } from '../../net/Refusal';
import { onFirstVisit } from '../accounts/visits';
import { checkSpelling } from '../names';
import { defineSlice } from '../Owner';
import { findPerson, type Person } from '../people';
import { playerOf } from '../player';
import type { World } from '../World';
import { botClubs, type Club, type Membership, placesOf } from './Club';

const MOST_VICES = 2;
const VETERAN_POINTS = 1860;

const register = defineSlice('clubs', () => {
  const clubs = botClubs();
  return { clubs, lastId: clubs[clubs.length - 1].id };
});

/** Change notice, points and rules in place; names and members through the functions here. */
export const allClubs = (world: World): readonly Club[] => register(world.shared).clubs;

export const clubById = (world: World, id: number): Club =>
  allClubs(world).find(club => club.id === id) ?? refuse('该俱乐部不存在');

export const membershipIn = (club: Club, playerId: string): Membership | undefined =>
  club.members.find(member => member.playerId === playerId);

/** Of a user or a bot. */
export const clubOf = (world: World, playerId: string): Club | undefined =>
  allClubs(world).find(club => membershipIn(club, playerId));

const byStanding = (a: Membership, b: Membership) => b.pos - a.pos || b.clubPoint - a.clubPoint;

/** Officers first, then by their points. */
export const membersOf = (world: World, club: Club): (Membership & { person: Person })[] =>
  club.members.map(member => ({ ...member, person: findPerson(world, member.playerId)! })).sort(byStanding);

export const clubPower = (world: World, club: Club): number =>
  membersOf(world, club).reduce((sum, { person }) => sum + person.combatPower, 0);

/** Keeps the name in the player's own record, by which his client learns of it. */
function noteClub(world: World, playerId: string, clubName: string): void {
  const account = world.account(playerId);
  if (account) playerOf(account).clubName = clubName;
}

/** Lets somebody in. Whether he has to be accepted first is for the caller to see to. */
export function joinClub(world: World, club: Club, playerId: string): void {
  const person = findPerson(world, playerId) ?? refuse('找不到该玩家');
  demand(!clubOf(world, playerId), '已经加入了一个俱乐部');
  demand(club.members.length < placesOf(club), '该俱乐部人数已满');
  demand(person.combatPower >= club.leastPower, '战力未达到该俱乐部的要求');
  club.members.push({ playerId, pos: club.members.length === 0 ? ClubConst.cap : ClubConst.member, clubPoint: 0 });
  noteClub(world, playerId, club.name);
}

/** A captain is followed by the next in standing; the last one to go ends the club. */
export function leaveClub(world: World, playerId: string): void {
  const club = clubOf(world, playerId) ?? refuse('尚未加入俱乐部');
  club.members = club.members.filter(member => member.playerId !== playerId).sort(byStanding);
  noteClub(world, playerId, '');
  if (club.members.length > 0) club.members[0].pos = ClubConst.cap;
  else register(world.shared).clubs = allClubs(world).filter(other => other !== club);
}

/** A new captain makes the former one a member. Who may appoint is for the caller to check. */
export function appoint(club: Club, playerId: string, pos: ClubConst): void {
  const member = membershipIn(club, playerId) ?? refuse('对方不是俱乐部成员');
  const holders = club.members.filter(other => other.pos === pos && other !== member);
  demand(member.pos !== ClubConst.cap, '请先转让队长');
  demand(pos !== ClubConst.vice || holders.length < MOST_VICES, '副队长人数已满');
  if (pos === ClubConst.cap) holders[0].pos = ClubConst.member;
  member.pos = pos;
}

export function renameClub(world: World, club: Club, name: string): void {
  checkSpelling(name);
  demand(
    allClubs(world).every(other => other === club || other.name !== name),
    '该名称已被使用',
  );
  club.name = name;
  for (const { playerId } of club.members) noteClub(world, playerId, name);
}

/** Its founder is its captain. */
export function foundClub(world: World, playerId: string, name: string, pic: string): Club {
  const data = register(world.shared);
  const club = {
    id: ++data.lastId,
    name,
    pic,
    lv: 1,
    notice: '',
    activePoint: 0,
    autoJoin: true,
    leastPower: 0,
    members: [],
  };
  renameClub(world, club, name);
  joinClub(world, club, playerId);
  data.clubs.push(club);
  return club;
}

// The veteran leads the best club that has room for him, unless a player does so already.
onFirstVisit('club', ({ start, playerId }, world) => {
  if (start !== 'veteran' || clubOf(world, playerId)) return;
  const club = allClubs(world).find(one => one.members.length < placesOf(one) && one.leastPower === 0);
  if (!club) return;
  joinClub(world, club, playerId);
  membershipIn(club, playerId)!.clubPoint = VETERAN_POINTS;
  if (club.members.some(member => member.pos === ClubConst.cap && world.account(member.playerId))) return;
  appoint(club, playerId, ClubConst.cap);
  club.autoJoin = false;
});
