/*
 * Starts step scripts on the town and hands the other scene actions to its citySpecial. The
 * optional calls make those actions do nothing while the town has no citySpecial.
 */
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction } from '../../model/guideEvents';
import { mainGuide } from '../../model/guides';
import { townSlots } from '../townSlots';
import type { Commands } from './Command';

const HAND_SECONDS = 2;

/** Scenes that the tutorials bring with them. */
export const scriptCommands: Commands = {
  // A step without a script leaves stepGuide undefined, which also drops the script of an earlier
  // step. The new script is stored before init, so that code run by init already finds it on the
  // town.
  [GameConst.Guide_Func_Execute_StepGuide](town, { step }) {
    const Script = townSlots.scripts?.steps[step];
    mainGuide.stopCheckInBug();
    town.stepGuide = Script && new Script();
    town.stepGuide?.init(town);
  },
  [GameConst.MainView_Func_Special]: ({ citySpecial }, command) => citySpecial?.play(command),
  [GameConst.MainView_Func_Execute_Door]: ({ citySpecial }, { name }) => citySpecial?.fixDoor(name),
  [GameConst.MainView_Func_fix_fanShop]: ({ citySpecial }) => citySpecial?.fixFanShop(),
  [GameConst.MainView_Func_changeSpine]: ({ citySpecial }) => citySpecial?.changeUserSpine(),
  [GameConst.MainView_Func_PlaySpeaker_Dialog]: ({ citySpecial }) => citySpecial?.speakerDialog(),
  [GameConst.MainView_Func_BattleUp_Show]: ({ citySpecial }, { member }) => citySpecial?.popBattle(null, member),
  [GameConst.MainView_Func_GetRole_sevtan_nubrik]: ({ citySpecial }) => citySpecial?.getRole1(),
  [GameConst.MainView_Func_GetRole_pirwalt_folmet]: ({ citySpecial }) => citySpecial?.getRole2(),
  // The finish is reported after the delay even if there was no citySpecial to show the hand.
  [GameConst.MainView_Func_ShowHand](town) {
    town.citySpecial?.showHand();
    town.delay(() => finishGuideAction(GameConst.MainView_Func_ShowHand_Finish), HAND_SECONDS);
  },
};
