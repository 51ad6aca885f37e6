import { ActivityId as Id } from '../../names/activities/ActivityId';
import { GameModule } from '../../names/GameModule';
import { UI } from '../../names/UI';
import { view } from '../goto/openers';
import { Rack } from '../hud/buttons/HudButton';
import { type ActivityEntry, byId, type Way } from './ActivityEntry';
import { festivalEntries } from './festivalEntries';

const SUMMER = [
  Id.DLS_ZhaoCha,
  Id.DLS_Pass,
  Id.DLS_Shop,
  Id.DLS_JDSS,
  Id.DLS_Guess,
  Id.DLS_ZSWD,
  Id.DLS_SummerGift,
  Id.DLS_Charge,
];
const VALENTINE = [Id.ValentineCollect, Id.Empress, Id.ValentineSendGift, Id.ValentinePack];
const WOMEN = [Id.WomenMember, Id.WomenCharge, Id.WomenLeiChong, Id.WomenLogin];

/** Pages of the window that the three goals of a new club share. */
const MixPage = { buildTeam: 0, leagueOpen: 1, leagueRush: 2 };

const { left, middle, right } = Rack;

/** Opens the list of a festival. With its main activity, the list shows how long that one still runs. */
const listOf = (icon: string, litBy: Id[], ...main: Id[]): Way => ({
  icon,
  litBy,
  opens: view('prefab_activity_common_list', GameModule.Activity_Common, litBy, ...main),
});

const charge = (id: Id) => view(UI.activity_accumulatecharge, GameModule.Activity_AccumulateCharge, id);
const exchange = (id: Id) => view('prefab_lianhuangou', GameModule.Activity_Lianhuangou, id);

/**
 * A row for each activity. Free places around the town are taken in this order. Nothing but data: what a row can't
 * say stands by its id in `hud/buttons/activityButtons.ts`, in `activities/lists/banners.ts`, and in `dots.ts` here.
 */
