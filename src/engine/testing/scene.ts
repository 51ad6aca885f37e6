import { director } from '../scene/Director';
import { Node } from '../scene/Node';

/** Empties the scene and puts a screen-sized root into it, whose units are those of the screen. */
export function emptyScreen(): Node {
  director.scene.destroyChildren();
  return makeBox(director.scene, 'Root', 0, 0, 750, 1334, [0, 0]);
}

/** A node of a size, placed from its parent's anchor. */
export function makeBox(
  parent: Node | null,
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  anchor: [x: number, y: number] = [0.5, 0.5],
): Node {
  const node = new Node(name);
  node.setSize(width, height);
  node.setAnchor(...anchor);
  node.setPosition(x, y);
  if (parent) parent.addChild(node);
  return node;
}
