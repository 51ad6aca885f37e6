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
  /** By the tasks that will send them. */
  private readonly waiting = new Map<number, RequestInfo>();
  /** Since the connection was last well. */
  private cuts = 0;
  private lastAnswer = 0;
  private lastTurn = 0;

  onSent(requestId: number, request: RequestInfo): void {
    if (!canBeMissed(request)) return;
    const since = platform().clock.elapsed();
    if (this.underWay.size === 0 && since - this.lastAnswer > CALM) this.cuts = 0;
    this.underWay.set(requestId, { key: keyOf(request), since });
  }

  onAnswer(requestId: number): void {
    this.lastAnswer = platform().clock.elapsed();
    this.underWay.delete(requestId);
  }

  /** Gives the questions whose time has not come. */
  onClose(isLost: boolean): RequestInfo[] {
    const [oldest] = this.underWay.values();
    const unsent = [...this.waiting.values()];
    this.forgetConnection();
    if (isLost) this.onCut(oldest);
    return unsent;
  }

  /** The milliseconds that it has to wait before it is sent. */
  waitOf(request: RequestInfo): number {
    return canBeMissed(request) ? this.restOf(request) || this.turnOf(request) : 0;
  }

  /** After a rest, it comes behind the player's back: it may break the connection again. */
  sendLater(request: RequestInfo, milliseconds: number, send: (request: RequestInfo) => void): void {
    const modalEnable = request.modalEnable && this.restOf(request) === 0;
    const task = core.scheduler.delayTask(() => {
      this.waiting.delete(task);
      send({ ...request, modalEnable });
    }, milliseconds / 1000);
    this.waiting.set(task, request);
  }

  /** For a new session. */
  clear(): void {
    this.forgetConnection();
    this.found.clear();
    this.cuts = 0;
  }

  private onCut(oldest?: { key: string; since: number }): void {
    const now = platform().clock.elapsed();
    this.cuts += oldest && now - oldest.since > LONG_WAIT ? 2 : 1;
    const known = oldest && this.found.get(oldest.key);
    if (!oldest || (this.cuts <= LIVES && !known)) return;
    const isAgain = known && now - known.last < 2 * LONGEST_REST;
    this.found.set(oldest.key, { rest: isAgain ? Math.min(2 * known.rest, LONGEST_REST) : FIRST_REST, last: now });
  }

  /** What is asked behind the request modal, as a player asks, rests no longer than the first time. */
  private restOf(request: RequestInfo): number {
    const { rest, last } = this.found.get(keyOf(request)) ?? { rest: 0, last: 0 };
    const past = platform().clock.elapsed() - last;
    return request.modalEnable && past >= FIRST_REST ? 0 : Math.max(0, rest - past);
  }

  private turnOf({ directCallback }: RequestInfo): number {
    // Something waits for the answer, or for a refusal.
    if (directCallback || this.cuts < LIVES) return 0;
    const now = platform().clock.elapsed();
    this.lastTurn = Math.max(now, this.lastTurn + STEP);
    return this.lastTurn - now;
  }

  private forgetConnection(): void {
    this.underWay.clear();
    for (const task of this.waiting.keys()) core.scheduler.removeTask(task);
    this.waiting.clear();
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
