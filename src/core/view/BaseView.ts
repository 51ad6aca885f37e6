import type { Picture } from '../../engine/assets/Picture';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Tween } from '../../engine/motion/tween/Tween';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { ResLoader } from '../assets/ResLoader';
import { core } from '../core';
import { Logger } from '../log/Logger';
import { toError } from '../log/stackText';
import type { BaseSubView } from './BaseSubView';
import { countDown } from './countDown';
import type { LayerName } from './Layer';
import { type LoadEntry, loadEntries } from './loadEntries';
import { TweenContainer } from './TweenContainer';
import type { ArgsOf } from './Views';
import { type Target, ViewWidgets, withTarget } from './ViewWidgets';
import { setText } from './widgets';

/** What becomes of a closed view. */
export enum CloseType {
  /** It is destroyed, and its prefab is let go. */
  Destroy = 1,
  /** It is hidden. Unless it is a singleton it is then destroyed, and its prefab stays at hand. */
  Hidden = 2,
}

/**
 * Stands on the root node of every screen, panel, dialog and popup. The view manager makes the node, inactive and
 * without parent, and calls `create`; in `onCreate` the view fills itself in and goes to a layer. It ends by `close` or
 * with its scene, and `onClose` runs once either way. Loads, tweens, timers and listeners that it started end with it.
 */
export class BaseView extends ViewWidgets {
  /** Both are set by prefabs. */
  closeType: CloseType = CloseType.Hidden;
  /** A closed hidden view is kept for its owner to show again. */
  singleton = false;

  /** What the opener passed. */
  args: unknown[] = [];
  prefabPath = '';
  module = '';
  /** What `load` has brought, by the names of its entries. */
  loadResTable: Record<string, unknown> = {};
  resLoader!: ResLoader;
  tweenContainer!: TweenContainer;
  /** The view is closed: what arrives now comes too late. */
  markClose = false;
  /** A task that waits for days would keep the whole view in memory. */
  readonly #waitingTasks = new Set<number>();

  get viewName(): string {
    return this.registeredName;
  }

  create(...args: unknown[]): void {
    Logger.info('view#{}#{}', this.viewName, 'create');
    this.args = args;
    this.markClose = false;
    // A kept view that is created anew still shows pictures of its first loader.
    this.resLoader ??= new ResLoader(this.viewName);
    this.tweenContainer = new TweenContainer(this.viewName);
    this.onCreate();
  }

  onCreate(): void {}

  /** Forced, even a singleton is destroyed. Closing twice is harmless. */
  close(force = false): void {
    if (this.markClose) return;
    Logger.info('view#{}#{}', this.viewName, 'close');
    this.#end('close view error. viewName:{}');
    if (!force && this.closeType === CloseType.Hidden) {
      this.node.active = false;
      if (this.singleton) return;
    }
    core.uiMgr.release(this);
  }

  onClose(): void {}

  override onDestroy(): void {
    if (!this.markClose) this.#end('close view {} error');
    Logger.info('view#{}#{}', this.viewName, 'destroy');
    this.loadResTable = {};
    core.message.offOwner(this);
    for (const id of this.#waitingTasks) core.scheduler.removeTask(id);
    this.resLoader?.destroy();
  }

  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }

  /** With `block`, nothing below the layer can be touched any more. A closed view that was kept is open again. */
  showToLayer(layer: LayerName, block = false): void {
    this.markClose = !this.node.isValid;
    this.node.active = true;
    core.uiMgr.addNodeToLayer(this.node, layer, block);
  }

  // --- Assets ---

  /** Loads all entries at the same time, then calls `onLoadDone`. */
  load(entries: LoadEntry[]): void {
    loadEntries(this, entries, loaded => {
      if (!this.node.isValid) return;
      Object.assign(this.loadResTable, loaded);
      this.onLoadDone(loaded !== null);
    });
  }

  /** `ok` is false when an entry could not be loaded; nothing is then in `loadResTable`. */
  onLoadDone(_ok: boolean): void {
    Logger.info('loadResTable: {}', Object.keys(this.loadResTable));
  }

