import { type Tween, tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';

const TURN_SECONDS = 6;

/** Turns a glow clockwise until tweens with the tag are stopped. */
export function spinGlow(glow: Node, tag: number): Tween<Node> {
  return tween(glow).by(TURN_SECONDS, { angle: -360 }).repeat().tag(tag).start();
}
