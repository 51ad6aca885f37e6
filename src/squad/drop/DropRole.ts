import { CommonPlayerCloth } from '../../common/avatar/CommonPlayerCloth';
import { RandomUtil } from '../../core/util/RandomUtil';
import type { BaseView } from '../../core/view/BaseView';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';

const SPEED = 100;
const NEAREST = -170;
/** How far to each side a figure goes above a height: the floor narrows towards the back. */
const REACHES = [
  [-15, 100],
  [-40, 130],
  [-60, 180],
  [-80, 210],
  [-100, 240],
] as const;
const WIDEST = 280;

/** A featured player who strolls about the draw screen. He ends with his node. */
export class DropRole {
  private readonly skeleton: Skeleton;

  constructor(
    private readonly root: BaseView,
    private readonly node: Node,
    skin: string,
  ) {
    node.name = `player_${skin}`;
    this.skeleton = node.find('body/spine')!.get(Skeleton)!;
    CommonPlayerCloth.dress(this.skeleton, skin, root.resLoader, () => this.walk());
  }

  private walk(): void {
    const { node } = this;
    if (!node.isValid) return;
    const y = RandomUtil.nextInt(NEAREST, 0);
    const reach = REACHES.find(([above]) => y > above)?.[1] ?? WIDEST;
    const x = RandomUtil.nextInt(-reach, reach);
    node.find('body')!.scaleX = x < node.x ? -1 : 1;
    this.skeleton.play('move', true);
    const way = tween(node).to(Math.hypot(x - node.x, y - node.y) / SPEED, { x, y });
    this.root.addTween(way.call(() => this.rest()).start());
  }

  private rest(): void {
    const choose = () => (RandomUtil.nextBoolean() ? this.walk() : this.rest());
    this.skeleton.play('idle', true);
    this.root.addTween(
      tween(this.node)
        .delay(RandomUtil.nextInt(10, 20) / 10)
        .call(choose)
        .start(),
    );
  }
}
