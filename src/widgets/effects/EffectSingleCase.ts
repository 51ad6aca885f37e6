import { core } from '../../core/core';
import { ViewUtil } from '../../core/util/ViewUtil';
import type { PointData } from '../../engine/pixi';
import type { Node } from '../../engine/scene/Node';
import { EffectEvent } from './EffectEvent';
import { EffectFinishedRelease } from './EffectFinishedRelease';
import { setEffectSpeed } from './playback';

export interface EffectOptions {
  pos?: PointData;
  /** A new node comes back by itself when it has played. */
  isPlayFinishedRelease?: boolean;
}

/** Keeps the nodes of effects that are over, by the path of their prefab, and hands them out again. */
export class EffectSingleCase {
  private static shared?: EffectSingleCase;

  private readonly effects = new Map<string, Node[]>();
  private readonly effects_use = new Set<Node>();
  /** The bundles of the prefabs that were loaded here, by path. */
  private readonly res = new Map<string, string>();
  /** From which prefab a node was made. */
  private readonly paths = new WeakMap<Node, string>();
  private _speed = 1;

  static get instance(): EffectSingleCase {
    EffectSingleCase.shared ??= new EffectSingleCase();
    return EffectSingleCase.shared;
  }

  private constructor() {
    core.message.keepOn(EffectEvent.Put, (_event, effect: Node) => this.put(effect), this);
  }

  get speed(): number {
    return this._speed;
  }

  /** Also of the effects that are shown now. */
  set speed(value: number) {
    this._speed = value;
    for (const effect of this.effects_use) setEffectSpeed(effect, value);
  }

  /** Gives null when the prefab can't be loaded. */
  loadAndShow(path: string, bundle: string, parent?: Node | null, options?: EffectOptions): Promise<Node | null> {
    if (this.effects.has(path)) return Promise.resolve(this.show(path, bundle, parent, options));
    return new Promise(resolve =>
      core.loader.load({
        path,
        bundle,
        type: 'prefab',
        onComplete: prefab => {
          if (prefab) this.res.set(path, bundle);
          resolve(prefab && this.show(path, bundle, parent, options));
        },
      }),
    );
  }

  /** The prefab must be loaded. */
  show(path: string, bundle: string, parent?: Node | null, options: EffectOptions = {}): Node {
    const idle = this.effects.get(path) ?? [];
    this.effects.set(path, idle);
    const effect = idle.pop() ?? this.make(path, bundle, options);
    setEffectSpeed(effect, this._speed);
    if (options.pos) effect.position = options.pos;
    if (parent) effect.parent = parent;
    this.effects_use.add(effect);
    return effect;
  }

  /** Nodes that were not made here are left alone. One whose path was cleared while it played ends. */
  put(effect: Node): void {
    if (!this.effects_use.delete(effect)) return;
    const idle = this.effects.get(this.paths.get(effect)!);
    if (!idle) return effect.destroy();
    effect.parent = null;
    idle.push(effect);
  }

  /** Ends the idle nodes of one path, or of all. */
  clear(path?: string): void {
    for (const each of path === undefined ? [...this.effects.keys()] : [path]) {
      for (const effect of this.effects.get(each)?.splice(0) ?? []) effect.destroy();
      if (path === undefined) this.effects.delete(each);
    }
  }

  /** Also lets go of the prefabs, which are loaded anew when they are wanted again. */
  release(path?: string, bundle?: string): void {
    this.clear(path);
    for (const each of path === undefined ? [...this.res.keys()] : [path]) {
      const from = bundle ?? this.res.get(each);
      if (from) core.loader.release(each, from, 'prefab');
      this.effects.delete(each);
      this.res.delete(each);
    }
  }

  private make(path: string, bundle: string, options: EffectOptions): Node {
    const effect = ViewUtil.createPrefabNode(path, bundle);
    this.paths.set(effect, path);
    effect.once('destroyed', () => this.forget(path, effect));
    if (options.isPlayFinishedRelease) effect.getOrAdd(EffectFinishedRelease);
    return effect;
  }

  /** A scene may end with effects in it. */
  private forget(path: string, effect: Node): void {
    this.effects_use.delete(effect);
    const idle = this.effects.get(path);
    const at = idle?.indexOf(effect) ?? -1;
    if (at >= 0) idle!.splice(at, 1);
  }
}
