import { guarded } from '../errors';
import { director, type Phase } from '../scene/Director';

/** What is being played and is moved on in one phase of each frame, whether or not its node is in the scene. */
export class PlayingSet<T extends { advance(dt: number): void }> {
  private readonly items = new Set<T>();

  constructor(phase: Phase) {
    director.onPhase(phase, dt => {
      for (const item of [...this.items]) if (this.items.has(item)) guarded(phase, () => item.advance(dt));
    });
  }

  add(item: T): void {
    this.items.add(item);
  }

  remove(item: T): void {
    this.items.delete(item);
  }
}
