import type { EquipRecord } from '../../model/records/squad/EquipRecord';

/** The higher a piece's key, the earlier it is listed. */
export type Rank = (piece: EquipRecord) => number;

/** Equal keys keep their order. */
export const ranked = (pieces: readonly EquipRecord[], rank: Rank): EquipRecord[] =>
  [...pieces].sort((a, b) => rank(b) - rank(a));

/** For one player: his own piece first, and last those that others wear. */
export const forWearer =
  (playerMemberId: number): Rank =>
  ({ quality, score, pmId }) => {
    const worn = pmId === playerMemberId ? 100_000 : -10_000;
    return 1000 * quality + score + (pmId > 0 ? worn : 0);
  };

export const byGrowth: Rank = ({ quality, star, breakLv, lv }) =>
  1_000_000 * quality + 100_000 * star + 1000 * breakLv + lv;

export const forNumber: Rank = ({ quality, star, breakLv, lv }) => 10_000 * quality + 1000 * star + 100 * breakLv + lv;

/** First what will be missed least. Of several positions the first counts. */
export const forScrap: Rank = ({ memberType, quality, type, star, lv }) =>
  100_000 * Number.parseInt(memberType, 10) - (1_000_000 * quality + 10_000 * type + 1000 * star + lv);
