/*
 * Hands equipment to the starters, takes apart what is left over, and improves what is worn. A
 * piece belongs to the player whose playerMemberId equals its pmId, and a pmId of 0 means nobody.
 * While equip runs it keeps its local list in step with each exchange, because later choices and
 * the final dismantling are read from that list. The forge fetches the pieces again and works on
 * the worn ones.
 */
import type { EquipRecord } from '../../../src/model/records/squad/EquipRecord';
import { FuncId } from '../../../src/names/FuncId';
import { BEST_QUALITY, CERTAIN, equipForge, fitsPosition, MOST_DECOMPOSED } from '../../../src/names/squad/equip';
import type { Manager } from '../Manager';
import { rosterOf, startersIn } from './squad';

export const piecesOf = (manager: Manager): EquipRecord[] =>
  manager.ask('equip@getList', { type: -1, flag: equipForge.decompose }).playerEquipList;

/**
 * Starters take what is of a better quality than what they wear, those with a number first: the best pieces also from those
 * without. The rest is taken apart, and gives its levels back.
 */
export function equip(manager: Manager): void {
  if (!manager.isOpen(FuncId.Equip)) return;
  const starters = startersIn(rosterOf(manager)).sort((a, b) => b.numberSkill - a.numberSkill);
  const pieces = piecesOf(manager).sort((a, b) => b.quality - a.quality);
  const numbered = starters.filter(({ numberSkill }) => numberSkill);
  const isWornBy = (players: typeof starters, { pmId }: EquipRecord) =>
    players.some(({ playerMemberId }) => playerMemberId === pmId);
  // A piece worn by someone outside the starters counts as free, so it can be handed on or taken
  // apart.
  const isOnPitch = (piece: EquipRecord) => isWornBy(starters, piece);
  // A free piece may go to any starter. A worn one moves only if it is of the best quality and its
  // wearer has no number, and then only to a starter with one; otherwise nobody may take it.
  const takersOf = (piece: EquipRecord) => {
    if (!isOnPitch(piece)) return starters;
    return piece.quality === BEST_QUALITY && !isWornBy(numbered, piece) ? numbered : [];
  };
  // Going from best to worst, with a strictly lower quality needed to give way, a starter is not
  // handed a piece equal to his own: quality 3 replaces 2 or an empty place, but not another 3.
  for (const piece of pieces) {
    const wornBy = (pmId: number) => pieces.find(other => other.pmId === pmId && other.type === piece.type);
    const taker = takersOf(piece).find(
      ({ playerMemberId, memberType }) =>
        fitsPosition(piece.memberType, memberType) && (wornBy(playerMemberId)?.quality ?? 0) < piece.quality,
    );
    if (!taker || !manager.attempt('equip@takeEquip', { pmId: taker.playerMemberId, id: piece.id })) continue;
    // The old piece has to be released first. Were the new one marked before this, wornBy would
    // find it instead, as the better piece stands earlier in the list, and would set it free
    // again. The empty object serves a taker who wore nothing of this type.
    Object.assign(wornBy(taker.playerMemberId) ?? {}, { pmId: 0 });
    piece.pmId = taker.playerMemberId;
  }
  const spare = pieces.filter(piece => !isOnPitch(piece) && piece.quality < BEST_QUALITY).slice(0, MOST_DECOMPOSED);
  if (spare.length > 0) manager.ask('equip@decompose', { ids: spare.map(({ id }) => id).join() });
}

/** With as much of the item as makes it sure, or with what he has: a failure leaves luck. */
function breakPiece(manager: Manager, { id }: EquipRecord): void {
  const [{ prob = 1, currNum }] = manager.ask('equip@getEquipBreakCostList', { id }).itemInfo;
  // Items are named by negative numbers counted down from -1. If CERTAIN is four times prob, four
  // are wanted, -1 to -4; with only two in stock, -1 and -2 go in. With none, no request is sent.
  const items = Array.from({ length: Math.min(currNum, Math.ceil(CERTAIN / prob)) }, (_, n) => -1 - n);
  if (items.length > 0) manager.ask('equip@break', { id, consumeIds: items.join() });
}

/** The best pieces get the number that their wearer has. */
function renumber(manager: Manager, worn: EquipRecord[]): void {
  const unnumbered = worn.filter(({ quality, numState }) => quality === BEST_QUALITY && !numState);
  if (unnumbered.length === 0) return;
  for (const { playerMemberId, numberSkill: skillId } of rosterOf(manager)) {
    // One piece a player at most gets its number in a call, and the first refusal ends the round
    // for everybody.
    const piece = unnumbered.find(({ pmId }) => pmId === playerMemberId);
    if (piece && skillId && !manager.attempt('equip@changeEquipNumber', { peId: piece.id, skillId })) return;
  }
}

export function forge(manager: Manager): void {
  if (!manager.isOpen(FuncId.EquipForge)) return;
  const worn = piecesOf(manager).filter(({ pmId }) => pmId);
  const lowestFirst = [...worn].sort((a, b) => a.lv - b.lv).filter(({ canUpLv }) => canUpLv);
  // A set keeps the order of first entry, so players come by their lowest piece that can rise:
  // levels 2 for A, 3 for B and 5 for A give A, then B, each asked once.
  for (const pmId of new Set(lowestFirst.map(piece => piece.pmId)))
    if (!manager.attempt('equip@oneKeyUpLv', { pmId })) break;
  for (const { id } of worn.filter(({ canUpStar }) => canUpStar).sort((a, b) => a.star - b.star))
    if (!manager.attempt('equip@upStar', { id })) break;
  // Breaks at most one piece of each quality in a call.
  for (const quality of new Set(worn.map(piece => piece.quality))) {
    const due = worn.find(piece => piece.quality === quality && piece.canBreak);
    if (due) breakPiece(manager, due);
  }
  renumber(manager, worn);
}
