/*
 * Keeps each player's friends and waiting requests, and serves searching, asking, answering and
 * parting. Both lists hold player ids only; names and other details are looked up when a list is
 * sent. A request waits in the applicants of the person asked until it is accepted or refused, but
 * a bot accepts by timer, and two people who ask each other become friends at once. Friendship
 * between two accounts is stored on both sides and has to be changed on both. Lists and requests
 * reach the client as 'push@friend', while the replies to those calls are empty.
 */
import { demand, refuse } from '../net/Refusal';
import { register } from '../net/registry';
import type { Account, Link } from '../world/Account';
import { bots } from '../world/bots/bots';
import { defineSlice } from '../world/Owner';
import { everybody, findPerson, friendEntry, type Person, personOf } from '../world/people';
import { clubOf } from '../world/society/clubs';
import { memberView } from '../world/squad/cards/cardRecords';
import { teamOf } from '../world/squad/teams';
import type { World } from '../world/World';

const MOST_FRIENDS = 50;
const SEARCH_RESULTS = 20;
/** How long a manager that the server plays takes to accept, in milliseconds. */
const BOT_THINKS = 2000;

/** Player ids. */
const friendData = defineSlice('friends', owner => ({
  friends: owner.start === 'veteran' ? bots.slice(0, 8).map(bot => bot.playerId) : [],
  /** Who has asked this player. */
  applicants: bots.slice(8, 10).map(bot => bot.playerId),
}));

/**
 * This is the stored array, not a copy. Parting puts a new array in its place, so a caller should
 * ask again and not hold on to it.
 */
export const friendsOf = (account: Account): readonly string[] => friendData(account).friends;

/** How a player stands to another one, as the player's detail shows it. */
export const relation = (account: Account, playerId: string): number =>
  friendData(account).friends.includes(playerId) ? 2 : 0;

const entries = (world: World, ids: string[]) =>
  ids.flatMap(id => {
    // An id that finds nobody is left out, so the result can be shorter than the list of ids.
    const person = findPerson(world, id);
    return person ? [friendEntry(world, person)] : [];
  });

/**
 * Sends the whole list after any change, so the client need not work out what was added or
 * removed.
 */
function pushFriends(world: World, account: Account): void {
  world.push(account, 'push@friend', { info: { info: entries(world, friendData(account).friends) } });
}

/**
 * With 49 friends there is room for one more; with 50 there is none.
 */
const hasRoom = (account: Account) => friendData(account).friends.length < MOST_FRIENDS;

/** Either list may have filled up since the request was made. */
function demandRoom(account: Account, playerId: string): void {
  // Where the other side has no account, as with a bot, only the player's own list is limited.
  const other = account.world.account(playerId);
  demand(hasRoom(account), '好友数量已达上限');
  demand(!other || hasRoom(other), '对方的好友数量已达上限');
}

/** Makes two people friends, on both sides where both are players. */
function befriend(world: World, account: Account, playerId: string): void {
  const data = friendData(account);
  // The request is settled whichever way the friendship came about, so it is cleared here and not
  // by the callers.
  data.applicants = data.applicants.filter(id => id !== playerId);
  if (!data.friends.includes(playerId)) data.friends.push(playerId);
  const other = world.account(playerId);
  // The same step for the other side. The check ends the recursion: A gains B, B lacks A and is
  // called in turn, and there A already has B. That inner call also clears a request that A had
  // left with B.
  if (other && !friendData(other).friends.includes(account.playerId)) befriend(world, other, account.playerId);
  pushFriends(world, account);
}

/**
 * Keyed by the connection and not the player, so a new connection is told again, and a closed one
 * can be forgotten along with its entry.
 */
const toldLinks = new WeakSet<Link>();

/** Some came while the player was away. Once a connection: a client answers each by asking for its friends. */
function tellWaitingRequests(world: World, account: Account): void {
  // Without a link nothing is marked as told, so the requests still come up once there is one.
  if (!account.link || toldLinks.has(account.link)) return;
  // Marked before the pushes, because the client answers them with the very request that leads
  // here.
  toldLinks.add(account.link);
  for (const playerId of friendData(account).applicants) pushRequest(world, account, findPerson(world, playerId)!);
}

// The list itself comes as a push; the reply carries nothing.
register('friends@getList', ({ account, world }) => {
  tellWaitingRequests(world, account);
  pushFriends(world, account);
  return {};
});

