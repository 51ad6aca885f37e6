import { Platform } from '../../../core/config/Platform';
import { SdkConfig } from '../../../core/config/SdkConfig';
import { User } from '../../../model/User';
import { ActivityId } from '../../../names/activities/ActivityId';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { SdkManager } from '../../../platform/sdk/SdkManager';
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

/** Pages of the window that the three goals of a new club share. */
const MixPage = { buildTeam: 0, leagueOpen: 1, leagueRush: 2 };
const BUILD_TEAM_TASK = 4001;

const { left, middle, right } = Rack;

/** Shows while its activity runs, and has that one's red dot. */
const plain = (path: string, id: ActivityId, open?: HudButton['open']): HudButton => ({
  path,
  shown: runs(id),
  dot: hasTip(id),
  open,
});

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

/** The activities that have a button of their own. Those that share the free places stand in `slotActivities.ts`. */
export const activityButtons: readonly HudButton[] = [
  {
    path: `${middle}/btn_channelServer`,
    shown: runs(...CHANNEL_ACTIVITIES),
    dot: hasTip(...CHANNEL_ACTIVITIES),
    open: view('prefab_channelserver', GameModule.Activity_ChannelServer),
    dress: dressChannelServer,
  },
  {
    path: `${left}/btn_firstChargeGift`,
    shown: both(() => SdkConfig.isBR, runs(ActivityId.FirstChargeGift)),
    dot: hasTip(ActivityId.FirstChargeGift),
    open: view('prefab_firstChargeGift', GameModule.Activity_FirstChargeGift),
  },
  {
    path: `${left}/btn_seasonResults`,
    shown: runs(ActivityId.SeasonResults),
    dot: hasSeasonDot,
    open: view('prefab_seasonResults', GameModule.Activity_SeasonResults),
  },
  plain(
    `${middle}/btn_worldCupOrder`,
    ActivityId.WorldCupOrder,
    view('prefab_worldCupOrder', GameModule.Activity_WorldCupOrder),
  ),
  plain(`${middle}/btn_ziYuanPass`, ActivityId.ZiYuanPass, view('prefab_ziYuanPass', GameModule.Activity_ZiYuanPass)),
  plain(`${middle}/btn_haoli2`, ActivityId.HaoLi2, view('prefab_haoli2', GameModule.Activity_haoli2)),
  plain(`${middle}/btn_magicman`, ActivityId.MagicMan, view('prefab_magicman', GameModule.Activity_Magicman)),
  {
    path: `${middle}/btn_yuanxiao`,
    shown: runs(ActivityId.YuanxiaoDrop),
    dot: festivalDot(ActivityId.Yuanxiao, ActivityId.YuanxiaoDrop),
    open: view('prefab_yxcoach', GameModule.Activity_YuanxiaoCoach),
  },
  {
    path: `${middle}/btn_wuyi`,
    shown: runs(ActivityId.WuYiCoach),
    dot: festivalDot(ActivityId.WuYi, ActivityId.WuYiCoach),
    open: view('prefab_wycoach', GameModule.Activity_WuYi, ActivityId.WuYiCoach),
  },
  {
    path: `${left}/btn_timedchallenge`,
    shown: isOnShow(ActivityId.timedChallenge),
    dot: () => Boolean(activity(ActivityId.timedChallenge)?.data.hasTip),
    open: view('prefab_timedChallenge', GameModule.Activity_TimedChallenge),
    dress: dressTimeLeft,
  },
  {
    path: `${left}/btn_equipGo`,
    shown: runs(ActivityId.EquipGo),
    dot: either(hasTip(ActivityId.EquipGo), isUnseenToday(ActivityId.EquipGo)),
    open: view('prefab_equipGo', GameModule.Activity_EquipGo),
  },
  { path: `${left}/btn_saiyaren`, shown: runs(ActivityId.SaiYaRen), open: openSaiyaren },
  {
    path: `${left}/btn_yyth`,
    shown: runs(ActivityId.YiYuanTeHui),
    open: view('prefab_yyth', GameModule.Activity_YiYuanTeHui),
  },
  {
    path: `${left}/btn_coach`,
    shown: hasCoachEvent,
    dot: hasTip(ActivityId.Coach, ActivityId.Coach2, ActivityId.Coach3, ActivityId.CoachTanPanLeader),
    open: openCoach,
    dress: dressCoach,
  },
  { ...plain(`${left}/btn_firstcharge`, ActivityId.FirstCharge, openFirstCharge), shown: hasFirstCharge },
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
  plain(
    `${right}/btn_liansaichongji`,
    ActivityId.RushMatch,
    view('prefab_activity_rushmatch', GameModule.Activity_RushMatch),
  ),
  {
    path: `${left}/btn_activitylist`,
    shown: both(
      isOpen(FuncId.Activity),
      runs(ActivityId.Collection, ActivityId.Sign, ActivityId.Supply, ActivityId.Moren, ActivityId.SevenRush),
      () => !User.Instance.reviewModel,
    ),
    dot: either(
      hasTip(ActivityId.AccumulateCharge, ActivityId.Collection, ActivityId.Sign, ActivityId.Supply, ActivityId.Moren),
      hasTip(ActivityId.SevenRush, ActivityId.DailyGift, ActivityId.LeiChong, ActivityId.OverLord, ActivityId.HaoLi),
      hasTip(ActivityId.EquipSupply, ActivityId.DailyCharge),
      hasWeekChargeDot,
    ),
    open: view('prefab_activity_list', GameModule.Activity_List, 'dialog'),
  },
  {
    path: `${right}/btn_leagueopen`,
    shown: both(isLeagueOpening, () => User.Instance.getMainTaskId() > BUILD_TEAM_TASK),
    dot: hasTip(ActivityId.LeagueOpen),
    open: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.leagueOpen),
    dress: dressLeagueOpen,
  },
  {
    path: `${right}/btn_buildteam`,
    shown: both(runs(ActivityId.BuildTeam), not(runs(ActivityId.LeagueOpen, ActivityId.LeagueRush))),
    dot: hasTip(ActivityId.BuildTeam),
    open: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.buildTeam),
  },
  {
    path: `${right}/btn_leagueRush`,
    shown: runs(ActivityId.LeagueRush),
    dot: hasTip(ActivityId.LeagueRush, ActivityId.LeagueRush2),
    open: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.leagueRush),
  },
  {
    path: `${left}/btn_dianqiu`,
    shown: runs(ActivityId.DianQiu),
    dot: hasDianqiuDot,
    open: view('prefab_dianqiu', GameModule.Activity_DianQiu),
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
