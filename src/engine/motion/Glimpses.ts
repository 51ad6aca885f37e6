import { cameraOf, type View, viewToScreen } from '../draw/cameras';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';

/** Frames from one look to the next. */
const EVERY = 20;
/** Units beside the screen that no camera and no figure crosses between two looks, unless by a jump. */
const MARGIN = 300;

/** Lets endless motion far beside the screen, or before a camera that draws nothing, be worked out only now and then. */
export class Glimpses {
  private framesLeft = 0;
  private isFar = false;
  /** The last one that has drawn the node. */
  private view?: View;

  /** To be asked once a frame. */
  isDue(node: Node): boolean {
    if (this.framesLeft-- > 0) return !this.isFar && this.view?.mask !== 0;
    this.framesLeft = EVERY;
    const view = cameraOf(node);
    this.view = view ?? this.view;
    this.isFar = !!view?.node && isFarBeside(node, view);
    return true;
  }
}

function isFarBeside(node: Node, view: View): boolean {
  const { x, y, width } = node.worldBounds();
  const left = viewToScreen(view, { x, y }).x;
  return left > screen.width + MARGIN || left + width * view.zoom < -MARGIN;
}
