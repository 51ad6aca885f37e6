import { TEN } from '../../../common/draw/prices';
import { getText } from '../../../core/text/LanguageMgr';
import { setPressable } from '../../../core/view/widgets';
import { registerComponent } from '../../../engine/scene/registry';
import type { DrawTerms } from '../../../model/records/DrawRecord';
import { ActivityId } from '../../../names/activities/ActivityId';
import { DropTypes } from '../../../names/DropTypes';
import { GameModule } from '../../../names/GameModule';
import { DrawType, NO_CAP } from '../../../names/squad/draws';
import { Actions, Network } from '../../../net/Network';
import { DrawScreen, drawPanel } from '../DrawScreen';
import { drawCard, getActivityProp } from '../eventRequests';
import type { DrawResult, OverlordRecord } from '../records';
import { Kicker } from './Kicker';

const ID = ActivityId.BazhuDrop;
const DOTTED_DRAWS = 200;

/** The prices as other pools tell them. */
const pricesOf = ({ drawTypes: [single, ten] }: OverlordRecord): { drawTypes: DrawTerms['drawTypes'] } => ({
  drawTypes: [{ ...ten, resCost: { ...ten.resCost, num: single.resCost.num } }, ten],
});

/** The overlord's pool: only ten at a time, the first ones free, and not more than so many. */
export class BaZhuDrop extends DrawScreen {
  protected readonly settings = drawPanel('BazhuDrop');
  protected override readonly motion = { lightDelay: 3.3 };
  private kicker!: Kicker;

  refreshView(): void {
    const take = ({ data }: { data: OverlordRecord }) => this.updateView(data);
    Network.Instance.send(Actions.ActivityGetInfo, this.whileOpen(take), ID, '');
  }

  protected onReady(): void {
    this.kicker = new Kicker(this);
    this.refreshView();
    this.onClickNode('stage/side/btn_record', () => this.openRecord(0, ID));
    this.onClickNode('stage/side/btn_prop', () => getActivityProp(ID, odds => this.openOdds('draw.overlord', odds)));
  }

  protected draw(): void {
    const show = (result: DrawResult) => {
      const hasSpecial = result.reward.some(({ dropType, sp }) => dropType === DropTypes.Member && sp === 1);
      if (!this.skip) this.kicker.kick(hasSpecial);
      this.anim(result, this.refreshView);
    };
    drawCard(ID, DrawType.ten, this.whenDrawn(show));
  }

  private updateView(info: OverlordRecord): void {
    const { redLeftTimes, maxDrawTimes, drawTimes, maxDraw, callType } = info;
    this.showTickets(pricesOf(info));
    this.setRichText('btns/promise/txt', getText('text18546', Math.ceil(redLeftTimes / TEN)));
    this.setShown('btns/label_limit', maxDrawTimes === NO_CAP);
    this.setLabel('btns/label_limit', getText('text18547', drawTimes / TEN, maxDraw / TEN));
    this.setSpriteNode('stage/sprite_title', `texture/bazhudrop/sprite_${callType}`, GameModule.Drop, false);
    this.showButton(info);
    this.kicker.updateidle(callType);
  }

  private showButton(info: OverlordRecord): void {
    const { freeDraw, drawTimes, maxDraw } = info;
    const lastfreedraw = freeDraw - drawTimes;
    const isFree = lastfreedraw > 0;
    const hasDrop = isFree || drawTimes < maxDraw;
    this.updateRight(pricesOf(info));
    if (drawTimes >= DOTTED_DRAWS) this.setShown('btns/right/sprite_tip', false);
    this.setShown('btns/right/cost', !isFree);
    this.setLabel('btns/right/label_free', isFree ? getText('text18548', lastfreedraw / TEN, freeDraw / TEN) : '');
    this.setLabel('btns/right/btn_get/txt', getText(hasDrop ? 'draw.ten' : 'draw.noneLeft'));
    setPressable(this.getNode('btns/right/btn_get'), hasDrop);
    this.onClickNode('btns/right/btn_get', () => (isFree ? this.draw() : this.clickRight(pricesOf(info), 'text18545')));
  }
}
registerComponent('BaZhuDrop', BaZhuDrop);
