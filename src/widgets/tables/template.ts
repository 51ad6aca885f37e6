import { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';

/** What cells are copies of: a prefab, any instance of it, or a part of one. */
export type CellTemplate = Prefab | Node;

/** As the prefab declares it, whatever has been done to the template since. */
export function copyOf(template: CellTemplate): Node {
  if (template instanceof Prefab) return template.instantiate();
  let path = '';
  for (let node: Node | null = template; node; node = node.parent) {
    const prefab = Prefab.of(node);
    if (prefab) return prefab.instantiate(path);
    path = `${node.name}/${path}`;
  }
  throw new Error(`The cell template "${template.name}" comes from no prefab.`);
}
