import type { TaskRecord } from './TaskRecord';

/** Free records of one kind: the passes run every frame and must not allocate. */
export class TaskPool<T extends TaskRecord> {
  private free: T[] = [];

  constructor(private readonly kind: new () => T) {}

  get(): T {
    const record = this.free.pop() ?? new this.kind();
    record.recycled = false;
    return record;
  }

  put(record: T): void {
    if (record.recycled) return;
    record.recycled = true;
    record.reset();
    this.free.push(record);
  }

  clear(): void {
    this.free = [];
  }
}
