import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Component } from '../../engine/scene/Component';
import { registerComponent } from '../../engine/scene/registry';

/** Counted in frames, whatever their length. */
const STEP = 0.015;
/** How far the light goes down, of 255. */
const DEPTH = 110;

/** Lets the light of a picture swell and fade without end. */
export class Ambilight extends Component {
  /** How far the running time goes before it starts again; one wave for each whole. */
  max = 1;
  private time = 0;

  override update(): void {
    const sprite = this.node.get(Sprite);
    if (!sprite) return;
    this.time = (this.time > this.max ? 0 : this.time) + STEP;
    sprite.alpha = 255 - DEPTH * Math.sin(Math.PI * this.time) ** 2;
  }
}

registerComponent('Ambilight', Ambilight);
