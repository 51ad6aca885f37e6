import { GameConst as G } from '../../../model/const/GameConst';
import { Events } from '../../../names/Events';
import { execMask, masked, on, type StepPart, send, startMask, withParts } from '../../engine/stepParts';
import { CAMPAIGN, SHOP } from '../../paths';
import {
  afterRewards,
  closeWindows,
  coachSays,
  dimmed,
  dispatch,
  end,
  late,
  look,
  MIDDLE,
  press,
  pressTown,
  say,
  step,
} from '../steps';

const HOST = 'mimei';
const inVip = on(G.Vip_Func_Enter);
const ifRewardWaits: StepPart = {
  excuteCheck: { action: G.Guide_Check_VIP, arg: { hasReward: true, jump2finish: true } },
};

const hostSpeaks = () => [
  dimmed(say('text00074', HOST, MIDDLE, afterRewards, send, execMask)),
  dimmed(say('text00075', HOST, MIDDLE, execMask)),
];
const pressTask = (delay: number) => press('点击主线任务', late(delay, `${CAMPAIGN}/task/btn_task`), send, execMask);
const claim = (...parts: StepPart[]) => press('领取VIP奖励', G.Guide_UI_Vip_btnGet, ...parts);
const praise = (y: number) => [coachSays('text00106', y, afterRewards), coachSays('text00107', y)];

export const BranchSign = {
  steps: [
    ...hostSpeaks(),
    closeWindows(execMask),
    dispatch('触发VIP引导', Events.Event_Guide, { event: Events.Event_Guide_Trigger_Vip }, 0.5, send),
  ],
};

export const BranchSignType1 = {
  steps: [
    ...hostSpeaks(),
    closeWindows({ actionArg: { delay: true } }, execMask),
    dimmed(coachSays('text02214', 0, execMask)),
    pressTown(send, startMask),
  ],
};

export const BranchVip = {
  steps: [
    pressTask(0.8),
    coachSays('text00105', 50, inVip, execMask, ifRewardWaits),
    claim(),
    ...praise(0),
    step('月卡通知', G.Guide_Func_Custom, { func: 'openNoticeMonthCard' }, masked),
  ],
};

export const BranchVipGuidetype1 = {
  steps: [
    closeWindows(send, execMask),
    coachSays('text00105', 50, execMask, ifRewardWaits),
    press('点击VIP', G.Guide_UI_Vip),
    claim(inVip),
    ...praise(-340),
  ],
};

export const BranchVip2 = { steps: [withParts(pressTask(1.2), afterRewards), claim(inVip)] };

export const BranchSeasonEndShopTip = {
  steps: [
    press('点击赛事商店', `${SHOP}/shop_content/bg/btn_kf`, send, masked),
    look('高亮气泡', `${SHOP}/daily_head/sprite_talk`, send, masked),
    dimmed(coachSays('text00072', 50, send, masked)),
    end(send),
  ],
};
