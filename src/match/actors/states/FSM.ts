import type { FSMState } from '../../../names/match/BattleConst';
import type { BaseState } from './BaseState';

/** Holds the one state that an actor is in. */
export class FSM {
  private currState?: BaseState;
  private currStateName?: FSMState;
  private pauseTag = false;

  /** Enters the state at once, also while paused. */
  changeState(state: BaseState, id: FSMState): void {
    const before = this.currState;
    this.currState = state;
    this.currStateName = id;
    state.enter();
    before?.leave();
  }

  getCurrStateName(): FSMState | undefined {
    return this.currStateName;
  }

  update(dt: number): void {
    if (!this.pauseTag) this.currState?.update(dt);
  }

  lateUpdate(dt: number): void {
    if (!this.pauseTag) this.currState?.lateUpdate(dt);
  }

  /** The speed of the match has changed. */
  event(): void {
    this.currState?.event();
  }

  pause(): void {
    this.pauseTag = true;
  }

  resume(): void {
    this.pauseTag = false;
  }
}
