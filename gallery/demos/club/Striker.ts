import { onClick } from '../../../src/engine/input/clicks';
import { Skeleton } from '../../../src/engine/motion/skeleton/Skeleton';
import { tween } from '../../../src/engine/motion/tween/Tween';
import { Component } from '../../../src/engine/scene/Component';
import { registerComponent } from '../../../src/engine/scene/registry';

/** What he does until he is tapped; each act is played over and over. */
const ACTS = [['run', 'run', 'run', 'shoot'], ['jump_heading_shoot'], ['dance8'], ['win']];
/** Seconds from the start of a kick to its hit. */
const HIT = 0.38;
const GOAL = { x: 284, y: 66 };

/** Runs, and kicks the ball beside him into the goal. A tap lets him do something else. */
export class Striker extends Component {
  private figure!: Skeleton;
  private act = 0;
  private step = 0;

  override onLoad(): void {
    this.figure = this.node.find('body')!.get(Skeleton)!;
    this.figure.onComplete = () => this.play(this.step + 1);
    onClick(this.node, () => {
      this.act = (this.act + 1) % ACTS.length;
      this.play(0);
    });
    this.play(0);
  }

  private play(step: number): void {
    const act = ACTS[this.act]!;
    this.step = step % act.length;
    this.figure.play(act[this.step]!);
    if (act[this.step] === 'shoot') this.shoot();
  }

  private shoot(): void {
    const ball = this.node.parent!.find('ball')!;
    const home = ball.position;
    tween(ball)
      .delay(HIT)
      .to(0.4, { ...GOAL, angle: -540 }, { easing: 'quadOut' })
      .delay(0.3)
      .to(0.9, { ...home, angle: 0 }, { easing: 'sineInOut' })
      .start();
  }
}

registerComponent('Striker', Striker);
