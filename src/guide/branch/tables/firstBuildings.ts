import { GameConst } from '../../../model/const/GameConst';
import { User } from '../../../model/User';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { COACH, execMask, masked, on, send } from '../../engine/stepParts';
import { HUD, LEAGUE_CLAIM, shopPaths } from '../../paths';
import { afterRewards, backToTown, closeWindows, dispatch, endWith, MIDDLE, press, say } from '../steps';

const LEAGUE_BUTTON = `${HUD}/right_top/btn_list/btn_leagueopen`;

/** The town must be seen: under a panel its scene would stand still behind its mask. */
const townStep = (step: number) =>
  dispatch(
    '执行主城脚本',
    Events.Event_MainView_Func,
    { action: GameConst.Guide_Func_Execute_StepGuide, step },
    1,
    send,
    masked,
  );

const claimAndSay = (head: string) => [
  press('点击领取', LEAGUE_CLAIM, on(Events.Event_Guide_Trigger_EnterLeagueOpen), masked),
  say('text00055', head, MIDDLE, afterRewards, execMask),
];

export const BranchKantai = {
  steps: [backToTown(send), press('点击二阶段活动', LEAGUE_BUTTON, masked), ...claimAndSay('user')],
};

export const BranchKantaiGuidetype1 = {
  steps: [
    backToTown(),
    townStep(101),
    press('点击二阶段活动', LEAGUE_BUTTON, on(Events.Event_Guide_Trigger_MainviewBuildFinish), send),
    ...claimAndSay(COACH),
  ],
};

export const BranchHefanGuidetype1 = {
  steps: [backToTown(send, execMask), townStep(102), endWith(Events.Event_Guide_Trigger_OutCoffee)],
};

/** Without the daily shop, the shop opens on its vehicles. */
const unlessOnlyTab = {
  check: {
    action: GameConst.Guide_Func_Action,
    arg: { action: () => User.Instance.isFuncOpen(FuncId.DailyShop), jump2Step: 'inShop' },
  },
};

export const BranchBuyCarGuidetype1 = {
  steps: [
    closeWindows(send, execMask),
    press('点击商店', { ui: shopPaths.entrance, retry: true }, masked),
    press('点击车辆商店', shopPaths.vehicleTab, on(Events.Event_Guide_Trigger_EnterShop), masked, unlessOnlyTab),
    say('text02219', COACH, MIDDLE, on(Events.Event_Guide_Trigger_EnterTransport), masked, { id: 'inShop' }),
    press('点击车辆', shopPaths.firstVehicle, masked),
    press('点击购买', shopPaths.buy, on(Events.Event_EnterShopCardDetail), masked),
    say('text01459', COACH, MIDDLE, masked),
    press('点击关闭', shopPaths.back, masked),
    say('text02226', COACH, MIDDLE, masked),
    dispatch('刷新任务栏', Events.Event_Update_Task, null, 0, masked),
  ],
};
