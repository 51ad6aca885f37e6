import { beforeAll, expect, it, vi } from 'vitest';
import { earn, playerOf } from '../../../server/world/player';
import { ActivityManager } from '../../../src/common/activity/ActivityManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { modelSlots } from '../../../src/model/modelSlots';
import type { Tips } from '../../../src/model/records/Tips';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { FuncId } from '../../../src/names/FuncId';
import { TopNavModule } from '../../../src/names/screens/TopNavModule';
import { findNode, shows } from '../harness/findNode';
import { noteOpenings } from '../harness/noteOpenings';
import { playGame } from '../harness/playGame';
import { town } from '../harness/town';
import { withoutGuides } from '../harness/withoutGuides';

const game = playGame();
let opened: () => unknown[][];

const numbers = () => [0, 1, 2, 3].flatMap(i => game.textOf(`res/res${i}/label_num`) ?? []);
const layerOfRow = () => findNode('res')?.parent?.name;
const top = () => gcore.uiMgr.topUI!;
const nav = () => gcore.uiMgr.topNav!;

async function change(how: Partial<ReturnType<typeof playerOf>>): Promise<void> {
  const { world } = game.server;
  world.run(() => Object.assign(playerOf(world.accountNamed('kim')!), how));
  await game.advance(0.5);
}

beforeAll(async () => {
  withoutGuides();
  await game.enter('kim');
  // A new player has no navigation bar until his tutorial asks for it.
  town().cityUI.showBot();
  await game.waitFor('prefab_topnav');
  opened = noteOpenings();
});

it('follows every change of a currency, and offers the league only while its matches are at their most', async () => {
  const { world } = game.server;
  const shown = () => [numbers(), shows('res/res3/tip')];
  // He has no league yet.
  expect(shown()).toEqual([['0', '0', '120/120', '0/12'], false]);
  await change({ leagueTimes: 12 });
  expect(shown()).toEqual([['0', '0', '120/120', '12/12'], true]);
  world.run(() => earn(world.accountNamed('kim')!, 'gold', 250_000));
  await change({ diam: 123_456, leagueTimes: 3 });
  expect(shown()).toEqual([['123456', '25万', '120/120', '3/12'], false]);
});

it('shows the layout of the screen on top, whichever screen closes', () => {
  top().layout('mission');
  top().layout('Pipei');
  expect(layerOfRow()).toBe('dialog');
  top().popLayout('mission');
  top().popLayout('arena');
  expect(numbers()).toEqual(['0', '123456']);
  expect(shows('prefab_topui/role')).toBe(false);

  top().hide();
  top().popLayout('Pipei');
  expect([numbers(), shows('prefab_topui/role')]).toEqual([[], false]);
  top().show();
  expect([numbers().length, shows('prefab_topui/role'), layerOfRow()]).toEqual([4, true, 'popup']);
});

it('leaves nothing of one currency in the slot for the next', async () => {
  User.Instance.fifaChestPoint = 40;
  User.Instance.maxfifaChestPoint = 100;
  top().layout('union');
  await game.tap('res/res3/btn_tip');
  await game.waitForText('prefab_res_tip/content', '40/100');
  await game.tap('prefab_res_tip/sprite_btn');
  top().popLayout('union');
  expect([shows('prefab_res_tip'), shows('res/res3/btn_tip')]).toEqual([false, false]);
});

it('tells why a tab is locked, and unlocks it and the recharge when their functions open', async () => {
  await game.tap('prefab_topui/role/userhead');
  await game.tap('prefab_topnav/btn_bisai');
  await game.waitForText('Toast', '8级');
  expect([opened(), shows('prefab_topnav/btn_bisai/sprite_lock'), shows('res/res0/btn_add')]).toEqual([
    [],
    true,
    false,
  ]);

  User.Instance.updateFuncList(
    [FuncId.League, FuncId.Pay].map(id => ({ ...User.Instance.getFuncData(id)!, isOpen: true })),
  );
  core.message.dispatchEvent(Events.Event_UpdateOpenFunc);
  await game.tap('res/res0/btn_add');
  await game.tap('prefab_topnav/btn_bisai');
  expect(opened().map(([view]) => view)).toEqual(['pay:prefab_pay', 'bisaienter:prefab_bisaiEnter']);
  expect(shows('prefab_topnav/btn_bisai/sprite_lock')).toBe(false);
});

it.each<[Tips, TopNavModule, string[]]>([
  [{ handbook: { hasReward: true }, mail: { hasTips: true } }, TopNavModule.Shequ, ['btn_qiuyuan/tip']],
  [{ handbook: { hasReward: true }, mail: { hasTips: true } }, TopNavModule.Qiuyuan, ['btn_shequ/tip']],
  [{ videoSkill: { hasTips: true } }, TopNavModule.Qiuyuan, ['btn_qiuyuan/tip']],
  [
    { cardShop: { ticket: 9 }, collection: { tab: 1 }, starCall: { canTimes: 1 } },
    TopNavModule.Union,
    ['btn_fuben/tip'],
  ],
  [{ cardShop: { ticket: 10 }, worldCup: {} }, TopNavModule.Union, ['btn_shequ/tip', 'btn_bisai/tip']],
  [{ chest: { chestNum: 1500 } }, TopNavModule.Shequ, ['chestNumTip']],
  [{ chest: { chestNum: 2, hasProgressTips: true } }, TopNavModule.Kuaidi, []],
])('marks %j in tab %s', (tips, tab, marks) => {
  Object.assign(User.Instance, { TipsMap: tips, selfDialogData: [], systeamDialogTip: false, newFriendData: [] });
  const noActivityDots = vi.spyOn(ActivityManager.Instance, 'getActivityTip').mockReturnValue(false);
  nav().updateUI(tab);
  noActivityDots.mockRestore();
  const all = ['btn_qiuyuan/tip', 'btn_shequ/tip', 'btn_bisai/tip', 'btn_fuben/tip', 'btn_kuaidi/tip', 'chestNumTip'];
  expect(all.filter(mark => shows(`prefab_topnav/${mark}`))).toEqual(marks);
  if (marks.includes('chestNumTip')) expect(game.textOf('prefab_topnav/chestNumTip')).toBe('999');
});

it('lets a player of the alternative tutorial into the squad only where it leads him there', async () => {
  Object.assign(User.Instance, { guideType: 1, guide: 'Guide_Step6' });
  const { guides } = modelSlots;
  let smallStep = 2;
  const main = {
    finish: () => false,
    currGuideEqual: (step: string) => step === 'Guide_Step6',
    currSmallGuideEqual: (i: number) => i === smallStep,
  };
  Object.assign(modelSlots, { guides: { ...guides, main } });
  await game.tap('prefab_topnav/btn_shequ');
  await game.tap('prefab_topnav/btn_qiuyuan');
  expect([opened(), nav().getCurrModule()]).toEqual([[], TopNavModule.Kuaidi]);
  // He has opened it, skipped the next pointing, too, and gone back.
  smallStep = 5;
  await game.tap('prefab_topnav/btn_qiuyuan');
  expect(opened()).toEqual([['role:prefab_role', undefined]]);
  modelSlots.guides = guides;
});
