import { FIRST_ELEVEN, STAND_INS } from '../../../content/catalogue/players';
import type { CardRecord } from '../../../src/model/records/squad/CardRecord';
import { DropTypes } from '../../../src/names/DropTypes';
import { demand, refuse } from '../../net/Refusal';
import { defineSlice, type Owner } from '../Owner';
import { defineHolding } from '../rewards';
import { type Card, newCard, ownAttrs, playerOn } from './cards/Card';
import type { TeamMember } from './Team';
import { veteranCards } from './veteran';

/** How a module takes part in the life of cards: by putting something on them, or by putting them somewhere. */
export interface CardTie {
  /** Whether it has anything to do with this card. Such a card shares no entry with copies. */
  holds(owner: Owner, card: Card): boolean;
  /** Why a card that it holds cannot be spent; without a reason it can. */
  refusal?(owner: Owner, card: Card): string | undefined;
  /** Lets go of a card that it holds, which has just been spent. */
  release?(owner: Owner, card: Card): void;
  /** The level below which a card cannot keep it: a reset lets go of it. */
  minLv?: number;
  /** Its fields of the records of a card that it holds. */
  record?(owner: Owner, card: Card): Partial<CardRecord>;
  member?(owner: Owner, card: Card): Partial<TeamMember>;
}

const ties: CardTie[] = [];

export function defineCardTie(tie: CardTie): void {
  ties.push(tie);
}

export const tiesOf = (owner: Owner, card: Card): CardTie[] => ties.filter(tie => tie.holds(owner, card));

/** One of the first eleven, or who stands in for him. */
const firstCard = (memberId: number): Card =>
  memberId in STAND_INS ? newCard(STAND_INS[memberId], { isImage: true }) : newCard(memberId);

/** The first eleven cards are the first line-up, in the order of its slots. */
const roster = defineSlice('roster', ({ start }) => {
  const first = start === 'veteran' ? veteranCards : FIRST_ELEVEN.map(firstCard);
  return { cards: first.map((card, index) => ({ ...card, id: index + 1 })), lastId: first.length };
});

/** The player's own cards. */
export const cardsOf = (owner: Owner): readonly Readonly<Card>[] => roster(owner).cards.filter(card => !card.isImage);

/** The players of whom he has a card. */
export const ownedMemberIds = (owner: Owner): Set<number> => new Set(cardsOf(owner).map(({ memberId }) => memberId));

/** His own cards and those that he has rented. */
export const playableCards = (owner: Owner): readonly Readonly<Card>[] => roster(owner).cards;

/** An entry to look at. Refuses an id that the player doesn't have. */
export const cardOf = (owner: Owner, id: number): Readonly<Card> =>
  playableCards(owner).find(card => card.id === id) ?? refuse('找不到该球员');

/** The neighbours who still play for those who are to join in the story. Rented players have higher ids. */
export const standInsOf = (owner: Owner): readonly Readonly<Card>[] =>
  playableCards(owner).filter(({ isImage, id }) => isImage && id <= FIRST_ELEVEN.length);

/** A card to change or to tie something to. It keeps its id; further copies of its entry move to a new one. */
export function singleCard(owner: Owner, id: number): Card {
  const card: Card = cardOf(owner, id);
  demand(!card.isImage, '租借的球员只能上场比赛');
  if (card.copies > 1) enter(owner, { ...card, copies: card.copies - 1 });
  card.copies = 1;
  return card;
}

function enter(owner: Owner, card: Card): Card {
  const data = roster(owner);
  const entry = { ...card, id: ++data.lastId };
  data.cards.push(entry);
  return entry;
}

export const addImage = (owner: Owner, card: Card): Readonly<Card> =>
  enter(owner, { ...card, copies: 1, isImage: true });

/** They must be off the pitch by then. */
export function dropImages(owner: Owner, images: readonly Readonly<Card>[]): void {
  const ids = images.map(({ id }) => id);
  roster(owner).cards = roster(owner).cards.filter(({ id }) => !ids.includes(id));
}

defineCardTie({
  holds: (_owner, card) => !!card.isImage,
  refusal: () => '租借的球员不能被消耗',
  member: () => ({ isImage: true }),
});

/** A card whose level has fallen takes off what needs a higher one. */
export function shedAboveLevel(owner: Owner, card: Card): void {
  for (const tie of tiesOf(owner, card)) if (card.lv < (tie.minLv ?? 0)) tie.release?.(owner, card);
}

/** Nothing has been spent on it, and nothing is tied to it. */
export const isUntouched = (owner: Owner, card: Card): boolean =>
  card.lv === 1 && card.star === 0 && !card.avatar && tiesOf(owner, card).length === 0;

const untouched = (owner: Owner, memberId: number, quality = playerOn({ memberId }).quality): Card[] =>
  roster(owner).cards.filter(
    card => card.memberId === memberId && card.quality === quality && isUntouched(owner, card),
  );

/** Adds new cards of a player, in the catalogue's quality or another. Answers the entry that has them. */
export function addCard(
  owner: Owner,
  memberId: number,
  copies = 1,
  quality = playerOn({ memberId }).quality,
): Readonly<Card> {
  const [stack] = untouched(owner, memberId, quality);
  if (!stack) return enter(owner, newCard(memberId, { copies, quality }));
  stack.copies += copies;
  return stack;
}

/** Spends one copy for each time an id is named. Refuses cards in use; what the others wear goes back. Answers them. */
export function consume(owner: Owner, ids: readonly number[]): Card[] {
  return ids.map(id => {
    const card: Card = cardOf(owner, id);
    const holders = tiesOf(owner, card);
    for (const tie of holders) {
      const reason = tie.refusal?.(owner, card);
      if (reason) refuse(reason);
    }
    card.copies -= 1;
    if (card.copies === 0) roster(owner).cards = roster(owner).cards.filter(other => other !== card);
    for (const tie of holders) tie.release?.(owner, card);
    return { ...card, copies: 1 };
  });
}

/** As a price, only untouched copies count. */
defineHolding(DropTypes.Member, {
  count: (owner, { id }) => cardsOf(owner).reduce((sum, card) => sum + (card.memberId === id ? card.copies : 0), 0),
  // The reward window shows his attributes.
  settle: (_owner, thing) => ({
    ...thing,
    ...ownAttrs(newCard(thing.id, { quality: thing.quality })),
  }),
  change(owner, { id, name, quality }, by) {
    if (by > 0) return void addCard(owner, id, by, quality);
    const spare = untouched(owner, id).flatMap(card => Array<number>(card.copies).fill(card.id));
    demand(spare.length >= -by, `${name}不足`);
    consume(owner, spare.slice(0, -by));
  },
});
