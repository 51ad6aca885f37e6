import { showMoneyPrice } from '../../common/shop/prices';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Pay } from '../../platform/pay/Pay';
import { type Present, ReceiverChoice } from './ReceiverChoice';
import type { GiftOption, OptionPack } from './records';

/** Buys a gift of the new year for somebody else. */
export class YuanDanGiftChoose extends ReceiverChoice {
  declare args: [pack: OptionPack, optionId: number, onClosed?: (() => void) | null];
  protected readonly cell = 'gift/prefab_yuandan_gift_choose_node';

  override handleClose(): void {
    this.args[2]?.();
    super.handleClose();
  }

  protected get present(): Present {
    const [pack, param] = this.args;
    const rewards = [...this.optionData.reward.slice(0, 1), ...pack.reward];
    return { id: ActivityId.yuandan_gift, param, rewards, question: 'text01230' };
  }

  protected showButton(label: Node | undefined): void {
    showMoneyPrice(label, this.args[0].cost, this.optionData.payInfo);
  }

  protected send(playerId: string, onSent: () => void): void {
    Pay.Instance.payForSendFriend(this.optionData.payInfo, playerId, onSent);
  }

  private get optionData(): GiftOption {
    const [pack, id] = this.args;
    return pack.optionPack.find(({ optionId }) => optionId === id)!;
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-yuandan:gift/prefab_yuandan_gift_choose': YuanDanGiftChoose['args'];
  }
}
registerComponent('YuanDanGiftChoose', YuanDanGiftChoose);
