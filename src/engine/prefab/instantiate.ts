import type { Asset } from '../assets/Asset';
import { reportError } from '../errors';
import type { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { componentClass } from '../scene/registry';
import { type AssetRef, assetKey, type ComponentData, type NodeData, type NodeRef } from './PrefabData';

type Assets = ReadonlyMap<string, Asset>;

/** A setting that names a node can be given only when the whole tree stands. */
interface OpenReference {
  component: Component;
  setting: string;
  reference: NodeRef;
}

/**
 * Builds the nodes and components of a declaration. `where` names it in error messages. References begin at the root of the
 * prefab: `path` leads from there to `data`.
 */
export function instantiate(data: NodeData, assets: Assets, where: string, path = ''): Node {
  const open: OpenReference[] = [];
  const root = build(data, assets, where, open);
  for (const { component, setting, reference } of open) {
    const target = resolveNode(root, reference, path);
    if (target) component.configure({ [setting]: target });
    else reportError(where, new Error(`"${setting}" names the node "${reference.$node}", which is not there.`));
  }
  return root;
}

function build(data: NodeData, assets: Assets, where: string, open: OpenReference[]): Node {
  const node = new Node(data.name);
  place(node, data);
  for (const component of data.components ?? []) addComponent(node, component, assets, where, open);
  for (const child of data.children ?? []) node.addChild(build(child, assets, where, open));
  return node;
}

function place(node: Node, data: NodeData): void {
  if (data.x || data.y) node.setPosition(data.x ?? 0, data.y ?? 0);
  if (data.width || data.height) node.setSize(data.width ?? 0, data.height ?? 0);
  if (data.anchor) node.setAnchor(data.anchor[0], data.anchor[1]);
  if (data.angle) node.angle = data.angle;
  if (typeof data.scale === 'number') node.setScale(data.scale);
  else if (data.scale) node.setScale(data.scale[0], data.scale[1]);
  if (data.opacity !== undefined) node.opacity = data.opacity;
  if (data.layer !== undefined) node.layer = data.layer;
  if (data.active === false) node.active = false;
}

function addComponent(node: Node, data: ComponentData, assets: Assets, where: string, open: OpenReference[]): void {
  const { type, ...settings } = data;
  const cls = componentClass(type);
  if (!cls) {
    reportError(where, new Error(`The component "${type}" on the node "${node.name}" is not registered.`));
    return;
  }
  const given: Record<string, unknown> = {};
  const references: Omit<OpenReference, 'component'>[] = [];
  for (const [setting, value] of Object.entries(settings)) {
    if (isNodeRef(value)) references.push({ setting, reference: value });
    else given[setting] = resolveAssets(value, assets);
  }
  const component = node.add(cls, given);
  for (const reference of references) open.push({ component, ...reference });
}

/** Nothing for a node outside of the part that is built. */
function resolveNode(root: Node, { $node, component }: NodeRef, path: string): Node | Component | undefined {
  const start = path && `${path}/`;
  const inside = $node.startsWith(start) ? root.find($node.slice(start.length)) : undefined;
  const node = $node === path ? root : inside;
  return component ? node?.get(component) : node;
}

/** A copy with the real assets in place of their references. */
export function resolveAssets(value: unknown, assets: Assets): unknown {
  if (isAssetRef(value)) return assets.get(assetKey(value)) ?? null;
  if (Array.isArray(value)) return value.map(item => resolveAssets(item, assets));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, resolveAssets(item, assets)]));
}

function isNodeRef(value: unknown): value is NodeRef {
  return typeof value === 'object' && value !== null && '$node' in value;
}

function isAssetRef(value: unknown): value is AssetRef {
  return typeof value === 'object' && value !== null && '$asset' in value;
}

/** Every asset that a declaration names, each once. */
export function assetRefs(data: object): AssetRef[] {
  const found = new Map<string, AssetRef>();
  const collect = (value: unknown): void => {
    if (isAssetRef(value)) found.set(assetKey(value), value);
    else if (typeof value === 'object' && value !== null) Object.values(value).forEach(collect);
  };
  collect(data);
  return [...found.values()];
}
