import { expect, it } from 'vitest';
import { TestPlayer, testServer } from '../../testing/TestPlayer';
import { bots } from '../../world/bots/bots';
import { MINUTE } from '../../world/time/periods';

const FRIENDS = 'FriendServer';
const PRIVATE = 1;
const WORLD = 10;

async function twoPlayers() {
  const server = testServer();
  const [ann, ben] = [await TestPlayer.enter(server, 'new'), await TestPlayer.enter(server, 'veteran')];
  // What the bots have said by way of welcome.
  for (const player of [ann, ben]) player.pushed('push@chat');
  return {
    server,
    ann,
    ben,
    annId: ann.ask('player@getPlayerInfo').playerId,
    benId: ben.ask('player@getPlayerInfo').playerId,
  };
}

const friendIds = (player: TestPlayer) =>
  player
    .pushed('push@friend')
    .at(-1)
    .info.info.map((entry: { playerId: string }) => entry.playerId);

it('makes friends on both sides once the other accepts, and parts them again', async () => {
  const { ann, ben, annId, benId } = await twoPlayers();
  ann.ask('friends@addFriend', { friendId: benId }, FRIENDS);
  expect(ben.pushed('push@friend')).toMatchObject([{ friend: { friendId: annId, friendState: 1 } }]);
  ben.ask('friends@accept', { friendId: annId }, FRIENDS);
  expect(friendIds(ann)).toEqual([benId]);
  expect(ben.refusal('friends@accept', { friendId: annId }, FRIENDS)).toBe('该申请已失效');
  expect(ann.ask('player@getRemotePlayerInfo', { friendId: benId }).relation).toBe(2);
  ben.ask('friends@delFriend', { friendId: annId }, FRIENDS);
  expect(friendIds(ann)).toEqual([]);
});

it('finds managers that the server plays; they accept and answer after a while', async () => {
  const { server, ann } = await twoPlayers();
  ann.ask('friends@search', { name: '点球大师' }, FRIENDS);
  const [{ info }] = ann.pushed('push@friend')[0].search.players;
  ann.ask('friends@addFriend', { friendId: info.playerId }, FRIENDS);
  expect(ann.pushed('push@friend')).toEqual([]);
  server.world.moveClock(5000);
  expect(friendIds(ann)).toEqual([info.playerId]);
  ann.ask('chat@send ', { target: info.playerId, msg: '你好%26=', chatType: PRIVATE });
  server.world.moveClock(5000);
  const [own, answer] = ann.pushed('push@chat').map(({ chatSend }) => chatSend);
  expect(own).toMatchObject({ msg: '你好%26=', toId: info.playerId });
  expect(answer).toMatchObject({ from: '点球大师', type: PRIVATE });
  expect(ann.ask('chat@getInfo', { chatType: PRIVATE }).msgs).toHaveLength(2);
});

it('shows world chat to everybody and private chat to nobody else', async () => {
  const { ann, ben, benId } = await twoPlayers();
  ann.ask('chat@send ', { target: 0, msg: '大家好', chatType: WORLD });
  expect(ben.pushed('push@chat')).toMatchObject([{ chatSend: { msg: '大家好', type: WORLD } }]);
  expect(ben.ask('chat@getInfo', { chatType: WORLD }).msgs.at(-1).msg).toBe('大家好');
  expect(ann.refusal('chat@send ', { target: benId, msg: ' ', chatType: PRIVATE })).toBe('请输入聊天内容');
});

it('keeps what somebody has written to a player, however much others write to him', async () => {
  const { server, ann, ben, annId, benId } = await twoPlayers();
  const cara = await TestPlayer.enter(server, 'cara', '');
  const write = (from: TestPlayer, target: string, msg: string) =>
    from.ask('chat@send ', { target, msg, chatType: PRIVATE });
  write(cara, annId, '明晚八点见');
  write(ann, benId, '在吗？');
  for (let line = 1; line <= 101; line++) write(ben, annId, `第${line}句`);
  const lines = ann.ask('chat@getInfo', { chatType: PRIVATE }).msgs.map(({ msg }: { msg: string }) => msg);
  expect([lines.length, ...lines.slice(0, 2)]).toEqual([101, '明晚八点见', '第2句']);
});

it('moves the clock and gives what the developer console names, and nothing else', async () => {
  const { server, ann } = await twoPlayers();
  const before = server.world.clock.now();
  ann.ask('gm@gmcommand', { cmd: 'clock', param: '3d' });
  expect(server.world.clock.now() - before).toBe(3 * 86_400_000);
  ann.ask('gm@gmcommand', { cmd: 'diam', param: 500 });
  expect(ann.pushed('push@update').at(-1).update).toEqual({ diam: 500 });
  expect(ann.refusal('gm@gmcommand', { cmd: 'constructor', param: 1 })).toContain('没有这条指令');
});

it('lets no list of friends grow beyond its limit through requests that were made before it was full', async () => {
  const { server, ann, ben, annId, benId } = await twoPlayers();
  ann.ask('friends@addFriend', { friendId: benId }, FRIENDS);
  for (const { playerId } of bots.slice(20, 75)) ann.ask('friends@addFriend', { friendId: playerId }, FRIENDS);
  server.world.moveClock(MINUTE);
  expect(friendIds(ann)).toHaveLength(50);
  expect(ben.refusal('friends@accept', { friendId: annId }, FRIENDS)).toBe('对方的好友数量已达上限');
});
