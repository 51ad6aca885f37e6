/*
 * Checks accounts, logins, pushes and the first story tasks against a whole server that runs in
 * memory, without a port. Each test builds a fresh server, so none depends on what another left
 * behind. Requests go through TestPlayer, which also collects what the server pushes; tests that
 * compare pushes empty that list first, so that the login's own pushes don't count. Time passes by
 * moving the world's clock, not by waiting, and direct edits of a player go through world.run,
 * like the changes of a request.
 */
import { expect, it, vi } from 'vitest';
import { TestPlayer, testServer } from './testing/TestPlayer';
import { accountData } from './world/Account';
import { earn, playerOf } from './world/player';
import { DAY, MINUTE } from './world/time/periods';

it('creates an account once, keeps no password, and lets it in', async () => {
  const server = testServer();
  // The & and = are there to test escaping: unescaped, the password would arrive as "a", which
  // user@createUser refuses as too short.
  const register = () =>
    TestPlayer.gateway(server, 'user@createUser', { userName: 'kim', password: 'a&b=c', yx: 'web' });
  expect(await register()).toEqual({ state: 1, data: {} });
  // The second call sends the very same data and meets the check for a taken name.
  expect((await register()).data.msg).toBe('该账号已被注册');
  const account = server.world.accountNamed('kim')!;
  expect(JSON.stringify(accountData(account))).not.toContain('a&b=c');
  await expect(TestPlayer.enter(server, 'kim', 'wrong')).rejects.toThrow('账号或密码错误');
  const kim = await TestPlayer.enter(server, 'kim', 'a&b=c');
  expect(kim.ask('player@getPlayerInfo')).toMatchObject({ yx: 'web', playerLv: 1, armyId: 1, guide: '' });
});

it('pushes what a request has changed, and only that', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server);
  player.pushes.length = 0;
  player.ask('player@setName', { name: '北辰飞虎' });
  // The change also starts a cooldown, but that lies in a slice of its own outside the player's
  // record, so the name is the only field told.
  expect(player.pushes).toEqual([{ command: 'push@update', data: { update: { playerName: '北辰飞虎' } } }]);
  // This has to be a different name: the current one would be answered as a repeat instead of
  // refused.
  expect(player.refusal('player@setName', { name: '云港雄鹰' })).toContain('冷却');
  expect(player.pushes).toHaveLength(1);
});

it('undoes everything when a request fails half-way', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server);
  const account = server.world.accountNamed('new')!;
  player.pushes.length = 0;
  // Both effects come before the error, so the test covers a changed value as well as a push that
  // was already queued.
  const fail = () =>
    server.world.run(() => {
      earn(account, 'gold', 500);
      server.world.push(account, 'push@like', {});
      throw new Error('half-way');
    });
  // The error still reaches the caller of run after the undoing.
  expect(fail).toThrow('half-way');
  expect(player.ask('player@getPlayerInfo').gold).toBe(0);
  expect(player.pushed('push@like')).toEqual([]);
});

it('lets the later of two logins win, and sends the earlier back to its login', async () => {
  const server = testServer();
  const first = await TestPlayer.enter(server);
  const second = await TestPlayer.enter(server);
  expect(first.isOpen).toBe(false);
  expect(second.isOpen).toBe(true);
  // The first page comes back with its old session, as a client does that reconnects by itself.
  const back = TestPlayer.resume(server, first.sessionId);
  const { sessionId } = first;
  expect(back.request('reconnect', { sessionId })).toEqual({ state: 4, data: { msg: '你的账号已在别处登录' } });
  // State 4 holds for later requests on that socket too, not just for the reconnect.
  expect(back.request('game@heartbeat').state).toBe(4);
  expect(second.isOpen).toBe(true);
});

it('tells nothing to a client that has not loaded its player yet', async () => {
  const server = testServer();
  await TestPlayer.enter(server);
  // Only the gateway is asked here. The socket is then bound to the session, but
  // player@getPlayerInfo, which starts the telling, is never requested on it.
  const { data } = await TestPlayer.gateway(server, 'user@login', { userName: 'new', password: 'new' });
  expect(TestPlayer.resume(server, data.gateway.sessionId).pushes).toEqual([]);
});

it('gives energy back with time, and a new day its date, to a player who only looks on', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server);
  server.world.run(() => {
    playerOf(server.world.accountNamed('new')!).energy = 100;
  });
  player.pushes.length = 0;
  server.world.moveClock(13 * MINUTE);
  // Thirteen minutes are enough for two points but not for a third: 100 becomes 102. No request is
  // made, so the push comes from the clock alone.
  expect(player.pushed('push@update').at(-1).update).toEqual({ energy: 102 });
  // A full day passes a change of date whatever the time was before.
  server.world.moveClock(DAY);
  expect(player.pushed('push@tips')).toHaveLength(1);
});

it('tells a socket that is bound anew nothing of its first player', async () => {
  const server = testServer();
  const { sessionId } = await TestPlayer.enter(server, 'veteran');
  const player = await TestPlayer.enter(server, 'new');
  // The socket of "new" takes over the veteran's session, so a push to "new" must no longer arrive
  // on it.
  player.request('reconnect', { sessionId });
  server.world.push(server.world.accountNamed('new')!, 'push@like', {});
  expect(player.pushed('push@like')).toEqual([]);
});

it('refuses developer commands where they are switched off', async () => {
  const player = await TestPlayer.enter(testServer({ allowsCommands: false }));
  expect(player.refusal('gm@gmcommand', { cmd: 'diam', param: 1 })).toContain('未开放');
});

it('ends a connection that sends no requests, and answers unknown commands', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server);
  vi.spyOn(console, 'warn').mockImplementationOnce(() => {});
  expect(player.refusal('no@such')).toBe('该功能暂未开放');
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  const close = vi.fn();
  // These five bytes make no valid request, and the socket must be closed once, not again for the
  // same failure.
  server.connect({ send: () => {}, close }).receive(new Uint8Array([0, 0, 0, 1, 2]));
  expect(close).toHaveBeenCalledOnce();
});

it('walks the story, gives each reward once, and opens functions on the way', async () => {
  const server = testServer();
  const player = await TestPlayer.enter(server);
  player.pushes.length = 0;
  expect(player.refusal('task@doneTask', { taskId: 1001 })).toBe('任务尚未完成');
  // The list is read anew after each round, since claiming a reward puts the next task in first
  // place; the walk ends on reaching 2003.
  for (
    let task = player.ask('task@getInfo').taskList[0];
    task.id < 2003;
    [task] = player.ask('task@getInfo').taskList
  ) {
    player.ask('task@updateProgress', { key: 'army', value: 1 });
    expect(player.ask('task@doneTask', { taskId: task.id }).state).toBe(2);
    expect(player.refusal('task@doneTask', { taskId: task.id })).toBe('该任务奖励已领取');
  }
  // The totals would be higher if a refused second claim had paid out all the same.
  expect(player.ask('player@getPlayerInfo')).toMatchObject({ gold: 90_000, playerExp: 90 });
  const [opened] = player.pushed('push@openFunction');
  expect(opened.openFunction.functionOpen).toMatchObject([{ name: '球员招募', isOpen: true }]);
});
