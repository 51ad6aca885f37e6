/** The `memberType` of a cost that any player of its kind can pay. */
export const ANY_PLAYER = 1;
/** Stands for an item among the ids of spent cards. */
export const ITEM_MATERIAL = -1;

/** So many cards of one position, quality and number of stars. */
export interface StarCost {
  type: number;
  quality: number;
  star: number;
  num: number;
  /** `ANY_PLAYER`; any other value asks for copies of the player who is concerned. */
  memberType: number;
  /** With `ANY_PLAYER`, 1 asks for special cards. */
  sp: number;
}

/** Whether a card can pay a cost that concerns the player of this catalogue id. */
export const paysFor = (
  card: Record<'memberId' | 'memberType' | 'quality' | 'star' | 'sp', number>,
  cost: StarCost,
  memberId: number,
): boolean =>
  card.memberType === cost.type &&
  card.quality === cost.quality &&
  card.star === cost.star &&
  (cost.memberType === ANY_PLAYER ? cost.sp === 0 || card.sp === 1 : card.memberId === memberId);

/** How far the player has come with a skill video. */
export enum VideoState {
  locked = 0,
  /** It can be activated. */
  ready = 1,
  active = 2,
  /** A card carries it. */
  equipped = 3,
}

/** The `star` of a great member of whom the player has pieces only. */
export const NOT_OWNED = -1;
/** Players below this level cannot be tied to a great member. */
export const PARTNER_LEVEL = 20;
