import { GameConst as G } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { execMask, masked, on, type StepPart, send, vec } from '../../engine/stepParts';
import { CARD, DIALOG, EDITOR, LEVEL_UP, SQUAD, WINDOW } from '../../paths';
import {
  BROUGHT,
  backToTown,
  coachSays,
  dispatch,
  end,
  endsOn,
  inCard,
  inEditor,
  inSquad,
  late,
  MIDDLE,
  point,
  press,
  pressFirstPlayer,
  pressTown,
  step,
  urge,
  wait,
} from '../steps';

const levelUp = (...parts: StepPart[]) => press('点击升级', LEVEL_UP, inCard, masked, ...parts);

/** The best player of a line gains two levels. */
const upgradeLine = (line: number) => ({
  steps: [
    press('点击位置', `${SQUAD}/ToggleGroup/Toggle${6 - line}`, inSquad, send),
    dispatch('切换位置', Events.Event_RoleView_Func, `ChangeTagLine${line}`, 0, send, masked),
    press('选择球员', BROUGHT, on(Events.Event_Guide_Trigger_RoleUpdateBestRole), masked),
    levelUp(),
    press('再次升级', late(1, LEVEL_UP), masked),
  ],
});

export const BranchUpgradeRoleLine1 = upgradeLine(1);
export const BranchUpgradeRoleLine2 = upgradeLine(2);
export const BranchUpgradeRoleLine3 = upgradeLine(3);

/** No guide of the list has it. */
export const BranchUpgradeRole = {
  steps: [
    ...upgradeLine(4).steps,
    press('点击关闭', `${CARD}/btn_close`),
    press('点击布阵', `${SQUAD}/btnGroup/btn_formation`),
    coachSays('text00104', 0, inEditor, masked),
    press('点击一键上阵', `${EDITOR}/bot/btn_AllOn`),
    wait('等待战力提升', 3, masked),
    press('点击返回', `${EDITOR}/top/btn_back`),
    pressTown(),
  ],
};

export const BranchLvUpPlayer = {
  steps: [
    backToTown(send),
    coachSays('text00056', 50, send, masked),
    press('点击球队', { ui: G.Guide_UI_TopNav_Role, lightSize: vec(10, 10, 1) }, send, masked),
    pressFirstPlayer(on(Events.Event_Guide_Trigger_RoleShowRole), send, masked),
    levelUp(send),
    end(send),
  ],
};

const FIRST_SOURCE = 'window/taskGroup/view/content/line1';

export const BranchExpDontEnough = {
  steps: [
    urge(
      { ui: `${DIALOG}/prefab_itemDetail/${FIRST_SOURCE}/btn_goto`, head: 'user', delay: 0.3 },
      'text00045',
      -300,
      send,
      masked,
    ),
    point(
      '点击打开',
      `${WINDOW}/prefab_chest/bg/btn_open`,
      on(Events.Event_Guide_Trigger_EnterChest),
      endsOn(Events.Event_Guide_Trigger_CloseChest),
    ),
  ],
};

export const BranchSwap = {
  steps: [
    coachSays('text00081', -200, on(Events.Event_Guide_Trigger_EnterItemBreakDetail), send, execMask),
    step(
      '扫荡',
      G.Guide_Func_Hand,
      { ui: `${DIALOG}/prefab_itemBreakDetail/${FIRST_SOURCE}/handPos`, pos: MIDDLE, scale: vec(-1, 1) },
      endsOn(Events.Event_Guide_Trigger_CloseBreakDetail),
    ),
  ],
};
