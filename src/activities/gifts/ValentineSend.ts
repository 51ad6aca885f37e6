import { showPriceText } from '../../common/shop/prices';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { Actions, Network } from '../../net/Network';
import { type Present, ReceiverChoice } from './ReceiverChoice';
import type { ValentineSendPack } from './records';

/** Sends the free gift of Valentine's Day. */
export class ValentineSend extends ReceiverChoice {
  declare args: [pack: ValentineSendPack, refresh: () => void];
  protected readonly cell = 'gift/prefab_valentine_list_node';

  protected get present(): Present {
    return { id: ActivityId.ValentineSendGift, param: '', rewards: this.args[0].reward, question: 'text01228' };
  }

  protected showButton(label: Node | undefined): void {
    showPriceText(label, getText('text00322'));
  }

  protected send(playerId: string, onSent: () => void): void {
    const [, refresh] = this.args;
    const sent = () => {
      refresh();
      onSent();
    };
    Network.Instance.send(Actions.ActivityGetReward, sent, ActivityId.ValentineSendGift, playerId);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-valentine:gift/prefab_valentine_send': ValentineSend['args'];
  }
}
registerComponent('ValentineSend', ValentineSend);
