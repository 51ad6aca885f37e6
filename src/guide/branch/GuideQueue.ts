import type { BranchGuideRow } from './BranchGuides';

interface NextGuide {
  id: string;
  weight: number;
}

/** The guides that are still to come, and which of the triggered ones may start. */
export class GuideQueue {
  /** Those that have not started, by id. */
  readonly guideMap: Map<string, BranchGuideRow>;
  private readonly guideQueue = new Set<string>();
  /** While there is one, only the first may start. */
  private nextGuideList: NextGuide[] = [];

  constructor(pending: readonly BranchGuideRow[] = []) {
    this.guideMap = new Map(pending.map(row => [row.id, row]));
  }

  add({ id, weight }: BranchGuideRow): void {
    this.guideQueue.add(id);
    if (weight) this.addNextGuide(id, weight);
  }

  /** Without a weight it goes in front. */
  addNextGuide(id: string, weight = 0): void {
    if (!this.guideMap.has(id)) return;
    if (weight) this.nextGuideList.push({ id, weight });
    else this.nextGuideList.unshift({ id, weight });
    this.nextGuideList.sort((a, b) => a.weight - b.weight);
  }

  /** The guide whose turn it is, if that has been triggered. */
  take(): BranchGuideRow | undefined {
    const [oldest] = this.guideQueue;
    const id = this.nextGuideList[0]?.id ?? oldest;
    const row = this.guideQueue.has(id) ? this.guideMap.get(id) : undefined;
    if (row) this.remove(id);
    return row;
  }

  remove(id: string): void {
    this.guideMap.delete(id);
    this.guideQueue.delete(id);
    this.nextGuideList = this.nextGuideList.filter(next => next.id !== id);
  }

  /** Nobody is waited for any more, and guides whose moment is gone wait for their trigger again. */
  dropStale(): void {
    for (const id of this.guideQueue) if (!this.guideMap.get(id)?.weight) this.guideQueue.delete(id);
    this.nextGuideList = this.nextGuideList.filter(({ id }) => this.guideQueue.has(id));
  }
}
