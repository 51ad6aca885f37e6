import { Platform } from '../../../core/config/Platform';
import { SdkConfig } from '../../../core/config/SdkConfig';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { activityEntries } from '../../activity/entries';
import { shortcutActivity, sidebarActivity } from '../../activity/hostActivities';
import { view } from '../../goto/openers';
import {
  CHANNEL_ACTIVITIES,
  dressChannelServer,
  dressCoach,
  dressLeagueOpen,
  dressTimeLeft,
  hasCoachEvent,
  hasDianqiuDot,
  hasFirstCharge,
  hasSeasonDot,
  hasWarOrder,
  hasWeekChargeDot,
  isLeagueOpening,
  openCoach,
  openFirstCharge,
  openSaiyaren,
  openWarOrder,
} from './activityRules';
import { type HudButton, Rack } from './HudButton';
import { activity, both, either, hasTip, isHost, isOnShow, isOpen, isUnseenToday, not, runs } from './rules';

const BUILD_TEAM_TASK = 4001;

const { left, middle, right } = Rack;

/** A festival's draw has a dot only while the festival itself runs. */
const festivalDot = (festival: ActivityId, draw: ActivityId) =>
  both(runs(festival), runs(draw), either(hasTip(festival, draw), isUnseenToday(festival)));

/** A reward that differs from host to host; `idOf` names none where this host has none. */
const ofHost = (name: string, idOf: () => ActivityId | false | undefined, open: HudButton['open']): HudButton => {
  const ifThere = (rule: typeof isOnShow) => () => {
    const id = idOf();
    return !!id && rule(id)();
  };
  return { path: `${right}/${name}`, shown: ifThere(isOnShow), dot: ifThere(hasTip), open };
};

const onlyOn = (host: Platform, id: ActivityId) => () => isHost(host)() && id;

/** What the rows of `activityEntries` can't say of their buttons. */
const oddButtons: Partial<Record<ActivityId, Partial<HudButton>>> = {
  [ActivityId.FirstChargeGift]: { shown: both(() => SdkConfig.isBR, runs(ActivityId.FirstChargeGift)) },
  [ActivityId.SeasonResults]: { dot: hasSeasonDot },
  [ActivityId.YuanxiaoDrop]: { dot: festivalDot(ActivityId.Yuanxiao, ActivityId.YuanxiaoDrop) },
  [ActivityId.WuYiCoach]: { dot: festivalDot(ActivityId.WuYi, ActivityId.WuYiCoach) },
  [ActivityId.timedChallenge]: {
    shown: isOnShow(ActivityId.timedChallenge),
    dot: () => Boolean(activity(ActivityId.timedChallenge)?.data.hasTip),
    dress: dressTimeLeft,
  },
  [ActivityId.EquipGo]: { dot: either(hasTip(ActivityId.EquipGo), isUnseenToday(ActivityId.EquipGo)) },
  [ActivityId.SaiYaRen]: { dot: undefined, open: openSaiyaren },
  [ActivityId.YiYuanTeHui]: { dot: undefined },
  [ActivityId.FirstCharge]: { shown: hasFirstCharge, open: openFirstCharge },
  [ActivityId.LeagueOpen]: {
    shown: both(isLeagueOpening, () => User.Instance.getMainTaskId() > BUILD_TEAM_TASK),
    dress: dressLeagueOpen,
  },
  [ActivityId.BuildTeam]: {
    shown: both(runs(ActivityId.BuildTeam), not(runs(ActivityId.LeagueOpen, ActivityId.LeagueRush))),
  },
  [ActivityId.LeagueRush]: { dot: hasTip(ActivityId.LeagueRush, ActivityId.LeagueRush2) },
  [ActivityId.DianQiu]: { dot: hasDianqiuDot },
};

/** Each shows while its activity runs, and has that one's red dot. */
const ownButtons: HudButton[] = activityEntries.flatMap(({ id, button, opens }) =>
  button ? { path: button, shown: runs(id), dot: hasTip(id), open: opens, ...oddButtons[id] } : [],
);

const listed = activityEntries.flatMap(({ id, list }) => (list ? [id, ...(list.litBy ?? [])] : []));

/** The activities that have a button of their own, and the buttons that several share. */
export const activityButtons: readonly HudButton[] = [
  ...ownButtons,
  {
    path: `${middle}/btn_channelServer`,
    shown: runs(...CHANNEL_ACTIVITIES),
    dot: hasTip(...CHANNEL_ACTIVITIES),
    open: view('prefab_channelserver', GameModule.Activity_ChannelServer),
    dress: dressChannelServer,
  },
  {
    path: `${left}/btn_coach`,
    shown: hasCoachEvent,
    dot: hasTip(ActivityId.Coach, ActivityId.Coach2, ActivityId.Coach3, ActivityId.CoachTanPanLeader),
    open: openCoach,
    dress: dressCoach,
  },
  {
    path: `${left}/btn_warOrder`,
    shown: hasWarOrder,
    dot: hasTip(
      ActivityId.WarOrder,
      ActivityId.ChallengePass,
      ActivityId.RankPass,
      ActivityId.RankPassMix,
      ActivityId.TiliPass,
    ),
    open: openWarOrder,
  },
  {
    path: `${left}/btn_activitylist`,
    shown: both(
      isOpen(FuncId.Activity),
      runs(ActivityId.Collection, ActivityId.Sign, ActivityId.Supply, ActivityId.Moren, ActivityId.SevenRush),
      () => !User.Instance.reviewModel,
    ),
    dot: either(hasTip(...listed), hasWeekChargeDot),
    open: view('prefab_activity_list', GameModule.Activity_List, 'dialog'),
  },
  {
    path: `${right}/btn_aliPCImport`,
    shown: both(isHost(Platform.Ali), isOnShow(ActivityId.AlipayPCImport), () => !!SdkManager.Instance.aliPC_gameUrl),
    open: view('prefab_zfbpc_import', GameModule.GameClub),
  },
  ofHost(
    'btn_sethomepage',
    onlyOn(Platform.Ali, ActivityId.ZfbHomePage),
    view('prefab_zfbhomepage', GameModule.Activity_SetHomePage),
  ),
  ofHost(
    'btn_revisit',
    onlyOn(Platform.Ali, ActivityId.ZfbRevisit),
    view('prefab_zfbrevisit', GameModule.Activity_Revisit),
  ),
  ofHost('douyinEnterNode', sidebarActivity, view('prefab_douyinsidebar', GameModule.Douyin)),
  ofHost('douyinAddToDeskNode', shortcutActivity, view('prefab_douyinaddtodesk', GameModule.Douyin)),
  ofHost(
    'douyinSubNode',
    onlyOn(Platform.Douyin, ActivityId.DouyinFeed),
    view('prefab_douyinSubscribe', GameModule.Douyin),
  ),
];
