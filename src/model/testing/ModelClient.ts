import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { StorageManager } from '../../core/storage/StorageManager';
import { popMgr } from '../../core/view/popup/popMgr';
import type { TopNavModule } from '../../names/screens/TopNavModule';
import { Network } from '../../net/Network';
import { TestClient } from '../../net/testing/TestClient';
import { GameManager } from '../GameManager';
import { branchGuide, mainGuide } from '../guides';
import { modelSlots } from '../modelSlots';
import { User } from '../User';

/** A client up to the player model. The screens above it only take notes. */
export class ModelClient extends TestClient {
  readonly events: [name: string, arg: unknown][] = [];
  readonly popups: { type: number; args: unknown[]; open(): void }[] = [];
  readonly views: [prefab: string, ...args: unknown[]][] = [];
  readonly sounds: string[] = [];
  tab?: TopNavModule;

  constructor(...options: ConstructorParameters<typeof TestClient>) {
    super(...options);
    Object.assign(gcore.config, { isSoloMode: false, ipUrl: 'http://ip/' });
    core.storage = new StorageManager(false);
    core.audioMgr = new Proxy({}, { get: (_, name) => () => this.sounds.push(String(name)) }) as typeof core.audioMgr;
    core.native = { setNativeCallbackListener: () => {} } as unknown as typeof core.native;
    this.noteEvents();
    Object.assign(popMgr, { instance: { addPopup: this.notePopup } });
    modelSlots.guides = {
      init: () => {},
      clear: () => {},
      main: { ...mainGuide, finish: () => true },
      branch: { ...branchGuide, isGuiding: () => false },
    };
    const network = new Network();
    this.manager = network.connMgr;
    Object.assign(Network, { instance: network });
    Object.assign(User, { instance: undefined });
    GameManager.Instance.init();
  }

  get topNav() {
    return this.tab === undefined ? undefined : { getCurrModule: () => this.tab };
  }

  /** What the events of a name have carried, oldest first. */
  heard(name: string): unknown[] {
    return this.events.filter(([event]) => event === name).map(([, arg]) => arg);
  }

  stackIsEmpty(): boolean {
    return true;
  }

  openUI(prefab: string, _module: string, _callback: unknown, ...args: unknown[]): void {
    this.views.push([prefab, ...args]);
  }

  clearPanelStackAndCloseCurrPanel(): void {}

  closeAllDialog(): void {}

  private readonly notePopup: popMgr['addPopup'] = (type, _weight, open, args = []) => {
    this.popups.push({ type, args, open: () => open(...args) });
  };

  private noteEvents(): void {
    const dispatch = core.message.dispatchEvent.bind(core.message);
    core.message.dispatchEvent = (name, arg) => {
      this.events.push([name, arg]);
      dispatch(name, arg);
    };
  }
}
