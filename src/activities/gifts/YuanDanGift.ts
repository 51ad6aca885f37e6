import { payForRewards } from '../../common/shop/buyPack';
import { isSoldOut } from '../../common/shop/offer';
import { showPriceText } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { ArgsOf } from '../../core/view/Views';
import { setPressable } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import { OptionHalf } from './OptionHalf';
import type { NewYearGiftInfo } from './records';

/** Sells one of three gifts of the new year, for the player or for somebody else. */
export class YuanDanGift extends ActivityWindow<NewYearGiftInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.yuandan_gift,
    grows: true,
    marksOpened: true,
    time: onHeader('text00287', { fromList: true, format: Tool.ms2DH }),
  };
  private readonly buying = new OptionHalf(this, 'buy');
  private readonly sending = new OptionHalf(this, 'send');

  protected onOpen(): void {
    this.onClickNode('window/buy/btn_buy', this.buyOption);
    this.onClickNode('window/send/btn_send', this.sendOption);
    this.onClickNode('window/btn_preview', () => this.openChild('gift/prefab_yuandan_gift_preview'));
    this.onClickNode(
      'window/btn_gift',
      () => this.info && this.openChild('gift/prefab_yuandan_gift_record', this.info),
    );
  }

  protected draw({ packList: [buy, send] }: NewYearGiftInfo): void {
    this.buying.show(buy);
    this.sending.show(send);
    this.setLabel('window/buy/label_limit', getText('text00334', buy.max));
    setPressable(this.getNode('window/buy/btn_buy'), !isSoldOut(buy));
    if (isSoldOut(buy)) showPriceText(this.getNode('window/buy/btn_buy/label_btn'), getText('text00321'));
  }

  protected override hasTip(): boolean {
    return false;
  }

  private buyOption(): void {
    const { chosen } = this.buying;
    if (chosen) payForRewards(chosen.payInfo, { refetch: this.refresh });
    else toast('text00337');
  }

  private sendOption(): void {
    const { chosen } = this.sending;
    if (chosen && this.info) this.openChild('gift/prefab_yuandan_gift_choose', this.info.packList[1], chosen.optionId);
    else toast('text00338');
  }

  private openChild<Path extends string>(path: Path, ...args: ArgsOf<typeof GameModule.Activity_Yuandan, Path>): void {
    void gcore.uiMgr.openUI(path, GameModule.Activity_Yuandan, null, ...args);
  }
}

registerComponent('YuanDanGift', YuanDanGift);
