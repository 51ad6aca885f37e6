import { platform } from '../../engine/platform/current';
import type { Component } from '../../engine/scene/Component';
import { director } from '../../engine/scene/Director';

/** One piece of a longer work. Answers whether more may follow. */
export type Step = () => boolean;

interface Work {
  owner: Component;
  step: Step;
}

/** Milliseconds after which the next work has its turn. */
const SLICE = 1;
/** Milliseconds that all works together may hold up one frame: a screen that opens is whole at once, and nobody waits. */
const FRAME = 100;

/**
 * Cuts long work into slices, so that no screen stops the game when it opens. The first slice runs at once. What is left
 * comes in turns before the frame is drawn, and what doesn't fit into the frame waits for the next one.
 */
export class FrameSlicer {
  private works: Work[] = [];

  /** Dropped with its owner. */
  run(owner: Component, step: Step): void {
    if (this.runSlice(step)) this.works.push({ owner, step });
  }

  /** The share of one frame: at least one slice. */
  runFrame(): void {
    const start = platform().clock.elapsed();
    for (let work = this.works.shift(); work; work = this.works.shift()) {
      if (work.owner.isValid && this.runSlice(work.step)) this.works.push(work);
      if (platform().clock.elapsed() - start > FRAME) return;
    }
  }

  /** At least one step. */
  private runSlice(step: Step): boolean {
    const { clock } = platform();
    const start = clock.elapsed();
    while (step()) if (clock.elapsed() - start > SLICE) return true;
    return false;
  }
}

export const frameSlicer = new FrameSlicer();

director.onPhase('lateUpdate', () => frameSlicer.runFrame());
