import { expect, it } from 'vitest';
import { TipManager } from '../../../src/common/tips/TipManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { assets } from '../../../src/engine/assets/current';
import { tweens } from '../../../src/engine/motion/tween/tweens';
import { director } from '../../../src/engine/scene/Director';
import { User } from '../../../src/model/User';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { Actions, Network } from '../../../src/net/Network';
import { Document, openDocument } from '../../../src/platform/entry/AgreementPrompt';
import { playGame } from '../harness/playGame';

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

/** Views of each kind, a request and a view that are still on their way. */
async function openEverything() {
  TipManager.Instance.showRename();
  await game.waitFor('prefab_rename');
  TipManager.Instance.showWindow('比赛即将开始', '好');
  await game.waitFor('prefab_tip_window');
  gcore.uiMgr.toast('你好');
  game.network.delay = 500;
  Network.Instance.send(Actions.GetPlayerInfo, null, '');
  openDocument(Document.userAgreement);
}

async function playAndLeave() {
  await game.tap('login/btn_login');
  await game.waitFor('main');
  await game.advance(1);
  await openEverything();
  User.changeAccount();
  await gcore.uiMgr.changePrefabScene(GameScene.Login, GameModule.Login);
  await game.advance(3);
  expect(game.server.world.accountNamed('kim')!.link).toBeUndefined();
  return census();
}

it('leaves nothing behind when the scene changes', async () => {
  await game.type('login/input_username/input', 'kim');
  const once = await playAndLeave();
  await playAndLeave();
  expect(await playAndLeave()).toEqual(once);
});
