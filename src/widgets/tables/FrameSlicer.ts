import { platform } from '../../engine/platform/current';
import type { Component } from '../../engine/scene/Component';
import { director } from '../../engine/scene/Director';

/** One piece of a longer work. Answers whether more may follow. */
export type Step = () => boolean;

interface Work {
  owner: Component;
  step: Step;
}

/** Milliseconds that one work may hold up one frame. */
const SLICE = 1;

/**
 * Cuts long work into slices, one a frame, so that no screen stops the game when it opens. The first slice runs at once.
 */
export class FrameSlicer {
  private works: Work[] = [];

  /** Dropped with its owner. */
  run(owner: Component, step: Step): void {
    if (this.runSlice(step)) this.works.push({ owner, step });
  }

  /** One slice of every work. */
  runFrame(): void {
    for (const { owner, step } of this.works.splice(0)) if (owner.isValid) this.run(owner, step);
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