  setSpriteFrame(
    sprite: Sprite | undefined,
    path: string,
    module: string,
    hideWhileLoading = true,
    done?: () => void,
  ): void {
    this.resLoader.setSpriteFrame(path, sprite, module, hideWhileLoading, done, this.node);
  }

  setSpriteNode(target: Target, path: string, module: string, hideWhileLoading = true, done?: () => void): void {
    withTarget(this, target, node => this.setSpriteFrame(node?.get(Sprite), path, module, hideWhileLoading, done));
  }

  setSpriteFrameByPath(childPath: string, spritePath: string, module: string, from?: Node): void {
    this.setSpriteFrame(this.findComponent(childPath, Sprite, from), spritePath, module);
  }

  /** Skipped when the view is closed by then. Each of several requests is answered. */
  loadSpriteFrame(path: string, module: string, callback: (picture: Picture) => void): void {
    this.resLoader.loadTex2D(path, module, this.whileOpen(callback), this.node);
  }

  /** Skipped when the view is closed by then. */
  loadPrefab(path: string, module: string, callback: (prefab: Prefab) => void): void {
    this.resLoader.loadPrefab(path, module, this.whileOpen(callback), this.node);
  }

  /** Loads all at the same time. Skipped when one can't be had, or when the view is closed by then. */
  loadPrefabs(paths: string[], module: string, callback: (...prefabs: Prefab[]) => void): void {
    const loaded: Prefab[] = [];
    let missing = paths.length;
    for (const [i, path] of paths.entries())
      this.loadPrefab(path, module, prefab => {
        loaded[i] = prefab;
        if (--missing === 0) callback(...loaded);
      });
  }

  // --- Sub views ---

  /** Gives the new view's node, or null when it could not be opened or this view is gone by then. */
  async openSubView<Path extends string, Module extends string>(
    prefabPath: Path,
    module: Module,
    ...args: ArgsOf<Module, Path>
  ): Promise<Node | null> {
    return this.openSubViewWithCallback(prefabPath, module, undefined, ...args);
  }

  async openSubViewWithCallback<Path extends string, Module extends string>(
    prefabPath: Path,
    module: Module,
    done?: (node: Node) => void,
    ...args: ArgsOf<Module, Path>
  ): Promise<Node | null> {
    const adopt = (node: Node) => {
      if (!this.node.isValid) return node.destroy();
      node.active = true;
      (node.get(BaseView) as BaseSubView).setParent(this);
      node.parent = this.node;
      done?.(node);
    };
    const node = await core.uiMgr.openUI(prefabPath, module, adopt, ...args);
    return node?.isValid ? node : null;
  }

  onSubViewClose(_subView: BaseSubView): void {}

  // --- Movement and time ---

  /** The tween stops with the view. Gives its number. */
  addTween(tween: Tween): number {
    return this.tweenContainer.addTween(tween);
  }

  /** On the next frame, unless the view is closed by then. */
  addOnceTask(fn: () => void): void {
    this.scheduleOnce(this.whileOpen(fn));
  }

  /** After `seconds`, unless the view is closed by then. Gives the scheduler's task id. */
  delayTask(fn: () => void, seconds: number): number {
    const id = core.scheduler.delayTask(() => {
      this.#waitingTasks.delete(id);
      this.whileOpen(fn)();
    }, seconds);
    this.#waitingTasks.add(id);
    return id;
  }

  /** Writes on a label or rich text, now and every second, a time that runs out; see `countDown`. */
  countDown(target: Target, ms: number, textOf: (left: number) => string, onEnd: () => void = () => {}): void {
    withTarget(this, target, node => {
      if (node) countDown(node, ms, left => setText(node, textOf(left)), this.whileOpen(onEnd));
    });
  }

  /** A callback that does nothing once the view is closed: for replies that open or load something. */
  whileOpen<T extends unknown[]>(fn: (...args: T) => void): (...args: T) => void {
    return (...args) => {
      if (!this.markClose) fn.apply(this, args);
    };
  }

  #end(errorLine: string): void {
    this.markClose = true;
    try {
      this.onClose();
    } catch (error) {
      Logger.error(toError(error), errorLine, this.viewName);
    }
    this.tweenContainer?.destroy();
  }
}
