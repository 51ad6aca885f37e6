import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { BuildingPlace } from '../../../src/names/society/plaza';
import { type Child, node, type Pair, use } from '../node';
import { progressBar } from '../progress';
import { skeleton } from '../sprite';
import { label } from '../text';
import { figureEffect, footShadow } from './street';

/** A figure of the plaza or a scene, with its name above it. Its box is opened for the user alone. */
export const visitorFigure = (name: string, scale: number, ...children: Child[]): NodeData =>
  node(
    name,
    { scale, components: [use('Box', { width: 44, height: 20, moving: true, enabled: false })] },
    footShadow,
    children.slice(0, 1),
    figureEffect('effect2', 50),
    node('body', {}, skeleton('spine', null), node('hold_front'), node('hold_hand')),
    figureEffect('effect1', 80),
    node('hud', { at: [0, 160] }, label('label_name', '', { style: 'light', fontSize: 19 })),
    children.slice(1),
  );

/** A bar that fills while the user waits at a building; `WaitBar` works it. */
export const waitBar = (at: Pair): NodeData =>
  progressBar('slider', { at, size: [130, 28], barName: 'progress', textName: false, hidden: true });

/**
 * The prefab of a building, with its path. Its children are laid out in the field's units around `foot`, wherever the
 * field puts the building's node and however it scales it.
 */
export function fieldBuilding(
  name: string,
  { pos, scale = 1 }: BuildingPlace,
  foot: Pair,
  ...children: Child[]
): [string, NodeData] {
  const prefab = node(name, {}, ...children);
  const placed = prefab.children?.map(child => ({
    ...child,
    x: (foot[0] + (child.x ?? 0) - pos[0]) / scale,
    y: (foot[1] + (child.y ?? 0) - pos[1]) / scale,
    scale: (typeof child.scale === 'number' ? child.scale : 1) / scale,
  }));
  return [`buildings/${name}`, { ...prefab, children: placed }];
}
