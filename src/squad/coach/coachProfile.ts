import { coachTagPath, isLocked, showCoachHalf, showCoachSkill } from '../../common/coach/coachPictures';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { CoachConst } from '../../model/const/display/CoachConst';
import type { CoachSkillRecord, CoachView } from '../../model/records/squad/CoachRecord';
import { GameModule } from '../../names/GameModule';
import { ATTR_KEYS } from '../../names/squad/attrs';
import { CardFactory } from '../../widgets/cards/CardFactory';

/** From this quality on, a locked skill names the quality that it waits for. */
const NAMED_QUALITY = 5;

function levelText(skill: CoachSkillRecord): string {
  const { skillLv, unlockQuality, unlockStar } = skill;
  if (!isLocked(skill)) return getText('text00010', skillLv);
  const quality = unlockQuality >= NAMED_QUALITY ? CoachConst.getQualityTxt(unlockQuality) : '';
  return getText('text00494', quality ?? '', unlockStar);
}

/** Card, introduction, attributes and skills: what the coach dialog shows of any coach. */
export function showCoachProfile(view: BaseView, coach: CoachView): void {
  view.setSpriteNode('window/card', `textures/sprite_quality_${coach.quality}`, GameModule.CoachCommon, false);
  view.setLabel('window/card/txtName', coach.name);
  CardFactory.Instance.setStar2(view.getNode('window/card/starGroup'), coach.star);
  showCoachHalf(view, view.getNode('window/card/role'), coach.pic);

  view.setSpriteNode('window/intro/tag/icon', coachTagPath(coach), GameModule.CoachCommon);
  view.setLabel('window/intro/lv/txt', getText('text00011', coach.lv));
  view.setLabel('window/intro/style/txt', CoachConst.getStyle(coach.style) ?? '');
  view.setLabel('window/intro/home/txt', CoachConst.getHome(coach.country) ?? '');
  for (const key of ATTR_KEYS)
    view.setLabel(`window/attrGroup/${key === 'pass' ? 'feed' : key}/txtNum`, getText('text00013', coach.attrs[key]));

  for (const [index, cell] of view.getNode('window/skillGroup')!.children.entries()) {
    const skill = coach.skillInfo?.[index];
    cell.active = !!skill;
    if (!skill) continue;
    showCoachSkill(view, cell, skill, { frame: '', name: 'txtName', lock: 'lock' });
    view.setLabel(cell.find('txtLv'), levelText(skill));
  }
}
