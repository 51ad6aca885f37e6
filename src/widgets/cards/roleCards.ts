import { getText } from '../../core/text/LanguageMgr';
import type { BaseNode } from '../../core/view/BaseNode';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { QualityTypeTxt } from '../../model/const/display/QualityTypeTxt';
import { DropConst } from '../../model/const/reward/DropConst';
import type { PlayerRecord } from '../../model/records/PlayerRecord';
import { GameModule } from '../../names/GameModule';
import { MemberPosType } from '../../names/squad/member';
import { showLitStars } from './marks/stars';
import { showOrHide } from './pictures';
import { showPosition } from './positions';

const isCoach = ({ coachId }: PlayerRecord): boolean => (coachId ?? 0) > 0;

/** Children that all cards of players have. */
function showStars(card: Node, { star = 0 }: PlayerRecord, isShown = true): void {
  const group = card.find('starGroup');
  if (!group) return;
  if (isShown) showLitStars(group, star);
  else group.active = false;
}

function showSuperStar(cards: BaseNode, card: Node, record: PlayerRecord): void {
  const [folder, module] = isCoach(record)
    ? ['textures/sprite_tag', GameModule.CoachCommon]
    : ['texture/membertag/tag', GameModule.Common];
  const path = record.sp === 1 && `${folder}${DropConst.getDropQuality(record)}_${record.sp}`;
  showOrHide(cards, card.find('superStar'), path, module);
}

/** Qualities without a ground of their own get the nearest one. */
function showGround(cards: BaseNode, card: Node, record: PlayerRecord, folder: 'bg' | 'smallBg'): void {
  const path = `role/${folder}/sprite_quality_${DropConst.getDropQuality(record)}`;
  cards.setSpriteFrame(card.find('sprite_quality'), path, GameModule.Common);
}

/** What a price asks for: any player of a quality, with so many stars. */
export function qualityText({ quality = 0, star = 0 }: PlayerRecord): string {
  const word = QualityTypeTxt.getQualityTxt(quality);
  return star > 0 ? getText('text01608', star, word) : getText('text01607', word);
}

/** Forwards have their kind beside their name. */
export function nameText({ name, memberType, attType }: PlayerRecord): string {
  if (memberType !== MemberPosType.qianfeng || !attType) return name ?? '';
  return getText(attType === 1 ? 'text00007' : 'text00008', name ?? '');
}

export function showHalfPortrait(cards: BaseNode, card: Node, record: PlayerRecord): void {
  const [folder, module] = isCoach(record)
    ? ['', GameModule.CoachRoleHalf]
    : ['textures/player_half/', GameModule.PlayerRoleHalf];
  const path = record.pic && `${folder}sprite_portrait_half_${record.pic}`;
  showOrHide(cards, card.find('roleMask/sprite_role'), path, module);
}

/** The parts in which the small card and the card with a portrait are alike. */
export function fillSmallCard(
  cards: BaseNode,
  card: Node,
  record: PlayerRecord,
  name: string,
  withStars?: boolean,
): void {
  const { type, memberType, line } = record;
  // Coaches have no position.
  showPosition(cards, card.find('sprite_type'), record.coachId ? undefined : (type ?? memberType ?? line));
  showGround(cards, card, record, 'smallBg');
  setLabel(card.find('txt_name'), name);
  showStars(card, record, !!withStars);
  showSuperStar(cards, card, record);
}

/** What both tall cards show. */
export function fillTallCard(cards: BaseNode, card: Node, record: PlayerRecord): void {
  card.active = true;
  showSuperStar(cards, card, record);
  showStars(card, record);
  showGround(cards, card, record, 'bg');
  const path = record.pic && `textures/player_full/sprite_portrait_full_${record.pic}`;
  showOrHide(cards, card.find('roleMask/sprite_role'), path, GameModule.PlayerRoleFull);
  setShown(card.find('tagGroup/on'), record.group === 1);
  setShown(card.find('tagGroup/appoint'), (record.appointType ?? 0) > 0);
}
