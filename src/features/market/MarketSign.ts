import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setPressable } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { CardView } from '../../model/records/squad/CardRecord';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import type { MarketView } from './MarketView';
import { percentOf } from './playerFace';
import type { MarketEntry, MarketInfo, SignOutcome } from './records';
import { showSigningSheet } from './signingSheet';

const PROP_MARK = 'signSucc/btnSign/on';
const SUCCESS_SECONDS = 2;
const FAILURE_SECONDS = 1;

/** Tries to sign one player of the market: plainly at first, then by raises and sky-high offers. */
export class MarketSign extends WindowDialog {
  declare args: [entry: MarketEntry, slot: number, marketView: MarketView, isLocked: boolean];
  protected override readonly settings = { closers: ['mask', 'btn_close'] };
  private signInfo!: MarketEntry;
  private signProp?: MarketInfo['signProp'][number];

  override handleClose(): void {
    super.handleClose();
    this.args[2].refreshUI();
  }

  protected onOpen(): void {
    const [entry, , marketView, isLocked] = this.args;
    const take = ({ data }: { data: CardView }) => {
      showSigningSheet(this, data, entry);
      this.setBtn();
      triggerGuide(Events.Event_Guide_Trigger_EnterMarketSign);
      core.message.dispatchEvent(Events.Event_EnterMarketRoleDetail);
    };
    this.signProp = marketView.memberInfo?.signProp[0];
    this.findComponent('btn_sign', Sprite)!.gray = isLocked;
    this.updateBtn(entry);
    Network.Instance.send(Actions.NpcMemberInfo, this.whileOpen(take), entry.memberId, entry.quality);
  }

  private setBtn(): void {
    const net = Network.Instance;
    const { marketShopId } = this.signInfo;
    const settle = ({ data }: { data: SignOutcome }) => this.settle(data);
    const sign = (useSignProp: number) => net.send(Actions.SignRole, settle, marketShopId, useSignProp);
    const ask = () =>
      this.signProp && gcore.uiMgr.openUI('prefab_signsucc', GameModule.Market, null, this.signProp, () => sign(1));
    this.onClickNode('btn_sign', () => (this.usesProp ? ask() : sign(0)));
    this.onClickNode('btn_add', () => net.send(Actions.SignAdd, settle, marketShopId));
    this.onClickNode('btn_pie', () => net.send(Actions.SignPie, settle, marketShopId));
    this.onClickNode('signSucc/btnSign', this.switchProp);
  }

  private get usesProp(): boolean {
    return this.getNode(PROP_MARK)!.active;
  }

  private switchProp(): void {
    if (this.usesProp || this.signProp?.currNum) this.setShown(PROP_MARK, !this.usesProp);
    else toast('text00822');
  }

  private updateBtn(entry: MarketEntry): void {
    const { succ, signTimesLimit, signAddRate, markUpLimit, skyPieLimit, skyPieCost } = entry;
    const mode = succ === 1 ? 'done' : signTimesLimit > 0 ? 'sign' : 'offer';
    this.signInfo = entry;
    for (const part of ['btn_sign', 'signSucc', 'label_signTimes']) this.setShown(part, mode === 'sign');
    for (const part of ['btn_add', 'btn_pie', 'label_makeUpTimes', 'label_skyPieTimes'])
      this.setShown(part, mode === 'offer');
    this.setShown('sprite_signed', mode === 'done');
    this.setLabel('label_signTimes', getText('text00821', signTimesLimit));
    this.setLabel('btn_add/label_num', getText('text00813', Math.floor(percentOf(signAddRate))));
    this.setLabel('btn_pie/content/label_num', getText('text00303', skyPieCost[0]?.num ?? 0));
    this.setLabel('label_makeUpTimes', getText('text00814', markUpLimit));
    this.setLabel('label_skyPieTimes', getText('text00815', skyPieLimit));
    setPressable(this.getNode('btn_add'), markUpLimit > 0);
    setPressable(this.getNode('btn_pie'), skyPieLimit > 0);
  }

  private settle({ succ, reward }: SignOutcome): void {
    if (succ) gcore.uiMgr.showDropReward(reward);
    if (this.markClose) return;
    if (!succ) return this.stamp('sprite_sign_fail', FAILURE_SECONDS, () => this.refetch());
    this.setShown('btn_sign', false);
    this.stamp('sprite_sign_succ', SUCCESS_SECONDS, () => this.handleClose());
  }

  private stamp(name: string, seconds: number, then: () => void): void {
    for (const part of [name, 'btn_mask']) this.setShown(part, true);
    this.delayTask(() => {
      for (const part of [name, 'btn_mask']) this.setShown(part, false);
      then();
    }, seconds);
  }

  private refetch(): void {
    const take = ({ data: { marketMemberList, signProp } }: { data: MarketInfo }) => {
      [this.signProp] = signProp;
      this.updateBtn(marketMemberList.find(({ memberId }) => memberId === this.signInfo.memberId) ?? this.signInfo);
    };
    Network.Instance.send(Actions.MarketMemberInfo, this.whileOpen(take));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'market:prefab_marketSign': MarketSign['args'];
  }
}
registerComponent('MarketSignView', MarketSign);
