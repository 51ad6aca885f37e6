import { worldOf } from '../../engine/draw/cameras';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

/** Lets scenery seem farther or nearer than the street, by going a share of the camera's way with it. */
export class Parallax extends Component {
  /** 0 is the street itself and 1 the sky; below 0 it passes in front. */
  follow = 0;
  private camera?: Node;
  private home = 0;

  override onLoad(): void {
    this.camera = worldOf(this.node)?.find('camera');
    this.home = this.node.x;
  }

  override lateUpdate(): void {
    if (this.camera) this.node.x = this.home + this.camera.x * this.follow;
  }
}

registerComponent('Parallax', Parallax);
