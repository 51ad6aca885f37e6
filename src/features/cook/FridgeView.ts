import { guideWidgets } from '../../common/guide/guideWidgets';
import { FullPanel } from '../../common/screen/FullPanel';
import { currencyPicture } from '../../common/shop/prices';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { type BagFood, type FridgeInfo, secondsLeft } from './records';
import { Shelves } from './Shelves';

/** Seconds after the last food until the town hears of it. */
const SETTLING = 0.3;

/** Foods from the bag are put on shelves, where they earn money as they are eaten. */
export class FridgeView extends FullPanel {
  declare args: [onReady?: () => void, onClosed?: () => void];
  protected readonly settings = { name: 'FridgeView' };
  private readonly tipKey = `${User.Instance.playerId}_hasExcutedCook`;
  private shelves!: Shelves;
  private info?: FridgeInfo;
  /** The place of the chosen food in the bottom row. */
  private rawSelected = 0;
  private freshTask?: number;

  protected onOpen(): void {
    this.shelves = new Shelves(
      this.getNode('sprite_fridge/top')!,
      index => this.put(index),
      () => this.updateInfo(),
    );
    this.updateInfo();
    this.args[0]?.();
  }

  protected override onLeave(): void {
    this.shelves.destroy();
    this.args[1]?.();
  }

  private updateInfo(isAfterPut = false): void {
    const show = ({ data }: { data: FridgeInfo }) => {
      this.info = data;
      this.showBagFoods(data.bagFoodList);
      this.shelves.show(data.foodList);
      this.showBoard(data);
      if (isAfterPut) this.awaitLastFood(data);
      if (!data.foodList.length && data.bagFoodList.length && !core.storage.get(this.tipKey)) this.showHint();
    };
    Network.Instance.send(Actions.GetShelvesFoodInfo, this.whileOpen(show));
  }

  private showBagFoods(foods: BagFood[]): void {
    if (this.rawSelected >= foods.length) this.rawSelected = 0;
    this.setShown('sprite_fridge/label_none', foods.length === 0);
    for (const [i, slot] of this.getNode('sprite_fridge/bottom')!.children.entries()) {
      const food = foods[i];
      slot.active = food !== undefined;
      if (!food) continue;
      setShown(slot.find('sprite_selected'), i === this.rawSelected);
      this.setSpriteNode(slot.find('item'), currencyPicture(food.pic), GameModule.Common, false);
      this.setLabel(slot.find('item/label_num'), getText('text00303', food.num));
      this.setLabel(slot.find('item/name/label_name'), food.name);
      this.onClickNode(slot, () => {
        this.rawSelected = i;
        this.updateInfo();
      });
    }
  }

  private showBoard({ allFoodCostTime, allFoodGetReward }: FridgeInfo): void {
    const minutes = Math.floor(allFoodCostTime / 60);
    const text = minutes > 1 ? getText('text00614', minutes, allFoodGetReward) : getText('text00615', allFoodGetReward);
    this.setRichText('sprite_fridge/board/richtext_intro', text);
  }

  private showHint(): void {
    const hand = this.getNode('hand')!;
    const { x, y } = hand;
    if (hand.active) return;
    hand.active = true;
    const putBack = () => Object.assign(hand, { x, y, active: false });
    this.addTween(tween(hand).delay(0.4).to(1.5, { x: 205, y: 250 }).call(putBack).start());
  }

  private put(index: number): void {
    const food = this.info?.bagFoodList[this.rawSelected];
    if (!food || !this.info) return;
    const done = () => {
      if (!core.storage.get(this.tipKey)) guideWidgets.closeHand();
      core.storage.set(this.tipKey, true);
      this.updateInfo(true);
    };
    // Without the waiting screen, which would take the finger that is still on its way.
    Network.Instance.sendWithoutModal(
      Actions.PutFoods,
      this.whileOpen(done),
      food.itemId,
      Math.min(food.num, this.info.maxFoodNum),
      index,
    );
  }

  private awaitLastFood({ foodList }: FridgeInfo): void {
    const seconds = foodList.reduce((sum, food) => sum + secondsLeft(food), SETTLING);
    core.scheduler.removeTask(this.freshTask);
    this.freshTask = core.scheduler.delayTask(() => core.message.dispatchEvent(Events.Event_FreshCookInfo), seconds);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'cook:prefab_fridge': FridgeView['args'];
  }
}
registerComponent('FridgeView', FridgeView);
