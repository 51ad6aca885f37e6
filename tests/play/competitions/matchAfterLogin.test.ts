import { expect, it } from 'vitest';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { INTO, signUpForTournaments } from '../harness/intoMatches';
import { runningMatch } from '../harness/match';
import { play } from '../harness/moves';
import { playGame } from '../harness/playGame';

const game = playGame();

it('leads back into a league match from which a connection that was lost for good has torn the user', async () => {
  await game.enter();
  await signUpForTournaments(game);
  await play(game, INTO.clubLeague);
  await game.enterAfterLoss();
  await game.waitFor(runningMatch);
}, 60_000);

it('leaves alone who has left the match by himself', async () => {
  BattleManager.Instance.endKFMatchBattle(null);
  await game.enterAfterLoss();
  await game.advance(5);
  expect(!!runningMatch()).toBe(false);
}, 60_000);

it('leaves alone who has left the wait for his match by himself', async () => {
  await play(game, [...INTO.cup.slice(0, -1), () => game.advance(2), 'prefab_spcup_prepare2/btn_back']);
  await game.advance(12);
  await game.enterAfterLoss();
  await game.advance(5);
  expect(!!runningMatch()).toBe(false);
}, 60_000);
