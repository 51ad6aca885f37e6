import type { PointData } from '../../../engine/pixi';
import type { BaseActor } from '../../actors/BaseActor';
import type { PlayerActor } from '../../actors/PlayerActor';

/** So many pixels to the right of somebody, and above him. */
export const beside = ({ node }: BaseActor, dx: number, dy: number): PointData => ({ x: node.x + dx, y: node.y + dy });

/** A point that is given for the left team, as it lies for this player's team. */
export const mirrored = ({ forward }: PlayerActor, { x, y }: PointData): PointData => ({ x: x * forward, y });

/** In pixels. */
export const distance = (from: PointData, to: PointData): number => Math.hypot(to.x - from.x, to.y - from.y);
