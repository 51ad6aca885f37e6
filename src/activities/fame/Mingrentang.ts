import { ActivityManager } from '../../common/activity/ActivityManager';
import { claim } from '../../common/claim/claim';
import { goToScreen } from '../../common/goto/goToScreen';
import { padEdges } from '../../common/screen/padEdges';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { ArgsOf } from '../../core/view/Views';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { DrawButtons } from './DrawButtons';
import { DrawTrack } from './DrawTrack';
import { MingrentangChoose } from './MingrentangChoose';
import { openMember, showMember, showOdds } from './memberArea';
import type { DrawStep, FeaturedDraw, GreatCardShop, MemberDraw } from './records';

type Tag = 'featured' | 'custom';

const CLAIM_STEPS = 0;
const TIPS = 'greatCardShop';

/** Draws for the pieces of a great member: the week's, or one of the player's choice. */
export class Mingrentang extends WindowDialog {
  protected override readonly settings = { closers: ['top/btn_back'], layout: TopUILayout.activity_mrt };
  private data?: GreatCardShop;
  private featured?: FeaturedDraw;
  private wantedTag: Tag = 'featured';
  private tracks!: { featured: DrawTrack; custom: DrawTrack<DrawStep> };
  private buttons!: DrawButtons;
  private readonly choice = new MingrentangChoose(this, () => this.refresh());

  override onCreate(): void {
    this.getData(() => super.onCreate());
  }

  protected onOpen(): void {
    const after = { refetch: this.refresh };
    const shop = {
      tag: 'mrt' as const,
      getInfoAction: Actions.GreatCardGetShopInfo,
      buyAction: Actions.GreatCardGetShopBuy,
    };
    const openPacks = <Path extends string>(path: Path, ...args: ArgsOf<typeof GameModule.Activity_Liangou, Path>) =>
      gcore.uiMgr.openUI(path, GameModule.Activity_Liangou, null, ...args);
    this.buttons = new DrawButtons(this, times => this.clickDraw(times));
    this.tracks = {
      featured: new DrawTrack(this, 'mid/progress', () =>
        claim(Actions.ActivityGetReward, [ActivityId.mrt_card, CLAIM_STEPS], after),
      ),
      custom: new DrawTrack(this, 'mid/progress_normal', ({ id }) => claim(Actions.GreatCardDoneTask, [id], after)),
    };
    padEdges(this.node);
    this.onClickNode('mid/tags/tag1', () => this.clickTag('featured'));
    this.onClickNode('mid/tags/tag2', () => this.clickTag('custom'));
    this.onClickNode('mid/btn_tip', () => showOdds(this));
    this.onClickNode('prop/sprite_btn', () => this.setShown('prop', false));
    this.onClickNode('mid/btn_shop', () => openPacks('prefab_liangou2', { ...shop, closeFunction: this.refresh }));
    this.onClickNode('mid/btn_liangou', () => openPacks('prefab_liangou', this.refresh, ActivityId.mrt_gift));
    this.onClickNode('mid/role/touch', this.clickChoose);
    this.onClickNode('mid/role/btn_goto', () => goToScreen('Role_MRT'));
    this.updateView();
    triggerGuide(Events.Event_Guide_Trigger_EnterActivityMRT);
  }

  private get currTag(): Tag | undefined {
    if (!this.data?.typeInfo.length) return this.featured && 'featured';
    return this.featured ? this.wantedTag : 'custom';
  }

  private get currDraw(): MemberDraw | undefined {
    return this.currTag === 'featured' ? this.featured : this.data?.typeInfo.find(({ choose }) => choose);
  }

  private readonly refresh = (): void =>
    this.getData(() => {
      this.updateView();
      core.message.dispatchEvent(Events.Event_PlayerInfoUpdate);
    });

