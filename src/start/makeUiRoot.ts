import { Camera } from '../engine/draw/Camera';
import { Node } from '../engine/scene/Node';
import { PinnedEdges } from '../engine/widgets/PinnedEdges';

/** Over everything else that cameras draw. */
const UI_ORDER = 100;

/** The root of the interface as the view manager expects it. Tutorials know its place by name: "Root/RootCanvas". */
export function makeUiRoot(): Node {
  const canvas = new Node('RootCanvas');
  canvas.add(PinnedEdges, { left: 0, right: 0, top: 0, bottom: 0 });
  canvas.addChild(new Node('UICamera')).add(Camera, { order: UI_ORDER });
  canvas.addChild(new Node('Start'));
  return canvas;
}
