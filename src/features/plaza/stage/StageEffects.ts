import { Skeleton } from '../../../engine/motion/skeleton/Skeleton';
import { tween } from '../../../engine/motion/tween/Tween';
import type { PointData } from '../../../engine/pixi';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import { WalkLayer } from '../../../town/walk/WalkLayer';
import { tenthsBetween } from '../field/chance';
import type { StageField } from './StageField';

/** The height of the stage's front edge, where the light stands and flowers land. */
const FRONT_Y = -270;
const POINT = { hops: 3, seconds: 0.4, fade: 0.5 };
const FLOWER_SECONDS = 0.3;

const anywhereOnStage = () => ({ x: tenthsBetween(-260, 282), y: tenthsBetween(-292, -211) });

/** The stage's light, the spotlights that seek the performers, and the flowers that are thrown to them. */
export class StageEffects {
  private readonly light: Skeleton;
  private readonly points: Node[] = [];
  private readonly flowers: Node[] = [];

  constructor(
    private readonly field: StageField,
    light: Prefab,
    private readonly pointPrefab: Prefab,
    private readonly flowerPrefab: Prefab,
  ) {
    const node = field.place(light, WalkLayer.mid_front, { x: 0, y: FRONT_Y });
    node.siblingIndex = 0;
    this.light = node.find('light')!.get(Skeleton)!;
  }

  playLight(animation: string, loop: boolean): void {
    this.light.play(animation, loop);
  }

  addPoint({ x, y }: PointData): void {
    const point = this.field.place(this.pointPrefab, WalkLayer.mid_front, anywhereOnStage());
    const search = tween(point);
    for (let hop = 0; hop < POINT.hops; hop++) search.to(POINT.seconds, anywhereOnStage());
    search.to(POINT.seconds, { x, y }).start();
    this.points.push(point);
  }

  fadeOutPoints(): void {
    for (const point of this.points.splice(0))
      this.field.discardAfter(tween(point).to(POINT.fade, { opacity: 0 }), point);
  }

  addFlower(from: PointData): void {
    const flower = this.field.place(this.flowerPrefab, WalkLayer.mid_front, from);
    const landing = { x: from.x + tenthsBetween(-50, 50), y: FRONT_Y + tenthsBetween(-10, 10) };
    tween(flower).to(FLOWER_SECONDS, landing).start();
    this.flowers.push(flower);
  }

  clearFlowers(): void {
    for (const flower of this.flowers.splice(0)) flower.destroy();
  }

  clear(): void {
    this.clearFlowers();
    for (const point of this.points.splice(0)) point.destroy();
  }
}
