import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../../engine/scene/Node';
import type { Effect } from '../../../names/match/Effect';
import type { Vector } from '../../clock/BattleTween';
import type { AnyFlow } from '../BaseFlow';

/** An effect that a flow keeps through several beats. It goes back to the pool once: at the end of the round at the latest. */
export class HeldEffect {
  private isReleased = false;

  private constructor(
    private readonly flow: AnyFlow,
    private readonly key: Effect,
    readonly node: Node,
  ) {
    flow.battle.addChangeRoundCallback(() => this.release());
  }

  static take(flow: AnyFlow, key: Effect, anim: string, loop: boolean, onReady: (effect: HeldEffect) => void): void {
    flow.getEffect(key, anim, loop, node => onReady(new HeldEffect(flow, key, node)));
  }

  private get skeleton(): Skeleton | undefined {
    return this.isReleased ? undefined : this.node.find('effect')?.get(Skeleton);
  }

  play(anim: string, loop = false): void {
    this.skeleton?.play(anim, loop);
  }

  /** It plays on while the match stands still. */
  breakPause(): void {
    if (this.skeleton) this.skeleton.speed = this.flow.battle.timeScale;
  }

  flyTo(target: Vector, seconds: number, onArrive: () => void): void {
    const { node } = this;
    this.flow.battle.tween.doVec3(node.position, target, seconds, ({ x, y }) => node.setPosition(x, y), 0, onArrive);
  }

  release(): void {
    if (!this.isReleased) this.flow.battle.factory.returnEffect(this.key, this.node);
    this.isReleased = true;
  }

  releaseAfter(seconds: number): void {
    this.flow.wait(seconds, () => this.release());
  }
}
