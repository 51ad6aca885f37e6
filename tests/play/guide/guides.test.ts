import { expect, it, vi } from 'vitest';
import { setMainTask } from '../../../server/world/mainTask';
import { playerOf } from '../../../server/world/player';
import { guideData, tutorialOf } from '../../../server/world/tutorial/progress';
import { BattleManager } from '../../../src/common/battle/BattleManager';
import { GotoUtil } from '../../../src/common/goto/GotoUtil';
import { guideWidgets } from '../../../src/common/guide/guideWidgets';
import { ResLoader } from '../../../src/core/assets/ResLoader';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { getText } from '../../../src/core/text/LanguageMgr';
import { GuideManager } from '../../../src/guide/main/GuideManager';
import { pointAt, press } from '../../../src/guide/main/steps';
import { Scene, type Script } from '../../../src/guide/scenes/Scene';
import { BaseCityGuide } from '../../../src/guide/scenes/story/BaseCityGuide';
import { StepGuide18, StepGuide20 } from '../../../src/guide/scenes/story/homecoming';
import { coachLeaves, GuideStep15, GuideStep24 } from '../../../src/guide/scenes/story/spare';
import { GameConst } from '../../../src/model/const/GameConst';
import { mainGuide } from '../../../src/model/guides';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GotoType } from '../../../src/names/GotoType';
import { pageHook } from '../../../src/start/pageHook';
import { Walker } from '../../../src/town/walk/figure/Walker';
import { shown } from '../harness/findNode';
import { Newcomer } from '../harness/followers/Newcomer';
import { runningMatch } from '../harness/match';
import { playGame } from '../harness/playGame';
import { town } from '../harness/town';
import { answerYes, BESIDE } from '../harness/windows';

const game = playGame({}, /找不到大引导/);
const TIP = 'prefab_common_trigger_tip/dialog';

const stepName = () => GuideManager.Instance.smallStepData?.record.name;
const savedFor = (name: string) => guideData(game.server.world.accountNamed(name)!);

async function enterAt(bigStep: string): Promise<void> {
  game.server.world.run(() => Object.assign(savedFor('kim'), { text: `${bigStep}||` }));
  await game.enterAgain('kim');
}

async function tapUntil(condition: () => unknown): Promise<void> {
  for (let taps = 0; taps < 200 && !condition(); taps++) {
    game.finger.tap(BESIDE);
    await game.advance(0.4);
  }
  expect(condition()).toBeTruthy();
}

async function playScene(script: Script): Promise<void> {
  let isOver = false;
  void new Scene(town()).play(script, () => (isOver = true));
  await new Newcomer(game, '晨光').follow(() => isOver);
}

it('insists on a press, and offers a way out to a player who taps beside it long and often', async () => {
  await game.enter('kim');
  pageHook.gm('task 4002');
  await game.advance(0.5);
  await enterAt('Guide_Step41');
  await tapUntil(() => guideWidgets.light.target1);
  expect(stepName()).toBe('点击征程');
  await tapUntil(() => game.textOf('prefab_tip_window'));
  expect(stepName()).toBe('点击征程');

  await answerYes(game);
  await game.advance(0.5);
  expect([stepName(), guideWidgets.light.target1?.name]).toEqual(['点击第一关', undefined]);
  await game.tap('prefab_topnav/btn_fuben');
  await game.waitFor(() => guideWidgets.light.target1?.name === 'mission1');
});

it.each([
  { kind: 'an explanation', record: pointAt('Root/nowhere', 'text00196', 0) },
  { kind: 'a press', record: press('点击', 'Root/nowhere') },
])('lets go of the player at $kind whose node is missing, and offers him a way past it', async ({ record }) => {
  await enterAt('Guide_Step41');
  const guide = GuideManager.Instance;
  guide.changeStepData(3, record);
  await tapUntil(() => guide.smallStepData?.record === record);
  expect([guideWidgets.mask.ui?.active, town().joystick.pause]).toEqual([false, false]);
  await tapUntil(() => game.textOf('prefab_tip_window'));
  await answerYes(game);
  await game.waitFor(() => guideWidgets.light.target1?.name === 'btn_fuben');
});

it('leads a player back to the first stage who has lost it, and has followed the advice of its result', async () => {
  const strengthen = () => void BattleManager.Instance.endBattle({ win: false, armyId: 101 }, 'army_4');
  const newcomer = new Newcomer(game, '晨光');
  await newcomer.follow(runningMatch);
  await game.advance(2);
  strengthen();
  await game.waitFor('prefab_role');
  await newcomer.follow(() => guideWidgets.light.target1?.name === 'mission1');
  expect(savedFor('kim').text).toMatch(/^Guide_Step41\|/);
});

