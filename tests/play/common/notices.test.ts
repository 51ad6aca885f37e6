import { expect, it, vi } from 'vitest';
import { playerReward } from '../../../content/catalogue/rewards';
import { bots } from '../../../server/world/bots/bots';
import type { DetailButton } from '../../../src/common/tips/people';
import { TipManager } from '../../../src/common/tips/TipManager';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { Tool } from '../../../src/core/util/Tool';
import type { Node } from '../../../src/engine/scene/Node';
import { User } from '../../../src/model/User';
import { FuncId } from '../../../src/names/FuncId';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { playGame } from '../harness/playGame';

const game = playGame();
const tips = () => TipManager.Instance;
const WINDOW = 'prefab_tip_window/window';

it('enters', async () => {
  await game.enter();
  await game.advance(1);
});

it('shows each toast for as long as it plays', async () => {
  const shown = () => gcore.uiMgr.notifyLayer!.children.map(node => node.name);
  gcore.uiMgr.toast('一');
  await game.advance(1);
  gcore.uiMgr.toast(String(17));
  await game.waitFor('Toast');
  expect(shown()).toEqual(['Toast', 'Toast']);
  await game.advance(1.1);
  expect([shown(), game.textOf('Toast')]).toEqual([['Toast'], '17']);
  await game.advance(1);
  expect(shown()).toEqual([]);
});

it('remembers the tick of a notice, whichever button ends it', async () => {
  const left = vi.fn();
  const show = (noticeKey?: string) =>
    gcore.uiMgr.notice({ content: '重置？', leftStr: '好', leftFunc: left, noticeKey, noticeChooseValue: '2026-1-5' });
  show('reset_me');
  await game.tap('prefab_notice/window/notice/btn_notice');
  expect(core.storage.get('reset_me')).toBe('2026-1-5');
  expect(game.textOf('prefab_notice/window/btn_right')).toBeUndefined();
  await game.tap('prefab_notice/window/btn_left');
  expect([left.mock.calls.length, game.textOf('prefab_notice')]).toEqual([1, undefined]);
  show('reset_me');
  await game.waitFor('prefab_notice/window/notice/btn_notice/sprite_tick');
  await game.tap('prefab_notice/window/notice/btn_notice');
  expect(core.storage.get('reset_me')).toBe('');
  await game.tap('prefab_notice/window/btn_left');
  show();
  await game.waitFor('prefab_notice');
  expect(game.textOf('prefab_notice/window/notice')).toBeUndefined();
  await game.tap('prefab_notice/window/btn_left');
});

it('gives a special card away only when the word is typed', async () => {
  const agree = vi.fn();
  void gcore.uiMgr.openUI('prefab_confirm_sp', GameModule.Common, null, agree, playerReward(1019));
  await game.waitFor('prefab_confirm_sp/window/cardParent/prefab_commonRoleCard');
  await game.advance(0.3);
  await game.type('prefab_confirm_sp/window/input', '确认 ');
  await game.tap('prefab_confirm_sp/window/btn_ok');
  expect([game.textOf('Toast'), agree.mock.calls.length]).toEqual(['输入的内容不正确', 0]);
  await game.type('prefab_confirm_sp/window/input', '确认');
  await game.tap('prefab_confirm_sp/window/btn_ok');
  expect([agree.mock.calls.length, game.textOf('prefab_confirm_sp')]).toEqual([1, undefined]);
});

it('says why a feature is locked', async () => {
  await game.advance(2);
  const record = { id: FuncId.Vip, name: '', isOpen: false, openIntro: '10级开启', openIntro2: '' };
  User.Instance.updateFuncList([record]);
  tips().openTips(FuncId.Vip);
  await game.waitFor('Toast');
  expect(game.textOf('Toast')).toBe('10级开启');
  await game.advance(2);
  User.Instance.updateFuncList([{ ...record, openIntro2: '开服第3天' }]);
  tips().openTips(FuncId.Vip);
  await game.waitFor('Toast');
  expect(game.textOf('Toast')).toBe('开服第3天，且10级开启');
  await game.advance(2);
});

