import { expect, it, vi } from 'vitest';
import { MainTaskBar } from '../../../src/common/claim/MainTaskBar';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { instantiate } from '../../../src/engine/prefab/instantiate';
import { GameConst } from '../../../src/model/const/GameConst';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { pageHook } from '../../../src/start/pageHook';
import { townSlots } from '../../../src/town/townSlots';
import { playGame } from '../harness/playGame';
import { placesOfTown, town, tryWalking, walkTo } from '../harness/town';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
const BAR = 'prefab_city_task/btn_task';

/** All that the town has told the tutorials, as "name" or "name:argument". */
const told: string[] = [];
const command = (action: string, fields = {}) =>
  core.message.dispatchEvent(Events.Event_MainView_Func, { action, ...fields });
const answered = (text: string) => game.waitFor(() => told.splice(0).includes(text));

async function reachTask(id: number): Promise<void> {
  pageHook.gm(`task ${id}`);
  await game.advance(0.5);
  User.Instance.getTaskData();
  await game.advance(1);
}

it('begins on an overgrown ground without bars, and tells once when it is mown', async () => {
  withoutGuides();
  await game.enter('new');
  const note = (_event: string, { action, event, arg }: Record<string, unknown>) =>
    told.push([action ?? event, ...(typeof arg === 'string' ? [arg] : [])].join(':'));
  for (const event of [Events.Event_Guide, Events.Event_Guide_Finish]) core.message.on(event, note);
  expect([game.textOf(BAR), gcore.uiMgr.topNav]).toEqual([undefined, undefined]);
  const tufts = () => placesOfTown().filter(({ path }) => path.includes('grass'));
  expect(tufts()).toHaveLength(24);
  command(GameConst.MainView_Func_CreateNpc, { npc: 'brolund', fsm: 'guideFollow' });
  for (const tuft of tufts()) {
    if (tuft.isValid) await walkTo(game, tuft);
    await game.waitFor(() => !tuft.isValid);
  }
  // What he called to the mower does not end a line of the next scene.
  command(GameConst.MainView_Func_CreateNpc, { npc: 'brolund', fsm: 'idle' });
  command(GameConst.MainView_Func_NpcDialog, { npc: 'brolund', content: 'text01466' });
  await game.advance(3);
  expect(town().getNpc('brolund')!.dialog.node!.active).toBe(true);
  command(GameConst.MainView_NpcDialog_Finish, { npc: 'brolund' });
  expect(told.filter(text => text === Events.Event_Guide_Finish_GeCao)).toHaveLength(1);
  expect(game.textOf('prefab_city_gecao_progress')).toBe('100%');
  command(GameConst.MainView_Func_Finish_GeCao);
});

it('claims a task once, however many bars show it and however often they hear of it', async () => {
  command(GameConst.MainView_Func_ShowCityUI);
  command(GameConst.MainView_Func_ShowCityUI);
  await game.waitFor(BAR);
  const children = [{ name: 'btn_task' }, { name: 'sprite_light' }, { name: 'txt', components: [{ type: 'Label' }] }];
  const second = new MainTaskBar(instantiate({ name: 'task', children }, new Map(), 'test'), {
    text: 'txt',
    handAt: { x: 0, y: 0 },
  });
  const claims = vi.spyOn(User.Instance, 'getTaskReward');
  command(GameConst.MainView_Func_DownTask, { taskId: 'army', taskArg: '1' });
  await game.advance(0.5);
  User.Instance.getTaskData();
  await answered(GameConst.MainView_DownTaskFinish);
  await game.advance(3);
  second.destroy();
  expect(claims.mock.calls).toEqual([[1001]]);
  expect(game.textOf(`${BAR}/label_task_content`)).toContain('（0/1）');
  expect(gcore.uiMgr.uiLayer?.children.filter(({ name }) => name === 'prefab_city_task')).toHaveLength(1);
});

it('shows the way at a tap on the bar, gives the controls back, and tells of the goal that is reached', async () => {
  await walkTo(game, { x: 0, y: 110 });
  await game.tap(BAR);
  await game.advance(1.5);
  expect([town().cityCamera.camera.x, town().joystick.pause]).toEqual([-1000, true]);
  await answered(GameConst.MainView_Func_CityTask_RoadGuide_Finish);
  await walkTo(game, 'door_left/collider');
  await answered(Events.Event_Guide_execute_FixDoor);
});

