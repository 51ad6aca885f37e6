import { core } from '../../../core/core';
import { EventMessage } from '../../../core/EventMessage';
import { Logger } from '../../../core/log/Logger';
import { Events } from '../../../names/Events';
import { FLOAT_EVENT, PresenceType } from '../../../names/society/plaza';
import { Actions, Network } from '../../../net/Network';
import type { PlazaEvent } from '../records';
import type { UnionField } from './UnionField';

const LINES = {
  [PresenceType.role_enter]: '[Union][RoleEnter] 角色进入公会场景处理',
  [PresenceType.role_leave]: '[Union][RoleEnter] 角色离开公会场景处理',
  [PresenceType.role_move]: '[Union][RoleEnter] 角色移动处理',
  [PresenceType.role_refresh]: '[Union][RoleRefresh] 角色刷新处理',
  [FLOAT_EVENT]: '[Union][RoleEnter] 花车事件处理',
};

/** Hands the plaza's pushes to its field, and tells the server anew that the user is there when it may have lost him. */
export class UnionPushHandle {
  constructor(private readonly field: UnionField) {
    Network.Instance.addPushListener(Actions.PushUnion, ({ data }) => {
      for (const event of data.event?.events ?? []) this.handle(event);
    });
    core.message.on(Events.Event_Reconnect, this.refreshUnion, this);
    core.message.on(EventMessage.GAME_SHOW, this.refreshUnion, this);
  }

  destroy(): void {
    Network.Instance.removePushListener(Actions.PushUnion);
    core.message.offOwner(this);
  }

  private handle(event: PlazaEvent): void {
    if (!(event.eventType in LINES)) return;
    Logger.info(LINES[event.eventType]);
    if (event.eventType === FLOAT_EVENT) this.field.floats.add(event.carList);
    else this.field.takePresence(event);
  }

  private refreshUnion(): void {
    const { x, y } = this.field.user.keepPlace();
    Network.Instance.safeSend(Actions.UnionRefresh, null, x, y);
  }
}
