/** Loads and requests that take real time. While any is under way, the game's own clock stands still. */
export class PendingWork {
  private readonly running = new Set<Promise<unknown>>();

  track<T>(work: Promise<T>): Promise<T> {
    const end = () => this.running.delete(work);
    this.running.add(work);
    work.then(end, end);
    return work;
  }

  /** Waits until everything has ended, with all that follows from it. */
  async settle(): Promise<void> {
    await turn();
    while (this.running.size) {
      await Promise.allSettled(this.running);
      await turn();
    }
  }
}

/** All promises that can go on have done so after it. */
const turn = () => new Promise(done => setImmediate(done));
