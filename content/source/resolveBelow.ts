/*
 * Copies a node tree and rewrites its `./` references on the way down, each call carrying the path
 * of its node from the root. The given tree is left as it was, so a part used in two places can be
 * resolved differently in each.
 */
import type { ComponentData, NodeData, SettingValue } from '../../src/engine/prefab/PrefabData';

/** Prefabs are built from parts that name nodes below themselves as `./name`; the client wants paths from the root. */
export function resolveBelow(node: NodeData, path = ''): NodeData {
  const resolve = (value: SettingValue | undefined): SettingValue | undefined => {
    if (Array.isArray(value)) return value.map(item => resolve(item) as SettingValue);
    if (typeof value !== 'object' || value === null || !('$node' in value)) return value;
    const target = String(value.$node);
    // In the root's child `a`, `./b` becomes `a/b`; in the root itself, `b`.
    return target.startsWith('./') ? { ...value, $node: path + target.slice(2) } : value;
  };
  const settle = (component: ComponentData) =>
    Object.fromEntries(Object.entries(component).map(([key, value]) => [key, resolve(value)])) as ComponentData;
  return {
    ...node,
    ...(node.components && { components: node.components.map(settle) }),
    ...(node.children && { children: node.children.map(child => resolveBelow(child, `${path}${child.name}/`)) }),
  };
}
