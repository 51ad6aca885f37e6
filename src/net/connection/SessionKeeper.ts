import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { TaskTime } from '../../core/scheduler/TaskTime';
import { platform } from '../../engine/platform/current';
import { Events } from '../../names/Events';
import { GameScene } from '../../names/GameScene';

/** What keeping a session alive needs of its connection. */
export interface KeptConnection {
  isConnected(): boolean;
  close(needReconnect: boolean): void;
  checkNetwork(): void;
  sendHeartbeat(): void;
}

/** Milliseconds. */
const HEARTBEAT_INTERVAL = 60_000;
/** Milliseconds in the background after which a socket that still looks open is not trusted any more. */
const MAX_PAUSE = 20_000;

/** Sends heartbeats, and looks after the socket when the app comes back or its network changes. */
export class SessionKeeper {
  private lastHeartbeatTime?: number;
  /** 0 while the app is in front. */
  private lastEnterbackgroundTime = 0;

  constructor(private readonly connection: KeptConnection) {
    core.message.keepOn(Events.Event_EnterBackground, this.onEnterBackground, this);
    core.message.keepOn(Events.Event_EnterForeground, this.onEnterForeground, this);
    core.message.keepOn(Events.Event_NetworkChanged, this.onNetworkChange, this);
  }

  /** Once a logic step while connected. The rhythm goes on across reconnections. */
  beat(): void {
    const now = TaskTime.now.getTime();
    this.lastHeartbeatTime ??= now;
    if (now - this.lastHeartbeatTime < HEARTBEAT_INTERVAL) return;
    this.lastHeartbeatTime = now;
    this.connection.sendHeartbeat();
  }

  private onEnterBackground(): void {
    this.lastEnterbackgroundTime = platform().clock.now();
  }

  private onEnterForeground(): void {
    const isConnected = this.connection.isConnected();
    const sceneName = gcore.uiMgr.sceneName;
    core.log.tag('ConnectManager', ' onEnterForeground:isConnected{} sceneName:{}', isConnected, sceneName);
    if (!isConnected && sceneName !== GameScene.Main) return;
    const pausedAt = this.lastEnterbackgroundTime;
    this.lastEnterbackgroundTime = 0;
    if (!isConnected) this.connection.close(true);
    else if (pausedAt > 0) this.checkAfterPause(platform().clock.now() - pausedAt);
  }

  private checkAfterPause(pause: number): void {
    if (pause <= MAX_PAUSE) return this.connection.checkNetwork();
    core.log.tag('cmgr', '超过最大暂停时间，关闭连接');
    this.connection.close(true);
  }

  private onNetworkChange(): void {
    this.connection.checkNetwork();
  }
}
