import { anyDot } from '../../common/bars/dots';
import { afterLostAnswer } from '../../common/screen/afterLostAnswer';
import { FullPanel } from '../../common/screen/FullPanel';
import { seenFirst } from '../../common/screen/secondTap';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { User } from '../../model/User';
import { ColorAuto } from '../../names/ColorAuto';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { setSinRole } from './marketCard';
import type { MarketEntry, MarketInfo } from './records';

const SLOTS = [0, 1, 2];
const NO_BONUS = 100;

/** The transfer market: three players or items on offer. */
export class MarketView extends FullPanel {
  protected readonly settings = { name: 'MarketView', layout: TopUILayout.market };
  memberInfo?: MarketInfo;

  readonly refreshUI = this.whileOpen(() =>
    Network.Instance.send(
      Actions.MarketMemberInfo,
      this.whileOpen(({ data }) => this.handleInfo(data)),
    ),
  );

  /** The sale dialog calls it, too. */
  updateSellTip(): void {
    this.setShown('btn_sale/tip', anyDot('sell.hasSell'));
  }

  protected onOpen(): void {
    const user = User.Instance;
    this.onClickNode('btn_detail', () => gcore.uiMgr.openUI('prefab_marketDetail', GameModule.Market));
    this.onClickNode('btn_sale', () => gcore.uiMgr.openUI('prefab_marketSale', GameModule.Market, null, this));
    // Another press pays for the next players, and these have not been seen.
    this.onClickNode('refresh/btn_refresh', () =>
      Network.Instance.send(Actions.RefreshMarket, seenFirst(this.refreshUI)),
    );
    this.setShown('btn_sale', user.isFuncOpen(FuncId.Jiaoyi));
    this.checkFirstIn();
    this.refreshUI();
    // New players whose answer has got lost have been paid for. The next ones would take their place unseen.
    afterLostAnswer(this, this.refreshUI);
    this.updateSellTip();
    User.Instance.removeTipsMap('leagueMarket');
  }

  protected override onLeave(): void {
    core.message.dispatchEvent(Events.Event_ResetTopNav);
  }

  /** Before the market is fetched, so that its reply counts the gift. */
  private checkFirstIn(): void {
    const key = `FirstIn_MarketView_${User.Instance.playerId}`;
    if (core.storage.get(key, '0') === '0')
      Network.Instance.send(Actions.SignGetGuideReward, () => core.storage.set(key, '1'));
  }

  private handleInfo(info: MarketInfo): void {
    const { marketMemberList, refreshCost, refreshTimes, fansLv, fansMarketBuff, signProp, matchLv } = info;
    this.memberInfo = info;
    marketMemberList.sort((a, b) => a.index - b.index);
    for (const slot of SLOTS) this.setRole(slot, marketMemberList[slot], matchLv);
    this.setRichText('refresh/cost/sprite_icon/richText_num', getText('text00825', refreshCost[0]?.num ?? 0));
    this.setRichText('refresh/richText_refreshTimes', getText('text00826', refreshTimes));
    this.setRichText('fanEffect/txt', getText('text00824', fansLv, ColorAuto.Green, fansMarketBuff - NO_BONUS));
    triggerGuide(Events.Event_Guide_Trigger_EnterMarketView);
    core.message.dispatchEvent(Events.Event_EnterMarket);
    User.Instance.setSuccTip(signProp[0]?.currNum ?? 0);
    gcore.uiMgr.topUI?.res.updateNum();
  }

  private setRole(slot: number, entry: MarketEntry | undefined, matchLv: number): void {
    const card = this.getNode(`roleNode${slot + 1}`)!;
    card.active = !!entry;
    if (!entry) return;
    const isLocked = matchLv < entry.buyMatchLv;
    const enterRole = () =>
      gcore.uiMgr.openUI('prefab_marketSign', GameModule.Market, null, entry, slot, this, isLocked);
    setSinRole(this, card, entry, isLocked);
    this.onClickNode(card, entry.itemReward ? () => this.offerItem(entry) : enterRole);
  }

  private offerItem({ itemReward, marketShopId, basePrice, succ }: MarketEntry): void {
    if (succ === 1) return toast('text00827');
    const [item, price] = [
      { ...itemReward, marketShopId },
      { pic: 'icon_money', num: basePrice, currNum: User.Instance.gold },
    ];
    void gcore.uiMgr.openCommUI('buy/prefab_buyDetail2', null, item, price, Actions.SignRole, this.refreshUI);
  }
}
registerComponent('MarketView', MarketView);
