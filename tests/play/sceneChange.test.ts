import { expect, it } from 'vitest';
import { core } from '../../src/core/core';
import { gcore } from '../../src/core/gcore';
import { assets } from '../../src/engine/assets/current';
import { tweens } from '../../src/engine/motion/tween/tweens';
import { director } from '../../src/engine/scene/Director';
import { User } from '../../src/model/User';
import { GameModule } from '../../src/names/GameModule';
import { GameScene } from '../../src/names/GameScene';
import { playGame } from './harness/playGame';

const game = playGame();

/** How much of everything is alive. */
function census() {
  let nodes = 0;
  director.scene.walk(() => nodes++);
  const listeners: Map<string, unknown[]> = Reflect.get(Reflect.get(core.message, 'events'), 'lists');
  return {
    nodes,
    tweens: tweens.count,
    tasks: Reflect.get(core.scheduler, 'taskMap').size,
    listeners: [...listeners.values()].flat().length,
    assets: assets()
      .loadedBundles()
      .flatMap(bundle => bundle.held())
      .reduce((sum, asset) => sum + asset.refCount, 0),
  };
}

async function playAndLeave() {
  await game.tap('login/btn_login');
  await game.waitFor('main');
  await game.advance(1);
  User.changeAccount();
  await gcore.uiMgr.changePrefabScene(GameScene.Login, GameModule.Login);
  await game.advance(3);
  return census();
}

it('leaves nothing behind when the scene changes', async () => {
  await game.type('login/input_username/input', 'kim');
  const once = await playAndLeave();
  await playAndLeave();
  expect(await playAndLeave()).toEqual(once);
});
