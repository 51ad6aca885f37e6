import { makeAttrs } from '../../../content/catalogue/squad/attributes';
import {
  GREAT_PIECE_DROP,
  type GreatMember,
  greatMemberById,
  greatMembers,
} from '../../../content/catalogue/squad/greatMembers';
import type { AttrKey } from '../../../src/names/squad/attrs';
import { NOT_OWNED, PARTNER_LEVEL } from '../../../src/names/squad/growth';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { defineHolding } from '../rewards';
import { type Card, playerOn } from './cards/Card';
import { defineCardTie, singleCard } from './roster';
import { defineBonus } from './strength';

/** So many percent of an attribute. */
export interface Trait {
  attr: AttrKey;
  percent: number;
}

/** How far the player has come with one great member. */
export interface OwnLegend {
  star: number;
  pieces: number;
  /** The card that he is tied to; 0 for none. */
  pmId: number;
  /** The half in which his skill acts, where it acts in one only. */
  half: number;
  /** His own two when absent. */
  traits?: Trait[];
  /** What the last refining has brought. */
  refined?: Trait[];
}

export const MAX_LEGEND_STAR = 6;
/** The star from which his traits count. */
export const TRAITS_AT = 1;
export const TRAIT_RANGE = { min: 1, max: 8 };
/** The stars that bring the levels of his two passive skills. */
export const PASSIVE_STARS = [
  [1, 3, 5],
  [2, 4, 6],
];
export const PERCENT_A_LEVEL = 3;

const VETERAN_STARS = [1, NOT_OWNED, 3, 0, NOT_OWNED, 2];

const hall = defineSlice<Record<number, OwnLegend>>('greatMembers', ({ start }) => {
  const first = ({ id }: GreatMember, n: number): [number, OwnLegend] => [
    id,
    { star: VETERAN_STARS[n % VETERAN_STARS.length], pieces: (n * 17 + 5) % 46, pmId: 0, half: 1 },
  ];
  return start === 'veteran' ? Object.fromEntries(greatMembers.map(first)) : {};
});

export const legendOf = (id: number): GreatMember => greatMemberById(id) ?? refuse('找不到该名宿');

/** To look at. */
export const progressWith = (owner: Owner, id: number): Readonly<OwnLegend> =>
  hall(owner)[id] ?? { star: NOT_OWNED, pieces: 0, pmId: 0, half: 1 };

function entryOf(owner: Owner, id: number): OwnLegend {
  hall(owner)[id] ??= { ...progressWith(owner, legendOf(id).id) };
  return hall(owner)[id];
}

/** To change. Refuses one whom the player doesn't own. */
export function ownLegend(owner: Owner, id: number): OwnLegend {
  const own = entryOf(owner, id);
  demand(own.star > NOT_OWNED, '尚未拥有该名宿');
  return own;
}

/** The pieces that lead from so many stars to the next. */
export const piecesAt = (star: number): number => (star === NOT_OWNED ? 30 : 10 + 5 * star);
/** What he adds to all attributes of his player. */
export const effectAt = ({ quality }: GreatMember, star: number): number => quality - 3 + 1.5 * Math.max(star, 0);
export const passiveLevel = (index: number, star: number): number =>
  PASSIVE_STARS[index].filter(at => at <= star).length;
export const traitsOf = ({ attrs }: GreatMember, own: OwnLegend): Trait[] =>
  own.traits ?? attrs.map(attr => ({ attr, percent: TRAIT_RANGE.min }));

export function partnerOf(owner: Owner, { id }: Card): GreatMember | undefined {
  const own = hall(owner);
  return id ? greatMembers.find(legend => own[legend.id]?.pmId === id) : undefined;
}

export function untie(owner: Owner, card: Card): void {
  const legend = partnerOf(owner, card);
  if (legend) hall(owner)[legend.id].pmId = 0;
}

export function tie(owner: Owner, cardId: number, id: number): void {
  const card = singleCard(owner, cardId);
  demand(playerOn(card).type === legendOf(id).type, '只能与同位置的球员羁绊');
  demand(card.lv >= PARTNER_LEVEL, `球员达到${PARTNER_LEVEL}级后才能羁绊`);
  untie(owner, card);
  ownLegend(owner, id).pmId = cardId;
}

/** Combines him from pieces, or gives him a star. */
export function raiseLegend(owner: Owner, id: number): void {
  const own = entryOf(owner, id);
  demand(own.star < MAX_LEGEND_STAR, '已达到最高星级');
  demand(own.pieces >= piecesAt(own.star), '碎片不足');
  own.pieces -= piecesAt(own.star);
  own.star += 1;
}

defineHolding(GREAT_PIECE_DROP, {
  count: (owner, { id }) => progressWith(owner, id).pieces,
  change(owner, { id }, by) {
    entryOf(owner, id).pieces += by;
  },
});

defineCardTie({
  holds: (owner, card) => partnerOf(owner, card) !== undefined,
  release: untie,
  minLv: PARTNER_LEVEL,
  record: (owner, card) => ({ greatMember: partnerOf(owner, card)!.id }),
  member(owner, card) {
    const { id, name, pic, skill, byHalf } = partnerOf(owner, card)!;
    return { greatMember: { id, name, pic, skillName: skill.name, ...(byHalf && { half: hall(owner)[id].half }) } };
  },
});

defineBonus('attrGreatMember', (owner, card, his) => {
  const legend = partnerOf(owner, card);
  if (!legend) return undefined;
  const own = hall(owner)[legend.id];
  const passives = legend.attrs.map((attr, index) => ({
    attr,
    percent: PERCENT_A_LEVEL * passiveLevel(index, own.star),
  }));
  const gains = [...passives, ...(own.star >= TRAITS_AT ? traitsOf(legend, own) : [])];
  const percentOf = (key: AttrKey) =>
    gains.reduce((sum, { attr, percent }) => sum + (attr === key ? percent : 0), effectAt(legend, own.star));
  return makeAttrs(key => (his[key] * percentOf(key)) / 100);
});
