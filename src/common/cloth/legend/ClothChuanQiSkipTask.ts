import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { LegendRecord } from '../../../model/records/squad/LegendRecord';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { Pay } from '../../../platform/pay/Pay';
import { PayCostCompt } from '../../pay/PayCostCompt';
import { WindowDialog } from '../../screen/WindowDialog';
import { plainPicture } from '../jersey';

/** Sells the way past a legend's tasks. It waits for the server to tell of the purchase. */
export class ClothChuanQiSkipTask extends WindowDialog {
  declare args: [legend: LegendRecord, pic: string, tasks: { nextround(): void }];

  protected onOpen(): void {
    const [{ legendCardIntro, cost, payInfo }, pic, tasks] = this.args;
    const promises = legendCardIntro.split(';');
    this.setSpriteNode('window/sprite_cloth', plainPicture(pic), GameModule.Common);
    for (const k of [0, 1])
      this.setRichText(
        `window/text${k + 1}/rich_txt`,
        `<b><outline color=#000000 width=2>${promises[k] ?? ''}</outline></b>`,
      );
    this.findComponent('window/btn_buy/txt', PayCostCompt)!.string = getText('text18531', cost);
    this.onClickNode('window/btn_buy', () => Pay.Instance.pay(payInfo));
    Network.Instance.addPushListener(Actions.PushMember, ({ data }) => {
      if (!data.update?.legendCardBuy) return;
      tasks.nextround();
      this.handleClose();
    });
  }

  protected override onLeave(): void {
    Network.Instance.removePushListener(Actions.PushMember);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/clothchuanqi/prefab_clothskipTask': ClothChuanQiSkipTask['args'];
  }
}
registerComponent('ClothChuanQiSkipTask', ClothChuanQiSkipTask);
