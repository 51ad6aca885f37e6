import { gcore } from '../../core/gcore';
import type { BaseView } from '../../core/view/BaseView';
import type { Node } from '../../engine/scene/Node';

/** A `dialog` of the kit that is a node of another view: made when first opened, hidden when closed, gone with that view. */
export abstract class SubPanel<Data = void, Root extends BaseView = BaseView> {
  protected abstract readonly prefab: string;
  protected readonly grows: boolean = true;
  protected data!: Data;
  private ui?: Node;

  constructor(protected readonly root: Root) {}

  open(data: Data): void {
    const { root } = this;
    this.data = data;
    if (this.ui) return this.show(this.ui);
    root.loadPrefab(this.prefab, root.module, prefab => {
      if (this.ui) return;
      this.ui = root.node.addChild(prefab.instantiate());
      for (const path of ['mask', 'window/btn_close'])
        if (this.ui.find(path)) root.onClickNode(this.part(path), () => this.close());
      this.init();
      this.show(this.ui);
    });
  }

  /** Draws new data while it shows. */
  update(data: Data): void {
    this.data = data;
    if (this.ui?.active) this.draw(data);
  }

  close(): void {
    if (!this.ui?.active) return;
    this.ui.active = false;
  }

  protected init(): void {}

  protected abstract draw(data: Data): void;

  /** After the first drawing of each opening. */
  protected onShown(): void {}

  /** Of one of its parts, from the root view. */
  protected path(part: string): string {
    return `${this.ui!.name}/${part}`;
  }

  protected part(path: string): Node {
    return this.ui!.find(path)!;
  }

  private show(ui: Node): void {
    ui.active = true;
    if (this.grows) gcore.uiMgr.scaleWindowAnim(this.root, ui);
    this.draw(this.data);
    this.onShown();
  }
}
