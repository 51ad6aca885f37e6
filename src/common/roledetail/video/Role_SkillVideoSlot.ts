import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setClick, setLabel, setShown } from '../../../core/view/widgets';
import { Component } from '../../../engine/scene/Component';
import { registerComponent } from '../../../engine/scene/registry';
import type { CardDetail } from '../../../model/records/squad/GrowthRecord';
import { showVideoCard } from '../../growth/SkillVideoItemCompt';

/** The card's video has changed; with "goVideo", the player has left for the videos' screen instead. */
export type VideoCallback = (reason?: 'goVideo') => void;

/** The place of a skill video in the card dialog. */
export class Role_SkillVideoSlot extends Component {
  setData(card: CardDetail, refresh: VideoCallback): void {
    const { node } = this;
    const { limitVideoSkillLv = 0, videoSkill } = card;
    const isLocked = limitVideoSkillLv > card.memberLv;
    const carried = isLocked ? undefined : videoSkill;
    setShown(node.find('lock'), isLocked);
    setLabel(node.find('lock/txt'), getText('text00603', limitVideoSkillLv));
    setShown(node.find('empty'), !isLocked && !carried);
    setShown(node.find('empty/redTip'), !!card.canEquipVideoSkill);
    setShown(node.find('equipped'), !!carried);
    if (carried) {
      showVideoCard(node.find('equipped')!, carried);
      setLabel(node.find('equipped/txt'), carried.skillName);
    }
    setClick(node, () => {
      if (!isLocked) void gcore.uiMgr.openCommUI('role/skillvideo/prefab_videoSelectView', null, card, refresh);
    });
  }
}
registerComponent('Role_SkillVideoSlot', Role_SkillVideoSlot);
