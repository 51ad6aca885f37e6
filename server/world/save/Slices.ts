import { isSameData } from './isSameData';

/** Saved state as one record a feature, read and written in the text form that goes to the disk. */
export class Slices {
  private readonly live = new Map<string, object>();
  /** The saved texts, parsed a second time: what live records are compared with. */
  private readonly kept = new Map<string, unknown>();
  private readonly touched = new Set<string>();

  constructor(
    private readonly texts: Map<string, string>,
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

  /** The new texts of the slices that have changed since the last `keep`, by name. */
  unsaved(): Map<string, string> {
    const changes = new Map<string, string>();
    for (const name of this.touched) {
      const value = this.live.get(name);
      if (!value || isSameData(value, this.keptValue(name))) continue;
      const text = JSON.stringify(value);
      if (text !== this.texts.get(name)) changes.set(name, text);
    }
    return changes;
  }

  /** Takes over the changes, which are safe now. */
  keep(changes: ReadonlyMap<string, string>): void {
    for (const [name, text] of changes) {
      this.texts.set(name, text);
      this.kept.delete(name);
    }
    this.touched.clear();
  }

  /** Back to the state of the last `keep`. */
  dropChanges(): void {
    for (const name of this.touched) if (!isSameData(this.live.get(name), this.keptValue(name))) this.live.delete(name);
    this.touched.clear();
  }

  private keptValue(name: string): unknown {
    if (!this.kept.has(name)) this.kept.set(name, JSON.parse(this.texts.get(name) ?? 'null'));
    return this.kept.get(name);
  }

  /** Fields that a newer version has added get their first value. */
  private read<T extends object>(name: string, create: () => T): object {
    const text = this.texts.get(name);
    if (text === undefined) return create();
    const saved = JSON.parse(text);
    return Array.isArray(saved) ? saved : { ...create(), ...saved };
  }
}
