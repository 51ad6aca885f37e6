import { expect, it, vi } from 'vitest';
import { setMainTask } from '../../server/world/mainTask';
import { readyAccount } from '../../server/world/readyAccounts';
import { finishMainGuide } from '../../server/world/tutorial/progress';
import { BranchGuideManager } from '../../src/guide/branch/BranchGuideManager';
import { RunningGuide } from '../../src/guide/branch/RunningGuide';
import { User } from '../../src/model/User';
import { followBranch } from './harness/followBranch';
import { runningMatch } from './harness/match';
import { playGame } from './harness/playGame';

const game = playGame();

/** What a player presses to get on with the campaign, where nothing else is pointed at. */
const onward = () => [
  'prefab_common_trigger_tip/dialog/btn_ok',
  'prefab_battle_qte/left',
  'prefab_battle_result/label_close',
  'prefab_embattle/bot/menu/btn_start',
  'prefab_embattle/bot/menu/btn_save',
  'prefab_missionDetail/bottom/btnGroup/btn_league',
  `prefab_mission/Mission/mission${User.Instance.armyId % 100}`,
];

it('leads a new club through the guides of its first stages', { timeout: 120_000 }, async () => {
  const { world } = game.server;
  const missed = vi.spyOn(RunningGuide.prototype, 'goOnWithout');
  world.run(() => {
    const account = readyAccount(world, 'new')!;
    setMainTask(account, 4002);
    finishMainGuide(account);
  });
  await game.enter('new');
  await game.tap('prefab_topnav/btn_fuben');
  for (let stage = 101; stage <= 105; stage++) {
    const { hasBranchGuide } = User.Instance;
    await followBranch(game, runningMatch, onward());
    await followBranch(game, () => !runningMatch(), onward());
    process.stderr.write(['DBG', stage, User.Instance.armyId, User.Instance.getTaskId(), User.Instance.branchGuide.join(), BranchGuideManager.Instance.running?.guideData.id, missed.mock.calls.length, hasBranchGuide('1')].join(' ') + '\n');
  }
  expect(User.Instance.branchGuide).toEqual(expect.arrayContaining(['35', '14', '15']));
  expect(missed).not.toHaveBeenCalled();
});
