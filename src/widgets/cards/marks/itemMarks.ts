import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import type { BaseNode } from '../../../core/view/BaseNode';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { MemberConst } from '../../../model/const/reward/MemberConst';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import { DropTypes } from '../../../names/DropTypes';
import { GameModule } from '../../../names/GameModule';
import { SPECIAL_SEASON } from '../../../names/squad/member';
import { showOrHide } from '../pictures';
import { isPosition, showPosition } from '../positions';

const pieces = new Set<number | undefined>([DropTypes.MemberPiece, DropTypes.ClothPiece, DropTypes.manualMixBox]);
const MINUTE = 60_000;
const DAY_MINUTES = 1440;

export const seasonPath = (season: number): string =>
  `texture/icon/season_${season === SPECIAL_SEASON ? 'sp' : season}`;

/** A record without kind is a football player, too. */
export const isPlayer = ({ dropType }: ItemRecord): boolean => (dropType ?? DropTypes.Member) === DropTypes.Member;

/** The position on the cards of everything that leads to a player but is none. */
export function showPositionTag(cards: BaseNode, card: Node, { dropType, type, param }: ItemRecord): void {
  const tag = card.find('line');
  if (!tag) return;
  const position = dropType === DropTypes.randomEquip ? param : type;
  tag.active = isPosition(position) && MemberConst.isShowPosType(dropType ?? 0);
  if (tag.active) showPosition(cards, tag.find('sprite_line'), position);
}

/** Only random equipment says how likely it is. */
export function showProbability(card: Node, { dropType, prob = 0 }: ItemRecord): void {
  const tag = card.find('prop');
  const text = tag?.find('label_prop');
  if (!tag || !text) return;
  tag.active = dropType === DropTypes.randomEquip;
  if (tag.active) setLabel(text, getText('text00013', prob));
}

/** The small signs around the icon. Each is set anew, so that nothing of an earlier record stays. */
export function showMarks(cards: BaseNode, card: Node, record: ItemRecord): void {
  const { dropType, param2, season = 0 } = record;
  setShown(card.find('sprite_spice'), pieces.has(dropType));
  const numberPath = dropType === DropTypes.equipPiece && !!param2 && `texture/equip/icon_equipNum${param2}`;
  showOrHide(cards, card.find('equipPiece'), numberPath, GameModule.Common);
  const hasSeason = season > 0 && dropType !== DropTypes.casualBox;
  showOrHide(cards, card.find('season'), hasSeason && seasonPath(season), GameModule.Common);
  showSpecial(cards, card, record);
  showTrial(card, record);
}

/** Special ones have one sign: the coach's tag, the common one, or the one beside the position. */
function showSpecial(cards: BaseNode, card: Node, record: ItemRecord): void {
  const { dropType, quality, sp } = record;
  const isSpecial = sp === 1;
  const isCoach = dropType === DropTypes.coach;
  const coachPath = isCoach && isSpecial && `textures/sprite_tag${quality}_${sp}`;
  const coachTag = card.find('coach_tag');
  showOrHide(cards, coachTag, coachPath, GameModule.CoachCommon);

  const common = card.find('sp');
  const isShown = (isSpecial && !(isCoach && coachTag)) || (dropType === DropTypes.casualPiece && quality === 5);
  setShown(common, isShown);

  const position = card.find('sprite_type');
  const tag = card.find('sprite_tag');
  if (!position || !tag) return;
  const hasPosition = (isPlayer(record) || dropType === DropTypes.casualBox) && record.type !== -1;
  showPosition(cards, position, hasPosition ? (record.type ?? record.memberType) : undefined);
  tag.active = hasPosition && isSpecial && !common?.active;
}

/** What is only lent shows how long it stays. */
function showTrial(card: Node, { dropType, trial, timeLimit = 0 }: ItemRecord): void {
  const mark = card.find('sprite_trial');
  // Other cells have a countdown of their own under this name.
  if (!mark) return;
  mark.active = dropType === DropTypes.avatar && !!trial && timeLimit > 0;
  setShown(card.find('time'), mark.active);
  if (!mark.active) return;
  const left = timeLimit * MINUTE;
  setLabel(card.find('time/txt'), timeLimit > DAY_MINUTES ? Tool.ms2DHM2(left) : Tool.msTurnToHMS(left));
}
