/** The form in which prefabs are declared and travel: plain JSON. Nothing here knows the running engine. */
export interface PrefabData {
  /** Instances keep the root's name: as a rule the last word of the prefab's path. */
  root: NodeData;
}

export interface NodeData {
  name: string;
  /** Position of the anchor from the parent's anchor, in design units, y upwards. */
  x?: number;
  y?: number;
  /** Degrees, counter-clockwise. */
  angle?: number;
  /** One number for both axes, or one for each. */
  scale?: number | [x: number, y: number];
  width?: number;
  height?: number;
  /** 0.5, 0.5 when absent; 0, 0 is the lower left corner. */
  anchor?: [x: number, y: number];
  active?: false;
  opacity?: number;
  layer?: number;
  components?: ComponentData[];
  children?: NodeData[];
}

/** A component by its registered name, with the settings that are assigned to it. */
export interface ComponentData {
  type: string;
  [setting: string]: SettingValue | undefined;
}

export type SettingValue =
  string | number | boolean | null | AssetRef | NodeRef | SettingValue[] | { [key: string]: SettingValue | undefined };

/** Stands for an asset; it is loaded before the prefab counts as loaded. */
export interface AssetRef {
  $asset: AssetKind;
  bundle: string;
  path: string;
}

/** Stands for a node of the same prefab by its path below the root ('' is the root), or for a component on it. */
export interface NodeRef {
  $node: string;
  component?: string;
}

export type AssetKind = 'prefab' | 'picture' | 'skeleton' | 'clip' | 'sound' | 'text' | 'json';

export function assetKey(ref: AssetRef): string {
  return `${ref.$asset}:${ref.bundle}:${ref.path}`;
}
