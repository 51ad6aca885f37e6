import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { seasonPath } from '../../widgets/cards/marks/itemMarks';
import { changePicture, showOrHide } from '../../widgets/cards/pictures';
import { fullPortrait, type PicturePath } from '../../widgets/cards/playerPictures';
import type { HandbookEntry } from './records';

const TAGGED_QUALITY = 4;

type Picture = [path: string | false, module: string];

function picturesOf(entry: HandbookEntry): { portrait: PicturePath; tag: Picture } {
  const { pic, showQuality, sp } = entry;
  if ('coachId' in entry)
    return {
      portrait: [`sprite_portrait_full_${pic}`, GameModule.CoachRoleFull],
      tag: [sp === 1 && `textures/sprite_tag${showQuality}_${sp}`, GameModule.CoachCommon],
    };
  return {
    portrait: fullPortrait(pic),
    tag: [sp === 1 && showQuality >= TAGGED_QUALITY && `texture/membertag/tag${showQuality}_1`, GameModule.Common],
  };
}

/** A player or a coach of the handbook: grey until he has been owned. */
export function fillEntryCard(cell: Node, entry: HandbookEntry): void {
  const cards = CardFactory.Instance;
  const { season, unlock } = entry;
  const { portrait, tag } = picturesOf(entry);
  const [frame, figure] = ['sprite_quality', 'roleMask/sprite_role'].map(path => cell.find(path)!.get(Sprite)!);
  changePicture(cards, frame, `tuJian/sprite_quality_${entry.showQuality}`, GameModule.Tujian);
  changePicture(cards, figure, ...portrait);
  for (const sprite of [frame, figure]) sprite.gray = !unlock;
  showOrHide(cards, cell.find('tag'), ...tag);
  setShown(cell.find('coach'), 'coachId' in entry);
  showOrHide(cards, cell.find('season'), season > 0 && seasonPath(season), GameModule.Common);
  cards.setStar2(cell.find('starGroup'), entry.star);
  setLabel(cell.find('txt_name'), entry.name);
  setShown(cell.find('redTip'), entry.canReward);
  setShown(cell.find('claim'), unlock && entry.canReward);
  setLabel(cell.find('claim/txt'), getText('text00303', entry.rewardScore));
}