  private getData(done: () => void): void {
    const finish = this.whileOpen((featured?: FeaturedDraw) => {
      this.featured = featured;
      done();
    });
    const take = ({ data }: { data: GreatCardShop }) => {
      const activity = ActivityManager.Instance.getActivity(ActivityId.mrt_card);
      this.data = data;
      User.Instance.greatDrawNum = data.itemOneCost.currNum;
      if (activity) activity.getDetailData(finish, () => finish(this.featured));
      else finish();
    };
    Network.Instance.ask(Actions.GreatCardGetInfo, take, () => this.data || this.close());
  }

  private updateView(): void {
    const { currTag, currDraw, featured } = this;
    const { taskList, taskLeftTime, typeInfo, itemOneCost } = this.data!;
    this.tracks.featured.draw(currTag === 'featured' ? featured?.taskList : [], featured?.drawTimes);
    this.tracks.custom.draw(currTag === 'custom' ? taskList : []);
    this.setLabel('mid/progress_normal/label_lefttime', getText('text02043', Tool.ms2DHM4(taskLeftTime)));
    for (const part of ['role', 'btns', 'jump', 'tags']) this.setShown(`mid/${part}`, !!currTag);
    showMember(this, currDraw?.superCard);
    this.buttons.showPrices(itemOneCost);

    this.setShown('mid/tags/tag1', !!featured);
    this.setShown('mid/tags/tag2', typeInfo.length > 0);
    this.setLabel('mid/tags/tag2/label_name', getText('text02044'));
    for (const path of ['mid/tags/tag1/sprite_choose', 'mid/time']) this.setShown(path, currTag === 'featured');
    this.setShown('mid/tags/tag2/sprite_choose', currTag === 'custom');
    if (featured) {
      this.setSpriteNode('mid/tags/tag1/art', `sprite_tag_${featured.superCard.pic}/spriteFrame`, this.module, false);
      this.setLabel('mid/tags/tag1/label_name', featured.superCard.name);
      this.setLabel('mid/time/txt', getText('text00287', Tool.ms2DHM3(featured.leftTime)));
    }

    for (const part of ['info', 'label_limit']) this.setShown(`mid/${part}`, !!currDraw);
    if (currDraw) {
      this.setRichText('mid/info/txt', getText('text02045', currDraw.yellowLeftTimes));
      this.setLabel('mid/label_limit', getText('text00622', currDraw.dayDrawTimes, currDraw.maxDayDrawTimes));
    }
    this.showDots();
  }

  private showDots(): void {
    const { hasShopTips, hasCallTips } = User.Instance.TipsMap[TIPS] ?? {};
    const packs = ActivityManager.Instance.getActivity(ActivityId.mrt_gift);
    this.setShown('mid/btn_liangou', !!packs);
    this.setShown('mid/btn_liangou/redTip', !!packs?.tip);
    this.setShown('mid/btn_shop/redTip', !!hasShopTips);
    this.setShown('mid/tags/tag2/sprite_tip', !!hasCallTips);
    this.setShown('mid/role/sprite_tip', !!hasCallTips && this.currTag === 'custom');
  }

  private clickTag(tag: Tag): void {
    this.wantedTag = tag;
    this.updateView();
  }

  private clickChoose(): void {
    if (this.currTag === 'featured') return openMember(this.featured!.superCard);
    Network.Instance.send(Actions.GreatCardViewGreatCard, () => {}, '');
    User.Instance.removeTipsChildKey(TIPS, 'hasCallTips');
    this.showDots();
    this.choice.open(this.data!.typeInfo);
  }

  private clickDraw(times: number): void {
    const member = this.currDraw?.superCard;
    const drawn = ({ data }: { data: unknown }) => {
      this.refresh();
      this.buttons.reveal((data as { reward?: RewardRecord[] | null }).reward);
    };
    if (!member) toast('text02049');
    else if (User.Instance.greatDrawNum < times) toast('text02050');
    else if (this.currTag === 'featured')
      Network.Instance.send(Actions.ActivityGetReward, drawn, ActivityId.mrt_card, times);
    else Network.Instance.send(Actions.GreatCardCall, drawn, member.greatMemberId, times);
  }
}

registerComponent('Mingrentang', Mingrentang);
