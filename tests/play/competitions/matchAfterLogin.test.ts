import { expect, it } from 'vitest';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { gcore } from '../../../src/core/gcore';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { runningMatch } from '../harness/match';
import { playGame } from '../harness/playGame';

const game = playGame();
const ENTRY = 'prefab_kfmatch_enter2';

async function enterLeague(): Promise<void> {
  gcore.uiMgr.closeAllDialog();
  gcore.uiMgr.clearPanelStackAndCloseCurrPanel();
  await game.open(ENTRY, GameModule.KF_Match_Enter);
}

async function loseConnection(): Promise<void> {
  game.network.cut();
  await game.waitFor(() => gcore.uiMgr.sceneName === GameScene.Login, 40);
  game.network.restore();
  await game.enter();
}

it('leads back into a league match from which a connection that was lost for good has torn the user', async () => {
  await game.enter();
  game.gm('generation', '2');
  await enterLeague();
  await game.tap(`${ENTRY}/mid/sign/btn_sign`);
  await game.advance(1);
  game.gm('clubleague', 'step');
  game.gm('clubleague', 'kickoff 20');
  await enterLeague();
  await game.tap(`${ENTRY}/mid/enter/btn_enter`);
  await game.tap('prefab_kfmatch_match2/fixture/top/btn_enter');
  await game.waitFor(runningMatch, 45);

  await loseConnection();
  await game.waitFor(runningMatch);
}, 60_000);

it('leaves alone who has left the match by himself', async () => {
  BattleManager.Instance.endKFMatchBattle(null);
  await loseConnection();
  await game.advance(5);
  expect(!!runningMatch()).toBe(false);
}, 60_000);
