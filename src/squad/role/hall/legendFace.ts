import type { GreatMemberScreen } from '../../../common/roledetail/popups/Mingrenskillsmall';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import type { GreatMemberRecord } from '../../../model/records/squad/GreatMemberRecord';
import { GameModule } from '../../../names/GameModule';
import { Factory } from '../../../widgets/cards/Factory';
import { skillIcon } from '../../../widgets/cards/playerPictures';
import { bold } from './legendTexts';

const ONE_LEVEL = 'role/mingrentang/prefab_mingrentangRoleSkillDetail_small';
const MORE_LEVELS = 'role/mingrentang/prefab_mingrentangRoleSkillDetail_big';

/** Card, effect and skills of a great member. Without his `screen` he is only looked at, and no skill is locked. */
export function showLegend(view: BaseView, member: GreatMemberRecord, screen?: GreatMemberScreen): void {
  const { greatMemberId, star, skillInfo } = member;
  Factory.Instance.createMingRenNode(member, view.getNode('window/card')!);
  view.setRichText('window/details/rich_effect', bold(member.effectIntro1));
  for (const [index, slot] of view.getNode('window/details/skills')!.children.entries()) {
    const skill = skillInfo[index];
    slot.active = !!skill;
    if (!skill) continue;
    const lock = !!screen && star < skill.needStar;
    const hasHalf = !!screen && !lock && skill.paramType === 1;
    view.setShown(slot.find('lock'), lock);
    view.setLabel(
      slot.find('txt_lv'),
      lock ? getText('text00494', '', skill.needStar) : getText('text02166', skill.lv),
    );
    view.setLabel(slot.find('txt_name'), skill.name);
    view.setSpriteNode(slot.find('sprite_skill'), ...skillIcon(skill.pic), false);
    view.setShown(slot.find('half'), hasHalf);
    if (hasHalf)
      view.setSpriteNode(
        slot.find('half'),
        `texture/icon/sprite_skilltag_${skill.param || 1}`,
        GameModule.Common,
        false,
      );
    const dialog = skill.lvInfo.length === 1 ? ONE_LEVEL : MORE_LEVELS;
    const owner = screen ? { greatmemberid: greatMemberId, star, lock } : star;
    view.onClickNode(slot, () => gcore.uiMgr.openCommUI(dialog, null, skill, owner, screen, index));
  }
}
