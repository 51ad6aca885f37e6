import { expect, it } from 'vitest';
import { readyAccount } from '../../../server/world/accounts/readyAccounts';
import { setMainTask } from '../../../server/world/mainTask';
import { gcore } from '../../../src/core/gcore';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { finishMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { town } from '../harness/town';
import { closeRewards } from '../harness/windows';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();

const showsTask = (text: string) => game.waitForText('prefab_mission/task/btn_task/txt', text);

async function win(place: number): Promise<void> {
  await game.tap(`prefab_mission/Mission/mission${place}`);
  await game.tap('prefab_missionDetail/bottom/btnGroup/btn_league');
  await game.tap('prefab_embattle/bot/menu/btn_start');
  await finishMatch(game);
  await closeRewards(game);
}

it('takes a new club through its first stages and their main tasks', async () => {
  const { world } = game.server;
  world.run(() => setMainTask(readyAccount(world, 'new')!, 4002));
  withoutGuides();
  await game.enter('new');
  // A report without the win counts for nothing.
  User.Instance.downTask('power_army:101', 1);
  await game.waitFor(() => User.Instance.getMainTaskId() === 4002);
  town().cityUI.showBot();
  await game.waitFor(() => gcore.uiMgr.topNav);
  await game.open('prefab_mission', GameModule.Mission);
  expect(game.textOf('prefab_mission/task/btn_task/txt')).toContain('1-1（0/1）');
  await win(1);
  await showsTask('1-2');
  gcore.uiMgr.closeAllDialog();
  await win(2);
  await showsTask('1-3');
  expect(User.Instance.armyId).toBe(103);
});
