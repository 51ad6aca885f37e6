import type { EquipRecord } from '../../../src/model/records/squad/EquipRecord';
import { BEST_QUALITY, CERTAIN, equipForge, fitsPosition, MOST_DECOMPOSED } from '../../../src/names/equip';
import { FuncId } from '../../../src/names/FuncId';
import type { Manager } from '../Manager';
import { rosterOf, startersIn } from './squad';

export const piecesOf = (manager: Manager): EquipRecord[] =>
  manager.ask('equip@getList', { type: -1, flag: equipForge.decompose }).playerEquipList;

/** Starters take what is of a better quality than what they wear. The rest is taken apart, and gives its levels back. */
export function equip(manager: Manager): void {
  if (!manager.isOpen(FuncId.Equip)) return;
  const starters = startersIn(rosterOf(manager));
  const pieces = piecesOf(manager).sort((a, b) => b.quality - a.quality);
  const isOnPitch = ({ pmId }: EquipRecord) => starters.some(({ playerMemberId }) => playerMemberId === pmId);
  for (const piece of pieces) {
    if (isOnPitch(piece)) continue;
    const wornBy = (pmId: number) => pieces.find(other => other.pmId === pmId && other.type === piece.type);
    const taker = starters.find(
      ({ playerMemberId, memberType }) =>
        fitsPosition(piece.memberType, memberType) && (wornBy(playerMemberId)?.quality ?? 0) < piece.quality,
    );
    if (!taker || !manager.attempt('equip@takeEquip', { pmId: taker.playerMemberId, id: piece.id })) continue;
    Object.assign(wornBy(taker.playerMemberId) ?? {}, { pmId: 0 });
    piece.pmId = taker.playerMemberId;
  }
  const spare = pieces.filter(piece => !isOnPitch(piece) && piece.quality < BEST_QUALITY).slice(0, MOST_DECOMPOSED);
  if (spare.length > 0) manager.ask('equip@decompose', { ids: spare.map(({ id }) => id).join() });
}

/** Only with enough of the item to be sure. */
function breakPiece(manager: Manager, { id }: EquipRecord): void {
  const [{ prob = 1, currNum }] = manager.ask('equip@getEquipBreakCostList', { id }).itemInfo;
  const needed = Math.ceil(CERTAIN / prob);
  if (currNum >= needed)
    manager.ask('equip@break', { id, consumeIds: Array.from({ length: needed }, (_, n) => -1 - n).join() });
}

/** The best pieces get the number that their wearer has. */
function renumber(manager: Manager, { id: peId, pmId }: EquipRecord): void {
  const skillId = rosterOf(manager).find(({ playerMemberId }) => playerMemberId === pmId)?.numberSkill;
  if (skillId) manager.attempt('equip@changeEquipNumber', { peId, skillId });
}

export function forge(manager: Manager): void {
  if (!manager.isOpen(FuncId.EquipForge)) return;
  const worn = piecesOf(manager).filter(({ pmId }) => pmId);
  const lowestFirst = [...worn].sort((a, b) => a.lv - b.lv).filter(({ canUpLv }) => canUpLv);
  for (const pmId of new Set(lowestFirst.map(piece => piece.pmId)))
    if (!manager.attempt('equip@oneKeyUpLv', { pmId })) break;
  for (const { id } of worn.filter(({ canUpStar }) => canUpStar).sort((a, b) => a.star - b.star))
    if (!manager.attempt('equip@upStar', { id })) break;
  for (const quality of new Set(worn.map(piece => piece.quality))) {
    const due = worn.find(piece => piece.quality === quality && piece.canBreak);
    if (due) breakPiece(manager, due);
  }
  const unnumbered = worn.find(({ quality, numState }) => quality === BEST_QUALITY && !numState);
  if (unnumbered) renumber(manager, unnumbered);
}
