import type { BaseView } from '../../../core/view/BaseView';
import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { type Tween, tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Node } from '../../../engine/scene/Node';
import type { Shooter } from '../records';
import { ActivityBattlePlayer } from './ActivityBattlePlayer';

const SPOT = { x: 0, y: 15 };
const GOAL_LINE = { x: 150, y: 0 };
const KEEPER = { skinKey: 'penaltyKeeper', cloth: '2', isKeeper: true };

/** Ball, goal, shooter and goalkeeper of the penalty match. The goal stands on the right. */
export class ActivityDianQiuField {
  readonly door: Skeleton;
  readonly shooter: ActivityBattlePlayer;
  readonly keeper: ActivityBattlePlayer;
  /** It moves over the ground, and its child "mask" up from there. */
  private readonly ball: Node;
  private flight: Tween<Node>[] = [];

  constructor(
    private readonly root: BaseView,
    { pic, avatar }: Shooter,
    onReady: () => void,
  ) {
    let missing = 2;
    const arrive = () => --missing === 0 && onReady();
    const look = { skinKey: avatar ? `${pic}_${avatar}` : pic, cloth: '1', isKeeper: false };
    this.ball = root.getNode('actors/ball')!;
    this.door = root.findComponent('actors/spine_door_top', Skeleton)!;
    this.shooter = new ActivityBattlePlayer(root, root.getNode('actors/shooter')!, look, arrive);
    this.keeper = new ActivityBattlePlayer(root, root.getNode('actors/keeper')!, KEEPER, arrive);
  }

  moveBall({ x, y }: PointData, height: number, seconds: number): void {
    this.flight = [tween(this.ball).to(seconds, { x, y }), tween(this.ball.find('mask')!).to(seconds, { y: height })];
    for (const part of this.flight) this.root.addTween(part.start());
  }

  hideBall(): void {
    for (const part of this.flight) part.stop();
    this.ball.active = false;
  }

  /** For the next kick. */
  reset(): void {
    this.ball.active = true;
    this.ball.position = SPOT;
    this.ball.find('mask')!.y = 0;
    this.door.play('idle', true);
    this.keeper.node.position = GOAL_LINE;
    this.keeper.idle();
    this.shooter.idle();
  }
}
