import { Front, InviteType, SwapAnswer, TeamEvent, TeamState } from '../../../src/names/competitions/teamBattle';
import { ShareType } from '../../../src/names/society/chat';
import type { Slot } from '../../../src/names/squad/member';
import { demand, refuse } from '../../net/Refusal';
import { register } from '../../net/registry';
import type { Account } from '../../world/Account';
import { everybody, findPerson, friendEntry } from '../../world/people';
import { clubOf, membersOf } from '../../world/society/clubs';
import { defineShare } from '../../world/society/shares';
import { defineLineupKind, openLineup } from '../../world/squad/formationRecords';
import type { World } from '../../world/World';
import { relation } from '../friends';
import { armyOf, obstacle, teamOfArmy } from './armies';
import { awaitNext, beginLineup, companions, getReady, plan, removeGuest, seatGuest, seeToMissing } from './course';
import { jointTeam, keeperOf, PAIR_LINEUP } from './jointTeam';
import { calling } from './lobby';
import {
  announce,
  dissolve,
  hasRoom,
  invitationsOf,
  type Pair,
  pairOf,
  teamRecord,
  tell,
  tellInvitations,
  usersOf,
} from './pairs';

/** Milliseconds until a bot follows an invitation, and a call in the chat. */
const BOT_ANSWERS = { invitation: 2000, chat: 12_000 };

/** Milliseconds after a swap in which the guest who asks for one has not seen it yet. */
const SAME_WISH = 1000;

const ownPair = (account: Account): Pair => pairOf(account) ?? refuse('你不在队伍中');

/** The team that the user leads, while it is forming. */
function hostedPair(account: Account): Pair {
  const pair = ownPair(account);
  demand(pair.ids[0] === account.playerId, '只有队长才能这样做');
  demand(pair.state === TeamState.forming, '比赛已经开始');
  return pair;
}

function openPair(account: Account): Pair {
  const pair = hostedPair(account);
  demand(hasRoom(pair), '队伍已经满员');
  return pair;
}

function demandPlayable(pair: Pair, account: Account, who = ''): void {
  const reason = obstacle(account, armyOf(pair.armyId));
  if (reason) refuse(who + reason);
}

function swap(world: World, pair: Pair): void {
  pair.front = pair.front === Front.host ? Front.guest : Front.host;
  Object.assign(pair, { isSwapAsked: false, swappedAt: world.clock.now() });
  announce(world, pair);
}

register('fcmatch@getTeamInfo', ({ account, world }) => {
  const pair = ownPair(account);
  // A restart has forgotten the timer, and this is what a client asks when it is back.
  awaitNext(world, pair);
  companions.join(account, pair.id);
  seeToMissing(world, pair);
  return teamRecord(account, pair);
});

register('fcmatch@ready', ({ account, world }) => {
  const pair = ownPair(account);
  demand(pair.state !== TeamState.playing, '比赛已经开始');
  demand(pair.state === TeamState.lineup || pair.ids[0] !== account.playerId, '队长不需要准备');
  if (pair.state === TeamState.forming) demandPlayable(pair, account);
  getReady(world, pair, account.playerId);
  return {};
});

register('fcmatch@startMatch', ({ account, world }) => {
  const pair = hostedPair(account);
  demand(pair.ready.includes(pair.ids[1]), '队友还没有准备好');
  for (const user of usersOf(world, pair)) demandPlayable(pair, user, user === account ? '' : '队友');
  beginLineup(world, pair);
  return {};
});

register('fcmatch@setFormationMode', ({ account, world, args }) => {
  const pair = hostedPair(account);
  if (args.int('mode', { min: Front.host, max: Front.guest }) !== pair.front) swap(world, pair);
  return {};
});

register('fcmatch@applySwap', ({ account, world }) => {
  const pair = ownPair(account);
  demand(pair.state === TeamState.forming && pair.ids[1] === account.playerId, '现在不能申请换位');
  if (world.clock.now() - (pair.swappedAt ?? 0) < SAME_WISH) return {};
  pair.isSwapAsked = !!world.account(pair.ids[0]);
  if (pair.isSwapAsked) tell(world, pair.ids[0], { eventType: TeamEvent.swapAsked });
  else swap(world, pair);
  return {};
});

register('fcmatch@handleApplySwap', ({ account, world, args }) => {
  const pair = hostedPair(account);
  demand(pair.isSwapAsked, '该申请已失效');
  pair.isSwapAsked = false;
  if (args.int('flag') === SwapAnswer.yes) swap(world, pair);
  else tell(world, pair.ids[1], { eventType: TeamEvent.swapRefused });
  return {};
});

