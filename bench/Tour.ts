import { BaseView } from '../src/core/view/BaseView';
import { Component } from '../src/engine/scene/Component';
import { director } from '../src/engine/scene/Director';
import { Node } from '../src/engine/scene/Node';
import { GameModule } from '../src/names/GameModule';
import { pageHook } from '../src/start/pageHook';
import type { Entrance } from '../tests/explore/Explorer';
import { watchLog } from '../tests/explore/watchLog';
import type { Game } from '../tests/play/harness/Game';

/** Seconds on each screen, in which its replies come and its lists fill. */
const STAY = 1.5;
/** Their views are scenes, or need a running match. */
const NOT_BY_THEMSELVES: string[] = [GameModule.Login, GameModule.Main, GameModule.Battle];

const keyOf = ({ module, prefabPath }: BaseView) => `${module}:${prefabPath}`;
const isPartOfScreen = (arg: unknown) => arg instanceof Node || arg instanceof Component;

/** Notes all screens that open from now on, with what they are given, and can go through them again. */
export class Tour {
  private readonly stops = new Map<string, Required<Omit<Entrance, 'way'>>>();
  private readonly views: WeakRef<BaseView>[] = [];

  constructor(private readonly game: Game) {
    const standing = new Set(director.scene.getAllBelow(BaseView).map(keyOf));
    const note = (view: BaseView, args: unknown[]) => {
      const { module, prefabPath: path } = view;
      this.views.push(new WeakRef(view));
      if (!path || standing.has(keyOf(view)) || NOT_BY_THEMSELVES.includes(module) || args.some(isPartOfScreen)) return;
      if (!this.stops.has(keyOf(view))) this.stops.set(keyOf(view), { module, path, args: args.map(withoutEffect) });
    };
    const { create } = BaseView.prototype;
    BaseView.prototype.create = function (this: BaseView, ...args: unknown[]) {
      note(this, args);
      create.apply(this, args);
    };
  }

  get length(): number {
    return this.stops.size;
  }

  /** Opens and closes each screen. One that can't stand without the way that led to it is left out from then on. */
  async walk(): Promise<void> {
    for (const [key, { module, path, args }] of [...this.stops]) {
      const stop = watchLog(() => this.stops.delete(key));
      const opening = pageHook.open(path, module, ...args);
      await this.game.advance(STAY);
      if (!(await opening)) this.stops.delete(key);
      pageHook.closeAll();
      await this.game.advance(STAY);
      stop();
    }
  }

  /** Lets go of what the screens were given. */
  forget(): void {
    this.stops.clear();
  }

  /** The views that have ended and are still in memory. Collect the garbage first. */
  heldViews(): string[] {
    return this.views.flatMap(ref => ref.deref() ?? []).flatMap(view => (view.isValid ? [] : keyOf(view)));
  }
}

function withoutEffect(arg: unknown): unknown {
  return typeof arg === 'function' ? doNothing : arg;
}

function doNothing(): void {}
