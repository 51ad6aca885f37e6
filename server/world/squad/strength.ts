import type { Player } from '../../../content/catalogue/players';
import { HP_SCALE, makeAttrs } from '../../../content/catalogue/squad/attributes';
import { ATTR_SOURCES, type AttrBreakdown, type AttrSource, type Attrs } from '../../../src/names/squad/attrs';
import type { Slot } from '../../../src/names/squad/member';
import type { Owner } from '../Owner';
import { type Card, ownAttrs } from './cards/Card';

/** What something adds to a card, in points. `own` is what he has by himself, for bonuses that are shares of it. */
type Gain = (card: Card, own: Attrs) => Partial<Attrs> | undefined;

/** Works out once what holds for all cards of an owner. `formationId` is that of the line-up in question, if any. */
type Bonus = (owner: Owner, formationId?: number) => Gain | undefined;

const bonuses: [AttrSource, Bonus][] = [['attrSmall', () => (_card, own) => own]];

/** For what a whole squad gains by. `source` is the line of the breakdown under which it shows. */
export function defineTeamBonus(source: AttrSource, bonus: Bonus): void {
  bonuses.push([source, bonus]);
}

/** For what single cards have. */
export const defineBonus = (
  source: AttrSource,
  bonus: (owner: Owner, card: Card, own: Attrs) => Partial<Attrs> | undefined,
): void => defineTeamBonus(source, owner => (card, own) => bonus(owner, card, own));

/** The same points for everybody. */
export const flatGain = (points: Partial<Attrs> | undefined): Gain | undefined => points && (() => points);

/** Written out: this is several times as fast as a loop over the keys. */
export function sumAttrs(parts: readonly (Partial<Attrs> | undefined)[]): Attrs {
  const sum = makeAttrs(() => 0);
  for (const part of parts) {
    if (!part) continue;
    sum.hp += Math.round(part.hp ?? 0);
    sum.att += Math.round(part.att ?? 0);
    sum.keep += Math.round(part.keep ?? 0);
    sum.intercept += Math.round(part.intercept ?? 0);
    sum.def += Math.round(part.def ?? 0);
    sum.kick += Math.round(part.kick ?? 0);
    sum.resist += Math.round(part.resist ?? 0);
    sum.pass += Math.round(part.pass ?? 0);
  }
  return sum;
}

export const scaleAttrs = (attrs: Attrs, factor: number): Attrs => makeAttrs(key => Math.round(attrs[key] * factor));

function readerOf(owner: Owner, from: typeof bonuses, formationId?: number): (card: Card) => Attrs {
  const gains = from.flatMap(([, bonus]) => bonus(owner, formationId) ?? []);
  return card => {
    const own = ownAttrs(card);
    return sumAttrs(gains.map(gain => gain(card, own)));
  };
}

/** `attrsOf` for many cards at a time. It holds until something is changed. */
export const attrsReader = (owner: Owner, formationId?: number): ((card: Card) => Attrs) =>
  readerOf(owner, bonuses, formationId);

/** A card's attributes with every bonus. */
export const attrsOf = (owner: Owner, card: Card): Attrs => attrsReader(owner)(card);

export function breakdownOf(owner: Owner, card: Card): AttrBreakdown {
  const from = (source: AttrSource) => bonuses.filter(([its]) => its === source);
  const parts = ATTR_SOURCES.map(source => [source, readerOf(owner, from(source))(card)]);
  return { ...Object.fromEntries(parts), attrAll: attrsOf(owner, card) };
}

/** The one scale of strength: for cards, pieces of equipment and, summed, for the teams of users, bots and stages. */
export function battlePointOf(attrs: Partial<Attrs>): number {
  const { hp = 0, att = 0, keep = 0, intercept = 0, def = 0, kick = 0, resist = 0, pass = 0 } = attrs;
  return Math.round(hp / HP_SCALE + att + keep + intercept + def + kick + resist + pass);
}

/** The last column of the right flank, and the first of the left one. */
const FLANK = { right: 3, left: 14 };
/** What is left of a player in a slot that doesn't suit him. */
export const LEFT_OF_HIM = { wrongLine: 0.6, wrongFoot: 0.95 };

export const isRightFoot = ({ foot }: Pick<Player, 'foot'>, { x }: Slot): boolean =>
  !(foot === 'L' && x <= FLANK.right) && !(foot === 'R' && x >= FLANK.left);

/** The share of his attributes that a player shows in a slot. */
export function fitOf(player: Pick<Player, 'type' | 'foot'>, slot: Slot): number {
  if (player.type !== slot.line) return LEFT_OF_HIM.wrongLine;
  return isRightFoot(player, slot) ? 1 : LEFT_OF_HIM.wrongFoot;
}
