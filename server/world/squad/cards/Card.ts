import { type Player, playerById } from '../../../../content/catalogue/players';
import { makeAttrs, qualityBase, talentOf } from '../../../../content/catalogue/squad/attributes';
import type { Attrs } from '../../../../src/names/squad/attrs';

/** A football player's card, as far as it has grown. */
export interface Card {
  /** The `playerMemberId`; 0 on cards that nobody owns. */
  id: number;
  memberId: number;
  quality: number;
  star: number;
  lv: number;
  breakNum: number;
  /** Portrait key of the worn skin. */
  avatar: string;
  /** Untouched copies of one player share an entry. */
  copies: number;
  /** A copy of somebody else's card, rented for a while. It can play, and nothing else. */
  isImage?: boolean;
}

const FIRST_LEVEL_CAP = 20;
const LEVELS_A_BREAK = 10;
/** The highest level, by the quality in the catalogue. */
export const MAX_LEVELS = [0, 40, 60, 80, 120, 120, 120];
const GAIN = { level: 0.1, star: 0.04, break: 0.02 };

export const playerOn = ({ memberId }: Pick<Card, 'memberId'>): Player => playerById(memberId)!;

/** The breaks without which a level cannot be reached. */
export const breaksFor = (lv: number): number => Math.max(0, Math.ceil((lv - FIRST_LEVEL_CAP) / LEVELS_A_BREAK));

/** The highest level after so many breaks. */
export const capAfter = (breakNum: number): number => FIRST_LEVEL_CAP + breakNum * LEVELS_A_BREAK;

export const maxLevelOf = (card: Pick<Card, 'memberId'>): number => MAX_LEVELS[playerOn(card).quality];

/** The level at which his next break is due. */
export const levelCapOf = (card: Card): number => Math.min(maxLevelOf(card), capAfter(card.breakNum));

/** A card as the catalogue has it, or grown as given. */
export const newCard = (memberId: number, grown: Partial<Card> = {}): Card => ({
  id: 0,
  memberId,
  quality: playerOn({ memberId }).quality,
  star: 0,
  lv: 1,
  breakNum: breaksFor(grown.lv ?? 1),
  avatar: '',
  copies: 1,
  ...grown,
});

/** What he is worth by himself, without any bonus. */
export function ownAttrs(card: Card): Attrs {
  const { quality, lv, star, breakNum } = card;
  const best = qualityBase[quality] * (1 + GAIN.level * (lv - 1)) * (1 + GAIN.star * star + GAIN.break * breakNum);
  const talent = talentOf(playerOn(card));
  return makeAttrs(key => Math.round(best * talent[key]));
}
