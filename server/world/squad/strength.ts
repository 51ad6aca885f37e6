import { HP_SCALE, makeAttrs } from '../../../content/catalogue/attributes';
import type { Player } from '../../../content/catalogue/players';
import { ATTR_KEYS, ATTR_SOURCES, type AttrBreakdown, type AttrSource, type Attrs } from '../../../src/names/attrs';
import type { Slot } from '../../../src/names/member';
import type { Owner } from '../Owner';
import { type Card, ownAttrs } from './Card';

/**
 * What something adds to a card, in points. `own` is what he has by himself, for bonuses that are shares of it;
 * `formationId` is that of the line-up in which he is asked for, if any.
 */
export type Bonus = (owner: Owner, card: Card, own: Attrs, formationId?: number) => Partial<Attrs> | undefined;

const bonuses: [AttrSource, Bonus][] = [['attrSmall', (_owner, _card, own) => own]];

/** `source` is the line of the breakdown under which it shows. */
export function defineBonus(source: AttrSource, bonus: Bonus): void {
  bonuses.push([source, bonus]);
}

export function sumAttrs(parts: readonly (Partial<Attrs> | undefined)[]): Attrs {
  const sum = makeAttrs(() => 0);
  for (const part of parts) if (part) for (const key of ATTR_KEYS) sum[key] += Math.round(part[key] ?? 0);
  return sum;
}

export const scaleAttrs = (attrs: Attrs, factor: number): Attrs => makeAttrs(key => Math.round(attrs[key] * factor));

function attrsFrom(owner: Owner, card: Card, from: typeof bonuses, formationId?: number): Attrs {
  const own = ownAttrs(card);
  return sumAttrs(from.map(([, bonus]) => bonus(owner, card, own, formationId)));
}

/** A card's attributes with every bonus. */
export const attrsOf = (owner: Owner, card: Card, formationId?: number): Attrs =>
  attrsFrom(owner, card, bonuses, formationId);

export function breakdownOf(owner: Owner, card: Card): AttrBreakdown {
  const from = (source: AttrSource) => bonuses.filter(([its]) => its === source);
  const parts = ATTR_SOURCES.map(source => [source, attrsFrom(owner, card, from(source))]);
  return { ...Object.fromEntries(parts), attrAll: attrsOf(owner, card) };
}

/** The one scale of strength: for cards, pieces of equipment and, summed, for the teams of users, bots and stages. */
export const battlePointOf = (attrs: Partial<Attrs>): number =>
  Math.round(ATTR_KEYS.reduce((sum, key) => sum + (attrs[key] ?? 0) / (key === 'hp' ? HP_SCALE : 1), 0));

/** The last column of the right flank, and the first of the left one. */
const FLANK = { right: 3, left: 14 };
/** What is left of a player in a slot that doesn't suit him. */
const LEFT_OF_HIM = { wrongLine: 0.6, wrongFoot: 0.95 };

export const isRightFoot = ({ foot }: Pick<Player, 'foot'>, { x }: Slot): boolean =>
  !(foot === 'L' && x <= FLANK.right) && !(foot === 'R' && x >= FLANK.left);

/** The share of his attributes that a player shows in a slot. */
export function fitOf(player: Pick<Player, 'type' | 'foot'>, slot: Slot): number {
  if (player.type !== slot.line) return LEFT_OF_HIM.wrongLine;
  return isRightFoot(player, slot) ? 1 : LEFT_OF_HIM.wrongFoot;
}
