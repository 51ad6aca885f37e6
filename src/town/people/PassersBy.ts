import { RandomUtil } from '../../core/util/RandomUtil';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import { screen } from '../../engine/scene/Screen';
import { GameManager } from '../../model/GameManager';
import { CityLayer, CityPlayerAnim } from '../city/CityConst';
import type { CityView } from '../city/CityView';
import { dressAsCast } from '../walk/figure/cast';

/** Their looks follow from their keys. Each keeps to a lane of his own. */
const PEOPLE = [
  { skin: 'luren1', y: 236 },
  { skin: 'luren2', y: 12 },
  { skin: 'luren3', y: 168 },
];
/** Beyond the screen's edge they are not seen; farther away than `LOST` they come back as new. */
const UNSEEN = 90;
const LOST = 700;
/** Seconds by which each is ahead of the one before him. */
const HEAD_START = 4;
/** Units a second at which their legs move as they were drawn. */
const FULL_PACE = 150;

interface Stroller {
  node: Node;
  spine: Skeleton;
  /** Units a second, negative to the left. */
  speed: number;
}

/** People who stroll through the picture once the club is known. A few will do: whoever has left it comes in again. */
export class PassersBy {
  private readonly strollers: Stroller[] = [];

  constructor(private readonly town: CityView) {}

  init(): void {
    const { town } = this;
    if (!GameManager.Instance.hasFinishGuide()) return;
    for (const { skin, y } of PEOPLE)
      town.spawn('city/prefab_city_passer', CityLayer.mid_mid, { x: 0, y }, node => {
        const stroller = { node, spine: node.find('body/spine')!.get(Skeleton)!, speed: 0 };
        node.active = false;
        dressAsCast(stroller.spine, skin, town.resLoader, () => {
          stroller.spine.play(CityPlayerAnim.move1, true);
          this.sendIn(stroller, town.user.node.x);
          // At first they are on their ways already, each at another point of it.
          node.x += stroller.speed * HEAD_START * this.strollers.length;
          this.strollers.push(stroller);
        });
      });
  }

  lateUpdate(dt: number): void {
    const { cityCamera } = this.town;
    for (const stroller of this.strollers) {
      const { node, speed } = stroller;
      node.x += speed * dt;
      node.active = cityCamera.sees(node.x, UNSEEN);
      if (!cityCamera.sees(node.x, LOST)) this.sendIn(stroller, cityCamera.camera.x);
    }
  }

  private sendIn(stroller: Stroller, middle: number): void {
    const side = RandomUtil.nextBoolean() ? 1 : -1;
    const pace = RandomUtil.nextInt(70, 120);
    stroller.node.x = middle + side * (screen.width / 2 + RandomUtil.nextInt(UNSEEN, LOST / 2));
    stroller.node.find('body')!.scaleX = -side;
    stroller.speed = -side * pace;
    stroller.spine.speed = pace / FULL_PACE;
  }
}
