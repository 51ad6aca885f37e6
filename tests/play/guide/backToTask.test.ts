import { expect, it } from 'vitest';
import { mainTaskId, skipToTask } from '../../../server/world/mainTask';
import { playerOf } from '../../../server/world/player';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { User } from '../../../src/model/User';
import { pageHook } from '../../../src/start/pageHook';
import { Newcomer } from '../harness/followers/Newcomer';
import { runningMatch } from '../harness/match';
import { playGame } from '../harness/playGame';

const game = playGame();

it.each([
  ['noa', 1001, 0, 'Guide_Step2', 1002],
  ['ove', 3002, 4, 'Guide_Step18', 3004],
  ['pia', 3007, 5, 'Guide_Step39', 4001],
  ['ray', 4001, 5, 'Guide_Step41', 4001],
])('leads %s on, whose saved story is ahead of task %i', async (name, task, passed, step, next) => {
  await (game.server.world.accountNamed('noa') ? game.enterAgain(name) : game.enter(name));
  const { world } = game.server;
  const account = world.accountNamed(name)!;
  world.run(() => {
    skipToTask(account, task);
    tutorialOf(account).passed = passed;
    guideData(account).text = `${step}||`;
  });
  await game.enterAgain(name);
  await new Newcomer(game, `晨光${name}`).follow(() => mainTaskId(account) > next);
});

it('takes one who has left his first stage to its reward at his next start, and not into another match', async () => {
  await game.enterAgain('tia');
  const { world } = game.server;
  const account = world.accountNamed('tia')!;
  world.run(() => {
    skipToTask(account, 4002);
    tutorialOf(account).passed = 5;
    guideData(account).text = 'Guide_Step41||';
  });
  await game.enterAgain('tia');
  await new Newcomer(game, '晨光').follow(runningMatch);
  const { energy } = playerOf(account);
  await game.enterAgain('tia');
  await new Newcomer(game, '晨光').follow(() => User.Instance.guide === 'Guide_Step42');
  expect(playerOf(account).energy).toBe(energy);
});

it('gives a player who has once skipped the last report of the shorter tutorial his next task', async () => {
  await game.enterAgain('sal');
  pageHook.gm('tutorial short');
  await game.advance(0.5);
  const { world } = game.server;
  const account = world.accountNamed('sal')!;
  world.run(() => {
    guideData(account).text = 'Finish||';
  });
  await game.enterAgain('sal');
  await game.waitFor(() => mainTaskId(account) > 4001);
});
