import { fillSlot } from '../../common/claim/fillSlots';
import { hasClaimable } from '../../common/claim/taskRow';
import { PreloadManager } from '../../common/preload/PreloadManager';
import { getText } from '../../core/text/LanguageMgr';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { TaskState } from '../../names/TaskState';
import { CarouselPage } from './CarouselPage';
import { LeagueRush, readGoal, showTierBadge } from './LeagueRush';
import type { LeagueGoal, LeagueRushInfo } from './records';

const BUTTON = 'window/bot/btnGet';

/** The present goal of a chain of league goals, with a button that claims it or opens their list. */
export abstract class LeaguePage extends CarouselPage<LeagueRushInfo> {
  protected abstract readonly listPrefab: string;
  private list?: LeagueRush;
  private curInfo?: LeagueGoal;

  protected onFirstDraw(): void {
    const preloads = PreloadManager.Instance;
    this.onClickNode(BUTTON, this.claimOrList);
    preloads.loadChildGameModule(GameModule.Buff);
    preloads.loadChildGameModuleWithFuncId(GameModule.Market, FuncId.Market);
    preloads.loadChildGameModuleWithFuncId(GameModule.CangPin, FuncId.Collect);
  }

  protected draw({ taskInfo, showTaskId }: LeagueRushInfo): void {
    const goal = taskInfo.find(({ id }) => id === showTaskId) ?? taskInfo[0];
    const isDue = goal?.state === TaskState.done;
    this.curInfo = goal;
    this.model.setTip(hasClaimable(taskInfo));
    this.list?.update(taskInfo);
    this.setLabel(`${BUTTON}/txt`, getText(isDue ? 'text00275' : 'text00299'));
    this.setShown(`${BUTTON}/goto`, !isDue);
    if (!goal) return;

    const [reward, honour] = goal.reward;
    this.showBadge(goal);
    this.setLabel('window/intro/label_goal', readGoal(goal).text);
    fillSlot(this.getNode('window/bot/grid/reward')!, reward);
    for (const part of ['match', 'add']) this.setShown(`window/bot/grid/${part}`, !!honour);
    if (honour)
      this.setSpriteNode('window/bot/grid/match', `texture/match/${honour.pic}/spriteFrame`, GameModule.Common, false);
  }

  protected showBadge(goal: LeagueGoal): void {
    showTierBadge(this, this.getNode('window/intro/match'), goal.request.leagueLv);
  }

  private claimOrList(): void {
    const claim = ({ id }: LeagueGoal) => this.model.claim(String(id));
    if (this.curInfo?.state === TaskState.done) return claim(this.curInfo);
    this.list ??= new LeagueRush(this, this.listPrefab, claim);
    this.list.open(this.model.info?.taskInfo ?? []);
  }
}
