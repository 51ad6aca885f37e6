import { Events } from '../../../names/Events';
import { execMask, masked, on, type StepPart, send } from '../../engine/stepParts';
import { DIALOG, HUD, LEAGUE, NAV, UI, WINDOW } from '../../paths';
import { backToTown, coachSays, dispatch, end, endWith, explain, late, MIDDLE, press, say, userSays } from '../steps';

const pressPlaza = () => press('点击足协', `${NAV}/btn_union`, masked);
const plazaScript = (name: string, seconds: number, ...parts: StepPart[]) =>
  dispatch('执行足协脚本', Events.Event_Guide_Union_Script, name, seconds, send, masked, ...parts);
const sceneScript = (name: string) => dispatch('执行场景脚本', Events.Event_Guide_Scene_Script, name, 3, send, masked);

/** From wherever the player is to the plaza, and there to the door of a house. */
const walkTo = (script: string, arrival: string) => ({
  steps: [
    backToTown({ actionArg: { exclude: 'Union', jump: 2 } }, send, masked),
    pressPlaza(),
    plazaScript(script, 3, on(Events.Event_Guide_Trigger_EnterUnion)),
    endWith(arrival),
  ],
});

export const BranchUnionStep1 = {
  steps: [
    coachSays('text00090', 0, on(Events.Event_Guide_Trigger_EndLeagueUpgrade, 2), send, execMask),
    coachSays('text00091', 0, masked),
    press('点击返回', `${LEAGUE}/top/btn_back`, masked),
    pressPlaza(),
  ],
};

export const BranchUnionStep2 = { steps: [plazaScript('enter', 2), endWith(Events.Event_Guide_Trigger_OutCoffee)] };

export const BranchUnionStep3 = {
  steps: [
    press('点击花车', `${HUD}/right_bot/btn_huache`, send, masked),
    coachSays('text00092', -100, on(Events.Event_Guide_Trigger_EnterHuache), masked),
    coachSays('text00093', -100, masked),
    coachSays('text00094', -100, masked),
    press('派出花车', `${DIALOG}/prefab_huache/window/tableview/view/content/type4/btn_send`, send, masked),
    endWith(Events.Event_Guide_Trigger_OutCoffee),
  ],
};

export const BranchCoffeeStep1 = walkTo('coffee', Events.Event_Guide_Trigger_OutCoffee);

export const BranchCoffeeStep2 = {
  steps: [
    sceneScript('coffee'),
    userSays('text00035', -284, on(Events.Event_Guide_Trigger_EnterCoffeeOrder), execMask),
    press('点击点单', `${DIALOG}/prefab_menu/window/btnPick`, masked),
    userSays('text00036', -284, on(Events.Event_Guide_Trigger_EnterCoffeeInvite), masked),
    press(
      '点击邀请',
      `${DIALOG}/prefab_coffeeInvite/window/union/tableview/view/content/prefab_lineNode/btnInvite`,
      send,
      masked,
    ),
    endWith(Events.Event_Guide_Trigger_OutCoffee),
  ],
};

export const BranchLLSStep1 = walkTo('lls', Events.Event_Guide_Trigger_FinishLLS1);

export const BranchLLSStep2 = {
  steps: [
    sceneScript('lls'),
    press('点击献花', `${UI}/prefab_laolunsi/btn_flower`, on(Events.Event_Guide_Trigger_StepPraise), masked),
    endWith(Events.Event_Guide_Trigger_FinishLLS2),
  ],
};

const CLUB_BUTTON = late(0.1, `${HUD}/left_bot/btn_club`);
const CLUB_MENU = `${WINDOW}/prefab_club/botBg/content1`;

export const BranchUnionTeam = {
  steps: [
    backToTown({ actionArg: { exclude: 'Union' } }, send),
    explain(CLUB_BUTTON, 'text00095', -150, masked),
    explain(CLUB_BUTTON, 'text00096', -150, masked),
    press('点击联队', CLUB_BUTTON, masked),
    coachSays('text00098', 0, on(Events.Event_Guide_Trigger_EnterUnionTeamArena), masked),
    endWith(Events.Event_Guide_Trigger_CloseUnionTeamArena),
  ],
};

export const BranchUnionTeamEnter = {
  steps: [
    coachSays('text00099', 0, send, masked),
    explain(CLUB_MENU, 'text00100', -150, masked),
    press('点击租借', `${CLUB_MENU}/btnMember`, send, masked),
    coachSays('text00101', 0, on(Events.Event_Guide_Trigger_EnterRent), masked),
    say('text00102', '', MIDDLE, masked),
    end(on(Events.Event_Guide_Trigger_CloseUnionTeam)),
  ],
};
