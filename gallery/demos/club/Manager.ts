/*
 * Moves the manager about the grass and lets the coach react to him. A tap sets a goal, each
 * update turns the way there into a velocity for the physics box, and the box's contacts with a
 * spot begin and end the greeting. The goal is what links the tap to the walk.
 */
import { Sprite } from '../../../src/engine/draw/sprite/Sprite';
import { onClick } from '../../../src/engine/input/clicks';
import { pointOn } from '../../../src/engine/input/touchTargets';
import { Skeleton } from '../../../src/engine/motion/skeleton/Skeleton';
import { Box } from '../../../src/engine/physics/Box';
import type { PointData } from '../../../src/engine/pixi';
import { Component } from '../../../src/engine/scene/Component';
import type { Node } from '../../../src/engine/scene/Node';
import { registerComponent } from '../../../src/engine/scene/registry';
import { say } from './say';

const SPEED = 22;
const LIT = 0xffd93b;
/** Nearer than this he has arrived. */
const NEAR = 8;
const FIELD = { left: -330, right: 330, bottom: -165, top: 40 };

const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Walks to where the grass is tapped. The coach greets him as he steps on the marked spot, and sees him off. */
export class Manager extends Component {
  private box!: Box;
  private goal!: PointData;

  override onLoad(): void {
    const grass = this.node.parent!.parent!;
    this.box = this.node.get(Box)!;
    // With the goal where he stands, the distance is 0 and he idles until the first tap.
    this.goal = this.node.position;
    onClick(grass, ({ point }) => this.walkTo(pointOn(grass, point)!));
    this.box.events.on('contactBegin', spot => this.meet(spot.node, true));
    this.box.events.on('contactEnd', spot => this.meet(spot.node, false));
  }

  override update(): void {
    const { x, y } = this.node;
    const way = { x: this.goal.x - x, y: this.goal.y - y };
    const distance = Math.hypot(way.x, way.y);
    // A factor for the way, not a speed: 30 across and 40 up are 50 away, 22 / 50 is 0.44, and the
    // velocity becomes 13.2 and 17.6, which is 22 long. Close to the goal it is 0, which also
    // avoids a division by 0.
    const speed = distance > NEAR ? SPEED / distance : 0;
    this.box.velocity = { x: way.x * speed, y: way.y * speed };
    this.show(speed > 0 ? 'run' : 'idle');
    // Whoever stands nearer covers the others.
    this.node.siblingIndex = this.node.parent!.children.filter(other => other.y > y).length;
  }

  private walkTo({ x, y }: PointData): void {
    this.goal = { x: clamp(x, FIELD.left, FIELD.right), y: clamp(y, FIELD.bottom, FIELD.top) };
    // Only the body is mirrored, so the words in his bubble stay readable when he faces left.
    this.node.find('body')!.scaleX = this.goal.x < this.node.x ? -1 : 1;
  }

  private show(animation: string): void {
    const body = this.node.find('body')!.get(Skeleton)!;
    // Each update asks for an animation; playing the same one again every time would keep it at
    // its beginning.
    if (body.animation !== animation) body.play(animation, true);
  }

  private meet(spot: Node, here: boolean): void {
    const coach = this.node.parent!.find('coach')!;
    spot.get(Sprite)!.color = here ? LIT : 0xffffff;
    coach
      .find('body')!
      .get(Skeleton)!
      .play(here ? 'cheer' : 'idle', true);
    say(coach, here ? '经理来了，开练！' : '慢走，下次再来！', 2);
  }
}

registerComponent('Manager', Manager);
