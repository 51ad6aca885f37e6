import { expect, it, vi } from 'vitest';
import { httpResponse } from '../engine/platform/FetchClient';
import { ServerType } from '../names/ServerType';
import { Actions, Network } from './Network';
import { Actions as TestActions, TestNetwork } from './TestNetwork';
import { TestClient } from './testing/TestClient';

const gateway = { sessionId: 's1', wssUrl: 'ws://game', serverId: 1, serverType: 9 };
const gameServer = { serverId: 2, serverType: 10 };
const loggedIn = { state: 1, data: { gateway, gameServer } };

/** A client whose gateway answers every request with the same text. */
function clientOf(reply: unknown, status = 200) {
  const urls: string[] = [];
  const send = async ({ url }: { url: string }) => {
    urls.push(url);
    return httpResponse(status, new TextEncoder().encode(JSON.stringify(reply)));
  };
  return { client: new TestClient('Login', { http: { send } }), urls };
}

it('logs a developer in and calls back once, when the server has taken the session', async () => {
  const { client, urls } = clientOf(loggedIn);
  const network = new Network();
  const callback = vi.fn();
  network.login('http://gate', 'a&b', 'p#1', '127.0.0.1', 80, callback);
  await vi.waitFor(() => client.run() ?? expect(client.sockets).toHaveLength(1));
  expect(urls).toEqual(['http://gate?command=user@login&userName=a%26b&password=p%231&ip=127.0.0.1&port=80']);
  client.run(2);
  expect(callback).not.toHaveBeenCalled();
  client.socket.open();
  expect(client.socket.requests).toMatchObject([{ command: 'reconnect', args: 'sessionId=s1', serverType: 9 }]);
  client.socket.answer('reconnect');
  network.reconnect();
  client.socket.answer('reconnect');
  expect(callback).toHaveBeenCalledOnce();
});

it('shows why a developer was refused', async () => {
  const { client } = clientOf({ state: 0, data: { msg: '密码错误' } });
  const callback = vi.fn();
  new Network().login('http://gate', 'a', 'b', 'c', 1, callback);
  new Network().regist('http://gate', 'a', 'b', 'c', callback);
  await vi.waitFor(() => expect(client.toasts).toEqual(['密码错误', '密码错误']));
  client.run();
  expect(client.sockets).toEqual([]);
  expect(callback).not.toHaveBeenCalled();
});

it.each([
  [true, 4],
  [false, 1],
])('with retry %s asks a dead address %i times', async (retry, times) => {
  const { urls } = clientOf('', 500);
  const callback = vi.fn();
  await new Network().httpSend('http://gate?a=1', callback, retry);
  expect(urls).toEqual(Array(times).fill('http://gate?a=1'));
  expect(callback).not.toHaveBeenCalled();
});

it('drops what is sent while the connection is down, but for what must not get lost', () => {
  const client = new TestClient();
  const network = new Network();
  client.manager = network.connMgr;
  client.connect();
  client.socket.reply(0, 'push@nobody', {});
  client.socket.drop();
  network.send(Actions.TaskGetInfo);
  network.safeSend(Actions.TaskDone, null, 5);
  client.run();
  client.socket.open();
  client.socket.answer('reconnect');
  expect(client.socket.commands()).toEqual(['reconnect', 'task@doneTask']);
});

it('does once what was asked for while the connection was down, however long the answer takes', () => {
  const client = new TestClient();
  const network = new Network();
  client.manager = network.connMgr;
  client.connect();
  client.socket.reply(0, 'push@nobody', {});
  client.socket.drop();
  network.ask(Actions.TaskDone, null, undefined, 5);
  client.run();
  client.socket.open();
  client.socket.answer('reconnect');
  client.resetModal();
  expect(client.socket.commands()).toEqual(['reconnect', 'task@doneTask']);
});

it('sends a re-pointed command to its new server', () => {
  const client = new TestClient();
  const network = new Network();
  client.manager = network.connMgr;
  client.connect();
  network.connMgr.setServerInfo(ServerType.Pipei, { serverId: 7, serverType: 70 });
  network.changeServerType(Actions.KFMatchBattleStartRound, ServerType.Pipei);
  network.send(Actions.KFMatchBattleStartRound, null, 1, 2);
  expect(client.socket.requests).toMatchObject([{ serverId: 7, serverType: 70, args: 'round=1&frameNum=2' }]);
});

it('walks the login road for a developer', async () => {
  const { client } = clientOf(loggedIn);
  const test = new TestNetwork({ url: 'http://gate', userName: 'a', password: 'b', yx: 'c' }).test();
  await vi.waitFor(() => expect(client.sockets).toHaveLength(1));
  client.socket.open();
  await test;
  client.socket.answer(TestActions.Reconnect.command);
  expect(client.socket.commands()).toEqual(['reconnect', 'player@getPlayerInfo']);
});
