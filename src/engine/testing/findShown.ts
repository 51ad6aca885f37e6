import { Label } from '../draw/text/Label';
import { director } from '../scene/Director';
import type { Node } from '../scene/Node';

/** Every node that is switched on in the scene, in the order in which they are drawn. */
export function shownNodes(from: Node = director.scene, found: Node[] = []): Node[] {
  if (!from.active) return found;
  found.push(from);
  for (const child of from.children) shownNodes(child, found);
  return found;
}

/** The topmost shown node whose path ends as given; without one, the topmost label with that text. */
export function findShown(pathOrText: string): Node | undefined {
  const nodes = shownNodes().reverse();
  const byPath = nodes.map(node => node.find(pathOrText)).find(node => node?.activeInHierarchy);
  return byPath ?? nodes.find(node => node.get(Label)?.text === pathOrText);
}
