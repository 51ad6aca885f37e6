/*
 * Lets the bots take part in club life: they answer applications and invitations after a delay,
 * apply to clubs led by players, and invite players who have no club. The work runs on the visit
 * of a player who may join clubs, and also on a timer set by whoever adds a request. Requests are
 * kept in the life of each club, and a day number kept beside them or in the player's slice holds
 * the daily parts to once a day.
 */
import { ClubConst } from '../../../src/names/society/club';
import type { Account } from '../../world/Account';
import { onEveryVisit } from '../../world/accounts/visits';
import { bots, findBot } from '../../world/bots/bots';
import { pick, seeded, shuffled } from '../../world/chance';
import { dayNumber } from '../../world/days';
import { defineSlice } from '../../world/Owner';
import { findPerson } from '../../world/people';
import { type Club, placesOf } from '../../world/society/Club';
import { lifeOf, newInvitationId } from '../../world/society/clubLife';
import { allClubs, clubOf } from '../../world/society/clubs';
import type { World } from '../../world/World';
import { admit, mayJoin } from './membership';

/** Milliseconds that a bot takes to answer an application or an invitation. */
const THINKING = 20_000;
const APPLICANTS_A_DAY = 2;
/** Bots leave so many places for players. */
const SPARE_PLACES = 2;

const captainOf = (club: Club) => club.members.find(({ pos }) => pos === ClubConst.cap)?.playerId ?? '';
const isLedByBot = (club: Club) => findBot(captainOf(club)) !== undefined;
const freePlaces = (club: Club) => placesOf(club) - club.members.length;

/**
 * The person is looked up last and must exist, so each id passed here has to belong to a known
 * player or bot.
 */
const fits = (world: World, club: Club, playerId: string) =>
  freePlaces(club) > 0 && !clubOf(world, playerId) && findPerson(world, playerId)!.combatPower >= club.leastPower;

/** Bots say yes to all that they can, and forget the rest. */
function answer(world: World, club: Club): void {
  const life = lifeOf(world, club);
  // Equality counts as due. The timer of answerSoon fires THINKING after the request, and a strict
  // comparison could miss the very request it was set for.
  const isDue = ({ time }: { time: number }) => time + THINKING <= world.clock.now();
  // Requests that wait for a player's decision stay: applications to a club that no bot leads, and
  // below, invitations to somebody who is no bot.
  const applications = life.applications.filter(one => isDue(one) && isLedByBot(club));
  const invitations = life.invitations.filter(one => isDue(one) && findBot(one.to));
  // Due requests leave the lists before anybody is admitted, so those that do not fit are gone as
  // well.
  life.applications = life.applications.filter(one => !applications.includes(one));
  life.invitations = life.invitations.filter(one => !invitations.includes(one));
  // The fit is tested again for each one, because an admission uses up a place. With one place
  // free and two due, the first gets in and the second is dropped.
  for (const playerId of [...applications.map(one => one.playerId), ...invitations.map(({ to }) => to)])
    if (fits(world, club, playerId)) admit(world, club, playerId);
}

function answerAll(world: World): void {
  for (const club of allClubs(world)) answer(world, club);
}

/** So that a player who only waits gets his answer in time. */
export function answerSoon(world: World): void {
  world.at(world.clock.now() + THINKING, () => answerAll(world));
}

/** Each day a few bots want to join a club that a player leads. */
function recruit(world: World, club: Club): void {
  const life = lifeOf(world, club);
  const today = dayNumber(world.clock.now());
  if (life.recruitDay === today) return;
  // Marked before the places are counted, so a club that is full today is not looked at again
  // until tomorrow.
  life.recruitDay = today;
  const waiting = life.applications.map(({ playerId }) => playerId);
  // With 5 places free and one application waiting, min(2, 3) - 1 asks for one more bot. With 2
  // free, none is wanted.
  const wanted = Math.min(APPLICANTS_A_DAY, freePlaces(club) - SPARE_PLACES) - waiting.length;
  const free = bots.filter(({ playerId }) => !waiting.includes(playerId) && fits(world, club, playerId));
  // The seed of club and day repeats the same order for the same bots. A negative number is raised
  // to 0, since slice would count it from the end.
  for (const { playerId } of shuffled(seeded(`${club.id} ${today}`), free).slice(0, Math.max(0, wanted))) {
    if (club.autoJoin) admit(world, club, playerId);
    else life.applications.push({ playerId, time: world.clock.now() });
  }
}

const courted = defineSlice('clubCourted', () => ({ day: 0 }));

/** Each day one club invites a player who has none. */
function court(account: Account): void {
  const { world, playerId } = account;
  const today = dayNumber(world.clock.now());
  if (courted(account).day === today) return;
  courted(account).day = today;
  // A club whose invitation to him is still open is left out, so it does not invite him twice.
  const clubs = allClubs(world).filter(
    club =>
      isLedByBot(club) &&
      fits(world, club, playerId) &&
      lifeOf(world, club).invitations.every(({ to }) => to !== playerId),
  );
  if (clubs.length === 0) return;
  const club = pick(seeded(`${playerId} ${today}`), clubs);
  // It comes from the bot captain but goes to a player, so answer leaves it alone until he
  // decides.
  const invitation = { id: newInvitationId(world), from: captainOf(club), to: playerId, time: world.clock.now() };
  lifeOf(world, club).invitations.push(invitation);
}

onEveryVisit((account, world) => {
  if (!mayJoin(account)) return;
  // Comes before the club is looked up, because an answer that is due may just have put this
  // player into one.
  answerAll(world);
  const club = clubOf(world, account.playerId);
  if (!club) court(account);
  else if (!isLedByBot(club)) recruit(world, club);
});
