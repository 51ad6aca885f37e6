import type { ComponentSettings, PinnedEdgesSettings } from '../../src/engine/prefab/ComponentSettings';
import type { AssetKind, AssetRef, ComponentData, NodeData, NodeRef } from '../../src/engine/prefab/PrefabData';
import type { WidgetSettings } from './WidgetSettings';

/** A place or a size. */
export type Pair = [number, number];

/** Where a node stands and what it carries, in the short form of this kit. */
export interface NodeOptions {
  /** Position of the anchor from the parent's anchor, y upwards. */
  at?: [x: number, y: number];
  size?: [width: number, height: number];
  /** The middle when absent; [0, 1] is the upper left corner. */
  anchor?: [x: number, y: number];
  scale?: number | [x: number, y: number];
  angle?: number;
  opacity?: number;
  /** Which cameras draw it; only for the root of a world of its own, such as a town or a pitch. */
  layer?: number;
  hidden?: boolean;
  /** Distances from the parent's edges, kept on every screen. */
  pin?: PinnedEdgesSettings;
  components?: ComponentData[];
}

/** Children may be given conditionally and in lists. */
export type Child = NodeData | false | undefined | Child[];

const flat = (children: Child[]): NodeData[] =>
  children.flatMap(child => (Array.isArray(child) ? flat(child) : child ? [child] : []));

/** Code finds nodes by path, and of two with one name it would find the first only. */
function expectOwnNames(parent: string, children: NodeData[]): void {
  const names = children.map(({ name }) => name);
  const twice = names.find((name, i) => names.indexOf(name) < i);
  if (twice !== undefined) throw new Error(`Two children of the node "${parent}" are named "${twice}".`);
}

export function node(name: string, options: NodeOptions = {}, ...children: Child[]): NodeData {
  const { at, size, anchor, scale, angle, opacity, layer, hidden, pin, components = [] } = options;
  const all = pin ? [...components, use('PinnedEdges', pin)] : components;
  const below = flat(children);
  expectOwnNames(name, below);
  return {
    name,
    ...(at && { x: at[0], y: at[1] }),
    ...(size && { width: size[0], height: size[1] }),
    ...(anchor && { anchor }),
    ...(scale !== undefined && { scale }),
    ...(angle && { angle }),
    ...(opacity !== undefined && { opacity }),
    ...(layer !== undefined && { layer }),
    ...(hidden && { active: false as const }),
    ...(all.length > 0 && { components: all }),
    ...(below.length > 0 && { children: below }),
  };
}

type Known = ComponentSettings & WidgetSettings;

/** A component of the engine or of the widgets, with checked settings. */
export const use = <K extends keyof Known>(type: K, settings?: Known[K]): ComponentData =>
  ({ type, ...settings }) as ComponentData;

/** A screen's own component, by its registered name. */
export const script = (type: string, settings: Omit<ComponentData, 'type'> = {}): ComponentData => ({
  type,
  ...settings,
});

/** Covers the parent whatever the screen's height. */
export const fill: PinnedEdgesSettings = { left: 0, right: 0, top: 0, bottom: 0 };

const asset = (kind: AssetKind, module: string, path: string, folder: 'res' | 'prefab' = 'res'): AssetRef => ({
  $asset: kind,
  bundle: `module-${module}-${folder}`,
  path,
});

/** Of the module common when the path names none. */
function resource(kind: AssetKind, path: string): AssetRef {
  const split = path.indexOf(':');
  return split < 0 ? asset(kind, 'common', path) : asset(kind, path.slice(0, split), path.slice(split + 1));
}

/** A picture by its path; `module:path` for one of another module than common. */
export const picture = (path: string): AssetRef => resource('picture', path);

/** A skeleton, named like a picture. */
export const skeletonRef = (path: string): AssetRef => resource('skeleton', path);

export const prefabRef = (module: string, path: string): AssetRef => asset('prefab', module, path, 'prefab');

/** A clip that a prefab file of the module declares beside its prefab. */
export const clipRef = (module: string, name: string): AssetRef => asset('clip', module, name, 'prefab');

/** A node below the one whose component names it, wherever that one ends up in a prefab. */
export const below = (path: string, component?: string): NodeRef => ({
  $node: `./${path}`,
  ...(component && { component }),
});

/** A node of the kit with further children, above its own. */
export const withChildren = (parent: NodeData, ...more: NodeData[]): NodeData => ({
  ...parent,
  children: [...(parent.children ?? []), ...more],
});
