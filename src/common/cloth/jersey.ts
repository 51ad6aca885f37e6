import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { EquipConst } from '../../model/const/display/EquipConst';
import type { LegendBranch, NumberSkillRecord } from '../../model/records/squad/NumberSkillRecord';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { BranchState } from '../../names/squad/legend';
import { CardFactory } from '../../widgets/cards/CardFactory';

const SUIT_COLOR = 'd96f08';

export const branchInUse = ({ branchInfo }: NumberSkillRecord): LegendBranch | undefined =>
  branchInfo?.find(branch => branch?.state === BranchState.inUse);

export const plainPicture = (pic: string): string => `role/sprite_cloth_${pic}`;
export const branchPicture = ({ pic }: LegendBranch): string => `texture/iconcqnumber/sprite_${pic}`;

/** That of the branch in use, or else the plain one. */
export function jerseyPicture(number: NumberSkillRecord): string {
  const branch = branchInUse(number);
  return branch ? branchPicture(branch) : plainPicture(number.pic);
}

/** Fills a `jerseyCard` of the kit. */
export function showJerseyCard(view: BaseView, card: Node, number: NumberSkillRecord): void {
  const { skillName, state, suitInfo, numFlag } = number;
  const positions = number.condition.split(',').map(type => EquipConst.getMemberType(type));
  const activity = state === 1 ? getText('text00592', skillName) : getText('text00593', skillName, ColorAuto.red);
  const suit = getText('text00594', suitInfo.skillInfo.intro, SUIT_COLOR, suitInfo.suitNum, numFlag);
  view.setSpriteNode(card.find('sprite_cloth'), jerseyPicture(number), GameModule.Common, false);
  CardFactory.Instance.setStar2(card.find('starGroup'), number.currStar);
  setLabel(card.find('label_name'), skillName);
  setLabel(card.find('label_position'), getText('text00562', positions.join('、')));
  setRichText(card.find('texts/rich_effect'), getText('text00591', number.intro));
  setRichText(card.find('texts/rich_active'), activity);
  setRichText(card.find('texts/rich_suit'), suit);
  setRichText(card.find('texts/rich_suitIntro'), getText('text00345', suitInfo.suitIntro));
}
