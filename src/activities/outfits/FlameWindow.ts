import { core } from '../../core/core';
import { SinglePackWindow } from './SinglePackWindow';

const FLAME = { frames: 3, seconds: 1 / 12 };

/** An offer whose figure stands before a flickering flame. */
export abstract class FlameWindow extends SinglePackWindow {
  private taskId = 0;

  protected override onOpen(): void {
    super.onOpen();
    let ticks = 0;
    const flicker = () =>
      this.setSpriteNode('window/stage/iconVar', `icon${(ticks++ % FLAME.frames) + 1}/spriteFrame`, this.module, false);
    this.taskId = core.scheduler.intervalTask(flicker, FLAME.seconds);
  }

  protected override onLeave(): void {
    core.scheduler.removeTask(this.taskId);
  }
}
