import { core } from '../../core/core';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';

/** A part of a view with a prefab of its own, in the view's module. It is built when first needed, and then only hidden. */
export abstract class SubView<Root extends BaseView = BaseView> {
  /** There from `build` on. */
  protected ui!: Node;

  constructor(
    protected readonly root: Root,
    private readonly prefab: string,
  ) {}

  /** Calls back when the part stands; never once its view has closed. */
  init(onReady: () => void): void {
    if (this.ui) return onReady();
    this.root.loadPrefab(this.prefab, this.root.module, prefab => {
      if (!this.ui) {
        this.ui = prefab.instantiate();
        this.ui.active = false;
        this.build();
      }
      onReady();
    });
  }

  hide(): void {
    setShown(this.ui, false);
  }

  destroy(): void {
    this.hide();
    core.message.offOwner(this);
    this.ui?.destroy();
  }

  /** Puts `ui` in its place, and binds its buttons. */
  protected abstract build(): void;

  protected onClick(path: string, handler: () => void): void {
    this.root.onClickNode(this.ui.find(path), handler);
  }

  protected setLabel(path: string, text: string | number): void {
    setLabel(this.ui.find(path), text);
  }

  protected setShown(path: string, isShown: boolean): void {
    this.root.setShown(this.ui.find(path), isShown);
  }

  /** A picture of the view's module, or of another one. */
  protected setPicture(path: string, picture: string, module = this.root.module): void {
    this.root.setSpriteNode(this.ui.find(path), `${picture}/spriteFrame`, module, false);
  }
}
