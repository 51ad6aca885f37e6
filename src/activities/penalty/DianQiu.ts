import { RecordList } from '../../common/screen/RecordList';
import { currencyPicture } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { core } from '../../core/core';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { ShooterKind } from '../../names/activities/penalty';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { ActivityBattleType } from '../../names/match/battle';
import { fullPortrait, headPortrait } from '../../widgets/cards/playerPictures';
import { type ActivitySettings, ActivityWindow } from '../frame/ActivityWindow';
import { DianQiuChoose } from './DianQiuChoose';
import { showLevelBar } from './levelBar';
import { PenaltyPacks } from './PenaltyPacks';
import type { PenaltyInfo, PenaltyLevel } from './records';

const LEVEL_TABLE = 'window/uplvtip/prpDetail';
const CHANGE = 'window/choose/btn_change';

const seenKey = () => `DianqiuTequan_${User.Instance.playerId}`;
const attemptsOf = ({ battleTimes, freeBattleTimes }: PenaltyInfo) => battleTimes + (freeBattleTimes ? 1 : 0);

function fillLevel(row: Node, { lv, intro }: PenaltyLevel): void {
  const [first, second = ''] = intro.split(';');
  setLabel(row.find('label_lv'), lv);
  setLabel(row.find('txt/label_txt1'), first || getText('text02138'));
  setLabel(row.find('txt/label_txt2'), second);
  setShown(row.find('txt/label_txt2'), second !== '');
}

/** The penalty game: its shooter, level, packs and cards, and the way to the kicks. */
export class DianQiu extends ActivityWindow<PenaltyInfo> {
  protected readonly settings: ActivitySettings = { id: ActivityId.DianQiu, grows: true };
  private readonly packs = new PenaltyPacks(this, this.refresh);
  private levels!: RecordList<PenaltyLevel>;
  private chooseView?: DianQiuChoose;

  /** The red dot that asks for a first look at the cards. */
  updatehastip(): void {
    if (!this.markClose) this.setShown('window/sprite_tequan_btn/redTip', core.storage.getNumber(seenKey()) !== 1);
  }

  protected onOpen(): void {
    this.levels = new RecordList(this, `${LEVEL_TABLE}/node/tableview`, 'prefab_dainqiu_uplvText', fillLevel);
    this.onClickNode(CHANGE, this.clickChoose);
    this.onClickNode('window/btn_fight', this.clickFight);
    for (const name of ['sprite_tequan_btn', 'btn_tequan_active'])
      this.onClickNode(`window/${name}`, this.click_tequan);
    this.onClickNode('window/uplvtip/btn_tip', () => this.setShown(LEVEL_TABLE, true));
    this.onClickNode(LEVEL_TABLE, () => this.setShown(LEVEL_TABLE, false));
  }

  protected draw(info: PenaltyInfo): void {
    this.showShooter(info);
    this.packs.show(info.packList);
    this.updateBtnFight(info);
    this.setLabel('window/lv_progress/lv/label_lv', info.lv);
    showLevelBar(this.getNode('window/lv_progress/slider'), info, 'text02136');
    this.levels.show(info.lvInfo);
    this.updatetequancard(info);
  }

  protected override hasTip(info: PenaltyInfo): false | undefined {
    return info.reward?.length && attemptsOf(info) === 0 ? false : undefined;
  }

  private showShooter({ reward, penaltyMemberType, process, maxProcess, greatMemberPieceNum }: PenaltyInfo): void {
    const shooter = reward?.[0];
    const isGreat = penaltyMemberType === ShooterKind.mingrentang;
    const progress = isGreat ? getText('text02137', greatMemberPieceNum) : getText('text00276', process, maxProcess);
    this.setLabel('window/choose/label_tip', progress);
    this.setShown(`${CHANGE}/add`, !shooter);
    this.setShown(`${CHANGE}/choose`, !!shooter && !isGreat);
    this.setShown(`${CHANGE}/chooseMR`, !!shooter && isGreat);
    this.setShown('window/player', !!shooter);
    if (!shooter) return;
    const { pic, avatar, name, greatMemberName } = shooter;
    if (isGreat) this.setSpriteNode(`${CHANGE}/chooseMR/sprite_role`, currencyPicture(pic), GameModule.Common);
    else this.setSpriteNode(`${CHANGE}/choose/sprite_role`, ...headPortrait(pic));
    this.setSpriteNode('window/player/sprite_shooter', ...fullPortrait(avatar || pic));
    this.setLabel('window/player/label_name', (isGreat && greatMemberName) || name);
  }

  private updateBtnFight(info: PenaltyInfo): void {
    const [attempts, isFree] = [attemptsOf(info), info.freeBattleTimes !== 0];
    this.setLabel('window/btn_fight/txt', getText(isFree ? 'penalty.free' : 'penalty.fight'));
    this.setLabel('window/label_times', isFree ? '' : getText('text00277'));
    setLabel(this.getNode('window/label_times2'), isFree ? '' : attempts, attempts === 0 ? '#ef3737' : '#64E837');
    this.setShown('window/btn_fight/sprite_tip', attempts > 0);
  }

  private updatetequancard({ cardInfo, cardInfo2 }: PenaltyInfo): void {
    const cards = [cardInfo, cardInfo2];
    const active = cards.filter(card => card?.state === 1).length;
    this.setShown('window/btn_tequan_active/sprite_tequan_active', active > 0);
    this.setLabel('window/btn_tequan_active/sprite_tequan_active/txt', getText('text00009', active));
    this.setShown(
      'window/sprite_tequan_btn',
      cards.some(card => card?.state === 0),
    );
    this.updatehastip();
  }

  private clickChoose(): void {
    this.chooseView ??= new DianQiuChoose(this, this.refresh);
    this.chooseView.show(this.info!);
  }

  private clickFight(): void {
    const info = this.info!;
    if (!info.reward?.length) return toast('text00281');
    if (attemptsOf(info) === 0) return toast('text00282');
    void gcore.uiMgr.openUI(
      'prefab_activity_battle',
      GameModule.Activity_Battle,
      null,
      info,
      ActivityBattleType.Dianqiu,
      this.refresh,
    );
  }

  private click_tequan(): void {
    core.storage.set(seenKey(), 1);
    core.message.dispatchEvent(Events.Event_Activity_UpdateTip);
    void gcore.uiMgr.openUI('prefab_dianqiu_tequan', this.module, null, this);
  }
}
registerComponent('DianQiu', DianQiu);
