import { expect, it, vi } from 'vitest';
import { refuse } from '../../../server/net/Refusal';
import { mainTaskId, skipToTask } from '../../../server/world/mainTask';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { GuideManager } from '../../../src/guide/main/GuideManager';
import { User } from '../../../src/model/User';
import { GuideBattle } from '../../../src/names/match/battle';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { pageHook } from '../../../src/start/pageHook';
import { shows } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import { playGame } from '../harness/playGame';
import { answerYes, BESIDE } from '../harness/windows';

const answers = vi.hoisted(() => new Map<string, () => object>());
vi.mock('../../../server/net/registry', async original => {
  const registry = await original<typeof import('../../../server/net/registry')>();
  const findHandler: typeof registry.findHandler = (command, server) =>
    answers.get(command) ?? registry.findHandler(command, server);
  return { ...registry, findHandler };
});

const game = playGame();

it('leads a newcomer on after a new login when the server has refused the report of his first task', async () => {
  await game.enter('lou');
  answers.set('task@updateProgress', () => refuse('稍后再试'));
  await new Newcomer(game, '晨光').follow(() => GuideManager.Instance.smallStepData?.record.name === '完成任务');
  await game.advance(3);
  answers.clear();
  await game.enterAgain('lou');
  await new Newcomer(game, '晨光').follow(() => User.Instance.getMainTaskId() > 1002);
  expect(User.Instance.guide).toBe('Guide_Step3');
});

it('keeps a player at the last report of the shorter tutorial until it is taken, also when he skips it', async () => {
  await game.enterAgain('mia');
  pageHook.gm('tutorial short');
  await game.advance(0.5);
  returnToLogin();
  const account = game.server.world.accountNamed('mia')!;
  game.server.world.run(() => {
    tutorialOf(account).passed = GuideBattle.guestFight;
    guideData(account).text = 'Guide_Step14||';
  });
  await game.enter('mia');
  answers.set('task@updateProgress', () => refuse('稍后再试'));
  const newcomer = new Newcomer(game, '晨曦');
  await newcomer.follow(() => GuideManager.Instance.smallStepData?.record.name === '组建球队');
  for (; !shows('prefab_tip_window'); await game.advance(1)) game.finger.tap(BESIDE);
  answers.clear();
  await answerYes(game);
  await newcomer.follow(() => mainTaskId(account) > 4001);
});

it('plays the first match of the story although the server has refused once to begin it', async () => {
  await game.enterAgain('ned');
  const account = game.server.world.accountNamed('ned')!;
  game.server.world.run(() => {
    skipToTask(account, 1007);
    guideData(account).text = 'Guide_Step7||';
  });
  await game.enterAgain('ned');
  answers.set('power@createPowerMatch', () => {
    answers.clear();
    return refuse('稍后再试');
  });
  await new Newcomer(game, '晨风').follow(() => mainTaskId(account) > 1007);
  expect(answers.size).toBe(0);
});
