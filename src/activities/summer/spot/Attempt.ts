import type { PointData } from '../../../engine/pixi';
import type { SpotLevel } from './ZhaochaConfig';

export enum AttemptEnd {
  won = 1,
  timeOut = 2,
  noLives = 3,
}

type Difference = SpotLevel['pos'][number];

/** One attempt at a level of the picture game. */
export class Attempt {
  lives: number;
  seconds: number;
  hints = 1;
  readonly found: Difference[] = [];

  constructor(private readonly level: SpotLevel) {
    this.lives = level.life;
    this.seconds = level.time;
  }

  get end(): AttemptEnd | undefined {
    if (this.hidden.length === 0) return AttemptEnd.won;
    if (this.lives === 0) return AttemptEnd.noLives;
    return this.seconds === 0 ? AttemptEnd.timeOut : undefined;
  }

  private get hidden(): Difference[] {
    return this.level.pos.filter(one => !this.found.includes(one));
  }

  /** Squares overlap: of those under the finger, the nearest that is still hidden is found. */
  tap({ x, y }: PointData): Difference | 'known' | 'miss' {
    const isUnder = (one: Difference) => Math.max(Math.abs(one.x - x), Math.abs(one.y - y)) <= one.size / 2;
    const distance = (one: Difference) => Math.hypot(one.x - x, one.y - y);
    const [hit] = this.hidden.filter(isUnder).sort((a, b) => distance(a) - distance(b));
    if (hit) {
      this.found.push(hit);
      return hit;
    }
    if (this.found.some(isUnder)) return 'known';
    this.lives -= 1;
    return 'miss';
  }

  useHint(): Difference {
    this.hints -= 1;
    return this.hidden.at(-1)!;
  }
}
