import { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';

/** What cells are copies of: a prefab, or any instance of it. */
export type CellTemplate = Prefab | Node;

export function prefabOf(template: CellTemplate): Prefab {
  const prefab = template instanceof Prefab ? template : Prefab.of(template);
  if (!prefab) throw new Error(`The cell template "${template.name}" is no instance of a prefab.`);
  return prefab;
}
