import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { StorageManager } from '../../core/storage/StorageManager';
import type { TopNavModule } from '../../names/TopNavModule';
import { Network } from '../../net/Network';
import { TestClient } from '../../net/testing/TestClient';
import { GameManager } from '../GameManager';
import { modelSlots } from '../modelSlots';
import type { PlayerInfo } from '../records/PlayerInfo';
import { SoloConfig } from '../solo/SoloConfig';
import { User } from '../User';

/** A logged-in player whose server is played by the test, and whose screens only take notes. */
export class TestGame extends TestClient {
  readonly events: [name: string, arg: unknown][] = [];
  readonly popups: { type: number; args: unknown[]; open(): void }[] = [];
  readonly views: [prefab: string, ...args: unknown[]][] = [];
  readonly sounds: string[] = [];
  tab?: TopNavModule;
  panels = 0;

  constructor(record: Partial<PlayerInfo> = {}, mainTask = 5001) {
    super();
    Object.assign(gcore.config, { isSoloMode: false, ipUrl: 'http://ip/' });
    core.storage = new StorageManager(false);
    core.audioMgr = new Proxy({}, { get: (_, name) => () => this.sounds.push(String(name)) }) as typeof core.audioMgr;
    core.native = { setNativeCallbackListener: () => {} } as unknown as typeof core.native;
    const dispatch = core.message.dispatchEvent.bind(core.message);
    core.message.dispatchEvent = (name, arg) => {
      this.events.push([name, arg]);
      dispatch(name, arg);
    };
    modelSlots.popups = {
      addPopup: (type, _weight, open, args = []) => this.popups.push({ type, args, open: () => open(...args) }),
    };
    modelSlots.guides = { clear: () => {}, isMainGuideFinished: () => true, isBranchGuideRunning: () => false };
    Object.assign(Network, { instance: Object.assign(new Network(), { connMgr: this.manager }) });
    Object.assign(User, { instance: undefined });
    GameManager.Instance.init();
    this.connect();
    this.login(record, mainTask);
  }

  get topNav() {
    return this.tab === undefined ? undefined : { getCurrModule: () => this.tab };
  }

  login(record: Partial<PlayerInfo> = {}, mainTask = 5001): void {
    User.Instance.handleData({ ...SoloConfig.getPlayerInfo(), playerId: 'me', ...record });
    User.Instance.setTaskData(taskData(mainTask));
    this.events.length = 0;
  }

  push(command: string, data: object): void {
    this.socket.reply(0, command, { state: 1, data });
    this.run();
  }

  /** What the events of a name have carried, oldest first. */
  heard(name: string): unknown[] {
    return this.events.filter(([event]) => event === name).map(([, arg]) => arg);
  }

  stackIsEmpty(): boolean {
    return this.panels === 0;
  }

  openUI(prefab: string, _module: string, _callback: unknown, ...args: unknown[]): void {
    this.views.push([prefab, ...args]);
  }

  clearPanelStackAndCloseCurrPanel(): void {}

  closeAllDialog(): void {}
}

export const taskData = (id: number, state = 0) => {
  const task = SoloConfig.getTaskInfo(SoloConfig.firstTask)!.taskList[0];
  return { taskList: [{ ...task, id, state }] };
};
