/** Keeps a few objects that are dear to make for their next use. */
export class ListObjectPool<T> {
  private readonly poolList: T[] = [];

  constructor(
    readonly maxNum = 10,
    private readonly createFunc?: () => T,
    private readonly destoryFunc?: (object: T) => void,
    private readonly thisArg?: unknown,
  ) {}

  /** The one that came back last, else a new one. */
  getObject(): T | undefined {
    return this.poolList.pop() ?? this.createFunc?.call(this.thisArg);
  }

  returnObject(object: T): void {
    if (this.poolList.length < this.maxNum) this.poolList.push(object);
    else this.destoryFunc?.call(this.thisArg, object);
  }
}
