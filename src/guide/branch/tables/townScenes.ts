import { GameConst } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { COACH, execMask, masked, on, type StepPart, send, vec } from '../../engine/stepParts';
import { backToTown, closeWindows, dispatch, say, step, wait } from '../steps';

const MOMENT = 0.05;
const MIDDLE = vec(0, 50);

const play = (scene: string, seconds = 1, ...parts: StepPart[]) =>
  dispatch('执行主城脚本', Events.Event_Guide_City_Script, scene, seconds, send, ...parts);

/** A guide that is nothing but a scene of the town. */
const sceneGuide = (scene: string, endEvent: string) => ({
  steps: [backToTown(send), play(scene), wait('场景结束', MOMENT, on(endEvent), send)],
});

export const BranchFHLX = sceneGuide('fhlx', Events.Event_Guide_Trigger_FHLX_finish);
export const BranchGotoBrazil = sceneGuide('gotoBrazil', Events.Event_Guide_Trigger_GotoBrazil_finish);
export const BranchGotoBrazilShip = sceneGuide('gotoBrazilShip', Events.Event_Guide_Trigger_GotoBrazilShip_finish);

export const BranchXianshi = {
  steps: [
    backToTown(send),
    play('xianshi', 0.3, masked),
    wait('等待场景结束', MOMENT, on(Events.Event_Guide_Trigger_OutCoffee), execMask),
  ],
};

export const BranchChinatown = {
  steps: [
    backToTown(send),
    play('chinatown'),
    say('text00021', COACH, MIDDLE, on(Events.Event_Guide_Trigger_Chinatown_finish)),
    wait('唐人街结束', MOMENT, send),
  ],
};

export const BranchBarbecueFinish = {
  steps: [backToTown(send), say('text00015', COACH, MIDDLE, send), wait('烤肉摊结束', MOMENT, send)],
};

export const BranchBrazilTraining = {
  steps: [
    backToTown(send),
    closeWindows(send, masked),
    say('text00020', COACH, MIDDLE, send, masked),
    wait('实战训练结束', MOMENT, send),
  ],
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
    wait('售票处结束', MOMENT, send),
  ],
};
