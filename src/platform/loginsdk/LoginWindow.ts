import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import { loadEntries } from '../../core/view/loadEntries';
import { getPrefabBundleName } from '../../core/view/manager/bundleNames';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

/** A window over the login scene. It is loaded when it is first needed, then kept, and hidden when it is closed. */
export abstract class LoginWindow {
  protected ui?: Node;
  private isOpen = false;

  constructor(
    protected readonly root: BaseView,
    /** Name of the scene's node for it. */
    private readonly holder: string,
    private readonly prefab: string,
    /** What the cells of its tables are made from. */
    private readonly cells: string[] = [],
  ) {}

  close(): void {
    this.isOpen = false;
    if (this.ui) this.ui.active = false;
  }

  /** Shows it with the present data, as soon as it is there. */
  protected show(): void {
    this.isOpen = true;
    if (this.ui) return this.appear(this.ui);
    const entries = [this.prefab, ...this.cells].map(path => ({
      name: path,
      path,
      type: 'prefab' as const,
      bundle: getPrefabBundleName(GameModule.LoginSdk),
    }));
    loadEntries(this.root, entries, loaded => {
      if (!loaded) return gcore.uiMgr.toast('加载失败，请检查网络');
      const [window, ...cells] = entries.map(({ name }) => loaded[name] as Prefab);
      // Asked for twice, it comes twice.
      this.ui ??= this.place(window, cells);
      if (this.isOpen) this.appear(this.ui);
    });
  }

  /** Finds its parts, once. */
  protected abstract init(ui: Node, cells: Prefab[]): void;

  protected abstract update(): void;

  private place(prefab: Prefab, cells: Prefab[]): Node {
    const ui = prefab.instantiate();
    ui.active = false;
    this.root.getNode(this.holder)?.addChild(ui);
    for (const path of ['sprite_mask', 'window/btn_close']) this.root.onClickNode(ui.find(path), () => this.close());
    this.init(ui, cells);
    return ui;
  }

  private appear(ui: Node): void {
    ui.active = true;
    this.update();
  }
}
