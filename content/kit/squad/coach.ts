import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import { upTo } from '../../../src/names/upTo';
import { attrNames } from '../../catalogue/squad/attributes';
import { row } from '../list';
import type { NodeOptions } from '../node';
import { sprite } from '../sprite';

/** Five stars, named by a prefix and their number; code hides those that are not earned, and the rest close up. */
export const earnedStars = (name: string, prefix: string, side: number, options: NodeOptions = {}): NodeData =>
  row(
    name,
    { size: [side * 4.4, side], gap: -side * 0.15, ...options },
    upTo(5).map(n => sprite(`${prefix}${n}`, 'texture/card/sprite_card_star_light', { size: [side, side] })),
  );

/** The eight attributes in the order in which coaches show them, with their names. */
export const COACH_ATTRS = (['hp', 'resist', 'kick', 'intercept', 'pass', 'def', 'att', 'keep'] as const).map(
  key => [key, attrNames[key]] as const,
);

export const attrIcon = (key: string, at: [number, number], side = 40): NodeData =>
  sprite('icon', `texture/attr/sprite_icon_Affect_${key}`, { at, size: [side, side] });
