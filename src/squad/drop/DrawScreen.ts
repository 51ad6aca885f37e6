import { ActivityManager } from '../../common/activity/ActivityManager';
import { AfterDraw } from '../../common/draw/AfterDraw';
import { DrawTransition, type TransitionSettings } from '../../common/draw/DrawTransition';
import { DropRewardView2 } from '../../common/draw/DropRewardView2';
import { payToDraw, shortfall, showDrawPrice, shownPrice, TEN, ticketsHeld } from '../../common/draw/prices';
import { rewardShows } from '../../common/reward/rewardShows';
import { afterLostAnswer } from '../../common/screen/afterLostAnswer';
import { FullPanel, type PanelSettings } from '../../common/screen/FullPanel';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { Toggle } from '../../engine/widgets/Toggle';
import type { DrawTerms } from '../../model/records/DrawRecord';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { TopUILayout } from '../../names/screens/topBar';
import { DrawType, NO_CAP } from '../../names/squad/draws';
import { UI } from '../../names/UI';
import type { DrawResult, Odds } from './records';

type Prices = Pick<DrawTerms, 'drawTypes'>;
type DailyLimit = Pick<DrawTerms, 'maxDrawTimes' | 'dayDrawTimes' | 'maxDayDrawTimes'>;
type SingleDraw = Prices & Pick<DrawTerms, 'freeTimes'>;

export const drawPanel = (name: string): PanelSettings => ({
  name,
  layout: TopUILayout.draw,
});

/** What all screens that draw players share: the two buttons with their prices, and all that follows a draw. */
export abstract class DrawScreen extends FullPanel {
  protected readonly motion: Omit<TransitionSettings, 'controls'> = { lightDelay: 0.6, zoom: 'bg' };
  protected transition!: DrawTransition;
  private reveal!: DropRewardView2;
  private afterDraw!: AfterDraw;

  /** Fetches the pool on show, and draws it. */
  abstract refreshView(): void;
  protected abstract onReady(): void;
  protected abstract draw(type: DrawType): void;

  protected onOpen(): void {
    const controls = ['btn_back', 'top', 'stage', 'btns'];
    this.transition = new DrawTransition(this, { ...this.motion, controls });
    this.reveal = new DropRewardView2(this);
    this.afterDraw = new AfterDraw({
      shareDialog: [UI.share_drop, GameModule.Share_Drop],
      asksForReview: true,
      refetch: this.whileOpen(this.refreshView),
    });
    this.onReady();
    // A draw whose answer has got lost may have been the free one.
    afterLostAnswer(this, this.refreshView);
  }

  protected override onLeave(): void {
    this.afterDraw.destroy();
    rewardShows.delete(this);
  }

  protected get skip(): boolean {
    return this.findComponent('btns/skip/box', Toggle)?.checked ?? false;
  }

  /** For a draw's reply. Who has been led away meanwhile still sees what he has got. */
  protected whenDrawn(show: (result: DrawResult) => void): (result: DrawResult) => void {
    return result => (this.markClose ? gcore.uiMgr.showDropReward(result.reward) : show.call(this, result));
  }

  /** The light and the reveal, unless the player skips them; then the rewards. `onClosed` follows those. */
  protected anim({ reward }: Partial<DrawResult>, onClosed?: () => void): void {
    const closed = this.whileOpen(() => {
      rewardShows.delete(this);
      onClosed?.call(this);
    });
    const showAll = () => this.afterDraw.showRewards(reward, closed);
    rewardShows.add(this);
    if (this.skip) showAll();
    else this.transition.play(() => this.reveal.open(reward, showAll));
  }

  protected showTickets({ drawTypes }: Prices): void {
    User.Instance.drawNum = ticketsHeld(drawTypes);
    gcore.uiMgr.topUI?.res.updateNum();
  }

  protected showDailyLimit({ maxDrawTimes, dayDrawTimes, maxDayDrawTimes }: DailyLimit): void {
    this.setShown('btns/label_limit', maxDrawTimes === NO_CAP);
    this.setLabel('btns/label_limit', getText('text00622', dayDrawTimes, maxDayDrawTimes));
  }

  /** `ticketsShown` stands on the button while the player has tickets: all of them, or the one that a draw takes. */
  protected updateLeft({ drawTypes, freeTimes }: SingleDraw, ticketsShown = ticketsHeld(drawTypes)): void {
    const price = shownPrice(drawTypes, drawTypes[0]);
    const num = ticketsHeld(drawTypes) > 0 ? ticketsShown : price.num;
    showDrawPrice(this, this.getNode('btns/left')!, { ...price, num });
    this.setLabel('btns/left/btn_get/txt', getText(freeTimes ? 'text00623' : 'text00624'));
    this.setShown('btns/left/sprite_tip', freeTimes > 0);
  }

  protected updateRight({ drawTypes }: Prices): void {
    showDrawPrice(this, this.getNode('btns/right')!, shownPrice(drawTypes, drawTypes[1]));
    this.setShown('btns/right/sprite_tip', ticketsHeld(drawTypes) >= TEN);
  }

  protected clickLeft({ drawTypes, freeTimes }: SingleDraw): void {
    const draw = this.whileOpen(() => this.draw(DrawType.single));
    if (freeTimes) draw();
    else payToDraw(shortfall(drawTypes, drawTypes[0]), 'text01247', draw);
  }

  protected clickRight({ drawTypes }: Prices, question = 'text01248'): void {
    const draw = this.whileOpen(() => this.draw(DrawType.ten));
    payToDraw(shortfall(drawTypes, drawTypes[1]), question, draw);
  }

  /** Shows a side button while its activity runs, with the activity's red dot. */
  protected showSideButton(path: string, id?: ActivityId): void {
    const activity = id === undefined ? null : ActivityManager.Instance.getActivity(id);
    this.setShown(path, !!activity);
    this.setShown(`${path}/redTip`, !!activity?.tip);
  }

  protected openPacks(...activityId: ActivityId[]): void {
    const closed = this.whileOpen(this.afterPurchase);
    this.setShown('stage/side/btn_liangou/redTip', false);
    void gcore.uiMgr.openUI('prefab_liangou', GameModule.Activity_Liangou, null, closed, ...activityId);
  }

  protected afterPurchase(): void {
    this.refreshView();
    core.message.dispatchEvent(Events.Event_PlayerInfoUpdate);
  }

  protected openOdds(title: string, odds: Odds): void {
    if (!this.markClose) void gcore.uiMgr.openUI('prefab_drop_prop', GameModule.Drop, null, getText(title), odds);
  }

  protected openRecord(tag: number, activityId?: ActivityId): void {
    void gcore.uiMgr.openUI('record/prefab_record', GameModule.Drop, null, tag, activityId);
  }
}
