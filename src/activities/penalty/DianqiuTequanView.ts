import { fillSlots } from '../../common/claim/fillSlots';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { Pay } from '../../platform/pay/Pay';
import type { DianQiu } from './DianQiu';
import type { PrivilegeCard } from './records';

const CARDS = {
  btn_exp_tequan: { field: 'cardInfo2', picture: 'sprite_exptequan_card/spriteFrame' },
  btn_tequan: { field: 'cardInfo', picture: 'sprite_tequan_card/spriteFrame' },
} as const;

/** Sells the two privilege cards of the penalty game. */
export class DianqiuTequanView extends WindowDialog {
  declare args: [opener: Pick<DianQiu, 'info' | 'refresh' | 'updatehastip'>];
  private tabs!: TabHost<keyof typeof CARDS>;

  protected onOpen(): void {
    const tab = { onEnter: () => this.draw() };
    this.tabs = new TabHost(this, 'window/btngroup', { btn_exp_tequan: tab, btn_tequan: tab });
    this.tabs.select('btn_exp_tequan');
    this.onClickNode('window/btn_buy', this.buy);
  }

  protected override onLeave(): void {
    this.args[0].updatehastip();
  }

  private get kind() {
    return CARDS[this.tabs.current!];
  }

  private get card(): PrivilegeCard | undefined {
    return this.args[0].info?.[this.kind.field] ?? undefined;
  }

  private draw(): void {
    const { card } = this;
    if (!card) return;
    const price = this.getNode('window/btn_buy/label_btn');
    this.setSpriteNode('window/sprite_card', this.kind.picture, this.module);
    this.setLabel('window/label_intro', card.intro);
    fillSlots(this.getNode('window/rewards'), card.buyReward, card.state === 1);
    if (card.state === 1) showPriceText(price, getText('text00229'));
    else showMoneyPrice(price, card.cost, card.payInfo);
  }

  private buy(): void {
    const { card, kind, module } = this;
    const redraw = this.whileOpen(() => this.draw());
    if (!card) return;
    if (card.state === 1) return toast('text00286');
    Pay.Instance.pay(card.payInfo, ({ reward }) => {
      if (reward)
        void gcore.uiMgr.openUI(
          'prefab_privilege_get_dianqiu',
          module,
          null,
          reward.reward,
          card.intro,
          kind.picture,
          redraw,
        );
      this.args[0].refresh();
    });
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-dianqiu:prefab_dianqiu_tequan': DianqiuTequanView['args'];
  }
}
registerComponent('DianqiuTequanView', DianqiuTequanView);
