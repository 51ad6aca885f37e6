import { expect, it, vi } from 'vitest';
import { core } from '../../../src/core/core';
import { EventMessage } from '../../../src/core/EventMessage';
import { gcore } from '../../../src/core/gcore';
import { director } from '../../../src/engine/scene/Director';
import { GameConst } from '../../../src/model/const/GameConst';
import { branchGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { GameScene } from '../../../src/names/GameScene';
import { playGame } from '../harness/playGame';
import { walkTo } from '../harness/town';

const game = playGame();

const towns = () => director.scene.children.map(({ name }) => name).filter(name => name.endsWith('_canvas'));

it('begins the shorter tutorial without a town, and builds one when a panel closes while it is due', async () => {
  await game.enter();
  Object.assign(User.Instance, { guideType: 1, armyId: 100_004 });
  vi.spyOn(branchGuide, 'checkGuideDown').mockImplementation(id => id !== GameConst.guide_branch_guidetype1_kantai);
  void gcore.uiMgr.changePrefabSceneForce(GameScene.Main, GameModule.Main);
  await game.advance(0.4);
  expect([towns(), User.Instance.armyId]).toEqual([[], 4]);
  core.message.dispatchEvent(EventMessage.GAME_POPPANEL);
  await game.advance(3);
  expect(towns()).toEqual(['prefab_city_guidetype1_canvas']);
  await walkTo(game, { x: -500, y: 110 });
});

it('answers a step that waits for a rise of strength, also when only one of the other kind has come', async () => {
  const told = vi.fn();
  core.message.on(Events.Event_Guide_Finish, told);
  User.Instance.battleUpdateInfo = { oldBattle: 1, addBattle: 1 };
  core.message.dispatchEvent(Events.Event_MainView_Func_ShowBattleUp, true);
  await game.advance(3);
  expect(told.mock.calls.map(([, { action }]) => action)).toEqual([GameConst.MainView_Func_BattleUp_Show_Finish]);
});
