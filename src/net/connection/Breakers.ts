import { core } from '../../core/core';
import { platform } from '../../engine/platform/current';
import { isQuestion } from '../actions/isQuestion';
import type { RequestInfo } from './RequestInfo';

/** The cuts that a question outlives: it may be what breaks the connection. */
export const LIVES = 3;
/** All in milliseconds. After so long without a question under way, the connection counts as well again. */
const CALM = 2000;
/** From then on the player can tap a wait away. If the connection breaks after all, it counts twice, lest he tap on and on. */
const LONG_WAIT = 5000;
/** Of what has broken the connection: twice as long each time, and half as long after each answer, until it is forgotten. */
const FIRST_REST = 5000;
const LONGEST_REST = 40_000;
const SHORTEST_REST = 1000;

/**
 * Finds the question that breaks the connection. Many are asked anew after each reconnection, and one of them would break
 * it again and again. So after some cuts, what has waited longest at the next one has to rest.
 */
export class Breakers {
  /** The questions without an answer, the oldest first. */
  private readonly underWay = new Map<number, { key: string; since: number }>();
  private readonly found = new Map<string, { rest: number; lastCut: number; times: number }>();
  /** The tasks that will send what waits. */
  private readonly waiting = new Set<number>();
  /** Since the connection was last well. */
  private cuts = 0;
  /** Never, before the first on a connection. */
  private lastAnswer = Infinity;
  private lastCatchUp = 0;

  onSent(requestId: number, request: RequestInfo): void {
    if (!canBeMissed(request)) return;
    this.noteCalm();
    this.underWay.set(requestId, { key: keyOf(request), since: platform().clock.elapsed() });
  }

  onAnswer(requestId: number): void {
    const question = this.underWay.get(requestId);
    if (!question) return;
    this.underWay.delete(requestId);
    this.lastAnswer = platform().clock.elapsed();
    const known = this.found.get(question.key);
    if (known) known.rest /= 2;
    if (known && known.rest < SHORTEST_REST) this.found.delete(question.key);
  }

  /** What waits is asked anew after the reconnection. */
  onClose(isLost: boolean): void {
    const [oldest] = this.underWay.values();
    this.noteCalm();
    this.forgetConnection();
    if (isLost) this.onCut(oldest);
  }

  /**
   * The milliseconds that a new question has to rest. `isCatchingUp`: it is asked because of a reconnection. What is asked
   * behind the request modal at other times goes out at once, as a player waits for it; but right after a reconnection, it
   * may come of that, too, and is left out, unless there is a doubt.
   */
  restOf(request: RequestInfo, isCatchingUp: boolean): number {
    const now = platform().clock.elapsed();
    if (isCatchingUp) this.lastCatchUp = now;
    const known = canBeMissed(request) && this.found.get(keyOf(request));
    if (!known || now - known.lastCut >= known.rest) return 0;
    if (isCatchingUp || !request.modalEnable) return known.lastCut + known.rest - now;
    // No answer has shortened its rest, or it has done it too often.
    const isCertain = known.rest >= FIRST_REST || known.times > LIVES;
    return isCertain && now - this.lastCatchUp < CALM ? Infinity : 0;
  }

  sendLater(milliseconds: number, send: () => void): void {
    const task = core.scheduler.delayTask(() => {
      this.waiting.delete(task);
      send();
    }, milliseconds / 1000);
    this.waiting.add(task);
  }

  /** For a new session. */
  clear(): void {
    this.forgetConnection();
    this.found.clear();
    this.cuts = 0;
  }

  private noteCalm(): void {
    if (this.underWay.size === 0 && platform().clock.elapsed() - this.lastAnswer > CALM) this.cuts = 0;
  }

  private onCut(oldest?: { key: string; since: number }): void {
    const now = platform().clock.elapsed();
    this.cuts += oldest && now - oldest.since > LONG_WAIT ? 2 : 1;
    const known = oldest && this.found.get(oldest.key);
    if (!oldest || (this.cuts <= LIVES && !known)) return;
    const rest = Math.min(Math.max(FIRST_REST, 2 * (known?.rest ?? 0)), LONGEST_REST);
    this.found.set(oldest.key, { rest, lastCut: now, times: (known?.times ?? 0) + 1 });
  }

  private forgetConnection(): void {
    this.underWay.clear();
    for (const task of this.waiting) core.scheduler.removeTask(task);
    this.waiting.clear();
    this.lastAnswer = Infinity;
  }
}

/** A question on which nothing of the game itself waits. */
function canBeMissed({ command, needRetry, lives }: RequestInfo): boolean {
  return isQuestion(command) && !(needRetry && lives === undefined);
}

function keyOf({ command, args }: RequestInfo): string {
  return [command.command, ...args].join('&');
}
