import { DropTypes } from './DropTypes';

/** The tabs of the bag. */
export enum BagTypes {
  piece = 1,
  normal = 2,
  equip = 3,
}

/** The kinds of pieces that are merged in the bag. */
export const PIECE_KINDS: readonly number[] = [DropTypes.MemberPiece, DropTypes.casualPiece, DropTypes.equipPiece];

/** So many pieces make a whole. */
export const PIECES_A_MERGE = 20;
