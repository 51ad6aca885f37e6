import { beforeAll, expect, it } from 'vitest';
import { forceActivity } from '../../../server/world/activities/registry';
import { runCommand } from '../../../server/world/commands';
import { experienceFor, playerOf } from '../../../server/world/player';
import { count } from '../../../server/world/progress/counters';
import { ALL_SEEN, guideData } from '../../../server/world/tutorial/progress';
import { toTown } from '../../../src/common/goto/steps';
import { gcore } from '../../../src/core/gcore';
import { BranchGuideManager } from '../../../src/guide/branch/BranchGuideManager';
import { ActivityId } from '../../../src/names/activities/ActivityId';
import { returnToLogin } from '../../../src/net/connection/returnToLogin';
import { shows } from '../harness/findNode';
import { beatEverybody, START } from '../harness/intoMatches';
import { finishMatch } from '../harness/match';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';
import { closeRewards } from '../harness/windows';

const game = playGame();
const engine = BranchGuideManager.Instance;
const LEAGUE_LESSON = '6';
const REVEAL = 'prefab_drop/reward/prefab_drop_result/btn_get';
const DRAWS = 'prefab_toparound/right_bot/btn_drop';
const TEN = 'prefab_drop/btns/right/btn_get';
const SWEEP = [
  'prefab_topnav/btn_fuben',
  'prefab_mission/Mission/mission1',
  'prefab_missionDetail/bottom/btnGroup/btn_wipe',
];

/** All that the league asks for is done but for a single thing. */
async function prepareLeague(missing: 'playerDrawn' | 'stageWon'): Promise<void> {
  game.gm('clock', '1d');
  game.change(account => {
    forceActivity(account, ActivityId.LeagueRush, 'stop');
    forceActivity(account, ActivityId.LeagueOpen, 'start');
    guideData(account).text = ALL_SEEN.replace(`,${LEAGUE_LESSON},`, ',');
  });
  game.change(account => {
    count(account, 'goalScored', 12);
    count(account, 'playerLevelUp', 20);
    count(account, 'playerDrawn', missing === 'playerDrawn' ? 0 : 3);
    count(account, 'stageWon', missing === 'stageWon' ? 8 : 9);
  });
  await game.enterAgain();
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
}

beforeAll(() => game.enter());

it('shows what a draw has brought when its answer comes after the player has left', async () => {
  await game.tap(DRAWS);
  await game.advance(1);
  game.network.delay = 300;
  await game.tap(TEN);
  toTown();
  expect(shows('prefab_drop')).toBe(false);
  await closeRewards(game);
  game.network.delay = 0;
});

it.each([
  ['ten players', 'playerDrawn', [DRAWS, TEN]],
  ['the loot of a stage', 'stageWon', SWEEP],
] as const)('shows a player %s before the league, which opens with that, leads him away', async (_, missing, taps) => {
  await prepareLeague(missing);
  for (const path of taps) {
    await game.tap(path);
    await game.advance(1);
  }
  await game.waitFor(() => engine.isCurrGuideEqual(LEAGUE_LESSON));
  for (const isSeen = () => shows('DropReward'); !isSeen(); await game.waitFor(() => shows(REVEAL) || isSeen()))
    if (shows(REVEAL)) await game.tap(REVEAL);
  expect(engine.widgets?.isShowing).toBe(false);
  await closeRewards(game);
  await game.waitFor(() => engine.widgets?.light.target1);
  expect(shows('prefab_activityMix')).toBe(true);
});

it('shows the rewards of a stage at once, also when its win opens a function with a lesson', async () => {
  const LESSON = '28';
  const given = ['tutorial skip', 'task 9999999', 'stage 302', 'level 23'];
  const { world } = game.server;
  const account = () => world.accountNamed('climber')!;
  await game.enterAgain('climber');
  returnToLogin();
  world.run(() => {
    for (const line of given) runCommand(line.split(' ')[0], account(), world, line.split(' ')[1]);
    guideData(account()).text = ALL_SEEN.replace(`,${LESSON},`, ',');
    playerOf(account()).playerExp = experienceFor(23) - 1;
  });
  beatEverybody();
  await game.enter('climber');
  await game.advance(1);
  gcore.uiMgr.closeAllDialog();
  await play(game, [...SWEEP.slice(0, 2), 'prefab_missionDetail/bottom/btnGroup/btn_league', START]);
  await finishMatch(game);
  await game.advance(1);
  expect([engine.isCurrGuideEqual(LESSON), shows('DropReward')]).toEqual([true, true]);
});
