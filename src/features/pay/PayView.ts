import { ActivityManager } from '../../common/activity/ActivityManager';
import { anyDot } from '../../common/bars/dots';
import { showGranted } from '../../common/claim/claim';
import { FullPanel } from '../../common/screen/FullPanel';
import { type Tab, TabHost } from '../../common/screen/TabHost';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { core } from '../../core/core';
import { registerComponent } from '../../engine/scene/registry';
import type { PayConfirmation, PayInfo } from '../../model/records/money/PayInfo';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { popType } from '../../names/screens/popups';
import { TopUILayout } from '../../names/screens/topBar';
import { PackTab } from '../../names/shop';
import { Actions, Network } from '../../net/Network';
import { Pay } from '../../platform/pay/Pay';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { MONTH_PAGE, MonthCardTab } from './MonthCardTab';
import type { PayScreen } from './PayScreen';
import { PACKS_PAGE, PayTeHui } from './PayTeHui';
import { RECHARGE_PAGE, RechargeTab } from './RechargeTab';
import { WEEK_PAGE, WeekCardTab } from './WeekCardTab';

const GROUP = 'mid_bot/sprite_bg/tabGroup';
const payTag = {
  chongzhi: 'btn_chongzhi',
  tequan: 'btn_tequan',
  tehui: 'btn_tehui',
  weekcard: 'btn_weekcard',
} as const;
type PayTag = (typeof payTag)[keyof typeof payTag];
/** By the opener's first argument. */
const OPENING_TABS: Partial<Record<number, PayTag>> = { 2: payTag.tehui, 3: payTag.tequan, 4: payTag.weekcard };
/** Beyond this stage, the server hears that the player has left the shop. */
const LAST_UNWATCHED_STAGE = 201;

/** All that is sold for money: diamonds, pay points, special packs, month cards and the week card. */
export class PayView extends FullPanel implements PayScreen {
  declare args: [tab?: number, packTab?: PackTab];
  protected readonly settings = {
    name: 'PayView',
    layout: User.Instance.isReviewMode() ? TopUILayout.payCheck : TopUILayout.pay,
  };
  readonly refresh = this.whileOpen(() => this.tabs.renew());
  private tabs!: TabHost<PayTag>;

  buy(goods: PayInfo, afterReward?: () => void, forceMoney = false): void {
    const paid = ({ reward }: PayConfirmation) => {
      if (reward) showGranted(reward.reward, { queue: popType.payReward, onClosed: afterReward });
      this.refresh();
    };
    Pay.Instance.pay(goods, paid, forceMoney);
  }

  override handleClose(): void {
    if (User.Instance.armyId > LAST_UNWATCHED_STAGE)
      Network.Instance.sendWithoutModal(Actions.PopBagCloseShop, () => {});
    super.handleClose();
  }

  protected onOpen(): void {
    const user = User.Instance;
    this.tabs = new TabHost(this, GROUP, this.makeTabs());
    for (const tag of Object.values(payTag))
      this.setShown(
        `${GROUP}/${tag}`,
        tag === payTag.weekcard ? user.isFuncOpen(FuncId.WeekCard) : !user.isReviewMode(),
      );
    for (const event of [Events.Event_TipsPushInfoHasInit, Events.Event_Activity_UpdateTip])
      core.message.on(event, this.checkTips, this);
    SdkManager.Instance.mediaReport('Mall');
    const opening = OPENING_TABS[this.args[0] ?? 0] ?? payTag.chongzhi;
    this.tabs.select(opening);
    for (const tag of [payTag.chongzhi, payTag.tehui]) if (tag !== opening) this.tabs.prepare(tag);
  }

  private makeTabs(): Record<PayTag, Tab> {
    const net = Network.Instance;
    const recharge = new RechargeTab(this);
    const packs = new PayTeHui(this, this.args[1] ?? PackTab.season);
    const months = new MonthCardTab(this);
    const week = new WeekCardTab(this);
    const tab = (page: string, fetch: Tab['fetch'], once = false): Tab => ({
      page,
      fetch,
      once,
      onEnter: () => this.checkTips(),
    });
    return {
      [payTag.chongzhi]: tab(
        RECHARGE_PAGE,
        ready => net.send(Actions.PayGetInfo, ({ data }) => ready(() => recharge.updateChongzhiUI(data))),
        true,
      ),
      [payTag.tehui]: tab(
        PACKS_PAGE,
        ready => net.send(Actions.PayGetPackInfo, ({ data }) => ready(() => packs.updateTehui(data.packShopInfo))),
        true,
      ),
      [payTag.tequan]: tab(MONTH_PAGE, ready =>
        CommonUtil.clickFuncBtn(FuncId.Activity_PayCard, () =>
          net.send(
            Actions.ActivityGetInfo,
            ({ data }) => ready(() => months.updateTeQuanUI(data.monthCard)),
            ActivityId.Tequan,
            '',
          ),
        ),
      ),
      [payTag.weekcard]: tab(WEEK_PAGE, ready =>
        net.send(
          Actions.ActivityGetInfo,
          ({ data }) => ready(() => week.updateweekcardUI(data)),
          ActivityId.weekcard,
          '',
        ),
      ),
    };
  }

  private checkTips(): void {
    const activities = ActivityManager.Instance;
    const show = (tag: PayTag, hasNews: boolean) => this.tabs.setDot(tag, hasNews && tag !== this.tabs.current);
    show(payTag.tehui, anyDot('packShopBuy'));
    show(payTag.tequan, activities.getActivityTip(ActivityId.Tequan));
    show(payTag.weekcard, activities.getActivityTip(ActivityId.weekcard));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'pay:prefab_pay': PayView['args'];
  }
}
registerComponent('PayView', PayView);
