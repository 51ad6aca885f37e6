import type { BattleEngine } from '../BattleEngine';

/** The life of every panel of a match. */
export interface Panel {
  /** Loads and builds it, and calls back once it can be shown. */
  init(battle: BattleEngine, onReady: () => void): void;
  destroy(): void;
}

/** A panel that is made when it is first needed. What is asked of it while it loads is done, in order, once it is there. */
export class LazyPanel<T extends Panel> {
  /** Absent until it can be shown. */
  ready?: T;
  private made?: T;
  private waiting: ((panel: T) => void)[] = [];

  constructor(
    private readonly battle: () => BattleEngine,
    private readonly type: new () => T,
  ) {}

  use(act: (panel: T) => void = () => {}): void {
    if (this.ready) return act(this.ready);
    this.waiting.push(act);
    if (this.made) return;
    const panel = new this.type();
    this.made = panel;
    panel.init(this.battle(), () => {
      this.ready = panel;
      for (const waited of this.waiting.splice(0)) waited(panel);
    });
  }

  destroy(): void {
    this.waiting = [];
    this.made?.destroy();
  }
}
