/*
 * Shows pieces of equipment and handles wearing, taking off, levelling and resetting them. Who
 * wears a piece is kept on the piece itself: pmId is the id of the card, and 0 means nobody.
 * Putting a piece on, or levelling one that is worn, runs inside withRise for the wearer, while
 * taking off does not. A level reset pays back the sum of levelRefund, which its preview shows by
 * the same call.
 */
import { equipmentReward } from '../../../content/catalogue/rewards';
import { EQUIP_SLOTS, equipmentById } from '../../../content/catalogue/squad/equipment';
import { waysTo } from '../../../content/catalogue/ways';
import type { EquipRecord } from '../../../src/model/records/squad/EquipRecord';
import { FuncId } from '../../../src/names/FuncId';
import { demand } from '../../net/Refusal';
import { register } from '../../net/registry';
import { demandOpen } from '../../world/functions';
import type { Owner } from '../../world/Owner';
import { canAfford, give, showRewards } from '../../world/rewards';
import { withRise } from '../../world/squad/cards/cardRise';
import {
  betterPiece,
  levelUpPiece,
  pieceOf,
  piecesOf,
  takeOffPieces,
  wearPiece,
  wornBy,
} from '../../world/squad/outfit/equipment';
import { equipRecord } from '../../world/squad/outfit/outfitRecords';
import { equipmentOf, newPiece, type Piece, pieceCaps, pieceLevelCost } from '../../world/squad/outfit/Piece';
import { cardOf, singleCard } from '../../world/squad/roster';
import { levelRefund } from './refunds';

/**
 * canUpLv says only that a further level has a cost, not that the owner can pay it.
 */
function detailOf(owner: Owner, piece: Piece): EquipRecord {
  const { gotostr, gotoType } = waysTo(equipmentReward(piece.equipId));
  const record = equipRecord(owner, piece);
  // Its dialog tells by itself that material is short, and where to find more.
  return { ...record, canUpLv: record.upLvCost !== undefined, gotoStr: gotostr, gotoType };
}

register('equip@getEquipInfo', ({ account, args }) => detailOf(account, pieceOf(account, args.int('id'))));

register('equip@getNpcEquipInfo', ({ account, args }) => {
  const equipId = args.int('equipId');
  demand(equipmentById(equipId), '找不到该装备');
  // The limits come from a fresh piece of this kind, and equipMaxLv is used here where levelling
  // by request goes by currMaxLv.
  const { equipMaxLv, maxStar, maxBreakLv } = pieceCaps(newPiece(equipId));
  // A missing key gives the minimum, and so does a -1 that is sent: lv -1 becomes 1 and star -1
  // becomes 0, while numFlag keeps -1 because that is its own minimum.
  const read = (key: 'lv' | 'breakLv' | 'star' | 'numFlag', min: number, max: number) =>
    args.has(key) ? Math.max(min, args.int(key, { min: -1, max })) : min;
  const grown = {
    lv: read('lv', 1, equipMaxLv),
    breakLv: read('breakLv', 0, maxBreakLv),
    star: read('star', 0, maxStar),
    numFlag: read('numFlag', -1, 99),
  };
  // The piece is made up for this reply and is not added to the account's pieces here.
  return detailOf(account, newPiece(equipId, grown));
});

register('equip@getEquipList', ({ account, args }) => {
  const pieces = piecesOf(account).filter(piece => equipmentOf(piece).type === args.int('type'));
  return { playerEquipList: pieces.map(piece => equipRecord(account, piece)) };
});

register('equip@takeEquip', ({ account, args }) => {
  demandOpen(account, FuncId.Equip);
  const { id } = singleCard(account, args.int('pmId'));
  withRise(account, id, () => wearPiece(account, id, args.int('id')));
  return {};
});

register('equip@takeOffEquip', ({ account, args }) => {
  const piece = pieceOf(account, args.int('id'));
  // The minimum of 1 keeps a piece that nobody wears, whose pmId is 0, from matching a request for
  // card 0.
  demand(piece.pmId === args.int('pmId', { min: 1 }), '该球员没有穿戴这件装备');
  piece.pmId = 0;
  return {};
});

register('equip@upLv', ({ account, args }) => {
  const { id, pmId } = pieceOf(account, args.int('id'));
  // A loose piece has no wearer whose strength could rise, so it is levelled directly.
  if (pmId) withRise(account, pmId, () => levelUpPiece(account, id));
  else levelUpPiece(account, id);
  return {};
});

register('equip@oneKeyTakeEquip', ({ account, args }) => {
  demandOpen(account, FuncId.Equip);
  const card = singleCard(account, args.int('pmId'));
  // Slots without a better piece drop out through the empty array, and the choice is complete
  // before anything is put on.
  const better = EQUIP_SLOTS.flatMap(slot => betterPiece(account, card, slot) ?? []);
  demand(better.length > 0, '没有更好的装备可以穿戴');
  // One withRise around the whole loop, so the card's rise is taken over all the pieces together.
  withRise(account, card.id, () => {
    for (const { id } of better) wearPiece(account, card.id, id);
  });
  return {};
});

// The lowest piece goes first, so that the three grow together.
register('equip@oneKeyUpLv', ({ account, args }) => {
  const card = cardOf(account, args.int('pmId'));
  const worn = wornBy(account, card);
  // Worked out anew on each call, because every level can change the answer. From levels 3, 5 and
  // 4 the first piece rises to 4, then ties with the third, and the stable sort takes the earlier
  // one. The filter also gives sort a fresh array, leaving `worn` in its order.
  const lowest = () => worn.filter(piece => piece.lv < pieceCaps(piece).currMaxLv).sort((a, b) => a.lv - b.lv)[0];
  const canPay = (piece: Piece) => canAfford(account, pieceLevelCost(piece));
  demand(worn.length > 0, '该球员还没有穿戴装备');
  // The loop below reads the id of the lowest piece without looking, so there has to be one before
  // it starts.
  demand(lowest(), '装备都已达到等级上限');
  withRise(account, card.id, () => {
    // The first level is tried without asking canPay, which leaves a shortage to levelUpPiece.
    // Later rounds end quietly as soon as the lowest piece cannot be paid for.
    do levelUpPiece(account, lowest().id);
    while (lowest() && canPay(lowest()));
  });
  return {};
});

register('equip@takeOffAllEquip', ({ account, args }) => {
  const card = cardOf(account, args.int('pmId'));
  demand(wornBy(account, card).length > 0, '该球员还没有穿戴装备');
  takeOffPieces(account, card);
  return {};
});

// A piece at level 4 gives back the costs of levels 1, 2 and 3; one at level 1 gives an empty
// list.
register('member@previewResetEquip', ({ account, args }) => ({
  reward: showRewards(account, levelRefund([pieceOf(account, args.int('id'))])),
}));

register('member@resetEquip', ({ account, args }) => {
  const piece = pieceOf(account, args.int('id'));
  demand(piece.lv > 1, '1级装备无需重置');
  // The refund is counted from lv, so it has to be given before lv goes back to 1. Stars and
  // breaks stay.
  const reward = give(account, levelRefund([piece]));
  piece.lv = 1;
  return { reward };
});
