import { goToScreen } from '../../common/goto/goToScreen';
import { askThen } from '../../common/tips/askThen';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { SupplyClaim, SupplyState } from '../../names/activities/supply';
import { SubscribeType } from '../../names/hosts/host';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import type { SupplyInfo, SupplySlot } from './records';

const BUTTON_TEXTS: Record<SupplyState, string> = {
  [SupplyState.early]: 'text00319',
  [SupplyState.claimable]: 'text00275',
  [SupplyState.claimed]: 'text00227',
  [SupplyState.missed]: 'text00320',
  [SupplyState.locked]: 'text00298',
};

const TIMES = ['txtTime1', 'txtTime2', 'time3/txtTime3'];

/** Free energy at three times of the day. */
export class Supply extends ActivityWindow<SupplyInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.Supply, opening: 'dialogFirst', grows: true };

  protected onOpen(): void {
    this.onClickNode('window/top_txt/btn_goto', () => goToScreen('Vip'));
  }

  protected draw(info: SupplyInfo): void {
    const { rewardList, openTime, nextAddEnergyVip, nextVipEnergy } = info;
    const times = openTime.split(';');
    const energy = (index: number) => rewardList[index]?.reward[0]?.num ?? 0;
    for (const [index, path] of TIMES.entries()) this.setLabel(`window/btnGroup/${path}`, times[index] ?? '');
    for (const [index, slot] of rewardList.entries()) this.showSlot(slot, index);
    this.setShown('window/btnGroup/time3/lock', rewardList[2]?.state === SupplyState.locked);
    this.setRichText('window/richtxt_tip', getText('text18493', times[2] ?? ''));
    this.setLabel('window/bubble1/label_num', energy(0));
    this.setLabel('window/bubble2/label_num', energy(1));
    this.setLabel('window/bubble3/label_intro', getText('text00318', energy(0)));
    this.setShown('window/top_txt', nextAddEnergyVip >= 0);
    this.setLabel('window/top_txt/sprite_vip/label_vipnum', nextAddEnergyVip);
    this.setLabel('window/top_txt/label_num', nextVipEnergy);
    this.showBuyBack(info);
  }

  protected override hasTip({ rewardList }: SupplyInfo): boolean {
    return rewardList.slice(0, 2).some(({ state }) => state === SupplyState.claimable);
  }

  private showSlot(slot: SupplySlot, index: number): void {
    const button = `window/btnGroup/btnGet${index + 1}`;
    const leads = slot.state === SupplyState.missed || slot.state === SupplyState.locked;
    this.setLabel(`${button}/txt`, getText(BUTTON_TEXTS[slot.state]));
    this.setShown(`${button}/goto`, leads);
    setPressable(this.getNode(button), leads || slot.state === SupplyState.claimable);
    this.onClickNode(button, () => this.takeSlot(slot, index));
  }

  private takeSlot({ state, cost }: SupplySlot, index: number): void {
    const onReply = () => SdkManager.Instance.subscribe(SubscribeType.EnergyActivity);
    if (state === SupplyState.locked) goToScreen('MonthCard');
    else if (state === SupplyState.missed) this.claimForPrice('text01226', cost[0], `${SupplyClaim.late}_${index}`);
    else this.claim(`${SupplyClaim.inTime}_${index}`, { onReply });
  }

  private showBuyBack({ backReward, backCost }: SupplyInfo): void {
    const button = 'window/btnGroup/btn_getLast';
    this.setShown(button, !!backReward?.length);
    this.setLabel(`${button}/bubble/label_num`, backReward?.[0]?.num ?? 0);
    this.onClickNode(button, () => this.claimForPrice('text01227', backCost?.[0], `${SupplyClaim.buyBack}_1`));
  }

  private claimForPrice(question: string, price: SupplySlot['cost'][number] | undefined, param: string): void {
    const text = getText(question, price?.pic, price?.num);
    askThen(text, () => this.claim(param));
  }
}

registerComponent('Supply', Supply);
