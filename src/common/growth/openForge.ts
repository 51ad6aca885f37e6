import { gcore } from '../../core/gcore';
import type { equipForge } from '../../names/equip';
import { GameModule } from '../../names/GameModule';

/** Leaves all dialogs for a tab of the forge, where the piece of this id is chosen. */
export function openForge(tab: equipForge, id?: number): void {
  gcore.uiMgr.closeAllDialog();
  void gcore.uiMgr.openPanel('equipShop/equipShopMain', GameModule.Equip, tab, id);
}
