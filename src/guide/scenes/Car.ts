import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import type { Scene, Spot } from './Scene';

/** A vehicle of a scene, with the boards on which its passengers speak. It is drawn facing left. */
export class Car {
  private constructor(
    private readonly scene: Scene,
    readonly node: Node,
  ) {}

  static async bring(scene: Scene, name: 'car' | 'car2' | 'car3', at: Spot, size: number): Promise<Car> {
    const car = new Car(scene, await scene.prop(`city/guide/prefab_city_guide_${name}`, at));
    car.resize(size);
    return car;
  }

  /** Below 0 it faces right. */
  resize(size: number): void {
    this.node.find('car')!.setScale(size, Math.abs(size));
  }

  play(anim: string, loop = true): void {
    this.node.find('car')!.get(Skeleton)!.play(anim, loop);
  }

  drive(to: Spot, seconds: number, anim = 'idle'): Promise<void> {
    this.play(anim);
    return this.scene.move(this.node, to, seconds);
  }

  /** Until a tap. */
  async say(textKey: string, speaker = 'dialog'): Promise<void> {
    const board = this.node.find(speaker)!;
    // Its place is below the car, where the street's foreground would hide it.
    board.setParent(this.scene.town.ui, { keepWorld: true });
    board.active = true;
    setLabel(board.find('label_content'), getText(textKey));
    await this.scene.tap();
    board.active = false;
    board.setParent(this.node, { keepWorld: true });
  }
}
