import { FuncId } from '../../../src/names/FuncId';
import { CERTAIN } from '../../../src/names/squad/equip';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { demandOpen } from '../../world/functions';
import { definePrivilege } from '../../world/money/vip';
import type { Owner } from '../../world/Owner';
import { playerOf } from '../../world/player';
import { give, showReward, take } from '../../world/rewards';
import { pieceOf, piecesOf } from '../../world/squad/outfit/equipment';
import { equipRecord } from '../../world/squad/outfit/outfitRecords';
import { equipmentOf, type Piece, pieceAttrs, pieceCaps } from '../../world/squad/outfit/Piece';
import { readIds } from './readIds';
import { breakItem, levelRefund, spend } from './refunds';

/** What a material adds to the chance of a first break, in percent: the item, and pieces by their quality. */
const ITEM_SHARE = 10;
const PIECE_SHARES: Readonly<Record<number, number>> = { 4: 10, 5: 30, 6: 60 };
const HARDER_EACH_BREAK = 0.5;

/** A failure leaves half its chance as luck. Luck alone never suffices: a break takes some material. */
const MOST_LUCK = 60;
const MOST_MATERIALS = 100;

const privilegeLuck = (owner: Owner) => playerOf(owner).vipLv;
definePrivilege(level => `装备突破成功率提高${level}%`);

const shareFor = ({ breakLv }: Piece, first: number) => Math.round(first / (1 + breakLv * HARDER_EACH_BREAK));
const shareOf = (piece: Piece, material: Piece) => shareFor(piece, PIECE_SHARES[equipmentOf(material).quality]);

/** Nothing better than itself, and nothing that has stars or breaks to lose. */
function helps(piece: Piece, material: Piece): boolean {
  const { quality } = equipmentOf(material);
  const isPlain = material.star === 0 && material.breakLv === 0;
  return material.id !== piece.id && isPlain && quality in PIECE_SHARES && quality <= equipmentOf(piece).quality;
}

function pieceToBreak(owner: Owner, id: number): Piece {
  const piece = pieceOf(owner, id);
  demand(piece.breakLv < pieceCaps(piece).maxBreakLv, '该装备不能再突破');
  return piece;
}

/** The last break brings a star with it. */
function broken(piece: Piece): Piece {
  const { maxBreakLv, maxStar } = pieceCaps(piece);
  const breakLv = piece.breakLv + 1;
  return { ...piece, breakLv, luckyPoint: 0, star: Math.min(maxStar, piece.star + Number(breakLv === maxBreakLv)) };
}

/** Negative ids stand for one item each. */
function attemptOf(owner: Owner, piece: Piece, consumeIds: string) {
  const ids = readIds(consumeIds, MOST_MATERIALS);
  const materials = ids.filter(id => id > 0).map(id => pieceOf(owner, id));
  const items = ids.length - materials.length;
  demand(
    materials.every(material => helps(piece, material)),
    '材料不符合要求',
  );
  const share = materials.reduce((sum, one) => sum + shareOf(piece, one), items * shareFor(piece, ITEM_SHARE));
  return { materials, items, share, prob: Math.min(CERTAIN, share + piece.luckyPoint + privilegeLuck(owner)) };
}

register('equip@getEquipBreakCostList', ({ account, args }) => {
  const piece = pieceToBreak(account, args.int('id'));
  const prob = shareFor(piece, ITEM_SHARE);
  const list = piecesOf(account)
    .filter(material => helps(piece, material))
    .map(material => ({ ...equipRecord(account, material), prob: shareOf(piece, material) }))
    .sort((a, b) => a.quality - b.quality);
  return { list, itemInfo: [{ ...showReward(account, breakItem(piece)), prob }], needNum: Math.ceil(CERTAIN / prob) };
});

register('equip@previewBreak', ({ account, args }) => {
  const piece = pieceToBreak(account, args.int('id'));
  return {
    prob: attemptOf(account, piece, args.text('consumeIds')).prob,
    luckyPoint: piece.luckyPoint,
    privilegeLuckyPoint: privilegeLuck(account),
    currMaxLv: pieceCaps(broken(piece)).currMaxLv,
    beforeAttrs: pieceAttrs(piece),
    afterAttrs: pieceAttrs(broken(piece)),
  };
});

register('equip@break', ({ account, args, world }) => {
  demandOpen(account, FuncId.EquipForge);
  const piece = pieceToBreak(account, args.int('id'));
  const { materials, items, share, prob } = attemptOf(account, piece, args.text('consumeIds'));
  demand(share > 0, '请先选择突破材料');
  take(account, [breakItem(piece, items)]);
  spend(account, materials);
  const breakFlag = world.random() * CERTAIN < prob;
  if (breakFlag) Object.assign(piece, broken(piece));
  else piece.luckyPoint = Math.min(MOST_LUCK, piece.luckyPoint + Math.ceil(share / 2));
  const reward = give(account, levelRefund(materials));
  return { ...equipRecord(account, piece), afterAttrs: pieceAttrs(piece), breakFlag, reward };
});
