import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { BaseNode } from '../../core/view/BaseNode';
import { setShown } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import type { CoachRecord } from '../../model/records/squad/CoachRecord';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { showOrHide } from '../../widgets/cards/pictures';
import { TableView3 } from '../../widgets/tables/TableView3';
import { coachTagPath, showCoachFull } from './coachPictures';

/** The main task with which the tutorial is over. */
const AFTER_TUTORIAL = 4002;

const rankOf = ({ quality, lv }: CoachRecord) => 100 * quality + lv;

/** The coach tab of the player list. */
export class CoachPlayerView extends BaseNode {
  /** From now on it can be updated. */
  hasCreate = false;
  private table?: TableView3;
  private coachList: CoachRecord[] = [];

  constructor() {
    super('CoachPlayerView');
  }

  /** @param node carries the table */
  init(node: Node): void {
    this.loadPrefab('prefab_roleCoachCard', GameModule.Role, (card: Prefab) => {
      this.table = node.get(TableView3);
      this.table?.init(0, card, (cell, index) => this.updateCard(cell, this.coachList[index]));
      this.hasCreate = true;
      this.refresh();
    });
  }

  updateInfo(done?: () => void): void {
    Network.Instance.send(Actions.CoachGetList, ({ data }) => {
      this.coachList = [...(data.coachList ?? [])].sort((a, b) => rankOf(b) - rankOf(a));
      done?.();
    });
  }

  updateUI(): void {
    if (!this.table?.node.isValid) return;
    setShown(this.table.node.find('empty'), this.coachList.length === 0);
    this.table.reload2(this.coachList.length);
  }

  private readonly refresh = (): void => this.updateInfo(() => this.updateUI());

  private updateCard(card: Node, coach: CoachRecord): void {
    const { id, quality, overlapNum, coachGroupIndex } = coach;
    const user = User.Instance;
    this.setSpriteFrame(card.find('sprite_quality'), `role/bg/sprite_quality_${quality}`, GameModule.Common);
    showCoachFull(this, card.find('roleMask/sprite_role'), coach.pic);
    showOrHide(this, card.find('superStar'), coach.sp === 1 && coachTagPath(coach), GameModule.CoachCommon);
    CardFactory.Instance.setStar2(card.find('starGroup'), coach.star);
    this.setLabel(card.find('txt_name'), coach.name);
    this.setLabel(card.find('txt_lv'), getText('text00010', coach.lv));
    this.setLabel(card.find('txt_num'), getText('text00009', overlapNum));
    setShown(card.find('txt_num'), overlapNum > 1);
    setShown(card.find('tagGroup/main'), coachGroupIndex === 0);
    setShown(card.find('tagGroup/vice'), coachGroupIndex > 0);
    const hasNews = !!user.CoachTipsMap.get(id) && (user.getMainTaskId() ?? 0) >= AFTER_TUTORIAL;
    setShown(card.find('redTip'), hasNews && coachGroupIndex >= 0);
    this.onClick(
      card,
      () => void gcore.uiMgr.openUI('prefab_coachDetail', GameModule.CoachPlayer, null, id, this.refresh),
    );
  }
}
