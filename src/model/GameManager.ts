import { core } from '../core/core';
import type { EventName } from '../core/events/EventArguments';
import type { NativeMessage } from '../core/services/NativeBridge';
import { slots } from '../core/slots';
import { platform } from '../engine/platform/current';
import { Events } from '../names/Events';
import { accountSlot } from '../net/accountSlot';
import { Network } from '../net/Network';
import { modelSlots } from './modelSlots';
import { applyPlayerUpdate } from './pushes/playerUpdate';
import { pushHandlers } from './pushes/pushHandlers';
import { currentTab, hasFinishGuide, refreshTaskWhenFree } from './pushes/whereabouts';
import type { PlayerUpdate } from './records/PlayerUpdate';
import { User } from './User';

/** What the shell of a native app tells, with the event that passes it on. */
const SHELL_EVENTS = new Map<string, EventName>([
  ['onPause', Events.Event_EnterBackground],
  ['onResume', Events.Event_EnterForeground],
  ['networkChanged', Events.Event_NetworkChanged],
]);

/** Keeps the player model current: it hears what the servers push, for the whole run. */
export class GameManager {
  private static instance?: GameManager;

  static get Instance(): GameManager {
    GameManager.instance ??= new GameManager();
    return GameManager.instance;
  }

  /** Called once, before there is a connection. */
  init(): void {
    slots.player = () => {
      const { userId = '', playerId = '', playerName = '' } = User.Instance;
      return { userId, playerId, playerName };
    };
    slots.inBattle = () => User.Instance.inBattle;
    accountSlot.changeAccount = () => User.changeAccount();
    for (const [action, handle] of pushHandlers)
      Network.Instance.addPushListener(action, ({ data }) => handle(User.Instance, data ?? {}));
    core.message.keepOn(Events.Event_Reconnect, this.handleReconnect, this);
    core.native.setNativeCallbackListener(message => this.handleNativeCallback(message));
  }

  /** The main tutorial is over, as far as windows that open by themselves are concerned. */
  hasFinishGuide(): boolean {
    return hasFinishGuide(User.Instance);
  }

  handlePlayerUpdatePush({ data }: { data: { update?: PlayerUpdate } }): void {
    applyPlayerUpdate(User.Instance, data.update);
  }

  private handleNativeCallback(message: NativeMessage): void {
    core.log.tag('native', '{}#{}', message.action, JSON.stringify(message));
    const event = SHELL_EVENTS.get(message.action);
    if (event) core.message.dispatchEvent(event);
  }

  /** While the connection was down, the game may have been updated, and an answer about the main task got lost. */
  private handleReconnect(): void {
    const user = User.Instance;
    // Before the bar is there, nobody says that the player is back in the town.
    if (user.taskData && currentTab() === undefined && !user.inBattle) user.getTaskData();
    else if (user.taskData) refreshTaskWhenFree(user);
    core.log.info('【重连检测动更】收到重连推送');
    modelSlots.checkUpdate?.(hasUpdate => {
      core.log.info('【重连检测动更】重连检测结果 have：{}', hasUpdate);
      if (hasUpdate)
        modelSlots.showWindow?.('检测到有游戏更新，需要重启游戏进行更新', '重启', null, () => platform().restart());
    });
  }
}
