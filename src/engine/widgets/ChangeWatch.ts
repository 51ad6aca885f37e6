/** Remembers a row of values and tells whether any of them is new. Makes nothing, so that it can run every frame. */
export class ChangeWatch {
  private readonly seen: unknown[] = [];
  private at = 0;
  private changed = true;

  begin(): this {
    this.at = 0;
    return this;
  }

  see(value: unknown): this {
    if (!Object.is(this.seen[this.at], value)) {
      this.seen[this.at] = value;
      this.changed = true;
    }
    this.at++;
    return this;
  }

  /** True the first time, and whenever a value has changed since the last call. */
  end(): boolean {
    const { changed } = this;
    this.changed = false;
    return changed;
  }

  /** Makes the next look count as a change. */
  touch(): void {
    this.changed = true;
  }
}
