import { showGranted } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { showPageDots } from '../../common/screen/pageDots';
import { catchUnmeantTap } from '../../common/screen/secondTap';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { showMoneyPrice } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { popMgr } from '../../core/view/popup/popMgr';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import { registerComponent } from '../../engine/scene/registry';
import type { PackDetail } from '../../model/records/activities/OfferedPack';
import { User } from '../../model/User';
import { Pay } from '../../platform/pay/Pay';

/** The gift packs that are offered for a while, one at a time. */
export class tanlian extends WindowDialog {
  declare args: [endFunc?: () => void];
  protected override readonly settings = { closers: ['mask', 'window/btnClose'] };
  private ids: number[] = [];
  private readonly showPack = this.whileOpen((info: PackDetail) => this.updateUI(info));

  protected onOpen(): void {
    // It often opens by itself, with a price under a finger that is still tapping.
    catchUnmeantTap();
    const user = User.Instance;
    const figure = this.findComponent('window/bg/spine', Skeleton)!;
    figure.play('idle1');
    figure.queue('idle2', true);
    this.ids = (user.popBagListInfo ?? []).map(({ id }) => id);
    user.getNeedPopBagInfo(this.showPack);
  }

  protected override onLeave(): void {
    popMgr.Instance.closePopup();
    this.args[0]?.();
    gcore.uiMgr.topUI?.res.updateNum();
  }

  private updateUI(info: PackDetail): void {
    this.setLabel('window/txtTitle', info.name);
    this.setLabel('window/value/txt', Math.round(100 * info.ratio));
    showMoneyPrice(this.getNode('window/btnBuy/txt'), info.cost, info.payInfo);
    this.countDown(
      'window/txtCd',
      info.leftTime,
      left => getText('text01046', Tool.ms2HMS(left)),
      () => this.handleClose(),
    );
    fillSlots(this.getNode('window/content'), info.reward);
    this.onClickNode('window/btnBuy', () => this.buy(info));
    this.updateTag(this.ids.indexOf(info.id));
  }

  private updateTag(curIndex: number): void {
    const { length } = this.ids;
    const turn = (by: number) => () =>
      User.Instance.getPopBagDetailInfo(this.ids[(curIndex + by + length) % length], this.showPack);
    this.setShown('window/btnNext', length > 2 || curIndex < length - 1);
    this.setShown('window/btnLast', length > 2 || curIndex > 0);
    this.onClickNode('window/btnNext', turn(1));
    this.onClickNode('window/btnLast', turn(-1));
    showPageDots(this.getNode('window/spot'), length > 1 ? length : 0, curIndex);
  }

  private buy({ payInfo }: PackDetail): void {
    const leave = () => {
      User.Instance.updatePopBagList();
      this.handleClose();
    };
    Pay.Instance.pay(payInfo, ({ reward }) => showGranted(reward?.reward, { refetch: leave }));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'tanlian:prefab_tanlian': tanlian['args'];
  }
}
registerComponent('tanlian', tanlian);
