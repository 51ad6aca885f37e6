import { showStageStars } from '../../../common/stage/stageStars';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import type { Node } from '../../../engine/scene/Node';
import { Button } from '../../../engine/widgets/Button';
import type { StageEntry } from '../../../model/records/competitions/campaign';
import { GameModule } from '../../../names/GameModule';

/** What the look of a stage depends on besides its entry. */
export interface StageContext {
  teamLv: number;
  inPrologue: boolean;
}

export const isUnlocked = (stage: StageEntry | undefined): boolean => stage?.state === 1;

/** Draws one stage of a chapter's page. */
export function fillStageNode(
  view: BaseView,
  node: Node,
  stage: StageEntry,
  { teamLv, inPrologue }: StageContext,
): void {
  const lacksLevel = teamLv < stage.minLv;
  const shirt = `textures/sprite_cloth_${stage.clothes}/spriteFrame`;
  view.setSpriteNode(node.find('sprite_cloth'), shirt, GameModule.Mission);
  for (const name of ['sprite_cloth', 'sprite_index'])
    node.find(name)!.get(Sprite)!.color = isUnlocked(stage) ? '#ffffff' : '#808080';
  node.get(Button)!.interactable = isUnlocked(stage) || lacksLevel;
  setShown(node.find('tip'), lacksLevel || inPrologue);
  setLabel(node.find('tip/label_tip'), inPrologue ? stage.name : getText('text00862', stage.minLv));
  setShown(node.find('starGroup'), !inPrologue);
  showStageStars(node.find('starGroup'), stage.star);
  setShown(node.find('label_finish'), inPrologue && isUnlocked(stage) && stage.star > 0);
  setLabel(node.find('label_finish'), getText('text00317'));
}
