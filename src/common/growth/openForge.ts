import { gcore } from '../../core/gcore';
import { GameModule } from '../../names/GameModule';
import type { equipForge } from '../../names/squad/equip';

/** Leaves all dialogs for a tab of the forge, where the piece of this id is chosen. */
export function openForge(tab: equipForge, id?: number): void {
  gcore.uiMgr.closeAllDialog();
  void gcore.uiMgr.openPanel('equipShop/equipShopMain', GameModule.Equip, tab, id);
}
