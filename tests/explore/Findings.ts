import type { BaseView } from '../../src/core/view/BaseView';

/** A fault with the moves that led to it. */
export interface Finding {
  fault: string;
  way: string[];
}

const LONGEST_WAY = 10;
/** Of a fault with its stack. */
const MOST_LINES = 6;
const SCENE = /Root\/RootCanvas\/\w+\/\w+\//g;

/** What an exploration has come upon. */
export class Findings {
  /** The prefabs whose views were open, as MODULE:PATH. */
  readonly reached = new Set<string>();
  moves = 0;
  private readonly bySubject = new Map<string, Finding>();
  private way: string[] = [];

  get faults(): Finding[] {
    return [...this.bySubject.values()];
  }

  /** The moves so far have nothing to do with what comes. */
  begin(): void {
    this.way = [];
  }

  step(move: string): void {
    this.moves++;
    this.happen(move);
  }

  /** What belongs to the way to a fault, whoever did it. */
  happen(what: string): void {
    this.way = [...this.way, what.replace(SCENE, '')].slice(-LONGEST_WAY);
  }

  reach({ module, prefabPath }: BaseView): void {
    if (prefabPath) this.reached.add(`${module.toLowerCase()}:${prefabPath}`);
  }

  /** Only the first fault of a subject is kept. */
  fault(fault: string | undefined, subject = fault?.split('\n')[0]): void {
    if (!fault || !subject || this.knows(subject)) return;
    const lines = fault.replace(SCENE, '').split('\n').slice(0, MOST_LINES);
    this.bySubject.set(subject, { fault: lines.join('\n'), way: this.way });
  }

  knows(subject: string): boolean {
    return this.bySubject.has(subject);
  }
}
