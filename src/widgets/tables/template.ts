import { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';

/** What cells are copies of: a prefab, any instance of it, or a part of one. */
export type CellTemplate = Prefab | Node;

export function copyOf(template: CellTemplate): Node {
  return template instanceof Prefab ? template.instantiate() : Prefab.copyOf(template);
}