register('fcmatch@setTeamSetting', ({ account, world, args }) => {
  const pair = hostedPair(account);
  pair.needBattlePoint = args.int('battlePoint');
  pair.startsByItself = args.int('autoStartFlag') === 1;
  announce(world, pair);
  return {};
});

register('fcmatch@kickout', ({ account, world, args }) => {
  const pair = hostedPair(account);
  demand(pair.ids[1] === args.text('targetId'), '对方已不在队伍中');
  tell(world, pair.ids[1], { eventType: TeamEvent.removed });
  removeGuest(world, pair);
  return {};
});

register('fcmatch@quit', ({ account, world }) => {
  const pair = ownPair(account);
  demand(pair.state !== TeamState.playing, '比赛进行中，不能离开队伍');
  const staysOpen = pair.state === TeamState.forming && pair.ids[0] !== account.playerId;
  pair.ids = pair.ids.filter(id => id !== account.playerId);
  if (staysOpen) removeGuest(world, pair);
  else dissolve(world, pair);
  return {};
});

defineLineupKind(PAIR_LINEUP.type, account => {
  const { world, playerId } = account;
  const pair = pairOf(account);
  demand(pair && pair.state !== TeamState.forming, '现在不能布阵');
  const onChange = () => {
    demand(pair.state === TeamState.lineup, '比赛已经开始');
    for (const id of pair.ids) if (id !== playerId) tell(world, id, { eventType: TeamEvent.lineupChanged });
  };
  const isOwn = (slot: Slot) => keeperOf(pair, slot) === playerId;
  const opponent = teamOfArmy(armyOf(pair.armyId));
  return { own: jointTeam(world, pair, playerId), opponent, shared: { isOwn, onChange } };
});

register('fcmatch@getFormationInfo', ({ account }) => openLineup(account, PAIR_LINEUP));

function acquaintances(account: Account, type: InviteType) {
  const { world, playerId } = account;
  if (type === InviteType.friends) return everybody(world).filter(person => relation(account, person.playerId) === 2);
  const club = clubOf(world, playerId);
  return club ? membersOf(world, club).flatMap(({ person }) => (person.playerId === playerId ? [] : [person])) : [];
}

register('fcmatch@getRecommendList', ({ account, world, args }) => {
  const { invited } = ownPair(account);
  const recommendList = acquaintances(account, args.int('type', { min: 1, max: 2 }))
    .sort((a, b) => Number(a.isBot) - Number(b.isBot) || b.combatPower - a.combatPower)
    .map(person => ({
      playerId: person.playerId,
      playerName: person.name,
      playerLv: person.lv,
      battlePoint: person.combatPower,
      serverName: person.serverName,
      pic: person.role,
      onlineState: friendEntry(world, person).state,
      invited: Number(invited.includes(person.playerId)),
    }));
  return { recommendList };
});

/** Two who invite each other play together, in the team of the one who was first. */
function joinInviter(account: Account, own: Pair, inviterId: string): boolean {
  const pair = invitationsOf(account).find(({ ids }) => ids[0] === inviterId);
  if (!pair || !hasRoom(pair) || obstacle(account, armyOf(pair.armyId))) return false;
  own.ids = [];
  dissolve(account.world, own);
  seatGuest(account.world, pair, account.playerId);
  return true;
}

register('fcmatch@invite', ({ account, world, args }) => {
  const pair = openPair(account);
  const { playerId, combatPower } = findPerson(world, args.text('targetId')) ?? refuse('找不到该玩家');
  if (joinInviter(account, pair, playerId)) return {};
  demand(playerId !== account.playerId && !pair.invited.includes(playerId), '已经邀请过了');
  demand(combatPower >= pair.needBattlePoint, '对方的战力未达到队伍的要求');
  pair.invited.push(playerId);
  const user = world.account(playerId);
  if (!user) plan(world, pair, 'botJoins', BOT_ANSWERS.invitation, playerId);
  else {
    plan(world, pair, 'botJoins');
    tellInvitations(user);
  }
  return {};
});

register('fcmatch@getInviteList', ({ account, world }) => {
  tellInvitations(account);
  return { inviteList: invitationsOf(account).map(pair => calling(world, pair)) };
});

register('fcmatch@refuse', ({ account, args }) => {
  const pair = invitationsOf(account).find(({ id }) => id === args.text('teamId'));
  if (pair) pair.invited = pair.invited.filter(id => id !== account.playerId);
  return {};
});

defineShare(ShareType.team, {
  build(account) {
    const { world } = account;
    const pair = openPair(account);
    if (!pair.next?.botId) plan(world, pair, 'botJoins', BOT_ANSWERS.chat);
    return { ...calling(world, pair), battlePoint: pair.needBattlePoint };
  },
});
