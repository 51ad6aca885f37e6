import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { CoachRecord } from '../../model/records/squad/CoachRecord';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { Actions, Network } from '../../net/Network';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { showOrHide } from '../../widgets/cards/pictures';
import { TablePage } from '../screen/TablePage';
import { coachTagPath, showCoachFull } from './coachPictures';

/** The main task with which the tutorial is over. */
const AFTER_TUTORIAL = 4002;

const rankOf = ({ quality, lv }: CoachRecord) => 100 * quality + lv;

/** The coach tab of the player list. */
export class CoachPlayerView extends TablePage<CoachRecord> {
  protected readonly cell: [string, string] = ['prefab_roleCoachCard', GameModule.Role];

  constructor() {
    super('CoachPlayerView');
  }

  protected fetch(done: (coaches: CoachRecord[]) => void): void {
    Network.Instance.send(Actions.CoachGetList, ({ data }) =>
      done([...(data.coachList ?? [])].sort((a, b) => rankOf(b) - rankOf(a))),
    );
  }

  protected fillCell(card: Node, coach: CoachRecord): void {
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