it('leads a player on to the second stage who has left the campaign as soon as he had won the first', async () => {
  const newcomer = new Newcomer(game, '晨光');
  await newcomer.follow(runningMatch);
  await newcomer.follow(() => !runningMatch());
  // On a slow device a press is quicker than the light that comes next.
  gcore.uiMgr.topNav?.clickShequ();
  await game.waitFor(() => !gcore.uiMgr.getCurPanel());
  await newcomer.follow(() => guideWidgets.light.target1?.name === 'mission2');
  expect(User.Instance.getMainTaskId()).toBe(4003);
});

it('asks no player to train who has spent his experience on that already', async () => {
  await game.enterAgain('max');
  pageHook.gm('task 2004');
  await game.advance(0.5);
  game.server.world.run(() => {
    const account = game.server.world.accountNamed('max')!;
    playerOf(account).memberExp = 0;
    savedFor('max').text = 'Guide_Step12||';
  });
  await game.enterAgain('max');
  const newcomer = new Newcomer(game, '晨光');
  await newcomer.follow(() => game.textOf('prefab_common_guide_dialog')?.includes(getText('story.trained')));
  const beside: unknown[] = [];
  await newcomer.follow(() => {
    beside.push(shown('prefab_itemDetail'));
    return savedFor('max').text.startsWith('Guide_Step13');
  });
  expect(beside.filter(Boolean)).toEqual([]);
});

it('begins a match of the tutorial whose request was lost with the connection', async () => {
  await game.enterAgain('lou');
  await new Newcomer(game, '晨光').follow(() => stepName() === '进行比赛');
  game.network.cut();
  BattleManager.Instance.createBattle();
  await game.advance(3);
  game.network.restore();
  await game.waitFor(runningMatch);
  pageHook.closeAll();
  await game.waitFor(() => !runningMatch());
});

it('lets a player go whose saved step the guide does not have', async () => {
  await enterAt('Guide_Step99');
  await game.advance(1);
  expect([mainGuide.guideEnd(), town().joystick.pause]).toEqual([true, false]);
});

/** The same words four times. */
async function speech(scene: Scene): Promise<void> {
  for (let lines = 0; lines < 4; lines++) await scene.say(scene.user, 'text00015');
}

it.each([
  ['of the first steps', () => game.enterAgain('talk')],
  [
    'of a scene',
    async () => {
      await game.enterAgain('veteran');
      pageHook.closeAll();
      void new Scene(town()).play(speech, () => {});
    },
  ],
])('turns one line %s by two quick taps, and one by each tap that comes half a second later', async (_, begin) => {
  const said = vi.spyOn(Walker.prototype, 'talk');
  await begin();
  await game.waitFor(() => said.mock.calls.length);
  await game.advance(0.5);
  const lines: number[] = [];
  for (const pause of [0.15, 0.5, 0.5, 0.5]) {
    game.finger.tap(BESIDE);
    await game.advance(pause);
    lines.push(said.mock.calls.length);
  }
  expect(lines).toEqual([2, 2, 3, 4]);
  said.mockRestore();
});

it('holds a match for a tip, until the player has had enough of it', async () => {
  await enterAt('Finish');
  const told: string[] = [];
  for (const event of [Events.Event_Battle_Pause, Events.Event_Battle_Resume])
    core.message.on(event, name => told.push(name), told);
  const comeAbout = () => core.message.dispatchEvent(Events.Event_TriggerGuide, GameConst.guide_trigger_battle_border);
  for (const button of ['btn_ok', 'btn_never_trigger']) {
    comeAbout();
    await game.tap(`${TIP}/${button}`);
    expect(told.splice(0)).toEqual([Events.Event_Battle_Pause, Events.Event_Battle_Resume]);
  }
  await game.advance(0.5);
  await game.enterAgain('kim');
  comeAbout();
  await game.advance(0.5);
  expect([told, game.textOf(TIP)]).toEqual([[], undefined]);
  core.message.offOwner(told);
});

