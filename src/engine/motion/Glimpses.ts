import { cameraOf, viewToScreen } from '../draw/cameras';
import type { Node } from '../scene/Node';
import { screen } from '../scene/Screen';

/** Frames from one look to the next. */
const EVERY = 20;
/** Units beside the screen that no camera and no figure crosses between two looks, unless by a jump. */
const MARGIN = 300;

/** Lets endless motion far beside the screen be worked out only now and then. */
export class Glimpses {
  private framesLeft = 0;
  private isFar = false;

  /** To be asked once a frame. */
  isDue(node: Node): boolean {
    if (this.framesLeft-- > 0) return !this.isFar;
    this.framesLeft = EVERY;
    this.isFar = isFarBeside(node);
    return true;
  }
}

function isFarBeside(node: Node): boolean {
  const view = cameraOf(node);
  if (!view?.node) return false;
  const { x, y, width } = node.worldBounds();
  const left = viewToScreen(view, { x, y }).x;
  return left > screen.width + MARGIN || left + width * view.zoom < -MARGIN;
}
