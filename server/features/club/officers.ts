/*
 * Serves those who run a club: settings, applications, invitations, positions, and the match by
 * which a member can take the captaincy. Requests that need an office first get the club through
 * ownClub or clubOver, which refuse whoever stands too low, and then change the club or its life.
 * Changes of position go on to tell, which logs them and alerts the members. The match reports
 * back later through its own handler, which checks the club anew.
 */
import { BattleType, Outcome } from '../../../src/names/match/battle';
import { CandidateType, ClubConst, ClubEvent } from '../../../src/names/society/club';
import { BAD_ARGUMENT } from '../../net/Arguments';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { shuffled } from '../../world/chance';
import { defineMatchKind, settleLeftMatch, startMatch } from '../../world/match';
import { everybody, findPerson, friendEntry, type Person } from '../../world/people';
import { type Limit, use } from '../../world/progress/limits';
import { type Club, placesOf } from '../../world/society/Club';
import { lifeOf, logEvent, newInvitationId } from '../../world/society/clubLife';
import { appoint, clubOf, leaveClub, renameClub } from '../../world/society/clubs';
import { sendMail } from '../../world/society/mail';
import { defineLineupKind, openLineup } from '../../world/squad/formationRecords';
import { teamOf } from '../../world/squad/teams';
import { defineTip } from '../../world/tips';
import type { World } from '../../world/World';
import { friendsOf } from '../friends';
import { answerSoon } from './bots';
import { readFlag, readNotice, readRules } from './joining';
import { admit, alert, alertMembers, mayJoin, nameOf, ownClub, posIn } from './membership';
import { clubPerson } from './shown';

const { member, vice, cap } = ClubConst;
const RECOMMENDED = 10;
/** As the target of a refusal. */
const EVERYBODY = '0';

register('club@setNotice', ({ account, args }) => {
  // The left side is evaluated first, so a missing right is refused before the text is looked at.
  ownClub(account, vice).notice = readNotice(args.text('notice'));
  return {};
});

register('club@changeSetting', ({ account, world, args }) => {
  const club = ownClub(account, cap);
  renameClub(world, club, args.text('name'));
  Object.assign(club, readRules(args), { pic: readFlag(args.text('pic')) });
  return {};
});

