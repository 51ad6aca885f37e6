import type { MaskSettings, SkeletonSettings, SpriteSettings } from '../../src/engine/prefab/ComponentSettings';
import type { NodeData } from '../../src/engine/prefab/PrefabData';
import { type Child, fill, type NodeOptions, node, picture, skeletonRef, use } from './node';
import { split } from './text';

export type SpriteOptions = NodeOptions & Omit<SpriteSettings, 'picture'>;

/** A picture. With a size it is stretched, its borders kept; without, the node is as large as the picture. */
export function sprite(name: string, path: string | null, options: SpriteOptions = {}, ...children: Child[]): NodeData {
  const [place, settings] = split(options);
  const fit: SpriteSettings = place.size || place.pin ? { mode: 'sliced' } : { sizeFrom: 'picture' };
  const component = use('Sprite', { ...(path && { picture: picture(path) }), ...fit, ...settings });
  return node(name, { ...place, components: [component, ...(place.components ?? [])] }, ...children);
}

/** A sprite whose picture the code sets: it keeps its place and size. */
export const slot = (
  name: string,
  size: [number, number],
  options: SpriteOptions = {},
  ...children: Child[]
): NodeData => sprite(name, null, { size, ...options }, ...children);

export type SkeletonOptions = NodeOptions & Omit<SkeletonSettings, 'skeleton'>;

/** A jointed figure, which plays its animation again and again. Without a path, code gives it its skeleton. */
export function skeleton(
  name: string,
  path: string | null,
  options: SkeletonOptions = {},
  ...children: Child[]
): NodeData {
  const [place, settings] = split(options);
  const component = use('Skeleton', { ...(path && { skeleton: skeletonRef(path) }), animation: 'idle', ...settings });
  return node(name, { ...place, components: [component, ...(place.components ?? [])] }, ...children);
}

/** A plain coloured area. */
export const area = (name: string, color: string, options: SpriteOptions = {}, ...children: Child[]): NodeData =>
  sprite(name, 'ui/white', { color, ...options }, ...children);

/** Shows of its children only what lies inside it. */
export const masked = (name: string, options: NodeOptions & MaskSettings, ...children: Child[]): NodeData => {
  const [place, settings] = split(options);
  return node(name, { ...place, components: [use('Mask', settings), ...(place.components ?? [])] }, ...children);
};

/** A mark for news; shown by code. */
export const redDot = (at: [number, number], name = 'redTip'): NodeData =>
  sprite(name, 'ui/dot', { at, size: [32, 32], hidden: true });

/** Takes all touches that nothing above it took. */
export const blocker = (name = 'block', hidden = true): NodeData =>
  node(name, { pin: fill, size: [750, 1334], hidden, components: [use('InputBlocker')] });
