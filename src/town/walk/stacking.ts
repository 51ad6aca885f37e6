import type { Node } from '../../engine/scene/Node';
import { SortIndex } from '../../widgets/layouts/SortIndex';

const depthOf = (node: Node) => -node.y;
const indexOf = (node: Node) => node.get(SortIndex)?.index ?? 0;

/** What stands lower on the screen is drawn over what stands higher. */
export const sortZ = (layer: Node): void => stack(layer, depthOf);

/** Nodes without a `SortIndex` count as 0. */
export const sortByIndex = (layer: Node): void => stack(layer, indexOf);

/** Equal ones keep their order. */
function stack({ children }: Node, rankOf: (node: Node) => number): void {
  if (children.every((child, i) => i === 0 || rankOf(children[i - 1]) <= rankOf(child))) return;
  const sorted = [...children].sort((a, b) => rankOf(a) - rankOf(b));
  for (const [i, child] of sorted.entries()) child.siblingIndex = i;
}
