import { strToU8, zlibSync } from 'fflate';
import { expect, it, vi } from 'vitest';
import { gcore } from '../../core/gcore';
import { Actions } from '../actions/Actions';
import { parseArguments, sendable } from '../frame/argumentText';
import { encodeReply } from '../frame/replyFrame';
import { NetworkUtil } from '../NetworkUtil';
import { TestClient } from '../testing/TestClient';

function connected(sceneName?: string): TestClient {
  const client = new TestClient(sceneName);
  client.connect();
  return client;
}

it('numbers requests and brings each reply to its callback, whatever their order', () => {
  const client = connected();
  const answers: unknown[] = [];
  const { manager, socket } = client;
  expect(manager.send(Actions.SetName, reply => answers.push(['name', reply.data]), '100%26={}')).toBe(1);
  expect(manager.sendWithoutModal(Actions.TaskGetInfo, reply => answers.push(['task', reply.data]))).toBe(2);
  expect(socket.requests[0]).toMatchObject({ serverId: 1, serverType: 10, command: 'player@setName' });
  expect(parseArguments(socket.requests[0].args)).toEqual({ name: '100%26={}' });
  expect(client.modal.map(({ requestId }) => requestId)).toEqual([1]);
  socket.reply(2, 'task@getInfo', { state: 1, data: 2 });
  socket.reply(1, 'player@setName', { state: 1, data: 1 });
  socket.reply(1, 'player@setName', { state: 1, data: 1 });
  expect(answers).toEqual([
    ['task', 2],
    ['name', 1],
  ]);
  expect(client.modal).toEqual([]);
});

it('refuses a value that would end at its "&", and keeps nothing of it', () => {
  const client = connected();
  const { manager, socket } = client;
  expect(manager.safeSend(Actions.SetName, () => {}, 'A&B')).toBe(-1);
  manager.flushRetryRequestList();
  expect([socket.requests, client.modal]).toEqual([[], []]);
  expect(manager.send(Actions.SetName, () => {}, sendable('A&B'))).toBe(1);
  expect(socket.requests[0].args).toBe('name=A＆B');
});

it.each([
  [{ state: 2, data: { errorCode: 7 } }, ['7'], []],
  [{ state: 3, data: { msg: '没有金币' } }, ['没有金币'], []],
  [{ state: 3, data: { msg: '' } }, [], []],
  [{ state: 4 }, [], ['Login']],
  ['no reply', [], []],
])('shows the failure %j unless the caller takes it', (reply, toasts, scenes) => {
  const client = connected();
  const callback = vi.fn();
  client.manager.sendWithDirectCallback(Actions.TaskGetInfo, callback);
  client.socket.answer('task@getInfo', reply);
  expect(callback).toHaveBeenCalledOnce();
  expect(callback.mock.lastCall![0].state).not.toBe(1);
  expect([client.toasts, client.scenes]).toEqual([[], []]);
  client.manager.send(Actions.TaskGetInfo, callback);
  client.socket.answer('task@getInfo', reply);
  expect(callback).toHaveBeenCalledOnce();
  expect([client.toasts, client.scenes, client.accountsDropped]).toEqual([toasts, scenes, scenes.length]);
});

it('asks a question again at the first tap on its wait, and once more on a new connection, but no deed', () => {
  const client = connected();
  const { manager } = client;
  const asked = vi.fn();
  manager.sendWithDirectCallback(Actions.TaskGetInfo, asked);
  manager.send(Actions.TaskDone, asked, 1);
  client.resetModal();
  expect(client.socket.commands()).toEqual(['task@getInfo', 'task@doneTask', 'task@getInfo']);
  client.socket.drop();
  client.run();
  client.socket.open();
  client.socket.answer('reconnect');
  expect(client.socket.commands()).toEqual(['reconnect', 'task@getInfo']);
  client.resetModal();
  expect([client.socket.requests.length, asked.mock.calls]).toEqual([2, [[{ state: -1, data: {} }]]]);
});

it('waits on for questions at the second tap, but only once for those that are never answered', () => {
  const client = connected();
  const asked = vi.fn();
  const askTwiceAndTap = (taps: number) => {
    for (const _ of [1, 2]) client.manager.sendWithDirectCallback(Actions.TaskGetInfo, asked);
    for (let tap = 0; tap < taps; tap++) client.resetModal();
  };
  askTwiceAndTap(2);
  expect(client.modal).toHaveLength(2);
  for (const { requestId, command } of [...client.modal]) client.socket.reply(requestId, command, { state: 1 });
  expect(asked.mock.calls).toEqual([[{ state: 1 }], [{ state: 1 }]]);
  for (const taps of [3, 2]) {
    askTwiceAndTap(taps);
    expect([client.modal, asked.mock.lastCall]).toEqual([[], [{ state: -1, data: {} }]]);
  }
});

