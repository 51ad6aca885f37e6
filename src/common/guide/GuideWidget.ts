import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

/**
 * One node that rests hidden on the guide layer. What is to be shown before it has loaded shows then, and a node that has gone
 * with the screen that it was lent to is made anew.
 */
export abstract class GuideWidget extends BaseNode {
  private made?: Node;
  private wanted?: (ui: Node) => void;

  constructor(
    name: string,
    private readonly prefabPath: string,
  ) {
    super(name);
  }

  /** Nothing until it has loaded. */
  get ui(): Node | undefined {
    return this.made?.isValid ? this.made : undefined;
  }

  init(onReady?: () => void): void {
    this.loadPrefab(this.prefabPath, GameModule.Common, prefab => {
      const ui = this.ui ?? this.adopt(prefab.instantiate());
      const { wanted } = this;
      this.wanted = undefined;
      wanted?.(ui);
      onReady?.();
    });
  }

  /** Hides it and puts it back on the guide layer. What was still to show stays away. */
  close(): void {
    this.wanted = undefined;
    this.tweenContainer.stopAllTween();
    if (this.ui) this.rest(this.ui);
  }

  override onDestroy(): void {
    this.wanted = undefined;
    this.made?.destroy();
  }

  /** Runs once for each node that is made. */
  protected setUp(_ui: Node): void {}

  /** At once when the node is there. Of several calls before, the last one counts. */
  protected use(show: (ui: Node) => void): void {
    if (this.ui) return show(this.ui);
    this.wanted = show;
    this.init();
  }

  /** Shows the node below a parent, or else on the guide layer. */
  protected place(ui: Node, at: PointData, parent?: Node | null): void {
    ui.parent = parent ?? core.uiMgr.guideLayer ?? null;
    ui.position = at;
    ui.active = true;
  }

  private adopt(ui: Node): Node {
    this.made = ui;
    this.rest(ui);
    this.setUp(ui);
    return ui;
  }

  private rest(ui: Node): void {
    ui.active = false;
    this.setLayer(ui, LayerName.Guide);
  }
}
