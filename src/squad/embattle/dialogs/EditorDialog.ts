import { BaseNode } from '../../../core/view/BaseNode';
import { setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { GameModule } from '../../../names/GameModule';

/** A dialog of the line-up editor. It is loaded when it is first shown, and kept until its owner ends. */
export abstract class EditorDialog extends BaseNode {
  protected ui?: Node;
  protected readonly closers: readonly string[] = ['sprite_mask', 'btn_close'];
  private isDestroyed = false;

  /** @param cellPath the prefab of its list's cells, where it has one */
  constructor(
    private readonly prefabPath: string,
    private readonly cellPath?: string,
  ) {
    super(prefabPath);
  }

  close(): void {
    setShown(this.ui, false);
  }

  override onDestroy(): void {
    this.isDestroyed = true;
    this.ui?.destroy();
  }

  /** Runs once, and puts the node where it belongs. */
  protected abstract init(ui: Node, cell?: Prefab): void;

  /** Shows it over its neighbours and lets `fill` write on it. */
  protected present(fill: (ui: Node, isFirst: boolean) => void): void {
    this.load((ui, isFirst) => {
      ui.active = true;
      ui.siblingIndex = Number.MAX_SAFE_INTEGER;
      fill(ui, isFirst);
    });
  }

  private load(done: (ui: Node, isFirst: boolean) => void): void {
    const build = (cell?: Prefab) =>
      this.loadPrefab(this.prefabPath, GameModule.Embattle, prefab => {
        if (this.isDestroyed) return;
        if (this.ui) return done(this.ui, false);
        const ui = prefab.instantiate();
        this.ui = ui;
        for (const closer of this.closers) this.onClick(ui.find(closer), this.close);
        this.init(ui, cell);
        done(ui, true);
      });
    if (this.isDestroyed) return;
    if (this.cellPath) this.loadPrefab(this.cellPath, GameModule.Embattle, build);
    else build();
  }
}