it.each([
  ['asks what a tutorial insists on once more before it tells of a refusal', Actions.TaskGetInfo, [[], ['稍后再试']]],
  ['tells a player at once that his name is taken, also in a tutorial', Actions.SetName, [['稍后再试']]],
])('%s', (_, action, toasts) => {
  const client = connected();
  const asked = vi.fn();
  client.manager.insistsOn = () => true;
  client.manager.send(action, asked, '晨光');
  for (const shown of toasts) {
    client.socket.answer(action.command, { state: 0, data: { msg: '稍后再试' } });
    client.run(1.1);
    expect(client.toasts).toEqual(shown);
  }
  expect(client.socket.commands()).toEqual(toasts.map(() => action.command));
  expect(asked).not.toHaveBeenCalled();
});

it('saves nothing for the next player that the server has refused to the one before', () => {
  const client = connected();
  client.manager.insistsOn = () => true;
  client.manager.safeSend(Actions.SaveGuide, null, 'Guide_Step4||');
  client.socket.answer('guide@savePlayerGuide', { state: 0, data: {} });
  client.connect();
  client.manager.setSessionId('s2');
  client.run(1.1);
  expect(client.socket.commands()).toEqual([]);
});

it('does not bring an ended session back for a late request, but reconnects the next one', () => {
  const client = connected();
  const { manager, sockets } = client;
  const sendAndWait = () => {
    manager.send(Actions.TaskGetInfo);
    client.run(1);
  };
  manager.endSession();
  sendAndWait();
  expect(sockets).toHaveLength(1);
  client.connect();
  manager.closeSocket();
  sendAndWait();
  expect(sockets).toHaveLength(3);
});

it('keeps pushes for the next logic step and gets past one that is broken', () => {
  const client = connected();
  const heard: unknown[] = [];
  client.manager.addPushListener('push@update', () => heard.push('replaced'));
  client.manager.addPushListener('push@update', push => {
    heard.push(push);
    if (push.data.coin === 1) throw new Error('listener');
  });
  client.manager.sendWithoutModal(Actions.TaskGetInfo, () => heard.push('reply'));
  client.socket.reply(0, 'push@update', { data: { coin: 1 } });
  client.socket.onMessage?.(encodeReply(0, 'push@update', '{"data":'));
  client.socket.reply(0, 'push@nobody', {});
  client.socket.reply(0, 'push@update', { data: { coin: 2 } });
  client.socket.answer('task@getInfo');
  expect(heard).toEqual(['reply']);
  client.run();
  expect(heard).toEqual(['reply', { data: { coin: 1 } }, { data: { coin: 2 } }]);
});

it.each([
  ['are compressed', zlibSync, true],
  ['are not', (body: Uint8Array) => body, false],
])('learns from the first body of a run that replies %s, and gets over a broken one', (_, pack, isCompressed) => {
  Object.assign(NetworkUtil, { decompressCheck: false, needDecompress: false });
  const client = connected();
  gcore.config = { compress: true } as typeof gcore.config;
  const answers: number[] = [];
  for (const body of ['{"state":1}', 'broken', '{"state":1}']) {
    const id = client.manager.sendWithDirectCallback(Actions.TaskGetInfo, ({ state }) => answers.push(state));
    const bytes = body === 'broken' ? strToU8(body) : pack(strToU8(body));
    client.socket.onMessage?.(encodeReply(id, 'task@getInfo', bytes));
  }
  expect([answers, client.modal, NetworkUtil.needDecompress]).toEqual([[1, 0, 1], [], isCompressed]);
});

it('keeps the connection when only the address of a server is missing', () => {
  const client = connected();
  expect(client.manager.send(Actions.FriendGetList)).toBe(-1);
  expect(client.manager.isConnected()).toBe(true);
  expect(client.sockets).toHaveLength(1);
});

it('sends a heartbeat a minute after the first step, then each minute', () => {
  const client = connected();
  client.run(59);
  expect(client.socket.commands()).toEqual([]);
  client.run(62);
  expect(client.socket.commands()).toEqual(['game@heartbeat', 'game@heartbeat']);
});
