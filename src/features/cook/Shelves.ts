import { currencyPicture } from '../../common/shop/prices';
import { BaseNode } from '../../core/view/BaseNode';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { TouchEvent } from '../../engine/input/TouchEvent';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { type ShelvedFood, secondsLeft, shareLeft } from './records';

/** How the mark of an empty slot fades. */
const MARK = { from: 0.9 * 255, to: 0.35 * 255 };

/** The slots of the fridge, which a finger fills by passing over them. */
export class Shelves extends BaseNode {
  private currentTouchGrid?: Node;

  /** @param onEmpty a food has been eaten up */
  constructor(
    private readonly topGrids: Node,
    private readonly put: (index: number) => void,
    private readonly onEmpty: () => void,
  ) {
    super('Shelves');
    topGrids.on('touchStart', touch => this.touch(touch, undefined));
    topGrids.on('touchMove', touch => this.touch(touch, this.currentTouchGrid));
  }

  show(foods: ShelvedFood[]): void {
    this.tweenContainer.stopAllTween();
    for (const [i, slot] of this.topGrids.children.entries()) {
      const food = foods.find(({ index }) => index === i + 1);
      const mark = slot.find('sprite_grid')!;
      mark.active = !food;
      setShown(slot.find('item'), !!food);
      if (food) this.showFood(slot.find('item')!, food);
      else this.addTween(tween(mark).set({ opacity: MARK.from }).to(1, { opacity: MARK.to }).start());
    }
  }

  private showFood(item: Node, food: ShelvedFood): void {
    this.setSpriteFrame2(item, currencyPicture(food.pic), GameModule.Common);
    this.setLabel(item.find('label_num'), food.num);
    setShown(item.find('slider'), !!food.currCost);
    if (!food.currCost) return;
    const bar = item.find('slider/progress')!.get(Sprite)!;
    bar.fillRange = shareLeft(food);
    this.addTween(tween(bar).to(secondsLeft(food), { fillRange: 0 }).call(this.onEmpty).start());
  }

  private touch({ point }: TouchEvent, before: Node | undefined): void {
    const slot = this.topGrids.children.find(grid => grid.contains(point));
    this.currentTouchGrid = slot;
    if (slot && slot !== before && !slot.find('item')?.active) this.put(slot.siblingIndex + 1);
  }
}
