import { expect, it } from 'vitest';
import { mainTaskId, setMainTask, skipToTask } from '../../../server/world/mainTask';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { GuideManager } from '../../../src/guide/main/GuideManager';
import { GuideBattle } from '../../../src/names/match/battle';
import { shown, shows } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import { playGame } from '../harness/playGame';

const game = playGame();
const { network, clock } = game;
const OFFERS = ['prefab_tip_window/window/btn_left', 'Modal/btn_retry'];

/** He agrees to whatever he is offered. */
class Agreeable extends Newcomer {
  protected override async act(): Promise<void> {
    for (const path of OFFERS) this.press(shown(path));
    await super.act();
  }
}

/** Nothing arrives, and nobody is told. */
function fallSilent(): void {
  network.delay = 600_000;
  clock.setTimeout(() => Object.assign(network, { delay: 0 }), 45_000);
}

const cutFor = (seconds: number) => () => {
  network.cut();
  clock.setTimeout(network.restore, seconds * 1000);
};

it.each([
  { trouble: 'a silent line', begin: fallSilent, bigStep: 5, task: 1005, passed: 0, goal: 2001 },
  { trouble: 'a cut', begin: cutFor(11), bigStep: 19, task: 3005, passed: 4, goal: 4001 },
  { trouble: 'a cut that leads to the login', begin: cutFor(14), bigStep: 14, task: 2005, passed: 3, goal: 3001 },
])('keeps to the tasks after $trouble at the end of one, also for who skips what he can', async row => {
  const { begin, bigStep, task, passed, goal } = row;
  const name = `at${task}`;
  await game.enterAgain(name);
  const { world } = game.server;
  const account = world.accountNamed(name)!;
  world.run(() => {
    skipToTask(account, task);
    tutorialOf(account).passed = passed;
    guideData(account).text = `Guide_Step${bigStep}||`;
  });
  await game.enterAgain(name);

  const newcomer = new Agreeable(game, name);
  const isThere = () => mainTaskId(account) >= goal;
  await newcomer.follow(() => GuideManager.Instance.smallStepData?.record.name === '完成任务');
  begin();
  await newcomer.follow(() => isThere() || shows('login'));
  if (!isThere()) await game.enter(name);
  await newcomer.follow(isThere);
  expect(mainTaskId(account)).toBe(goal);
});

it.each([
  { when: 'the task was claimed before the step that reports it', task: 4001, bigStep: 40, begin: () => {} },
  { when: 'the claim of a task from before the login gets lost', task: 3007, bigStep: 21, begin: () => network.die() },
])('goes on where $when', async ({ task, bigStep, begin }) => {
  const name = `done${task}`;
  await game.enterAgain(name);
  const { world } = game.server;
  const account = world.accountNamed(name)!;
  world.run(() => {
    skipToTask(account, task);
    setMainTask(account);
    tutorialOf(account).passed = GuideBattle.guestFight;
    guideData(account).text = `Guide_Step${bigStep}||`;
  });
  await game.enterAgain(name);
  begin();
  await new Agreeable(game, name).follow(() => mainTaskId(account) > 4001);
  await new Agreeable(game, name).follow(() => GuideManager.Instance.currGuideEqual('Guide_Step41'));
});