register('friends@getApplyList', ({ account, world }) => {
  world.push(account, 'push@friend', { apply: { info: entries(world, friendData(account).applicants) } });
  return {};
});

register('friends@search', ({ account, world, args }) => {
  const name = args.text('name', { min: 1, max: 32 }).trim();
  // A name of spaces alone has a length before trimming and none after, and an empty text would be
  // part of every name.
  demand(name.length > 0, '请输入玩家名称');
  // An id counts only when it is given whole, whereas names also match in part. Exact matches are
  // sorted to the front, so the cut to SEARCH_RESULTS drops partial ones first.
  const isMeant = (person: Person) => person.name === name || person.playerId === name;
  const players = everybody(world)
    .filter(person => isMeant(person) || person.name.includes(name))
    .sort((a, b) => Number(isMeant(b)) - Number(isMeant(a)))
    .slice(0, SEARCH_RESULTS)
    .map(person => ({ info: friendEntry(world, person), relation: relation(account, person.playerId) }));
  world.push(account, 'push@friend', { search: { players } });
  return {};
});

register('friends@addFriend', ({ account, world, args }) => {
  const playerId = args.text('friendId');
  const person = findPerson(world, playerId) ?? refuse('找不到该玩家');
  const { friends, applicants } = friendData(account);
  demand(playerId !== account.playerId, '不能添加自己为好友');
  demand(!friends.includes(playerId), '对方已经是你的好友');
  demandRoom(account, playerId);
  // If the other one has already asked, this request counts as acceptance. A bot answers after
  // BOT_THINKS, and room is checked again then, since the list may have filled in between; asking
  // twice during the wait adds the bot only once, because befriend looks before it adds.
  if (applicants.includes(playerId)) befriend(world, account, playerId);
  else if (person.isBot)
    world.at(world.clock.now() + BOT_THINKS, () => hasRoom(account) && befriend(world, account, playerId));
  else apply(world, account, world.account(playerId)!);
  return {};
});

function apply(world: World, from: Account, to: Account): void {
  const { applicants } = friendData(to);
  // Asking again while a request waits neither adds a second entry nor notifies the other player
  // anew.
  if (applicants.includes(from.playerId)) return;
  applicants.push(from.playerId);
  pushRequest(world, to, personOf(from));
}

function pushRequest(world: World, to: Account, from: Person): void {
  world.push(to, 'push@friend', { friend: { ...friendEntry(world, from), friendId: from.playerId, friendState: 1 } });
}

register('friends@accept', ({ account, world, args }) => {
  const playerId = args.text('friendId');
  demand(friendData(account).applicants.includes(playerId), '该申请已失效');
  // If this fails the request stays in the list, so it can be accepted later when there is room.
  demandRoom(account, playerId);
  befriend(world, account, playerId);
  return {};
});

register('friends@refuse', ({ account, args }) => {
  const playerId = args.text('friendId');
  const data = friendData(account);
  // The one who asked is not told, and no trace is kept, so the same player may ask again.
  data.applicants = data.applicants.filter(id => id !== playerId);
  return {};
});

register('friends@delFriend', ({ account, world, args }) => {
  const playerId = args.text('friendId');
  // Used for both sides in turn, and each side is sent its own shortened list.
  const remove = (owner: Account, id: string) => {
    const data = friendData(owner);
    data.friends = data.friends.filter(friend => friend !== id);
    pushFriends(world, owner);
  };
  demand(friendData(account).friends.includes(playerId), '对方不是你的好友');
  remove(account, playerId);
  const other = world.account(playerId);
  if (other) remove(other, account.playerId);
  return {};
});

register('player@getRemotePlayerInfo', ({ account, world, args }) => {
  const playerId = args.text('friendId');
  const person = findPerson(world, playerId) ?? refuse('找不到该玩家');
  // role is a text of parts joined by commas, with the badge first and the star fifth: "7,0,0,0,3"
  // gives badge "7" and star 3. A missing or unreadable star becomes 0 below.
  const [badge, , , , star] = person.role.split(',');
  const club = clubOf(world, playerId);
  return {
    relation: relation(account, playerId),
    data: {
      ...person,
      playerBattlePoint: person.combatPower,
      badge,
      star: Number(star) || 0,
      clubInfo: club && { name: club.name, pic: club.pic },
      memberList: teamOf(world, playerId).members.map(memberView),
    },
  };
});
