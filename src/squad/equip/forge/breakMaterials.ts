import { asItem } from '../../../common/growth/equipFace';
import type { ItemRecord } from '../../../model/records/ItemRecord';
import type { BreakCosts } from '../../../model/records/squad/equipReplies';
import { DropTypes } from '../../../names/DropTypes';
import { CERTAIN } from '../../../names/squad/equip';

/** A piece, or under a negative id one of the items, that can be spent on a break. */
export interface BreakMaterial {
  id: number;
  card: ItemRecord;
  /** What it adds to the chance, in percent. */
  prob: number;
  isWorn: boolean;
  wearer?: string;
}

/** The most items that are listed. */
const _maxXianShi = 200;

/** The items first, one by one; then the pieces, lowest level first. */
export function materialsOf({ list, itemInfo }: BreakCosts): BreakMaterial[] {
  const { prob: share, ...item } = itemInfo?.[0] ?? { currNum: 0 };
  const copies = Array.from({ length: Math.min(item.currNum, _maxXianShi) }, (_, i) => ({
    id: -1 - i,
    card: { ...item, dropType: DropTypes.equipBreak },
    prob: share ?? 0,
    isWorn: false,
  }));
  const pieces = [...(list ?? [])]
    .sort((a, b) => a.lv - b.lv)
    .map(({ prob, ...piece }) => ({
      id: piece.id,
      card: asItem(piece),
      prob,
      isWorn: piece.pmId > 0,
      wearer: piece.pmId > 0 ? piece.memberName : undefined,
    }));
  return [...copies, ...pieces];
}

/** The choice, filled up with what nobody wears until the break is certain or `most` are chosen. */
export function filledUp(
  chosen: readonly BreakMaterial[],
  all: readonly BreakMaterial[],
  chance: number,
  most: number,
): BreakMaterial[] {
  const filled = [...chosen];
  let sum = chance;
  for (const material of all) {
    if (sum >= CERTAIN || filled.length >= most) break;
    if (material.isWorn || chosen.includes(material)) continue;
    filled.push(material);
    sum += material.prob;
  }
  return filled;
}
