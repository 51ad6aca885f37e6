import { expect, it, vi } from 'vitest';
import { earn, playerOf } from '../../../server/world/player';
import { core } from '../../../src/core/core';
import { TaskState } from '../../../src/model/records/TaskRecord';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const GOLD = 'res/res1/label_num';

it('enters', async () => {
  withoutGuides();
  await game.enter('kim');
  await game.advance(1);
  expect(game.textOf(GOLD)).toBe('0');
});

it('brings progress to the server when the network breaks under it', async () => {
  const reported = vi.fn();
  User.Instance.downTask('army', 1, reported);
  game.network.cut();
  await game.advance(2.8);
  expect(game.textOf('Modal')).toContain('请稍候');
  game.network.restore();
  await game.waitFor(() => User.Instance.getMainTaskData()?.state === TaskState.done);
  await game.advance(1);
  expect([reported.mock.calls.length, game.textOf('Modal')]).toEqual([1, undefined]);
});

it('shows what a claim has brought whose answer was lost', async () => {
  game.network.delay = 200;
  User.Instance.getTaskReward(1001);
  await game.advance(0.3);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.advance(5);
  expect(game.textOf(GOLD)).toBe('10000');
  expect(User.Instance.getMainTaskId()).toBe(1002);
});

it('fills a screen whose question got lost', async () => {
  game.network.delay = 200;
  await game.open('prefab_rank', GameModule.Rank);
  game.network.cut();
  game.network.delay = 0;
  game.network.restore();
  await game.waitFor('prefab_rank/window/userInfo');
  await game.tap('prefab_rank/window/btn_close');
});

it.each([
  ['there', '30', () => {}],
  ['gone', '60', () => game.network.cut()],
])('shows what has come while the player looked elsewhere and the network was %s', async (_, diamonds, begin) => {
  begin();
  const { world } = game.server;
  world.run(() => earn(world.accountNamed('kim')!, 'diam', 30));
  await game.leave(60);
  game.network.restore();
  await game.advance(5);
  expect(game.textOf('res/res0/label_num')).toBe(diamonds);
});

it('learns of a level, opened functions and an empty purse after a cut, and celebrates them once', async () => {
  const [levels, functions, friends] = [vi.fn(), vi.fn(), vi.fn()];
  core.message.on(Events.Event_PlayerLvUpdate, levels, game);
  core.message.on(Events.Event_UpdateOpenFunc, functions, game);
  const { world } = game.server;
  for (const change of [{ playerLv: 4, diam: 0 }, {}]) {
    game.network.cut();
    world.run(() => Object.assign(playerOf(world.accountNamed('kim')!), change));
    game.network.restore();
    await game.advance(5);
  }
  expect(User.Instance).toMatchObject({ playerLv: 4, diam: 0 });
  expect(levels).toHaveBeenCalledOnce();
  expect(functions.mock.calls).toMatchObject([
    [Events.Event_UpdateOpenFunc, [{ id: FuncId.Socail }, { id: FuncId.DailyTask }]],
  ]);
  Network.Instance.send(Actions.FriendGetList, friends);
  await game.waitFor(() => friends.mock.calls.length);
});
