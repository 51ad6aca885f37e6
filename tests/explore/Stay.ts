import type { Node } from '../../src/engine/scene/Node';

/** So often every move has to be made in vain before a window counts as a trap. */
const ROUNDS = 3;

/** The time that the explorer spends with one window, without what he opens from it. */
export class Stay {
  private readonly tries = new Map<string, number>();
  private readonly read = new Set<string>();

  private static readonly stays = new WeakMap<Node, Stay>();

  static with(window: Node): Stay {
    const stay = Stay.stays.get(window) ?? new Stay();
    Stay.stays.set(window, stay);
    return stay;
  }

  /** For windows that are kept and shown again. */
  static end(window: Node): void {
    Stay.stays.delete(window);
  }

  /** A window that says something new is getting on: a talk may take many taps on the same spot. */
  see(texts: string[]): void {
    const known = this.read.size;
    for (const text of texts) this.read.add(text.replace(/\d/g, ''));
    if (this.read.size > known) this.tries.clear();
  }

  note(key: string): void {
    this.tries.set(key, (this.tries.get(key) ?? 0) + 1);
  }

  isSpent(key: string): boolean {
    return (this.tries.get(key) ?? 0) >= ROUNDS;
  }
}
