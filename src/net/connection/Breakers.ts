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
/** Between two questions, after too many cuts. */
const STEP = 200;
/** Of what has broken the connection, twice as long each time. */
const FIRST_REST = 5000;
const LONGEST_REST = 40_000;

/**
 * Finds the question that breaks the connection. Many are asked anew after each reconnection, and one of them would break
 * it again and again. So after some cuts they go out one by one, and what is under way at the next cut has to rest.
 */
export class Breakers {
  /** The questions without an answer, the oldest first. */
  private readonly underWay = new Map<number, { key: string; since: number }>();
  private readonly found = new Map<string, { rest: number; last: number }>();
  /** The tasks that will send what waits. */
  private readonly waiting = new Set<number>();
  /** Since the connection was last well. */
  private cuts = 0;
  /** Never, before the first on a connection. */
  private lastAnswer = Infinity;
  private lastTurn = 0;

  onSent(requestId: number, request: RequestInfo): void {
    if (!canBeMissed(request)) return;
    this.noteCalm();
    this.underWay.set(requestId, { key: keyOf(request), since: platform().clock.elapsed() });
  }

  onAnswer(requestId: number): void {
    if (this.underWay.delete(requestId)) this.lastAnswer = platform().clock.elapsed();
  }

  /** What waits is asked anew after the reconnection. */
  onClose(isLost: boolean): void {
    const [oldest] = this.underWay.values();
    this.noteCalm();
    this.forgetConnection();
    if (isLost) this.onCut(oldest);
  }

  /**
   * The milliseconds that a new question has to wait; for ever, when it is what a player has just seen break the connection.
   * `isCatchingUp`: it is asked because of a reconnection.
   */
  waitOf(request: RequestInfo, isCatchingUp: boolean): number {
    if (!canBeMissed(request)) return 0;
    const now = platform().clock.elapsed();
    const { rest, last } = this.found.get(keyOf(request)) ?? { rest: 0, last: 0 };
    if (request.modalEnable && !isCatchingUp) return rest > 0 && now - last < FIRST_REST ? Infinity : 0;
    if (now - last < rest) return rest - (now - last);
    if (!isCatchingUp || request.directCallback || this.cuts < LIVES) return 0;
    this.lastTurn = Math.max(now, this.lastTurn + STEP);
    return this.lastTurn - now;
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
    const isAgain = known && now - known.last < 2 * LONGEST_REST;
    this.found.set(oldest.key, { rest: isAgain ? Math.min(2 * known.rest, LONGEST_REST) : FIRST_REST, last: now });
  }

  private forgetConnection(): void {
    this.underWay.clear();
    for (const task of this.waiting) core.scheduler.removeTask(task);
    this.waiting.clear();
    this.lastAnswer = Infinity;
    this.lastTurn = 0;
  }
}

/** A question on which nothing of the game itself waits. */
function canBeMissed({ command, needRetry, lives }: RequestInfo): boolean {
  return isQuestion(command) && !(needRetry && lives === undefined);
}

function keyOf({ command, args }: RequestInfo): string {
  return [command.command, ...args].join('&');
}
