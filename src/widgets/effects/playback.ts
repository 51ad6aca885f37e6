import { ClipPlayer } from '../../engine/motion/clip/ClipPlayer';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';

/** How fast an effect runs: its skeleton, or else all clips on it and below. */
export function setEffectSpeed(effect: Node, speed: number): void {
  const skeleton = effect.get(Skeleton);
  if (skeleton) {
    skeleton.speed = speed;
    return;
  }
  for (const player of effect.getAllBelow(ClipPlayer)) {
    const state = player.state();
    if (state) state.speed = speed;
  }
}

/** Plays an effect once from its start. Gives the seconds until its longest clip is over. */
export function playClips(effect: Node): number {
  const players = effect.getAllBelow(ClipPlayer);
  for (const player of players) player.play();
  return Math.max(0, ...players.map(player => lengthOf(player)));
}

function lengthOf(player: ClipPlayer): number {
  const state = player.state();
  return state && state.speed > 0 ? state.duration / state.speed : 0;
}
