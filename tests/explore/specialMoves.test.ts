import { expect, it } from 'vitest';
import { gcore } from '../../src/core/gcore';
import { LayerName } from '../../src/core/view/Layer';
import { GameModule } from '../../src/names/GameModule';
import { GameScene } from '../../src/names/GameScene';
import { Joystick } from '../../src/widgets/joystick/Joystick';
import { openedMatch } from '../play/harness/match';
import { playGame } from '../play/harness/playGame';
import { kickOff } from '../play/harness/wholeMatch';
import { Explorer } from './Explorer';

const game = playGame();

it('logs in where he finds himself at the login', async () => {
  await new Explorer(game, 'veteran').explore({ moves: 1 });
  expect(gcore.uiMgr.sceneName).toBe(GameScene.Main);
});

it('skips a match once he has tried its panels, and leaves its result', async () => {
  const explorer = new Explorer(game, 'veteran');
  kickOff(game, { seed: 1 });
  const battle = await openedMatch(game);
  for (let moves = 0; moves < 40 && battle.isValid; moves++) await explorer.explore({ moves: 1 });
  expect([battle.blackBoard.jump, battle.isValid]).toEqual([true, false]);
});

it('walks in all directions with a joystick', async () => {
  let stick: Joystick | undefined;
  gcore.uiMgr.load('city/prefab_city_joystick', GameModule.Main, prefab => {
    const node = prefab!.instantiate();
    gcore.uiMgr.addNodeToLayer(node, LayerName.Notify, true);
    [stick] = node.getAllBelow(Joystick);
  });
  const ways = new Set<string>();
  (await game.waitFor(() => stick))!.setAction((_far, to) => to && ways.add(`${Math.round(to.x)} ${Math.round(to.y)}`));
  await new Explorer(game, 'veteran').explore({ moves: 4 });
  expect([...ways].sort()).toEqual(['-1 0', '0 -1', '0 1', '1 0']);
});
