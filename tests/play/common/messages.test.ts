import { expect, it, vi } from 'vitest';
import { playerReward } from '../../../content/catalogue/rewards';
import { TipManager } from '../../../src/common/tips/TipManager';
import { Config } from '../../../src/core/config/Config';
import { Platform } from '../../../src/core/config/Platform';
import { core } from '../../../src/core/core';
import { gcore } from '../../../src/core/gcore';
import { LayerName } from '../../../src/core/view/Layer';
import { onClick } from '../../../src/engine/input/clicks';
import { Node } from '../../../src/engine/scene/Node';
import { EditBox } from '../../../src/engine/widgets/EditBox';
import { User } from '../../../src/model/User';
import { Events } from '../../../src/names/Events';
import { GameModule } from '../../../src/names/GameModule';
import { Actions, Network } from '../../../src/net/Network';
import { findNode } from '../harness/findNode';
import { playGame } from '../harness/playGame';

const game = playGame({}, /can not carry a value/);

it('enters', async () => {
  await game.enter();
  await game.advance(1);
});

it('keeps taps away while a request runs, and shows nothing of a quick one', async () => {
  const events: string[] = [];
  const spot = new Node('spot');
  spot.setSize(99, 99);
  onClick(spot, () => events.push('tap'));
  gcore.uiMgr.addNodeToLayer(spot, LayerName.Window);
  game.network.delay = 500;
  Network.Instance.send(Actions.GetPlayerInfo, () => events.push('answer'), '');
  await game.advance(0.1);
  expect(game.textOf('Modal')).toBe('');
  await game.tap('spot');
  expect(events).toEqual(['answer', 'tap']);
});

it('says when a request is slow, then offers to try again, and waits for what may have been done', async () => {
  game.network.delay = 8000;
  const [deed, safe] = [vi.fn(), vi.fn()];
  Network.Instance.send(Actions.GameHeartbeat, deed);
  Network.Instance.safeSend(Actions.TeamInfo, safe);
  await game.advance(3.2);
  expect(game.textOf('Modal')).toBe('请稍候');
  await game.waitFor('Modal/btn_retry', 2);
  game.network.delay = 0;
  await game.tap('Modal/btn_retry');
  await game.advance(0.5);
  expect([deed.mock.calls.length, safe.mock.calls.length]).toEqual([0, 1]);
  await game.advance(3);
  expect([deed.mock.calls.length, safe.mock.calls.length]).toEqual([1, 1]);
  expect(game.textOf('Modal')).toBeUndefined();
});

it('takes the connection for dead at the third such wait, and loses nothing', async () => {
  const [reconnected, saved] = [vi.fn(), vi.fn()];
  core.message.on(Events.Event_Reconnect, reconnected);
  for (let waits = 2; waits <= 3; waits++) {
    game.network.delay = 20_000;
    Network.Instance.safeSend(Actions.TeamInfo, saved);
    await game.advance(4.9);
    expect(reconnected).not.toHaveBeenCalled();
    game.network.delay = 0;
    await game.advance(0.5);
    if (waits === 2) await game.tap('Modal/btn_retry');
    await game.advance(1);
  }
  expect([reconnected.mock.calls.length, saved.mock.calls.length]).toEqual([1, 2]);
  expect(game.textOf('Modal')).toBeUndefined();
});

