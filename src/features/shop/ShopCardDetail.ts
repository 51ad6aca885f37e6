import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import type { TransportCard } from './records';
import { showVehicle } from './TransportList';

const GUIDE_DELAY = 0.01;

/** Tells about one vehicle, and buys it. */
export class ShopCardDetail extends WindowDialog {
  declare args: [vehicle: TransportCard, league: string, shop: { refresh(): void }, isViewOnly: boolean];
  protected override readonly settings = { closers: ['mask', 'btn_close'] };

  protected onOpen(): void {
    const [vehicle, league, , isViewOnly] = this.args;
    const price = vehicle.cost[0]?.num ?? 0;
    const color = price > User.Instance.gold ? `#${ColorAuto.red}` : '';
    showVehicle(this, this.getNode('top')!, vehicle);
    this.setLabel('top/label_require', getText('text00938', league));
    this.setLabel('label_detail', vehicle.intro);
    this.setRichText('richText_num', getText('text00939', color, NumberUtil.formatNumber1(price)));
    for (const part of ['richText_num', 'btn_buy']) this.setShown(part, !isViewOnly);
    this.onClickNode('btn_buy', this.buy);
    this.delayTask(() => {
      core.message.dispatchEvent(Events.Event_EnterShopCardDetail);
      triggerGuide(Events.Event_EnterShopCardDetail);
    }, GUIDE_DELAY);
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_ExitShopCardDetail);
  }

  private buy(): void {
    const [{ id }, , shop] = this.args;
    const bought = () => {
      this.handleClose();
      shop.refresh();
    };
    Network.Instance.send(Actions.TransportUpTransport, bought, id);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'shop:prefab_shopCardDetail': ShopCardDetail['args'];
  }
}
registerComponent('ShopCardDetail', ShopCardDetail);
