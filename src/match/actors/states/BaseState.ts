import type { BattleEngine } from '../../BattleEngine';
import type { BaseActor } from '../BaseActor';

/** What somebody on the pitch has been told to do. */
export interface Order {
  /** For whoever waits for it: `act` comes in place of its callback when it is refused, or when another order takes its place. */
  ifCalledOff(act: () => void): void;
}

/** For one who takes no orders now. */
export const REFUSED: Order = { ifCalledOff: act => act() };

/** What an actor is doing. A new one is made for every order, and reads the actor's blackboard as it is entered. */
export abstract class BaseState<A extends BaseActor = BaseActor> implements Order {
  /** Nobody waits for it any more. */
  protected isDone = true;
  private calledOff?: () => void;

  constructor(
    protected readonly battle: BattleEngine,
    protected readonly actor: A,
  ) {}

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
