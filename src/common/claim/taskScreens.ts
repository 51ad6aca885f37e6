import { currentTab } from '../../model/pushes/whereabouts';
import type { MainTaskRecord } from '../../model/records/TaskRecord';
import { GameModule } from '../../names/GameModule';
import { TopNavModule } from '../../names/screens/TopNavModule';
import { EQUIP_DRAW_TAB } from '../../names/squad/equip';
import { UI } from '../../names/UI';
import { GotoUtil } from '../goto/GotoUtil';
import { panel, view } from '../goto/openers';
import { closeDialogs, inTurn, markTab, type Step, toTown } from '../goto/steps';

const campaign = inTurn(view('prefab_mission', GameModule.Mission), markTab(TopNavModule.Fuben));

/** A main task opens these without asking whether their functions are open. */
const screens = new Map<string, Step>([
  ['Role', inTurn(panel('prefab_role', GameModule.Role), markTab(TopNavModule.Qiuyuan))],
  ['Army', jump => currentTab() === TopNavModule.Fuben || campaign(jump)],
  ['Match', inTurn(panel(UI.match, GameModule.Match), markTab(TopNavModule.Liansai, false))],
  ['Market', view('prefab_marketView', GameModule.Market)],
  ['Drop', panel('prefab_drop', GameModule.Drop)],
  ['Vip', inTurn(toTown, panel('prefab_Vip', GameModule.Vip))],
  ['EquipDrop', inTurn(closeDialogs, panel('equipShop/equipShopMain', GameModule.Equip, EQUIP_DRAW_TAB))],
]);

/** Opens the screen on which a main task is done. */
export function openTaskScreen(task: MainTaskRecord): void {
  const open = screens.get(task.gotoStr ?? '');
  if (open) open({ args: [] });
  else GotoUtil.Instance.simGoTo(task);
}
