import { expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { ServerType } from '../../names/ServerType';
import { ChatType, ShareType } from '../../names/society/chat';
import type { ChatPayload } from '../records/society/ChatPayload';
import { TestGame } from '../testing/TestGame';
import { User } from '../User';

const say = (fields: Partial<ChatPayload>): ChatPayload => ({
  type: ChatType.local,
  msg: 'hi',
  currTime: 100,
  from: 'Ann',
  fromId: 'ann',
  role: 'sprite_badge_3,,,0,2',
  lv: 5,
  vip: 1,
  fromServerName: 's1',
  ...fields,
});
const whisper = (fields: Partial<ChatPayload> = {}) => say({ type: ChatType.privat, toId: 'me', ...fields });
const friend = (playerId: string, lv = 1) => ({
  playerId,
  name: playerId,
  lv,
  role: 'b,,,0,1',
  vipLv: 0,
  state: 1,
  combatPower: 0,
  serverName: 's1',
});

/** A player whose chats and friends have been loaded. */
function talking(history: ChatPayload[] = [], friends = [friend('ann')]) {
  const game = new TestGame();
  game.manager.setServerInfo(ServerType.FriendServer, { serverId: 3, serverType: 30 });
  const ready = vi.fn();
  User.Instance.initSocialData(ready);
  const chats = game.socket.requests.filter(({ command }) => command === 'chat@getInfo');
  for (const { requestId, args } of chats) {
    expect(game.socket.commands()).not.toContain('friends@getList');
    const msgs = args === 'chatType=1' ? history : [];
    game.socket.reply(requestId, 'chat@getInfo', { state: 1, data: { currTime: 1, msgs } });
  }
  expect([chats.length, game.socket.commands().at(-1)]).toEqual([3, 'friends@getList']);
  game.push('push@friend', { info: { info: friends } });
  expect(ready).toHaveBeenCalledOnce();
  game.events.length = 0;
  return { game, social: User.Instance.social!, hear: (chatSend: ChatPayload) => game.push('push@chat', { chatSend }) };
}

it.each([
  [{ type: ChatType.local }, ChatType.local, Events.Event_SocialGetNewLocalMsg],
  [{ type: ChatType.local, shareType: ShareType.team }, ChatType.team, Events.Event_SocialGetNewTeamMsg],
  [{ type: ChatType.dls_jdss }, ChatType.dls_jdss, Events.Event_SocialGetNewDLSJDSSMsg],
  [{ type: ChatType.spCup_danmu }, undefined, Events.Event_Social_KFMatchMsg],
])('puts the live message %j into one channel', (fields, channel, event) => {
  const { game, social, hear } = talking();
  hear(say(fields));
  const filled = [...social.msg].filter(([, messages]) => messages.length > 0).map(([type]) => type);
  expect(filled).toEqual(channel ? [channel] : []);
  expect(game.heard(event)).toHaveLength(1);
});

it.each([
  ['texts', String],
  ['numbers', Number],
])('sorts private messages to friends and strangers, with %s for ids', (_kind, sent: (id: string) => unknown) => {
  const [me, ann, zed, bob] = ['1', '2', '3', '4'].map(sent) as string[];
  const { game, social, hear } = talking([whisper({ fromId: zed, from: 'Zed' })], [friend(ann)]);
  User.Instance.playerId = '1';
  hear(whisper({ fromId: ann }));
  hear(whisper({ fromId: me, toId: bob, to: 'Bob', toRole: 'sprite_badge_7,,,0,3' }));
  expect(social.getFriend('2')).toMatchObject({ hasNewMessage: true, msgs: [{ isUser: false }] });
  expect(social.strangerList).toMatchObject([
    { playerId: '3', name: 'Zed', badge: 'sprite_badge_3', star: 2 },
    { playerId: '4', name: 'Bob', badge: 'sprite_badge_7', star: 3, msgs: [{ isUser: true }] },
  ]);
  expect(game.heard(Events.Event_SocialGetNewFriendMsg)).toEqual([0]);
  expect(game.heard(Events.Event_SocialGetNewStrangerMsg)).toEqual([1]);
  expect([social.getFriendIndex(me), User.Instance.selfDialogData.length]).toEqual([undefined, 1]);
  social.recordLastFriendMsg(ann);
  expect(User.Instance.selfDialogData).toEqual([]);
});

it('keeps once what is said while its chat loads, below what was said before', () => {
  const line = whisper();
  const { social, hear } = talking([line]);
  hear(line);
  social.setMsgData(ChatType.privat, { currTime: 1, msgs: [whisper({ currTime: 50 }), line] });
  expect(social.getFriend('ann')!.msgs).toHaveLength(1);
  expect(social.getTypeMsgs(ChatType.privat).map(({ currTime }) => currTime)).toEqual([50, 100]);
});

it('remembers what was read', () => {
  const { game, social, hear } = talking();
  hear(whisper());
  social.recordLastFriendMsg('ann');
  game.push('push@friend', { info: { info: [friend('ann')] } });
  expect([social.hasNewFriendMsg(), social.getFriend('ann')!.msgs.length]).toEqual([false, 1]);
  hear(whisper({ currTime: 200 }));
  expect(social.hasNewFriendMsg()).toBe(true);
});

it('keeps the friends when somebody asks to be one, and asks for a new list', () => {
  const { game, social } = talking();
  const request = { friendId: 'bob', friendState: 1 };
  game.push('push@friend', { friend: request });
  game.push('push@friend', { friend: request });
  game.push('push@friend', { search: { players: [] } });
  expect([User.Instance.newFriendData.length, social.isFriend('ann')]).toEqual([1, true]);
  expect(game.socket.commands().filter(command => command === 'friends@getList')).toHaveLength(3);
});

it('only brings known friends up to date for a second after a refresh', () => {
  const { game, social } = talking();
  const answer = () => game.push('push@friend', { info: { info: [friend('ann', 9), friend('bob')] } });
  social.refreshFriendData();
  answer();
  expect(social.friendList).toMatchObject([{ playerId: 'ann', lv: 9 }]);
  answer();
  expect(social.friendList).toHaveLength(2);
});

/** Loses the connection, and finds it again. */
function cutAndRestore(game: TestGame): void {
  game.socket.drop();
  game.run();
  game.socket.open();
  game.socket.answer('reconnect');
}

it.each([ChatType.local, ChatType.system, ChatType.privat])('hears once what channel %i said during a cut', type => {
  const { game, social, hear } = talking();
  const lines = [1, 2, 3].map(currTime => say({ type, currTime, toId: 'me' }));
  hear(lines[0]!);
  cutAndRestore(game);
  const [request] = game.socket.requests.filter(({ args }) => args === `chatType=${type}`).slice(-1);
  game.socket.reply(request!.requestId, 'chat@getInfo', { state: 1, data: { currTime: 4, msgs: lines } });
  expect(social.getTypeMsgs(type).map(({ currTime }) => currTime)).toEqual([1, 2, 3]);
  expect(game.heard(Events.Event_Chat)).toHaveLength(3);
});

it('shows the talk of the club in which the player is now', () => {
  const { game, social, hear } = talking();
  const line = (msg: string) => say({ type: ChatType.unionTeam, msg });
  hear(line('old club'));
  User.Instance.clubName = 'new club';
  social.refreshClubChat();
  const msgs = [line('new club'), say({ type: ChatType.unionTeam, shareType: ShareType.team }), line('welcome')];
  game.socket.answer('chat@getInfo', { state: 1, data: { currTime: 2, msgs } });
  expect(social.getTypeMsgs(ChatType.unionTeam).map(({ msg }) => msg)).toEqual(['new club', 'welcome']);
});

it('asks again for what was lost with the connection', () => {
  const game = new TestGame();
  const asked = () => game.socket.requests.map(({ command, args }) => `${command} ${args}`).sort();
  User.Instance.initSocialData();
  const first = asked();
  const [answered] = game.socket.requests;
  game.socket.reply(answered!.requestId, 'chat@getInfo', { state: 1, data: { currTime: 1, msgs: [] } });
  cutAndRestore(game);
  expect(first).toHaveLength(3);
  expect(asked().filter(request => first.includes(request))).toEqual(first);
});

it('goes on over a change of scene and ends with the player', () => {
  const { social, hear } = talking();
  core.message.clear();
  hear(say({}));
  expect(social.getTypeMsgs(ChatType.local)).toHaveLength(1);
  User.changeAccount();
  hear(say({}));
  expect([social.getTypeMsgs(ChatType.local).length, User.Instance.social]).toEqual([1, undefined]);
});
