import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { CityPhyGroup } from '../../../src/names/town';
import { FOOT } from '../../paint/town/parts';
import { type Child, clipRef, type NodeOptions, node, type Pair, use } from '../node';
import { type SpriteOptions, skeleton, sprite } from '../sprite';
import { label } from '../text';

/** The path of one of the street's small pictures. */
export const thing = (name: string): string => `main:textures/city/things/${name}`;

/** A picture of the town that stands with its ground line at `at`. */
export const upright = (
  name: string,
  path: string | null,
  [x, y]: Pair = [0, 0],
  options: SpriteOptions = {},
): NodeData => sprite(name, path, { at: [x, y - FOOT], anchor: [0.5, 0], ...options });

/** A place that reacts when the user walks into it. Its name and its parent's say how. */
export const trigger = (
  name: string,
  at: Pair,
  size: Pair,
  options: NodeOptions = {},
  ...children: Child[]
): NodeData =>
  node(
    name,
    { at, size, ...options, components: [use('Box', { sensor: true, group: CityPhyGroup.interactive })] },
    ...children,
  );

/** Nobody walks through it. */
export const solid = (name: string, at: Pair, size: Pair, options: NodeOptions = {}): NodeData =>
  node(name, { at, size, ...options, components: [use('Box')] });

/** The mark on the ground where the user is to step. */
export const mat = (options: SpriteOptions = {}): NodeData =>
  sprite('mat', thing('mat'), { components: [looping('townPulse')], ...options });

/** A trigger with a mark on the pavement. */
export const doormat = (name: string, at: Pair): NodeData => trigger(name, at, [110, 50], {}, mat());

/** Plays one of the town's clips without end. */
export const looping = (clip: string) => use('ClipPlayer', { clips: [clipRef('main', clip)], playOnLoad: true });

/** The rank of a node among the buildings. */
export const stacked = (index: number): NodeOptions => ({ components: [use('SortIndex', { index })] });

/** The components of scenery that goes a share of the camera's way with it. */
export const far = (follow: number) => [use('Parallax', { follow })];

const rideShadow = (name: string, x: number) => sprite(name, 'ui/shadow', { at: [x, 0], size: [150, 30] });

/** The shadow of a figure's ride, one for each way that it may face. */
export const carShadow = node('carShadow', { hidden: true }, rideShadow('left', -6), rideShadow('right', 6));

/** A place for what shines around a figure or its ride. */
export const figureEffect = (name: string, y: number): NodeData =>
  node(name, { at: [0, y] }, skeleton('spine', null, { hidden: true }));

export const footShadow = sprite('shadow', 'ui/shadow', { size: [76, 24] });

/** What somebody in the street says, in a bubble whose middle is at `y`. */
export const speech = (y: number, width: number): NodeData[] => [
  sprite('sprite_bg', 'ui/bubble', { at: [0, y], size: [width, 150] }),
  label('label_content', '', { at: [0, y + 10], size: [width - 44, 100], fontSize: 27, lineHeight: 33 }),
];

/** On the bubble of a store that takes no more. */
export const fullTag = (x: number): NodeData =>
  sprite(
    'maxNum',
    'ui/tag/red',
    { at: [x, 48], size: [64, 36], hidden: true },
    label('txt', '已满', { style: 'light', fontSize: 22 }),
  );
