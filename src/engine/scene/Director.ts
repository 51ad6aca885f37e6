import { guarded } from '../errors';
import { Node } from './Node';
import { running } from './running';
import { timers } from './timers';

/** The order of one frame. Parts of the engine join the phase that is theirs; components have `update` and `lateUpdate`. */
const PHASES = ['input', 'physics', 'update', 'tween', 'skeleton', 'lateUpdate', 'layout', 'draw'] as const;
export type Phase = (typeof PHASES)[number];

/** A stall is not caught up with: no frame counts for more than this many seconds. */
const LONGEST_FRAME = 0.2;

class SceneRoot extends Node {
  protected override get isSceneRoot(): boolean {
    return true;
  }

  constructor() {
    super('scene');
    this.refreshActivity();
  }
}

/** Owns the running scene and moves it on, frame by frame. Whoever has the clock calls `step`. */
export class Director {
  /** Everything that is seen or updated hangs below this node. It is never destroyed. */
  readonly scene: Node = new SceneRoot();
  paused = false;
  /** Whoever looks at single frames only switches this off, and calls `draw` for those. */
  drawsEveryFrame = true;

  private readonly phases = Object.fromEntries(PHASES.map(phase => [phase, []])) as unknown as Record<
    Phase,
    ((dt: number) => void)[]
  >;

  constructor() {
    this.onPhase('update', dt => timers.step(dt));
    this.onPhase('update', dt => running.update(dt));
    this.onPhase('lateUpdate', dt => running.lateUpdate(dt));
  }

  /** Joins a phase; parts of one phase run in the order in which they joined. Gives back the way out. */
  onPhase(phase: Phase, fn: (dt: number) => void): () => void {
    this.phases[phase].push(fn);
    return () => {
      this.phases[phase] = this.phases[phase].filter(other => other !== fn);
    };
  }

  /** One frame of `seconds`. Nothing happens while the game is paused. */
  step(seconds: number): void {
    if (this.paused) return;
    const dt = Math.min(Math.max(seconds, 0), LONGEST_FRAME);
    for (const phase of PHASES) if (phase !== 'draw' || this.drawsEveryFrame) this.run(phase, dt);
    timers.frameEnds();
  }

  /** Draws the scene as it stands. */
  draw(): void {
    this.run('draw', 0);
  }

  private run(phase: Phase, dt: number): void {
    for (const fn of this.phases[phase]) guarded(phase, () => fn(dt));
  }
}

export const director = new Director();
