import { beforeAll, expect, it, vi } from 'vitest';
import { itemReward } from '../../../content/catalogue/rewards';
import { register } from '../../../server/net/registry';
import { showReward } from '../../../server/world/rewards';
import { GotoUtil } from '../../../src/common/goto/GotoUtil';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Node } from '../../../src/engine/scene/Node';
import type { ClubInfo } from '../../../src/model/records/society/ClubInfo';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { GameModule } from '../../../src/names/GameModule';
import { findNode } from '../harness/findNode';
import { noteOpenings } from '../harness/noteOpenings';
import { playGame } from '../harness/playGame';

const game = playGame();
const DETAIL = 'prefab_itemDetail/window';
const LINES = `${DETAIL}/taskGroup/view/content`;
let opened: () => unknown[][];
let hasClub = false;

// In place of the features' own handlers.
register('club@getInfo', () => ({ hasClub }) as ClubInfo, 'GameServer');
register('power@getArmyInfo', () => ({}) as never, 'GameServer');

const openItem = (item: object, returnRecord?: object) =>
  game.open('item/prefab_itemDetail', GameModule.Common, item, returnRecord);

async function jump(gotoStr: string, gotoType: number | string = 2): Promise<boolean> {
  const leave = vi.fn();
  GotoUtil.Instance.simGoTo({ gotostr: gotoStr, gotoType }, leave);
  await game.advance(0.3);
  return leave.mock.calls.length > 0;
}

beforeAll(async () => {
  await game.enter();
  await game.waitFor('prefab_topnav');
  opened = noteOpenings();
});

it.each<[entry: string, leaves: boolean, opening?: unknown[]]>([
  ['TimelimitShop', true, ['pay:prefab_pay', 2, 4]],
  ['FaQualifyingTask', true, ['matchrank:prefab_rankMain', undefined, true]],
  ['Pay', false, ['pay:prefab_pay']],
  ['Army:10:1:1001', true, ['mission:prefab_missionDetail', 10, 1001, 1, undefined]],
  ['Army:11:1:1101', false, ['mission:prefab_mission']],
  ['Arena:2', false, ['arena:prefab_arenaView', undefined, '2']],
  ['Union:sign', false, ['union:prefab_union_canvas', { enter: 'sign' }]],
  ['Drop:1', false],
  ['constructor', false],
])('jumps by %s', async (entry, leaves, opening) => {
  expect(await jump(entry, '2')).toBe(leaves);
  expect(opened()).toEqual(opening ? [opening] : []);
});

it('leads to the club only a player who has one', async () => {
  expect([await jump('FaUnionTask'), opened()]).toEqual([false, []]);
  await game.waitForText('Toast', '还没有加入');
  hasClub = true;
  expect([await jump('FaUnionTask'), opened()]).toEqual([true, [['unionteam:view/prefab_club', { hasClub }, 2]]]);
});

it('tells a player for whom the plaza is closed what opens it', async () => {
  const plaza = User.Instance.getFuncData(FuncId.Union)!;
  User.Instance.updateFuncList([{ ...plaza, isOpen: false, openIntro: '18级开放' }]);
  await jump('Union:donate');
  await game.waitForText('Toast', '18级开放');
  expect(opened()).toEqual([]);
  User.Instance.updateFuncList([plaza]);
});

it('puts the figure at a place, and makes one tour of the camera at a time', async () => {
  const moved = vi.fn();
  core.message.once(Events.Event_SetUserPos, moved);
  expect([await jump('shequ:Nowhere', 3), await jump('shequ:StructureWall', 3)]).toEqual([false, true]);
  expect(moved).toHaveBeenCalledWith(Events.Event_SetUserPos, { x: -2600, y: 278, z: 0 });

  const [focus, stop, resume] = [vi.fn(), vi.fn(), vi.fn()];
  GotoUtil.Instance.init({
    ui: new Node(),
    joystick: { stop, resume },
    cityCamera: { focus },
    showFullScreenMaskWithTime: () => {},
  });
  await jump('MakeFood', 1);
  await jump('StructureField', 1);
  expect([focus.mock.calls, resume.mock.calls]).toEqual([[[{ x: -1965, y: 0, z: 5000 }]], []]);
  await game.advance(3);
  await jump('StructureField', 1);
  expect([focus, stop, resume].map(fn => fn.mock.calls.length)).toEqual([2, 2, 1]);
});

it('names the ways to an item of the server; one leads to its screen, a closed one says why not', async () => {
  const item = showReward(game.veteran, itemReward('icon_memberexp', 1));
  User.Instance.updateFuncList([
    { ...User.Instance.getFuncData(FuncId.Delivery)!, isOpen: false, openIntro: '明天开放' },
  ]);
  const dialog = await openItem(item);
  expect(game.textOf(`${DETAIL}/item/label_num`)).toBe(`拥有：${User.Instance.memberExp}`);
  await game.tap(`${LINES}/line1/btn_goto`);
  await game.waitFor(() => gcore.uiMgr.notifyLayer!.children.some(toast => game.textOf(toast.path) === '明天开放'));
  expect([dialog.isValid, opened()]).toEqual([true, []]);
  await game.tap(`${LINES}/line2/btn_goto`);
  expect([dialog.isValid, opened()]).toEqual([false, [['mission:prefab_mission']]]);
});

it('opens a dialog that grows, and closes it by its mask', async () => {
  const dialog = await openItem(itemReward('item_cup', 7));
  expect(dialog.find('window')!.scaleX).toBeLessThan(1);
  await game.advance(0.5);
  expect(dialog.find('window')!.scaleX).toBe(1);
  await game.tap('prefab_itemDetail/mask');
  expect(dialog.isValid).toBe(false);
});

it('shows five ways at most, tells stages that are reached from later ones, and hands the way back on', async () => {
  const gotoStr = 'Army:10:1:1001;Army:11:1:1101;;Drop;Pay;Match';
  const item = { ...itemReward('item_cup', 7), currNum: 0, effect: '射门+5', gotoStr, gotoType: '2;2;2;2;2;2' };
  await openItem(item, { roleTag: 1 });
  const buttons = [1, 2, 3, 4, 5].map(i => game.textOf(`${LINES}/line${i}/btn_goto`));
  expect(buttons).toEqual(['挑战', '征程', undefined, '前往', '前往']);
  expect([game.textOf(`${DETAIL}/item/label_num`), game.textOf(`${DETAIL}/attrs/attr3`)]).toEqual([
    '拥有：0',
    '射门+5',
  ]);
  await game.tap(`${LINES}/line1/btn_goto`);
  await game.waitFor(() => !findNode(DETAIL));
  expect(opened()).toEqual([['mission:prefab_missionDetail', 10, 1001, 1, { roleTag: 1 }]]);
});
