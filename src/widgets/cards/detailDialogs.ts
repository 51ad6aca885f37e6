/*
 * Opens the detail dialog that fits a record by passing a prefab and its arguments to the UI
 * manager. Items go through a table keyed by drop type, while members, equipment and coaches have
 * openers of their own that pass ids or a callback. Nothing is kept between calls.
 */
import { core } from '../../core/core';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { type MemberIdentity, memberIdOf } from '../../model/records/MemberIdentity';
import { DropTypes } from '../../names/DropTypes';
import { GameModule } from '../../names/GameModule';

const MEMBER_DIALOG = 'role/prefab_commonRoleDetail';
const EQUIPMENT_DIALOG = 'item/prefab_itemEquipDetail';

type Dialog = [prefab: string, args: (record: ItemRecord) => unknown[]];

const common: Dialog = ['item/prefab_itemDetail', record => [record]];
const dialogs: Readonly<Record<number, Dialog>> = {
  [DropTypes.Equip]: [EQUIPMENT_DIALOG, record => [record]],
  [DropTypes.casualBox]: ['item/prefab_itemCasualDetail', record => [() => {}, record, false]],
  [DropTypes.manualBox]: ['item/prefab_itemManualDetail', record => [undefined, record, 1]],
  [DropTypes.manualMixBox]: ['item/prefab_itemMixShowDetail', record => [undefined, record, 1]],
};

export function openItemDetail(record: ItemRecord): void {
  // A missing `dropType` is looked up as 0, and a kind without an entry gets the common dialog.
  const [prefab, args] = dialogs[record.dropType ?? 0] ?? common;
  core.uiMgr.openCommUI(prefab, null, ...args(record));
}

/** A player of the user's own, or one of the catalogue. */
export function openMemberDetail(record: MemberIdentity, isOwn = false): void {
  const id = memberIdOf(record);
  if (id !== undefined) core.uiMgr.openCommUI(MEMBER_DIALOG, null, 0, id, undefined, !isOwn);
}

export function openEquipmentDetail(record: ItemRecord): void {
  // `closeFunc` is read when the callback runs, not when the dialog opens, so one put on the
  // record in between still counts.
  core.uiMgr.openCommUI(EQUIPMENT_DIALOG, null, record, () => record.closeFunc?.());
}

/** A coach of the catalogue, or one who has stars already. */
export function openCoachDetail({ id, quality = 1 }: ItemRecord, star = 0): void {
  // Only an undefined id stops here; an id of 0 goes on.
  if (id === undefined) return;
  const coach = { coachId: id, quality, star };
  core.uiMgr.openUI('prefab_coachDetail', GameModule.CoachPlayer, null, id, undefined, coach);
}
