/** Saved state as one record a feature, read and written in the text form that goes to the disk. */
export class Slices {
  private readonly live = new Map<string, object>();
  private readonly touched = new Set<string>();

  constructor(
    private texts: Map<string, string>,
    /** Told at the first use of a slice after each `keep` or `dropChanges`. */
    private readonly onTouch: () => void,
  ) {}

  /** The live record. Change it in place, and ask for it anew in each request: a refusal replaces it. */
  get<T extends object>(name: string, create: () => T): T {
    if (this.touched.size === 0) this.onTouch();
    this.touched.add(name);
    let value = this.live.get(name);
    if (!value) {
      value = this.read(name, create);
      this.live.set(name, value);
    }
    return value as T;
  }

  /** All slices as one text to be saved, or nothing when none has changed since the last `keep`. */
  unsaved(): string | undefined {
    const next = this.next();
    const changed = [...this.touched].some(name => next.get(name) !== this.texts.get(name));
    return changed ? toText(next) : undefined;
  }

  /** Takes over the changes, which are safe now. */
  keep(): void {
    this.texts = this.next();
    this.touched.clear();
  }

  private next(): Map<string, string> {
    const next = new Map(this.texts);
    for (const name of this.touched) next.set(name, JSON.stringify(this.live.get(name)));
    return next;
  }

  /** Back to the state of the last `keep`. */
  dropChanges(): void {
    for (const name of this.touched) this.live.delete(name);
    this.touched.clear();
  }

  /** Fields that a newer version has added get their first value. */
  private read<T extends object>(name: string, create: () => T): object {
    const text = this.texts.get(name);
    if (text === undefined) return create();
    const saved = JSON.parse(text);
    return Array.isArray(saved) ? saved : { ...create(), ...saved };
  }
}

function toText(slices: Map<string, string>): string {
  const members = [...slices].map(([name, text]) => `${JSON.stringify(name)}:${text}`);
  return `{${members.join(',\n')}}\n`;
}

/** Reads back a saved text. Throws when the text is cut off or is no such record. */
export function parseSlices(text: string): Map<string, string> {
  const record = JSON.parse(text);
  if (typeof record !== 'object' || record === null || Array.isArray(record)) throw new Error('not a record');
  return new Map(Object.entries(record).map(([name, value]) => [name, JSON.stringify(value)]));
}
