import type { BaseActor } from '../BaseActor';
import type { Order } from '../orders';

/** What an actor is doing. A new one is made for every order, and keeps it. */
export abstract class BaseState<A extends BaseActor = BaseActor> implements Order {
  /** Nobody waits for it any more. */
  protected isDone = true;
  private calledOff?: () => void;

  constructor(protected readonly actor: A) {}

  enter(): void {}

  /** Another one takes its place. */
  leave(): void {
    if (!this.isDone) this.calledOff?.();
  }

  ifCalledOff(act: () => void): void {
    this.calledOff = act;
  }

  /** One step of the match's logic. */
  update(_dt: number): void {}

  /** One drawn frame. */
  lateUpdate(_dt: number): void {}

  /** The speed of the match has changed. */
  event(): void {}
}