it('opens other players with buttons that fit how they stand to this one', async () => {
  const openUI = vi.spyOn(core.uiMgr, 'openUI').mockResolvedValue(null);
  const buttonsOf = async (playerId: string): Promise<(DetailButton | null)[]> => {
    openUI.mockClear();
    Tool.clickRole({ playerId });
    await game.advance(0.2);
    return openUI.mock.lastCall!.slice(4) as (DetailButton | null)[];
  };
  expect(await buttonsOf(User.Instance.playerId)).toEqual([null, null]);
  const [friend] = bots;
  const [remove, chat] = await buttonsOf(friend.playerId);
  expect([remove, chat]).toMatchObject([{ txt: '删除好友' }, { txt: '私聊', clickClose: true }]);
  remove!.func();
  await game.tap(`${WINDOW}/btn_left`);
  await game.advance(0.3);
  expect((await buttonsOf(friend.playerId))[0]).toMatchObject({ txt: '加好友' });
  chat!.func();
  expect(openUI.mock.lastCall).toMatchObject(['socialize', 'socialize', null, { playerData: { name: friend.name } }]);
  openUI.mockRestore();
});

it('offers invitations one after another until one is accepted', async () => {
  const inviteList = ['甲', '乙', '丙'].map((playerName, roomId) => ({ playerName, roomId }));
  const sent: unknown[][] = [];
  const send = vi.spyOn(Network.Instance, 'send').mockImplementation((action, callback, ...values) => {
    sent.push([action, ...values]);
    callback?.({ state: 1, data: { inviteList } });
  });
  const accepted = vi.fn();
  tips().getCoffeeBubbleList(accepted);
  await game.tap(`${WINDOW}/btn_right`);
  expect(game.textOf(`${WINDOW}/label_tip`)).toContain('乙');
  await game.tap(`${WINDOW}/btn_left`);
  expect(sent.slice(1)).toEqual([
    [Actions.CoffeeRefuse, 0, ''],
    [Actions.CoffeeAccept, 1, ''],
  ]);
  expect([accepted.mock.calls.length, game.textOf(WINDOW)]).toEqual([1, undefined]);
  send.mockRestore();
});

it('lets the icon of a new feature fly to its place, each time from the same one', async () => {
  const done = vi.fn();
  const icon = () => game.waitFor('prefab_show_openfunc/sprite_func_icon');
  const stand = ({ x, y, scaleX }: Node) => [x, y, scaleX];
  for (let i = 1; i <= 2; i++) {
    tips().showOpenfunc(null, '联赛', done, { x: 100, y: 50 });
    expect(stand(await icon())).toEqual([-1.8, 75, 1]);
    await game.tap('prefab_show_openfunc/sprite_mask');
    await game.advance(0.5);
    expect(done).toHaveBeenCalledTimes(i - 1);
    const { worldPosition } = await icon();
    expect(worldPosition.x).toBeLessThan(300);
    await game.advance(0.6);
    expect([done.mock.calls.length, game.textOf('prefab_show_openfunc')]).toEqual([i, undefined]);
  }
});

it('presents a new player until a tap', async () => {
  const done = vi.fn();
  tips().showNewRole('m1019', '<晨风>', '我来了', 5, done);
  await game.waitFor('prefab_show_newrole/sprite_newrole/sprite_role');
  expect(game.textOf('prefab_show_newrole')).toBe('获得新球员：<晨风>\n我来了');
  await game.tap('prefab_show_newrole/sprite_mask');
  expect([done.mock.calls.length, game.textOf('prefab_show_newrole')]).toEqual([1, undefined]);
});

it('asks anew in the next scene', async () => {
  tips().showWindow('旧', '好', null, null, null, 5);
  await game.waitFor(WINDOW);
  await gcore.uiMgr.changePrefabScene('Login', GameModule.Login);
  expect(game.textOf(WINDOW)).toBeUndefined();
  tips().showWindow('先', '好');
  tips().showWindow('后', '好');
  await game.waitFor(WINDOW);
  await game.advance(6);
  expect(game.textOf(`${WINDOW}/label_tip`)).toBe('后');
});
