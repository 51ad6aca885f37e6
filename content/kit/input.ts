import type { EditBoxSettings } from '../../src/engine/prefab/ComponentSettings';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { type NodeOptions, use } from './node';
import { sprite } from './sprite';
import { split } from './text';

/** A field to type into. */
export function editBox(name: string, options: NodeOptions & EditBoxSettings & { size: [number, number] }): NodeData {
  const [place, settings] = split(options);
  const field = use('EditBox', { fontSize: 28, color: '#5b3a21', maxLength: 20, ...settings });
  const components = [field, use('EditBoxPlatformCheckCompt'), ...(place.components ?? [])];
  return sprite(name, 'ui/panel/field', { ...place, components });
}
