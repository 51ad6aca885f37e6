import { itemReward, type Reward } from '../../../../content/catalogue/rewards';
import { HP_SCALE, qualityBase } from '../../../../content/catalogue/squad/attributes';
import { type Equipment, equipmentById } from '../../../../content/catalogue/squad/equipment';
import type { Attrs } from '../../../../src/names/squad/attrs';
import { FORGED_QUALITY } from '../../../../src/names/squad/equip';

/** A piece of equipment, as far as it has grown. */
export interface Piece {
  /** 0 on pieces that nobody owns. */
  id: number;
  equipId: number;
  /** The card that wears it; 0 for none. */
  pmId: number;
  lv: number;
  star: number;
  breakLv: number;
  /** The jersey number on it; -1 for none. */
  numFlag: number;
  /** What failed breaks have added to the chance of the next. */
  luckyPoint: number;
}

const FORGED = { maxStar: 5, maxBreakLv: 5 };
const LEVELS_A_QUALITY = 10;
const LEVELS_A_BREAK = 10;
/** Of the best attribute of a new player of its quality. */
const SHARE = 0.25;
const GAIN = { level: 0.1, star: 0.1, break: 0.05 };

export const equipmentOf = ({ equipId }: Pick<Piece, 'equipId'>): Equipment => equipmentById(equipId)!;

/** A piece as the catalogue has it, or grown as given. */
export const newPiece = (equipId: number, grown: Partial<Piece> = {}): Piece => ({
  id: 0,
  equipId,
  pmId: 0,
  lv: 1,
  star: 0,
  breakLv: 0,
  numFlag: -1,
  luckyPoint: 0,
  ...grown,
});

/** How far it can grow. */
export function pieceCaps(piece: Piece) {
  const { quality } = equipmentOf(piece);
  const { maxStar, maxBreakLv } = quality >= FORGED_QUALITY ? FORGED : { maxStar: 0, maxBreakLv: 0 };
  const capAfter = (breaks: number) => quality * LEVELS_A_QUALITY + breaks * LEVELS_A_BREAK;
  return { maxStar, maxBreakLv, currMaxLv: capAfter(piece.breakLv), equipMaxLv: capAfter(maxBreakLv) };
}

/** What it adds to its wearer: one attribute. */
export function pieceAttrs(piece: Piece): Partial<Attrs> {
  const { quality, attr } = equipmentOf(piece);
  const grown = (1 + GAIN.level * (piece.lv - 1)) * (1 + GAIN.star * piece.star + GAIN.break * piece.breakLv);
  return { [attr]: Math.round(qualityBase[quality] * SHARE * grown * (attr === 'hp' ? HP_SCALE : 1)) };
}

/** What leads from its level to the next. */
export const pieceLevelCost = ({ lv }: Pick<Piece, 'lv'>): Reward => itemReward('item_polish', Math.ceil(lv / 10));

const STONES_A_STAR: Readonly<Record<number, number>> = { 5: 10, 6: 20 };

/** What leads from its stars to the next. */
export const pieceStarCost = (piece: Pick<Piece, 'equipId' | 'star'>): Reward =>
  itemReward('item_equipstar', (STONES_A_STAR[equipmentOf(piece).quality] ?? 0) * (piece.star + 1));
