import { fillSlot } from '../../../common/claim/fillSlots';
import { showStageStars } from '../../../common/stage/stageStars';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { StageRecord } from '../../../model/records/competitions/campaign';
import { User } from '../../../model/User';
import { isMatch, StageKind } from '../../../names/competitions/stages';
import { GameModule } from '../../../names/GameModule';
import { Factory } from '../../../widgets/cards/Factory';

const MATCH_TEXTS = ['text00872', 'text00873'] as const;

/** What a kind of stage asks for, and the hint for who has not won it yet. */
const TEXTS: Record<StageKind, readonly [task: string, hint: string]> = {
  [StageKind.attackDrill]: ['text00868', 'text00869'],
  [StageKind.defenceDrill]: ['text00870', 'text00871'],
  [StageKind.homeMatch]: MATCH_TEXTS,
  [StageKind.awayMatch]: MATCH_TEXTS,
};

function setBiSai(view: BaseView, { attType, teamName, pic }: StageRecord): void {
  const { playerName, badage, badageStar } = User.Instance;
  const sides = [
    { name: playerName, pic: badage, star: badageStar },
    { name: teamName, pic, star: 0 },
  ];
  if (attType === StageKind.awayMatch) sides.reverse();
  for (const [i, side] of sides.entries()) {
    view.setLabel(`top/bisai/team${i + 1}/label_teamName`, side.name);
    Factory.Instance.createBadgeNode(side, view.getNode(`top/bisai/team${i + 1}/sprite_team_logo`)!, 1);
  }
}

function setRewardList(view: BaseView, { reward }: StageRecord): void {
  const best = [...reward].sort((a, b) => b.quality - a.quality);
  for (const [i, slot] of view.getNode('bottom/rewardList')!.children.entries()) {
    const prob = best[i]?.prob ?? 0;
    fillSlot(slot, best[i]);
    setShown(slot.find('prp'), prob > 0 && prob < 1);
    setLabel(slot.find('prp/txt'), getText('text00013', Number((100 * prob).toFixed(2))));
  }
}

/** Shows what a stage is, asks for and gives. */
export function showStage(view: BaseView, stage: StageRecord): void {
  const { star, cost, attType } = stage;
  const [task, hint] = TEXTS[attType] ?? MATCH_TEXTS;
  view.setSpriteNode('top/sprite_bg', `textures/sprite_bg_${attType}/spriteFrame`, GameModule.Mission, false);
  view.setSpriteNode('top/tag/sprite_txt', `textures/sprite_icon_${attType}/spriteFrame`, GameModule.Mission, false);
  showStageStars(view.getNode('top/tag/starGroup'), star);
  view.setShown('top/bisai', isMatch(attType));
  if (isMatch(attType)) setBiSai(view, stage);
  view.setLabel('top/label_require', getText(`mission.stars${Math.min(attType, StageKind.homeMatch)}`));
  view.setLabel('bottom/label_require', getText(task));
  view.setLabel('bottom/label_tip', getText(hint));
  view.setShown('bottom/label_tip', star === 0);
  view.setLabel('bottom/costHp/label_num', getText('text00866', cost));
  setRewardList(view, stage);
  for (const part of ['top/tag', 'bottom']) view.setShown(part, true);
}
