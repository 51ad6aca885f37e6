import { fillStateCard } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { payForRewards } from '../../common/shop/buyPack';
import { isSoldOut } from '../../common/shop/offer';
import { sortPacks } from '../../common/shop/packRow';
import { showPriceText } from '../../common/shop/prices';
import { TipManager } from '../../common/tips/TipManager';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { ActivityId } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { onHeader } from '../frame/timeLine';
import { milestoneFill } from './bars';
import type { KitPack, KitsInfo } from './records';

const MILESTONES = 0;

/** The kits of eight nations, the first of them for free, and milestones for collecting them. */
export class BaQiangRongYao extends ActivityWindow<KitsInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.BaQiangRongYao, time: onHeader('text00218') };
  private packs!: RecordList<KitPack>;

  protected onOpen(): void {
    this.packs = new RecordList(this, 'window/tableview', 'prefab_libao_node', (row, pack) => this.fillPack(row, pack));
  }

  protected draw({ packList, processTaskList }: KitsInfo): void {
    const fill = milestoneFill(processTaskList.map(({ request }) => request));
    this.packs.show(sortPacks(packList));
    this.findComponent('window/liangou/progress/sprite_progress', Sprite)!.fillRange = fill;
    for (const [index, slot] of this.getNode('window/liangou/rewardNode')!.children.entries()) {
      const milestone = processTaskList[index];
      slot.active = !!milestone;
      if (!milestone) continue;
      fillStateCard(slot.find('card')!, milestone.reward[0], milestone.state, () => this.claim(MILESTONES));
      setLabel(slot.find('label_num'), getText('text18482', milestone.intro.replace(/\D/g, '')));
    }
  }

  private get hasFreePick(): boolean {
    return this.info?.state === 0;
  }

  private fillPack(row: Node, pack: KitPack): void {
    const { pic, name, effect } = pack.reward[0]!;
    const code = pic.replace(/[^a-z]/gi, '');
    const isGone = !this.hasFreePick && isSoldOut(pack);
    setRichText(row.find('rewards/rich_txt'), getText('text18483', effect));
    setLabel(row.find('rewards/country/label_title'), name);
    this.setSpriteNode(
      row.find('rewards/country/sprite_country'),
      `texture/country/${code}/spriteFrame`,
      GameModule.Common,
    );
    this.setSpriteNode(row.find('rewards/zhuduifu/sprite_duifu1'), `${code}1/spriteFrame`, this.module);
    this.setSpriteNode(row.find('rewards/keduifu/sprite_duifu2'), `${code}2/spriteFrame`, this.module);
    showPriceText(row.find('btn_buy/label_btn'), this.hasFreePick ? '' : getText('text18485', pack.cost));
    setRichText(row.find('btn_buy/diam/rich_cost'), this.hasFreePick ? getText('text18484') : '');
    setShown(row.find('btn_buy'), !isGone);
    setShown(row.find('sprite_tip'), this.hasFreePick);
    for (const part of ['label_buy', 'sprite_mask']) setShown(row.find(part), isGone);
    this.onClickNode(row.find('btn_buy'), () => this.clickBuy(pack));
  }

  private clickBuy({ id, reward, payInfo }: KitPack): void {
    if (!this.hasFreePick)
      return payForRewards(payInfo, { needsRewards: true, withPrize: true, refetch: this.refresh });
    const question = getText('text18486', reward[0]?.name);
    TipManager.Instance.showWindow(question, getText('text01790'), getText('text01222'), () => this.claim(id));
  }
}

registerComponent('BaQiangRongYao', BaQiangRongYao);
