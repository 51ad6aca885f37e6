import { expect, it, vi } from 'vitest';
import { memoryHost } from '../../../server/memoryHost';
import { testServer } from '../../../server/testing/TestPlayer';
import { VirtualClock } from '../../../src/engine/platform/VirtualClock';
import { ModelClient } from '../../../src/model/testing/ModelClient';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { ServerType } from '../../../src/names/ServerType';
import { popType } from '../../../src/names/screens/popups';
import { ChatType } from '../../../src/names/society/chat';
import type { ActionRecord } from '../../../src/net/actions/ActionRecord';
import { Actions, Network } from '../../../src/net/Network';

/** Logs a ready account in and loads its player. */
async function enter(name: string) {
  const clock = new VirtualClock();
  const client = new ModelClient('Login', memoryHost(testServer({ clock }), clock), clock);
  const network = Network.Instance;
  const bound = vi.fn();
  network.login('http://local.server/gateway.action', name, name, '127.0.0.1', 80, bound);
  await vi.waitFor(() => client.run() ?? expect(bound).toHaveBeenCalledOnce());
  const send = (action: ActionRecord, ...values: (string | number)[]) => {
    const answered = vi.fn();
    network.send(action, answered, ...values);
    client.run(0.5);
    return answered.mock.lastCall?.[0].data;
  };
  User.Instance.handleData(send(Actions.GetPlayerInfo));
  User.Instance.setTaskData(send(Actions.TaskGetInfo));
  return { client, network, send };
}

it('loads the player and keeps up with what the server changes', async () => {
  const { client, send } = await enter('new');
  const user = User.Instance;
  expect(user).toMatchObject({ playerLv: 1, gold: 0, guide: '', logDay: expect.any(Number) });
  user.downTask('army', 1);
  client.run(0.5);
  user.getTaskReward(user.getMainTaskId());
  client.run(0.5);
  expect(user).toMatchObject({ playerExp: 10, gold: 10_000 });
  expect(user.getMainTaskData()).toMatchObject({ id: 1002, state: 0 });
  user.changeAvatar(null, { hair: 'hair_1' });
  send(Actions.gm, 'exp', 5000);
  expect([user.isFuncOpen(FuncId.Socail), user.playerLv > 4, client.popups]).toEqual([true, true, []]);
  expect(client.heard(Events.Event_PlayerInfoUpdate).at(-1)).toMatchObject({ playerLv: true });
  expect(send(Actions.GetPlayerInfo).avatar).toBe(user.avatar);
  expect(user.hair).toBe('hair_1');
});

it('talks to friends, and celebrates after the tutorial', async () => {
  const { client, network, send } = await enter('veteran');
  const user = User.Instance;
  network.connMgr.setServerInfo(ServerType.FriendServer, send(Actions.LoginFriend));
  network.connMgr.setServerInfo(ServerType.ChatServer, send(Actions.LoginChat));
  const ready = vi.fn();
  user.initSocialData(ready);
  client.run(1);
  const social = user.social!;
  expect([ready.mock.calls.length, social.getTypeMsgs(ChatType.local).length > 0]).toEqual([1, true]);
  const [friend] = social.friendList;
  send(Actions.ChatSend, friend.playerId, '你好=', ChatType.privat);
  client.run(5);
  expect(friend.msgs.map(({ msg, isUser }) => [msg, isUser])).toEqual([
    ['你好=', true],
    [expect.any(String), false],
  ]);
  expect(social.hasNewFriendMsg()).toBe(true);
  send(Actions.gm, 'exp', 1_000_000);
  expect(client.popups.map(({ type }) => type)).toEqual([popType.upPlayerLv]);
});
