import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

const DEGREES_PER_SECOND = 220;

/** Turns a node clockwise for as long as it shows. */
export class LoadingIndicator extends Component {
  loading?: Node;
  /** Degrees. */
  loading_rotate = 0;

  override update(dt: number): void {
    this.loading_rotate = (this.loading_rotate + DEGREES_PER_SECOND * dt) % 360;
    if (this.loading) this.loading.angle = -this.loading_rotate;
  }
}

registerComponent('LoadingIndicator', LoadingIndicator);
