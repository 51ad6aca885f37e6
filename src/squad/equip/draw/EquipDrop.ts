import { ActivityManager } from '../../../common/activity/ActivityManager';
import { AfterDraw } from '../../../common/draw/AfterDraw';
import { TEN } from '../../../common/draw/prices';
import { afterLostAnswer } from '../../../common/screen/afterLostAnswer';
import { padEdges } from '../../../common/screen/padEdges';
import { askThen } from '../../../common/tips/askThen';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { stopCountDown } from '../../../core/view/countDown';
import { Latest } from '../../../core/view/Latest';
import { setLabel, setRichText, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { triggerGuide } from '../../../model/guideEvents';
import type { EquipOdds, EquipPoolRecord, EventPoolRecord } from '../../../model/records/squad/equipReplies';
import type { Refund } from '../../../model/records/squad/GrowthRecord';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { SubscribeType } from '../../../names/hosts/host';
import { EquipPool, NO_WAIT } from '../../../names/squad/equip';
import { Actions, Network } from '../../../net/Network';
import { AdvertCompt } from '../../../platform/advert/AdvertCompt';
import type { OnAdvertDone } from '../../../platform/advert/advertFlow';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { EquipDropPrp } from './EquipDropPrp';
import { type DrawOffer, redOffer, ticketOffer } from './offers';
import { PoolTags } from './PoolTags';
import type { EquipSpecCard } from './tags';

const INTRODUCTION_DELAY = 0.2;

/** The page of the three pools. The red one is the shop's own, or that of the chosen event. */
export class EquipDrop {
  private node?: Node;
  private isShown = true;
  private tags?: PoolTags;
  private odds!: EquipDropPrp;
  private event?: EquipSpecCard;
  private readonly tagChanges: Latest;
  private readonly afterDraw = new AfterDraw({
    shareDialog: ['prefab_share_equip', GameModule.Share_Equip],
    refetch: () => this.refresh(),
  });

  /** @param firstTag the place of the event to begin with; 0 for none */
  constructor(
    private readonly screen: BaseView & { updateBtnSelect(): void },
    firstTag: number,
  ) {
    this.tagChanges = new Latest(screen);
    screen.loadPrefab('equipShop/prefab_equipDrop', GameModule.Equip, prefab => {
      this.node = screen.getNode('content')!.addChild(prefab.instantiate());
      this.node.active = this.isShown;
      padEdges(this.node);
      this.odds = new EquipDropPrp(screen, screen.getNode('odds')!);
      ActivityManager.Instance.getInfo(screen.whileOpen(() => this.init(firstTag)));
    });
  }

  show(): void {
    this.isShown = true;
    setShown(this.node, true);
  }

  hide(): void {
    this.isShown = false;
    setShown(this.node, false);
  }

  destroy(): void {
    this.afterDraw.destroy();
    this.tags?.destroy();
  }

  private init(firstTag: number): void {
    const tags = new PoolTags(this.screen, this.node!.find('tags')!, event => this.switchTag(event));
    this.tags = tags;
    this.refresh(() => {
      this.screen.delayTask(() => this.isShown && tags.introduce(firstTag), INTRODUCTION_DELAY);
      triggerGuide(Events.Event_Guide_Trigger_EnterEquipDrop);
    });
    // A draw whose answer has got lost may have taken the free one, or the last ticket.
    afterLostAnswer(this.screen, () => this.refresh());
  }

  /** Fetches all that shows: the red pools share their tickets, and any draw may change the others' prices. */
  private refresh(done?: () => void): void {
    const { screen, event } = this;
    if (screen.markClose) return;
    const show = screen.whileOpen(({ data }: { data: { typeInfo: EquipPoolRecord[] } }) => {
      this.showShop(data.typeInfo);
      done?.();
    });
    Network.Instance.send(Actions.GetEquipShopInfo, show);
    if (!event?.tagNode.active) return;
    const showEvent = screen.whileOpen(
      ({ data }: { data: EventPoolRecord }) => event === this.event && this.showRedPool(data),
    );
    Network.Instance.send(Actions.ActivityGetInfo, showEvent, event.activityId, '');
  }

  private switchTag(event?: EquipSpecCard): void {
    const enter = this.tagChanges.only((show: () => void) => {
      this.event = event;
      this.tags?.mark(event);
      show();
    });
    const enterEvent = ({ data }: { data: EventPoolRecord }) => {
      this.tags?.setCd(event!, data.leftTime);
      enter(() => this.showRedPool(data));
    };
    if (event) Network.Instance.send(Actions.ActivityGetInfo, this.screen.whileOpen(enterEvent), event.activityId, '');
    else Network.Instance.send(Actions.GetEquipShopInfo, ({ data }) => enter(() => this.showShop(data.typeInfo)));
  }

  /** All its pools; the red one only while no event stands in its place. */
  private showShop(pools: readonly EquipPoolRecord[]): void {
    for (const pool of pools)
      if (!isRed(pool)) this.showTicketPool(pool);
      else if (!this.event) this.showRedPool(pool);
    this.screen.updateBtnSelect();
  }

  /** What all pools show. Answers the pool's node. */
  private showPool(pool: EquipPoolRecord): Node {
    const node = this.node!.find(`bg/${EquipPool[pool.type]}`)!;
    setRichText(node.find('rich_yellow'), getText('text00700', pool.yellowLeftTimes));
    setLabel(node.find('label_daily'), getText('text00691', pool.dayDrawTimes, pool.maxDayDrawTimes));
    this.screen.onClickNode(node.find('btn_detail'), () => this.showOdds(pool.type));
    return node;
  }

  private showTicketPool(pool: EquipPoolRecord): void {
    const node = this.showPool(pool);
    const offer = ticketOffer(pool);
    const wait = node.find('label_cd');
    const isWaiting = pool.freeLeftTime !== NO_WAIT;
    this.showOffer(node.find('btn_dropNum')!, pool, offer);
    setLabel(node.find('btn_dropNum/txt'), offer.cost ? getText('text00692', offer.times) : getText('text00274'));
    node.find('advert')?.get(AdvertCompt)?.checkAdShow(0, this.showAdvertReward);
    setShown(wait, isWaiting);
    if (!isWaiting) return stopCountDown(wait);
    const waitText = (left: number) => getText('text00235', Tool.msTurnToHMS(left));
    this.screen.countDown(wait, Math.max(pool.freeLeftTime, DateUtil.SEC_MS), waitText, () => this.refresh());
  }

  private showRedPool(record: EquipPoolRecord): void {
    const { event, screen } = this;
    // An event need not name the kind of its pool.
    const pool = { ...record, type: EquipPool.red };
    const node = this.showPool(pool);
    const prize = event ? `drop/sprite_box_act${event.activityId}` : 'drop/sprite_reward_red';
    setLabel(node.find('label_title'), event ? getText('text00290', getText(event.title)) : getText('text00699'));
    setRichText(node.find('rich_red'), getText('text00701', pool.redLeftTimes));
    screen.setSpriteNode(node, event ? 'drop/sprite_bg_red_2' : 'drop/sprite_bg_red', GameModule.Equip, false);
    screen.setSpriteNode(node.find('sprite_reward'), prize, GameModule.Equip, false);
    this.showOffer(node.find('btn_dropOne')!, pool, redOffer(pool, 1));
    this.showOffer(node.find('btn_dropTen')!, pool, redOffer(pool, TEN));
  }

  private showOffer(button: Node, pool: EquipPoolRecord, { times, cost, diamonds, hasDot }: DrawOffer): void {
    const event = isRed(pool) ? this.event : undefined;
    const draw = () => this.draw(pool, times, event);
    setShown(button.find('cost'), cost !== '');
    setRichText(button.find('cost/rich_cost'), cost);
    setShown(button.find('redTip'), hasDot);
    this.screen.onClickNode(button, () => (diamonds > 0 ? askThen(getText('text01402', diamonds), draw) : draw()));
  }

  private draw({ type, freeTimes }: EquipPoolRecord, times: number, event?: EquipSpecCard): void {
    const remind = () => freeTimes > 0 && SdkManager.Instance.subscribe(SubscribeType.EquipCoinHangUp);
    const show = ({ data }: { data: unknown }) =>
      this.afterDraw.showRewards((data as Refund).reward, () => this.refresh(remind));
    if (event) Network.Instance.send(Actions.ActivityGetReward, show, event.activityId, times);
    else Network.Instance.send(Actions.CallEquip, show, type, times);
  }

  private readonly showAdvertReward: OnAdvertDone = (_isWatched, { reward }) => {
    gcore.uiMgr.showDropReward(reward, () => this.refresh());
  };

  private showOdds(type: EquipPool): void {
    const { event } = this;
    const show = this.screen.whileOpen(({ data }: { data: unknown }) => this.odds.show(type, data as EquipOdds));
    if (event && type === EquipPool.red) Network.Instance.send(Actions.ActivityGetProb, show, event.activityId);
    else Network.Instance.send(Actions.GetEquipDropDetail, show, type);
  }
}

function isRed({ type }: EquipPoolRecord): boolean {
  return type === EquipPool.red;
}
