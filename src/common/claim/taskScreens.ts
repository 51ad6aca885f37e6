import { currentTab } from '../../model/pushes/whereabouts';
import type { MainTaskRecord } from '../../model/records/TaskRecord';
import { GameModule } from '../../names/GameModule';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { equipForge } from '../../names/squad/equip';
import { UI } from '../../names/UI';
import { GotoUtil } from '../goto/GotoUtil';
import { panel, view } from '../goto/openers';
import { closeDialogs, inTurn, type Step, toTown } from '../goto/steps';

/** A main task opens these without asking whether their functions are open. */
const screens = new Map<string, Step>([
  ['Role', panel('prefab_role', GameModule.Role)],
  ['Army', () => currentTab() === TopNavModule.Fuben || view('prefab_mission', GameModule.Mission)()],
  ['Match', panel(UI.match, GameModule.Match)],
  ['Market', view('prefab_marketView', GameModule.Market)],
  ['Drop', panel('prefab_drop', GameModule.Drop)],
  ['Vip', inTurn(toTown, panel('prefab_Vip', GameModule.Vip))],
  ['EquipDrop', inTurn(closeDialogs, panel('equipShop/equipShopMain', GameModule.Equip, equipForge.star))],
]);

/** Opens the screen on which a main task is done. */
export function openTaskScreen(task: MainTaskRecord): void {
  const open = screens.get(task.gotoStr ?? '');
  if (open) open({ args: [] });
  else GotoUtil.Instance.simGoTo(task);
}
