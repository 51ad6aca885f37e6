import { GameConst } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { COACH, masked, on, type StepPart, send } from '../../engine/stepParts';
import { backToTown, closeWindows, coachSays, dispatch, end, endWith, step } from '../steps';

const play = (scene: string, seconds = 1, ...parts: StepPart[]) =>
  dispatch('执行主城脚本', Events.Event_Guide_City_Script, scene, seconds, send, ...parts);

/** A guide that is nothing but a scene of the town. */
const sceneGuide = (scene: string, endEvent: string) => ({
  steps: [backToTown(send), play(scene), end(on(endEvent), send)],
});

export const BranchFHLX = sceneGuide('fhlx', Events.Event_Guide_Trigger_FHLX_finish);
export const BranchGotoBrazil = sceneGuide('gotoBrazil', Events.Event_Guide_Trigger_GotoBrazil_finish);
export const BranchGotoBrazilShip = sceneGuide('gotoBrazilShip', Events.Event_Guide_Trigger_GotoBrazilShip_finish);

export const BranchXianshi = {
  steps: [backToTown(send), play('xianshi', 0.3, masked), endWith(Events.Event_Guide_Trigger_OutCoffee)],
};

export const BranchChinatown = {
  steps: [
    backToTown(send),
    play('chinatown'),
    coachSays('text00021', 50, on(Events.Event_Guide_Trigger_Chinatown_finish)),
    end(send),
  ],
};

export const BranchBarbecueFinish = {
  steps: [backToTown(send), coachSays('text00015', 50, send), end(send)],
};

export const BranchBrazilTraining = {
  steps: [backToTown(send), closeWindows(send, masked), coachSays('text00020', 50, send, masked), end(send)],
};

/** No guide of the list has it. */
export const BranchTicketFinish = {
  steps: [
    backToTown(send),
    step(
      '教练对话',
      GameConst.Guide_Func_MainView_Dialog,
      {
        action: GameConst.MainView_Func_NpcDialog,
        anim: 'jianxiao_idle',
        loop: true,
        npc: COACH,
        content: 'text00089',
      },
      masked,
    ),
    end(send),
  ],
};
