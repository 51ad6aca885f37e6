import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { BaseNode } from '../../../core/view/BaseNode';
import type { BaseView } from '../../../core/view/BaseView';
import { tween } from '../../../engine/motion/tween/Tween';
import type { Node } from '../../../engine/scene/Node';
import type { StarCollection } from '../../../model/records/competitions/campaign';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { LARGE_CALL } from '../../../names/competitions/stages';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import type { MissionModel } from '../chapter/MissionModel';
import { starEffect } from './starFlight';

/** What a match has just brought. */
export interface NewStars {
  newStarNum: number;
  /** The collection before the match. */
  recordStarInfo?: StarCollection;
  /** The node of its stage. */
  from: Node;
}

const isOpen = () => User.Instance.isFuncOpen(FuncId.MissionStar);

/** The button that gathers the campaign's stars, and calls players for them. */
export class StarCollector extends BaseNode {
  /** While new stars are still to arrive, the button shows the counts from before them, and takes no taps. */
  private state: 'resting' | 'expecting' | 'flying' = 'resting';
  private isFlightAsked = false;

  constructor(
    private readonly view: BaseView,
    private readonly model: MissionModel,
    private readonly won: NewStars,
  ) {
    super('StarCollector');
    if (won.newStarNum > 0 && isOpen()) this.state = 'expecting';
    view.onClickNode('btn_collect', () => this.collect());
    view.onClickNode('rule/sprite_btn', () => view.setShown('rule', false));
    core.message.on(Events.Event_Mission_starAnim, this.starAnim, this);
    core.message.on(Events.Event_Mission_starAnim_Finish, this.land, this);
  }

  /** For the screen, when its first load has come. */
  refreshStar(): void {
    this.setCollect();
    if (this.isFlightAsked) this.starAnim();
  }

  private starAnim(): void {
    const { view, won } = this;
    this.isFlightAsked = true;
    if (this.state !== 'expecting' || !this.model.starInfo) return;
    this.state = 'flying';
    starEffect(view, won.newStarNum, won.from, view.getNode('btn_collect')!);
  }

  private land(): void {
    this.state = 'resting';
    this.setCollect();
  }

  private setCollect(): void {
    const { view } = this;
    const stars = (this.state !== 'resting' && this.won.recordStarInfo) || this.model.starInfo;
    view.setShown('btn_collect', isOpen());
    if (!stars) return;
    const { starNum, price, canTimes, bigTimes } = stars;
    view.setRichText('btn_collect/txtSp', bigTimes > 1 ? getText('text00858', ColorAuto.Green, bigTimes - 1) : '');
    view.setShown('btn_collect/tip', canTimes > 0);
    view.setLabel('btn_collect/tip/txtNum', canTimes);
    view.setShown('btn_collect/bg/bg1', price !== LARGE_CALL);
    view.setShown('btn_collect/bg/bg2', price === LARGE_CALL);
    view.setLabel('btn_collect/progress/content/txt', getText('text00217', starNum, price));
    this.setBtnCollectAnim(canTimes > 0);
  }

  private setBtnCollectAnim(pulses: boolean): void {
    const picture = this.view.getNode('btn_collect/bg')!;
    this.tweenContainer.stopAllTween();
    picture.setScale(1);
    if (pulses) this.addTween(tween(picture).to(0.5, { scale: 1.05 }).to(0.5, { scale: 0.95 }).repeat().start());
  }

  private collect(): void {
    const { view, model } = this;
    const stars = model.starInfo;
    if (this.state !== 'resting' || !stars) return;
    if (stars.starNum < stars.price) return this.openRule(stars);
    Network.Instance.send(Actions.MissionCollectReward, ({ data }) => {
      void gcore.uiMgr.openUI('prefab_collectStar', GameModule.Mission, null, view, data.reward, stars.price);
      model.fetchStars(view.whileOpen(() => this.setCollect()));
    });
  }

  private openRule({ starNum, price, bigTimes }: StarCollection): void {
    this.view.setShown('rule', true);
    this.view.setRichText('rule/rich_star', getText('text00863', starNum, price));
    this.view.setRichText('rule/rich_tip3', getText('text00864', bigTimes - 1));
  }
}
