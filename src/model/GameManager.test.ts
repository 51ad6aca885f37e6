import { expect, it, vi } from 'vitest';
import { core } from '../core/core';
import type { NativeMessage } from '../core/services/NativeBridge';
import { slots } from '../core/slots';
import { platform } from '../engine/platform/current';
import type { HeadlessPlatform } from '../engine/platform/HeadlessPlatform';
import { Events } from '../names/Events';
import { TopNavModule } from '../names/screens/TopNavModule';
import { Actions } from '../net/actions/Actions';
import { GameManager } from './GameManager';
import { modelSlots } from './modelSlots';
import { TestGame } from './testing/TestGame';
import { User } from './User';

it('passes on what the shell of a native app tells', () => {
  const game = new TestGame();
  let tell: (message: NativeMessage) => void = () => {};
  core.native.setNativeCallbackListener = listener => {
    tell = listener;
  };
  GameManager.Instance.init();
  for (const action of ['onPause', 'focusChanged', 'onResume', 'networkChanged', 'constructor']) tell({ action });
  const heard = game.events.map(([name]) => name);
  expect(heard).toEqual([Events.Event_EnterBackground, Events.Event_EnterForeground, Events.Event_NetworkChanged]);
  expect(slots.player?.()).toEqual({ userId: '', playerId: 'me', playerName: '街头足球队' });
});

it('asks for the main task after a lost connection, but only where a tutorial may start', () => {
  const game = new TestGame();
  const asked = () => game.socket.requests.filter(({ command }) => command === Actions.TaskGetInfo.command).length;
  User.Instance.inBattle = true;
  core.message.dispatchEvent(Events.Event_Reconnect);
  expect([asked(), User.Instance.RefreshTask]).toEqual([0, true]);
  User.Instance.inBattle = false;
  game.tab = TopNavModule.Shop;
  core.message.dispatchEvent(Events.Event_Reconnect);
  expect(asked()).toBe(0);
  game.tab = TopNavModule.Fuben;
  core.message.dispatchEvent(Events.Event_Reconnect);
  expect(asked()).toBe(1);
});

it('offers a restart when the game was updated while the connection was down', () => {
  new TestGame();
  const show = vi.fn();
  const answers = [false, true];
  Object.assign(modelSlots, {
    showWindow: show,
    checkUpdate: (answer: (has: boolean) => void) => answer(answers.shift()!),
  });
  core.message.clear();
  core.message.dispatchEvent(Events.Event_Reconnect);
  expect(show).not.toHaveBeenCalled();
  core.message.dispatchEvent(Events.Event_Reconnect);
  show.mock.lastCall![3]();
  expect((platform() as HeadlessPlatform).done.restarts).toBe(1);
});
