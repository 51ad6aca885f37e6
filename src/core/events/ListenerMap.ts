import type { ListenerRecord } from './ListenerRecord';

/** Registrations by event name, in the order in which they were made. */
export class ListenerMap {
  private lists = new Map<string, ListenerRecord[]>();

  /** A copy: listeners come and go while it is walked. */
  snapshot(event: string): ListenerRecord[] {
    return this.lists.get(event)?.slice() ?? [];
  }

  find(event: string, matches: (record: ListenerRecord) => boolean): ListenerRecord | undefined {
    return this.lists.get(event)?.find(matches);
  }

  of(target: unknown): ListenerRecord[] {
    return [...this.lists.values()].flat().filter(({ object }) => object === target);
  }

  add(record: ListenerRecord): void {
    const list = this.lists.get(record.event);
    if (list) list.push(record);
    else this.lists.set(record.event, [record]);
  }

  remove(record: ListenerRecord): void {
    const list = this.lists.get(record.event);
    if (!list) return;
    record.removed = true;
    list.splice(list.indexOf(record), 1);
    if (!list.length) this.lists.delete(record.event);
  }

  clear(): void {
    for (const list of this.lists.values()) for (const record of list) record.removed = true;
    this.lists.clear();
  }
}
