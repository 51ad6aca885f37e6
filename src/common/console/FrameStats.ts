import { FrameRateMeter } from '../../core/stat/FrameRateMeter';
import { setLabel } from '../../core/view/widgets';
import { tweens } from '../../engine/motion/tween/tweens';
import { Component } from '../../engine/scene/Component';
import { director } from '../../engine/scene/Director';
import { registerComponent } from '../../engine/scene/registry';

/** Writes on its label, once a second, how fast the game runs and how much it holds. */
export class FrameStats extends Component {
  private readonly meter = new FrameRateMeter();

  override update(dt: number): void {
    if (!this.meter.count(dt)) return;
    let nodes = 0;
    director.scene.walk(() => nodes++);
    setLabel(this.node, `FPS ${this.meter.fps}  nodes ${nodes}  tweens ${tweens.count}`);
  }
}

registerComponent('FrameStats', FrameStats);
