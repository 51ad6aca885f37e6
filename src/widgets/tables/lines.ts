/** Where the rows (or columns) of a table begin, from its first one on. */
export interface Lines {
  /** For the line after the last one, where that would begin. */
  start(line: number): number;
  /** The line at a distance. The gap after a line counts to it. */
  at(distance: number): number;
}

/** Lines of one length. */
export class EvenLines implements Lines {
  /** `pitch`: from the start of a line to that of the next. */
  constructor(private readonly pitch: number) {}

  start(line: number): number {
    return line * this.pitch;
  }

  at(distance: number): number {
    return this.pitch > 0 ? Math.max(0, Math.floor(distance / this.pitch)) : 0;
  }
}

/** Lines with lengths of their own. */
export class UnevenLines implements Lines {
  private readonly starts = [0];

  constructor(lengths: readonly number[], gap: number) {
    let end = 0;
    for (const length of lengths) {
      end += length + gap;
      this.starts.push(end);
    }
  }

  start(line: number): number {
    return this.starts[line] ?? this.starts.at(-1)!;
  }

  at(distance: number): number {
    let low = 0;
    let high = Math.max(0, this.starts.length - 2);
    while (low < high) {
      const middle = Math.ceil((low + high) / 2);
      if (this.starts[middle]! <= distance) low = middle;
      else high = middle - 1;
    }
    return low;
  }
}
