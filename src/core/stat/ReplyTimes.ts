/** Milliseconds after which a reply says more about an outage than about the network. */
const LONGEST = 6000;

/** Times from request to reply over the whole run. */
export class ReplyTimes {
  private readonly sentAt = new Map<number, number>();
  private count = 0;
  private sum = 0;
  /** Not numbers until there is a reply. */
  lowest = Number.NaN;
  highest = Number.NaN;

  get mean(): number {
    return this.sum / this.count;
  }

  sent(requestId: number, now: number): void {
    this.sentAt.set(requestId, now);
  }

  answered(requestId: number, now: number): void {
    const sentAt = this.sentAt.get(requestId);
    if (sentAt === undefined) return;
    this.sentAt.delete(requestId);
    const time = now - sentAt;
    if (time >= LONGEST) return;
    this.lowest = this.count ? Math.min(this.lowest, time) : time;
    this.highest = this.count ? Math.max(this.highest, time) : time;
    this.sum += time;
    this.count++;
  }
}
