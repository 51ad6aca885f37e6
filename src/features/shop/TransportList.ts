import { dailyHasOpenTransport } from '../../common/bars/dots';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import { DropConst } from '../../model/const/reward/DropConst';
import { GameManager } from '../../model/GameManager';
import { triggerGuide } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TransportState } from '../../names/shop';
import type { TransportCard, Transports } from './records';

const HEAD = 'transport_head/head_bg';
const SCENERIES: Partial<Record<string, string>> = { huoche: 'tiegui', youlun: 'youlun' };
const OWNED: Partial<Record<TransportState, { ground: string; text: string }>> = {
  [TransportState.bought]: { ground: 'sprite_cardshop_hasbuy', text: 'text00321' },
  [TransportState.current]: { ground: 'sprite_carshop_choose', text: 'text00945' },
};

/** Name, picture and frame of a vehicle, in a cell or in its dialog. */
export function showVehicle(view: BaseView, holder: Node, vehicle: TransportCard): void {
  setLabel(holder.find('label_name'), vehicle.name);
  view.setSpriteNode(holder.find('sprite_car'), `texture/card/small/${vehicle.pic}`, GameModule.Shop);
  view.setSpriteNode(holder.find('sprite_frame'), DropConst.getDropQualitySpritePath(vehicle), GameModule.Common);
}

/** The ladder of vehicles, with the one in use above it. */
export class TransportList {
  constructor(private readonly view: BaseView & { refresh(): void }) {}

  show({ transportLv, matchLv, transportList }: Transports): void {
    const { view } = this;
    const content = view.getNode('shop_content/bg/transportList/view/content')!;
    this.showHead(transportList.find(({ lv }) => lv === transportLv));
    view.loadPrefab('prefab_shop_vehicle', GameModule.Shop, prefab => {
      content.destroyChildren();
      for (const vehicle of transportList) this.fill(content.addChild(prefab.instantiate()), vehicle, matchLv);
      view.addOnceTask(() => {
        core.message.dispatchEvent(Events.Event_EnterTransportShop);
        triggerGuide(Events.Event_Guide_Trigger_EnterTransport);
      });
    });
  }

  private showHead(current?: TransportCard): void {
    const { view } = this;
    for (const part of [`${HEAD}/card`, 'transport_head/lb_bg']) view.setShown(part, !!current);
    if (!current) return;
    const { simpleName } = LeagueConst.getLeague(current.criticalLv);
    view.setSpriteNode(`${HEAD}/card`, `texture/card/${current.pic}`, GameModule.Shop, false);
    view.setSpriteNode(HEAD, `texture/head_bg_${SCENERIES[current.pic] ?? 'transport'}`, GameModule.Shop, false);
    view.setLabel('transport_head/lb_bg/lb_card_intro', getText('text01808', simpleName));
  }

  private fill(cell: Node, vehicle: TransportCard, matchLv: number): void {
    const { view } = this;
    const { id, state, cost, buyMatchLv } = vehicle;
    const owned = OWNED[state];
    const isOnSale = state === TransportState.onSale;
    const league = LeagueConst.getLeague(buyMatchLv).simpleName;
    cell.name = String(id);
    showVehicle(view, cell, vehicle);
    view.setSpriteNode(cell.find('bg'), `texture/${owned?.ground ?? 'sprite_cardshop_nomal'}`, GameModule.Shop, false);
    setShown(cell.find('label_state'), !!owned);
    setShown(cell.find('cost'), !owned);
    if (owned) setLabel(cell.find('label_state'), getText(owned.text));
    else setLabel(cell.find('cost/label_num'), NumberUtil.formatNumber1(cost[0]?.num ?? 0));
    setShown(cell.find('lock'), state === TransportState.locked);
    setLabel(cell.find('lock/intro'), getText('text00946', league));
    setShown(cell.find('tip'), isOnSale && buyMatchLv === matchLv && !dailyHasOpenTransport());
    if (!isOnSale && !GameManager.Instance.hasFinishGuide()) return;
    view.onClickNode(cell, () =>
      gcore.uiMgr.openUI('prefab_shopCardDetail', GameModule.Shop, null, vehicle, league, view, !isOnSale),
    );
  }
}
