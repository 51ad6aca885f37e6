import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { setShown } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import type { SocializeCtrl } from './SocializeCtrl';
import type { SocializeScreen } from './SocializeScreen';

/** What the social dialog offers to its pages. */
export interface SocializeHost extends SocializeScreen {
  readonly ctrl: SocializeCtrl;
}

/** A tab of the social dialog, or a window over it. It is built when it is first wanted, and then only shown and hidden. */
export abstract class SocializePage<Args extends unknown[] = []> {
  protected host!: SocializeHost;
  protected node!: Node;
  /** Its layout, then the templates that `build` is given. */
  protected abstract readonly prefabs: string[];
  /** The dialog's child that holds it; a window has none. */
  protected readonly holder?: string = 'window';
  private state: 'new' | 'loading' | 'built' = 'new';
  /** How it is to open once it is built. */
  private wanted?: Args;

  get hasInit(): boolean {
    return this.state === 'built';
  }

  /** Only loads. */
  preload(host: SocializeHost): void {
    host.loadPrefabs(this.prefabs, GameModule.Socialize, () => {});
  }

  init(host: SocializeHost, onReady: () => void): void {
    this.host = host;
    this.state = 'loading';
    host.loadPrefabs(this.prefabs, GameModule.Socialize, (layout, ...templates) => {
      this.node = layout.instantiate();
      this.node.active = false;
      host.addChild(this.holder, this.node);
      this.build(...templates);
      this.state = 'built';
      onReady();
    });
  }

  /** Opens it, now or when it is built, unless it is closed by then. */
  openIn(host: SocializeHost, ...args: Args): void {
    if (this.hasInit) return this.open(...args);
    this.wanted = args;
    if (this.state === 'new') this.init(host, () => this.wanted && this.open(...this.wanted));
  }

  open(...args: Args): void {
    this.node.active = true;
    this.onOpen(...args);
  }

  close(): void {
    this.wanted = undefined;
    if (this.hasInit) this.node.active = false;
  }

  /** Its nodes go with the dialog. */
  destroy(): void {
    core.message.offOwner(this);
  }

  protected abstract build(...templates: Prefab[]): void;

  protected onOpen(..._args: Args): void {}

  /** One that the layout lacks is logged, and the rest of the page goes on. */
  protected part(path: string): Node {
    const node = this.node.find(path);
    if (!node) Logger.error('{} has no node {}', this.node.name, path);
    return node!;
  }

  protected setShown(path: string, isShown: boolean): void {
    setShown(this.part(path), isShown);
  }

  protected onTap(path: string, handler: () => void): void {
    this.host.onClickNode(this.part(path), () => handler.call(this));
  }
}

/** A page that lies over the panel. Its mask and its close button hide it. */
export abstract class SocializeWindow<Args extends unknown[] = []> extends SocializePage<Args> {
  protected override readonly holder = undefined;

  override init(host: SocializeHost, onReady: () => void): void {
    super.init(host, () => {
      for (const path of ['sprite_mask', 'window/btn_close']) this.onTap(path, this.close);
      onReady();
    });
  }
}
