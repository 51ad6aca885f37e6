import { GameConst as G } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { CAN_APPOINT } from '../../../names/guide/tutorial';
import { atOnce, masked, on, type StepPart, send, vec } from '../../engine/stepParts';
import { DIALOG, HUD } from '../../paths';
import { backToTown, endsOn, point, pointFromLeft, press, step } from '../steps';

const POSTS = `${DIALOG}/prefab_appoint/window`;
const CANDIDATES = `${DIALOG}/prefab_appointMember/window`;
const whileOpen = endsOn(Events.Event_Guide_Trigger_CloseAppoint);

const CLOSING_STEP = 'closing';
/** One button fills all posts. Whoever has this one then stands first, and a press would dismiss him. */
const unlessFilled: StepPart = { excuteCheck: { action: CAN_APPOINT, arg: { jump2Step: CLOSING_STEP } } };

export const BranchWeiren = {
  steps: [
    backToTown(send, masked),
    step('展开侧边栏', G.Guide_Func_TopArround, { action: G.TopArround_Func_ShowAllLeftBtns }, atOnce, masked),
    press('点击委任', `${HUD}/left_bot/elasticBtnGroup/btn_appoint`, send, masked),
    point(
      '点击空位',
      `${POSTS}/appoint/ItemList/view/content/jianshen/card1`,
      on(Events.Event_Guide_Trigger_EnterAppoint),
      whileOpen,
    ),
    step(
      '点击球员',
      G.Guide_Func_Hand,
      // Between the list's edge and the next card, which would both hide a part of the hand.
      { ui: `${CANDIDATES}/memberList/view/content/0`, pos: vec(40, 0), scale: vec(-1, 1), finishCurrStep: true },
      on(Events.Event_Guide_Trigger_EnterAppointMember),
      whileOpen,
      unlessFilled,
    ),
    pointFromLeft(
      '点击技能',
      `${CANDIDATES}/grids/grid1/skill`,
      on(Events.Event_Guide_Trigger_AppointMemberUpdate),
      whileOpen,
    ),
    pointFromLeft(
      '关闭技能',
      `${DIALOG}/prefab_appointSkill/window/bg/btn_close`,
      on(Events.Event_Guide_Trigger_EnterAppointSkill),
      whileOpen,
    ),
    pointFromLeft(
      '关闭球员列表',
      `${CANDIDATES}/btn_close`,
      on(Events.Event_Guide_Trigger_CloseAppointSkill),
      { id: CLOSING_STEP, trigger2: { event: Events.Event_Guide_Trigger_EnterAppointMember } },
      whileOpen,
    ),
    pointFromLeft('关闭委任', `${POSTS}/btn_close`, on(Events.Event_Guide_Trigger_CloseAppointMember), whileOpen),
  ],
};