it('breaks the wall of the task in six blows, and loads its bricks', async () => {
  await reachTask(1004);
  command(GameConst.MainView_Func_Building_OpenCollider, { name: 'wall3' });
  await tryWalking(game, 'wall3/collider');
  await answered(`${GameConst.MainView_Func_Building_Contact_Finish}:wall3`);
  const stack = town().user.cityPlayerRes!;
  expect(Array.from({ length: 20 }, () => stack.getTopBrick()).filter(Boolean)).toHaveLength(18);
  expect(stack.brickNum).toBe(0);
});

it.each([
  [
    'MainView_Func_CreateNpc',
    { npc: 'brolund', pos: { x: 0, y: 0 }, target: { x: 90, y: 90 } },
    'MainView_Player_FinishMove',
  ],
  ['MainView_Func_NpcAnim', { npc: 'brolund', func: 'playAnim', anim: 'talk', time: 1 }, 'MainView_UserAnim_Finish'],
  ['MainView_NpcDialog_Finish', { npc: 'brolund' }, 'MainView_NpcDialog_Finish'],
  [
    'MainView_Func_NpcMove',
    { npc: 'brolund', target: { x: 9, y: 9 }, duration: 1, hide: true },
    'MainView_Func_NpcMove_Finish',
  ],
  ['MainView_Func_Camera_Move', { target: { x: 500, y: 0 }, back: true }, 'MainView_Func_Camera_Move_Finish'],
  ['MainView_Func_ChapterAnim', { chapter: 2, content: 'text01609' }, 'MainView_Func_ChapterAnim_Finish'],
  ['MainView_Func_CityBattle_ShowFont', {}, 'MainView_Func_CityBattle_ShowFont_Finish'],
] as const)('answers %s', async (action, fields, answer) => {
  command(GameConst[action], fields);
  await answered(GameConst[answer]);
});

it('walks a scripted move to its end, whatever the joystick says', async () => {
  command(GameConst.MainView_Func_UserMove, { pos: { x: -1500, y: 100 }, duration: 1, anim: 'move' });
  game.finger.drag({ x: 375, y: 400 }, { x: 300, y: 400 });
  await answered(GameConst.MainView_UserMove_Finish);
  await walkTo(game, { x: -1700, y: 110 });
});

it('brings one figure for two who ask at once, and returns a cheering one to his place', async () => {
  const [first, second, ended] = [vi.fn(), vi.fn(), vi.fn()];
  town().cityNpc.addNpc('qiumi', first);
  town().cityNpc.addNpc('qiumi', second);
  const fan = (await game.waitFor(() => town().getNpc('qiumi')))!;
  expect([first.mock.lastCall?.[0] === fan, second.mock.lastCall?.[0] === fan]).toEqual([true, true]);
  fan.startParty({ seconds: 2, anim: 'hengfu_move', holdSprite: '1', holdPos: { x: -14, y: 5 }, onEnd: ended });
  await game.waitFor(() => ended.mock.calls.length);
  expect(fan.node.position).toEqual({ x: -814, y: 378 });
});

it('runs a script, and tells it what the user walks into', async () => {
  const touched: string[] = [];
  class Step {
    init = () =>
      town().cityBuilding.addBuilding('17', () => town().cityBuilding.getBuilding('bus_station')?.openCollider());
    handleTrigger = (name: string) => void touched.push(name);
  }
  const scripts = townSlots.scripts;
  Object.assign(townSlots, { scripts: { ...scripts, steps: { 14: Step } } });
  command(GameConst.Guide_Func_Execute_StepGuide, { step: 14 });
  townSlots.scripts = scripts;
  await game.advance(1);
  await walkTo(game, 'bus_station/collider');
  expect(touched).toContain('bus_station');
});

it('counts a win of a scripted stage, and no other', () => {
  User.Instance.armyId = 2;
  core.message.dispatchEvent(Events.Event_AreanBattle_End, { win: true });
  core.message.dispatchEvent(Events.Event_Battle_End, 'quit');
  core.message.dispatchEvent(Events.Event_Battle_End, { win: true });
  expect(User.Instance.armyId).toBe(3);
});
