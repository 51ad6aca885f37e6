import { expect, it, vi } from 'vitest';
import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { Actions } from '../actions/Actions';
import { TestClient } from '../testing/TestClient';

function connected(sceneName?: string): TestClient {
  const client = new TestClient(sceneName);
  client.connect();
  return client;
}

/** The server opens each socket, answers in order, and breaks the connection on one command. */
function serve(client: TestClient, breaker: string, seconds: number): void {
  for (let time = 0; time < seconds; time += 0.1) {
    client.run(0.1);
    if (client.socket.state === 'connecting') client.socket.open();
    const commands = client.socket.commands();
    const breaksOn = commands.indexOf(breaker);
    for (const command of breaksOn < 0 ? commands : commands.slice(0, breaksOn)) client.socket.answer(command);
    if (breaksOn >= 0) client.socket.drop();
  }
}

it('comes back in the middle of a request, binds the session first and loses nothing that is kept', () => {
  const client = connected();
  const saved = vi.fn();
  const asked = vi.fn();
  const events: string[] = [];
  for (const event of [Events.Event_StartReconnect, Events.Event_Reconnect])
    core.message.on(event, name => events.push(name), null);
  client.manager.safeSend(Actions.TaskUpdateProgress, saved, 'army', 1);
  client.manager.send(Actions.TaskDone, asked, 1);
  // The socket is ending, and has not said so yet.
  client.socket.state = 'closing';
  client.manager.sendAfterReconnect(Actions.TaskUpdateProgress, saved, true, 'army', 2);
  client.socket.drop();
  expect(client.modal.map(({ command }) => command)).toEqual(['reconnectModal']);
  client.run();
  client.socket.open();
  expect(client.modal.map(({ command }) => command)).toEqual(['reconnectModal']);
  expect(client.toasts).toEqual(['没有收到回应，刚才的操作可能已经完成']);
  // A newer state must not overtake the one that waits.
  client.manager.safeSend(Actions.TaskUpdateProgress, saved, 'army', 3);
  expect(client.socket.commands()).toEqual(['reconnect']);
  client.socket.answer('reconnect');
  expect(client.socket.requests.slice(1).map(({ args }) => args)).toEqual(
    [1, 2, 3].map(value => `key=army&value=${value}`),
  );
  for (const { requestId, command } of client.socket.requests.slice(1))
    client.socket.reply(requestId, command, { state: 1, data: {} });
  expect(saved).toHaveBeenCalledTimes(3);
  expect(asked).not.toHaveBeenCalled();
  expect(events).toEqual([Events.Event_StartReconnect, Events.Event_Reconnect]);
  expect(client.sockets).toHaveLength(2);
});

it('asks a lost question again, but spares a server that breaks on it', () => {
  const client = connected();
  const asked = vi.fn();
  client.manager.send(Actions.TaskGetInfo, asked);
  client.socket.drop();
  serve(client, 'nothing', 1);
  expect(asked).toHaveBeenCalledOnce();
  client.manager.send(Actions.TaskGetInfo, asked);
  serve(client, 'task@getInfo', 10);
  expect([client.sockets.length, client.modal]).toEqual([5, []]);
  client.manager.safeSend(Actions.TaskGetInfo, asked);
  serve(client, 'task@getInfo', 30);
  expect(client.sockets.length).toBeLessThan(60);
});

it.each([
  ['refuse every attempt', (client: TestClient) => client.socket.fail(), 5 * 3],
  ['never open', () => {}, 5 * 13],
  ['open and close again', (client: TestClient) => [client.socket.open(), client.socket.drop()], 5 * 3],
  ['open and stay silent', (client: TestClient) => client.socket.open(), 5 * 10],
])('gives up and returns to the login when servers %s', (_, serve, seconds) => {
  const client = connected();
  client.manager.safeSend(Actions.TaskDone, null, 1);
  client.socket.reply(0, 'push@nobody', {});
  client.socket.drop();
  for (let served = 1, time = 0; time < seconds + 2; time += 0.1) {
    client.run(0.1);
    if (client.sockets.length > served) {
      served = client.sockets.length;
      serve(client);
    }
    if (time < seconds - 2) expect(client.scenes).toEqual([]);
  }
  expect([client.scenes, client.accountsDropped, client.sockets.length]).toEqual([['Login'], 1, 6]);
  expect(client.modal).toEqual([]);
  client.run(60);
  expect(client.sockets).toHaveLength(6);
});

it('says so when it took more than one attempt', () => {
  const client = connected();
  client.socket.drop();
  client.run();
  client.socket.fail();
  client.run(3.2);
  client.socket.open();
  expect(client.toasts).toEqual(['重连成功']);
});

it('rebuilds nothing outside the main scene', () => {
  const client = connected('Login');
  client.socket.drop();
  client.run(30);
  expect(client.sockets).toHaveLength(1);
});

it.each([
  ['Main', ['closed', 'connecting']],
  ['Login', ['open']],
])('starts again at the third time-out, but leaves a login its connection: %s', (sceneName, states) => {
  const client = connected(sceneName);
  for (let count = 0; count < 3; count++) client.manager.recordNetworkTimeout();
  client.run();
  expect(client.sockets.map(({ state }) => state)).toEqual(states);
});

it('lets a new login take the place of a running series', () => {
  const client = connected();
  client.manager.safeSend(Actions.TaskDone, null, 1);
  client.socket.drop();
  client.run();
  client.socket.fail();
  client.manager.open('ws://old');
  client.manager.open('ws://new');
  client.run();
  client.socket.open();
  client.run(30);
  expect(client.sockets.map(({ url }) => url)).toEqual(['ws://game', 'ws://game', 'ws://new']);
  expect(client.socket.commands()).toEqual([]);
  client.socket.drop();
  client.run();
  expect(client.sockets).toHaveLength(4);
});

it('keeps nothing back after a login that follows an unanswered reconnection', () => {
  const client = connected();
  client.socket.drop();
  client.run();
  client.socket.open();
  client.manager.open('ws://new');
  client.run();
  client.socket.open();
  client.manager.safeSend(Actions.TaskDone, null, 1);
  expect(client.socket.commands()).toEqual(['task@doneTask']);
});

it.each([
  [10, 1, ['ping']],
  [25, 2, []],
])('after %i s in the background there are %i sockets', (seconds, sockets, texts) => {
  const client = connected();
  core.message.dispatchEvent(Events.Event_EnterBackground);
  client.run(seconds);
  core.message.dispatchEvent(Events.Event_EnterForeground);
  client.run(1);
  expect(client.sockets).toHaveLength(sockets);
  expect(client.sockets[0].texts).toEqual(texts);
});
