import type { CardIdentity, CardView, RosterEntry } from '../../../../src/model/records/squad/CardRecord';
import type { Attrs } from '../../../../src/names/squad/attrs';
import type { Slot } from '../../../../src/names/squad/member';
import type { Owner } from '../../Owner';
import { appointEffectsOf } from '../../structures/posts';
import { cardsOf, tiesOf } from '../roster';
import { attrsOf, attrsReader, battlePointOf, fitOf, scaleAttrs } from '../strength';
import type { TeamMember } from '../Team';
import { type Card, newCard, ownAttrs, playerOn } from './Card';
import { skillFields, skillLevelOf } from './cardSkills';

function identityOf(card: Card): CardIdentity {
  const { name, pic, sp } = playerOn(card);
  return { playerMemberId: card.id, memberId: card.memberId, name, pic, quality: card.quality, sp, star: card.star };
}

function plainRecord(card: Card, attrs: Attrs): RosterEntry {
  const { type, attType, foot, maxStar, maxQuality } = playerOn(card);
  return Object.assign(identityOf(card), {
    avatar: card.avatar,
    currQuality: card.quality,
    memberLv: card.lv,
    memberType: type,
    attType,
    battlePoint: battlePointOf(attrs),
    group: 0,
    appointType: 0,
    overlapNum: card.copies,
    foot,
    numberSkill: 0,
    maxStar,
    maxQuality,
    greatMember: 0,
  });
}

/** An owned card as lists show it. */
export const cardRecord = (owner: Owner, card: Card, attrs = attrsOf(owner, card)): RosterEntry =>
  Object.assign(plainRecord(card, attrs), ...tiesOf(owner, card).map(tie => tie.record?.(owner, card)));

/** The whole roster: starters first, then by strength. */
export function cardRecords(owner: Owner): RosterEntry[] {
  const read = attrsReader(owner);
  return cardsOf(owner)
    .map(card => Object.assign(cardRecord(owner, card, read(card)), { appointEffectInfo: appointEffectsOf(card) }))
    .sort((a, b) => b.group - a.group || b.battlePoint - a.battlePoint);
}

/** For the card dialog, a card that the viewer doesn't own: `plainView(newCard(memberId))` is the catalogue's. */
export const plainView = (card: Card, attrs = ownAttrs(card)): CardView => ({
  ...plainRecord(card, attrs),
  pioneerType: playerOn(card).attType,
  breakNum: card.breakNum,
  attrs: ownAttrs(card),
  mainAttrs: attrs,
  ...skillFields(card),
});

/** For the card dialog, an owned card. */
export const cardView = (owner: Owner, card: Card): CardView => ({
  ...plainView(card, attrsOf(owner, card)),
  ...cardRecord(owner, card),
});

/** For the card dialog, a player of anybody's team. */
export function memberView(member: TeamMember): CardView {
  const { playerMemberId: id, memberId, quality, star, lv, skillLv, avatar, attrs } = member;
  const card = newCard(memberId, { id, quality, star, lv, breakNum: skillLv - 1, avatar });
  return { ...plainView(card, attrs), group: 1, numberSkill: member.numberSkill?.skillId ?? 0 };
}

/** A card with these attributes as he plays in a slot. */
export function placeCard(card: Card, whole: Attrs, slot: Slot): TeamMember {
  const player = playerOn(card);
  const attrs = scaleAttrs(whole, fitOf(player, slot));
  return {
    ...identityOf(card),
    ...slot,
    avatar: card.avatar,
    lv: card.lv,
    skillLv: skillLevelOf(card),
    type: player.type,
    attType: player.attType,
    foot: player.foot,
    attrs,
    battlePoint: battlePointOf(attrs),
    yellowCardNum: 0,
  };
}

/** An owned card as he plays in a slot, with all that he wears. */
export const teamMember = (owner: Owner, card: Card, slot: Slot, attrs = attrsOf(owner, card)): TeamMember =>
  Object.assign(placeCard(card, attrs, slot), ...tiesOf(owner, card).map(tie => tie.member?.(owner, card)));
