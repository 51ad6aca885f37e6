import type { ClipTrack } from '../../../src/engine/prefab/ClipData';
import type { ComponentData, NodeData } from '../../../src/engine/prefab/PrefabData';
import { type Child, clipRef, use } from '../node';
import { type SpriteOptions, sprite } from '../sprite';
import { type LabelOptions, label } from '../text';

/** A picture of the match's own art. */
export const matchSprite = (name: string, path: string, options: SpriteOptions = {}, ...children: Child[]): NodeData =>
  sprite(name, `battle:texture/${path}`, options, ...children);

/** A text over the pitch, made smaller until it fits its size. */
export const caption = (
  name: string,
  text: string,
  at: [x: number, y: number],
  size: [width: number, height: number],
  look: LabelOptions = {},
): NodeData => label(name, text, { at, size, style: 'light', fontSize: Math.round(size[1] * 0.76), ...look });

/** The two halves of the screen: the sign of x on each. */
export const SIDES = [
  ['left', -1],
  ['right', 1],
] as const;

/** The user's side is blue everywhere, the opponent's red. */
export const OWNERS = [
  ['user', 'blue'],
  ['enemy', 'red'],
] as const;

type Key = [time: number, value: number, easing?: string];

/** How one number of a node changes in a clip. */
export const track = (path: string, property: string, ...keys: Key[]): ClipTrack => ({
  node: path,
  property,
  keys: keys.map(([time, value, easing]) => ({ time, value, easing })),
});

/** Plays a clip of the match as soon as its node shows. */
export const playing = (clip: string): ComponentData =>
  use('ClipPlayer', { clips: [clipRef('battle', clip)], defaultClip: clip, playOnLoad: true });
