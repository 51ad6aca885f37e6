import { MoveState } from '../../../town/walk/states/MoveState';
import type { Visitor } from './Visitor';

/** Seconds between two reports. */
const INTERVAL = 0.3;

/** Walks by the joystick, and tells the server where to: while it lasts, and once more at its end. */
export class ReportingMoveState extends MoveState<Visitor> {
  private time = 0;

  constructor(
    player: Visitor,
    private readonly factor: number,
    private readonly sendPos: () => void,
  ) {
    super(player);
  }

  override onLateUpdate(dt: number): void {
    super.onLateUpdate(dt);
    this.time += dt;
    if (this.time < INTERVAL) return;
    this.time = 0;
    this.sendPos();
  }

  override onExit(): void {
    super.onExit();
    this.time = 0;
    if (!this.player.isDestroyed) this.player.field.delay(this.sendPos, 0);
  }

  protected override get speedFactor(): number {
    return this.factor;
  }
}
