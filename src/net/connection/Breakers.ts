import { TaskTime } from '../../core/scheduler/TaskTime';
import { isQuestion } from '../actions/isQuestion';
import type { RequestInfo } from './RequestInfo';

/** The cuts that a question outlives: it may be what breaks the connection. */
export const LIVES = 3;
/** Milliseconds, twice as long after each further cut. */
const FIRST_REST = 5000;

/**
 * Finds the question that breaks the connection. Many are asked anew after each reconnection, and one of them would break
 * it again and again.
 */
export class Breakers {
  private readonly underWay = new Map<number, string>();
  private readonly cuts = new Map<string, { count: number; last: number }>();

  onSent(requestId: number, request: RequestInfo): void {
    if (canBeMissed(request)) this.underWay.set(requestId, keyOf(request));
  }

  onAnswer(requestId: number): void {
    this.cuts.delete(this.underWay.get(requestId) ?? '');
    this.underWay.delete(requestId);
  }

  /** A server answers in order: it has broken on what has waited longest. */
  onClose(isLost: boolean): void {
    const [oldest] = this.underWay.values();
    this.underWay.clear();
    if (!isLost || oldest === undefined) return;
    this.cuts.set(oldest, { count: (this.cuts.get(oldest)?.count ?? 0) + 1, last: TaskTime.now.getTime() });
  }

  /** After too many cuts in a row, what the game can do without is left out for a while. */
  leavesOut(request: RequestInfo): boolean {
    const cuts = this.cuts.get(keyOf(request));
    if (!cuts || cuts.count <= LIVES || !canBeMissed(request)) return false;
    return TaskTime.now.getTime() - cuts.last < FIRST_REST * 2 ** (cuts.count - LIVES - 1);
  }

  /** For a new session. */
  clear(): void {
    this.underWay.clear();
    this.cuts.clear();
  }
}

/** A question on which nothing of the game itself waits. */
function canBeMissed({ command, needRetry, lives }: RequestInfo): boolean {
  return isQuestion(command) && !(needRetry && lives === undefined);
}

function keyOf({ command, args }: RequestInfo): string {
  return [command.command, ...args].join('&');
}
