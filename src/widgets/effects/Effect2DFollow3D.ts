import { core } from '../../core/core';
import { MathUtil } from '../../core/util/MathUtil';
import type { Camera } from '../../engine/draw/Camera';
import { Component } from '../../engine/scene/Component';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';

/** The camera's distance from its world at a zoom of 1. */
const DEPTH = 10;
/** The share of the way to the right size that one frame goes. */
const EASING = 0.1;

/** Keeps a marker of the interface over a node that another camera sees, and sizes its own node by that camera's zoom. */
export class Effect2DFollow3D extends Component {
  node3d: Node | null = null;
  nodeUi: Node | null = null;
  camera: Camera | null = null;
  /** The distance at which the node has its own size. */
  distance = DEPTH;

  setTarget(node: Node): void {
    this.node3d = node;
  }

  override start(): void {
    this.node.setScale(this.project());
  }

  override lateUpdate(): void {
    this.node.setScale(MathUtil.lerp(this.node.scaleX, this.project(), EASING));
  }

  /** Moves the marker, and answers the size that is right. */
  private project(): number {
    const { node3d, nodeUi, camera } = this;
    if (!node3d?.isValid || !camera) return this.node.scaleX;
    const onScreen = camera.worldToScreen(node3d.worldPosition);
    if (nodeUi) nodeUi.worldPosition = core.uiMgr.getCamera()?.screenToWorld(onScreen) ?? onScreen;
    return Math.floor((100 * this.distance * camera.zoom) / DEPTH) / 100;
  }
}

registerComponent('Effect2DFollow3D', Effect2DFollow3D);
