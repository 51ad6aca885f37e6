import { gcore } from '../../core/gcore';
import { popMgr } from '../../core/view/popup/popMgr';
import type { ArgsOf } from '../../core/view/Views';
import { GameModule } from '../../names/GameModule';
import { popType, popWeight } from '../../names/screens/popups';
import type { StructureEffect } from '../records/StructureRecord';
import type { User } from '../User';

/** Queues the window for a rise of strength: of the team or of one football player. */
export function queuePowerRise(oldPower: number, gain: number): void {
  const open = (old: number, sum: number) =>
    gcore.uiMgr.openUI('prefab_teamBattleUp_popWindow', GameModule.Common, null, old, sum);
  popMgr.Instance.addPopup(popType.upBattle, popWeight.upBattle, open, [oldPower, gain]);
}

/** Its window shows the levels as they are when it opens: further ones may have come. */
export function queueLevelUp(user: User, oldLevel: number, newLevel: number): void {
  popMgr.Instance.addPopup(popType.upPlayerLv, popWeight.upPlayerLv, () => {
    const { oldLv, newLv } = user.lvUpdateInfo ?? { oldLv: oldLevel, newLv: newLevel };
    return gcore.uiMgr.openUI('prefab_teamLevelUp_popWindow', GameModule.Common, null, oldLv, newLv);
  });
}

export function queueVipLevelUp(oldLevel: number, newLevel: number): void {
  popMgr.Instance.addPopup(popType.VipLevel, popWeight.vipLevel, () =>
    gcore.uiMgr.openUI('prefab_vipLevelUp_popWindow', GameModule.Common, null, oldLevel, newLevel),
  );
}

export function queueAppointLevelUp(rise: ArgsOf<'appoint', 'prefab_appointUpLv'>[0]): void {
  popMgr.Instance.addPopup(popType.appointUpLv, popWeight.appointUpLv, () =>
    gcore.uiMgr.openUI('prefab_appointUpLv', GameModule.Appoint, null, rise),
  );
}

export function queueStructureLevelUp(effect: StructureEffect): void {
  popMgr.Instance.addPopup(popType.StructureUpLv, popWeight.structureUpLV, () =>
    gcore.uiMgr.openUI('city/mid/structure/dialog/prefab_structureUpLv', GameModule.Main, null, effect),
  );
}
