import { core } from '../../core/core';
import { BaseNode } from '../../core/view/BaseNode';
import type { Tween } from '../../engine/motion/tween/Tween';
import type { PointData } from '../../engine/pixi';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { sortByIndex, sortZ } from './stacking';
import type { WalkCamera } from './WalkCamera';
import { WalkLayer } from './WalkLayer';

/** Seconds in which additions to the buildings' layer become one sorting. */
const SORT_DELAY = 0.2;

/** What a field moves on: figures, and whatever else lives in it. */
export interface Actor {
  /** At every logic step. */
  update?(dt: number): void;
  /** Once a frame, before the logic steps. */
  lateUpdate?(dt: number): void;
}

/**
 * A world that is walked: a canvas with a camera and five layers. It drives its actors, keeps them in the order of their
 * depth, and stands still while its camera is hidden. Its loads, tweens, delays and listeners end with it.
 */
export abstract class WalkField extends BaseNode {
  /** The canvas; there once the field has put it into the scene. */
  ui!: Node;
  isDestroyed = false;
  protected readonly depthLayers: string[] = [WalkLayer.mid_mid];
  private readonly tasks = new Set<number>();
  private sortTaskId?: number;

  /** In the order in which they move. */
  protected abstract actors(): Iterable<Actor>;

  layer(path: string): Node {
    return this.ui.find(path)!;
  }

  addChild(node: Node, layer: string): void {
    if (this.isDestroyed) return node.destroy();
    this.layer(layer).addChild(node);
    if (layer === WalkLayer.mid_back) this.restack();
  }

  /** Stacks the buildings anew in a moment. */
  restack(): void {
    this.cancel(this.sortTaskId);
    this.sortTaskId = this.delay(() => sortByIndex(this.layer(WalkLayer.mid_back)), SORT_DELAY);
  }

  /** Puts a new instance on a layer. */
  place(prefab: Prefab, layer: string, { x, y }: PointData = { x: 0, y: 0 }): Node {
    const node = prefab.instantiate();
    node.setPosition(x, y);
    this.addChild(node, layer);
    return node;
  }

  /** Starts a tween, and destroys a node at its end. */
  discardAfter(motion: Tween, node: Node): void {
    this.addTween(motion.call(() => node.destroy()).start());
  }

  /** Loads a prefab of the town's module and places it; at once when it has been loaded before. */
  spawn(path: string, layer: string, at?: PointData, done?: (node: Node) => void): void {
    this.loadPrefab(path, GameModule.Main, prefab => {
      const node = this.place(prefab, layer, at);
      done?.(node);
    });
  }

  override loadPrefab(path: string, module: string, callback: (prefab: Prefab) => void): void {
    if (!this.isDestroyed) super.loadPrefab(path, module, callback);
  }

  /** Calls back after so many seconds, unless the field has gone by then. Gives the number for `cancel`. */
  delay(callback: () => void, seconds: number): number {
    const id = core.scheduler.delayTask(() => {
      this.tasks.delete(id);
      if (!this.isDestroyed) callback();
    }, seconds);
    this.tasks.add(id);
    return id;
  }

  cancel(id: number | undefined): void {
    if (id !== undefined && this.tasks.delete(id)) core.scheduler.removeTask(id);
  }

  /** A callback that does nothing once the field has gone: for replies. */
  whileThere<T extends unknown[]>(callback: (...args: T) => void): (...args: T) => void {
    return (...args) => {
      if (!this.isDestroyed) callback(...args);
    };
  }

  override destroy(): void {
    if (this.isDestroyed) return;
    this.isDestroyed = true;
    for (const id of this.tasks) core.scheduler.removeTask(id);
    super.destroy();
  }

  /** Sets the field going, once all its parts are ready. */
  protected run(camera: WalkCamera): void {
    const { scheduler } = core;
    const whileSeen = (task: (dt: number) => void) => (dt: number) => {
      if (!camera.isHide()) task(dt);
    };
    this.tasks.add(scheduler.renderUpdateTask(whileSeen(dt => this.lateUpdate(dt))));
    this.tasks.add(scheduler.frameTask(whileSeen(dt => this.logicUpdate(dt))));
    this.tasks.add(scheduler.lateUpdateTask(whileSeen(dt => camera.update(dt))));
  }

  private lateUpdate(dt: number): void {
    for (const actor of this.actors()) actor.lateUpdate?.(dt);
  }

  private logicUpdate(dt: number): void {
    for (const actor of this.actors()) actor.update?.(dt);
    for (const path of this.depthLayers) sortZ(this.layer(path));
  }
}
