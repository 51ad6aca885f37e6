import type { BattleEngine } from '../../BattleEngine';
import type { BaseActor } from '../BaseActor';

/** What an actor is doing. A new one is made for every order, and reads the actor's blackboard as it is entered. */
export abstract class BaseState<A extends BaseActor = BaseActor> {
  constructor(
    protected readonly battle: BattleEngine,
    protected readonly actor: A,
  ) {}

  enter(): void {}

  /** One step of the match's logic. */
  update(_dt: number): void {}

  /** One drawn frame. */
  lateUpdate(_dt: number): void {}

  /** The speed of the match has changed. */
  event(): void {}
}
