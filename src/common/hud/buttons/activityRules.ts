import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { DateUtil } from '../../../core/util/DateUtil';
import { Tool } from '../../../core/util/Tool';
import type { BaseView } from '../../../core/view/BaseView';
import { stopCountDown } from '../../../core/view/countDown';
import { setRichText } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import { Button } from '../../../engine/widgets/Button';
import { triggerStep } from '../../../model/guideEvents';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { COACH_EDITIONS } from '../../../names/activities/activity';
import { ColorAuto } from '../../../names/ColorAuto';
import { Events } from '../../../names/Events';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { LAST_GUIDE_TASK } from '../../../names/guide/tutorial';
import { popType, popWeight } from '../../../names/screens/popups';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { runningCoachEdition } from '../../activity/coachEditions';
import { openActivity } from '../../activity/entries';
import { view } from '../../goto/openers';
import { activity, both, either, hasTip, isOpen, isUnseenToday, not, queued, runs, setIcon } from './rules';

// What single buttons of `activityButtons.ts` need beyond the common words.

const LAST_STAGE_WITHOUT_CHANNEL = 103;
const ENERGY_PASS_PAGE = 3;
const FIRST_PACK_BOUGHT = 1;
const CLAIMED = 2;

export const CHANNEL_ACTIVITIES = [
  ActivityId.ChannelServerDaily,
  ActivityId.ChannelServerLimit,
  ActivityId.ChannelServerFirst,
  ActivityId.ChannelServerBigGift,
];

const COACH_ICONS = ['sprite_activity_coach', 'sprite_activity_coach2', 'sprite_activity_coach3'];

const stored = (key: string) => core.storage.get(key + User.Instance.playerId, '0');

export const hasCoachEvent = () => runningCoachEdition() !== undefined;
export const hasFirstCharge = both(runs(ActivityId.FirstCharge), isOpen(FuncId.Activity_FirstCharge));
export const hasWarOrder = either(both(runs(ActivityId.WarOrder), isOpen(FuncId.WarOrder)), runs(ActivityId.TiliPass));
export const isLeagueOpening = both(runs(ActivityId.LeagueOpen), not(runs(ActivityId.LeagueRush)));

export const hasSeasonDot = both(
  hasTip(ActivityId.SeasonResults),
  () => stored('seasonResultsTip_') !== getText('text00290', User.Instance.gameSeason),
);

/** Also until the player has looked at its privileges. */
export const hasDianqiuDot = either(hasTip(ActivityId.DianQiu), () => stored('DianqiuTequan_') === '0');

export const hasWeekChargeDot = either(
  hasTip(ActivityId.WeekCharge),
  both(isUnseenToday(ActivityId.WeekCharge), () => {
    const week = activity(ActivityId.WeekCharge);
    const detail = week?.detailData as { bigRewardState?: number } | undefined;
    return Boolean(detail?.bigRewardState) && week?.data.bigRewardState !== CLAIMED;
  }),
);

export const openCoach = () => view('prefab_coach', GameModule.Activity_Coach, undefined, '', runningCoachEdition())();

export function openSaiyaren(): void {
  const isSecond = activity(ActivityId.SaiYaRen)?.data.pack1State === FIRST_PACK_BOUGHT;
  void view(isSecond ? 'prefab_saiyaren_2' : 'prefab_saiyaren', GameModule.Activity_SaiYaRen)();
}

const { ActivityFirstCharge, ActivitySign } = popType;
const showFirstCharge = () => openActivity(ActivityId.FirstCharge);
const showSign = () => openActivity(ActivityId.Sign);

export const openFirstCharge = queued(ActivityFirstCharge, popWeight.ActivityFirstCharge, showFirstCharge);

const opensItself = (id: ActivityId) => activity(id)?.autoOpen ?? false;

/** When its turn comes, the player may have opened it meanwhile. */
const ifUnseen = (id: ActivityId, open: () => unknown) => () => (opensItself(id) ? open() : null);

const offerFirstCharge = queued(
  ActivityFirstCharge,
  popWeight.ActivityFirstCharge,
  ifUnseen(ActivityId.FirstCharge, showFirstCharge),
);
const offerSign = queued(ActivitySign, popWeight.ActivitySign, ifUnseen(ActivityId.Sign, showSign));

export function openWarOrder(): void {
  if (activity(ActivityId.WarOrder)) openActivity(ActivityId.WarOrder);
  else void view('prefab_pass', GameModule.Activity_ChallengePass, ENERGY_PASS_PAGE)();
}

/** Opens the windows that ask for it by themselves. */
export function autoOpenActivities(): void {
  const user = User.Instance;
  const task = user.getMainTaskId();
  if (hasFirstCharge() && opensItself(ActivityId.FirstCharge) && task > LAST_GUIDE_TASK && !user.hasCoffeeRoom)
    offerFirstCharge();
  const maySign = user.isFuncOpen(FuncId.Activity_Sign) && !SdkManager.Instance.sdk.isFromFeedAd;
  if (maySign && opensItself(ActivityId.Sign) && task >= LAST_GUIDE_TASK) offerSign();
  if (hasWarOrder() && opensItself(ActivityId.WarOrder)) openWarOrder();
}

export function dressCoach(button: Node, hud: BaseView): void {
  const id = runningCoachEdition();
  if (id) setIcon(hud, button, COACH_ICONS[COACH_EDITIONS.indexOf(id)]!);
}

export function dressChannelServer(button: Node): void {
  button.get(Button)!.interactable = User.Instance.armyId > LAST_STAGE_WITHOUT_CHANNEL;
}

export function dressTimeLeft(button: Node, hud: BaseView): void {
  const label = button.find('txt');
  const record = activity(ActivityId.timedChallenge)?.data;
  if (!record || record.isHide) return stopCountDown(label);
  const textOf = (left: number) =>
    left < DateUtil.MINUTE_MS ? getText('text01693', 1) : getText('text00290', Tool.ms2DHM3(left));
  hud.countDown(label, record.leftTime, textOf);
}

/** Reaching the target also starts the league's tutorial. */
export function dressLeagueOpen(button: Node): void {
  if (!isLeagueOpening()) return;
  const { currNum, targetNum } = activity(ActivityId.LeagueOpen)!.data;
  const isReached = currNum === targetNum;
  const current = `<color=#${isReached ? ColorAuto.green : ColorAuto.red}>${currNum}</color>`;
  setRichText(button.find('txt_num'), `<b><outline color=black width=2>(${current}/${targetNum})</outline></b>`);
  if (isReached) triggerStep(Events.Event_Guide_Trigger_FubenOpenFunc_DSLS);
}
