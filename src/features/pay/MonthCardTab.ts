import { ActivityManager } from '../../common/activity/ActivityManager';
import { fillSlot } from '../../common/claim/fillSlots';
import { showPriceText, showStorePrice } from '../../common/shop/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { MonthCard, MonthCardState } from '../../names/shop';
import { UI } from '../../names/UI';
import { Actions, Network } from '../../net/Network';
import { Pay } from '../../platform/pay/Pay';
import { CONTENT, type PayScreen } from './PayScreen';
import type { MonthCardRecord } from './records';

export const MONTH_PAGE = `${CONTENT}/prefab_tequan`;
const PANELS = [
  ['normal', MonthCard.normal],
  ['luxury', MonthCard.luxury],
  ['season', MonthCard.season],
] as const;

const showPrivileges = (card: MonthCardRecord) =>
  void gcore.uiMgr.openUI(UI.privilegeOpen, GameModule.Pay, null, card, card.type);

/** The three cards that pay day by day: two are earned by recharging, one is bought. */
export class MonthCardTab {
  constructor(private readonly screen: PayScreen) {}

  updateTeQuanUI(cards: MonthCardRecord[]): void {
    const isDue = cards.some(({ state }) => state === MonthCardState.ready);
    ActivityManager.Instance.updateActiviyTip(ActivityId.Tequan, isDue);
    for (const [name, type] of PANELS) {
      const panel = this.screen.getNode(`${MONTH_PAGE}/${name}`)!;
      const card = cards.find(one => one.type === type);
      panel.active = !!card;
      if (card) this.fill(panel, card);
    }
  }

  private fill(panel: Node, card: MonthCardRecord): void {
    const { type, state, leftTime, dayReward, buyReward, intro, monthCardDays } = card;
    const [first = '', second] = intro.split(';');
    for (const [name, [reward]] of [
      ['daily', dayReward],
      ['must', buyReward],
    ] as const) {
      setShown(panel.find(`reward/${name}`), !!reward);
      fillSlot(panel.find(`reward/${name}/reward`)!, reward);
    }
    setLabel(panel.find('txt/txt1'), getText(leftTime > 0 ? 'text00879' : 'text00880'));
    setLabel(panel.find('txt/txt2'), leftTime > 0 ? Tool.ms2D(leftTime) : (monthCardDays ?? ''));
    setLabel(panel.find('intro/effect1'), getText('text00883', first));
    setLabel(panel.find('intro/effect2'), second ? getText('text00883', second) : '');
    setShown(panel.find('btn_active'), state !== MonthCardState.inForce);
    setShown(panel.find('inForce'), state === MonthCardState.inForce);
    if (type === MonthCard.luxury) this.offerPurchase(panel.find('btn_active')!, card);
    else this.offerActivation(panel.find('btn_active')!, card);
  }

  private offerPurchase(button: Node, card: MonthCardRecord): void {
    const { payNum, payInfo } = card;
    showStorePrice(button.find('txt'), payNum, payInfo);
    this.screen.onClickNode(button, () => payInfo && this.screen.buy(payInfo, () => showPrivileges(card)));
  }

  private offerActivation(button: Node, card: MonthCardRecord): void {
    const { payRatio } = Pay.Instance;
    const isReady = card.state === MonthCardState.ready;
    const text = isReady ? getText('text00881') : getText('text00882', card.process * payRatio, card.payNum * payRatio);
    const activated = () => {
      this.screen.refresh();
      showPrivileges(card);
    };
    showPriceText(button.find('txt'), text);
    setShown(button.find('sprite_tip'), isReady);
    this.screen.onClickNode(button, () => {
      if (isReady) Network.Instance.send(Actions.ActivityGetReward, activated, ActivityId.Tequan, card.type);
    });
  }
}