it.each([
  ['coach', Events.Event_Guide_Trigger_Coach_1],
  ['chinatown', Events.Event_Guide_Trigger_Chinatown_finish],
  ['fhlx', Events.Event_Guide_Trigger_FHLX_finish],
  ['xianshi', Events.Event_Guide_Trigger_OutCoffee],
  ['gotoBrazil', Events.Event_Guide_Trigger_GotoBrazil_finish],
  ['gotoBrazilShip', Events.Event_Guide_Trigger_GotoBrazilShip_finish],
])(
  'plays the scene "%s" to its end, though a screen opens over it, and gives the town back',
  async (name, endEvent) => {
    await game.enterAgain('veteran');
    pageHook.closeAll();
    const heard: unknown[] = [];
    core.message.on(Events.Event_Guide, (_event, { event }) => heard.push(event), heard);
    core.message.dispatchEvent(Events.Event_Guide_City_Script, name);
    await game.advance(0.5);
    // As a host's notice does, some seconds after the login.
    GotoUtil.Instance.simGoTo({ gotoStr: 'Drop', gotoType: GotoType.screen });
    await game.tap('prefab_drop/btn_back');
    await tapUntil(() => heard.includes(endEvent));
    core.message.offOwner(heard);
    pageHook.closeAll();
    await game.advance(1);
    const { popupLayer, uiLayer } = gcore.uiMgr;
    expect([town().joystick.pause, popupLayer?.active, uiLayer?.active]).toEqual([false, true, true]);
  },
);

it.each([
  ['asks for a name', StepGuide18, 'prefab_rename'],
  ['shows the plan', StepGuide20, 'prefab_show_openfunc'],
])('lets nobody leave the town when the story %s, though its window loads slowly', async (_, script, window) => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  User.Instance.playerName = getText('text18604');
  await game.advance(1);
  const { worldPosition } = shown('prefab_toparound/right_bot/btn_drop')!;
  const load = ResLoader.prototype.loadPrefab;
  const slowly = vi.spyOn(ResLoader.prototype, 'loadPrefab').mockImplementation(function (this: ResLoader, ...order) {
    core.scheduler.delayTask(() => load.apply(this, order), 1);
  });
  void new Scene(town()).play(script, () => {});
  for (let taps = 0; taps < 4; taps++) {
    game.finger.tap(worldPosition);
    await game.advance(0.2);
  }
  slowly.mockRestore();
  await game.waitFor(window);
  expect(gcore.uiMgr.getCurPanel()).toBeFalsy();
});

it('asks for no name while the server takes none', async () => {
  await game.enterAgain('veteran');
  Object.assign(User.Instance, { playerName: getText('text18604'), riskControlMode: 1 });
  const goOn = vi.fn();
  void new Scene(town()).play(StepGuide18, goOn);
  await game.advance(1);
  expect([goOn.mock.calls.length, game.textOf('prefab_rename')]).toEqual([1, undefined]);
});

it('shows the coach on board of the ship', async () => {
  await game.enterAgain('veteran');
  core.message.dispatchEvent(Events.Event_Guide_City_Script, 'gotoBrazilShip');
  await game.advance(5);
  const { node, body } = town().getNpc('brolund')!;
  expect([node.parent?.name, body.activeInHierarchy]).toEqual(['node_pos_1', true]);
});

it.each([
  { name: 'the visit from the country', Guide: GuideStep15, task: 3001, passed: 2, leadsTo: 3002 },
  { name: 'the parcels from the country', Guide: GuideStep15, task: 3001, passed: 3, leadsTo: 3002 },
  { name: 'the first stage', Guide: GuideStep24, task: 4002, passed: 5, leadsTo: 4003 },
])('plays the spare scene of $name, which does its task', async ({ Guide, task, passed, leadsTo }) => {
  const name = `spare${task}${passed}`;
  await game.enterAgain(name);
  game.server.world.run(() => {
    const account = game.server.world.accountNamed(name)!;
    setMainTask(account, task);
    tutorialOf(account).passed = passed;
  });
  vi.spyOn(GuideManager.Instance, 'init').mockReturnValue();
  await game.enterAgain(name);
  await game.advance(2);
  new Guide().init(town());
  await new Newcomer(game, '晨光').follow(() => {
    if (task === 3001) town()?.cityUI.showRoadPoint({ x: 154, y: 280 });
    return User.Instance.getMainTaskId() === leadsTo;
  });
});

it('lets the coach walk off, and shows a new level before the strength that it has brought', async () => {
  await game.enterAgain('veteran');
  pageHook.closeAll();
  await playScene(coachLeaves);
  expect(town().getNpc('brolund')).toBeUndefined();
  Object.assign(User.Instance, {
    lvUpdateInfo: { oldLv: 1, newLv: 2 },
    battleUpdateInfo: { oldBattle: 9, addBattle: 1 },
  });
  const guide = new BaseCityGuide();
  guide.init(town());
  void guide.popLVandBattle();
  await game.waitFor('prefab_teamLevelUp_popWindow');
  await tapUntil(() => game.textOf('prefab_teamBattleUp_popWindow'));
});
