import { ActivityManager } from '../../common/activity/ActivityManager';
import { fillSlots } from '../../common/claim/fillSlots';
import { hasClaimable, showClaimedCover } from '../../common/claim/taskRow';
import { TabHost } from '../../common/screen/TabHost';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { payForRewards } from '../../common/shop/buyPack';
import { showMoneyPrice, showPriceText, storeTotal } from '../../common/shop/prices';
import { SdkConfig } from '../../core/config/SdkConfig';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { type MaybeNode, setLabel, setPressable, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { Button } from '../../engine/widgets/Button';
import { ActivityId } from '../../names/activities/ActivityId';
import { BundleState } from '../../names/activities/dailyGift';
import { PayType } from '../../names/hosts/PayType';
import { popType } from '../../names/screens/popups';
import { TaskState } from '../../names/TaskState';
import { ActivityModel } from '../frame/ActivityModel';
import type { DailyGiftInfo, DailyPack } from './records';

/** The two tags of the window. */
export enum DailtGiftType {
  tag1 = 1,
  tag2 = 2,
}

type TagName = keyof typeof DailtGiftType;

const PACKS = 4;
const ALL_PACKS = 0;
const FULL_PRICE = 10;
const BUNDLE = 'window/btnGet';

/** Four packs a day and a bundle of them, from two activities: the daily gifts and the equipment supply. */
export class DailtGift extends WindowDialog {
  protected override readonly settings = { grows: true };
  private models!: Record<TagName, ActivityModel<DailyGiftInfo>>;
  private tabs!: TabHost<TagName>;

  protected onOpen(): void {
    this.models = {
      tag1: this.follow('tag1', ActivityId.DailyGift),
      tag2: this.follow('tag2', ActivityId.EquipSupply),
    };
    const tab = (name: TagName) => ({ onEnter: () => this.models[name].fetch() });
    this.tabs = new TabHost(this, 'window/tags', { tag1: tab('tag1'), tag2: tab('tag2') });
    this.tabs.select('tag1');
    if (ActivityManager.Instance.isListedAsRunning(ActivityId.EquipSupply)) this.models.tag2.fetch();
  }

  private get model(): ActivityModel<DailyGiftInfo> {
    return this.models[this.tabs.current ?? 'tag1'];
  }

  private follow(name: TagName, id: ActivityId): ActivityModel<DailyGiftInfo> {
    const onInfo = ({ list }: DailyGiftInfo) => {
      this.models[name].setTip(hasClaimable(list.slice(0, PACKS)));
      this.setShown(`window/tags/${name}`, true);
      this.tabs.setDot(name, hasClaimable(list.slice(0, 1)));
      if (name === this.tabs.current) this.draw(DailtGiftType[name], list);
    };
    return new ActivityModel(this, id, { onInfo });
  }

  private draw(tag: DailtGiftType, list: DailyPack[]): void {
    this.setSpriteNode('window/sprite_banner', `title${tag}`, this.module, false);
    for (const [index, cell] of this.getNode('window/content')!.children.entries()) {
      this.setSpriteNode(cell, `bg${tag}`, this.module, false);
      this.fillPack(cell, list[index]!);
    }
    this.showBundle(list[PACKS]!, list);
  }

  private fillPack(cell: Node, pack: DailyPack): void {
    const { state, cost, discount } = pack;
    const price = cell.find('price/txtPrice');
    const word = cost === 0 ? 'text00274' : [undefined, 'text00275', 'text00227'][state];
    fillSlots(cell.find('rewards'), pack.reward);
    if (word) showPriceText(price, getText(word));
    else showMoneyPrice(price, cost, pack.payInfo);
    cell.get(Button)!.interactable = state !== TaskState.claimed;
    showClaimedCover(cell, state === TaskState.claimed);
    setShown(cell.find('redTip'), state === TaskState.done);
    setShown(cell.find('count'), discount > 0 && discount < FULL_PRICE);
    setLabel(cell.find('count/num'), discount);
    this.onClickNode(cell, () => {
      if (state === TaskState.done) this.model.claim(pack.id);
      else if (pack.payType === PayType.money) this.pay(pack);
    });
  }

  private showBundle(bundle: DailyPack, list: DailyPack[]): void {
    const { state, cd = 0, reward } = bundle;
    const isForSale = state === BundleState.forSale;
    const isBought = state === BundleState.bought || state === BundleState.running;
    const isDue = state === BundleState.running && list.slice(0, PACKS).some(pack => pack.state !== TaskState.claimed);
    const text = isForSale ? (SdkConfig.isCN ? 'dailyGift.buyAll' : 'text00271') : isDue ? 'text00264' : 'text00227';
    this.setShown(BUNDLE, state !== BundleState.hidden);
    this.setShown(`${BUNDLE}/redTip`, isDue);
    this.setLabel(`${BUNDLE}/txt`, getText(text));
    setPressable(this.getNode(BUNDLE), isForSale || isDue);
    this.onClickNode(BUNDLE, () => (isForSale ? this.pay(bundle) : this.model.claim(ALL_PACKS)));
    for (const part of ['txtPrice0', 'txtPrice1', 'dialog']) this.setShown(`window/${part}`, isForSale);
    this.setShown('window/txt', isBought);
    this.setLabel('window/txt', getText('text00273', Tool.ms2D(cd)));
    showFullPrice(this.getNode('window/txtPrice0'), list.slice(0, PACKS));
    showMoneyPrice(this.getNode('window/txtPrice1'), bundle.cost, bundle.payInfo);
    const [bonus] = reward;
    if (bonus)
      this.setRichText(
        'window/dialog/txt',
        getText('text00272', getText('dailyGift.bonus', bonus.pic, bonus.name, bonus.num)),
      );
  }

  private pay({ payInfo }: DailyPack): void {
    const { model } = this;
    if (payInfo) payForRewards(payInfo, { queue: popType.payReward, refetch: () => model.fetch() });
  }
}

/** Overseas it is the sum of the store's prices, in the store's currency. */
function showFullPrice(label: MaybeNode, packs: DailyPack[]): void {
  if (SdkConfig.isCN)
    return showMoneyPrice(
      label,
      packs.reduce((sum, { cost }) => sum + cost, 0),
    );
  const { currency, amount } = storeTotal(packs);
  showPriceText(label, currency + amount);
}

registerComponent('DailtGift', DailtGift);
