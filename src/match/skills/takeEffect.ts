import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import type { Effect } from '../../names/match/Effect';
import type { BattleEngine } from '../BattleEngine';

/** An effect that is playing, on the pitch. Whoever takes it places it, and hands it back with `returnEffect`. */
export function takeEffect(
  battle: BattleEngine,
  key: Effect,
  animation: string | undefined,
  loop: boolean,
  onReady: (node: Node) => void,
): void {
  battle.factory.getEffect(key, node => {
    battle.addChild(node);
    if (animation) node.find('effect')?.get(Skeleton)?.play(animation, loop);
    onReady(node);
  });
}