it('renames the club with what the server allows', async () => {
  const done = vi.fn();
  const confirm = async (name: string) => {
    await game.type('prefab_rename/input', name);
    await game.tap('prefab_rename/btn_ok');
    await game.waitFor('prefab_tip_window');
    const question = game.textOf('prefab_tip_window/window/label_tip');
    await game.tap('prefab_tip_window/window/btn_left');
    await game.advance(0.5);
    return question;
  };
  TipManager.Instance.showRename(done);
  await game.waitFor('prefab_rename');
  expect(game.textOf('prefab_rename/input')).not.toBe('');
  expect(await confirm('<b>')).toBe('确定改名为“<b>”吗？');
  expect([game.textOf('Toast'), done.mock.calls.length]).toEqual(['名称含有不能使用的字符', 0]);
  await game.advance(3);
  await confirm('晨风&老友');
  expect([game.textOf('prefab_rename/input'), done.mock.calls.length]).toEqual(['晨风&老友', 0]);
  await confirm('晨风老友');
  expect([game.textOf('prefab_rename'), done.mock.calls.length]).toEqual([undefined, 1]);
  expect(User.Instance.playerName).toBe('晨风老友');
  // Even a player in his tutorial is let out of a box that takes no name, and of one that he has opened himself.
  const isOutOfGuide = vi.spyOn(User.Instance, 'isOutOfGuide').mockReturnValue(false);
  for (const isAwaited of [true, false]) {
    TipManager.Instance.showRename(done, isAwaited);
    await game.waitFor('prefab_rename');
    expect(game.textOf('prefab_rename/richtext_cd')).toBe('23小时后可再次更改');
    if (!isAwaited) findNode('prefab_rename/richtext_cd')!.active = false;
    await game.tap('prefab_rename/mask');
    expect(game.textOf('prefab_rename')).toBeUndefined();
  }
  isOutOfGuide.mockRestore();
});

it.each([
  ['window/btn_left', ['show', 'close', 'left']],
  ['window/btn_right', ['show', 'close', 'right']],
  ['window/btn_close', ['show', 'close']],
  ['', ['show', 'close', 'timeout']],
])('asks a question, and ends it once: %s', async (answer, expected) => {
  const events: string[] = [];
  const note = (event: string) => () => void events.push(event);
  const state = (event: string) => events.push(event);
  const { showWindow } = TipManager.Instance;
  showWindow('比赛即将开始', '好', '不', note('left'), note('right'), 3, note('timeout'), state);
  await game.advance(1.1);
  expect(game.textOf('prefab_tip_window/window/label_tip')).toContain('2秒');
  if (answer) await game.tap(`prefab_tip_window/${answer}`);
  await game.advance(3);
  expect([events, game.textOf('prefab_tip_window')]).toEqual([expected, undefined]);
});

it('deletes nothing until the word is typed, each time anew', async () => {
  const [button, input] = ['btn_right', 'input'].map(name => `prefab_tip_deleteID/window/${name}`);
  const confirmed = vi.fn();
  const ask = () => TipManager.Instance.showDeleteId('真的？', '取消', '删除', null, '确认', null, confirmed);
  ask();
  await game.type(input, '确认 ');
  await game.tap(button);
  expect(confirmed).not.toHaveBeenCalled();
  await game.type(input, '确认');
  await game.tap(button);
  ask();
  await game.tap(button);
  expect(confirmed).toHaveBeenCalledOnce();
  TipManager.Instance.closeWindow();
});

it('ends the waiting screen, also before it has come', async () => {
  const shows = () => gcore.uiMgr.notifyLayer!.find('Loading')?.active;
  gcore.uiMgr.openLoading();
  gcore.uiMgr.closeLoading();
  await game.advance(0.5);
  expect(shows()).toBeFalsy();
  gcore.uiMgr.openLoading();
  await game.advance(0.5);
  expect(shows()).toBe(true);
  gcore.uiMgr.closeLoading();
  expect(shows()).toBeFalsy();
});

it("takes no touches while a host's own keyboard is up", async () => {
  const { platform } = Config.Instance;
  Object.assign(Config.Instance, { platform: Platform.Douyin });
  const question = await game.open('prefab_confirm_sp', GameModule.Common, () => {}, playerReward(1018));
  await game.advance(0.5);
  Object.assign(Config.Instance, { platform });
  const [field] = question.getAllBelow(EditBox);
  field.edit();
  await game.waitFor('ModalScreen');
  field.finish();
  await game.tap('prefab_confirm_sp/window/btn_close');
});