export const activityEntries: readonly ActivityEntry[] = [
  // In the free places around the town.
  {
    id: Id.DLS_Charge,
    opens: charge(Id.DLS_Charge),
    ahead: GameModule.Activity_DLS,
    slot: listOf('sprite_activity_summer', SUMMER),
    festival: { icon: 'list/sprite_banner_charge', iconsOf: GameModule.Activity_DLS },
  },
  {
    id: Id.yuandan_charge,
    opens: view('charge/prefab_yuandan_accumulatecharge', GameModule.Activity_Yuandan),
    ahead: false,
    slot: { icon: 'sprite_activity_CNcharge', litBy: [Id.yuandan_gift, Id.yuandan_login] },
    festival: { icon: 'list/sprite_charge' },
  },
  {
    id: Id.yuandan_gift,
    opens: view('gift/prefab_yuandan_gift', GameModule.Activity_Yuandan),
    ahead: false,
    slot: { icon: 'sprite_activity_chongwu' },
    festival: { icon: 'list/sprite_gift' },
  },
  {
    id: Id.ValentinePack,
    opens: view('charge/prefab_valentine_charge', GameModule.Activity_Valentine),
    ahead: false,
    slot: listOf('sprite_activity_valentine', VALENTINE),
    festival: { icon: 'list/pack' },
  },
  {
    id: Id.CNYbianPao,
    opens: view('bianpao/prefab_tianma', GameModule.Activity_Spring),
    ahead: false,
    slot: {
      icon: 'sprite_activity_peaksummer',
      opens: view('peaksummer/prefab_peaksummer', GameModule.Activity_Spring),
      litBy: [Id.CNYSign],
    },
    festival: { icon: 'list/bianpao' },
  },
  {
    id: Id.WomenCharge,
    opens: view('charge/prefab_women_charge', GameModule.Activity_Women),
    slot: listOf('sprite_activity_women', WOMEN, Id.WomenCharge),
    festival: { icon: 'list/pack' },
  },
  {
    id: Id.BrazilPreActivity,
    opens: view('activity_brazilpre/prefab_brazilpre', GameModule.Drop),
    ahead: false,
    slot: { icon: 'sprite_activity_brazilpre', litBy: [Id.BrazilLianGouGift] },
  },
  {
    id: Id.JustarPreActivity,
    opens: view('activity_justarpre/prefab_justarpre', GameModule.Drop),
    ahead: false,
    slot: { icon: 'sprite_activity_justarpre', litBy: [Id.JustarLianGouGift] },
  },
  {
    id: Id.BazhuDrop,
    opens: view('activity_bazhudrop/prefab_bazhudrop', GameModule.Drop),
    slot: { icon: 'sprite_activity_bazhudrop' },
  },
  {
    id: Id.droprush,
    opens: view('prefab_activity_droprush', GameModule.Activity_Droprush),
    slot: { icon: 'sprite_droprush' },
  },
  { id: Id.leichong51, opens: charge(Id.leichong51), slot: { icon: 'sprite_activity_leichong51' } },
  {
    id: Id.VoridudiLeichong,
    opens: charge(Id.VoridudiLeichong),
    ahead: false,
    slot: { icon: 'sprite_activity_voridudileichong' },
  },
  { id: Id.DLS_lianhuangou, opens: exchange(Id.DLS_lianhuangou), slot: { icon: 'sprite_activity_summerliangou' } },
  {
    id: Id.MingRenTang_zhuli,
    opens: view('prefab_mingrentangzhuliView', GameModule.Activity_Mingrentangzhuli),
    slot: { icon: 'sprite_activity_mingrentangzhuli' },
  },
  {
    id: Id.WordQiuWang,
    opens: view('prefab_wordqiuwang', GameModule.Activity_Wordqiuwang, Id.WordQiuWang),
    slot: { icon: 'sprite_activity_wordqiuwang' },
  },
  {
    id: Id.QiuDuiChongXin,
    opens: byId('prefab_qiuduichongxin', GameModule.Activity_Qiuduichongxin, Id.QiuDuiChongXin),
    ahead: false,
    slot: { icon: 'sprite_activity_qiuduichongxin' },
  },
  {
    id: Id.BaQiangRongYao,
    opens: byId('prefab_baqiangrongyaoView', GameModule.Activity_Baqingrongyao, Id.BaQiangRongYao),
    slot: { icon: 'sprite_activity_baqiangrongyao' },
  },
  {
    id: Id.GongFangDuiJue,
    opens: exchange(Id.GongFangDuiJue),
    ahead: false,
    slot: { icon: 'sprite_activity_gongfangduijue' },
  },
  {
    id: Id.CQZX,
    opens: byId('prefab_cqzx', GameModule.Activity_CQZX, Id.CQZX),
    slot: { icon: 'sprite_activity_cqzx' },
  },
  {
    id: Id.JinXueJiuShu,
    opens: exchange(Id.JinXueJiuShu),
    ahead: false,
    slot: { icon: 'sprite_activity_jinxuepifu' },
  },

  // With a button of their own.
  {
    id: Id.FirstChargeGift,
    opens: view('prefab_firstChargeGift', GameModule.Activity_FirstChargeGift),
    button: `${left}/btn_firstChargeGift`,
  },
  {
    id: Id.SeasonResults,
    opens: view('prefab_seasonResults', GameModule.Activity_SeasonResults),
    button: `${left}/btn_seasonResults`,
  },
  {
    id: Id.WorldCupOrder,
    opens: view('prefab_worldCupOrder', GameModule.Activity_WorldCupOrder),
    button: `${middle}/btn_worldCupOrder`,
  },
  {
    id: Id.ZiYuanPass,
    opens: view('prefab_ziYuanPass', GameModule.Activity_ZiYuanPass),
    button: `${middle}/btn_ziYuanPass`,
  },
  { id: Id.HaoLi2, opens: view('prefab_haoli2', GameModule.Activity_haoli2), button: `${middle}/btn_haoli2` },
  { id: Id.MagicMan, opens: view('prefab_magicman', GameModule.Activity_Magicman), button: `${middle}/btn_magicman` },
  {
    id: Id.YuanxiaoDrop,
    opens: view('prefab_yxcoach', GameModule.Activity_YuanxiaoCoach),
    ahead: false,
    button: `${middle}/btn_yuanxiao`,
  },
  {
    id: Id.WuYiCoach,
    opens: view('prefab_wycoach', GameModule.Activity_WuYi, Id.WuYiCoach),
    ahead: false,
    button: `${middle}/btn_wuyi`,
  },
  {
    id: Id.timedChallenge,
    opens: view('prefab_timedChallenge', GameModule.Activity_TimedChallenge),
    button: `${left}/btn_timedchallenge`,
  },
  { id: Id.EquipGo, opens: view('prefab_equipGo', GameModule.Activity_EquipGo), button: `${left}/btn_equipGo` },
  { id: Id.SaiYaRen, opens: view('prefab_saiyaren', GameModule.Activity_SaiYaRen), button: `${left}/btn_saiyaren` },
  { id: Id.YiYuanTeHui, opens: view('prefab_yyth', GameModule.Activity_YiYuanTeHui), button: `${left}/btn_yyth` },
  {
    id: Id.FirstCharge,
    opens: view('prefab_activity_firstcharge', GameModule.Activity_FirstCharge, 'dialog'),
    button: `${left}/btn_firstcharge`,
    lightsTown: true,
  },
  {
    id: Id.RushMatch,
    opens: view('prefab_activity_rushmatch', GameModule.Activity_RushMatch),
    button: `${right}/btn_liansaichongji`,
    lightsTown: true,
  },
  {
    id: Id.LeagueOpen,
    opens: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.leagueOpen),
    ahead: GameModule.Activity_LeagueOpen,
    button: `${right}/btn_leagueopen`,
    lightsTown: true,
  },
  {
    id: Id.BuildTeam,
    opens: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.buildTeam),
    ahead: GameModule.Activity_BuildTeam,
    button: `${right}/btn_buildteam`,
  },
  {
    id: Id.LeagueRush,
    opens: view('prefab_activityMix', GameModule.Activity_Mix, MixPage.leagueRush),
    ahead: GameModule.Activity_LeagueRush,
    button: `${right}/btn_leagueRush`,
  },
  { id: Id.DianQiu, opens: view('prefab_dianqiu', GameModule.Activity_DianQiu), button: `${left}/btn_dianqiu` },

  // In the list of activities.
  {
    id: Id.Collection,
    opens: view('prefab_collection', GameModule.Activity_Collection),
    list: { icon: 'sprite_list_jijie' },
    lightsTown: true,
  },
  {
    id: Id.Sign,
    opens: view('prefab_sign', GameModule.Activity_Sign),
    list: { icon: 'sprite_list_sevenday' },
    lightsTown: true,
  },
  {
    id: Id.Supply,
    opens: view(UI.activity_supply, GameModule.Activity_Supply),
    list: { icon: 'sprite_list_supply' },
    lightsTown: true,
  },
  {
    id: Id.Moren,
    opens: view(UI.activity_moren, GameModule.Activity_Moren),
    list: { icon: 'sprite_list_moren' },
    lightsTown: true,
  },
  {
    id: Id.SevenRush,
    opens: view(UI.activity_sevenrush, GameModule.Activity_SevenRush),
    list: { icon: 'sprite_list_sevenrush' },
    lightsTown: true,
  },
  {
    id: Id.DailyGift,
    opens: view(UI.activity_dailygift, GameModule.Activity_DailyGift),
    list: { icon: 'sprite_list_dailygift', litBy: [Id.EquipSupply] },
    lightsTown: true,
  },
  { id: Id.AccumulateCharge, opens: charge(Id.AccumulateCharge), list: { icon: 'sprite_list_accumulatecharge' } },
  {
    id: Id.LeiChong,
    opens: view(UI.activity_leichong, GameModule.Activity_LeiChong),
    ahead: false,
    list: { icon: 'sprite_list_leichong' },
  },
  {
    id: Id.OverLord,
    opens: view('prefab_overlord', GameModule.OverLord),
    ahead: false,
    list: { icon: 'sprite_list_overlord' },
  },
  { id: Id.HaoLi, opens: view('prefab_haoli', GameModule.Activity_haoli), list: { icon: 'sprite_list_haoli' } },
  {
    id: Id.DailyCharge,
    opens: view(UI.activity_dailycharge, GameModule.Activity_DailyCharge),
    list: { icon: 'sprite_list_dailycharge' },
  },
  {
    id: Id.WeekCharge,
    opens: view(UI.activity_weekcharge, GameModule.Activity_WeekCharge),
    list: { icon: 'sprite_list_weekcharge' },
  },

  ...festivalEntries,

  // Behind a button or a window that several share.
  { id: Id.WarOrder, opens: view(UI.activity_warOrder, GameModule.Activity_WarOrder), lightsTown: true },
  { id: Id.EquipSupply, lightsTown: true },
  { id: Id.Coach, ahead: GameModule.Activity_Coach },
  { id: Id.ChallengePass, ahead: GameModule.Activity_ChallengePass },
  { id: Id.RankPassMix, ahead: GameModule.Activity_RankPassMix },
  { id: Id.LianGou, ahead: GameModule.Activity_Liangou },
  { id: Id.mrt_gift, ahead: GameModule.Activity_Liangou },
  { id: Id.chongxing_jiji, ahead: GameModule.Activity_Chongxing },
  { id: Id.chongxing_dama, ahead: GameModule.Activity_Chongxing },
  { id: Id.chongxing_wangzi, ahead: GameModule.Activity_Chongxing },
  { id: Id.WuYi, ahead: GameModule.Activity_WuYi },
  { id: Id.ChannelServerDaily, ahead: GameModule.Activity_ChannelServer },
  { id: Id.ChannelServerLimit, ahead: GameModule.Activity_ChannelServer },
  { id: Id.ChannelServerFirst, ahead: GameModule.Activity_ChannelServer },
  { id: Id.ChannelServerBigGift, ahead: GameModule.Activity_ChannelServer },
];

/** Opens an activity's window. */
export const openActivity = (id: Id): unknown => activityEntries.find(entry => entry.id === id)?.opens?.();
