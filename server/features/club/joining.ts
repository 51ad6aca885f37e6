/*
 * Holds the ways into a club and out of it: applying, quick join, founding, accepting an
 * invitation, following a shared link and quitting. A direct entry goes through admit, which also
 * clears the player's other requests; otherwise an application waits in the life of the club for
 * an officer or a bot. The readers of notice, flag and rules check what was typed and serve both
 * founding and later changes of the settings.
 */
import { countries } from '../../../content/catalogue/countries';
import { ShareType } from '../../../src/names/society/chat';
import { ClubConst, ClubEvent, leastPowerOf } from '../../../src/names/society/club';
import type { Arguments } from '../../net/Arguments';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { randomClubName } from '../../world/names';
import { findPerson, personOf } from '../../world/people';
import { playerOf } from '../../world/player';
import { type Club, placesOf } from '../../world/society/Club';
import { lifeOf, logEvent } from '../../world/society/clubLife';
import { allClubs, clubById, clubOf, clubPower, foundClub } from '../../world/society/clubs';
import { defineShare } from '../../world/society/shares';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { answerSoon } from './bots';
import { admit, alertMembers, demandClubless, forgetRequests, nameOf, ownClub, quit } from './membership';
import { clubPerson, FOUNDER_VIP, summaryOf } from './shown';

const LONGEST_NOTICE = 60;
const MOST_POWER = 1e9;

export function readNotice(typed: string): string {
  const notice = typed.replace(/\s+/g, ' ').trim();
  // Counted after runs of blanks have shrunk to one. Spreading counts code points, so a simple
  // emoji is one character where length would say two.
  demand([...notice].length <= LONGEST_NOTICE, `公告不能超过${LONGEST_NOTICE}个字`);
  return notice;
}

export function readFlag(pic: string): string {
  demand(
    countries.some(({ code }) => code === pic),
    '请选择俱乐部队徽',
  );
  return pic;
}

export function readRules(args: Arguments<'autoJoinFlag' | 'condition'>): Pick<Club, 'autoJoin' | 'leastPower'> {
  const condition = args.text('condition');
  // Allows nothing at all or a text like bp:5000, while bp: without digits is refused. The pattern
  // does not limit the number of digits, so the size is compared separately.
  demand(/^(bp:\d+)?$/.test(condition) && leastPowerOf(condition) <= MOST_POWER, '战力要求有误');
  return { autoJoin: args.int('autoJoinFlag', { max: 1 }) === 1, leastPower: leastPowerOf(condition) };
}

const hasRoom = (club: Club) => club.members.length < placesOf(club);

/** Answers whether he is in. */
function apply(account: Account, club: Club): boolean {
  const { world, playerId } = account;
  demandClubless(account);
  if (club.autoJoin) {
    admit(world, club, playerId);
    return true;
  }
  demand(hasRoom(club), '该俱乐部人数已满');
  demand(personOf(account).combatPower >= club.leastPower, '战力未达到该俱乐部的要求');
  const { applications } = lifeOf(world, club);
  // Applying again adds no second entry and does not renew the time, so it cannot put off an
  // answer that is already on its way.
  if (!applications.some(one => one.playerId === playerId)) applications.push({ playerId, time: world.clock.now() });
  alertMembers(world, club);
  // If a bot leads the club, the timer brings its answer; under a player the application goes on
  // waiting.
  answerSoon(world);
  return false;
}

register('club@apply', ({ account, world, args }) => {
  apply(account, clubById(world, args.int('clubId')));
  return {};
});

register('club@quickJoin', ({ account, world }) => {
  const { combatPower } = personOf(account);
  // Takes the first club that fits, in the order of allClubs. As it admits at once, apply returns
  // true, and 0 is left for the case that none was found.
  const club = allClubs(world).find(one => one.autoJoin && hasRoom(one) && one.leastPower <= combatPower);
  return { clubId: club && apply(account, club) ? club.id : 0 };
});

register('club@create', ({ account, world, args }) => {
  demandClubless(account);
  demand(playerOf(account).vipLv >= FOUNDER_VIP, `贵宾${FOUNDER_VIP}才能创建俱乐部`);
  const club = foundClub(world, account.playerId, args.text('name'), readFlag(args.text('pic')));
  Object.assign(club, readRules(args), { notice: readNotice(args.text('notice')) });
  // The founder does not pass through admit, so the applications and invitations still open are
  // dropped here.
  forgetRequests(world, account.playerId);
  logEvent(world, club, ClubEvent.founded, nameOf(world, account.playerId));
  return {};
});

register('club@getRandomName', ({ world }) => ({
  playerName: randomClubName(world.random, name => allClubs(world).every(club => club.name !== name)),
}));

register('club@quitClub', ({ account }) => {
  quit(account);
  return {};
});

/**
 * Invitations are kept by the club that sends them, so finding those of one player means going
 * through all clubs. The club is added because the callers need it.
 */
const invitationsTo = (world: World, playerId: string) =>
  allClubs(world).flatMap(club =>
    lifeOf(world, club)
      .invitations.filter(({ to }) => to === playerId)
      .map(invitation => ({ ...invitation, club })),
  );

/**
 * Searches just the invitations to this player, so the id of somebody else's is refused like one
 * that has lapsed.
 */
const invitationOf = ({ world, playerId }: Account, id: number) =>
  invitationsTo(world, playerId).find(invitation => invitation.id === id) ?? refuse('该邀请已失效');

register('club@getInviteList', ({ account, world }) => ({
  inviteList: invitationsTo(world, account.playerId).map(({ id, from, club }) => ({
    ...summaryOf(world, club),
    id,
    invitePlayer: clubPerson(findPerson(world, from)!),
  })),
}));

register('club@acceptInvite', ({ account, world, args }) => {
  demandClubless(account);
  // The invitation needs no removal here: admit forgets it along with the player's other requests.
  admit(world, invitationOf(account, args.int('id')).club, account.playerId);
  return {};
});

register('club@refuseInvite', ({ account, world, args }) => {
  const { id, club } = invitationOf(account, args.int('id'));
  const life = lifeOf(world, club);
  // Drops this one invitation; those from other clubs stay open.
  life.invitations = life.invitations.filter(other => other.id !== id);
  return {};
});

// The newest id makes another invitation news, also to a client that has put the dot out.
defineTip('clubInvite', ({ playerId }, world) => {
  const ids = clubOf(world, playerId) ? [] : invitationsTo(world, playerId).map(({ id }) => id);
  // Ids 4 and 9 give 9. The leading 0 covers the empty list, for which Math.max would return
  // -Infinity.
  return { hasTips: ids.length > 0, newest: Math.max(0, ...ids) };
});

defineShare(ShareType.unionTeam, {
  build(account) {
    // Sharing the club takes at least a vice captain.
    const club = ownClub(account, ClubConst.vice);
    return { clubId: club.id, name: club.name, pic: club.pic, battlePoint: clubPower(account.world, club) };
  },
  // Opening the share is itself an application: 1 means he is in, 0 that he has to wait.
  look: (account, clubId) => ({ autoJoin: Number(apply(account, clubById(account.world, Number(clubId)))) }),
});
