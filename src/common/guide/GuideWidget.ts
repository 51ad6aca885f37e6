import { core } from '../../core/core';
import { TaskTime } from '../../core/scheduler/TaskTime';
import { BaseNode } from '../../core/view/BaseNode';
import { LayerName } from '../../core/view/Layer';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';

/** Seconds in which a tap can't mean what has just come: it is the second of two quick ones on what was there before. */
const UNSEEN = 0.25;

/**
 * One node that rests hidden on the guide layer. What is to be shown before it has loaded shows then, and a node that has gone
 * with the screen that it was lent to is made anew.
 */
export abstract class GuideWidget extends BaseNode {
  private made?: Node;
  private wanted?: (ui: Node) => void;
  /** The logic step in which it came to show what it shows. */
  private cameAt = 0;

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
    const come = (ui: Node) => {
      this.noteComing();
      show(ui);
    };
    if (this.ui) return come(this.ui);
    this.wanted = come;
    this.init();
  }

  /** What shows now can't have been seen yet. */
  protected noteComing(): void {
    this.cameAt = TaskTime.logicFrameNum;
  }

  /** For a tap anywhere: closes what shows, once it can have been seen. */
  protected tapAway(): void {
    const seconds = (TaskTime.logicFrameNum - this.cameAt) * core.scheduler.logicInterval;
    if (seconds < UNSEEN) return;
    this.close();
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
