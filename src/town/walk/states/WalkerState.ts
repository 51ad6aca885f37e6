import type { Walker } from '../figure/Walker';

/** The states that have the same number in every field. */
export const WalkState = { idle: 0, move: 1 } as const;

/** What a figure does for a while. Each change makes a new one; this one does nothing. */
export class WalkerState<Figure extends Walker = Walker> {
  /** It follows the joystick itself, so that the joystick does not end it. */
  readonly isSteered: boolean = false;

  constructor(protected readonly player: Figure) {}

  onEnter(): void {}

  /** At every logic step. */
  onUpdate(_dt: number): void {}

  /** Once a frame. */
  onLateUpdate(_dt: number): void {}

  onExit(): void {}
}
