import { core } from '../../core/core';
import { MessageManager } from '../../core/events/MessageManager';
import { gcore } from '../../core/gcore';
import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import { TaskScheduler } from '../../core/scheduler/TaskScheduler';
import { setPlatform } from '../../engine/platform/current';
import { type HeadlessOptions, HeadlessPlatform } from '../../engine/platform/HeadlessPlatform';
import { VirtualClock } from '../../engine/platform/VirtualClock';
import { ServerType } from '../../names/ServerType';
import { accountSlot } from '../accountSlot';
import { ConnectManager } from '../connection/ConnectManager';
import type { ModalEntry } from '../connection/RequestInfo';
import { FakeSocket } from './FakeSocket';

const STEP = 1 / 30;

/** A connection with nothing around it but a clock, a scheduler and a view manager that takes notes. */
export class TestClient {
  readonly sockets: FakeSocket[] = [];
  readonly toasts: string[] = [];
  readonly scenes: string[] = [];
  modal: ModalEntry[] = [];
  accountsDropped = 0;
  private own?: ConnectManager;

  constructor(
    public sceneName = 'Main',
    host: Pick<HeadlessOptions, 'http' | 'openSocket'> = {},
    private readonly clock = new VirtualClock(),
  ) {
    Logger.LogLevel = LogLevel.Fatal;
    setPlatform(new HeadlessPlatform({ clock, openSocket: url => this.openSocket(url), ...host }));
    core.log = Logger;
    core.message = new MessageManager();
    core.scheduler = new TaskScheduler();
    gcore.config = { compress: false } as typeof gcore.config;
    gcore.uiMgr = this as unknown as typeof gcore.uiMgr;
    accountSlot.changeAccount = () => this.accountsDropped++;
  }

  /** The connection under test: one of its own, unless a test sets another. */
  get manager(): ConnectManager {
    this.own ??= new ConnectManager();
    return this.own;
  }

  set manager(value: ConnectManager) {
    this.own = value;
  }

  get socket(): FakeSocket {
    return this.sockets[this.sockets.length - 1];
  }

  /** Moves the clock and runs the frames of that time. */
  run(seconds = STEP): void {
    for (let left = seconds; left > 1e-9; left -= STEP) {
      this.clock.advance(STEP * 1000);
      core.scheduler.update(STEP);
    }
  }

  /** Opens a socket and lets its server agree. */
  connect(): void {
    const { manager } = this;
    manager.setServerInfo(ServerType.GameServer, { serverId: 1, serverType: 10 });
    manager.setServerInfo(ServerType.Gateway, { serverId: 2, serverType: 20 });
    manager.setSessionId('s1');
    manager.open('ws://game');
    this.run(0.1);
    this.socket.open();
  }

  toast(text: string): void {
    this.toasts.push(text);
  }

  changePrefabScene(scene: string): void {
    this.sceneName = scene;
    this.scenes.push(scene);
  }

  openModal(entry: ModalEntry): void {
    this.modal.push(entry);
  }

  closeModal(requestId: number): void {
    const at = this.modal.findIndex(entry => entry.requestId === requestId);
    if (at >= 0) this.modal.splice(at, 1);
  }

  resetModal(): void {
    const entries = this.modal;
    this.modal = [];
    this.manager.setRequestTimeout(entries);
  }

  private openSocket(url: string): FakeSocket {
    const socket = new FakeSocket(url);
    this.sockets.push(socket);
    return socket;
  }
}
