import { platform } from '../../engine/platform/current';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { core } from '../core';
import { DateUtil } from '../util/DateUtil';

/** Runs as long as its node is there, seen or not. */
class Countdown extends Component {
  private taskId = 0;

  begin(ms: number, show: (left: number) => void, onEnd?: () => void): void {
    this.stop();
    show(Math.max(0, ms));
    if (!(ms > 0)) return;
    const start = platform().clock.now();
    // Time goes on while the player looks elsewhere, and the game does not.
    const left = () => ms - Math.round((platform().clock.now() - start) / DateUtil.SEC_MS) * DateUtil.SEC_MS;
    const tick = () => {
      const isOver = left() <= 0;
      if (isOver) this.stop();
      show(Math.max(0, left()));
      if (isOver) onEnd?.();
    };
    this.taskId = core.scheduler.intervalTask(tick, 1);
  }

  stop(): void {
    core.scheduler.removeTask(this.taskId);
  }

  override onDestroy(): void {
    this.stop();
  }
}

/**
 * Shows on a node, now and then every second, a time that runs out. `show` gets what is left in milliseconds; `onEnd` comes
 * after the last one, and never when nothing was left from the start. A new countdown takes the place of the node's old one.
 */
export const countDown = (node: Node, ms: number, show: (left: number) => void, onEnd?: () => void): void =>
  node.getOrAdd(Countdown).begin(ms, show, onEnd);

export const stopCountDown = (node: Node | undefined): void => node?.get(Countdown)?.stop();
