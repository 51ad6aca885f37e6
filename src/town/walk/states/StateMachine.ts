import type { WalkerState } from './WalkerState';

/** Holds the one state that a figure is in. */
export class StateMachine {
  currState?: WalkerState;
  private currStateName?: number;

  changeState(state: WalkerState, id: number): void {
    this.currState?.onExit();
    this.currState = state;
    this.currStateName = id;
    state.onEnter();
  }

  getCurrStateName(): number | undefined {
    return this.currStateName;
  }

  update(dt: number): void {
    this.currState?.onUpdate(dt);
  }

  lateUpdate(dt: number): void {
    this.currState?.onLateUpdate(dt);
  }

  /** Leaves the state, so that its timers end. */
  destroy(): void {
    this.currState?.onExit();
    this.currState = undefined;
  }
}
