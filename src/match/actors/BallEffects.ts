/*
 * Shows spine animations on the ball in two ways. The back and front types use fixed skeletons
 * below the ball's node, which an order loads, turns and switches on; the multi-interval type
 * drops copies from the factory among the actors instead. Both go through the same `show` step for
 * angle, scale and animation. A new round ends the slots and hands the collected copies back.
 */
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { AttSide, BallEffectType } from '../../names/match/BattleConst';
import { effectPath } from '../../names/match/Effect';
import type { FootBallActor } from './FootBallActor';
import type { BallEffect, Maybe } from './orders';

/**
 * Types missing here have no skeleton on the ball, so `skeletonOf` gives undefined and callers
 * pass over them.
 */
const SLOT_PATHS: Partial<Record<BallEffectType, string>> = {
  [BallEffectType.back]: 'ball/effect_back',
  [BallEffectType.front]: 'ball/effect_front',
};

/** The trails and flames of the ball: one behind it, one before it, and copies that stay on the pitch. */
export class BallEffects {
  /** The slots run this many times as fast as the match, from its next change of speed on. */
  private timeScaleFactor = 1;
  /** The latest order of each slot. One that was ended while it loaded does not come. */
  private readonly orders = new Map<BallEffectType, object>();
  private copies: { name: string; node: Node }[] = [];

  constructor(private readonly ball: FootBallActor) {}

  /** Effects are drawn for a ball that flies to the right. */
  readonly playEffect = (
    name: string,
    { anim = 'idle', loop = true, type = BallEffectType.front, angle = 0, timeScale = 1, ...look }: BallEffect = {},
    onFront?: (skeleton: Skeleton) => void,
  ): void => {
    const { battle } = this.ball;
    const show = (holder: Node, skeleton: Skeleton) => {
      holder.angle = angle;
      // With no scale given, x is 1 while the left side attacks and -1 otherwise, which mirrors
      // the effect to the ball's direction.
      holder.setScale(look.scale?.x ?? (battle.blackBoard.attSide === AttSide.left ? 1 : -1), look.scale?.y ?? 1);
      skeleton.play(anim, loop);
    };
    this.timeScaleFactor = timeScale;
    if (type === BallEffectType.unfollow_multi_intervals) {
      // A count of 3 and an interval of 0.2 give delays of 0, 0.2 and 0.4; without a count nothing
      // is left behind.
      for (let i = 0; i < (look.count ?? 0); i++)
        battle.task.delayTask(() => this.leaveCopy(name, show), (look.interval ?? 0) * i);
      return;
    }
    const skeleton = this.skeletonOf(type);
    if (!skeleton) return;
    // An empty object equals only itself, so comparing it after loading tells whether this order
    // is still the slot's latest, even if the same effect was asked for twice.
    const order = {};
    this.orders.set(type, order);
    battle.resLoader.loadSpine(effectPath(name), GameModule.Battle, asset => {
      if (this.orders.get(type) !== order) return;
      skeleton.skeleton = asset;
      skeleton.enabled = true;
      show(skeleton.node.parent!, skeleton);
      if (type === BallEffectType.front) onFront?.(skeleton);
    });
  };

  readonly endEffect = (type: Maybe<BallEffectType>): void => {
    if (type == null) return;
    // Dropping the order also stops an asset that is still loading from switching the skeleton on
    // again.
    this.orders.delete(type);
    const skeleton = this.skeletonOf(type);
    if (skeleton) skeleton.enabled = false;
  };

  endBoth(): void {
    this.endEffect(BallEffectType.back);
    this.endEffect(BallEffectType.front);
  }

  changeTimeScale(): void {
    // At a match speed of 2 and a factor of 1.5 a slot runs at 3. Copies are not reached from
    // here.
    for (const type of [BallEffectType.back, BallEffectType.front])
      this.skeletonOf(type)!.speed = this.ball.battle.currTimeScale * this.timeScaleFactor;
  }

  changeRound(): void {
    // The factor goes back to 1 before the speeds are set, or the slots would carry the old factor
    // into the new round.
    this.timeScaleFactor = 1;
    this.changeTimeScale();
    this.endBoth();
    for (const { name, node } of this.copies) this.ball.battle.factory.returnEffect(name, node);
    this.copies = [];
  }

  private skeletonOf(type: BallEffectType): Skeleton | undefined {
    const path = SLOT_PATHS[type];
    return path ? this.ball.node.find(`${path}/spine`)?.get(Skeleton) : undefined;
  }

  private leaveCopy(name: string, show: (holder: Node, skeleton: Skeleton) => void): void {
    const { ball } = this;
    ball.battle.factory.getEffect(name, node => {
      // The parent comes first, because a world position is turned into a local one relative to
      // the parent that the node has at that moment.
      ball.battle.addChildByPath(node, 'actors');
      node.worldPosition = ball.node.worldPosition;
      show(node, node.find('effect')!.get(Skeleton)!);
      this.copies.push({ name, node });
    });
  }
}
