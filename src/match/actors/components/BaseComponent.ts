import type { BattleComponent } from '../../../names/match/BattleConst';
import type { BattleEngine } from '../../BattleEngine';
import type { BaseActor } from '../BaseActor';

/** One side of an actor's look. Its nodes go with the actor's. */
export abstract class BaseComponent<A extends BaseActor = BaseActor> {
  protected readonly battle: BattleEngine;

  constructor(
    protected readonly actor: A,
    readonly name: BattleComponent,
    /** To be called once, when it is ready: the actor waits for it. */
    protected readonly initFinish: () => void,
  ) {
    this.battle = actor.battle;
  }

  init(): void {
    this.initFinish();
  }

  /** One step of the match's logic. */
  update(_dt: number): void {}

  /** One drawn frame. */
  lateUpdate(_dt: number): void {}
}
