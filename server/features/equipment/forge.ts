/*
 * Serves the requests that rework equipment: raising a star, breaking pieces down into materials
 * and changing the number on a piece, with a preview for each. A preview and its action find their
 * pieces through the same helper, so both turn down the same unfit piece. The star and number
 * actions check first, then take the cost, and change the piece last, so a failed check leaves
 * stock and piece as they were. Star costs read the piece as it stands, which makes that order
 * matter.
 */
import { itemReward } from '../../../content/catalogue/rewards';
import { jerseyNumbers } from '../../../content/catalogue/squad/numberSkills';
import { FuncId } from '../../../src/names/FuncId';
import { BEST_QUALITY, equipForge, MOST_DECOMPOSED } from '../../../src/names/squad/equip';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { demandOpen, isFunctionOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { countHeld, give, showReward, showRewards, take } from '../../world/rewards';
import { pieceOf, piecesOf } from '../../world/squad/outfit/equipment';
import { findNumber, jerseyOf } from '../../world/squad/outfit/numberSkills';
import { equipRecord } from '../../world/squad/outfit/outfitRecords';
import { equipmentOf, type Piece, pieceAttrs, pieceCaps, pieceStarCost } from '../../world/squad/outfit/Piece';
import { defineTip } from '../../world/tips';
import { readIds } from './readIds';
import { scrapOf, spend } from './refunds';

/** With more pieces than this, nothing can be drawn. */
const BAG_SIZE = 500;
/**
 * One constant for the preview and the charge, so the price shown is the price taken.
 */
const RENUMBERING = itemReward('item_renumber', 5);

export const isBagFull = (owner: Owner): boolean => piecesOf(owner).length > BAG_SIZE;

const hasStarLeft = (piece: Piece) => piece.star < pieceCaps(piece).maxStar;

/** Which pieces a tab lists, where it is not all. */
const listed: Partial<Record<number, (piece: Piece) => boolean>> = {
  // A flag with no entry in this table lists every piece, through the fallback in the list
  // request.
  [equipForge.break]: piece => piece.breakLv < pieceCaps(piece).maxBreakLv,
  [equipForge.star]: hasStarLeft,
};

register('equip@getList', ({ account, args }) => {
  // With -1 the slot filter is off, and pieces of all types are listed.
  const slot = args.int('type', { min: -1 });
  const isListed = listed[args.int('flag')] ?? (() => true);
  const pieces = piecesOf(account).filter(piece => isListed(piece) && (slot < 0 || equipmentOf(piece).type === slot));
  return { playerEquipList: pieces.map(piece => equipRecord(account, piece)), equipExceedMaxSize: isBagFull(account) };
});

function pieceToStar(owner: Owner, id: number): Piece {
  const piece = pieceOf(owner, id);
  demand(hasStarLeft(piece), '该装备不能再升星');
  return piece;
}

register('equip@previewStar', ({ account, args }) => {
  const piece = pieceToStar(account, args.int('id'));
  // The raised star sits on a copy, so the owner's piece stays unchanged by a preview.
  return { beforeAttrs: pieceAttrs(piece), afterAttrs: pieceAttrs({ ...piece, star: piece.star + 1 }) };
});

register('equip@upStar', ({ account, args }) => {
  demandOpen(account, FuncId.EquipForge);
  const piece = pieceToStar(account, args.int('id'));
  // Must come before the star is added, since the cost is looked up by the present star: going
  // from 2 to 3 costs what star 2 asks. scrapOf counts on this when it adds up stars 0 to star -
  // 1.
  take(account, [pieceStarCost(piece)]);
  piece.star += 1;
  return equipRecord(account, piece);
});

function namedPieces(owner: Owner, ids: string): Piece[] {
  // readIds accepts an empty text as an empty list, so choosing nothing has to be refused here.
  demand(ids, '请选择要分解的装备');
  return readIds(ids, MOST_DECOMPOSED).map(id => pieceOf(owner, id));
}

register('equip@previewDecompose', ({ account, args }) => ({
  reward: showRewards(account, scrapOf(namedPieces(account, args.text('ids')))),
}));

register('equip@decompose', ({ account, args }) => {
  // The pieces are looked up before they are spent, because the reward below is still worked out
  // from these objects once the owner no longer has them.
  const pieces = namedPieces(account, args.text('ids'));
  spend(account, pieces);
  return { reward: give(account, scrapOf(pieces)) };
});

function pieceToRenumber(owner: Owner, id: number): Piece {
  const piece = pieceOf(owner, id);
  demand(equipmentOf(piece).quality === BEST_QUALITY, '只有粉色装备才能换号');
  return piece;
}

register('equip@previewChangeEquipNumber', ({ account, args }) => {
  const { numFlag } = pieceToRenumber(account, args.int('peId'));
  // filter makes a new array, so sorting in place leaves the order of the shared catalogue alone.
  const others = jerseyNumbers.filter(({ number }) => number !== numFlag).sort((a, b) => a.number - b.number);
  return {
    cost: [showReward(account, RENUMBERING)],
    changeNumberSkill: others.map(({ number, skillId }) => ({
      numFlag: number,
      skillId,
      have: findNumber(account, skillId) !== undefined,
    })),
  };
});

register('equip@changeEquipNumber', ({ account, args }) => {
  demandOpen(account, FuncId.EquipForge);
  const piece = pieceToRenumber(account, args.int('peId'));
  // The request names a skill, and the number that goes with it is what the piece stores.
  const { number } = jerseyOf({ skillId: args.int('skillId') });
  // Checked ahead of the payment, so that choosing the present number costs nothing.
  demand(number !== piece.numFlag, '装备已经是这个号码');
  take(account, [RENUMBERING]);
  piece.numFlag = number;
  return equipRecord(account, piece);
});

defineTip('mergeEquip', account => {
  // The amount 0 is of no account here: the reward only names the item to count.
  const held = countHeld(account, itemReward('item_equipstar', 0));
  // Only worn pieces light the tip, each compared with the whole stock by itself. With 10 held and
  // two pieces asking 10 each, both pass, though only one can be paid for.
  const canRise = (piece: Piece) => piece.pmId > 0 && hasStarLeft(piece) && pieceStarCost(piece).num <= held;
  return { autoMergeEquip: isFunctionOpen(account, FuncId.EquipForge) && piecesOf(account).some(canRise) };
});
