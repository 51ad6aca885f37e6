/*
 * Maps tutorial actions to the camera, the joystick, triggers, buildings and the sign at the
 * battle entrance. Handlers take the part of the town that they need and call it directly. Where a
 * tutorial waits for the result, a callback made by answer is passed along, and the called part
 * decides when it runs.
 */
import { GameConst } from '../../model/const/GameConst';
import { StructureType } from '../../names/town';
import { answer, type Commands } from './Command';

const signIsShown = answer(GameConst.MainView_Func_enterBattleShow_Finish);

/** The camera, the joystick and the things in the street. */
export const streetCommands: Commands = {
  // A target takes precedence over backUser. With neither, the camera is left alone and the
  // callback is not handed on.
  [GameConst.MainView_Func_Camera_Move]({ cityCamera }, { target, back, backUser }) {
    const arrived = answer(GameConst.MainView_Func_Camera_Move_Finish);
    if (target) cityCamera.focus(target, !!back, arrived);
    else if (backUser) cityCamera.backUser(arrived);
  },
  [GameConst.MainView_Func_StopJoystick]: ({ joystick }) => joystick.stop(),
  [GameConst.MainView_Func_ResumeJoystick]: ({ joystick }) => joystick.resume(),

  // The command serves twice: its prefab says what to add, and the whole of it goes along as the
  // data.
  [GameConst.MainView_Func_CreateTrigger]: ({ cityOther }, command) =>
    cityOther.add(command.prefab, command, answer(GameConst.MainView_CreateTrigger_Finish)),
  [GameConst.MainView_Func_RemoveTrigger]: ({ cityOther }, { prefab }) => cityOther.remove(prefab),
  [GameConst.MainView_Func_Building_OpenCollider]: ({ cityBuilding }, { name }) =>
    cityBuilding.getBuilding(name)?.openCollider(),
  [GameConst.MainView_Func_PlaySpeaker]: ({ cityBuildingStructure }) =>
    cityBuildingStructure.getBuilding(StructureType.fanShop)?.fanShopView?.playSpeaker(),
  [GameConst.Guide_Func_HideChaoCaiProgress]: ({ cityUI }) => cityUI.chaocaiProgress?.hide(),
  [GameConst.MainView_Func_Finish_GeCao]: ({ cityInterActive }) => cityInterActive.grassView?.closeProgress(),

  // The sign may have to be created first. The callback then reads enterbattle anew, because the
  // field was still empty when the command came.
  [GameConst.MainView_Func_CityBattle_ShowFont]({ cityInterActive: things }) {
    if (things.enterbattle) things.enterbattle.showFont();
    else things.showEnterBattle(() => things.enterbattle?.showFont());
  },
  [GameConst.MainView_Func_enterBattleShow]: ({ cityInterActive }) => cityInterActive.showEnterBattle(signIsShown),
  // Unlike the entry above, it leaves a sign that is already there untouched, and passes the
  // callback on only when it creates one.
  [GameConst.MainView_Func_enterBattleShowCheck]({ cityInterActive }) {
    if (!cityInterActive.enterbattle) cityInterActive.showEnterBattle(signIsShown);
  },
};
