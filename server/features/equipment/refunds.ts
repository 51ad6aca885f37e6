import { itemReward, type Reward } from '../../../content/catalogue/rewards';
import { BEST_QUALITY } from '../../../src/names/squad/equip';
import { things } from '../../world/activities';
import type { Owner } from '../../world/Owner';
import { heaped } from '../../world/rewards';
import { consumePieces, pieceOf } from '../../world/squad/outfit/equipment';
import { equipmentOf, type Piece, pieceLevelCost, pieceStarCost } from '../../world/squad/outfit/Piece';

/** What a new piece falls into, by quality. */
const SCRAP: Readonly<Record<number, Reward[]>> = {
  2: things({ item_polish: 3 }),
  3: things({ item_polish: 8 }),
  4: things({ item_polish: 15, item_equipstar: 1, item_iron: 1 }),
  5: things({ item_equipstar: 10, item_iron: 3, item_renumber: 1 }),
  6: things({ item_equipstar: 30, item_crystal: 5, item_renumber: 3 }),
};

/** With luck a break takes no more. */
const ITEMS_BACK_A_BREAK = 1;

/** The item that helps a piece to its next break. */
export const breakItem = (piece: Piece, num = 1): Reward =>
  itemReward(equipmentOf(piece).quality === BEST_QUALITY ? 'item_crystal' : 'item_iron', num);

/** All that the levels of these pieces have cost. */
export const levelRefund = (pieces: readonly Piece[]): Reward[] =>
  heaped(pieces.flatMap(({ lv }) => Array.from({ length: lv - 1 }, (_, i) => pieceLevelCost({ lv: i + 1 }))));

/** What the pieces are worth, with what went into them. */
export const scrapOf = (pieces: readonly Piece[]): Reward[] =>
  heaped([
    ...levelRefund(pieces),
    ...pieces.flatMap(piece => [
      ...SCRAP[equipmentOf(piece).quality],
      ...Array.from({ length: piece.star }, (_, star) => pieceStarCost({ ...piece, star })),
      ...(piece.breakLv > 0 ? [breakItem(piece, piece.breakLv * ITEMS_BACK_A_BREAK)] : []),
    ]),
  ]);

/** Spends pieces that the player has named one by one: those that are worn come off first. */
export function spend(owner: Owner, pieces: readonly Piece[]): void {
  for (const { id } of pieces) {
    pieceOf(owner, id).pmId = 0;
    consumePieces(owner, [id]);
  }
}
