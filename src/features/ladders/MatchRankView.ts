import { ActivityManager } from '../../common/activity/ActivityManager';
import { anyDot } from '../../common/bars/dots';
import { BattleManager } from '../../common/battle/BattleManager';
import { FullPanel } from '../../common/screen/FullPanel';
import { TabHost } from '../../common/screen/TabHost';
import { CommonUtil } from '../../common/ui/CommonUtil';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { setLabel } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { triggerGuide } from '../../model/guideEvents';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import { editRankedLineup } from './editLineup';
import { RANKED, showRankArt } from './ladders';
import type { RankedInfo } from './records';
import { sideTabs } from './sideTabs';

export enum MatchRankTag {
  match = 1,
  shop = 2,
  rank = 3,
  record = 4,
}

const TABS = ['btnMatch', 'btnShop', 'btnRank', 'btnRecord'] as const;
const PASSES = [ActivityId.RankPass, ActivityId.RankPassMix];
const RANK_TAB_OF_PASS = 2;
/** Seconds in which a second tap asks for no second match. */
const MATCH_GUARD = 2;
/** How far beside the screen's middle a rank waits. */
const ASIDE = 600;

/** The ranked ladder, whose matches the server plays and the client replays. */
export class MatchRankView extends FullPanel {
  declare args: [showTag?: MatchRankTag | null, openReward?: boolean | null];
  protected readonly settings = { name: 'MatchRankView', layout: TopUILayout.matchRank };
  private tabs!: TabHost<(typeof TABS)[number]>;
  private baseInfo?: RankedInfo;
  private isAsking = false;

  protected onOpen(): void {
    const [showTag, openReward] = this.args;
    const { shop, rank, record } = sideTabs(this, RANKED, 'bg/content', () => this.tabs.refresh());
    const pages = { btnMatch: { page: 'bg/match' }, btnShop: shop, btnRank: rank, btnRecord: record };
    this.tabs = new TabHost(this, 'btnGroup', pages);
    this.onClickNode('bg/match/btnMatch', this.callMatch);
    this.onClickNode('bg/match/btnFormat', editRankedLineup);
    this.onClickNode('bg/common/btnReward', this.openReward);
    this.onClickNode('bg/common/btnPass', () => CommonUtil.clickFuncBtn(FuncId.RankPass, () => this.openPass()));
    this.showDots();
    core.message.on(Events.Event_VedioBattle_End, this.endBattle, this);
    core.message.on(Events.Event_Activity_UpdateTip, this.showDots, this);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.showDots, this);
    this.getBaseData(() => {
      this.tabs.select(TABS[(showTag ?? MatchRankTag.match) - 1]);
      triggerGuide(Events.Event_Guide_Trigger_EnterBisaiEnter);
      if (openReward) this.openReward();
    });
  }

  protected override argsOnReturn(): unknown[] {
    return [this.args[0]];
  }

  private getBaseData(then: () => void): void {
    const take = ({ data }: { data: RankedInfo }) => {
      const isNewRank = this.baseInfo && this.baseInfo.rankPic !== data.rankPic;
      this.baseInfo = data;
      User.Instance.fifaArenaPoint = data.fifaArenaPoint;
      gcore.uiMgr.topUI?.res.updateNum();
      this.showTop(data);
      this.showMatchTab(data);
      if (isNewRank) this.slideRankIn(data);
      else this.showRank(this.getNode('bg/match/rank')!, data);
      then();
    };
    Network.Instance.send(Actions.FifaArenaGetInfo, this.whileOpen(take));
  }

  private showTop({ rankNo, resetCd }: RankedInfo): void {
    const { playerName, playerBattlePoint, badage, badageStar } = User.Instance;
    this.setLabel('bg/common/info/txtName', playerName);
    this.setLabel('bg/common/info/txtPower', getText('text00361', playerBattlePoint));
    this.setLabel('bg/common/info/txtRank', rankNo > 0 ? getText('text00356', rankNo) : getText('text00852'));
    Factory.Instance.createBadgeNode({ pic: badage, star: badageStar }, this.getNode('bg/common/info/head')!, 1);
    this.setShown('bg/common/time', resetCd > 0);
    const timeText = (left: number) => getText('text00851', Tool.msTurnToHMS(left));
    this.countDown('bg/common/time/txt', resetCd, timeText, () => this.setShown('bg/common/time', false));
  }

  private showMatchTab({ point, needPoint, matchTime, seasonCd }: RankedInfo): void {
    const seasonText = (left: number) =>
      left > 0 ? getText('text18556', Tool.msTurnToHMS(left)) : getText('text18555');
    this.setLabel('bg/match/score/txtRatio', needPoint ? getText('text00217', point, needPoint) : point);
    this.findComponent('bg/match/score/progress', Sprite)!.fillRange = needPoint ? point / needPoint : 1;
    this.setLabel('bg/match/tip/txt', getText('text00853', matchTime));
    this.setShown('bg/match/rich_leftTime', seasonCd != null);
    this.countDown('bg/match/rich_leftTime', seasonCd ?? 0, seasonText);
  }

  private showRank(node: Node, info: RankedInfo): void {
    showRankArt(this, node.find('icon'), info);
    setLabel(node.find('txt'), info.rankName);
  }

  private slideRankIn(info: RankedInfo): void {
    const [rank, newRank] = ['rank', 'newRank'].map(name => this.getNode(`bg/match/${name}`)!);
    const look = { easing: 'backOut' } as const;
    const changePlaces = () => {
      this.showRank(rank, info);
      rank.x = 0;
      newRank.x = -ASIDE;
    };
    this.showRank(newRank, info);
    this.addTween(tween(newRank).to(0.4, { x: 0 }, look).start());
    this.addTween(tween(rank).delay(0.17).to(0.4, { x: ASIDE }, look).call(changePlaces).start());
  }

  private showDots(): void {
    const [user, activities] = [User.Instance, ActivityManager.Instance];
    const hasPass = PASSES.some(id => activities.getActivity(id));
    this.setShown('bg/common/btnReward/redTip', anyDot('fifaArena.rankTaskTips', 'fifaArena.dailyTaskTips'));
    this.setShown('bg/common/btnPass', hasPass && !user.isReviewMode() && user.isFuncOpen(FuncId.RankPass));
    this.setShown(
      'bg/common/btnPass/redTip',
      PASSES.some(id => activities.getActivityTip(id)),
    );
  }

  private callMatch(): void {
    if (this.isAsking || BattleManager.Instance.isBusy) return;
    this.isAsking = true;
    this.delayTask(() => {
      this.isAsking = false;
    }, MATCH_GUARD);
    Network.Instance.send(Actions.FifaArenaStartMatch, ({ data }) => BattleManager.Instance.playVedio(data));
  }

  private endBattle(): void {
    this.getBaseData(() => triggerGuide(Events.Event_Guide_Trigger_matchRank_end));
  }

  private openReward(): void {
    void gcore.uiMgr.openUI('prefab_rewardView', GameModule.MatchRank);
  }

  private openPass(): void {
    const { uiMgr } = gcore;
    const runs = (id: ActivityId) => ActivityManager.Instance.getActivity(id);
    if (runs(ActivityId.RankPassMix)) void uiMgr.openUI('prefab_rankPassMix', GameModule.Activity_RankPassMix);
    else if (runs(ActivityId.RankPass))
      void uiMgr.openUI('prefab_pass', GameModule.Activity_ChallengePass, null, RANK_TAB_OF_PASS);
    else this.showDots();
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'matchrank:prefab_rankMain': MatchRankView['args'];
  }
}
registerComponent('MatchRankView', MatchRankView);
