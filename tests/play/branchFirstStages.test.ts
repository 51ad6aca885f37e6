import { expect, it } from 'vitest';
import { setMainTask } from '../../server/world/mainTask';
import { readyAccount } from '../../server/world/readyAccounts';
import { finishMainGuide } from '../../server/world/tutorial/progress';
import { User } from '../../src/model/User';
import { followBranch, noteMissedNodes } from './harness/followBranch';
import { runningMatch } from './harness/match';
import { playGame } from './harness/playGame';

const game = playGame();

const CLOSERS = ['prefab_activity_firstcharge/window/btn_close', 'prefab_Vip/window/btn_close'];

/** What a player presses to get on with the campaign, where nothing else is pointed at. */
const onward = () => [
  'prefab_common_trigger_tip/dialog/btn_ok',
  ...CLOSERS,
  'prefab_battle_qte/left',
  'prefab_battle_result/label_close',
  'prefab_embattle/bot/menu/btn_start',
  'prefab_embattle/bot/menu/btn_save',
  'prefab_missionDetail/bottom/btnGroup/btn_league',
  `prefab_mission/Mission/mission${User.Instance.armyId % 100}`,
];

/** Until nothing more opens by itself, and no guide points at anything. */
async function rest(): Promise<void> {
  let looks = 0;
  await followBranch(game, () => looks++ > 40 || runningMatch(), CLOSERS);
}

it('leads a new club through the guides of its first stages', { timeout: 120_000 }, async () => {
  const { world } = game.server;
  const missed = noteMissedNodes();
  world.run(() => {
    const account = readyAccount(world, 'new')!;
    setMainTask(account, 4002);
    finishMainGuide(account);
  });
  await game.enter('new');
  await game.tap('prefab_topnav/btn_fuben');
  for (let stage = 101; stage <= 105; stage++) {
    await followBranch(game, runningMatch, onward());
    await followBranch(game, () => !runningMatch(), onward());
    await rest();
  }
  expect(User.Instance.branchGuide).toEqual(expect.arrayContaining(['19', '23', '14', '15']));
  expect(missed).toEqual([]);
});
