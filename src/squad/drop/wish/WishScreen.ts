import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { ActivityId } from '../../../names/activities/ActivityId';
import { GameModule } from '../../../names/GameModule';
import { type DrawType, NORMAL_WISHES, SelectType } from '../../../names/squad/draws';
import { openMemberDetail } from '../../../widgets/cards/detailDialogs';
import { halfPortrait } from '../../../widgets/cards/playerPictures';
import { DrawScreen } from '../DrawScreen';
import { drawCard, getActivityProp } from '../eventRequests';
import type { WishRecord } from '../records';
import { type WishedPlayer, WishModel, type WishPoolId } from './WishModel';

/** How one wish pool differs from the other. Names below the portraits and the skip switch are its prefab's. */
export interface WishFamily {
  id: WishPoolId;
  packs: ActivityId;
  /** Of its prefabs. */
  folder: string;
  oddsTitle: string;
  /** The single draw's button shows the tickets that it takes, and not all that are held. */
  showsTicketCost?: boolean;
}

/** Draws from a pool that favours four players of the user's choice. */
export abstract class WishScreen extends DrawScreen {
  protected abstract readonly family: WishFamily;
  private model!: WishModel;

  refreshView(): void {
    this.model.getInfo();
  }

  protected onReady(): void {
    const { id, packs, oddsTitle } = this.family;
    this.model = new WishModel(id, this.whileOpen(this.updateView));
    this.refreshView();
    this.showSideButton('stage/side/btn_liangou', packs);
    this.onClickNode('stage/side/btn_liangou', () => this.openPacks(packs));
    this.onClickNode('stage/side/btn_record', () => this.openRecord(0, id));
    this.onClickNode('stage/side/btn_prop', () => getActivityProp(id, odds => this.openOdds(oddsTitle, odds)));
  }

  protected draw(type: DrawType): void {
    drawCard(
      this.family.id,
      type,
      this.whenDrawn(result => this.anim(result, this.refreshView)),
    );
  }

  private updateView(info: WishRecord): void {
    const { model } = this;
    const normal = model.wished(SelectType.normal);
    this.showTickets(info);
    this.setRichText('btns/promiseRed/txt', getText('draw.redPromise', getText('text00621', info.redLeftTimes)));
    this.setRichText('btns/promise/txt', getText('text18600', getText('text00621', info.yellowLeftTimes)));
    this.showDailyLimit(info);
    this.updateLeft(info, this.family.showsTicketCost ? info.drawTypes[0].itemCost.num : undefined);
    this.updateRight(info);
    this.onClickNode('btns/left/btn_get', () => this.clickLeft(info));
    this.onClickNode('btns/right/btn_get', () => this.clickRight(info));
    for (const side of ['left', 'right'])
      this.findComponent(`btns/${side}/btn_get`, Sprite)!.gray = !model.hasSelectAllPlayers();
    this.showWish('stage/super', SelectType.super, model.wished(SelectType.super)[0]);
    for (let n = 0; n < NORMAL_WISHES; n++) this.showWish(`stage/normal${n + 1}`, SelectType.normal, normal[n]);
    this.countDown('stage/label_time', info.leftTime, left => getText('text00287', Tool.ms2DHM3(left)));
  }

  private showWish(slot: string, type: SelectType, player?: WishedPlayer): void {
    const path = `${this.family.folder}/prefab_playerSelectList`;
    const choose = () => gcore.uiMgr.openUI(path, GameModule.Drop, null, this.model, type);
    this.setShown(`${slot}/empty`, !player);
    this.setShown(`${slot}/filled`, !!player);
    this.onClickNode(slot, player ? () => openMemberDetail(player) : choose);
    if (!player) return;
    this.setSpriteNode(`${slot}/filled/view/sprite_role`, ...halfPortrait(player.pic));
    const [name, change] = ['label_name', 'btn_change'].map(part => this.getNode(`${slot}/filled/${part}`));
    if (name) this.setLabel(name, getText('text00290', player.name));
    if (change) this.onClickNode(change, choose);
  }
}
