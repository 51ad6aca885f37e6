import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { execMask, masked, on, send, startMask, vec } from '../../engine/stepParts';
import { DIALOG, EDITOR, HUB, LADDER, PANELS, SQUAD } from '../../paths';
import {
  afterThat,
  announce,
  BROUGHT,
  backToTown,
  coachSays,
  dispatch,
  explain,
  handsOn,
  inEditor,
  inHub,
  inSquad,
  late,
  look,
  press,
  pressHub,
  pressSquad,
  urge,
} from '../steps';

const MENU = `${EDITOR}/bot/menu`;
const FIRST_SEAT = `${DIALOG}/prefab_embattle_coachgroup/group/coach1`;

export const BranchCoach = {
  steps: [
    backToTown(send),
    dispatch('执行主城脚本', Events.Event_Guide_City_Script, 'coach', 0, send),
    announce(FuncId.CoachGroup, on(Events.Event_Guide_Trigger_Coach_1)),
    pressSquad(masked),
    urge(late(0.4, `${SQUAD}/ToggleGroup/Toggle7`), 'text00022', 0, inSquad, execMask),
    press('点击布阵', late(1, `${SQUAD}/btnGroup/btn_formation`), masked),
    press('点击教练组', late(1, `${MENU}/btn_coachGroup`), inEditor, masked),
    coachSays('text00023', -200, on(Events.Event_Guide_Trigger_EnterCoachGroup), masked),
    coachSays('text00024', -200, masked),
    press('点击加号', `${FIRST_SEAT}/btn_add`, masked),
    press(
      '点击教练',
      `${DIALOG}/prefab_embattle_coach_change/table_view/view/content/0`,
      on(Events.Event_Guide_Trigger_EnterCoachGroup_change),
      masked,
    ),
    explain(`${FIRST_SEAT}/skills`, 'text00025', 0, masked),
    dispatch('关闭教练组', Events.Event_Guide_coachGroup_close, null, 0, masked),
    press('点击保存', `${MENU}/btn_save`, masked),
    coachSays('text00026', 0, masked),
    pressHub(),
    press('点击足协排位', `${HUB}/page1/btnRank`, inHub, masked),
    coachSays('text00027', 0, inHub, masked),
    press('点击排位阵容', `${LADDER}/match/btnFormat`, masked),
    explain(`${EDITOR}/bot/changeHalf`, 'text00028', 200, inEditor, masked),
    urge(`${EDITOR}/bot/changeHalf`, 'text00029', 0, masked),
    press('点击自动', `${MENU}/btn_auto`, masked),
    coachSays('text00030', 0, masked),
    dispatch('关闭自动选择', Events.Event_Guide_embattleAuto_close, null, 0, masked),
    press('再次保存', `${MENU}/btn_save`, masked),
    explain(`${LADDER}/match/btnMatch`, 'text00032', 200, masked),
  ],
};

export const BranchCoachAddSelect = {
  steps: [
    look('高亮最佳选项', BROUGHT, on(Events.Event_Guide_Trigger_CoachAddSelect_Best), send, masked),
    coachSays('text00033', 50, send, masked),
    coachSays('text00034', 50, send, masked),
  ],
};

const FORMATIONS = `${DIALOG}/prefab_coachFormat/window`;

export const BranchZhenxing = {
  steps: [
    backToTown(send),
    handsOn(announce(FuncId.FormationGroup, send, masked)),
    pressSquad(afterThat, startMask),
    press('点击阵型', `${SQUAD}/btnGroup/btn_coach`, inSquad, startMask),
    coachSays('text00108', 0, on(Events.Event_Guide_Trigger_EnterFormationGroup), masked),
    press('点击4-2-2-2', `${FORMATIONS}/top/formatGroup/view/content/4-2-2-2`, startMask),
    explain(`${FORMATIONS}/bot`, 'text00109', 130, send, masked),
  ],
};

export const BranchHuanzhen = {
  steps: [
    coachSays('text00052', 0, send, masked),
    press('点击换阵', `${MENU}/btn_formation`, masked),
    press(
      '选择阵型',
      { ui: `${EDITOR}/prefab_embattle_changeFormation/itemList/view/content/1/btn_formation`, dontShowHand: true },
      on(Events.Event_Guide_Trigger_ChangeFormationUpdateNode, 1),
    ),
  ],
};

const SUBSTITUTE = `${PANELS}/prefab_battle_zhanshu/mid/middlerest/btn_changerole`;

export const BranchBattleHalf = {
  steps: [
    explain(SUBSTITUTE, 'text00016', -150, send, masked),
    press('点击换人', SUBSTITUTE, masked),
    explain(
      { useArgUI: true, head: '' },
      'text00017',
      -150,
      on(Events.Event_Guide_Trigger_EmbattleUpdateLine4),
      masked,
    ),
    explain(
      { ui: `${PANELS}/prefab_embattle/bot/user_info/label_change_times`, lightSize: vec(185, 90) },
      'text00018',
      -150,
      masked,
    ),
    explain(`${PANELS}/prefab_embattle/bot/menu/btn_formation`, 'text00019', -150, masked),
  ],
};

export const BranchPlayerState = {
  steps: [
    look('高亮状态图标', BROUGHT, on(Events.Event_Guide_Trigger_PlayerState_Good), send, masked),
    coachSays('text00069', 50, send, masked),
    press('点击状态说明', `${EDITOR}/bot/status/btn_detail`, send, masked),
    coachSays('text00070', 50, send, masked),
    coachSays('text00071', 50, send, masked),
  ],
};
