import { setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';

/** The bar of a building at which the user has to stand for a moment. */
export class WaitBar {
  /** Seconds that he has stood there; none while nobody waits. */
  private time?: number;

  /** Once full, it stays in sight until it is stopped. */
  constructor(
    private readonly building: Node,
    private readonly seconds: number,
    private readonly onFull: () => void,
  ) {}

  start(): void {
    this.setTime(0);
  }

  stop(): void {
    this.setTime(undefined);
  }

  update(dt: number): void {
    if (this.time === undefined) return;
    this.setTime(this.time + dt);
    if (this.time < this.seconds) return;
    this.time = undefined;
    this.onFull();
  }

  private setTime(time: number | undefined): void {
    this.time = time;
    setShown(this.building.find('slider'), time !== undefined);
    this.building.find('slider/progress')!.get(Sprite)!.fillRange = Math.min(1, (time ?? 0) / this.seconds);
  }
}
