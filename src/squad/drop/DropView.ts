import { ActivityManager } from '../../common/activity/ActivityManager';
import { TEN, ticketsHeld } from '../../common/draw/prices';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { stopCountDown } from '../../core/view/countDown';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerStep } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { GameModule } from '../../names/GameModule';
import { PayState } from '../../names/hosts/host';
import { DrawType, NO_CAP } from '../../names/squad/draws';
import { advertBelow } from '../../platform/advert/AdvertCompt';
import { DrawScreen, drawPanel } from './DrawScreen';
import { DropModel, eventOf, TAG_NORMAL } from './DropModel';
import { FeaturedPlayers } from './FeaturedPlayers';
import { PoolTags } from './PoolTags';
import { withRest } from './panels/odds';
import type { PoolRecord } from './records';

const SETTLE_SECONDS = 0.2;
const HIGHLIGHT_SECONDS = 0.13;
const [PACKS, STAR_TASK, LINE] = ['stage/side/btn_liangou', 'stage/side/btn_chongxing', 'stage/side/btn_line'];
const FREE_TIME = 'btns/left/label_time';
/** Up to this tag, servers leave the chance of whom they don't name to the client. */
const LAST_WITH_REST = 3;
const STAR_TASKS = [
  [ActivityId.chongxing_jiji, 'jiji'],
  [ActivityId.chongxing_dama, 'dama'],
  [ActivityId.chongxing_wangzi, 'wangzi'],
] as const;

const runningStarTask = () => STAR_TASKS.find(([id]) => ActivityManager.Instance.getActivity(id));

/** Draws players from the normal pool and from the timed ones. */
export class DropView extends DrawScreen {
  protected readonly settings = drawPanel('DropView');
  readonly model = new DropModel(this, this.whileOpen(this.updateView));
  private readonly tags = new PoolTags(this);
  private figures!: FeaturedPlayers;

  refreshView(): void {
    this.model.getTargetData();
  }

  drawLine(line: number): void {
    this.model.getLineCard(line, this.whenDrawn(this.anim));
  }

  protected onReady(): void {
    const user = User.Instance;
    const start = this.whileOpen(() => {
      this.tags.showRunning();
      this.model.select(TAG_NORMAL, () => this.delayTask(() => this.welcome(), SETTLE_SECONDS));
    });
    this.figures = new FeaturedPlayers(this, this.getNode('stage/role')!);
    this.setShown(LINE, user.payEnable !== PayState.disable);
    this.showSideButton(PACKS, ActivityId.LianGou);
    this.showStarTask();
    mainGuide.addGuideFunc(GameConst.Guide_Check_FreeDraw, () => (this.model.curData?.freeTimes ?? 0) >= 1);
    mainGuide.addGuideFunc(GameConst.Guide_Check_TenDraw, () => User.Instance.drawNum >= TEN);
    if (user.isFuncOpen(FuncId.Activity)) ActivityManager.Instance.getInfo(start);
    else start();
  }

  protected override onLeave(): void {
    super.onLeave();
    mainGuide.removeGuideFunc(GameConst.Guide_Check_FreeDraw);
    mainGuide.removeGuideFunc(GameConst.Guide_Check_TenDraw);
    this.figures.clearRoles();
    this.tags.destroy();
  }

  protected draw(type: DrawType): void {
    const { freeTimes, drawTypes } = this.model.curData!;
    const isBoughtSingle = type === DrawType.single && !freeTimes && ticketsHeld(drawTypes) === 0;
    this.model.getCard(
      type,
      this.whenDrawn(result => {
        this.anim(result);
        if (!isBoughtSingle) finishGuideAction(GameConst.MainView_Func_dropShop_GetDropMember, null);
      }),
    );
  }

  private welcome(): void {
    if (!this.tags.hasEvents) return this.setBtn();
    this.tags.guideSpec();
    this.delayTask(() => this.setBtn(), HIGHLIGHT_SECONDS);
  }

  private setBtn(): void {
    const { model } = this;
    const showOdds = (tag: number) =>
      model.getProp(tag, odds =>
        this.openOdds(eventOf(tag)?.[1] ?? 'text00640', tag > LAST_WITH_REST ? odds : withRest(odds)),
      );
    this.tags.bind(tag => model.select(tag), showOdds);
    this.onClickNode('btns/left/btn_get', () => this.clickLeft(model.curData!));
    this.onClickNode('btns/right/btn_get', () => this.clickRight(model.curData!));
    this.onClickNode('stage/side/btn_record', () => this.openRecord(model.curTag, eventOf(model.curTag)?.[0]));
    this.onClickNode(LINE, () => gcore.uiMgr.openUI('line/prefab_line', GameModule.Drop, null, this));
    this.onClickNode(PACKS, () => this.openPacks());
    this.onClickNode(STAR_TASK, this.openStarTask);
    triggerStep(Events.Event_Guide_Trigger_EnterDropView);
  }

  private updateView(pool: PoolRecord, isOtherPool: boolean): void {
    const { curTag } = this.model;
    const { currMemberTypeCall: curr, targetMemberTypeCall: target } = pool;
    this.tags.show(curTag, pool);
    this.showTickets(pool);
    this.setRichText('btns/promise/txt', getText('text18600', getText('text00621', pool.yellowLeftTimes)));
    this.showDailyLimit(curTag === TAG_NORMAL ? { ...pool, maxDrawTimes: NO_CAP } : pool);
    this.updateLeft(pool);
    this.updateRight(pool);
    this.showFreeTime(pool);
    this.setLabel(`${LINE}/label_progress`, getText('text00217', curr, target));
    this.setShown(`${LINE}/redTip`, curr >= target);
    this.setShown('stage/poster', curTag === TAG_NORMAL);
    this.checkAdShow();
    if (isOtherPool) this.figures.initRoles(curTag === TAG_NORMAL ? [] : (pool.superCards ?? []));
  }

  private showFreeTime({ freeTimes, freeLeftTime }: PoolRecord): void {
    const isWaiting = !freeTimes && this.model.curTag === TAG_NORMAL;
    const text = (left: number) => getText('text00235', Tool.msTurnToHMS(left));
    this.setShown(FREE_TIME, isWaiting);
    if (isWaiting) this.countDown(FREE_TIME, Math.max(1, freeLeftTime), text, this.refreshView);
    else stopCountDown(this.getNode(FREE_TIME));
  }

  private checkAdShow(): void {
    const advert = advertBelow(this.node);
    if (this.model.curTag !== TAG_NORMAL) return advert?.hideTempAdNode();
    advert?.checkAdShow(
      0,
      this.whileOpen((isWatched, { reward }) => {
        if (!isWatched || !reward) return;
        this.refreshView();
        this.anim({ reward });
      }),
    );
  }

  private showStarTask(): void {
    const [id, word] = runningStarTask() ?? [];
    this.showSideButton(STAR_TASK, id);
    if (word) this.setSpriteNode(`${STAR_TASK}/icon`, `texture/chongxing/sprite_chongxing_${word}`, GameModule.Drop);
  }

  private openStarTask(): void {
    const [id] = runningStarTask() ?? [];
    const closed = this.whileOpen(() => {
      this.showStarTask();
      this.afterPurchase();
    });
    if (id) void gcore.uiMgr.openUI('prefab_activity_chongxing', GameModule.Activity_Chongxing, null, closed, id);
  }
}
registerComponent('DropView', DropView);
