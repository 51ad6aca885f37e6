import { coachTagPath, showCoachFull, showCoachHalf, showCoachSkill } from '../../common/coach/coachPictures';
import { TEN } from '../../common/draw/prices';
import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import type { BaseView } from '../../core/view/BaseView';
import { setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { CoachConst } from '../../model/const/display/CoachConst';
import { GameModule } from '../../names/GameModule';
import type { CoachEventInfo, CoachProgress } from './records';

const SKILL_PARTS = { frame: 'sprite_bg', name: 'txt_name', lock: 'lock' };

/** The coach who is talked with, his skills and the round's progress. */
export function showCoach(view: BaseView, coach: CoachProgress): void {
  view.setLabel('label_name', getText('text00233', coach.title, coach.name));
  showCoachFull(view, view.getNode('sprite_role'), coach.pic);
  view.setLabel('country/txt', CoachConst.getHome(coach.country) ?? '');
  view.setLabel('style/txt', CoachConst.getStyle(coach.style) ?? '');
  for (const [index, slot] of view.getNode('skills')!.children.entries()) {
    const skill = coach.skillInfo[index];
    slot.active = !!skill;
    if (skill) showCoachSkill(view, slot, skill, SKILL_PARTS);
  }
  view.setLabel('exp/label_progress', getText('text00234', coach.currHp, coach.hp, coach.round));
  view.findComponent('exp/sprite_progress', Sprite)!.fillRange = coach.process;
}

export function showCandidates(
  view: BaseView,
  candidates: readonly CoachProgress[],
  current: CoachProgress | undefined,
  onChoose: (coach: CoachProgress) => void,
): void {
  for (const [index, slot] of view.getNode('coachs')!.children.entries()) {
    const coach = candidates[index];
    slot.active = !!coach;
    if (!coach) continue;
    showCoachHalf(view, slot.find('sprite_role'), coach.pic);
    setShown(slot.find('sprite_tag'), coach.sp >= 1);
    if (coach.sp >= 1) view.setSpriteNode(slot.find('sprite_tag'), coachTagPath(coach), GameModule.CoachCommon, false);
    setShown(slot.find('selected'), coach === current);
    view.onClickNode(slot, () => onChoose(coach));
  }
}

export function showDrawButtons(view: BaseView, { freeTimes, freeLeftTime, itemNum }: CoachEventInfo): void {
  const isFree = freeTimes > 0;
  view.setShown('label_free_time', !isFree);
  view.setLabel('label_free_time', getText('text00235', Tool.ms2DHM3(freeLeftTime)));
  view.setLabel('btn_free/label_btn', getText(isFree ? 'text00237' : 'text00236'));
  view.setShown('btn_free/sprite_tip', isFree);
  view.setRichText('res/rich_num', getText(itemNum < TEN ? 'text00238' : 'text00239', itemNum));
  view.setShown('btn_cost/sprite_tip', itemNum >= TEN);
}