register('club@updateClubQrCodeUrl', ({ account, world, args }) => {
  const club = ownClub(account, cap);
  const url = args.text('qrCodeUrl', { max: 500 });
  demand(/^https?:\/\//.test(url), '图片地址有误');
  lifeOf(world, club).qrCodeUrl = url;
  // The address lies in the life of the club, which all members share, so each of them is alerted.
  alertMembers(world, club);
  return {};
});

// --- Applications and invitations ---

register('club@getApplyList', ({ account, world }) => ({
  list: lifeOf(world, ownClub(account, vice)).applications.map(one => clubPerson(findPerson(world, one.playerId)!)),
}));

register('club@acceptApply', ({ account, world, args }) => {
  const club = ownClub(account, vice);
  const playerId = args.text('targetId');
  // Without this an officer could bring in somebody who never applied. An application also
  // vanishes when its sender joins another club.
  demand(
    lifeOf(world, club).applications.some(one => one.playerId === playerId),
    '该申请已失效',
  );
  admit(world, club, playerId);
  return {};
});

register('club@refuseApply', ({ account, world, args }) => {
  const club = ownClub(account, vice);
  const life = lifeOf(world, club);
  const target = args.text('targetId');
  // For target 0 the first half is false for each entry and the list ends up empty. Any other
  // target removes its own entry and keeps the rest.
  life.applications = life.applications.filter(({ playerId }) => target !== EVERYBODY && playerId !== target);
  alertMembers(world, club);
  return {};
});

defineTip('clubApply', ({ playerId }, world) => {
  const club = clubOf(world, playerId);
  // Shown from vice captain upwards, the same position that the requests about applications
  // demand.
  return { hasApplyTips: !!club && posIn(club, playerId) >= vice && lifeOf(world, club).applications.length > 0 };
});

function canBeInvited(world: World, club: Club, { playerId, combatPower }: Person): boolean {
  const account = world.account(playerId);
  // A bot has no account and passes the last test; a player must have clubs open.
  return !clubOf(world, playerId) && combatPower >= club.leastPower && (!account || mayJoin(account));
}

const isInvited = (world: World, club: Club, playerId: string) =>
  lifeOf(world, club).invitations.some(({ to }) => to === playerId);

register('club@getRecommendList', ({ account, world, args }) => {
  const club = ownClub(account, vice);
  // Friends are listed in full. Otherwise the list is shuffled and then sorted, and as sort is
  // stable, players come before bots with both groups still in random order. Three free players
  // would be followed by seven bots.
  const free = everybody(world).filter(person => canBeInvited(world, club, person));
  const people =
    args.int('type') === CandidateType.friends
      ? free.filter(({ playerId }) => friendsOf(account).includes(playerId))
      : shuffled(world.random, free)
          .sort((a, b) => Number(a.isBot) - Number(b.isBot))
          .slice(0, RECOMMENDED);
  return {
    recommendList: people.map(person => ({
      ...clubPerson(person),
      onlineState: friendEntry(world, person).state,
      inviteFlag: Number(isInvited(world, club, person.playerId)),
    })),
  };
});

register('club@invite', ({ account, world, args }) => {
  const club = ownClub(account, vice);
  const person = findPerson(world, args.text('targetId')) ?? refuse('找不到该玩家');
  const to = person.playerId;
  demand(club.members.length < placesOf(club), '该俱乐部人数已满');
  demand(canBeInvited(world, club, person), '对方现在无法加入');
  // Keeps a club to one open invitation for each person; isInvited depends on nothing else.
  demand(!isInvited(world, club, to), '已经邀请过该玩家');
  lifeOf(world, club).invitations.push({
    id: newInvitationId(world),
    from: account.playerId,
    to,
    time: world.clock.now(),
  });
  // The dot of an invitation belongs to the person invited, so he is alerted and not the members.
  alert(world, [to]);
  // Matters when the person is a bot, which then accepts or forgets it. An invitation to a player
  // is left for him to answer.
  answerSoon(world);
  return {};
});

// --- Positions ---

/** The club of an officer who acts on somebody of a lower position. */
function clubOver(account: Account, targetId: string, least: ClubConst): Club {
  const club = ownClub(account, least);
  // Strictly lower: a vice captain cannot act on another one, and nobody on himself. A target
  // outside the club is already refused by posIn.
  demand(posIn(club, targetId) < posIn(club, account.playerId), '你没有这个权限');
  return club;
}

function tell({ world, playerId }: Account, club: Club, event: ClubEvent, targetId: string, ...more: number[]): void {
  // Names are found through the world and not the club, so this also works for somebody who has
  // just been removed.
  logEvent(world, club, event, nameOf(world, playerId), nameOf(world, targetId), ...more);
  alertMembers(world, club);
}

register('club@transfer', ({ account, args }) => {
  const targetId = args.text('targetId');
  const club = clubOver(account, targetId, cap);
  appoint(club, targetId, cap);
  tell(account, club, ClubEvent.transferred, targetId);
  return {};
});

register('club@setPosition', ({ account, args }) => {
  const targetId = args.text('targetId');
  const position = args.int('position');
  const club = clubOver(account, targetId, cap);
  // The captaincy cannot be given here; it goes through the transfer, which has its own event.
  demand(position === vice || position === member, BAD_ARGUMENT);
  // Refused so that the log does not report a change that is none.
  demand(posIn(club, targetId) !== position, '对方已经担任该职位');
  appoint(club, targetId, position);
  // With two positions allowed and the present one ruled out, vice can only be a rise and member
  // only a fall.
  tell(account, club, position === vice ? ClubEvent.appointed : ClubEvent.demoted, targetId, position);
  return {};
});

register('club@kickout', ({ account, world, args }) => {
  const targetId = args.text('targetId');
  const club = clubOver(account, targetId, vice);
  // He leaves before tell runs, so he is not among the members alerted and hears of it by the push
  // and the mail below.
  leaveClub(world, targetId);
  tell(account, club, ClubEvent.kicked, targetId);
  const target = world.account(targetId);
  // A bot has no account, hence nothing to push to and no mailbox.
  if (!target) return {};
  world.push(target, 'push@club', { kickout: true });
  sendMail(target, { title: '俱乐部通知', content: `你已被请出俱乐部「${club.name}」。` });
  return {};
});

// --- The match for the captaincy ---

const challenges: Limit = { key: 'impeach', period: 'day', max: 1, refusal: '每天只能发起一次弹劾' };

function demandCaptain(account: Account, targetId: string): string {
  // Looks the target up in the challenger's own club, so both must belong to it. The second half
  // stops a captain from challenging himself.
  demand(posIn(ownClub(account), targetId) === cap && targetId !== account.playerId, '只能弹劾队长');
  return targetId;
}

/** In the club of this id. The winner may have left it during the match, and somebody else may lead it by now. */
const impeachment = defineMatchKind<number>(BattleType.Tanhe, ({ world, fixture: { host }, context, outcome }) => {
  const club = clubOf(world, host.id);
  // The order matters: without a club the id is undefined and differs from context, so posIn is
  // reached only for somebody who is still a member.
  if (outcome !== Outcome.won || club?.id !== context || posIn(club, host.id) === cap) return;
  // Has to be found before the appointment; afterwards the search would give the winner, and the
  // log would name him twice.
  const captain = club.members.find(({ pos }) => pos === cap)!;
  appoint(club, host.id, cap);
  tell(world.account(host.id)!, club, ClubEvent.impeached, captain.playerId);
});

// The argument of the lineup is the captain's id, as passed by the request below, so the
// challenger sets up against that captain's team.
defineLineupKind(BattleType.Tanhe, ({ world }, captainId) => ({ opponent: teamOf(world, String(captainId)) }));

register('club@getImpeachFormationInfo', ({ account, args }) =>
  openLineup(account, { type: BattleType.Tanhe, args: demandCaptain(account, args.text('targetId')) }),
);

register('club@createImpeachMatch', ({ account, world, args }) => {
  // A match left open may itself be for the captaincy, and its result can change who leads. So it
  // is settled before the target is checked.
  settleLeftMatch(account);
  const captainId = demandCaptain(account, args.text('targetId'));
  // Used up after the target has passed, so a wrong target does not cost the day's try. It counts
  // from the start of the match, and a defeat does not give it back.
  use(account, challenges);
  // The club id travels with the match as its context, for the handler to compare with the
  // winner's club at the end.
  return startMatch(account, impeachment, { guest: teamOf(world, captainId), context: ownClub(account).id });
});
