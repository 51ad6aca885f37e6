import { showGranted } from '../../common/claim/claim';
import { hasClaimable } from '../../common/claim/taskRow';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import type { Replies } from '../../net/Replies';
import { Pay } from '../../platform/pay/Pay';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { fillDay } from '../frame/DayRow';
import { showPortrait } from '../frame/members';
import { highestOffered, openingTier, queueFirstCharge, TIER_ART, tiersOf, todayOf } from './firstChargeTiers';
import type { ChargeTier, FirstChargeInfo } from './records';

const BUY = 'window/btn_buy';
const REOPEN_DELAY = 0.3;

/** The first recharge and its three further tiers. */
export class FirstCharge extends ActivityWindow<FirstChargeInfo> {
  declare args: [layer?: 'dialog'];
  protected readonly settings: ActivitySettings = { id: ActivityId.FirstCharge, marksOpened: true, isPopup: true };
  /** The one that hears of purchases by itself, as long as it is open. */
  private static latest?: FirstCharge;
  /** From 0. */
  private tier = 0;

  override handleClose(): void {
    super.handleClose();
    core.message.dispatchEvent(Events.Event_Activity_FirstCharge_Close);
    finishGuideAction(GameConst.Guide_Close_FirstCharge, null);
  }

  protected onOpen(): void {
    FirstCharge.latest = this;
    this.tier = openingTier(this.info!);
    this.onClickNode(BUY, this.buyOrClaim);
    for (const index of TIER_ART.keys()) this.onClickNode(`window/tags/btn_${index + 1}`, () => this.select(index));
    core.message.on(Events.Event_Guide_CloseBlackView, this.handleClose, this);
    core.message.on(
      Events.Event_Activity,
      (_event, news) => this.takePayment(news as Replies['push@activities']),
      this,
    );
  }

  protected draw(info: FirstChargeInfo): void {
    const { pictures, nameText } = TIER_ART[this.tier]!;
    const tier = tiersOf(info)[this.tier]!;
    for (const [name, picture] of pictures)
      this.setSpriteNode(`window/${name}`, `${picture}/spriteFrame`, this.module, false);
    this.setLabel('window/label_name', getText(nameText));
    this.showButton(tier);
    for (const [index, day] of tier.dayReward.entries()) fillDay(this.getNode(`window/rewards/${index + 1}`)!, day);
    this.showStar(tier);
    this.setShown('window/tags', highestOffered(info) > 0);
    for (const [index, { dayReward }] of tiersOf(info).entries()) {
      const tab = `window/tags/btn_${index + 1}`;
      this.setShown(tab, index <= highestOffered(info));
      this.setShown(`${tab}/selected`, index === this.tier);
      this.setShown(`${tab}/redTip`, hasClaimable(dayReward));
    }
  }

  protected override hasTip(info: FirstChargeInfo): boolean {
    return tiersOf(info).some(({ dayReward }) => hasClaimable(dayReward));
  }

  /** The player of the first day shows himself in place of his card. */
  private showStar({ dayReward }: ChargeTier): void {
    const slot = 'window/rewards/1';
    for (const part of ['sprite_card', 'label_num']) this.setShown(`${slot}/cardNode/${part}`, false);
    showPortrait(this, this.getNode(`${slot}/role`), String(dayReward[0]?.reward[0]?.pic));
  }

  private select(tier: number): void {
    this.tier = tier;
    this.redraw();
  }

  private showButton(tier: ChargeTier): void {
    const [button, today] = [this.getNode(BUY)!, todayOf(tier)];
    const isClaimed = today?.state === TaskState.claimed;
    if (today) showPriceText(button.find('txt'), getText('text00275'));
    else showMoneyPrice(button.find('txt'), tier.payInfo.costNum, tier.payInfo);
    setPressable(button, !(isClaimed && today === tier.dayReward.at(-1)));
    button.get(Sprite)!.gray = isClaimed;
  }

  private buyOrClaim(): void {
    const tier = tiersOf(this.info!)[this.tier]!;
    if (tier.today === 0)
      Pay.Instance.pay(tier.payInfo, ({ reward }) => FirstCharge.latest?.markClose && showGranted(reward?.reward));
    else if (todayOf(tier)?.state === TaskState.done) this.claim(this.tier + 1);
    else toast('text00294');
  }

  private takePayment({ payReward }: Replies['push@activities']): void {
    if (!payReward) return;
    const isFirst = this.tier === 0 && this.info?.today === 0;
    showGranted(
      payReward.reward,
      isFirst ? { onClosed: this.whileOpen(() => this.reopen()) } : { refetch: this.refresh },
    );
  }

  /** Without the events of closing: a tutorial waits for the window that follows. */
  private reopen(): void {
    super.handleClose();
    core.scheduler.delayTask(queueFirstCharge, REOPEN_DELAY);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'activity-firstcharge:prefab_activity_firstcharge': FirstCharge['args'];
  }
}
registerComponent('FirstCharge', FirstCharge);
