import { invitePosts, type PlayerPost, posts } from '../../../content/catalogue/squad/posts';
import { FuncId } from '../../../src/names/FuncId';
import { isFunctionOpen } from '../functions';
import { defineSlice, type Owner } from '../Owner';
import { playerOf } from '../player';
import { type Card, ownAttrs } from '../squad/cards/Card';
import { cardOf, defineCardTie } from '../squad/roster';
import { structureLevel } from './levels';

/** A card in a post, with the level of his bonus as the player was last told it. */
export interface Seated {
  cardId: number;
  post: number;
  toldLv: number;
}

/** The stamina of his own from which each level of a player's bonus holds. */
export const STAMINA_STEPS = [0, 400, 600, 900, 1300, 1800, 2500, 3500, 5000, 7000, 10_000];
export const PERCENT_A_LEVEL = 2;
export const PERCENT_A_FRIEND = 5;

/** The levels of its structure that open a post's second and third seat. */
export const SEAT_LEVELS = [2, 3];

export const staminaOf = (card: Card): number => ownAttrs(card).hp;

export function bonusLevelOf(card: Card): number {
  const stamina = staminaOf(card);
  return STAMINA_STEPS.filter(step => stamina >= step).length;
}

export const percentOf = (card: Card): number => bonusLevelOf(card) * PERCENT_A_LEVEL;

export const staff = defineSlice('posts', () => ({
  seated: [] as Seated[],
  /** Friends in the posts for invitations; `picture` is an address on their host. */
  friends: [] as { post: number; playerId: string; name: string; picture: string }[],
  hasNewFriend: false,
}));

export const seatOf = (owner: Owner, { id }: Pick<Card, 'id'>): Seated | undefined =>
  staff(owner).seated.find(({ cardId }) => cardId === id);

export const cardsIn = (owner: Owner, { type }: PlayerPost): Readonly<Card>[] =>
  staff(owner).seated.flatMap(({ post, cardId }) => (post === type ? cardOf(owner, cardId) : []));

export function openSeats(owner: Owner, { teamLevel, structure }: PlayerPost): number {
  if (!isFunctionOpen(owner, FuncId.Appoint) || playerOf(owner).playerLv < teamLevel) return 0;
  return 1 + SEAT_LEVELS.filter(level => structureLevel(owner, structure) >= level).length;
}

export function dismiss(owner: Owner, { id }: Pick<Card, 'id'>): void {
  staff(owner).seated = staff(owner).seated.filter(({ cardId }) => cardId !== id);
}

/** Percent that players and friends in posts add to a store's yield. */
export function postBonus(owner: Owner, store: string): number {
  const cards = posts.filter(({ raises }) => raises === store).flatMap(post => cardsIn(owner, post));
  const friends = staff(owner).friends.filter(({ post }) =>
    invitePosts.some(({ type, raises }) => type === post && raises === store),
  );
  return cards.reduce((sum, card) => sum + percentOf(card), friends.length * PERCENT_A_FRIEND);
}

const effectsByLevel = STAMINA_STEPS.map((_, index) =>
  posts.map(({ type }) => ({ type, effect: (index + 1) * PERCENT_A_LEVEL })),
);

/** What a card would bring to each post. */
export const appointEffectsOf = (card: Card): { type: number; effect: number }[] =>
  effectsByLevel[bonusLevelOf(card) - 1];

defineCardTie({
  holds: (owner, card) => seatOf(owner, card) !== undefined,
  refusal: () => '任职中的球员不能被消耗',
  record: (owner, card) => ({ appointType: seatOf(owner, card)!.post }),
});
