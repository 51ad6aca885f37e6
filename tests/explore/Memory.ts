import type { Move } from './Move';

/** A move at a node that shows now. Its key is the same whenever it is offered again. */
export interface Offer {
  key: string;
  kind: Move['kind'];
}

/** Below this wish to wait a move is worth staying for. */
const LEAVING = 0.9;
/** What each try adds to the wish to wait, of moves that are meant to be repeated. */
const WEAR = 0.1;

/** What the explorer has tried and where it led. From it follows what he does next. */
export class Memory {
  private readonly tries = new Map<string, number>();
  private readonly leadsTo = new Map<string, string>();
  /** Places that had something new when he was last there. */
  private readonly unfinished = new Set<string>();

  /** The lower, the sooner: first what is new, then the ways to where something is, then the way out. */
  waitOf({ key, kind }: Offer): number {
    const tries = this.tries.get(key) ?? 0;
    if (kind === 'out') return LEAVING + tries * WEAR;
    const leadsOn = this.unfinished.has(this.leadsTo.get(key) ?? '');
    return leadsOn || kind === 'often' ? tries * WEAR : tries;
  }

  /** Notes a move that was the best at one place, and has led to another or to the same. */
  note(offer: Offer, from: string, to: string): void {
    if (this.waitOf(offer) < LEAVING) this.unfinished.add(from);
    else this.unfinished.delete(from);
    this.tries.set(offer.key, (this.tries.get(offer.key) ?? 0) + 1);
    if (to === from) this.leadsTo.delete(offer.key);
    else this.leadsTo.set(offer.key, to);
  }
}
