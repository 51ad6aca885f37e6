import { fillSlots } from '../../common/claim/fillSlots';
import { payForRewards } from '../../common/shop/buyPack';
import { isSoldOut } from '../../common/shop/offer';
import { showPriceText, showYuanPrice } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { ActivityId } from '../../names/activities/ActivityId';
import { SendGiftState } from '../../names/activities/activity';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import type { ValentineInfo } from './records';

/** Sells the gift of Valentine's Day; whoever has bought it may send another for free. */
export class Valentine extends ActivityWindow<ValentineInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.ValentineSendGift,
    grows: true,
    marksOpened: true,
    time: onHeader('text00295', { ticks: true }),
  };

  protected onOpen(): void {
    const opens = (button: string, prefab: string, args: (info: ValentineInfo) => unknown[]) =>
      this.onClickNode(button, () => this.info && gcore.uiMgr.openUI(prefab, this.module, null, ...args(this.info)));
    opens('window/send/btn_send', 'gift/prefab_valentine_send', ({ packList }) => [packList[1], this.refresh]);
    opens('window/btn_preview', 'gift/prefab_valentine_skill', ({ skillInfo }) => [skillInfo]);
    opens('window/btn_gift', 'gift/prefab_valentine_gift_record', info => [info]);
    this.onClickNode('window/couple/member1', () => openMemberDetail({ id: 1060 }));
    this.onClickNode('window/couple/member2', () => openMemberDetail({ id: 1019 }));
  }

  protected draw({ packList: [buy, send] }: ValentineInfo): void {
    const buyButton = this.showHalf('buy', buy.reward, !isSoldOut(buy));
    const sendButton = this.showHalf('send', send.reward, send.sendGiftState === SendGiftState.ready);
    if (isSoldOut(buy)) showPriceText(buyButton?.find('label_btn'), getText('text00321'));
    else showYuanPrice(buyButton?.find('label_btn'), buy.cost, buy.payInfo, 'valentine.price');
    showPriceText(
      sendButton?.find('label_btn'),
      getText(send.sendGiftState === SendGiftState.sent ? 'text00323' : 'text00322'),
    );
    this.onClickNode(buyButton, () => buy.payInfo && payForRewards(buy.payInfo, { refetch: this.refresh }));
  }

  protected override hasTip(): boolean {
    return false;
  }

  /** Answers its button. */
  private showHalf(half: 'buy' | 'send', rewards: RewardRecord[], canPress: boolean): Node | undefined {
    const button = this.getNode(`window/${half}/btn_${half}`);
    fillSlots(this.getNode(`window/${half}/rewards`), rewards);
    this.setLabel(`window/${half}/txtName`, rewards[0]?.name ?? '');
    setPressable(button, canPress);
    return button;
  }
}

registerComponent('Valentine', Valentine);
